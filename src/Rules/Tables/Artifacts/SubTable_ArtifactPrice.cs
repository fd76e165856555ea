/*
 * Defines prices keyed by star count, payable in different assets, together with an extraction
 * asset and its amount. The parser reads the price pairs into a dictionary and gives up the row
 * when an asset id occurs twice.
 */
namespace ROzuredura;

public sealed class SubTable_ArtifactPrice : SubTable<int, SubTableItem_ArtifactPrice>;

public sealed class SubTableItem_ArtifactPrice : SubTableItem
{
    public int starCount;
    [IdOf<AssetSubTableItem>] public SerializableDictionary<string, int> price_Dic = [];
    [IdOf<AssetSubTableItem>] public string extractionAssetId = "";
    public int extractionAssetCount;

    public int Get_Price(string p_AssetId)
    {
        // A missing asset is logged and reads as 0, the same number as a stored price of 0; look
        // in price_Dic where the difference matters.
        if (price_Dic.TryGetValue(p_AssetId, out int price)) return price;
        RulesLog.Error($"가격이 존재하지 않습니다. starCount : {starCount}, assetId : {p_AssetId}");
        return 0;
    }
}

public sealed class SubTableParser_ArtifactPrice : SubTableParser<int, SubTableItem_ArtifactPrice>
{
    /// <summary>
    /// The number of column pairs, read from suffix _0 to _1. It must grow together with the
    /// columns of the table.
    /// </summary>
    private const int PriceCount = 2;

    protected override int Get_Key(TableRow p_Row) => p_Row.Int("StarCount");

    protected override SubTableItem_ArtifactPrice? Create(int p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_ArtifactPrice
        {
            starCount = p_Key,
            extractionAssetId = p_Row.String("ExtractionAssetId"),
            extractionAssetCount = p_Row.Int("ExtractionAssetCount"),
        };
        for (int i = 0; i < PriceCount; i++)
        {
            string column = $"PriceAssetId_{i}";
            // TryAdd refuses an id that is already there. If both columns name the same asset,
            // PriceAssetId_1 is reported with its row, and null is returned in place of a
            // half-filled item.
            if (item.price_Dic.TryAdd(p_Row.String(column), p_Row.Int($"PriceAssetCount_{i}"))) continue;
            p_Row.Parser.Report($"Duplicated id!! {p_Row.String(column)}", p_Row.Index, column);
            return null;
        }
        return item;
    }
}
