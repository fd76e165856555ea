/*
 * Holds a way of cubic Bézier curves and gives place and direction on it for a time from 0 to 1.
 * Refresh measures each curve and stores the result in the point where it starts. Get_CubicSegment
 * uses these lengths to turn time into a curve and its parameter u, which the other methods
 * evaluate. Get_Pointer also moves, turns and scales the drawing to fit a given start and end.
 * Call Refresh after changing the points, loop or segment; reading the way needs at least two
 * points.
 */
namespace ROzuredura;

/// <summary>A way drawn once from its first to its last point. A flight stretches and turns it between any two places.</summary>
public sealed partial class JSplineBezier : Component
{
    /// <summary>The last point lies on the first; the drawing is then scaled, not stretched.</summary>
    public bool loop;
    public bool useTangentTwist;

    /// <summary>How finely the length between two points is measured.</summary>
    public int segment = 5;
    public List<JSplineBezierPoint> keyPoint_List = [];

    /// <summary>
    /// Takes back the direction in which the way was drawn, so that Get_Pointer can give it a new
    /// one.
    /// </summary>
    private Quaternion _rest = Quaternion.Identity;

    public float approximateLength { get; private set; }
    public float startEndPointsDistance { get; private set; }

    private Vector3 Origin => keyPoint_List[0].Position;

    protected override void WhenAuthored() => Refresh();

    public void Refresh()
    {
        // This comes before measuring, because closing the way or parting its ends replaces the
        // last point.
        if (keyPoint_List.Count < 3) loop = false;
        else Refresh_LastToFirst();
        Vector3 way = keyPoint_List[^1].Position - Origin;
        startEndPointsDistance = way.Length();
        // The ends of a closed way coincide and give no direction to take back.
        _rest = loop ? Quaternion.Identity : Quaternion.Inverse(Turn.Look(way));
        approximateLength = 0;
        for (int i = 0; i < keyPoint_List.Count - 1; i++) approximateLength += Measure(keyPoint_List[i], keyPoint_List[i + 1]);
    }

    public Vector3 Get_Point(float p_NormalizedTime)
    {
        (JSplineBezierPoint from, JSplineBezierPoint to, float u) = Get_CubicSegment(p_NormalizedTime);
        return Get_PointOnCubicCurve(from, to, u);
    }

    public Vector3 Get_Tangent(float p_NormalizedTime)
    {
        (JSplineBezierPoint from, JSplineBezierPoint to, float u) = Get_CubicSegment(p_NormalizedTime);
        return Get_TangentOnCubicCurve(from, to, u);
    }

