/*
 * Holds restrictions that combine several others by id.
 */
namespace ROzuredura;

public sealed class SubTable_RestrictionGroup : SubTable<string, SubTableItem_RestrictionGroup>;

public sealed class SubTableItem_RestrictionGroup : RestrictionSubTableItem
{
    /// <summary>
    /// Marked with the base type, so the ids are checked in the shared restriction dictionary and
    /// may come from different restriction tables.
    /// </summary>
    [IdOf<RestrictionSubTableItem>] public List<string> restrictionId_List = [];

    public override Type RestrctionType => typeof(RestrictionGroup);
}

public sealed class SubTableParser_RestrictionGroup : SubTableParser<string, SubTableItem_RestrictionGroup>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_RestrictionGroup Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        restrictionId_List = p_Row.Strings("RestrictionId_{0}", 5, StopAt.EmptyCell),
    };
}
