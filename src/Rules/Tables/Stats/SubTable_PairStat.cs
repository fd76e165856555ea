/*
 * Pairs a multiplying stat with an added one, both taken from SubTable_PureStat by id when the
 * table is linked.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_PairStat : SubTable<string, SubTableItem_PairStat>;

public sealed class SubTableItem_PairStat : SubTableItem
{
    public string pairStatId = "";
    [IdOf<SubTableItem_PureStat>] public string multipleStatId = "";
    [IdOf<SubTableItem_PureStat>] public string addStatId = "";

    /// <summary>Shares its stats with the rows that own them: never change it.</summary>
    [XmlIgnore] public PairStat PairStat { get; private set; } = new();

    /// <summary>
    /// The order in which tables are linked does not matter, because a pure stat already has its
    /// values from parsing or deserializing.
    /// </summary>
    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        var stats = table.Get_SubTable<SubTable_PureStat>();
        // An id that finds no row leaves this half of the pair as the new PairStat made it.
        if (stats.Get_Item(multipleStatId) is { } multiple) PairStat.multipleStat = multiple.stat;
        if (stats.Get_Item(addStatId) is { } add) PairStat.addStat = add.stat;
    }
}

public sealed class SubTableParser_PairStat : SubTableParser<string, SubTableItem_PairStat>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("PairStatId");

    protected override SubTableItem_PairStat Create(string p_Key, TableRow p_Row) => new()
    {
        pairStatId = p_Key,
        multipleStatId = p_Row.String("MultipleStatId"),
        addStatId = p_Row.String("AddStatId"),
    };
}
