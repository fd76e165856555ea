/*
 * Moves wheelCenter through its states: DRAG follows the finger, SWIPE spins on with falling
 * speed, HOMING eases to the nearest thing, and NONE is rest. A manual turn joins this path at
 * HOMING. Pointer events drive the drag, while EachFrame calls Turn_Manually, Swipe or Home by
 * dragWheelStatus. Begin_Homing sets selectedIndex from how the wheel stands at that moment.
 */
namespace ROzuredura;

/// <summary>How the wheel is dragged, spins on and comes to rest.</summary>
public sealed partial class JUI_DragWheelButton
{
    private void Begin_Drag(PointerEvent e)
    {
        dragWheelStatus = DragWheelStatus.DRAG;
        _startedDragPosition = canvasForDrag.FromScreen(e.Position);
        _startedRotation = wheelCenter.LocalRotation;
        _prevCoord = Along(_startedDragPosition);
        OnBeginDrag?.Invoke(e);
    }

    /// <summary>What lies under the finger stays under it.</summary>
    private void Drag(PointerEvent e)
    {
        // A Rotate during the drag has changed the status; later drag events must not fight it.
        if (dragWheelStatus != DragWheelStatus.DRAG) return;
        Vector2 position = canvasForDrag.FromScreen(e.Position), way = position - _startedDragPosition;
        // Canvas units since the last event, not per second. Swipe goes on from the last of these.
        _velocity = _prevCoord - Along(position);
        _inverseDirection = _velocity < 0;
        wheelCenter.LocalRotation = _startedRotation * Turned((vertical ? way.Y : -way.X) * rotationPerCanvasUnit);
        _prevCoord = Along(position);
        OnDrag?.Invoke(e);
    }

    private void End_Drag(PointerEvent e)
    {
        if (dragWheelStatus != DragWheelStatus.DRAG) return;
        dragWheelStatus = DragWheelStatus.SWIPE;
        _startedRotation = wheelCenter.LocalRotation;
        OnEndDrag?.Invoke(e);
    }

    private void Turn_Manually()
    {
        (double started, float duration, float from, float to, Curve? curve) = _manualTurn;
        if (Now > started + duration)
        {
            wheelCenter.LocalRotation = Turned(to);
            Begin_Homing();
            RulesLog.Info("Manual 회전 끝");
            return;
        }
        float part = (float)((Now - started) / duration);
        // The angles are not wrapped: among six things, going from the last to the first runs from
        // 300 to 360, not back to 0.
        wheelCenter.LocalRotation = Turned(float.Lerp(from, to, Math.Clamp(curve?.Evaluate(part) ?? part, 0, 1)));
    }

    private void Swipe()
    {
        // In a frame of 0.02 s a tenth is lost: 50 becomes 45, which at 0.2 degrees a unit turns
        // the wheel by 9 degrees.
        _velocity -= Node.Stage.Time.Delta * _velocity * SlowDownRate;
        bool isSlow = _inverseDirection ? _velocity > -SwipeStopMagnetThreshould : _velocity < SwipeStopMagnetThreshould;
        wheelCenter.LocalRotation *= Turned((vertical ? -_velocity : _velocity) * rotationPerCanvasUnit);
        if (isSlow) Begin_Homing();
    }

    /// <summary>The nearest thing comes to the front.</summary>
    private void Begin_Homing()
    {
        dragWheelStatus = DragWheelStatus.HOMING;
        _homingStartedTime = Now;
        _homingStartedRotation = wheelCenter.LocalRotation;
        // Needs at least one thing in the list. Of equally near ones the first wins.
        ItemInfo nearest = itemInfo_List.MinBy(item => Turn.Angle(item.rotation, _homingStartedRotation))!;
        selectedIndex = itemInfo_List.IndexOf(nearest);
        _homingTargetRotation = nearest.rotation;
        Emit_OnlySelected();
        RulesLog.Info(nearest.id);
    }

    private void Home()
    {
        float time = (float)(Now - _homingStartedTime);
        if (time > HomingDuration)
        {
            // From here on Turn_By is accepted again.
            dragWheelStatus = DragWheelStatus.NONE;
            OnEndHoming?.Invoke();
            return;
        }
        wheelCenter.LocalRotation = Quaternion.Lerp(
            _homingStartedRotation, _homingTargetRotation, Math.Clamp(homingCurve.Evaluate(time / HomingDuration), 0, 1));
    }

    private float Along(Vector2 p_Position) => vertical ? p_Position.Y : p_Position.X;
}
