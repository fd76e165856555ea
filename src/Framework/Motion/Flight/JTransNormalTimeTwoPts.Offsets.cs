/*
 * Works out the detours that a flight adds to its straight way. Draw_RandomFactors sets the gains
 * at play and at each loop, Compute_OffsetFrame shifts the two ends and keeps the direction
 * between them, and Compute_CurveOffset samples the curves. The curve offset stays in the flight's
 * frame, so the subclass must turn it by _currDirQuaternion_WithOffset before adding it to a
 * position.
 */
namespace ROzuredura;

/// <summary>Arcs, waves and swerves beside the way, in the flight's own frame: z along it, y up, x sideways.</summary>
public abstract partial class JTransNormalTimeTwoPts
{
    protected Vector3 _currCurveOffset, _currStartPos_WithOffset, _currEndPos_WithOffset, _currDir_WithOffset;
    protected Quaternion _currDirQuaternion_WithOffset = Quaternion.Identity;

    private Vector3 _prevStartOffset, _prevEndOffset;
    private float _randomX_Multiply = 1, _randomY_Multiply = 1, _randomZ_Multiply = 1;

    private void Draw_RandomFactors()
    {
        if (curve_RandomX_Multiply) _randomX_Multiply = Draw(curve_RandomX_MinAbsValue, curve_RandomX_Mirror);
        if (curve_RandomY_Multiply) _randomY_Multiply = Draw(curve_RandomY_MinAbsValue, curve_RandomY_Mirror);
        if (curve_RandomZ_Multiply) _randomZ_Multiply = Draw(curve_RandomZ_MinAbsValue, curve_RandomZ_Mirror);
    }

    private float Draw(float p_Min, bool p_IsMirrored)
    {
        // With a minimum of 0.5 the factor lies from 0.5 to just below 1; mirroring flips the sign
        // in about half of the draws.
        float factor = p_Min + (1 - p_Min) * Node.Stage.Random.NextSingle();
        return p_IsMirrored && Node.Stage.Random.Next(2) == 0 ? -factor : factor;
    }

    private void Compute_OffsetFrame(bool p_Force)
    {
        if (!p_Force && !StartEndPoints_Changed && startOffset == _prevStartOffset && endOffset == _prevEndOffset) return;
        Vector3 start = _currStartPos, end = _currEndPos;
        bool hasOffset = startOffset != Vector3.Zero || endOffset != Vector3.Zero;
        if (hasOffset)
        {
            Quaternion frame = IsSame_StartEndPoints ? Node.Rotation : Turn.Look(end - start);
            start += Vector3.Transform(startOffset, frame);
            end += Vector3.Transform(endOffset, frame);
        }
        // Coinciding ends get a tiny gap, so Turn.Look below has a direction to work with.
        if (Is_Same(start, end)) end.Z += 0.0001f;
        _currStartPos_WithOffset = start;
        _currEndPos_WithOffset = end;
        _currDir_WithOffset = end - start;
        _currDirQuaternion_WithOffset = !hasOffset && IsSame_StartEndPoints ? Node.Rotation : Turn.Look(_currDir_WithOffset);
    }

    private void Compute_CurveOffset(float p_Time) => _currCurveOffset = curveMultiply * new Vector3(
        usePositionOffsetX ? Offset(positionOffsetX, repeatCountOfPositionOffsetX, axisMultiply.X * _randomX_Multiply, p_Time) : 0,
        usePositionOffsetY ? Offset(positionOffsetY, repeatCountOfPositionOffsetY, axisMultiply.Y * _randomY_Multiply, p_Time) : 0,
        usePositionOffsetZ ? Offset(positionOffsetZ, repeatCountOfPositionOffsetZ, axisMultiply.Z * _randomZ_Multiply, p_Time) : 0);

    /// <summary>
    /// With a count of 3, time 0.5 becomes 1.5 and reads the curve at 0.5. A count of 1 skips
    /// Fraction, so time 1 still reads the curve's end.
    /// </summary>
    private static float Offset(Curve p_Curve, float p_RepeatCount, float p_Gain, float p_Time) =>
        p_Gain == 0 ? 0 : p_Gain * p_Curve.Evaluate(p_RepeatCount == 1 ? p_Time : Fraction(p_RepeatCount * p_Time));
}
