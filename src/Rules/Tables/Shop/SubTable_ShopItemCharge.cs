/*
 * Holds the rules for recharging the stock of shop items. Each row names a shop item and a
 * restriction by id, and both stay unresolved strings because the row adds no linking step.
 */
namespace ROzuredura;

public sealed class SubTable_ShopItemCharge : SubTable<string, SubTableItem_ShopItemCharge>;

public sealed class SubTableItem_ShopItemCharge : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_ShopItem>] public string shopItemId = "";
    [IdOf<RestrictionSubTableItem>] public string restrictionId = "";
    /// <summary>
    /// Gathers the four Reset columns into one value, so the schedule can be passed around whole.
    /// </summary>
    public RepeatDateTime repeatDateTime;
    public int chargeStock;
    public bool useOverridePeriod;
    public int day;
    public int hour;
}

public sealed class SubTableParser_ShopItemCharge : SubTableParser<string, SubTableItem_ShopItemCharge>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// The key becomes the row's own id; the shop item is a separate column, so several charge rows
    /// may name the same item.
    /// </summary>
    protected override SubTableItem_ShopItemCharge Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        shopItemId = p_Row.String("ShopItemId"),
        restrictionId = p_Row.String("RestrictionId"),
        repeatDateTime = new()
        {
            repeatDateType = p_Row.Enum<RepeatDateType>("ResetRepeatDateType"),
            dayOfMonth = p_Row.Int("ResetDayOfMonth"),
            dayOfWeek = p_Row.Int("ResetDayOfWeek"),
            timeOfDay = p_Row.Int("ResetTimeOfDay"),
        },
        chargeStock = p_Row.Int("ChargeStock"),
        useOverridePeriod = p_Row.Bool("UseOverridePeriod"),
        day = p_Row.Int("Day"),
        hour = p_Row.Int("Hour"),
    };
}
