/*
 * Defines the search settings of a character: appearance weights, taming chances and the asset
 * paid for a catch. The parser copies the columns without checking ranges or combining them, so
 * whoever reads an item has to choose between the two sets of weight and chance.
 */
namespace ROzuredura;

public sealed class SubTable_Search : SubTable<string, SubTableItem_Search>;

public sealed class SubTableItem_Search : SubTableItem
{
    [IdOf<SubTableItem_Character>] public string characterId = "";
    public bool isFirstAppearance1;
    public bool isFirstAppearance2;
    /// <summary>
    /// This weight and the chance below it are stored apart from appearanceWeight and tamingChance;
    /// neither set is filled in from the other when a row is read.
    /// </summary>
    public int firstAppearanceWeight;
    public LongFloat firstTamingChance;
    public int appearanceWeight;
    public LongFloat tamingChance;
    [IdOf<AssetSubTableItem>] public string catchCostAssetId = "";
    public int catchCostAssetCount;
}

public sealed class SubTableParser_Search : SubTableParser<string, SubTableItem_Search>
{
    /// <summary>
    /// The character id itself is the key, so a character has at most one entry in the table.
    /// </summary>
    protected override string Get_Key(TableRow p_Row) => p_Row.String("CharacterId");

    protected override SubTableItem_Search Create(string p_Key, TableRow p_Row) => new()
    {
        characterId = p_Key,
        isFirstAppearance1 = p_Row.Bool("IsFirstAppearance1"),
        isFirstAppearance2 = p_Row.Bool("IsFirstAppearance2"),
        firstAppearanceWeight = p_Row.Int("FirstAppearanceWeight"),
        firstTamingChance = p_Row.LongFloat("firstTamingChance"),
        appearanceWeight = p_Row.Int("AppearanceWeight"),
        tamingChance = p_Row.LongFloat("TamingChance"),
        catchCostAssetId = p_Row.String("CatchCostAssetId"),
        catchCostAssetCount = p_Row.Int("CatchCostAssetCount"),
    };
}
