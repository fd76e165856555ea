namespace ROzuredura;

/// <summary>
/// A window that is higher than the screen is shown smaller, and one that reaches its upper edge moves down:
/// the title, the cross and whoever sits on the corner stay in sight.
/// </summary>
/// <param name="covered">Of the screen's upper edge, by the way back and the counters.</param>
internal sealed class WindowFit(float covered = 0) : Component
{
    /// <summary>What stands out above the window and below it.</summary>
    private const float TitleHeight = 46, GuestHeight = 130, Below = 8;

    private Node? _guest;
    private float _shift;

    protected override void WhenFirstFrame() => _guest = Node.Find("Guest");

    protected override void EachLateFrame()
    {
        float room = Node.Parent!.Rect!.Size.Y, height = Node.Rect!.Size.Y, above = _guest == null ? TitleHeight : GuestHeight;
        float most = (room - covered) / (height + above + Below);
        if (Node.LocalScale.X > most) Node.LocalScale = new(most);
        float scale = Math.Min(1, most), shift = Math.Max(0, covered + above * scale - (room - height * scale) / 2);
        if (shift == _shift) return;
        Node.Rect.Position += new Vector2(0, _shift - shift);
        _shift = shift;
    }
}
