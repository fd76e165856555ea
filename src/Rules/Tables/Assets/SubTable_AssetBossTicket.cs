/*
 * Defines boss tickets, each tied to a world, an attribute and a stage index, and finds the
 * tickets of an attribute.
 */
namespace ROzuredura;

public sealed class SubTable_AssetBossTicket : SubTable<string, SubTableItem_AssetBossTicket>
{
    /// <summary>
    /// Tickets are keyed by asset id, so this walks through the whole table. It returns a new list
    /// that the caller may change, empty if nothing matches.
    /// </summary>
    public List<SubTableItem_AssetBossTicket> Get_Item_List(string p_WorldAttributeId) =>
        [.. tableItem_Dic.Values.Where(x => x.worldAttributeId == p_WorldAttributeId)];
}

public sealed class SubTableItem_AssetBossTicket : AssetSubTableItem
{
    [IdOf<SubTableItem_World>] public string worldId = "";
    [IdOf<SubTableItem_Attribute>] public string worldAttributeId = "";
    public int stageIndex;

    public override Type AssetType => typeof(AssetBossTicket);
}

public sealed class SubTableParser_AssetBossTicket : SubTableParser<string, SubTableItem_AssetBossTicket>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    /// <summary>
    /// No name column is read, so strId_Name stays at the default of the base class.
    /// </summary>
    protected override SubTableItem_AssetBossTicket Create(string p_Key, TableRow p_Row) => new()
    {
        assetId = p_Key,
        iconName = p_Row.String("IconName"),
        strId_UnitFormat = p_Row.String("StrId_UnitFormat"),
        worldId = p_Row.String("WorldId"),
        worldAttributeId = p_Row.String("WorldAttributeId"),
        stageIndex = p_Row.Int("StageIndex"),
    };
}
