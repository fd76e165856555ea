namespace ROzuredura;

/// <summary>Makes a window smaller where the screen is too low for it.</summary>
internal sealed class FitsScreen(Node p_Window) : Component
{
    /// <summary>What a window's title stands out above it, and as much below.</summary>
    private const float Overhang = 104;

    protected override void EachLateFrame() =>
        Node.LocalScale = new(Math.Min(1, Node.Rect!.Size.Y / (p_Window.Rect!.Size.Y + Overhang)));
}
