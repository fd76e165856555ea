namespace ROzuredura.Engine;

/// <summary>A value over time through keys with tangents. Before the first and after the last key it stays as it is there.</summary>
public sealed class Curve
{
    private readonly Func<float, float>? _formula;

    public Curve(params CurveKey[] keys) => Keys = keys;

    private Curve(Func<float, float> formula)
    {
        _formula = formula;
        Keys = [new(0, formula(0)), new(1, formula(1))];
    }

    public IReadOnlyList<CurveKey> Keys { get; }

    /// <summary>From 0 to 1 at an even pace.</summary>
    public static Curve Linear() => new(new CurveKey(0, 0, 1), new CurveKey(1, 1, 1));

    /// <summary>From 0 to 1, gently at both ends.</summary>
    public static Curve Smooth() => new(new CurveKey(0, 0), new CurveKey(1, 1));

    /// <summary>Up from 0 to a height in the middle and back: the arc of a throw.</summary>
    public static Curve Arc(float height) => new(new CurveKey(0, 0, 4 * height), new CurveKey(0.5f, height), new CurveKey(1, 0, -4 * height));

    public static Curve FromFormula(Func<float, float> formula) => new(formula);

    public float Evaluate(float time)
    {
        if (Keys.Count == 0) return 0;
        if (!(time > Keys[0].Time)) return Keys[0].Value;
        if (time >= Keys[^1].Time) return Keys[^1].Value;
        if (_formula != null) return _formula(time);
        int next = 1;
        while (Keys[next].Time <= time) next++;
        return Between(Keys[next - 1], Keys[next], time);
    }

    private static float Between(CurveKey from, CurveKey to, float time)
    {
        float length = to.Time - from.Time, t = (time - from.Time) / length, t2 = t * t, t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from.Value + (t3 - 2 * t2 + t) * length * from.Out
            + (3 * t2 - 2 * t3) * to.Value + (t3 - t2) * length * to.In;
    }
}

/// <summary>The slopes in which the curve arrives and leaves; flat unless given.</summary>
public readonly record struct CurveKey(float Time, float Value, float In, float Out)
{
    public CurveKey(float time, float value, float slope = 0) : this(time, value, slope, slope) { }
}
