/*
 * Turns a node about an axis by an angle read from a curve. OnPlay notes the local rotation and
 * the clock, and DoUpdate_Main computes the whole angle from that start at each step, so nothing
 * is summed and a late frame loses no part of the turn.
 */
namespace ROzuredura;

public sealed class JTrans_Rotation : JTransNormalTime
{
    /// <summary>1 turns about that axis of the parent, -1 the other way.</summary>
    public Vector3 axis = Vector3.UnitY;

    /// <summary>In full turns.</summary>
    public Curve rotationCurve = Curve.Linear();
    public bool startFromLocalRotation;

    /// <summary>In degrees.</summary>
    public Vector3 localRotation;
    public float multiply = 1;

    /// <summary>Another factor over the seconds since it was played, loop after loop.</summary>
    public bool useMultiplyCurve;
    public Curve multiplyCurve = new(new CurveKey(0, 1), new CurveKey(1, 1));

    private Quaternion _startFromLocalRotation = Quaternion.Identity;
    private double _jTransRotationStartedTime;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        AnimationCurveUtil.Check_NormalizedCurve(Node.Get_Root().Name, rotationCurve, this);
    }

    public void Set_Multiply(float p_Multiply) => multiply = p_Multiply;

    protected override void OnPlay()
    {
        if (startFromLocalRotation) Node.LocalRotation = Turn.FromDegrees(localRotation);
        _startFromLocalRotation = Node.LocalRotation;
        _jTransRotationStartedTime = CurrentTime;
    }

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        // A curve value of 0.25 with a multiply of 2 gives 0.25 * 360 * 2 = 180 degrees.
        float angle = rotationCurve.Evaluate(p_NormalizedTime) * 360 * multiply;
        if (useMultiplyCurve) angle *= multiplyCurve.Evaluate((float)(CurrentTime - _jTransRotationStartedTime));
        // The turn stands on the left and so acts after the start rotation, about the parent's
        // axes. Swapped, it would turn about the node's own.
        Node.LocalRotation = Turn.FromDegrees(axis * angle) * _startFromLocalRotation;
    }
}
