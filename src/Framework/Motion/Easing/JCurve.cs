/*
 * Builds one table of curves and reads them by CurveType, whose numbers are the positions in that
 * table. Easings gives only the beginning form of each family, Family derives the ending and the
 * two-sided form from it, and Shakes adds curves that return to 0. Get_EvaluatedValue turns a span
 * of time into the 0 to 1 that the curves expect.
 */
namespace ROzuredura;

/// <summary>The easing curves that everything shares.</summary>
public sealed class JCurve : JCoreSingleton<JCurve>
{
    private const float Overshoot = 1.70158f, Swing = 3;

    private readonly Curve[] _curves = [.. Easings().SelectMany(static In => Family(In)), .. Shakes()];

    /// <summary>In half the time a swing needs more room to be as wide.</summary>
    private JCurve()
    {
        // The field initializer has already filled this place with the plain formula, which is
        // replaced here.
        _curves[(int)CurveType.EaseInOutBack] = Both(static t => Back(t, Overshoot * 1.525f));
        _curves[(int)CurveType.EaseInOutElastic] = Both(static t => Elastic(t, Swing * 1.5f));
    }

    [Template("JCurve_Prefab")]
    private static Node Template() => new("JCurve") { new JCurve() };

    protected override void OnCreated() { }

    public static Curve Get_Curve(CurveType p_CurveType) => Instance._curves[(int)p_CurveType];

    /// <summary>The eased part of the way at the current time. The curves hold their ends, so times outside are welcome.</summary>
    public static float Get_EvaluatedValue(CurveType p_CurveType, double p_StartTime, double p_EndTime, double p_CurrentTime)
    {
        // An empty span would divide by zero; this way it is over after a thousandth of a second.
        double length = p_EndTime == p_StartTime ? 0.001 : p_EndTime - p_StartTime;
        return Get_Curve(p_CurveType).Evaluate((float)((p_CurrentTime - p_StartTime) / length));
    }

    /// <summary>How each family begins; its other two curves follow from that.</summary>
    private static IEnumerable<Func<float, float>> Easings()
    {
        // The order must be that of the families in CurveType.
        yield return static t => 1 - MathF.Cos(t * MathF.PI / 2);
        yield return static t => t * t;
        yield return static t => t * t * t;
        yield return static t => t * t * t * t;
        yield return static t => t * t * t * t * t;
        // The formula alone would begin at 2^-10, about 0.001, instead of 0.
        yield return static t => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10);
        yield return static t => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t));
        yield return static t => Back(t, Overshoot);
        yield return static t => Elastic(t, Swing);
        // Bounce describes the ending form, so it is mirrored here and Family mirrors it back.
        yield return static t => 1 - Bounce(1 - t);
    }

    private static IEnumerable<Curve> Family(Func<float, float> p_In)
    {
        yield return Curve.FromFormula(p_In);
        yield return Curve.FromFormula(t => 1 - p_In(1 - t));
        yield return Both(p_In);
    }

    /// <summary>
    /// Squares give 0.125 at 0.25 and 0.875 at 0.75; both halves meet at 0.5.
    /// </summary>
    private static Curve Both(Func<float, float> p_In) => Curve.FromFormula(t => t < 0.5f ? p_In(2 * t) / 2 : 1 - p_In(2 - 2 * t) / 2);

    /// <summary>
    /// Below 0 until p_Overshoot / (p_Overshoot + 1), about 0.63 for 1.70158, with a dip of about
    /// 0.1.
    /// </summary>
    private static float Back(float p_Time, float p_Overshoot) => p_Time * p_Time * ((p_Overshoot + 1) * p_Time - p_Overshoot);

    /// <summary>
    /// One wave lasts a tenth of p_Swing, so 0.3 of the time for 3.
    /// </summary>
    private static float Elastic(float p_Time, float p_Swing) => p_Time is <= 0 or >= 1
        ? MathF.Round(p_Time)
        : -MathF.Pow(2, 10 * p_Time - 10) * MathF.Sin((p_Time * 10 - 10 - p_Swing / 4) * MathF.Tau / p_Swing);

    private static IEnumerable<Curve> Shakes()
    {
        yield return Curve.FromFormula(static t => MathF.Abs(Shake(t, 3)));
        yield return Curve.FromFormula(static t => MathF.Abs(Shake(t, 8)));
        yield return Curve.FromFormula(static t => Shake(t, 3));
        yield return Curve.FromFormula(static t => Shake(t, 8));
    }

    private static float Shake(float p_Time, float p_Swings) => MathF.Sin(p_Time * p_Swings * MathF.Tau) * (1 - p_Time);

    private static float Bounce(float p_Time)
    {
        // Four arcs of the same parabola touch 1 where they meet, and their lowest points rise
        // from 0 over 0.75 and 0.9375 to 0.984375.
        const float Height = 7.5625f, Width = 2.75f;
        (float middle, float floor) = p_Time switch
        {
            < 1 / Width => (0, 0),
            < 2 / Width => (1.5f / Width, 0.75f),
            < 2.5f / Width => (2.25f / Width, 0.9375f),
            _ => (2.625f / Width, 0.984375f),
        };
        return Height * (p_Time - middle) * (p_Time - middle) + floor;
    }
}
