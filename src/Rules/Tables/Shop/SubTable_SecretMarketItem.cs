/*
 * Holds the secret market rows, each pairing an asset sold with an asset charged. The parser
 * builds a row from one table row, keyed by its Id column. The rows have no linking step of their
 * own, so asset ids stay plain strings that a reader resolves through the table.
 */
namespace ROzuredura;

public sealed class SubTable_SecretMarketItem : SubTable<string, SubTableItem_SecretMarketItem>;

public sealed class SubTableItem_SecretMarketItem : SubTableItem
{
    public string id = "";
    public bool isRepeat;
    public int weight;
    [IdOf<AssetSubTableItem>] public string sellAssetId = "";
    /// <summary>
    /// Both counts are long here, unlike the int counts of SubTableItem_ShopItem.
    /// </summary>
    public long sellAssetCount;
    [IdOf<AssetSubTableItem>] public string costAssetId = "";
    public long costAssetCount;
    public string templateId = "";
    public string[] imageSpriteNameArray = [];
}

public sealed class SubTableParser_SecretMarketItem : SubTableParser<string, SubTableItem_SecretMarketItem>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// The three image names come from numbered columns, whose names are made by putting the number
    /// into the pattern.
    /// </summary>
    protected override SubTableItem_SecretMarketItem Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        isRepeat = p_Row.Bool("IsRepeat"),
        weight = p_Row.Int("Weight"),
        sellAssetId = p_Row.String("SellAssetId"),
        sellAssetCount = p_Row.Long("SellAssetCount"),
        costAssetId = p_Row.String("CostAssetId"),
        costAssetCount = p_Row.Long("CostAssetCount"),
        templateId = p_Row.String("TemplateId"),
        imageSpriteNameArray = p_Row.StringArray("ImageSpriteName{0}", 3),
    };
}
