/*
 * Ties each weekday to a day timer: the parser stores seven ids in DayOfWeek order, and the item
 * looks them up in SubTable_TimerDay when asked.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_TimerWeek : SubTable<string, SubTableItem_TimerWeek>;

public sealed class SubTableItem_TimerWeek : SubTableItem
{
    public string timerWeekId = "";
    [IdOf<SubTableItem_TimerDay>] public string[] timerDayId_Array = [];

    /// <summary>
    /// Built anew on each read. Empty ids become null instead of being left out, so the index still
    /// means the weekday.
    /// </summary>
    [XmlIgnore] public SubTableItem_TimerDay?[] SubTableItem_TimerDay_Array =>
        [.. timerDayId_Array.Select(x => string.IsNullOrEmpty(x) ? null : table.Get_SubTable<SubTable_TimerDay>().Get_Item(x))];

    /// <summary>
    /// Sunday is 0 and Saturday 6, the order WeekdayStrings fills.
    /// </summary>
    public SubTableItem_TimerDay? Get_SubTableItem_TimerDay(DayOfWeek p_DayOfWeek) =>
        table.Get_SubTable<SubTable_TimerDay>().Get_Item(timerDayId_Array[(int)p_DayOfWeek]);
}

public sealed class SubTableParser_TimerWeek : SubTableParser<string, SubTableItem_TimerWeek>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("TimerWeekId");

    protected override SubTableItem_TimerWeek Create(string p_Key, TableRow p_Row) => new()
    {
        timerWeekId = p_Key,
        timerDayId_Array = p_Row.WeekdayStrings(),
    };
}
