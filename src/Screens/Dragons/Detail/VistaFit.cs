namespace ROzuredura;

/// <summary>A land keeps its shape: the higher it is, the broader. Its neighbours begin where it ends.</summary>
internal sealed class VistaFit : Component
{
    private const float Shape = 1.5f;

    protected override void EachLateFrame()
    {
        RectShape rect = Node.Rect!;
        rect.SizeDelta = new(rect.Size.Y * Shape - Node.Parent!.Rect!.Size.X, rect.SizeDelta.Y);
    }
}
