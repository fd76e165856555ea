/*
 * Scrolls a view until the upper left corner of a target reaches that of the viewport, as far as
 * the content allows. Set TargetRt before calling MoveToTarget, which only raises a flag.
 * EachLateFrame turns the flag into a start and an end position, then moves between them along the
 * curve.
 */
namespace ROzuredura;

/// <summary>Scrolls smoothly until an element is seen.</summary>
public sealed class CompScrollSlider : Component
{
    public required ScrollView scrollRect;
    public Vector3 targetOffset;
    public Curve curve = Curve.Smooth();

    private Vector2 _startNormalizedPosition, _endNormalizedPosition;
    private double _startTime;
    private bool _isFirstFrame = true, _isSettingTarget, _isPlayingMove;

    public Node? TargetRt { get; set; }
    public float Duration { get; set; } = 0.5f;

    /// <summary>A list that was just made has no places yet, so the first frame only waits.</summary>
    protected override void EachLateFrame()
    {
        if (_isFirstFrame)
        {
            _isFirstFrame = false;
            return;
        }
        if (_isSettingTarget) Start_Move();
        if (_isPlayingMove) Move();
    }

    public void MoveToTarget()
    {
        if (TargetRt != null) _isSettingTarget = true;
    }

    private void Start_Move()
    {
        _isSettingTarget = false;
        // The request may be some frames old, so the target is checked again.
        if (!TargetRt.Exists()) return;
        Node.SettleLayout();
        Node content = scrollRect.content;
        Vector3 place = content.ToLocal(TargetRt.ToWorld(Get_UpperLeft(TargetRt))) - Get_UpperLeft(content) + targetOffset;
        Vector2 room = content.Rect!.Size - scrollRect.viewport.Rect!.Size;
        _startNormalizedPosition = scrollRect.normalizedPosition;
        // Y is 1 at the top, and place.Y falls below 0 further down: with 400 of room, a target
        // 100 down gives -100 / 400 + 1 = 0.75. Content that fits the viewport has no room and
        // goes to its start, 0 and 1.
        _endNormalizedPosition = new(room.X <= 0 ? 0 : Math.Clamp(place.X / room.X, 0, 1), room.Y <= 0 ? 1 : Math.Clamp(place.Y / room.Y + 1, 0, 1));
        _startTime = Stage.Current.Time.Game;
        _isPlayingMove = true;
    }

    private static Vector3 Get_UpperLeft(Node p_Node) => new(p_Node.Rect!.Min.X, p_Node.Rect.Min.Y + p_Node.Rect.Size.Y, 0);

    private void Move()
    {
        float part = curve.Evaluate((float)(Stage.Current.Time.Game - _startTime) / Duration);
        scrollRect.normalizedPosition = Vector2.Lerp(_startNormalizedPosition, _endNormalizedPosition, Math.Clamp(part, 0, 1));
        // The curve's value ends the move, not the time, so a curve has to reach 1.
        _isPlayingMove = part < 1;
    }
}