    /// <summary>Place and rotation on the drawing as it lies between a start and an end.</summary>
    public (Vector3 position, Quaternion rotation) Get_Pointer(
        bool p_InverseTwist, float p_NormalizedTime, Vector3 p_Start, Vector3 p_End, float p_Roll, float p_LoopScale)
    {
        Vector3 way = p_End - p_Start;
        // Places less than 0.000001 apart give no usable direction, so a tiny way along Z takes
        // over.
        if (way.LengthSquared() < 1e-12f) way = new(0, 0, 0.000001f);
        // Read from right to left: the drawn direction is taken off, the roll is made about Z, and
        // the result is turned toward the end.
        Quaternion turn = Turn.Look(way) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, p_Roll * MathF.PI / 180) * _rest;
        // A drawing whose ends are 5 apart grows fourfold between places 20 apart. A closed one
        // has a distance of 0, so the caller gives the scale.
        float scale = loop ? p_LoopScale : way.Length() / startEndPointsDistance;
        return (
            p_Start + Vector3.Transform((Get_Point(p_NormalizedTime) - Origin) * scale, turn),
            turn * Get_TangentTwist(p_InverseTwist, p_NormalizedTime));
    }

    private Quaternion Get_TangentTwist(bool p_Inverse, float p_NormalizedTime)
    {
        (JSplineBezierPoint from, JSplineBezierPoint to, float u) = Get_CubicSegment(p_NormalizedTime);
        Vector3 tangent = Get_TangentOnCubicCurve(from, to, u);
        // Twists of 0 and 90 degrees give 45 at u 0.5. The clamp keeps the last twist when u runs
        // beyond 1.
        float twist = useTangentTwist ? float.Lerp(from.Twist, to.Twist, Math.Clamp(u, 0, 1)) : 0;
        if (twist == 0) return Turn.Look(tangent);
        return Quaternion.CreateFromAxisAngle(tangent, (p_Inverse ? -twist : twist) * MathF.PI / 180) * Turn.Look(tangent);
    }

    /// <summary>Even steps of time are even steps along the way. Behind the end the last curve goes on.</summary>
    private (JSplineBezierPoint from, JSplineBezierPoint to, float u) Get_CubicSegment(float p_NormalizedTime)
    {
        float start = 0;
        int index = 0;
        // Curves take shares of time by length. With lengths 2 and 6 the shares are 0.25 and 0.75,
        // so time 0.4 lies (0.4 - 0.25) / 0.75 = 0.2 along the second. The search stops at the
        // last curve, which therefore takes times beyond 1.
        for (; index < keyPoint_List.Count - 2; index++)
        {
            float part = keyPoint_List[index].distanceToNextPoint / approximateLength;
            if (p_NormalizedTime < start + part) break;
            start += part;
        }
        JSplineBezierPoint from = keyPoint_List[index];
        float along = (p_NormalizedTime - start) / (from.distanceToNextPoint / approximateLength);
        return (from, keyPoint_List[index + 1], To_Parameter(from.distanceNormalizedSegment, along));
    }

    /// <summary>A closed drawing ends as it begins; an open one must not end there, or it would have no direction.</summary>
    private void Refresh_LastToFirst()
    {
        // The drawn last point is given up, with its handles and twist.
        if (loop) keyPoint_List[^1] = keyPoint_List[0].Copy();
        else if (keyPoint_List[^1].Position == Origin) keyPoint_List[^1] = keyPoint_List[^1].Copy(new(0, 0, 0.00001f));
    }

    /// <summary>
    /// Turns a part of a curve's length into its parameter by looking it up between measured marks.
    /// With marks 0.1, 0.3, 0.6, 0.85 and 1, a part of 0.45 lies halfway between the second and
    /// third, which gives (2 + 0.5) / 5 = 0.5. From 1 on it is passed through, so the curve goes
    /// on.
    /// </summary>
    private static float To_Parameter(float[] p_Lengths, float p_Along)
    {
        if (p_Along >= 1) return p_Along;
        int next = 0;
        while (next < p_Lengths.Length && p_Along > p_Lengths[next]) next++;
        if (next == p_Lengths.Length) return p_Along;
        float before = next == 0 ? 0 : p_Lengths[next - 1];
        return (next + Math.Clamp((p_Along - before) / (p_Lengths[next] - before), 0, 1)) / p_Lengths.Length;
    }

    /// <summary>
    /// Adds up straight pieces between points at even parameters, so a larger segment comes closer
    /// to the true length; below 1 it counts as 1. The running sums are divided by the whole,
    /// ending at 1, and are kept with the length in p_From for Get_CubicSegment.
    /// </summary>
    private float Measure(JSplineBezierPoint p_From, JSplineBezierPoint p_To)
    {
        float length = 0;
        float[] lengths = new float[Math.Max(1, segment)];
        Vector3 last = p_From.Position;
        for (int i = 0; i < lengths.Length; i++)
        {
            Vector3 next = Get_PointOnCubicCurve(p_From, p_To, (i + 1f) / lengths.Length);
            lengths[i] = length += Vector3.Distance(last, next);
            last = next;
        }
        for (int i = 0; i < lengths.Length; i++) lengths[i] /= length;
        p_From.distanceNormalizedSegment = lengths;
        return p_From.distanceToNextPoint = length;
    }

    private static Vector3 Get_PointOnCubicCurve(JSplineBezierPoint p_From, JSplineBezierPoint p_To, float u)
    {
        float v = 1 - u;
        return v * v * v * p_From.Position + 3 * v * v * u * p_From.RightHandlePosition + 3 * v * u * u * p_To.LeftHandlePosition + u * u * u * p_To.Position;
    }

    private static Vector3 Get_TangentOnCubicCurve(JSplineBezierPoint p_From, JSplineBezierPoint p_To, float u)
    {
        float v = 1 - u;
        // This is a third of the curve's derivative; normalizing removes the factor and gives the
        // unit axis the twist needs.
        return Vector3.Normalize(
            -v * v * p_From.Position + v * (1 - 3 * u) * p_From.RightHandlePosition + u * (2 - 3 * u) * p_To.LeftHandlePosition + u * u * p_To.Position);
    }
}
