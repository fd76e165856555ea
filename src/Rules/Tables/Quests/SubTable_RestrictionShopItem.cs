/*
 * Holds restrictions tied to a shop item, with two separate purchase counts. RestrctionType links
 * a row to the RestrictionShopItem class.
 */
namespace ROzuredura;

public sealed class SubTable_RestrictionShopItem : SubTable<string, SubTableItem_RestrictionShopItem>;

public sealed class SubTableItem_RestrictionShopItem : RestrictionSubTableItem
{
    [IdOf<SubTableItem_ShopItem>] public string shopItemId = "";
    /// <summary>
    /// This and buyCount come from columns of their own; neither is computed from the other.
    /// </summary>
    public BoolWrapper<long> totalBuyCount;
    public BoolWrapper<long> buyCount;

    public override Type RestrctionType => typeof(RestrictionShopItem);
}

public sealed class SubTableParser_RestrictionShopItem : SubTableParser<string, SubTableItem_RestrictionShopItem>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_RestrictionShopItem Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        shopItemId = p_Row.String("ShopItemId"),
        totalBuyCount = p_Row.Parser.Get_BoolWrapperLongValue(p_Row.Index, "TotalBuyCount"),
        buyCount = p_Row.Parser.Get_BoolWrapperLongValue(p_Row.Index, "BuyCount"),
    };
}
