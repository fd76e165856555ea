/*
 * Holds purchase conditions that shop items refer to: groups and items, each with a buy count.
 */
namespace ROzuredura;

public sealed class SubTable_ShopItemRestriction : SubTable<string, SubTableItem_ShopItemRestriction>;

public sealed class SubTableItem_ShopItemRestriction : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_ShopItemGroup>] public List<string> shopItemGroupId_List = [];
    /// <summary>
    /// Runs parallel to shopItemGroupId_List: the count at a position belongs to the id at that
    /// position. The two item lists below pair up in the same way.
    /// </summary>
    public List<int> shopItemGroupBuyCount_List = [];
    [IdOf<SubTableItem_ShopItem>] public List<string> shopItemId_List = [];
    public List<int> shopItemBuyCount_List = [];
}

public sealed class SubTableParser_ShopItemRestriction : SubTableParser<string, SubTableItem_ShopItemRestriction>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// Counts are read only for id columns that are filled. If only ShopItemGroupId_2 has a value,
    /// the one count comes from ShopItemGroupBuyCount_2.
    /// </summary>
    protected override SubTableItem_ShopItemRestriction Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        shopItemGroupId_List = p_Row.Strings("ShopItemGroupId_{0}", 3),
        shopItemGroupBuyCount_List = [.. p_Row.Filled("ShopItemGroupId_{0}", 3).Select(x => p_Row.Int($"ShopItemGroupBuyCount_{x}"))],
        shopItemId_List = p_Row.Strings("ShopItemId_{0}", 5),
        shopItemBuyCount_List = [.. p_Row.Filled("ShopItemId_{0}", 5).Select(x => p_Row.Int($"ShopItemBuyCount_{x}"))],
    };
}
