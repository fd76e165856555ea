/*
 * Moves a node by an offset read from three curves, one for each axis, on top of the local
 * position noted when play begins. OnPlay may first put the node at a fixed or zero place and then
 * notes the base. DoUpdate_Main sets the position anew from that base, so the offsets of earlier
 * steps don't pile up.
 */
namespace ROzuredura;

/// <summary>A hop or a wobble around the place where it was played.</summary>
public sealed class JTrans_Position : JTransNormalTime
{
    public Vector3 axisMultiply = Vector3.One;
    public Curve positionCurveX = Rest(), positionCurveY = Rest(), positionCurveZ = Rest();
    public float curveMultiply = 1;

    /// <summary>Along the world's axes instead of the parent's.</summary>
    public bool worldAxis;
    public bool startFromLocalZeroPosition, startFromLocalPosition;
    public Vector3 startFromLocalPositionV3;

    private Vector3 _startFromLocalPosition;

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        foreach (Curve curve in (ReadOnlySpan<Curve>)[positionCurveX, positionCurveY, positionCurveZ])
            AnimationCurveUtil.Check_NormalizedCurve(Node.Get_Root().Name, curve, this);
        // The given position wins when both flags are set.
        if (startFromLocalPosition) startFromLocalZeroPosition = false;
    }

    public void Set_Multiply(float p_Multiply) => curveMultiply = p_Multiply;

    /// <summary>
    /// Shifts the base of a running movement; the next OnPlay overwrites it.
    /// </summary>
    public void Set_OriginalLocalPosition(Vector3 p_Vector3) => _startFromLocalPosition = p_Vector3;

    protected override void OnPlay()
    {
        if (startFromLocalPosition) Node.LocalPosition = startFromLocalPositionV3;
        else if (startFromLocalZeroPosition) Node.LocalPosition = Vector3.Zero;
        _startFromLocalPosition = Node.LocalPosition;
    }

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        Vector3 way = curveMultiply * new Vector3(
            Along(axisMultiply.X, positionCurveX, p_NormalizedTime),
            Along(axisMultiply.Y, positionCurveY, p_NormalizedTime),
            Along(axisMultiply.Z, positionCurveZ, p_NormalizedTime));
        // With worldAxis the node first goes back to its base, and the offset is then added to its
        // world position. Without that return each step would add to the last.
        Node.LocalPosition = _startFromLocalPosition + (worldAxis ? Vector3.Zero : way);
        if (worldAxis) Node.Position += way;
    }

    private static float Along(float p_Multiply, Curve p_Curve, float p_Time) => p_Multiply == 0 ? 0 : p_Curve.Evaluate(p_Time) * p_Multiply;

    private static Curve Rest() => new(new CurveKey(0, 0), new CurveKey(1, 0));
}
