/*
 * Stores a number as a long scaled by 100000 and converts it from and to the built-in types.
 * Conversions from integers scale and those to integers cut the fraction, while rounding has
 * methods of its own. The operators in the other parts work on the same raw field and build their
 * results through Raw.
 */
using System.Globalization;
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>
/// A decimal number with five exact fraction digits. Client and server
/// compute with it, so every result is the same to the last digit.
/// </summary>
public partial struct LongFloat : IEquatable<LongFloat>, IFormattable
{
    public const long Multiplier = 100000;
    public const long HalfOfMultiplier = Multiplier / 2;
    /// <summary>
    /// The largest whole part that can be scaled: 92233720368547.
    /// </summary>
    public const long MaxValue = long.MaxValue / Multiplier;

    /// <summary>
    /// Public so that the XML serializer writes it; the element name is part of the stored format.
    /// </summary>
    [XmlElement("m")]
    public long multipliedValue;

    private static readonly LongFloat Largest = Raw(long.MaxValue);

    /// <summary>
    /// Cuts after the fifth digit and clamps to the range of long without a warning. A float
    /// carries only about seven digits.
    /// </summary>
    public static LongFloat Create(float p_Float) => Raw(long.CreateSaturating(p_Float * Multiplier));

    public static LongFloat Create(double p_Double)
    {
        double product = p_Double * Multiplier;
        // Too large a value gives the same result as clamping, but leaves a warning. 1.234567
        // becomes 123456.
        return product > long.MaxValue ? Overflow(Largest) : Raw(long.CreateSaturating(product));
    }

    /// <summary>
    /// Cannot overflow: the largest int times 100000 is about 2.1e14.
    /// </summary>
    public static implicit operator LongFloat(int p_Int) => Raw(p_Int * Multiplier);

    public static implicit operator LongFloat(long p_Long) => TryScale(p_Long, out long scaled) ? Raw(scaled) : Overflow(Largest);

    /// <summary>
    /// Warns on each use; Create does the same conversion silently.
    /// </summary>
    public static explicit operator LongFloat(float p_Float)
    {
        RulesLog.Warning("Float을 LongFloat으로 변환하려고 시도하고 있습니다. 정확한 값이 반영되지 않습니다.");
        return Create(p_Float);
    }

    public static implicit operator int(LongFloat p_Value)
    {
        long whole = p_Value.multipliedValue / Multiplier;
        // Values above the range of int stop at int.MaxValue.
        return whole > int.MaxValue ? int.MaxValue : unchecked((int)whole);
    }

    public static implicit operator long(LongFloat p_Value) => p_Value.multipliedValue / Multiplier;

    public static implicit operator float(LongFloat p_Value) => (float)p_Value.multipliedValue / Multiplier;

    public static implicit operator double(LongFloat p_Value) => (double)p_Value.multipliedValue / Multiplier;

    /// <summary>The whole part only. To show the fraction, interpolate or call ToString.</summary>
    public static implicit operator string(LongFloat p_Value) => (p_Value.multipliedValue / Multiplier).ToString(CultureInfo.InvariantCulture);

    /// <summary>Halves round up above zero; below zero the result tends toward zero.</summary>
    public readonly long ToRound() =>
        multipliedValue < 0
            ? (multipliedValue + HalfOfMultiplier) / Multiplier
            : (long)((ulong)(multipliedValue + HalfOfMultiplier) / (ulong)Multiplier);

    /// <summary>
    /// Adds one where rounding went down: 1.2 rounds to 1, and 100000 &lt; 120000 makes it 2. The
    /// test against MaxValue comes first because the largest raw values round to MaxValue + 1,
    /// which would overflow when multiplied.
    /// </summary>
    public readonly long ToCeil()
    {
        long rounded = ToRound();
        return rounded <= MaxValue && rounded * Multiplier < multipliedValue ? rounded + 1 : rounded;
    }

    public readonly bool Equals(LongFloat p_Other) => multipliedValue == p_Other.multipliedValue;

    /// <summary>
    /// A boxed int or long is never equal, although the == operators accept both.
    /// </summary>
    public override readonly bool Equals(object? p_Other) => p_Other is LongFloat other && Equals(other);

    public override readonly int GetHashCode() => multipliedValue.GetHashCode();

    public override readonly string ToString() => ToString(null, null);

    /// <summary>
    /// Goes through float and shows seven significant digits by default, so 1234567.89 prints as
    /// 1234568. Use multipliedValue where each digit matters.
    /// </summary>
    public readonly string ToString(string? format, IFormatProvider? formatProvider) =>
        ((float)this).ToString(string.IsNullOrEmpty(format) ? "G7" : format, formatProvider ?? CultureInfo.InvariantCulture);

    /// <summary>
    /// Takes a value that is already scaled: Raw(5) is 0.00005, whereas converting 5 gives 5.
    /// </summary>
    private static LongFloat Raw(long p_MultipliedValue) => new() { multipliedValue = p_MultipliedValue };
}
