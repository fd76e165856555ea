/*
 * Holds worlds, each a list of areas with the scene, base level, reward boxes and base multipliers
 * used there. Rows that share a WorldId build one world: Create takes the world's own columns and
 * Append adds one area per row. Contract passes the table down to the area entries, which need it
 * to look up their areas. Table_Extension walks areaInfo_List in order, then the chapters of the
 * area it finds, to resolve a stage index.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_World : SubTable<string, SubTableItem_World>
{
    /// <summary>
    /// Filters the rows on each call into a new list, empty when no world has the mode; changing
    /// the list leaves the table alone, but its items are the table's own.
    /// </summary>
    public List<SubTableItem_World> GetItemList(ModeId p_ModeId) => [.. tableItem_Dic.Values.Where(x => x.modeId == p_ModeId)];

    public List<SubTableItem_World> Get_SubTableItem_List(ModeId p_ModeId, string p_AttributeId) =>
        [.. tableItem_Dic.Values.Where(x => x.modeId == p_ModeId && x.mainAttributeId == p_AttributeId)];
}

public sealed class SubTableItem_World : SubTableItem
{
    [XmlElement("a")] public string worldId = "";
    [XmlElement("b")] public ModeId modeId;
    [XmlElement("c"), IdOf<SubTableItem_Attribute>] public string mainAttributeId = "";
    [XmlElement("d"), IdOf<SubTableItem_RandomBox>] public string showRandomBoxId = "";
    [XmlElement("e"), IdOf<SubTableItem_RankRange>] public string rankRangeId = "";
    [XmlElement("f")] public string strId_Name = "";
    [XmlElement("g")] public List<AreaInfo> areaInfo_List = [];

    public string StrName => Get_StringOrEmpty(strId_Name);
    /// <summary>
    /// Adds up the areas' own counts on each read; an area whose row isn't found counts as 0.
    /// </summary>
    public int StageCount => areaInfo_List.Sum(x => x.AreaSubTableItem?.StageCount ?? 0);
    public SubTableItem_Attribute? SubTableItem_MainAttribute => table.Get_SubTable<SubTable_Attribute>().Get_Item(mainAttributeId);
    public SubTableItem_RankRange? SubTableItem_RankRange => table.Get_SubTable<SubTable_RankRange>().TryGet_Item(rankRangeId);

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // An area entry finds its area through its own table, so it needs the contract as well as
        // the world.
        foreach (AreaInfo area in areaInfo_List) area.Contract(p_Table);
    }

    /// <summary>
    /// Level, boxes and multipliers belong to the entry and not to the area, so worlds can use the
    /// same area id with different values.
    /// </summary>
    public sealed class AreaInfo : SubTableItem
    {
        [XmlElement("a"), IdOf<SubTableItem_Area>] public string areaId = "";
        [XmlElement("b")] public string groundSceneName = "";
        [XmlElement("c")] public LongFloat baseLevel;
        /// <summary>
        /// Null stands for no box; Table_Extension turns it into an empty id.
        /// </summary>
        [XmlElement("d"), IdOf<SubTableItem_RandomBox>] public string? randomBoxId;
        [XmlElement("e")] public LongFloat baseRewardMultiply;
        [XmlElement("f"), IdOf<SubTableItem_RandomBox>] public string? firstClearRandomBoxId;
        [XmlElement("g")] public LongFloat baseFirstClearRewardMultiply;
        [XmlElement("h"), IdOf<SubTableItem_RandomBox>] public string? bonusRandomBoxId;
        [XmlElement("i")] public LongFloat baseBonusRewardMultiply;
        [XmlElement("j"), IdOf<SubTableItem_RandomBox>] public string? specialRandomBoxId;
        [XmlElement("k")] public LongFloat baseSpecialRewardMultiply;

        public SubTableItem_Area? AreaSubTableItem => table.Get_SubTable<SubTable_Area>().Get_Item(areaId);
    }
}

public sealed class SubTableParser_World : SubTableParser<string, SubTableItem_World>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("WorldId");

    protected override SubTableItem_World Create(string p_Key, TableRow p_Row) => new()
    {
        worldId = p_Key,
        modeId = p_Row.Enum<ModeId>("ModeId"),
        mainAttributeId = p_Row.String("MainAttributeId"),
        showRandomBoxId = p_Row.String("ShowRandomBoxId"),
        rankRangeId = p_Row.String("RankRangeId"),
        strId_Name = p_Row.String("StrId_Name"),
    };

    protected override bool Append(SubTableItem_World p_Item, TableRow p_Row)
    {
        // Row order matters: stage indexes run on from one area into the next, so a row inserted
        // in between shifts the indexes of the areas after it.
        p_Item.areaInfo_List.Add(new()
        {
            areaId = p_Row.String("AreaId"),
            groundSceneName = p_Row.String("SceneName"),
            baseLevel = p_Row.Int("BaseLevel"),
            randomBoxId = p_Row.StringOrNone("RandomBoxId"),
            baseRewardMultiply = p_Row.LongFloat("BaseRewardMultiply"),
            firstClearRandomBoxId = p_Row.StringOrNone("FirstClearRandomBoxId"),
            baseFirstClearRewardMultiply = p_Row.LongFloat("BaseFirstClearRewardMultiply"),
            bonusRandomBoxId = p_Row.StringOrNone("BonusRewardRandomBoxId"),
            baseBonusRewardMultiply = p_Row.LongFloat("BaseBonusRewardMultiply"),
            specialRandomBoxId = p_Row.StringOrNone("SpecialRewardRandomBoxId"),
            baseSpecialRewardMultiply = p_Row.LongFloat("BaseSpecialRewardMultiply"),
        });
        return true;
    }
}
