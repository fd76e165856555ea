/*
 * Stores formations by id and finds them by slot count, which several ids may share.
 */
namespace ROzuredura;

public sealed class SubTable_Formation : SubTable<string, SubTableItem_Formation>
{
    /// <summary>
    /// Scans the rows and builds a new list on each call; the list is empty if no formation has
    /// that slot count.
    /// </summary>
    public List<SubTableItem_Formation> Get_ItemList(int p_SlotCount) => [.. tableItem_Dic.Values.Where(x => x.slotCount == p_SlotCount)];

    /// <summary>
    /// Takes the first match in the dictionary's enumeration order, or null if there's none.
    /// </summary>
    public SubTableItem_Formation? Get_FirstItem(int p_SlotCount) => tableItem_Dic.Values.FirstOrDefault(x => x.slotCount == p_SlotCount);
}

public sealed class SubTableItem_Formation
{
    public string id = "";
    public int slotCount;
    public string guiFormationDataName = "";
    public string resourceId = "";
}

public sealed class SubTableParser_Formation : SubTableParser<string, SubTableItem_Formation>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_Formation Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        slotCount = p_Row.Int("SlotCount"),
        guiFormationDataName = p_Row.String("GuiFormationDataName"),
        resourceId = p_Row.String("ResourceId"),
    };
}
