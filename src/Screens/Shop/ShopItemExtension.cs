namespace ROzuredura;

internal static class ShopItemExtension
{
    /// <summary>On sale, or bought and still waiting to be fetched: that must not go out of sight with the last day of a sale.</summary>
    public static bool Is_OnOffer(this DataShopItem p_Item, DateTime p_UtcNow) =>
        p_Item.IsSellable(p_UtcNow) || (!JDozaIAP.IsNull && JDozaIAP.Instance.IsPurchasedPendingProduct(p_Item.shopItemId));

    public static bool Is_OnOffer(this DataShopItemGroup p_Group, DateTime p_UtcNow) =>
        p_Group.DataShopItem_List.Exists(item => item.Is_OnOffer(p_UtcNow));
}
