/*
 * Holds the daily boss rows, keyed by attribute id. The parser turns a TableRow into an item whose
 * ids and string ids stay raw. The item's properties resolve them on demand through table, so they
 * work only after the item has been linked by Contract. Nothing resolved is cached, so a read
 * repeats the lookup.
 */
namespace ROzuredura;

public sealed class SubTable_DailyBossAttribute : SubTable<string, SubTableItem_DailyBossAttribute>;

public sealed class SubTableItem_DailyBossAttribute : SubTableItem
{
    [IdOf<SubTableItem_Attribute>] public string attributeId = "";
    [IdOf<SubTableItem_World>] public string worldId = "";
    public int maxStepCount;
    public string strId_Desc1 = "";
    public string strId_Desc2 = "";
    public string mainIconSpriteName = "";
    public string listIconSpriteName = "";
    public string strId_DailyBossListNameFormat = "";
    public string[] delegateRewardIconSpriteName_Array = [];
    /// <summary>
    /// Runs parallel to delegateRewardIconSpriteName_Array: both are read from the same two
    /// numbered DelegateReward columns, so one index means one reward in both.
    /// </summary>
    public string[] delegateRewardNameStrId_Array = [];
    [IdOf<SubTableItem_Attribute>] public string cannotSelectedAttributeId = "";
    public bool[] enableDayOfWeek_Array = [];

    public string Description1 => table.Get_String(strId_Desc1);
    public string Description2 => table.Get_String(strId_Desc2);
    public string StepNameFormat => table.Get_String(strId_DailyBossListNameFormat);
    /// <summary>
    /// Builds a new array with fresh text lookups on every read, so keep the result when looping.
    /// </summary>
    public string[] delegateRewardName_Array => [.. delegateRewardNameStrId_Array.Select(table.Get_String)];
    public SubTableItem_Attribute? AttributeSubTableItem => table.Get_SubTable<SubTable_Attribute>().Get_Item(attributeId);
    /// <summary>
    /// A blank id is a valid "no such attribute" and returns null here, because Get_Item would log
    /// an error for it.
    /// </summary>
    public SubTableItem_Attribute? UnusableAttributeSubTableItem =>
        string.IsNullOrEmpty(cannotSelectedAttributeId) ? null : table.Get_SubTable<SubTable_Attribute>().Get_Item(cannotSelectedAttributeId);

    /// <summary>
    /// Uses the DayOfWeek value as index, Sunday 0 to Saturday 6, so the array needs seven entries
    /// in that order. The empty default array throws.
    /// </summary>
    public bool IsEnableDay(DayOfWeek p_DayOfWeek) => enableDayOfWeek_Array[(int)p_DayOfWeek];
}

public sealed class SubTableParser_DailyBossAttribute : SubTableParser<string, SubTableItem_DailyBossAttribute>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AttributeId");

    protected override SubTableItem_DailyBossAttribute Create(string p_Key, TableRow p_Row) => new()
    {
        attributeId = p_Key,
        worldId = p_Row.String("WorldId"),
        maxStepCount = p_Row.Int("MaxStepCount"),
        strId_Desc1 = p_Row.String("StrId_Desc1"),
        strId_Desc2 = p_Row.String("StrId_Desc2"),
        mainIconSpriteName = p_Row.String("MainIconSpriteName"),
        listIconSpriteName = p_Row.String("ListIconSpriteName"),
        strId_DailyBossListNameFormat = p_Row.String("StrId_DailyBossListNameFormat"),
        delegateRewardIconSpriteName_Array = p_Row.StringArray("DelegateReward{0}_Icon", 2),
        delegateRewardNameStrId_Array = p_Row.StringArray("DelegateReward{0}_Name", 2),
        cannotSelectedAttributeId = p_Row.String("CannotSelectedAttributeId"),
        enableDayOfWeek_Array = p_Row.WeekdayBools(),
    };
}
