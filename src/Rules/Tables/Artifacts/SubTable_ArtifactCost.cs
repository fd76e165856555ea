/*
 * Defines a cost table keyed by level, where each level holds a plain count and an asset whose
 * amount depends on the star.
 */
namespace ROzuredura;

public sealed class SubTable_ArtifactCost : SubTable<int, SubTableItem_ArtifactCost>;

public sealed class SubTableItem_ArtifactCost : SubTableItem
{
    public int level;
    public int costCount;
    [IdOf<AssetSubTableItem>] public string costAssetId = "";
    public int[] costAssetCountArray = [];

    /// <summary>
    /// Stars count from 1 and the array from 0, so star 1 reads element 0. A star of 0, or one past
    /// the end, gives 0 instead of throwing.
    /// </summary>
    public int Get_CostAssetCount(int p_Star) => costAssetCountArray.ElementAtOrDefault(p_Star - 1);
}

public sealed class SubTableParser_ArtifactCost : SubTableParser<int, SubTableItem_ArtifactCost>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Level");

    protected override SubTableItem_ArtifactCost Create(int p_Key, TableRow p_Row) => new()
    {
        level = p_Key,
        costCount = p_Row.Int("CostCount"),
        costAssetId = p_Row.String("CostAssetId"),
        costAssetCountArray = p_Row.IntArray("CostAssetCount_{0}", 6),
    };
}
