/*
 * Leads an object along a JSplineBezier fitted between the current start and end. DoUpdate_Main
 * takes place and rotation from Get_Pointer and leaves them in inherited fields without touching
 * the node itself. Update_Length gives the length of the fitted way.
 */
namespace ROzuredura;

/// <summary>Flies along a drawing stretched between its points.</summary>
public sealed class JTrans_JSplineBezier : JTransNormalTimeTwoPts
{
    public required JSplineBezier jSplineBezier;

    /// <summary>The object turns with the way and its twist.</summary>
    public bool overrideRotateByJSpline = true;
    public bool jSpline_InverseTwistRotation;
    public float jSpline_DirectionRotation;
    public float scaleWhenJSplineIsLoop = 1;

    public void Set_Multiply(float p_Multiply) => curveMultiply = p_Multiply;

    public void Set_Speed(float p_Speed) => speed = p_Speed;

    public override void Update_Length(bool p_Force)
    {
        if (!p_Force && !StartEndPoints_Changed) return;
        // A drawing 12 long with its ends 5 apart, flown over a distance of 10, counts as 12 * 10
        // / 5 = 24.
        approximateLength = jSplineBezier.approximateLength
            * (jSplineBezier.loop ? scaleWhenJSplineIsLoop : _currStartEndDistance / jSplineBezier.startEndPointsDistance);
    }

    protected override void DoUpdate_Main(float p_NormalizedTime)
    {
        (Vector3 position, Quaternion rotation) = jSplineBezier.Get_Pointer(
            jSpline_InverseTwistRotation, p_NormalizedTime, _currStartPos_WithOffset, _currEndPos_WithOffset, jSpline_DirectionRotation, scaleWhenJSplineIsLoop);
        Vector3 forward = Vector3.Transform(Vector3.UnitZ, rotation);
        // The offset is turned by the forward direction alone, so a twist about the way doesn't
        // swing it around.
        _currPosition = position + Vector3.Transform(_currCurveOffset, Turn.Look(forward));
        _overrideRotation = overrideRotateByJSpline;
        if (overrideRotateByJSpline) _currRotation = rotation;
    }
}
