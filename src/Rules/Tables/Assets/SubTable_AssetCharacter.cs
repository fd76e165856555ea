/*
 * Defines assets that stand for a character, and finds the asset that belongs to a given
 * character.
 */
namespace ROzuredura;

public sealed class SubTable_AssetCharacter : SubTable<string, SubTableItem_AssetCharacter>
{
    /// <summary>
    /// The table is keyed by asset id, so this searches the values one by one. It returns the first
    /// match, or null if no asset names the character; avoid calling it in tight loops.
    /// </summary>
    public SubTableItem_AssetCharacter? Get_ItemByCharacterId(string p_CharacterId) =>
        tableItem_Dic.Values.FirstOrDefault(x => x.characterId == p_CharacterId);
}

public sealed class SubTableItem_AssetCharacter : AssetSubTableItem
{
    [IdOf<SubTableItem_Character>] public string characterId = "";

    public override Type AssetType => typeof(AssetCharacter);
}

public sealed class SubTableParser_AssetCharacter : SubTableParser<string, SubTableItem_AssetCharacter>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetCharacter Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_AssetCharacter
        {
            assetId = p_Key,
            characterId = p_Row.String("CharacterId"),
        };
        // Adds the shared asset fields to the item, which needs to exist by then.
        item.Read_AssetColumns(p_Row);
        return item;
    }
}
