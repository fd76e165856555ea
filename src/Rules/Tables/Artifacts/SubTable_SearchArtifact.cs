/*
 * Defines the artifact search entries, each naming a random box and the asset and amount it costs.
 * The two flags are loaded as they stand and change no other field here.
 */
namespace ROzuredura;

public sealed class SubTable_SearchArtifact : SubTable<int, SubTableItem_SearchArtifact>;

public sealed class SubTableItem_SearchArtifact : SubTableItem
{
    public int index;
    [IdOf<SubTableItem_RandomBox>] public string randomBoxId = "";
    [IdOf<AssetSubTableItem>] public string priceAssetId = "";
    public bool freeOnAllPurchase;
    /// <summary>
    /// The price asset and count are loaded even when this flag is set, so a reader must test the
    /// flag itself.
    /// </summary>
    public bool useArtifactPrice;
    public int priceAssetCount;
}

public sealed class SubTableParser_SearchArtifact : SubTableParser<int, SubTableItem_SearchArtifact>
{
    /// <summary>
    /// This is the value of the Index column, not the row's position, so rows can be moved without
    /// changing keys.
    /// </summary>
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Index");

    protected override SubTableItem_SearchArtifact Create(int p_Key, TableRow p_Row) => new()
    {
        index = p_Key,
        randomBoxId = p_Row.String("RandomBoxId"),
        priceAssetId = p_Row.String("PriceAssetId"),
        freeOnAllPurchase = p_Row.Bool("FreeOnAllPurchase"),
        useArtifactPrice = p_Row.Bool("UseArtifactPrice"),
        priceAssetCount = p_Row.Int("PriceAssetCount"),
    };
}
