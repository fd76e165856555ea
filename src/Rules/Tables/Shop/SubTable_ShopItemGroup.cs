/*
 * Holds the groups that shop items are shown under. A group is parsed without its items; they
 * enter through Add_ShopItem when the items are linked, so the list is empty until Table.Contract
 * has run.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_ShopItemGroup : SubTable<string, SubTableItem_ShopItemGroup>;

public sealed class SubTableItem_ShopItemGroup : SubTableItem
{
    public int index;
    public string shopItemGroupId = "";
    public ShopTabType shopTabType;
    public string groupTemplateId = "";
    public string strId_Name = "";

    private readonly List<SubTableItem_ShopItem> _shopItem_List = [];

    /// <summary>
    /// Hands out the live list, not a copy, so a caller that sorts or clears it changes the group
    /// for everyone. XmlIgnore keeps the items out of the group's XML.
    /// </summary>
    [XmlIgnore] public List<SubTableItem_ShopItem> ShopItem_List => _shopItem_List;
    public string StrName => Get_StringOrEmpty(strId_Name);

    public void Add_ShopItem(SubTableItem_ShopItem p_ShopItem)
    {
        // Compares by reference, so adding the same row twice leaves one entry. The order is that
        // in which items are linked.
        if (!_shopItem_List.Contains(p_ShopItem)) _shopItem_List.Add(p_ShopItem);
    }
}

public sealed class SubTableParser_ShopItemGroup : SubTableParser<string, SubTableItem_ShopItemGroup>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("ShopItemGroupId");

    protected override SubTableItem_ShopItemGroup Create(string p_Key, TableRow p_Row) => new()
    {
        index = p_Row.Index,
        shopItemGroupId = p_Key,
        shopTabType = p_Row.Enum<ShopTabType>("TabType"),
        groupTemplateId = p_Row.String("GroupTemplateId"),
        strId_Name = p_Row.String("StrId_Name"),
    };
}

public enum ShopTabType { Product, GemShop, Package, General, Special, Charge }
