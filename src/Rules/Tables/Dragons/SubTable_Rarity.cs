/*
 * Gives each rarity its display name and the asset costs and ratio of two kinds of refund. Rows
 * are keyed by the RarityId enum instead of a string, so the parser converts the column to the
 * enum before the item is built.
 */
namespace ROzuredura;

public sealed class SubTable_Rarity : SubTable<RarityId, SubTableItem_Rarity>;

public sealed class SubTableItem_Rarity : SubTableItem
{
    public RarityId rarityId;
    /// <summary>
    /// Comes from the row's Index and is separate from the numeric value of the enum.
    /// </summary>
    public int index;
    public string strId_Name = "";
    [IdOf<AssetSubTableItem>] public string enhanceStoneRefundCostAssetId = "";
    public int enhanceStoneRefundCostAssetCount;
    public LongFloat enhanceStoneRefundRatio;
    [IdOf<AssetSubTableItem>] public string totalRefundCostAssetId = "";
    public int totalRefundCostAssetCount;

    /// <summary>
    /// Uses the helper Get_StringOrEmpty, where other items in this folder call table.Get_String.
    /// </summary>
    public string StrName => Get_StringOrEmpty(strId_Name);
}

public sealed class SubTableParser_Rarity : SubTableParser<RarityId, SubTableItem_Rarity>
{
    protected override RarityId Get_Key(TableRow p_Row) => p_Row.Enum<RarityId>("RarityId");

    protected override SubTableItem_Rarity Create(RarityId p_Key, TableRow p_Row) => new()
    {
        rarityId = p_Key,
        index = p_Row.Index,
        strId_Name = p_Row.String("StrId_Name"),
        enhanceStoneRefundCostAssetId = p_Row.String("EnhanceStoneRefundCostAssetId"),
        enhanceStoneRefundCostAssetCount = p_Row.Int("EnhanceStoneRefundCostAssetCount"),
        enhanceStoneRefundRatio = p_Row.LongFloat("EnhanceStoneRefundRatio"),
        totalRefundCostAssetId = p_Row.String("TotalRefundCostAssetId"),
        totalRefundCostAssetCount = p_Row.Int("TotalRefundCostAssetCount"),
    };
}

/// <summary>
/// None is 0, so it is also what a rarityId field holds before it is set.
/// </summary>
public enum RarityId { None, Rare, Epic, Legendary, Chronicle }
