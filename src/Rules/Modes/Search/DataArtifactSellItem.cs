/*
 * Holds one artifact offer and works out its price from the search table row that index selects.
 * Contract_PlayerData has to run before the row, the discount or a price is read, because
 * playerData is not stored with the offer.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One artifact on offer after a search.</summary>
public sealed class DataArtifactSellItem
{
    public int index;
    public AssetArtifact assetArtifact = null!;
    public bool isPurchase;
    public bool isFree;
    [XmlIgnore] public PlayerData playerData = null!;

    public string StrName => assetArtifact.AssetName;
    public string IconSpriteName => assetArtifact.IconSpriteName;
    public SubTableItem_SearchArtifact SubTableItem => playerData.table.Get_SubTable<SubTable_SearchArtifact>().Get_Item(index)!;
    [XmlIgnore] public LongFloat DiscountRatio => playerData.table.Get_ConfigLongFloat(ConfigId.SearchArtifactAllbuyDiscount);

    public void Contract_PlayerData(PlayerData p_PlayerData)
    {
        playerData = p_PlayerData;
        assetArtifact.Contract_PlayerData(p_PlayerData);
    }

    public AssetCountable? Get_PriceAsset(bool p_IsDiscount)
    {
        SubTableItem_SearchArtifact row = SubTableItem;
        int price = row.priceAssetCount;
        // The price by star replaces the row's own count, but the asset to pay with still comes
        // from the row.
        if (row.useArtifactPrice)
        {
            int star = assetArtifact.ArtifactSubTableItem!.star;
            price = playerData.table.Get_SubTable<SubTable_ArtifactPrice>().Get_Item(star)!.Get_Price(row.priceAssetId);
        }
        // DiscountRatio is the share taken off, not the share paid: 200 at a ratio of 0.25 becomes
        // 150.
        if (p_IsDiscount) price = (int)(price * (1 - DiscountRatio));
        return AssetCountable.Create_Asset(row.priceAssetId, price, playerData);
    }

    public AssetCountable? Get_EmptyPriceAsset() => AssetCountable.Create_Asset(SubTableItem.priceAssetId, 0, playerData);
}
