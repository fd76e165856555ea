/*
 * Holds the journey dungeon rows and links them to their worlds. Parsing stores ids alone; the
 * world row is looked up later, in Contract, when the other tables can be reached.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_JourneyDungeon : SubTable<string, SubTableItem_JourneyDungeon>;

public sealed class SubTableItem_JourneyDungeon : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_World>] public string worldId = "";
    [IdOf<SubTableItem_RandomBox>] public string showRewardId = "";

    [XmlIgnore] public SubTableItem_World? WorldSubTableItem { get; private set; }

    /// <summary>
    /// Needs the rows of SubTable_World to be loaded already. An unknown worldId is logged by
    /// Get_Item and leaves WorldSubTableItem null.
    /// </summary>
    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        WorldSubTableItem = table.Get_SubTable<SubTable_World>().Get_Item(worldId);
    }
}

public sealed class SubTableParser_JourneyDungeon : SubTableParser<string, SubTableItem_JourneyDungeon>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_JourneyDungeon Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        worldId = p_Row.String("WorldId"),
        showRewardId = p_Row.String("ShowRewardId"),
    };
}
