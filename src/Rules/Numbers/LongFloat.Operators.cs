/*
 * Does the arithmetic of LongFloat on raw 64-bit values, which are the number times Multiplier.
 * Integers are scaled where the operation needs a common scale and used as they are where it does
 * not. The Try helpers detect overflow without exceptions; on failure an operator logs through
 * Overflow and returns its own substitute. Overloads with int widen to long and inherit the
 * behaviour of the long overload.
 */
namespace ROzuredura;

// The substitutes on overflow differ between the operators. Both sides of the game rely on each of them.
public partial struct LongFloat
{
    public static LongFloat operator +(LongFloat p_A, LongFloat p_B) =>
        TryAdd(p_A.multipliedValue, p_B.multipliedValue, out long sum) ? Raw(sum) : Overflow(Largest);

    public static LongFloat operator +(LongFloat p_A, long p_B) =>
        TryScale(p_B, out long b) && TryAdd(p_A.multipliedValue, b, out long sum) ? Raw(sum) : Overflow(Largest);

    public static LongFloat operator +(LongFloat p_A, int p_B) => p_A + (long)p_B;
    public static LongFloat operator +(long p_A, LongFloat p_B) => p_B + p_A;
    public static LongFloat operator +(int p_A, LongFloat p_B) => p_B + (long)p_A;

    /// <summary>
    /// Wraps around on overflow, without the warning and substitute of the overloads with a long.
    /// </summary>
    public static LongFloat operator -(LongFloat p_A, LongFloat p_B) => Raw(unchecked(p_A.multipliedValue - p_B.multipliedValue));

    /// <summary>
    /// Falls back to zero, while the overload with the long on the left falls back to Largest.
    /// </summary>
    public static LongFloat operator -(LongFloat p_A, long p_B) =>
        TryScale(p_B, out long b) && TrySubtract(p_A.multipliedValue, b, out long difference) ? Raw(difference) : Overflow(default);

    public static LongFloat operator -(long p_A, LongFloat p_B) =>
        TryScale(p_A, out long a) && TrySubtract(a, p_B.multipliedValue, out long difference) ? Raw(difference) : Overflow(Largest);

    public static LongFloat operator -(LongFloat p_A, int p_B) => p_A - (long)p_B;
    public static LongFloat operator -(int p_A, LongFloat p_B) => (long)p_A - p_B;

    /// <summary>The product of both raw values must fit in 64 bits. To scale large amounts, multiply by a plain integer.</summary>
    public static LongFloat operator *(LongFloat p_A, LongFloat p_B) =>
        TryMultiply(p_A.multipliedValue, p_B.multipliedValue, out long product) ? Raw(product / Multiplier) : Overflow(Largest);

    /// <summary>
    /// A plain integer needs no rescaling, which leaves more room. 40000 times 40000 overflows as
    /// two LongFloats (4e9 * 4e9 raw) but fits here (4e9 * 40000).
    /// </summary>
    public static LongFloat operator *(LongFloat p_A, long p_B) =>
        TryMultiply(p_A.multipliedValue, p_B, out long product) ? Raw(product) : Overflow(Largest);

    public static LongFloat operator *(LongFloat p_A, int p_B) => p_A * (long)p_B;
    public static LongFloat operator *(long p_A, LongFloat p_B) => p_B * p_A;
    public static LongFloat operator *(int p_A, LongFloat p_B) => p_B * (long)p_A;

    /// <summary>A dividend too large to be scaled first loses the fraction of the quotient.</summary>
    public static LongFloat operator /(LongFloat p_A, LongFloat p_B) =>
        TryScale(p_A.multipliedValue, out long a)
            ? Raw(Divide(a, p_B.multipliedValue))
            : Overflow(Raw(unchecked(Divide(p_A.multipliedValue, p_B.multipliedValue) * Multiplier)));

    /// <summary>
    /// The raw value keeps its scale when divided by a plain integer. Digits past the fifth are
    /// cut, and a divisor of zero gives zero.
    /// </summary>
    public static LongFloat operator /(LongFloat p_A, long p_B) => Raw(Divide(p_A.multipliedValue, p_B));

    /// <summary>
    /// Scaled twice: once to become a raw value, once to make up for the scale that the division
    /// cancels. 1 / 4 runs as 10000000000 / 400000 = 25000, which is 0.25. Dividends beyond about
    /// 922 million overflow.
    /// </summary>
    public static LongFloat operator /(long p_A, LongFloat p_B) =>
        TryScale(p_A, out long raw) && TryScale(raw, out long a) ? Raw(Divide(a, p_B.multipliedValue)) : Overflow(Largest);

    public static LongFloat operator /(LongFloat p_A, int p_B) => p_A / (long)p_B;
    public static LongFloat operator /(int p_A, LongFloat p_B) => (long)p_A / p_B;

    /// <summary>
    /// Both raw values share one scale, so their remainder has it too: 5.5 % 2 is 550000 % 200000 =
    /// 150000, or 1.5. The sign follows the dividend.
    /// </summary>
    public static LongFloat operator %(LongFloat p_A, LongFloat p_B) => Raw(Remainder(p_A.multipliedValue, p_B.multipliedValue));

    public static LongFloat operator %(LongFloat p_A, long p_B) =>
        TryScale(p_B, out long b) ? Raw(Remainder(p_A.multipliedValue, b)) : Overflow(default);

    public static LongFloat operator %(long p_A, LongFloat p_B) =>
        TryScale(p_A, out long a) ? Raw(Remainder(a, p_B.multipliedValue)) : Overflow(Largest);

    public static LongFloat operator %(LongFloat p_A, int p_B) => p_A % (long)p_B;
    public static LongFloat operator %(int p_A, LongFloat p_B) => (long)p_A % p_B;

    private static LongFloat Overflow(LongFloat p_Substitute)
    {
        RulesLog.Warning("Overflow!");
        return p_Substitute;
    }

    private static bool TryScale(long p_Value, out long o_Scaled) => TryMultiply(p_Value, Multiplier, out o_Scaled);

    /// <summary>
    /// The product fits if its upper 64 bits merely repeat the sign bit of the lower 64.
    /// </summary>
    private static bool TryMultiply(long p_A, long p_B, out long o_Product) => Math.BigMul(p_A, p_B, out o_Product) == o_Product >> 63;

    private static bool TryAdd(long p_A, long p_B, out long o_Sum)
    {
        o_Sum = unchecked(p_A + p_B);
        // A sum has overflowed only if its sign differs from the signs of both operands.
        return ((p_A ^ o_Sum) & (p_B ^ o_Sum)) >= 0;
    }

    private static bool TrySubtract(long p_A, long p_B, out long o_Difference)
    {
        o_Difference = unchecked(p_A - p_B);
        // A difference can overflow only if the operands differ in sign; it did if the result's
        // sign is not that of p_A.
        return ((p_A ^ p_B) & (p_A ^ o_Difference)) >= 0;
    }

    // The processor faults on the smallest number divided by -1.
    private static long Divide(long p_A, long p_B) => p_B switch { 0 => 0, -1 => unchecked(-p_A), _ => p_A / p_B };

    /// <summary>
    /// A divisor of zero returns the dividend, and -1 is answered directly for the same reason as
    /// in Divide.
    /// </summary>
    private static long Remainder(long p_A, long p_B) => p_B switch { 0 => p_A, -1 => 0, _ => p_A % p_B };
}
