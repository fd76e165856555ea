namespace ROzuredura;

/// <summary>A handle that pulls the lower edge of a panel. Pulled low enough, the panel covers the battle, which then cannot be touched.</summary>
public sealed class CompGUIResizeByDrag : Component, IBeginDrag, IDrag, IEndDrag
{
    private const string DraggingLabel = "ChatOnDrag", CoveringLabel = "ChatDragable";

    public required Node targetRt;
    public float minY = 20, maxY = 740, touchableY = 120;

    private float _grip;

    protected override void WhenEnabled() => Refresh_Cover();

    /// <summary>Hidden in the midst of a drag, it must let go of the battle.</summary>
    protected override void WhenDisabled()
    {
        if (JTouchInput.IsNull) return;
        JTouchInput.Remove_DisallowRayInputLabel(DraggingLabel);
        JTouchInput.Remove_DisallowRayInputLabel(CoveringLabel);
    }

    public void OnBeginDrag(PointerEvent e)
    {
        JTouchInput.Add_DisallowRayInputLabel(DraggingLabel);
        _grip = targetRt.Rect!.OffsetMin.Y - Get_Height(e);
    }

    public void OnDrag(PointerEvent e)
    {
        RectShape rect = targetRt.Rect!;
        rect.OffsetMin = rect.OffsetMin with { Y = Math.Clamp(_grip + Get_Height(e), minY, maxY) };
    }

    public void OnEndDrag(PointerEvent e)
    {
        JTouchInput.Remove_DisallowRayInputLabel(DraggingLabel);
        Refresh_Cover();
    }

    private void Refresh_Cover()
    {
        if (targetRt.Rect!.OffsetMin.Y <= touchableY) JTouchInput.Add_DisallowRayInputLabel(CoveringLabel);
        else JTouchInput.Remove_DisallowRayInputLabel(CoveringLabel);
    }

    /// <summary>In canvas units, so that the edge stays under the finger in a window of any size.</summary>
    private static float Get_Height(PointerEvent e) => e.Position.Y / Stage.Current.Canvases.PixelsPerUnit;
}
