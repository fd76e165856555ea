namespace ROzuredura;

/// <summary>In a window that is lower than a phone the whole scene becomes smaller, so that nothing of it is lost.</summary>
internal sealed class SceneFit : Component
{
    private const float Phone = 1280;

    protected override void EachLateFrame() => Node.LocalScale = new(Math.Min(1, Node.Parent!.Rect!.Size.Y / Phone));
}
