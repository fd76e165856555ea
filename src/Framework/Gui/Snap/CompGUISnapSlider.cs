namespace ROzuredura;

/// <summary>Moves a row of elements by drag, lets it coast, and brings it to rest on one of them.</summary>
public sealed class CompGUISnapSlider : CompGUISnap, IDrag
{
    /// <summary>What moves. Its active children are the elements.</summary>
    public required Node content;
    public SlideType slideType;

    /// <summary>What a coasting row loses of its speed in a second.</summary>
    public float drag = 2500;

    private Vector3 _beginContentPos;
    private Vector2 _beginDragPos;
    private double _beginTime;

    public CompGUISnapSlider() => (snapSpeed, velocityLowerLimit) = (5, 1);

    public enum SlideType { Horizontal, Vertical }

    protected override Node? Content => content;
    protected override Vector2 Velocity { get; set; }

    private static double Now => Stage.Current.Time.Game;

    protected override void WhenEnabled() => PlaySnap(currentIndex);

    protected override void EachFrame()
    {
        float seconds = Stage.Current.Time.Delta;
        bool isFree = !IsDragging && !IsMovingSnap, isCoasting = Velocity != default;
        if (isFree && isCoasting) content.LocalPosition = ClampContentPos(content.LocalPosition + new Vector3(Velocity, 0) * seconds);
        if (!isFree || isCoasting) Refresh_Convex();
        float speed = Velocity.Length();
        if (speed > 0) Velocity *= Math.Max(0, speed - drag * seconds) / speed;
        if (isFree && isCoasting && Velocity.Length() < velocityLowerLimit) PlaySnap(Get_ClosestIndex());
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        (_beginTime, _beginContentPos, _beginDragPos) = (Now, content.LocalPosition, GetScreenToContentPos(e.Position));
    }

    public void OnDrag(PointerEvent e) =>
        content.LocalPosition = ClampContentPos(_beginContentPos + new Vector3(Along(GetScreenToContentPos(e.Position) - _beginDragPos), 0));

    /// <summary>A drag during which no game time passed has no speed.</summary>
    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        float seconds = (float)(Now - _beginTime);
        Velocity = seconds > 0 ? Along(GetScreenToContentPos(e.Position) - _beginDragPos) / seconds : default;
    }

    public override void OnMoveButtonClicked(int p_AddIndex) => PlaySnap((Velocity == default ? currentIndex : Get_ClosestIndex()) + p_AddIndex);

    /// <summary>Between the first element on the dock and the last one.</summary>
    public Vector3 ClampContentPos(Vector3 p_Pos)
    {
        if (itemList.Count == 0) return p_Pos;
        Vector3 first = GetTargetItemContentPos(0), last = GetTargetItemContentPos(itemList.Count - 1);
        return slideType == SlideType.Horizontal
            ? p_Pos with { X = Math.Clamp(p_Pos.X, Math.Min(first.X, last.X), Math.Max(first.X, last.X)) }
            : p_Pos with { Y = Math.Clamp(p_Pos.Y, Math.Min(first.Y, last.Y), Math.Max(first.Y, last.Y)) };
    }

    private Vector2 Along(Vector2 p_Way) => slideType == SlideType.Horizontal ? new(p_Way.X, 0) : new(0, p_Way.Y);
}
