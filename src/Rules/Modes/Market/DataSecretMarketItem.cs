/*
 * Holds one offer of the secret market, saving its id and flags and finding its table row again by
 * that id.
 */
namespace ROzuredura;

public sealed class DataSecretMarketItem
{
    public long uid;
    public string id = "";
    /// <summary>The player has turned the offer over.</summary>
    public bool isShow;
    public bool isBuy;

    private PlayerData _playerData = null!;
    private SubTableItem_SecretMarketItem _subTableItem = null!;

    public DataSecretMarketItem() { }

    public DataSecretMarketItem(long p_Uid, SubTableItem_SecretMarketItem p_SubTableItem)
    {
        uid = p_Uid;
        id = p_SubTableItem.id;
    }

    public SubTableItem_SecretMarketItem SubTableItem => _subTableItem;
    public bool IsHide => !isShow;

    public void Contract_PlayerData(PlayerData p_PlayerData) => _playerData = p_PlayerData;

    /// <summary>
    /// Needs Contract_PlayerData first, for the table. Until this has run, the cost and sell assets
    /// cannot be made, even for an offer built from a row, as the constructor keeps only the id.
    /// </summary>
    public void Contract_Data() => _subTableItem = _playerData.table.Get_SubTable<SubTable_SecretMarketItem>().Get_Item(id)!;

    public AssetCountable? Get_CostAsset() => AssetCountable.Create_Asset(_subTableItem.costAssetId, _subTableItem.costAssetCount, _playerData);

    public AssetCountable? Get_SellAsset() => AssetCountable.Create_Asset(_subTableItem.sellAssetId, _subTableItem.sellAssetCount, _playerData);
}
