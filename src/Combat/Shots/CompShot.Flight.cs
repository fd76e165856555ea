/*
 * Moves the bullet in one of three ways, chosen anew by Fly at each step. With a target,
 * NormalHoming goes through Steer, which hands over to Close_In once the bullet is near, and
 * InterpolationHoming goes through Lead. Without a target, or without homing, the bullet flies
 * straight ahead. Lead and Steer note place and time of their start on first use, and Reset_Flight
 * has to clear their flags before the next flight.
 */
namespace ROzuredura;

/// <summary>Straight on, turning toward the target, or led to it from beginning to end.</summary>
public sealed partial class CompShot
{
    private bool _isInterpolationHomingStarted, _isAbsoluteHomingStarted, _prevHasJTargetTransformAgent;
    private Vector3 _interpolationHomingStartedPos, _absoluteHomingStartedPosition;
    private double _interpolationHomingStartedTime, _absoluteHomingStartedTime;
    private float _absoluteHomingDuration;

    /// <summary>Where it would be if it only steered; while it is sure to hit, the bullet itself is nearer to the target.</summary>
    private Vector3 _tempHomingCurrentPosition;
    private Quaternion _tempHomingCurrentRotation;

    private Node Bullet => compShotBullet.Node;

    private void Reset_Flight() => _isInterpolationHomingStarted = _isAbsoluteHomingStarted = false;

    private void Fly(float p_Seconds)
    {
        float velocity = useSpeedMultiplyCurve ? speed * speedMultiplyCurve.Evaluate(p_Seconds) : speed;
        JTargetTransformAgent? target = jTargetTransformAgent;
        target?.Refresh_JTargetTransform();
        if (homingType == HomingType.NormalHoming && target != null)
        {
            Steer(target, velocity, p_Seconds);
            return;
        }
        if (homingType == HomingType.InterpolationHoming)
        {
            if (target != null)
            {
                Lead(target.Position);
                return;
            }
            // Lead leaves the bullet looking backward, so without this turn it would fly back when
            // its target is lost. It now looks away from the shot's node; on the very same spot
            // there is no direction, and the node's rotation serves.
            if (_prevHasJTargetTransformAgent)
                Bullet.Rotation = Bullet.Position == Node.Position ? Node.Rotation : Turn.Look(Bullet.Position - Node.Position);
        }
        Bullet.Position += Bullet.Forward * (velocity * Node.Stage.Time.Delta);
    }

    /// <summary>The bullet looks back the way it came.</summary>
    private void Lead(Vector3 p_Target)
    {
        double now = Now;
        Vector3 former = Bullet.Position;
        if (!_isInterpolationHomingStarted)
        {
            _isInterpolationHomingStarted = true;
            (_interpolationHomingStartedPos, _interpolationHomingStartedTime) = (former, now);
        }
        float distance = Vector3.Distance(_interpolationHomingStartedPos, p_Target);
        // The share of the way follows from time and plain speed, without the speed curve: 1
        // second at speed 5 over a distance of 10 gives 0.5. A distance of 0 counts as arrived and
        // avoids dividing by it.
        float part = distance == 0 ? 1 : (float)(now - _interpolationHomingStartedTime) * speed / distance;
        if (usePositionNormalizedCurve) part = positionNormalizedCurve.Evaluate(part);

        // Only the straight way is held between 0 and 1; the offset curves below get the unclamped
        // share, already reshaped by the curve above if that is used.
        Vector3 place = Vector3.Lerp(_interpolationHomingStartedPos, p_Target, Math.Clamp(part, 0, 1));
        if (usePositionXOffset) place.X += positionXOffset.Evaluate(part);
        if (usePositionYOffset) place.Y += positionYOffset.Evaluate(part);
        if (usePositionZOffset) place.Z += positionZOffset.Evaluate(part);
        Bullet.Position = place;
        // Without movement there is no direction to look in, so the Z axis takes its place.
        Bullet.Rotation = Turn.Look(former == place ? Vector3.UnitZ : former - place);
    }

    private void Steer(JTargetTransformAgent p_Target, float p_Velocity, float p_Seconds)
    {
        double now = Now;
        float delta = Node.Stage.Time.Delta;
        // Until closing in begins, steering goes on from the bullet's real pose. Afterwards it
        // keeps to its own imagined one, since the real bullet is being drawn away from it.
        if (!_isAbsoluteHomingStarted) (_tempHomingCurrentPosition, _tempHomingCurrentRotation) = (Bullet.Position, Bullet.Rotation);

        float turn = usehomingAngularSpeedMultiplyCurve
            ? homingAngularSpeed * homingAngularSpeedMultiplyCurve.Evaluate(p_Seconds)
            : homingAngularSpeed;
        Vector3 way = p_Target.Position - _tempHomingCurrentPosition;
        // The turn is limited by the time step: 2 radians a second over 0.05 seconds allow 0.1
        // radians at most.
        Vector3 direction = Turn.Toward(Vector3.Transform(Vector3.UnitZ, _tempHomingCurrentRotation), way, turn * delta);
        _tempHomingCurrentRotation = Turn.Look(direction);
        _tempHomingCurrentPosition += direction * (p_Velocity * delta);

        // A bullet that still rides on its satellite neither begins nor continues to close in.
        if (useAbsoluteHoming && !compShotBullet.isfollowing)
        {
            if (_isAbsoluteHomingStarted)
            {
                Close_In(p_Target, way, now);
                return;
            }
            // Measured before this step's move. From 3 units away at speed 6, closing in takes 0.5
            // seconds; it begins with the next step, and this one still ends in the steered pose.
            if (way.Length() < absoluteHomingDistance)
            {
                _isAbsoluteHomingStarted = true;
                (_absoluteHomingStartedPosition, _absoluteHomingStartedTime, _absoluteHomingDuration) =
                    (_tempHomingCurrentPosition, now, way.Length() / p_Velocity);
            }
        }
        (Bullet.Position, Bullet.Rotation) = (_tempHomingCurrentPosition, _tempHomingCurrentRotation);
    }

    private void Close_In(JTargetTransformAgent p_Target, Vector3 p_Way, double p_Now)
    {
        // A duration of 0 or less means arrival at once and is not divided by.
        float part = _absoluteHomingDuration <= 0 ? 1 : Math.Min((float)(p_Now - _absoluteHomingStartedTime) / _absoluteHomingDuration, 1);
        Vector3 straight = Vector3.Lerp(_absoluteHomingStartedPosition, p_Target.Position, part);
        // The share works twice: at 0.5 the bullet is midway between the steered place and the
        // middle of the straight line. At 1 it is exactly on the target, even if that has moved.
        Bullet.Position = Vector3.Lerp(_tempHomingCurrentPosition, straight, part);
        Bullet.Rotation = Quaternion.Slerp(_tempHomingCurrentRotation, Turn.Look(p_Way), part);
        // On arrival at a target that no longer exists the agent is dropped, so the next step
        // flies straight on.
        if (part == 1 && p_Target.JTargetTransform == null) jTargetTransformAgent = null;
    }
}
