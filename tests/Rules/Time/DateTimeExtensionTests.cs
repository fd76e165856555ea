/*
 * Checks rounding of times to an interval and the conversion of durations to fixed-point numbers,
 * which hold the value times 100000. The cases sit right at the limits: on a boundary, at half an
 * interval, and one tick beside them.
 */
namespace ROzuredura.Tests.Rules.Time;

public class DateTimeExtensionTests : RulesTest
{
    private static readonly DateTime Morning = new(2020, 3, 1, 10, 0, 0, DateTimeKind.Utc);
    private static readonly TimeSpan FiveMinutes = TimeSpan.FromMinutes(5);

    [Theory]
    [InlineData(5 * 60, 5, 5, 5)]
    [InlineData(7 * 60 + 30, 5, 10, 10)]
    [InlineData(7 * 60 + 29, 5, 5, 10)]
    public void Rounding_to_an_interval(int seconds, int floor, int round, int ceil)
    {
        // Half an interval rounds up: 10:07:30 becomes 10:10, and 10:07:29 becomes 10:05. A time
        // on the boundary stays there, even with Ceil.
        DateTime time = Morning.AddSecondsForAction(seconds);
        Assert.Equal(
            [floor, round, ceil],
            new[] { time.Floor(FiveMinutes), time.Round(FiveMinutes), time.Ceil(FiveMinutes) }.Select(static t => t.Minute));
        Assert.Equal(DateTimeKind.Utc, time.Round(FiveMinutes).Kind);
    }

    [Fact]
    public void One_tick_decides()
    {
        Assert.Equal(Morning + FiveMinutes, Morning.AddTicks(1).Ceil(FiveMinutes));
        Assert.Equal(Morning, Morning.AddTicks(FiveMinutes.Ticks / 2 - 1).Round(FiveMinutes));
    }

    [Fact]
    public void Durations_are_exact_and_overflow_beyond_a_hundred_days()
    {
        Assert.Equal(150000, TimeSpan.FromHours(36).TotalDaysForAction().multipliedValue);
        // A tick is a ten-millionth of a second, so it takes 100 of them to reach the smallest
        // step of 0.00001.
        Assert.Equal(0, new TimeSpan(1).TotalSecondsForAction().multipliedValue);
        Assert.Equal(1, new TimeSpan(100).TotalSecondsForAction().multipliedValue);
        // The ticks are multiplied by 100000 before the division. For 107 days that exceeds a
        // long, so the product stays at the largest long, about 106.75 days, and one line is
        // logged.
        Assert.Equal(long.MaxValue / TimeSpan.TicksPerDay, TimeSpan.FromDays(107).TotalDaysForAction().multipliedValue);
        Assert.Equal(["Overflow!"], Surroundings.Lines);
    }
}
