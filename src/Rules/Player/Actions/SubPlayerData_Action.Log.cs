/*
 * Stores history lines with placeholders for string ids and turns them into text only on display.
 * The Create methods build a line from a title and assets, Apply_ActionLog stores it, and
 * Get_ActionLogString fills in the strings of the table it is given.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace ROzuredura;

public sealed partial class SubPlayerData_Action
{
    private const int ActionLogKeepDays = 7;

    public void Apply_ActionLog(ActionLogType p_ActionLogType, DateTime p_UtcTime, string p_Log)
    {
        // Old lines are dropped on each write, measured from the time of the new line and not from
        // a clock. A line exactly seven days older goes too.
        DateTime limit = p_UtcTime.AddDaysForAction(-ActionLogKeepDays);
        actionLogInfo_List.RemoveAll(l => l.utcTime <= limit);
        actionLogInfo_List.Add(new() { actionLogType = p_ActionLogType, utcTime = p_UtcTime, log = p_Log });
    }

    public static string StrId_ForActionLog(string p_StrId) => $"[strId:{p_StrId}]";

    public static string Create_ActionLogForAsset(string p_TitleStrId, IEnumerable<Asset> p_AssetCollection) =>
        $"{StrId_ForActionLog(p_TitleStrId)} : {Join_ForActionLog(p_AssetCollection)}";

    public static string Create_ActionLogForAsset(string p_TitleStrId, Asset p_Asset) =>
        $"{StrId_ForActionLog(p_TitleStrId)} : {Text_ForActionLog(p_Asset)}";

    public static string Get_ActionLogString(Table p_Table, ActionLogInfo p_ActionLogInfo, int p_UtcOffsetMin)
    {
        DateTime local = p_ActionLogInfo.utcTime.AddMinutesForAction(p_UtcOffsetMin);
        return $"[{local.ToString("MM/dd hh:mm", CultureInfo.InvariantCulture)}] {Replace_StrId_ForActionLog(p_Table, p_ActionLogInfo.log)}";
    }

    /// <summary>
    /// An empty id shows as "...". Line breaks are replaced after the lookup, so those inside table
    /// strings also become spaces.
    /// </summary>
    public static string Replace_StrId_ForActionLog(Table p_Table, string p_Text) =>
        Placeholder.Replace(p_Text, m => m.Groups[1].Length == 0 ? "..." : p_Table.Get_String(m.Groups[1].Value)).Replace('\n', ' ');

    /// <summary>
    /// The id ends at the first closing bracket, so it must not contain one.
    /// </summary>
    [GeneratedRegex(@"\[strId:([^\]]*)\]")]
    private static partial Regex Placeholder { get; }

    internal static string Join_ForActionLog(IEnumerable<Asset> p_AssetCollection) => string.Join(", ", p_AssetCollection.Select(Text_ForActionLog));

    /// <summary>
    /// Needs an asset with player data and a row, as the name id comes from there. A countable
    /// asset gets its amount, such as " x5".
    /// </summary>
    private static string Text_ForActionLog(Asset p_Asset)
    {
        string name = StrId_ForActionLog(p_Asset.SubTableItem.strId_Name);
        return p_Asset is AssetCountable countable ? $"{name} x{countable.Count}" : name;
    }
}
