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
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("StarCount");

    protected override SubTableItem_ArtifactPrice Create(int p_Key, TableRow p_Row) => new()
    {
        starCount = p_Key,
        price_Dic = new()
        {
            { p_Row.String("PriceAssetId_0"), p_Row.Int("PriceAssetCount_0") },
            { p_Row.String("PriceAssetId_1"), p_Row.Int("PriceAssetCount_1") },
        },
        extractionAssetId = p_Row.String("ExtractionAssetId"),
        extractionAssetCount = p_Row.Int("ExtractionAssetCount"),
    };
}
