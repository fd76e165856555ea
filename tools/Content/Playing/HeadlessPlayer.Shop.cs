namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>
    /// Nobody pays with money here, so whatever has such a price is free as long as there is any. Of the rest he takes what he can
    /// afford, the dearest first.
    /// </summary>
    private void GoShopping()
    {
        if (_hasServer || !Knows("Shop")) return;
        ActionItem_Shop_RefreshAll.Run(Player, Now);
        var shop = Player.Get_SubPlayerData<SubPlayerData_Shop>();
        foreach (DataShopItem item in shop.DataShopItem_Dic.Values.Where(item => item.UseCash && item.IsSellable(Now)).ToList())
            if (ServerActionItem_Shop_Buy.Run(Player, Now, item.shopItemId, "", false).actionResultType == ActionResultType.Success)
                Meet($"shop {item.shopItemId}");
        foreach (DataShopItem item in shop.DataShopItem_Dic.Values
            .Where(item => !item.UseCash && !item.UseDailyPay && item.IsSellable(Now)).OrderByDescending(item => item.SubTableItem.costAssetCount).ToList())
            if (IsAffordable(item.Get_CostAsset()!)) ActionItem_Shop_Buy.Run(Player, Now, item.shopItemId, "");
        foreach (string id in _table.Get_SubTable<SubTable_GrowthRewardItem>().tableItem_Dic.Keys) ActionItem_GrowthReward_Take.Run(Player, Now, id);
        foreach (AssetInboxItem mail in Player.Get_SubPlayerData<SubPlayerData_Inbox>().Get_UseableAssetInboxItem_List(Now))
            ActionItem_Asset_InboxReceive.Run(Player, Now, mail.Key);
    }
}
