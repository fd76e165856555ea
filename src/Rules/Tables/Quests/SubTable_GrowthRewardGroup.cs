/*
 * Holds the growth reward groups and gathers the rewards that belong to them. The link is stored
 * on the reward side, as groupId, so Contract has to search the reward table to build Item_List.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_GrowthRewardGroup : SubTable<string, SubTableItem_GrowthRewardGroup>;

public sealed class SubTableItem_GrowthRewardGroup : SubTableItem
{
    public string id = "";
    public int index;
    [IdOf<AssetSubTableItem>] public string needAssetId = "";
    public int showPlayerLevel;
    public string titleStringId = "";
    public string iconSpriteName = "";
    public string notiInfoId = "";

    /// <summary>
    /// Empty until Contract has run. It is derived data, so it is kept out of the XML.
    /// </summary>
    [XmlIgnore] public List<SubTableItem_GrowthRewardItem> Item_List { get; private set; } = [];

    public override void Contract(Table p_Table)
    {
        base.Contract(p_Table);
        // Scans all reward rows for a matching groupId and keeps their table order. The reward
        // rows must be loaded by then, though they need not be linked themselves. A group without
        // rewards gets an empty list.
        Item_List = [.. table.Get_SubTable<SubTable_GrowthRewardItem>().tableItem_Dic.Values.Where(x => x.groupId == id)];
    }
}

public sealed class SubTableParser_GrowthRewardGroup : SubTableParser<string, SubTableItem_GrowthRewardGroup>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GrowthRewardGroup Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        index = p_Row.Index,
        needAssetId = p_Row.String("NeedAssetId"),
        showPlayerLevel = p_Row.Int("ShowPlayerLevel"),
        titleStringId = p_Row.String("TitleStringId"),
        iconSpriteName = p_Row.String("IconSpriteName"),
        notiInfoId = p_Row.String("NotiInfoId"),
    };
}
