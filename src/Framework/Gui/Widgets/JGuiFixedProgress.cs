/*
 * Redraws late in each frame from Index: it fills the bar, colours the graphics and moves the
 * mark.
 */
namespace ROzuredura;

/// <summary>A way with marked steps: the bar and the sign reach the present one.</summary>
public sealed class JGuiFixedProgress : Component
{
    public required Image fillAmountImage;
    public Node[] pointArray = [];
    public Graphic[] graphicArray = [];
    public Color emptyColor = Color.White, fillColor = Color.White;
    public Node? currentMark;

    public int Index { get; set; }

    protected override void EachLateFrame() => Refresh();

    public void Refresh()
    {
        // Too few points, or an index outside them, leave the last picture standing.
        if (pointArray.Length < 2 || Index < 0 || Index >= pointArray.Length) return;
        // Lengths are measured from the local origin: a point at 30 with the last one at 120 fills
        // 0.25.
        fillAmountImage.fillAmount = pointArray[Index].LocalPosition.Length() / pointArray[^1].LocalPosition.Length();
        for (int i = 0; i < graphicArray.Length; i++) graphicArray[i].color = i > Index ? emptyColor : fillColor;
        Refresh_CurrentMark();
    }

    /// <summary>
    /// With a mark set, Index must lie within pointArray; Refresh has checked that before it calls.
    /// </summary>
    public void Refresh_CurrentMark() => currentMark?.Position = pointArray[Index].Position;
}
