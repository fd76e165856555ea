using System.Globalization;

namespace ROzuredura;

/// <summary>
/// Times and dates as the player's own clock has them: his server may stand far away. What is given in UTC is brought there first.
/// </summary>
public static class ClockText
{
    /// <summary>"4:00 AM", as people write it in the game's language, which need not be the one of their system.</summary>
    public static string Of(DateTime p_Time) => JTableManager.Get_StringFormat(
        p_Time.Hour < 12 ? Str_UI_Clock_Morning : Str_UI_Clock_Afternoon, p_Time.ToString("h:mm", CultureInfo.InvariantCulture));

    /// <summary>When the ticket fills up again.</summary>
    public static string Of_NextCharge(AssetOnTime p_Ticket) => Of(TimeUtil.GetDeviceTimeFromUtc(p_Ticket.NextCharge_UtcTime));

    /// <summary>"04:00", for what lies around midnight.</summary>
    public static string Hours24_Of(DateTime p_Time) => $"{p_Time.Hour:00}:{p_Time.Minute:00}";

    public static string Hours24_Of_Utc(DateTime p_UtcTime) => Hours24_Of(TimeUtil.GetDeviceTimeFromUtc(p_UtcTime));

    /// <summary>"AM 04:00".</summary>
    public static string Hours12_Of(DateTime p_Time) => p_Time.ToString("tt hh:mm", CultureInfo.CurrentCulture);

    public static string Hours12_Of_Utc(DateTime p_UtcTime) => Hours12_Of(TimeUtil.GetDeviceTimeFromUtc(p_UtcTime));

    /// <summary>"Mar 1, 2026".</summary>
    public static string Date_Of(DateTime p_Time) => JTableManager.Get_StringFormat(Str_UI_Clock_Date, p_Time);

    /// <summary>"3/1/2026 4:00:00 AM".</summary>
    public static string DateAndTime_Of_Utc(DateTime p_UtcTime) => TimeUtil.GetDeviceTimeFromUtc(p_UtcTime).ToString(CultureInfo.CurrentCulture);
}
