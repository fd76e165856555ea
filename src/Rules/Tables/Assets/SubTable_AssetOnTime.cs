/*
 * Defines assets whose count is tied to a weekly timer entry. The parser stores the timer's id,
 * and the item looks the entry up when it is asked for, so the two tables can be loaded in either
 * order.
 */
namespace ROzuredura;

public sealed class SubTable_AssetOnTime : SubTable<string, SubTableItem_AssetOnTime>;

public sealed class SubTableItem_AssetOnTime : AssetSubTableItem
{
    public int initialCount;
    public int chargeCount;
    public int maxCount;
    public int maxCountByTime;
    [IdOf<SubTableItem_TimerWeek>] public string timerWeekId = "";
    public int monitoringInterval;

    public override Type AssetType => typeof(AssetOnTime);
    public override bool IsInitialData => true;

    /// <summary>
    /// Looks the timer up anew on each read, through the table this item belongs to. That table
    /// must be set first, which Create does not do, and callers must be ready for null.
    /// </summary>
    public SubTableItem_TimerWeek? SubTableItem_TimerWeek => table.Get_SubTable<SubTable_TimerWeek>().Get_Item(timerWeekId);
}

public sealed class SubTableParser_AssetOnTime : SubTableParser<string, SubTableItem_AssetOnTime>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetOnTime Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_AssetOnTime
        {
            assetId = p_Key,
            initialCount = p_Row.Int("InitialCount"),
            chargeCount = p_Row.Int("ChargeCount"),
            maxCount = p_Row.Int("MaxCount"),
            maxCountByTime = p_Row.Int("MaxCountByTime"),
            timerWeekId = p_Row.String("TimerWeekId"),
            monitoringInterval = p_Row.Int("MonitoringInterval"),
        };
        // Fills in the shared asset fields, which the initializer above leaves out.
        item.Read_AssetColumns(p_Row);
        return item;
    }
}
