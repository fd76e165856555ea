/*
 * Adds up seconds under a day key and sums them over one or three days; a day without an entry
 * counts as 0.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Seconds of detected automated play, by UTC day.</summary>
public sealed partial class PlayerData
{
    public void Apply_AddToMacroSeconds(int p_Seconds, DateTime p_UtcTime)
    {
        string day = MacroDay(p_UtcTime);
        macroSeconds_Dic[day] = macroSeconds_Dic.GetValueOrDefault(day) + p_Seconds;
    }

    public int Get_TodayMacroSeconds(DateTime p_UtcTime) => macroSeconds_Dic.GetValueOrDefault(MacroDay(p_UtcTime));

    /// <summary>
    /// For 1 March 2024 this sums 1 March, 29 February and 28 February.
    /// </summary>
    public int Get_LastThreeDaysMacroSeconds(DateTime p_UtcTime) =>
        Get_TodayMacroSeconds(p_UtcTime) + Get_TodayMacroSeconds(p_UtcTime.AddDays(-1)) + Get_TodayMacroSeconds(p_UtcTime.AddDays(-2));

    private static string MacroDay(DateTime p_UtcTime) => p_UtcTime.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
