/*
 * Takes back one cash purchase: it deletes the mails, consumes the goods and marks the record as
 * refunded. The checks run from the item to its purchase records, then the mails, then the wallet,
 * and nothing is taken until they have passed. The record and its mail uids were written by
 * ServerActionItem_Shop_Buy when it granted the goods.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes back a purchase for which the store has returned the money.</summary>
public sealed class ServerActionItem_Shop_Refund : ServerActionItem
{
    public string shopItemId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? notEnoughAsset;

    public enum FailType { NotCash, NoDailyPay, NotExistPurchaseInfo, AlreadyRefund, ExpiredRefund, TakeInbox, NotEnoughAsset }

    public static ServerActionItem_Shop_Refund Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ShopItemId) =>
        Start(new ServerActionItem_Shop_Refund { shopItemId = p_ShopItemId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var shop = Get<SubPlayerData_Shop>();
        if (shop.Get_DataShopItem(shopItemId) is not { } item) return Error();
        if (!item.UseCash) return Fail(out failType, FailType.NotCash);
        if (item.UseDailyPay) return Fail(out failType, FailType.NoDailyPay);
        List<DataPurchaseInfo> purchases = shop.Get_DataPurchaseInfo_List(shopItemId);
        if (purchases.Count == 0) return Fail(out failType, FailType.NotExistPurchaseInfo);
        // The list is counted before and after this filter to tell an item without purchases from
        // one whose purchases were refunded already.
        purchases.RemoveAll(static purchase => purchase.isRefund);
        if (purchases.Count == 0) return Fail(out failType, FailType.AlreadyRefund);
        // Picks the last record in the list that is still open. An expiry equal to the action time
        // is already too late.
        if (purchases.FindLast(purchase => purchase.expireUtcTime > actionDateTime) is not { } refunded)
            return Fail(out failType, FailType.ExpiredRefund);
        List<AssetInboxItem> mails = Get<SubPlayerData_Inbox>()
            .Get_UseableAssetInboxItem_List(actionDateTime)
            .FindAll(mail => refunded.inboxUid_List.Contains(mail.uid));
        // With three uids stored and two mails still usable, the refund is refused. A purchase
        // that sent no mails passes, as zero is not less than zero.
        if (mails.Count < refunded.inboxUid_List.Count) return Fail(out failType, FailType.TakeInbox);
        // The expanded and merged list is used for both the check and the consumption, so what is
        // taken is exactly what was checked.
        List<Asset> goods = [.. item.Get_SellAssets(true, false).SelectMany(asset => Assets.Simulate_Pick_Recursively(asset)).Merge(false)];
        if (!Assets.IsEnough_Asset(goods, out notEnoughAsset)) return Fail(out failType, FailType.NotEnoughAsset);

        foreach (AssetInboxItem mail in mails) Get<SubPlayerData_Inbox>().Apply_Delete_Inbox(mail);
        Assets.Apply_Consume_Asset(goods, out _);
        refunded.isRefund = true;
        // The log holds the record itself, with isRefund already set.
        actionLog = new Log { shopItemId = shopItemId, purchaseInfo = refunded };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string shopItemId = "";
        public DataPurchaseInfo purchaseInfo = new();
    }
}
