/*
 * Tests a number type that stores its value times 100000 in a long, so 2.5 is held as 250000. An
 * operation whose intermediate result leaves the long range does not throw; it returns a fixed
 * substitute and usually logs "Overflow!". The large test compares every operator with BigInteger
 * arithmetic through Expect, and the smaller ones pin down conversions, rounding, text and the
 * edges of the range. Raw builds numbers straight from the stored value.
 */
using System.Globalization;
using System.Numerics;

namespace ROzuredura.Tests.Rules.Numbers;

public class LongFloatTests : RulesTest
{
    private const long Max = long.MaxValue, Min = long.MinValue;

    private int Overflows => Surroundings.Lines.Count(static line => line == "Overflow!");

    [Fact]
    public void Every_operator_agrees_with_unlimited_arithmetic_and_substitutes_on_overflow()
    {
        BigInteger unit = LongFloat.Multiplier;
        long[] numbers = Get_Numbers();
        foreach (long a in numbers)
        {
            LongFloat x = Raw(a);
            foreach (long b in numbers)
            {
                LongFloat y = Raw(b);
                Expect((BigInteger)a + b, Max, () => x + y);
                // The range check applies to the product before it is divided by 100000, so an
                // overflow is reported even where the final quotient would fit.
                Expect((BigInteger)a * b, Max, () => x * y, static product => product / LongFloat.Multiplier);
                // The dividend is scaled up before dividing. Dividends too large for that follow
                // another rule, tested in A_huge_dividend_loses_its_fraction. Dividing by zero
                // gives 0.
                if (Fits(a * unit)) Expect(b == 0 ? 0 : a * unit / b, Max, () => x / y);
                // A remainder by zero returns the left operand unchanged.
                Assert.Equal(b == 0 ? a : (long)((BigInteger)a % b), (x % y).multipliedValue);

                // A whole number is scaled by 100000 first, and that step must fit too, even if
                // the sum would. It is passed to Expect separately for this reason.
                Expect(a + b * unit, Max, () => x + b, null, b);
                Expect(a + b * unit, Max, () => b + x, null, b);
                // Subtracting a whole number is the one case here whose substitute is 0 instead of
                // the largest value.
                Expect(a - b * unit, 0, () => x - b, null, b);
                Expect(b * unit - a, Max, () => b - x, null, b);
                Expect((BigInteger)a * b, Max, () => x * b);
                Expect((BigInteger)a * b, Max, () => b * x);
                // The whole number is scaled twice, once for its own value and once for the
                // division: 6 / 2 is 60000000000 / 200000 = 300000, which means 3.
                Expect(b * unit * unit, Max, () => b / x, numerator => a == 0 ? 0 : numerator / a, b);
                if (Fits(b * unit)) Assert.Equal(b == 0 ? a : (long)(a % (b * unit)), (x % b).multipliedValue);
                if (Fits(b * unit)) Assert.Equal(a == 0 ? (long)(b * unit) : (long)(b * unit % a), (b % x).multipliedValue);
                if (Fits(b * unit)) Assert.Equal(((BigInteger)a).CompareTo(b * unit), x < b ? -1 : x > b ? 1 : 0);
                // The excluded pair would make the test's own a / b throw; it has a separate test
                // below.
                if (a != Min || b != -1) Assert.Equal(b == 0 ? 0 : a / b, (x / b).multipliedValue);
                // Where the number fits an int, the int operators must give the same results as
                // the long ones.
                if (b == (int)b)
                {
                    Assert.Equal((x + b, x - b, x * b, x / b, x % b), (x + (int)b, x - (int)b, x * (int)b, x / (int)b, x % (int)b));
                    Assert.Equal((b + x, b - x, b * x, b / x, b % x), ((int)b + x, (int)b - x, (int)b * x, (int)b / x, (int)b % x));
                }
            }
        }
    }

    /// <summary>
    /// Digits beyond the fifth decimal are cut, not rounded: 1.05f is really about 1.04999995,
    /// which gives 104999. Values out of range stop at the nearest end, and NaN becomes 0.
    /// </summary>
    [Theory]
    [InlineData(0.3f, 30000)] // the exact product is 30000.001953125
    [InlineData(1.05f, 104999)]
    [InlineData(-2.5f, -250000)]
    [InlineData(1e30f, Max)]
    [InlineData(-1e30f, Min)]
    [InlineData(float.NaN, 0)]
    public void Single_fractions_are_cut_after_their_own_product(float value, long raw) => Assert.Equal(raw, LongFloat.Create(value).multipliedValue);

    [Fact]
    public void Doubles_and_large_integers_report_their_overflow()
    {
        Assert.Equal(Max, LongFloat.Create(1e30).multipliedValue);
        Assert.Equal(Min, LongFloat.Create(-1e30).multipliedValue);
        // The two conversions above add only one log line between them.
        Assert.Equal(1, Overflows);
        Assert.Equal(9223372036854700000, ((LongFloat)LongFloat.MaxValue).multipliedValue);
        Assert.Equal(1, Overflows);
        // A negative integer out of range also becomes the largest number.
        Assert.Equal(Max, ((LongFloat)(-LongFloat.MaxValue - 1)).multipliedValue);
        Assert.Equal(2, Overflows);
    }

