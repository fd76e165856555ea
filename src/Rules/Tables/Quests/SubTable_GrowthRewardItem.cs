/*
 * Holds the single growth rewards: the player level and the asset with its amount.
 */
namespace ROzuredura;

public sealed class SubTable_GrowthRewardItem : SubTable<string, SubTableItem_GrowthRewardItem>;

public sealed class SubTableItem_GrowthRewardItem : SubTableItem
{
    public string id = "";
    /// <summary>
    /// SubTableItem_GrowthRewardGroup.Contract matches on this exact text. A reward with an unknown
    /// group lands in no Item_List, and RowReferences can report it.
    /// </summary>
    [IdOf<SubTableItem_GrowthRewardGroup>] public string groupId = "";
    public int playerLevel;
    [IdOf<AssetSubTableItem>] public string assetId = "";
    public int assetCount;
}

public sealed class SubTableParser_GrowthRewardItem : SubTableParser<string, SubTableItem_GrowthRewardItem>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GrowthRewardItem Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        groupId = p_Row.String("GroupId"),
        playerLevel = p_Row.Int("PlayerLevel"),
        assetId = p_Row.String("AssetId"),
        assetCount = p_Row.Int("AssetCount"),
    };
}
