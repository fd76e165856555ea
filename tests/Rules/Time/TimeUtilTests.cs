/*
 * Checks the time helpers: daily resets, periods, timer texts, time zones and weekly windows. The
 * resets take UTC times with the player's offset in hours, and the device conversions depend on
 * the offset set in Surroundings. Most cases stand just before, on and after a limit, since that
 * is where the rules differ. Date turns their texts into times.
 */
using System.Globalization;
using static ROzuredura.TimeUtil;

namespace ROzuredura.Tests.Rules.Time;

public class TimeUtilTests : RulesTest
{
    /// <summary>
    /// With an offset of 9 hours, hour 5 is 20:00 UTC. A login at exactly 20:00:00 already belongs
    /// to the new day, which lasts until 19:59:59. Hour 24 means the same as 0, here 15:00 UTC. An
    /// unset last time counts as over.
    /// </summary>
    [Theory]
    [InlineData("2020-03-01 19:59:59", "2020-03-01 20:00:00", 5, true)] // 05:00 for the player
    [InlineData("2020-03-01 19:59:58", "2020-03-01 19:59:59", 5, false)]
    [InlineData("2020-03-01 20:00:00", "2020-03-02 19:59:59", 5, false)]
    [InlineData("2020-03-01 20:00:00", "2020-03-02 20:00:00", 5, true)]
    [InlineData("2020-03-01 14:59:59", "2020-03-01 15:00:00", 0, true)]
    [InlineData("2020-03-01 14:59:59", "2020-03-01 15:00:00", 24, true)]
    [InlineData("0001-01-01", "2020-03-01", 5, true)]
    public void A_day_begins_at_the_player_s_reset_hour(string last, string now, int hour, bool isOver) =>
        Assert.Equal(isOver, IsCheck_ResetTimeOver_OncePerDay(Date(now), Date(last), 9, hour));

    [Fact]
    public void One_of_several_reset_hours_is_enough()
    {
        // For the player these are 10:00 and 13:00. Only the reset at 12 lies between them, and
        // without any reset hours nothing is ever over.
        DateTime last = Date("2020-03-01 01:00"), now = Date("2020-03-01 04:00");
        Assert.True(IsCheck_ResetTimeOver_ManyPerDay(now, last, 9, [18, 12, 0]));
        Assert.False(IsCheck_ResetTimeOver_ManyPerDay(now, last, 9, [18, 0]));
        Assert.False(IsCheck_ResetTimeOver_ManyPerDay(now, last, 9, []));
    }

    /// <summary>
    /// The period runs for 10 hours. Its start still counts as waiting, its end as in progress. The
    /// compare hours set how early waiting begins: with 2, it does so exactly 2 hours before the
    /// start, and earlier times are LATERPROGRESS.
    /// </summary>
    [Theory]
    [InlineData(-3, 2, PeriodStateType.LATERPROGRESS)]
    [InlineData(-2, 2, PeriodStateType.WAITING)]
    [InlineData(0, 0, PeriodStateType.WAITING)]
    [InlineData(1, 0, PeriodStateType.INPROGRESS)]
    [InlineData(10, 0, PeriodStateType.INPROGRESS)]
    [InlineData(11, 0, PeriodStateType.EXPIRED)]
    public void A_period_has_states(int hoursSinceStart, int compareHours, PeriodStateType state)
    {
        DateTime start = Date("2020-03-01");
        Assert.Equal(state, Get_TimePeriod_State(start.AddHours(hoursSinceStart), start, start.AddHours(10), compareHours));
    }

    /// <summary>
    /// 3725.46 seconds are 1:02:05.46. Tenths are cut, not rounded, so 9.96 shows 09.9, yet 59.9996
    /// is close enough to count as a full minute. The flexible forms show hours and days only if
    /// there are any, while MinSec drops the hours. Negative and undefined numbers read as zero,
    /// and an unknown type gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(65, GetTimeStringType.Flexible, "01:05")]
    [InlineData(3725.46, GetTimeStringType.Flexible, "1:02:05")]
    [InlineData(3725.46, GetTimeStringType.Flexible_F1, "1:02:05.4")]
    [InlineData(3725.46, GetTimeStringType.MinSec, "02:05")]
    [InlineData(3725.46, GetTimeStringType.HourMinSec, "01:02:05")]
    [InlineData(3725.46, GetTimeStringType.HourMinSec_F1, "01:02:05.4")]
    [InlineData(3725.46, GetTimeStringType.Flexible_HourMin, "1:02:")]
    [InlineData(93784.5, GetTimeStringType.Flexible, "1.02:03:04")]
    [InlineData(43200, GetTimeStringType.Flexible, "12:00:00")]
    [InlineData(9.96, GetTimeStringType.MinSec_F1, "00:09.9")]
    [InlineData(59.9996, GetTimeStringType.MinSec_F1, "01:00.0")]
    [InlineData(-5, GetTimeStringType.Flexible, "00:00")]
    [InlineData(double.NaN, GetTimeStringType.Flexible, "00:00")]
    [InlineData(0, (GetTimeStringType)9, "")]
    public void Timers(double seconds, GetTimeStringType type, string text) => Assert.Equal(text, Get_TimeString(seconds, type));

