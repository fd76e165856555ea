namespace ROzuredura;

public static partial class TimeSpanExtension
{
    /// <summary>This time of day on the device's current date.</summary>
    public static DateTime ToDateTime(this TimeSpan p_TimeOfDay) =>
        p_TimeOfDay.ToDateTime(TimeUtil.GetDeviceTimeFromUtc(RulesHost.Current.Surroundings.UtcNow));

    public static DateTime ToDateTime(this TimeSpan p_TimeOfDay, DateTime p_OriginTime) => TimeUtil.GetDateTime(p_OriginTime, p_TimeOfDay);
}
