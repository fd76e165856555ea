namespace ROzuredura;

/// <summary>In a window that is lower than a phone the whole scene becomes smaller, so that nothing of it is lost.</summary>
internal sealed class SceneFit : Component
{
    private const float Phone = 1280;

    /// <summary>How much of the picture lies above a phone's window.</summary>
    public required float above;

    protected override void EachLateFrame()
    {
        float scale = Math.Min(1, Node.Parent!.Rect!.Size.Y / Phone);
        Node.LocalScale = new(scale);
        Node.Rect!.Position = new(0, above * scale);
    }
}