    [Fact]
    public void Timers_with_words()
    {
        // The first flag replaces the colons by unit words, and the second puts spaces between the
        // parts. Without words of its own, a call gets h, m and s.
        Assert.Equal("1h 02m 05s", Get_TimeString(3725, GetTimeStringType.Flexible, true, true));
        Assert.Equal("1일02시03분04.5초", Get_TimeString(93784.5, GetTimeStringType.Flexible_F1, true, false, "일", "시", "분", "초"));
        // Infinity has no sensible text, so the test only asks that some text comes back without
        // an exception.
        Assert.NotEmpty(Get_TimeString(double.PositiveInfinity, GetTimeStringType.Flexible));
    }

    [Fact]
    public void Zones_keep_an_unset_time_unset()
    {
        DateTime utc = new(2020, 3, 1, 20, 0, 0, DateTimeKind.Utc), local = ToLocalTime(utc, TimeSpan.FromHours(9));
        // 20:00 UTC is 05:00 on the next day at 9 hours. The local time has no kind, so that
        // nothing takes it for UTC or for the time of the machine.
        Assert.Equal((Date("2020-03-02 05:00"), DateTimeKind.Unspecified), (local, local.Kind));
        Assert.Equal(utc, ToUtcTime(local, TimeSpan.FromHours(9)));
        // Offsets in minutes may be negative and need not be whole hours.
        Assert.Equal(utc, ToUtcTimeMin(ToLocalTime_ByUtcOffsetMin(utc, -150), -150));
        // The smallest date means unset and is passed through. Subtracting 540 minutes from it
        // would leave the range of DateTime and throw.
        Assert.Equal(DateTime.MinValue, ToLocalTime(DateTime.MinValue, TimeSpan.FromHours(9)));
        Assert.Equal(DateTime.MinValue, ToUtcTimeMin(DateTime.MinValue, 540));
    }

    [Fact]
    public void Device_times_follow_the_device_s_zone()
    {
        Surroundings.DeviceUtcOffset = TimeSpan.FromHours(1);
        TimeSpan server = TimeSpan.FromHours(9);
        // The device is 8 hours behind the server, so 05:00 becomes -3 and wraps to 21:00. The
        // version with a date below goes to the previous day instead.
        Assert.Equal(TimeSpan.FromHours(21), GetDeviceTimeOfDay(TimeSpan.FromHours(5), server));
        Assert.Equal(TimeSpan.FromHours(12), GetDeviceTimeOfDay(TimeSpan.FromHours(20), server));
        Assert.Equal(Date("2020-02-29 21:00"), GetDeviceTimeFromLocal(Date("2020-03-01 05:00"), server));
        Assert.Equal(Date("2020-03-01 06:00"), GetDeviceTimeFromUtc(Date("2020-03-01 05:00")));
        // At this moment the device is already at 00:30 on 2 March, so 04:05 falls on that day.
        Surroundings.UtcNow = Date("2020-03-01 23:30");
        Assert.Equal(Date("2020-03-02 04:05"), new TimeSpan(4, 5, 0).ToDateTime());
    }

    /// <summary>
    /// The window is the one with the latest start not after now, so on Saturday at 09:00 it is
    /// still that of the week before. Equal start and end span a whole week. The end itself is
    /// outside, as the last case shows at 06:00. 1 March 2020 is a Sunday.
    /// </summary>
    [Theory]
    [InlineData(DayOfWeek.Saturday, 10, DayOfWeek.Monday, 10, "2020-03-01 12:00", "2020-02-29 10:00", "2020-03-02 10:00", true)]
    [InlineData(DayOfWeek.Saturday, 10, DayOfWeek.Monday, 10, "2020-02-29 09:00", "2020-02-22 10:00", "2020-02-24 10:00", false)]
    [InlineData(DayOfWeek.Sunday, 4, DayOfWeek.Sunday, 4, "2020-03-01 03:00", "2020-02-23 04:00", "2020-03-01 04:00", true)]
    [InlineData(DayOfWeek.Sunday, 4, DayOfWeek.Sunday, 6, "2020-03-01 06:00", "2020-03-01 04:00", "2020-03-01 06:00", false)]
    public void A_weekly_window(DayOfWeek startDay, int startHour, DayOfWeek endDay, int endHour, string now, string start, string end, bool isInside)
    {
        var window = new TimeInDuration(startDay, startHour, endDay, endHour, Date(now));
        Assert.Equal((Date(start), Date(end), isInside), (window.realStartDateTime, window.realEndDateTime, window.isInDuration));
    }

    /// <summary>
    /// Gives times without a kind. Comparing two times looks only at their ticks, so they can be
    /// compared with UTC ones.
    /// </summary>
    private static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);
}
