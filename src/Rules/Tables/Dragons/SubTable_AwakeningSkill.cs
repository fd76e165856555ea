/*
 * Holds awakening skills, each with two icons and a link to a pair stat. Parsing stores only the
 * pair stat's id, and Contract later turns it into the item.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_AwakeningSkill : SubTable<string, SubTableItem_AwakeningSkill>;

public sealed class SubTableItem_AwakeningSkill : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_PairStat>] public string pairStatId = "";
    public string iconSpriteName0 = "";
    public string iconSpriteName1 = "";

    /// <summary>
    /// Null until Contract has run, and PairStat with it.
    /// </summary>
    [XmlIgnore] public SubTableItem_PairStat? PairStatSubTableItem { get; private set; }
    public PairStat? PairStat => PairStatSubTableItem?.PairStat;

    /// <summary>
    /// Needs the pair stat table to be filled, so it belongs after parsing.
    /// </summary>
    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        PairStatSubTableItem = table.Get_SubTable<SubTable_PairStat>().Get_Item(pairStatId);
    }

    /// <summary>
    /// Icon 1 is the lit state, icon 0 the other.
    /// </summary>
    public string GetIconSpriteName(bool p_IsOn) => p_IsOn ? iconSpriteName1 : iconSpriteName0;
}

public sealed class SubTableParser_AwakeningSkill : SubTableParser<string, SubTableItem_AwakeningSkill>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_AwakeningSkill Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        pairStatId = p_Row.String("PairStatId"),
        iconSpriteName0 = p_Row.String("IconSpriteName0"),
        iconSpriteName1 = p_Row.String("IconSpriteName1"),
    };
}
