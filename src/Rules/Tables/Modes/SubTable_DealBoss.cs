/*
 * Holds the deal boss rows, which say on which weekdays a boss is open. The parser fills the
 * weekday flags and callers ask IsEnableDay.
 */
namespace ROzuredura;

public sealed class SubTable_DealBoss : SubTable<string, SubTableItem_DealBoss>;

public sealed class SubTableItem_DealBoss : SubTableItem
{
    [IdOf<SubTableItem_World>] public string worldId = "";
    public bool[] enableDayOfWeek_Array = [];

    /// <summary>
    /// Sunday is index 0 and Saturday 6, so an array with fewer than seven entries throws for the
    /// later days.
    /// </summary>
    public bool IsEnableDay(DayOfWeek p_DayOfWeek) => enableDayOfWeek_Array[(int)p_DayOfWeek];
}

public sealed class SubTableParser_DealBoss : SubTableParser<string, SubTableItem_DealBoss>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AttributeId");

    protected override SubTableItem_DealBoss Create(string p_Key, TableRow p_Row) => new()
    {
        worldId = p_Key,
        enableDayOfWeek_Array = p_Row.WeekdayBools(),
    };
}
