namespace ROzuredura;

/// <summary>A land keeps its shape: the higher it is, the farther it reaches out at both sides.</summary>
internal sealed class VistaFit : Component
{
    private const float Shape = 1.5f;

    protected override void EachLateFrame()
    {
        RectShape rect = Node.Rect!;
        rect.SizeDelta = new(Math.Max(0, rect.Size.Y * Shape - Node.Parent!.Rect!.Size.X), rect.SizeDelta.Y);
    }
}
