namespace ROzuredura;

public static class TimeSpanExtension
{
    /// <summary>The largest unit that is left, without rounding: an hour and 59 minutes are one hour.</summary>
    public static string ToRemainTime(this TimeSpan p_TimeSpan, Table p_Table)
    {
        (int count, string unit) = p_TimeSpan switch
        {
            { Days: > 0 } => (p_TimeSpan.Days, "Day"),
            { Hours: > 0 } => (p_TimeSpan.Hours, "Hour"),
            { Minutes: > 0 } => (p_TimeSpan.Minutes, "Minute"),
            _ => (Math.Max(p_TimeSpan.Seconds, 0), "Second"),
        };
        return $"{count}{p_Table.Get_String($"Str_Word_{unit}")} ";
    }

    /// <summary>This time of day on the device's current date.</summary>
    public static DateTime ToDateTime(this TimeSpan p_TimeOfDay) =>
        p_TimeOfDay.ToDateTime(RulesHost.Current.Surroundings.DeviceLocalNow);

    public static DateTime ToDateTime(this TimeSpan p_TimeOfDay, DateTime p_OriginTime) => TimeUtil.GetDateTime(p_OriginTime, p_TimeOfDay);
}
