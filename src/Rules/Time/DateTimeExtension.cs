/*
 * Shifts, measures and aligns times by counting ticks in long, and places hourly schedules within
 * a day, week or month. The schedule methods build on each other: the weekly one moves to the
 * wanted weekday and leaves the hour to the daily one, and Round shifts by half an interval before
 * it calls Floor. The conversions to and from the player's time both depend on the offset in the
 * loaded player data, and give DateTime.MinValue while there is none.
 */
namespace ROzuredura;

/// <summary>Arithmetic in whole ticks, so that the server's replay of an action gets the same times.</summary>
public static class DateTimeExtension
{
    public static DateTime AddForAction(this DateTime p_DateTime, TimeSpan p_TimeSpan) => p_DateTime.AddTicks(p_TimeSpan.Ticks);
    public static DateTime AddSecondsForAction(this DateTime p_DateTime, long p_Seconds) => p_DateTime.AddTicks(p_Seconds * TimeSpan.TicksPerSecond);
    public static DateTime AddMinutesForAction(this DateTime p_DateTime, long p_Mins) => p_DateTime.AddTicks(p_Mins * TimeSpan.TicksPerMinute);
    public static DateTime AddHoursForAction(this DateTime p_DateTime, long p_Hours) => p_DateTime.AddTicks(p_Hours * TimeSpan.TicksPerHour);
    public static DateTime AddDaysForAction(this DateTime p_DateTime, long p_Days) => p_DateTime.AddTicks(p_Days * TimeSpan.TicksPerDay);

    /// <summary>
    /// The cast comes before the division. Two longs would divide to a whole number, and 90 seconds
    /// would count as 1 minute instead of one and a half.
    /// </summary>
    public static LongFloat TotalSecondsForAction(this TimeSpan p_TimeSpan) => (LongFloat)p_TimeSpan.Ticks / TimeSpan.TicksPerSecond;
    public static LongFloat TotalMinutesForAction(this TimeSpan p_TimeSpan) => (LongFloat)p_TimeSpan.Ticks / TimeSpan.TicksPerMinute;
    public static LongFloat TotalHoursForAction(this TimeSpan p_TimeSpan) => (LongFloat)p_TimeSpan.Ticks / TimeSpan.TicksPerHour;
    public static LongFloat TotalDaysForAction(this TimeSpan p_TimeSpan) => (LongFloat)p_TimeSpan.Ticks / TimeSpan.TicksPerDay;

    /// <summary>
    /// The grid of intervals starts at tick zero, midnight of 1 January of year 1. An interval of
    /// zero ticks divides by zero and throws.
    /// </summary>
    public static DateTime Floor(this DateTime p_DateTime, TimeSpan p_Interval) => p_DateTime.AddTicks(-(p_DateTime.Ticks % p_Interval.Ticks));

    public static DateTime Ceil(this DateTime p_DateTime, TimeSpan p_Interval)
    {
        long rest = p_DateTime.Ticks % p_Interval.Ticks;
        // A time already on the grid stays as it is. With 5 minutes, 10:07 has a rest of 2
        // minutes, so 3 are added to reach 10:10.
        return rest == 0 ? p_DateTime : p_DateTime.AddTicks(p_Interval.Ticks - rest);
    }

    /// <summary>
    /// A time just halfway goes up: with 5 minutes, 10:07:30 becomes 10:10.
    /// </summary>
    public static DateTime Round(this DateTime p_DateTime, TimeSpan p_Interval) => p_DateTime.AddTicks((p_Interval.Ticks + 1) / 2).Floor(p_Interval);

    /// <summary>
    /// The hour is added to midnight, not passed to the constructor, so 24 or more runs on into the
    /// next day instead of throwing.
    /// </summary>
    public static DateTime ThisDailyTime(this DateTime p_DateTime, int p_TimeOfDay) =>
        new DateTime(p_DateTime.Year, p_DateTime.Month, p_DateTime.Day).AddHoursForAction(p_TimeOfDay);

    /// <summary>Weeks run from Sunday to Saturday.</summary>
    public static DateTime ThisWeeklyTime(this DateTime p_DateTime, int p_DayOfWeek, int p_TimeOfDay) =>
        p_DateTime.AddDaysForAction(p_DayOfWeek - (int)p_DateTime.DayOfWeek).ThisDailyTime(p_TimeOfDay);

    /// <summary>A day that the month lacks is its last one.</summary>
    public static DateTime ThisMonthlyTime(this DateTime p_DateTime, int p_DayOfMonth, int p_TimeOfDay)
    {
        // In April 31 becomes 30, and zero or less becomes 1, so the constructor below never gets
        // a day that it would reject.
        int day = Math.Clamp(p_DayOfMonth, 1, DateTime.DaysInMonth(p_DateTime.Year, p_DateTime.Month));
        return new DateTime(p_DateTime.Year, p_DateTime.Month, day).AddHoursForAction(p_TimeOfDay);
    }

    /// <summary>The time at the server on which the player's account was made.</summary>
    public static DateTime ToPlayerLocalTime(this DateTime p_UtcTime) =>
        TryGet_PlayerOffset(out TimeSpan offset) ? TimeUtil.ToLocalTime(p_UtcTime, offset) : DateTime.MinValue;

    public static DateTime ToPlayerUtcTime(this DateTime p_LocalTime) =>
        TryGet_PlayerOffset(out TimeSpan offset) ? TimeUtil.ToUtcTime(p_LocalTime, offset) : DateTime.MinValue;

    /// <summary>
    /// When no player data is loaded it logs an error, returns false and sets a zero offset, which
    /// callers must not take for UTC.
    /// </summary>
    private static bool TryGet_PlayerOffset(out TimeSpan o_Offset)
    {
        bool isLoaded = JPlayerDataManager.IsLoadedMyPlayerData;
        o_Offset = isLoaded ? JPlayerDataManager.MyPlayerData.CreatedServerUtcOffset : default;
        if (!isLoaded) RulesLog.Error("PlayerData가 Null입니다.");
        return isLoaded;
    }
}
