namespace ROzuredura;

public sealed class SubTable_ArtifactPrice : SubTable<int, SubTableItem_ArtifactPrice>;

public sealed class SubTableItem_ArtifactPrice : SubTableItem
{
    public int starCount;
    public SerializableDictionary<string, int> price_Dic = new();
    [IdOf<AssetSubTableItem>] public string extractionAssetId = "";
    public int extractionAssetCount;

    public int Get_Price(string p_AssetId) => price_Dic[p_AssetId];
}

public sealed class SubTableParser_ArtifactPrice : SubTableParser<int, SubTableItem_ArtifactPrice>
{
    private const int PriceCount = 2;

    protected override int Get_Key(TableRow p_Row) => p_Row.Int("StarCount");

    protected override SubTableItem_ArtifactPrice Create(int p_Key, TableRow p_Row)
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
            if (!item.price_Dic.TryAdd(p_Row.String(column), p_Row.Int($"PriceAssetCount_{i}"))) RulesLog.Error($"Duplicated id!! {p_Row.Parser.Get_Place(p_Row.Index, column)}");
        }
        return item;
    }
}
