/*
 * Sets the position as a point on the line between the shifted ends plus the curve offset, turned
 * from the flight's frame into the world. WhenAuthored gives up StartToEndDirection when both ends
 * are the same node.
 */
namespace ROzuredura;

/// <summary>Flies along the straight line between its points.</summary>
public sealed class JTrans_PositionTwoPoints : JTransNormalTimeTwoPts
{
    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        if (!IsSame_StartEndPoints || rotateType != RotateType.StartToEndDirection) return;
        RulesLog.Warning($"{Node}: start and end are the same, so there is no direction to look along.");
        rotateType = RotateType.None;
    }

    public void Set_Multiply(float p_Multiply) => curveMultiply = p_Multiply;

    public void Set_Speed(float p_Speed) => speed = p_Speed;

    /// <summary>
    /// The line part is clamped, so time 1.2 stays at the end.
    /// </summary>
    protected override void DoUpdate_Main(float p_NormalizedTime) =>
        _currPosition = Vector3.Lerp(_currStartPos_WithOffset, _currEndPos_WithOffset, Math.Clamp(p_NormalizedTime, 0, 1))
            + Vector3.Transform(_currCurveOffset, _currDirQuaternion_WithOffset);
}
