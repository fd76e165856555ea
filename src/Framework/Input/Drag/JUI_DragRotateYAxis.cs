/*
 * Turns target with a sideways drag and, with useHoming, eases it back to no rotation afterwards.
 * The pointer events come from the assigned JUI_DragEvent, and their handlers write the yaw and
 * the status. EachFrame acts only after the drag: it passes EndDrag on to Homing or None, and in
 * Homing it blends the rotation over homingDuration. Without an existing target the handlers and
 * the homing do nothing.
 */
namespace ROzuredura;

/// <summary>Turns a thing about the upright axis while the player drags sideways.</summary>
public sealed class JUI_DragRotateYAxis : Component
{
    public Node? target;
    public float rotationPerCanvasUnit = 0.2f;
    public required Canvas canvasForDrag;

    /// <summary>In degrees from where the drag began: the most to the left, and to the right below zero.</summary>
    public bool useAngleLimit;
    public float leftAngleLimit, rightAngleLimit;

    /// <summary>It turns back after a drag.</summary>
    public bool useHoming;
    public float homingDuration = 1;
    public Curve homingCurve = Curve.Smooth();

    private JUI_DragEvent? _jUI_DragEvent;
    private DragStatus _dragStatus;
    private float _target_dragStartedY, _pointer_dragStartedX, _target_EndDragStatus_Y;
    private double _target_EndDragStatus_StartedTime;

    public enum DragStatus { None, BeginDrag, Drag, EndDrag, Homing }

    public JUI_DragEvent? JUI_DragEvent
    {
        get => _jUI_DragEvent;
        set
        {
            // The old relay is let go first, so that its drags no longer turn target once another
            // is assigned; null just detaches.
            if (_jUI_DragEvent is { } old)
            {
                old.onBeginDrag -= Begin_Drag;
                old.onDrag -= Drag;
                old.onEndDrag -= End_Drag;
            }
            _jUI_DragEvent = value;
            if (value == null) return;
            value.onBeginDrag += Begin_Drag;
            value.onDrag += Drag;
            value.onEndDrag += End_Drag;
        }
    }

    /// <summary>
    /// A homing cut short by disabling does not go on when the component is enabled again.
    /// </summary>
    protected override void WhenEnabled() => _dragStatus = DragStatus.None;

    protected override void EachFrame()
    {
        if (_dragStatus == DragStatus.EndDrag) _dragStatus = useHoming ? DragStatus.Homing : DragStatus.None;
        if (_dragStatus != DragStatus.Homing || !target.Exists()) return;
        double time = Node.Stage.Time.Game - _target_EndDragStatus_StartedTime;
        if (time > homingDuration) _dragStatus = DragStatus.None;
        else target.Rotation = Quaternion.Lerp(
            Turned(_target_EndDragStatus_Y), Quaternion.Identity,
            Math.Clamp(homingCurve.Evaluate((float)time / homingDuration), 0, 1));
    }

    private static Quaternion Turned(float p_Yaw) => Turn.FromDegrees(new(0, p_Yaw, 0));

    private static float Yaw(Node p_Target) => Turn.ToDegrees(p_Target.Rotation).Y;

    private void Begin_Drag(PointerEvent e)
    {
        if (!target.Exists()) return;
        _pointer_dragStartedX = canvasForDrag.FromScreen(e.Position).X;
        _target_dragStartedY = Yaw(target);
        // Leaving Homing here stops the return, so that EachFrame does not turn target against the
        // finger.
        _dragStatus = DragStatus.BeginDrag;
    }

    private void Drag(PointerEvent e)
    {
        if (!target.Exists()) return;
        // Dragging left gives a positive angle: from x 300 to x 200 at 0.2 degrees a unit is 20.
        // With limits of 30 and -45, a drag worth 50 stops at 30.
        float angle = (_pointer_dragStartedX - canvasForDrag.FromScreen(e.Position).X) * rotationPerCanvasUnit;
        if (useAngleLimit) angle = Math.Max(Math.Min(angle, leftAngleLimit), rightAngleLimit);
        target.Rotation = Turned(angle + _target_dragStartedY);
        _dragStatus = DragStatus.Drag;
    }

    private void End_Drag(PointerEvent e)
    {
        if (!target.Exists()) return;
        _dragStatus = DragStatus.EndDrag;
        _target_EndDragStatus_StartedTime = Node.Stage.Time.Game;
        _target_EndDragStatus_Y = Yaw(target);
    }
}
