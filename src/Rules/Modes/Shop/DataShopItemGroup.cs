/*
 * Bundles the shop items that share a group id, to add up their purchases and tell whether one of
 * them can be sold. The list is not saved but gathered by Contract_Data, after Contract_PlayerData
 * and after the items' own Contract_Data.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class DataShopItemGroup
{
    public string shopItemGroupId = "";

    private PlayerData _playerData = null!;
    private SubTableItem_ShopItemGroup _subTableItem = null!;
    private List<DataShopItem> _dataShopItem_List = [];

    public DataShopItemGroup() { }

    public DataShopItemGroup(SubTableItem_ShopItemGroup p_SubTableItem) => shopItemGroupId = p_SubTableItem.shopItemGroupId;

    public SubTableItem_ShopItemGroup SubTableItem => _subTableItem;
    [XmlIgnore] public List<DataShopItem> DataShopItem_List => _dataShopItem_List;
    /// <summary>
    /// Summed at each call, so it follows purchases without a new Contract_Data.
    /// </summary>
    public long TotalBuyCount => _dataShopItem_List.Sum(item => item.TotalBuyCount);

    public void Contract_PlayerData(PlayerData p_PlayerData) => _playerData = p_PlayerData;

    /// <summary>Gathers the group's items, which must have their rows by now.</summary>
    public void Contract_Data()
    {
        _subTableItem = _playerData.table.Get_SubTable<SubTable_ShopItemGroup>().TryGet_Item(shopItemGroupId) ?? new();
        _dataShopItem_List =
        [
            .. _playerData.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItem_Dic.Values.Where(
                item => item.SubTableItem.shopItemGroupId == shopItemGroupId),
        ];
    }

    /// <summary>
    /// False for a group without items.
    /// </summary>
    public bool IsSellable(DateTime p_UtcNow) => _dataShopItem_List.Any(item => item.IsSellable(p_UtcNow));
}
