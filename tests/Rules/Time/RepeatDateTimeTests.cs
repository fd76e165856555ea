/*
 * Checks which occurrence of a daily, weekly or monthly schedule comes before and after a given
 * time. Each case asks the same schedule for both neighbours, with the time of day fixed at 04:00.
 */
using System.Globalization;

namespace ROzuredura.Tests.Rules.Time;

public class RepeatDateTimeTests : RulesTest
{
    /// <summary>
    /// Both neighbours exclude the time itself: at exactly 04:00 the previous one is a day back and
    /// the next a day ahead. Day 31 becomes the last day in shorter months, and the month after
    /// February returns to the 31st.
    /// </summary>
    [Theory]
    [InlineData(RepeatDateType.Daily, 0, "2020-03-01 04:00", "2020-02-29 04:00", "2020-03-02 04:00")]
    [InlineData(RepeatDateType.Daily, 0, "2020-03-01 03:59", "2020-02-29 04:00", "2020-03-01 04:00")]
    [InlineData(RepeatDateType.Weekly, 1, "2020-03-01 10:00", "2020-02-24 04:00", "2020-03-02 04:00")]
    [InlineData(RepeatDateType.Weekly, 1, "2020-03-02 04:00", "2020-02-24 04:00", "2020-03-09 04:00")]
    [InlineData(RepeatDateType.Monthly, 15, "2020-03-20 10:00", "2020-03-15 04:00", "2020-04-15 04:00")]
    [InlineData(RepeatDateType.Monthly, 31, "2020-01-31 12:00", "2020-01-31 04:00", "2020-02-29 04:00")]
    [InlineData(RepeatDateType.Monthly, 31, "2020-02-10 12:00", "2020-01-31 04:00", "2020-02-29 04:00")]
    [InlineData(RepeatDateType.Monthly, 31, "2020-02-29 04:00", "2020-01-31 04:00", "2020-03-31 04:00")]
    [InlineData(RepeatDateType.Monthly, 31, "2020-03-15 12:00", "2020-02-29 04:00", "2020-03-31 04:00")]
    public void The_neighbouring_occurrences(RepeatDateType type, int day, string now, string previous, string next)
    {
        // The day goes into both fields because each type reads only its own. As a day of the
        // week, 1 is Monday.
        var schedule = new RepeatDateTime { repeatDateType = type, dayOfMonth = day, dayOfWeek = day, timeOfDay = 4 };
        Assert.Equal((Date(previous), Date(next)), (schedule.Get_PrevTime(Date(now)), schedule.Get_NextTime(Date(now))));
    }

    [Fact]
    public void An_unset_time_has_no_occurrence()
    {
        // No time lies before the unset one, so it is handed back by both calls, with one error
        // between them.
        var schedule = new RepeatDateTime { repeatDateType = RepeatDateType.Daily };
        Assert.Equal(DateTime.MinValue, schedule.Get_PrevTime(DateTime.MinValue));
        Assert.Equal(DateTime.MinValue, schedule.GetThisTime(DateTime.MinValue));
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// Fixed culture, so that the cases read the same on every machine.
    /// </summary>
    private static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
