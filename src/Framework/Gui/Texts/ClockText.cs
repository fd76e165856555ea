using System.Globalization;

namespace ROzuredura;

/// <summary>Times and dates as people write them in the game's language, which need not be the one of their system.</summary>
public static class ClockText
{
    /// <summary>"4:00 AM".</summary>
    public static string Of(DateTime p_Time) => JTableManager.Get_StringFormat(
        p_Time.Hour < 12 ? Str_UI_Clock_Morning : Str_UI_Clock_Afternoon, p_Time.ToString("h:mm", CultureInfo.InvariantCulture));

    /// <summary>"04:00", for what lies around midnight.</summary>
    public static string Of_Day(DateTime p_Time) => $"{p_Time.Hour:00}:{p_Time.Minute:00}";

    /// <summary>"AM 04:00".</summary>
    public static string Of_HalfDay(DateTime p_Time) => p_Time.ToString("tt hh:mm", CultureInfo.CurrentCulture);

    /// <summary>Date and time to the second, on the player's own clock.</summary>
    public static string Whole_Of_Utc(DateTime p_UtcTime) => TimeUtil.GetDeviceTimeFromUtc(p_UtcTime).ToString(CultureInfo.CurrentCulture);

    /// <summary>On the player's own clock: his server may stand far away.</summary>
    public static string Of_Utc(DateTime p_UtcTime) => Of(TimeUtil.GetDeviceTimeFromUtc(p_UtcTime));

    /// <summary>When the ticket fills up again, on the player's own clock.</summary>
    public static string Of_NextCharge(AssetOnTime p_Ticket) => Of_Utc(p_Ticket.NextCharge_UtcTime);

    /// <summary>"Mar 1, 2026".</summary>
    public static string Date_Of(DateTime p_Time) => JTableManager.Get_StringFormat(Str_UI_Clock_Date, p_Time);

    /// <summary>For what is not far away: "Mar 1, 4:00 AM".</summary>
    public static string Day_Of(DateTime p_Time) => JTableManager.Get_StringFormat(Str_UI_Clock_Day, p_Time, Of(p_Time));
}