    [Fact]
    public void Division_of_the_smallest_number_by_minus_one_does_not_fault()
    {
        Assert.Equal(Min, (Raw(Min) / -1).multipliedValue);
        Assert.Equal(0, (Raw(Min) % Raw(-1)).multipliedValue);
        // This is an ordinary overflow of a subtraction, so the substitute is 0.
        Assert.Equal(0, (Raw(Min) - 1).multipliedValue);
    }

    [Fact]
    public void A_huge_dividend_loses_its_fraction()
    {
        // 900000000 is stored as 9 * 10^13, and scaling it again gives 9 * 10^18, which still
        // fits. The same step for 1000000000 gives 10^19, so that quotient is cut to 333333333
        // without its decimals and the overflow is logged.
        Assert.Equal<LongFloat>(300000000, (LongFloat)900000000 / (LongFloat)3);
        Assert.Equal(0, Overflows);
        Assert.Equal(33333333300000, ((LongFloat)1000000000 / (LongFloat)3).multipliedValue);
        Assert.Equal(1, Overflows);
    }

    [Fact]
    public void A_comparison_with_an_integer_out_of_range_compares_with_the_largest_number()
    {
        // Scaled by 100000 the integer is -10^19, below the long range, and the largest number
        // takes its place. So 5 is not at least as large, and only the largest number itself is.
        Assert.False((LongFloat)5 >= -100000000000000);
        Assert.True(Raw(Max) >= -100000000000000);
        Assert.Equal(2, Overflows);
    }

    /// <summary>
    /// The rounded results match adding one half and cutting toward zero: -2.6 becomes -2.1 and
    /// then -2. The last row must not overflow while the half is added.
    /// </summary>
    [Theory]
    [InlineData(250000, 3, 3)]
    [InlineData(249999, 2, 3)]
    [InlineData(100001, 1, 2)]
    [InlineData(200000, 2, 2)]
    [InlineData(-150000, -1, -1)]
    [InlineData(-250000, -2, -2)]
    [InlineData(-260000, -2, -2)]
    [InlineData(Max, 92233720368548, 92233720368548)]
    public void Rounding(long raw, long rounded, long ceiling)
    {
        Assert.Equal(rounded, Raw(raw).ToRound());
        Assert.Equal(ceiling, Raw(raw).ToCeil());
    }

    /// <summary>
    /// The first value is 2147483647.99999, which cutting brings into range; the second is
    /// 5000000000 and stops at int.MaxValue.
    /// </summary>
    [Theory]
    [InlineData(214748364799999, int.MaxValue)]
    [InlineData(500000000000000, int.MaxValue)]
    [InlineData(-150000, -1)]
    public void Whole_numbers_are_cut_and_stay_in_range(long raw, int whole) => Assert.Equal(whole, (int)Raw(raw));

    [Fact]
    public void As_text_it_is_whole_and_formatted_it_has_its_fraction()
    {
        LongFloat value = LongFloat.Create(12.9), small = LongFloat.Create(-0.5), large = 12345678;
        // Joining with + uses the conversion to string, which drops the fraction, whereas ToString
        // and interpolation keep it.
        Assert.Equal("x12", "x" + value);
        Assert.Equal("0", (string)small);
        Assert.Equal("12.9", value.ToString());
        Assert.Equal("12.9", $"{value}");
        // ToString shows seven significant digits, so the 8 of 12345678 is rounded away.
        Assert.Equal("1.234568E+07", large.ToString());
        Assert.Equal("1,234.5", string.Format(CultureInfo.InvariantCulture, "{0:#,0.#}", LongFloat.Create(1234.5)));
    }

    private static long[] Get_Numbers()
    {
        var random = new Random(5);
        long[] edges =
        [
            0, 1, -1, 3, -7, 99999, 100000, -100000, 922337203, 922337204, int.MaxValue, int.MinValue,
            LongFloat.MaxValue, LongFloat.MaxValue + 1, Max, Max - 1, Min, Min + 1,
        ];
        // Shifting right by 0 to 63 bits spreads the random numbers over all magnitudes and keeps
        // their sign.
        return [.. edges, .. Enumerable.Range(0, 100).Select(_ => random.NextInt64(Min, Max) >> random.Next(64))];
    }

    private static LongFloat Raw(long value) => new() { multipliedValue = value };

    private static bool Fits(BigInteger value) => value >= Min && value <= Max;

    /// <summary>
    /// Runs one operation and checks both its value and its log. The exact intermediate value and
    /// the scaled integer must fit a long; then the result is that value, passed through then if
    /// given, and nothing is logged. Otherwise the substitute and exactly one new line are
    /// expected, as with Raw(Max) + Raw(1), which gives Max.
    /// </summary>
    private void Expect(
        BigInteger exact, long substitute, Func<LongFloat> operation, Func<BigInteger, BigInteger>? then = null,
        BigInteger integer = default)
    {
        bool fits = Fits(exact) && Fits(integer * LongFloat.Multiplier);
        int before = Surroundings.Lines.Count;
        LongFloat result = operation();
        Assert.Equal(fits ? (long)(then?.Invoke(exact) ?? exact) : substitute, result.multipliedValue);
        Assert.Equal(fits ? 0 : 1, Surroundings.Lines.Count - before);
    }
}
