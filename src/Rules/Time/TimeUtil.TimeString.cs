/*
 * Turns a number of seconds into timer text. The time is rounded to milliseconds first, then the
 * separators are chosen, then the pieces are built from small to large, and the type picks which
 * of them are joined. Each piece carries its own trailing separator, so joining needs no further
 * logic.
 */
namespace ROzuredura;

public static partial class TimeUtil
{
    public enum GetTimeStringType { Flexible, Flexible_F1, MinSec, MinSec_F1, HourMinSec, Flexible_HourMin, HourMinSec_F1 }

    /// <summary>The text of a timer. Units above the largest one that the type shows are dropped. A time that has run out shows as zero.</summary>
    public static string Get_TimeString(
        double p_Seconds,
        GetTimeStringType p_GetTimeStringType,
        bool p_UseCustomSeperator = false,
        bool p_SpaceAfterSeperator = false,
        string p_DaySeperator = "d",
        string p_HourSeperator = "h",
        string p_MinSeperator = "m",
        string p_SecSeperator = "s")
    {
        // NaN and negative numbers become zero here, and huge ones are capped at what TimeSpan can
        // hold.
        TimeSpan time = Round_ToMilliseconds(p_Seconds);
        string space = p_SpaceAfterSeperator ? " " : "";
        string day = (p_UseCustomSeperator ? p_DaySeperator : ".") + space;
        string hour = (p_UseCustomSeperator ? p_HourSeperator : ":") + space;
        string minute = (p_UseCustomSeperator ? p_MinSeperator : ":") + space;
        string second = p_UseCustomSeperator ? p_SecSeperator : "";

        string minutes = $"{time.Minutes:00}{minute}";
        string hoursAndMinutes = time.Hours > 0 ? $"{time.Hours}{hour}{minutes}" : minutes;
        // Tenths are cut, not rounded, so 5.96 seconds show as 05.9 and never as a tenth too many.
        string seconds = $"{time.Seconds:00}{second}", tenths = $"{time.Seconds:00}.{time.Milliseconds / 100}{second}";
        // Hours get two digits once days stand before them: 90061 seconds give 1.01:01:01, or
        // 1d01h01m01s with the custom separators.
        string flexible = time.Days > 0 ? $"{time.Days}{day}{time.Hours:00}{hour}{minutes}" : hoursAndMinutes;

        // The fixed types ignore larger units, so MinSec shows 3661 seconds as 01:01. A value
        // outside the enum gives an empty text.
        return p_GetTimeStringType switch
        {
            GetTimeStringType.Flexible => flexible + seconds,
            GetTimeStringType.Flexible_F1 => flexible + tenths,
            GetTimeStringType.MinSec => minutes + seconds,
            GetTimeStringType.MinSec_F1 => minutes + tenths,
            GetTimeStringType.HourMinSec => $"{time.Hours:00}{hour}{minutes}{seconds}",
            GetTimeStringType.HourMinSec_F1 => $"{time.Hours:00}{hour}{minutes}{tenths}",
            GetTimeStringType.Flexible_HourMin => hoursAndMinutes,
            _ => "",
        };
    }

    // Without rounding first, 59.9996 seconds would show as 59.9 and not as a minute.
    private static TimeSpan Round_ToMilliseconds(double p_Seconds) =>
        p_Seconds > 0
            ? TimeSpan.FromMilliseconds((long)Math.Min(Math.Floor(p_Seconds * 1000 + 0.5), TimeSpan.MaxValue.Ticks / TimeSpan.TicksPerMillisecond))
            : TimeSpan.Zero;
}
