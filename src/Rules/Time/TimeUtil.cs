/*
 * Decides whether a daily reset is due, converts times between UTC, the server's zone and the
 * device's zone, and places a moment relative to a period. The conversions between UTC and server
 * time all end in ToLocalTime, which lets DateTime.MinValue through unshifted as the mark of an
 * unset time. Device conversions take the device's offset from the running host, so
 * RulesHost.Current must be set before they are called.
 */
namespace ROzuredura;

public static partial class TimeUtil
{
    public enum PeriodStateType { WAITING, INPROGRESS, EXPIRED, LATERPROGRESS }

    /// <summary>Whether a day of the player began, at the reset hour, since the last reset.</summary>
    public static bool IsCheck_ResetTimeOver_OncePerDay(DateTime p_UTCNow, DateTime p_LastReset_UTCTime, int p_PlayerUtcOffset, int p_Reset_LocalHour)
    {
        // A gap of a day or more contains a reset hour in any case. Duration drops the sign, so a
        // last reset that far in the future also counts.
        if ((p_UTCNow - p_LastReset_UTCTime).Duration() >= TimeSpan.FromDays(1)) return true;
        // This shift puts the reset hour on midnight, so that comparing dates is enough. With
        // offset 9 and reset hour 5 it is 4: 20:00 UTC, which is 05:00 for the player, becomes
        // 00:00 of the next date.
        int offset = p_PlayerUtcOffset - p_Reset_LocalHour % 24;
        return p_LastReset_UTCTime.AddHoursForAction(offset).Date < p_UTCNow.AddHoursForAction(offset).Date;
    }

    /// <summary>The same for several reset hours, which it puts in order.</summary>
    public static bool IsCheck_ResetTimeOver_ManyPerDay(
        DateTime p_UTCNow, DateTime p_LastRest_UTCTime, int p_PlayerUtcOffset, int[] p_Reset_LocalHour_Array)
    {
        // The caller's own array is sorted, not a copy.
        Array.Sort(p_Reset_LocalHour_Array);
        // One passed hour is enough. An empty array finds nothing and gives false.
        return Array.FindLastIndex(
            p_Reset_LocalHour_Array, hour => IsCheck_ResetTimeOver_OncePerDay(p_UTCNow, p_LastRest_UTCTime, p_PlayerUtcOffset, hour)) >= 0;
    }

    /// <summary>
    /// The same value as DateTime.MinValue, which the conversions below treat as unset.
    /// </summary>
    public static DateTime Get_UTCZero() => default;

    // An unset time stays recognisable in every zone.
    public static DateTime ToLocalTime(DateTime p_UTCNow, TimeSpan p_UtcOffset) =>
        p_UTCNow == DateTime.MinValue ? DateTime.MinValue : new DateTime(p_UTCNow.Ticks) + p_UtcOffset;

    public static DateTime ToLocalTime_ByUtcOffsetMin(DateTime p_UTCNow, int p_UtcOffsetMin) =>
        ToLocalTime(p_UTCNow, TimeSpan.FromMinutes(p_UtcOffsetMin));

    /// <summary>
    /// Going back is the same shift with the sign turned, so an unset time stays unset here too.
    /// </summary>
    public static DateTime ToUtcTime(DateTime p_LocalNow, TimeSpan p_UtcOffset) => ToLocalTime(p_LocalNow, -p_UtcOffset);

    public static DateTime ToUtcTimeMin(DateTime p_LocalNow, int p_UtcOffsetMin) => ToLocalTime_ByUtcOffsetMin(p_LocalNow, -p_UtcOffsetMin);

    /// <summary>
    /// Both borders belong to the earlier state: at the exact start the period is still WAITING, at
    /// the exact end still INPROGRESS. p_CompareTime is in hours; with 24, a start 25 hours away is
    /// LATERPROGRESS and one just 24 hours away is WAITING.
    /// </summary>
    public static PeriodStateType Get_TimePeriod_State(DateTime p_UTCNow, DateTime p_StartTime, DateTime p_EndTime, int p_CompareTime)
    {
        if (p_UTCNow > p_EndTime) return PeriodStateType.EXPIRED;
        if (p_UTCNow > p_StartTime) return PeriodStateType.INPROGRESS;
        return p_StartTime - p_UTCNow > TimeSpan.FromHours(p_CompareTime) ? PeriodStateType.LATERPROGRESS : PeriodStateType.WAITING;
    }

    // Devices show standard time all year.
    public static DateTime GetDeviceTimeFromUtc(DateTime p_UtcTime) => p_UtcTime + RulesHost.Current.Surroundings.DeviceUtcOffset;

    /// <summary>
    /// Swaps one offset for the other without passing through UTC: from a server at +9 to a device
    /// at +1, 8 hours are taken off.
    /// </summary>
    public static DateTime GetDeviceTimeFromLocal(DateTime p_ServerLocalTime, TimeSpan p_ServerUtcOffset) =>
        p_ServerLocalTime + (RulesHost.Current.Surroundings.DeviceUtcOffset - p_ServerUtcOffset);

    public static TimeSpan GetDeviceTimeOfDay(TimeSpan p_TimeOfDay, TimeSpan p_ServerUtcOffset)
    {
        TimeSpan timeOfDay = RulesHost.Current.Surroundings.DeviceUtcOffset - p_ServerUtcOffset + p_TimeOfDay;
        // A time that falls before midnight wraps to the evening: 03:00 less 8 hours is -5 hours,
        // shown as 19:00.
        return timeOfDay < TimeSpan.Zero ? timeOfDay + TimeSpan.FromDays(1) : timeOfDay;
    }

    /// <summary>The date of the one at the whole second of the other.</summary>
    public static DateTime GetDateTime(DateTime p_OriginTime, TimeSpan p_TimeOfDay) =>
        new(p_OriginTime.Year, p_OriginTime.Month, p_OriginTime.Day, p_TimeOfDay.Hours, p_TimeOfDay.Minutes, p_TimeOfDay.Seconds);
}
