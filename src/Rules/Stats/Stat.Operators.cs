/*
 * Does arithmetic on stats value by value. The operators with a loop copy one operand and change
 * the copy, and the others forward to them, so operands are left untouched and each result is a
 * new Stat.
 */
namespace ROzuredura;

public partial class Stat
{
    public static Stat operator +(Stat p_A, Stat p_B)
    {
        var result = new Stat(p_A);
        for (int i = 0; i < result.statArray.Length; i++) result.statArray[i] += p_B.statArray[i];
        return result;
    }

    /// <summary>
    /// The number is added to all eight values, the fractions included, not just to the absolute
    /// amounts.
    /// </summary>
    public static Stat operator +(Stat p_Stat, float p_Value)
    {
        var result = new Stat(p_Stat);
        for (int i = 0; i < result.statArray.Length; i++) result.statArray[i] += p_Value;
        return result;
    }

    public static Stat operator +(float p_Value, Stat p_Stat) => p_Stat + p_Value;

    public static Stat operator -(Stat p_A, Stat p_B)
    {
        var result = new Stat(p_A);
        for (int i = 0; i < result.statArray.Length; i++) result.statArray[i] -= p_B.statArray[i];
        return result;
    }

    /// <summary>
    /// Each value is scaled by its own partner: damage 100 times a partner of 1.2 gives 120,
    /// whatever the other values are.
    /// </summary>
    public static Stat operator *(Stat p_A, Stat p_B)
    {
        var result = new Stat(p_A);
        for (int i = 0; i < result.statArray.Length; i++) result.statArray[i] *= p_B.statArray[i];
        return result;
    }

    public static Stat operator *(Stat p_Stat, float p_Value)
    {
        var result = new Stat(p_Stat);
        for (int i = 0; i < result.statArray.Length; i++) result.statArray[i] *= p_Value;
        return result;
    }

    public static Stat operator *(float p_Value, Stat p_Stat) => p_Stat * p_Value;
    /// <summary>
    /// The cast selects the float overload; without it this operator would call itself without end.
    /// </summary>
    public static Stat operator *(Stat p_Stat, int p_Value) => p_Stat * (float)p_Value;
    public static Stat operator *(int p_Value, Stat p_Stat) => p_Stat * (float)p_Value;

    /// <summary>The number raised to the power of each value.</summary>
    public static Stat operator ^(int p_Base, Stat p_Power)
    {
        var result = new Stat(p_Power);
        // The copy starts out holding the exponents, and each is replaced by its power: base 10
        // turns 0.5 into about 3.16 and 0 into 1.
        for (int i = 0; i < result.statArray.Length; i++) result.statArray[i] = (float)Math.Pow(p_Base, result.statArray[i]);
        return result;
    }
}
