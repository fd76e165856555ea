using System.Globalization;

namespace ROzuredura;

public static class ClockText
{
    /// <summary>A time of day in the player's language, which need not be the one of his system: "04:00 AM".</summary>
    public static string Of(DateTime p_Time) => JTableManager.Get_StringFormat(
        p_Time.Hour < 12 ? Str_UI_Clock_Morning : Str_UI_Clock_Afternoon, p_Time.ToString("hh:mm", CultureInfo.InvariantCulture));

    /// <summary>In figures alone, on the player's own clock: "16:00".</summary>
    public static string In_Figures(DateTime p_UtcTime) => TimeUtil.GetDeviceTimeFromUtc(p_UtcTime).ToString("HH:mm", CultureInfo.InvariantCulture);

    /// <summary>When the ticket fills up again, on the player's own clock: his server may stand far away.</summary>
    public static string Of_NextCharge(AssetOnTime p_Ticket) => Of(TimeUtil.GetDeviceTimeFromUtc(p_Ticket.NextCharge_UtcTime));
}
