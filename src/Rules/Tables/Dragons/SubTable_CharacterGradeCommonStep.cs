/*
 * Ties an integer step Id to one character id per row; the parser reads the key from the Id column
 * and also stores it in the item, so an item can be traced back to its key.
 */
namespace ROzuredura;

public sealed class SubTable_CharacterGradeCommonStep : SubTable<int, SubTableItem_CharacterGradeCommonStep>;

public sealed class SubTableItem_CharacterGradeCommonStep : SubTableItem
{
    public int id;
    [IdOf<SubTableItem_Character>] public string characterId = "";
}

public sealed class SubTableParser_CharacterGradeCommonStep : SubTableParser<int, SubTableItem_CharacterGradeCommonStep>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("Id");

    protected override SubTableItem_CharacterGradeCommonStep Create(int p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        characterId = p_Row.String("CharacterId"),
    };
}
