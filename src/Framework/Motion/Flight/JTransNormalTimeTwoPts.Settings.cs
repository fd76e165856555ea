/*
 * Holds what is set for a flight: speed or duration, curve detours, the two ends, blends from and
 * to other objects, rotation and what happens on arrival. WhenAuthored checks these values,
 * reports what it cannot mend, and clears settings that the chosen modes leave unused.
 */
namespace ROzuredura;

public abstract partial class JTransNormalTimeTwoPts
{
    /// <summary>Speed and length give the duration; otherwise duration and length give the speed.</summary>
    public bool bySpeed;
    /// <summary>
    /// An input while bySpeed is set; otherwise overwritten with length / duration, so length 10 at
    /// duration 2 gives 5.
    /// </summary>
    public float speed = 1;
    public float approximateLength;

    public Vector3 axisMultiply = Vector3.One;
    /// <summary>
    /// Scales the offsets of the three axes together, on top of axisMultiply and the random
    /// factors; 0 gives the straight way.
    /// </summary>
    public float curveMultiply = 1;
    public bool usePositionOffsetX, usePositionOffsetY, usePositionOffsetZ;
    public Curve positionOffsetX = Flat(), positionOffsetY = Flat(), positionOffsetZ = Flat();
    public float repeatCountOfPositionOffsetX = 1, repeatCountOfPositionOffsetY = 1, repeatCountOfPositionOffsetZ = 1;
    public bool curve_RandomX_Multiply, curve_RandomY_Multiply, curve_RandomZ_Multiply;
    public bool curve_RandomX_Mirror, curve_RandomY_Mirror, curve_RandomZ_Mirror;
    public float curve_RandomX_MinAbsValue = 0.5f, curve_RandomY_MinAbsValue = 0.5f, curve_RandomZ_MinAbsValue = 0.5f;

    public bool useStartJtargetTransform, useEndJtargetTransform;
    public Node? startTransform, endTransform;
    public JTargetTransform? startJTargetTransform, endJTargetTransform;
    /// <summary>
    /// Given in the frame of the way, so z points from start to end; if both ends are the same
    /// node, its own rotation is the frame.
    /// </summary>
    public Vector3 startOffset, endOffset;

    /// <summary>The place is taken once, when the flight begins.</summary>
    public bool fixStartPosition, fixEndPosition;

    public bool startFromAnother;
    public Node? startFromAnotherTransform;
    public float startFromAnother_ToNormalizedTime = 0.1f;
    public bool lerpStart_Position_AnotherTransform, lerpStart_Rotation_AnotherTransform;

    public bool endToAnother;
    public Node? endToAnotherTransform;
    /// <summary>
    /// The end blend runs from here to 1: with 0.9, time 0.95 is halfway.
    /// </summary>
    public float endToAnother_FromNormalizedTime = 0.9f;
    public bool lerpEnd_Position_AnotherTransform, lerpEnd_Rotation_AnotherTransform;

    public RotateType rotateType;
    public Node? rotationTargetTransform;

    public List<IVelocitySettable> onArrive_IVelocitySettable_List = [];
    public ConfiguredEvent onArrive_OrbelEvent = new();
    public bool destroyOnArrive;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        disableDuration = bySpeed;
        if (duration == 0) RulesLog.Error($"{GetType().Name} of {Node}: a flight needs a duration.");
        foreach (Curve curve in (ReadOnlySpan<Curve>)[positionOffsetX, positionOffsetY, positionOffsetZ])
            AnimationCurveUtil.Check_NormalizedCurve(Node.Get_Root().Name, curve, this);
        // One source per end remains, so Read cannot fall back to a transform when a target is
        // meant.
        if (useStartJtargetTransform) startTransform = null;
        else startJTargetTransform = null;
        if (useEndJtargetTransform) endTransform = null;
        else endJTargetTransform = null;
        if (rotateType is RotateType.CopyTargetTransform or RotateType.LookAtTargetTransform && rotationTargetTransform == null)
            RulesLog.Error($"{GetType().Name} of {Node}: {rotateType} needs a rotationTargetTransform.");
        if (!startFromAnother) lerpStart_Position_AnotherTransform = lerpStart_Rotation_AnotherTransform = false;
        if (!endToAnother) lerpEnd_Position_AnotherTransform = lerpEnd_Rotation_AnotherTransform = false;
    }

    /// <summary>
    /// Two keys at 0, so an axis switched on without a curve of its own adds no detour.
    /// </summary>
    private static Curve Flat() => new(new CurveKey(0, 0), new CurveKey(1, 0));
}
