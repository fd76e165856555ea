/*
 * Gives each ModeId a formation id and a formation count; the parser reads the key as an enum, so
 * the table is looked up by ModeId, not by text.
 */
namespace ROzuredura;

public sealed class SubTable_Mode : SubTable<ModeId, SubTableItem_Mode>;

public sealed class SubTableItem_Mode : SubTableItem
{
    public ModeId modeId;
    [IdOf<SubTableItem_Formation>] public string formationId = "";
    public int formationCount;
}

public sealed class SubTableParser_Mode : SubTableParser<ModeId, SubTableItem_Mode>
{
    protected override ModeId Get_Key(TableRow p_Row) => p_Row.Enum<ModeId>("ModeId");

    protected override SubTableItem_Mode Create(ModeId p_Key, TableRow p_Row) => new()
    {
        modeId = p_Key,
        formationId = p_Row.String("FormationId"),
        formationCount = p_Row.Int("FormationCount"),
    };
}
