/*
 * Holds restrictions tied to a character. The item shares its base, and the id field, with the
 * other restriction tables, and RestrctionType tells which restriction class a row belongs to.
 */
namespace ROzuredura;

public sealed class SubTable_RestrictionCharacter : SubTable<string, SubTableItem_RestrictionCharacter>;

public sealed class SubTableItem_RestrictionCharacter : RestrictionSubTableItem
{
    [IdOf<SubTableItem_Character>] public string characterId = "";
    public BoolWrapper<long> totalAddedCount;

    public override Type RestrctionType => typeof(RestrictionCharacter);
}

public sealed class SubTableParser_RestrictionCharacter : SubTableParser<string, SubTableItem_RestrictionCharacter>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_RestrictionCharacter Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        characterId = p_Row.String("CharacterId"),
        totalAddedCount = p_Row.Parser.Get_BoolWrapperLongValue(p_Row.Index, "TotalAddedCount"),
    };
}
