/*
 * Runs the flight in steps. OnPlay takes the ends, draws random factors and settles length,
 * duration or speed, and the offset frame. DoUpdate_Early refreshes these and the curve offset,
 * the subclass's DoUpdate_Main sets _currPosition from them, and DoUpdate_Late adds rotation and
 * blends and writes the pose to the node. This order is needed, since each step reads fields that
 * the one before has filled. OnArrive starts another round or hands over to receivers and
 * listeners.
 */
namespace ROzuredura;

/// <summary>Carries its object from one point to another, both of which may move meanwhile. How it gets there is up to the subclass.</summary>
public abstract partial class JTransNormalTimeTwoPts : JTransNormalTime
{
    protected Vector3 _currPosition;
    protected Quaternion _currRotation = Quaternion.Identity;

    /// <summary>The subclass gives the rotation itself.</summary>
    protected bool _overrideRotation;

    private Vector3 _prevPosition;
    private float _prevSpeed;
    private bool _prevBySpeed;

    public override bool IsDependOnOthersPosition => true;

    protected override void WhenDisabled() => onArrive_OrbelEvent.ClearListeners();

    protected override void OnPlay()
    {
        Take_Points();
        Draw_RandomFactors();
        Read_Points(p_Force: true);
        Update_Length(p_Force: true);
        if (bySpeed) Set_DurationBySpeed();
        else speed = approximateLength / duration;
        Compute_OffsetFrame(p_Force: true);
    }

    protected override void DoUpdate_Early(float p_NormalizedTime)
    {
        Read_Points(p_Force: false);
        Update_Length(p_Force: false);
        if (!bySpeed)
        {
            // The duration is kept and the speed follows the new length; receivers get this speed
            // on arrival.
            if (StartEndPoints_Changed) speed = approximateLength / duration;
        }
        else if (speed != _prevSpeed || !_prevBySpeed || StartEndPoints_Changed)
        {
            Set_DurationBySpeed();
        }
        Compute_OffsetFrame(p_Force: false);
        Compute_CurveOffset(p_NormalizedTime);
    }

    protected override void DoUpdate_Late(float p_NormalizedTime)
    {
        // Rotation comes from the unblended position; the blends may then change both. A subclass
        // that sets _overrideRotation must fill _currRotation itself.
        bool isTurned = _overrideRotation || Compute_Rotation();
        Blend_Start(p_NormalizedTime);
        Blend_End(p_NormalizedTime);
        Node.Position = _currPosition;
        if (isTurned) Node.Rotation = _currRotation;
        Remember_Points();
        _prevSpeed = speed;
        _prevBySpeed = bySpeed;
        _prevPosition = _currPosition;
    }

    protected override void OnArrive()
    {
        // A looping flight gets fresh random factors, and no receiver, event or destruction
        // follows.
        if (loop)
        {
            Draw_RandomFactors();
            return;
        }
        // The direction is the whole stretch from start to end, not a unit vector. Receivers and
        // listeners are called before Destroy.
        foreach (IVelocitySettable receiver in onArrive_IVelocitySettable_List) receiver.Set_Velocity(_currDir_WithOffset, speed);
        onArrive_OrbelEvent.Invoke();
        if (destroyOnArrive) Node.Destroy();
    }

    public virtual void Update_Length(bool p_Force)
    {
        if (p_Force || StartEndPoints_Changed) approximateLength = _currStartEndDistance;
    }

    private void Set_DurationBySpeed()
    {
        // Length 10 at speed 4 takes 2.5. Speed 0 stretches the flight to the largest float, and
        // length 0 ends up with a tiny duration instead of 0.
        duration = speed == 0 ? float.MaxValue : approximateLength / speed;
        if (duration == 0) duration = 0.00001f;
    }

    /// <summary>False when the object keeps the rotation it has.</summary>
    private bool Compute_Rotation()
    {
        switch (rotateType)
        {
            // With a rotation blend switched on, None lands in the default case, so the blend has
            // a rotation to work on.
            case RotateType.None when !(startFromAnother && lerpStart_Rotation_AnotherTransform)
                && !(endToAnother && lerpEnd_Rotation_AnotherTransform):
                return false;
            // The first update has no previous position of this flight and takes the default, the
            // direction from start to end. Afterwards an object that stands still keeps its last
            // rotation.
            case RotateType.MovingDirection when !IsFirstUpdate:
                if (!Is_Same(_currPosition, _prevPosition)) _currRotation = Turn.Look(_currPosition - _prevPosition);
                break;
            case RotateType.CopyTargetTransform when rotationTargetTransform.Exists():
                _currRotation = rotationTargetTransform.Rotation;
                break;
            case RotateType.LookAtTargetTransform when rotationTargetTransform.Exists():
                _currRotation = Turn.Look(rotationTargetTransform.Position - _currPosition);
                break;
            default:
                _currRotation = _currDirQuaternion_WithOffset;
                break;
        }
        return true;
    }

    private void Blend_Start(float p_NormalizedTime)
    {
        if (!startFromAnother || !startFromAnotherTransform.Exists() || p_NormalizedTime > startFromAnother_ToNormalizedTime) return;
        // With a window of 0.1, time 0.05 gives 0.5, halfway between the other object and the
        // flight. A window of 0 gives 1 and avoids dividing by zero.
        float part = startFromAnother_ToNormalizedTime == 0 ? 1 : Math.Clamp(p_NormalizedTime / startFromAnother_ToNormalizedTime, 0, 1);
        if (lerpStart_Position_AnotherTransform) _currPosition = Vector3.Lerp(startFromAnotherTransform.Position, _currPosition, part);
        if (lerpStart_Rotation_AnotherTransform) _currRotation = Quaternion.Lerp(startFromAnotherTransform.Rotation, _currRotation, part);
    }

    /// <summary>
    /// Runs after Blend_Start, so it has the last word where the two windows overlap.
    /// </summary>
    private void Blend_End(float p_NormalizedTime)
    {
        if (!endToAnother || !endToAnotherTransform.Exists() || p_NormalizedTime < endToAnother_FromNormalizedTime) return;
        float length = 1 - endToAnother_FromNormalizedTime;
        float part = length == 0 ? 1 : Math.Clamp((p_NormalizedTime - endToAnother_FromNormalizedTime) / length, 0, 1);
        if (lerpEnd_Position_AnotherTransform) _currPosition = Vector3.Lerp(_currPosition, endToAnotherTransform.Position, part);
        if (lerpEnd_Rotation_AnotherTransform) _currRotation = Quaternion.Lerp(_currRotation, endToAnotherTransform.Rotation, part);
    }

    /// <summary>
    /// Works on the squared distance: points closer than 0.00001 count as the same.
    /// </summary>
    private static bool Is_Same(Vector3 p_A, Vector3 p_B) => Vector3.DistanceSquared(p_A, p_B) < 1e-10f;
}
