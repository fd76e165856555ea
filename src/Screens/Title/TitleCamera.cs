namespace ROzuredura;

/// <summary>Steps back in a narrow window until all dragons are in the picture.</summary>
internal sealed class TitleCamera : Component
{
    private const float Height = 4.3f, Distance = 16.2f, UsualShape = 16 / 9f;

    protected override void EachFrame()
    {
        Vector2 window = Stage.Current.Display.Size;
        Node.LocalPosition = new(0, Height, -Distance * Math.Max(1, window.Y / window.X / UsualShape));
    }
}
