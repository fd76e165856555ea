/*
 * Lists the evolution stages by EvolutionId, with the servant slot count, background sprite and
 * name string id of each.
 */
namespace ROzuredura;

public sealed class SubTable_Evolution : SubTable<string, SubTableItem_Evolution>;

public sealed class SubTableItem_Evolution : SubTableItem
{
    /// <summary>
    /// Filled from the row's own Index, not from a named column.
    /// </summary>
    public int index;
    public string evolutionId = "";
    public int servantSlotCount;
    public string bgSpriteName = "";
    public string strId_Name = "";

    /// <summary>
    /// Resolved through the table on each read, so no text is stored in the item.
    /// </summary>
    public string EvolutionName => table.Get_String(strId_Name);
}

public sealed class SubTableParser_Evolution : SubTableParser<string, SubTableItem_Evolution>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("EvolutionId");

    protected override SubTableItem_Evolution Create(string p_Key, TableRow p_Row) => new()
    {
        index = p_Row.Index,
        evolutionId = p_Key,
        servantSlotCount = p_Row.Int("ServantSlotCount"),
        bgSpriteName = p_Row.String("BgSpriteName"),
        strId_Name = p_Row.String("StrId_Name"),
    };
}
