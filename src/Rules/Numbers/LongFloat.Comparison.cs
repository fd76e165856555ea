/*
 * Compares LongFloat values with each other and with int and long on either side. Each overload
 * ends in a comparison of two raw values, which share one scale, so no rounding enters. The mixed
 * overloads first lift the integer to a LongFloat and then call the overloads for two LongFloats.
 */
namespace ROzuredura;

public partial struct LongFloat
{
    public static bool operator <(LongFloat p_A, LongFloat p_B) => p_A.multipliedValue < p_B.multipliedValue;
    public static bool operator >(LongFloat p_A, LongFloat p_B) => p_A.multipliedValue > p_B.multipliedValue;
    public static bool operator <=(LongFloat p_A, LongFloat p_B) => p_A.multipliedValue <= p_B.multipliedValue;
    public static bool operator >=(LongFloat p_A, LongFloat p_B) => p_A.multipliedValue >= p_B.multipliedValue;
    /// <summary>
    /// Exact equality of the raw values, in agreement with Equals and GetHashCode.
    /// </summary>
    public static bool operator ==(LongFloat p_A, LongFloat p_B) => p_A.multipliedValue == p_B.multipliedValue;
    public static bool operator !=(LongFloat p_A, LongFloat p_B) => p_A.multipliedValue != p_B.multipliedValue;

    /// <summary>
    /// The cast lifts the integer instead of cutting the LongFloat, so the fraction counts: 1.5
    /// &gt; 1 compares 150000 with 100000. A long too large to scale turns into Largest, with a
    /// warning, before it is compared.
    /// </summary>
    public static bool operator <(LongFloat p_A, long p_B) => p_A < (LongFloat)p_B;
    public static bool operator >(LongFloat p_A, long p_B) => p_A > (LongFloat)p_B;
    public static bool operator <=(LongFloat p_A, long p_B) => p_A <= (LongFloat)p_B;
    public static bool operator >=(LongFloat p_A, long p_B) => p_A >= (LongFloat)p_B;
    public static bool operator ==(LongFloat p_A, long p_B) => p_A == (LongFloat)p_B;
    public static bool operator !=(LongFloat p_A, long p_B) => p_A != (LongFloat)p_B;

    /// <summary>
    /// An int always fits when scaled, so these overloads cannot overflow.
    /// </summary>
    public static bool operator <(LongFloat p_A, int p_B) => p_A < (LongFloat)p_B;
    public static bool operator >(LongFloat p_A, int p_B) => p_A > (LongFloat)p_B;
    public static bool operator <=(LongFloat p_A, int p_B) => p_A <= (LongFloat)p_B;
    public static bool operator >=(LongFloat p_A, int p_B) => p_A >= (LongFloat)p_B;
    public static bool operator ==(LongFloat p_A, int p_B) => p_A == (LongFloat)p_B;
    public static bool operator !=(LongFloat p_A, int p_B) => p_A != (LongFloat)p_B;

    /// <summary>
    /// With the integer on the left the operands keep their order, so the same conversion rules
    /// apply.
    /// </summary>
    public static bool operator <(long p_A, LongFloat p_B) => (LongFloat)p_A < p_B;
    public static bool operator >(long p_A, LongFloat p_B) => (LongFloat)p_A > p_B;
    public static bool operator <=(long p_A, LongFloat p_B) => (LongFloat)p_A <= p_B;
    public static bool operator >=(long p_A, LongFloat p_B) => (LongFloat)p_A >= p_B;
    public static bool operator ==(long p_A, LongFloat p_B) => (LongFloat)p_A == p_B;
    public static bool operator !=(long p_A, LongFloat p_B) => (LongFloat)p_A != p_B;

    public static bool operator <(int p_A, LongFloat p_B) => (LongFloat)p_A < p_B;
    public static bool operator >(int p_A, LongFloat p_B) => (LongFloat)p_A > p_B;
    public static bool operator <=(int p_A, LongFloat p_B) => (LongFloat)p_A <= p_B;
    public static bool operator >=(int p_A, LongFloat p_B) => (LongFloat)p_A >= p_B;
    public static bool operator ==(int p_A, LongFloat p_B) => (LongFloat)p_A == p_B;
    public static bool operator !=(int p_A, LongFloat p_B) => (LongFloat)p_A != p_B;
}
