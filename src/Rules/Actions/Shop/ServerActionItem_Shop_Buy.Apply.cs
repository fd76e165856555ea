/*
 * Carries out a purchase for both the client action and the server action. Apply returns early for
 * a transaction already granted, an unknown item or a wallet that cannot pay. After that it grants
 * the goods, starts daily payments, records cash purchases, then writes history and events. Stock
 * and sale period are not looked at here, as that is the part of Check_CanBuy. The mail uids
 * gathered while paying end up in the purchase record, where the refund action reads them.
 */
namespace ROzuredura;

public sealed partial class ServerActionItem_Shop_Buy
{
    internal const string AutoPlaySubscriptionId = "shop_item_flat_rate_autoplay_1";
    private const int InboxDays = 999;

    /// <summary>Grants what an item of the shop holds, within a running action. A transaction that was granted before gives nothing more.</summary>
    public static bool Apply(
        PlayerData p_PlayerData, DateTime p_ActionUtcTime, string p_ShopItemId, string p_TransactionId, bool p_UseCost, out List<Asset>? o_SellAssets)
    {
        o_SellAssets = null;
        var shop = p_PlayerData.Get_SubPlayerData<SubPlayerData_Shop>();
        // This has to come before the cost is taken: a repeated transaction returns true, takes
        // nothing and leaves o_SellAssets null.
        if (IsGranted(p_PlayerData, p_TransactionId)) return true;
        if (shop.Get_DataShopItem(p_ShopItemId) is not { } item) return false;
        // The first change; a wallet that cannot pay stays as it is.
        if (p_UseCost && item.Get_CostAsset() is { } cost && !p_PlayerData.SubPlayerData_Asset.Apply_Consume_Asset(cost, out _)) return false;

        // Paying comes before Apply_Record_Purchase, because the record needs the uids of the
        // mails sent here.
        List<Asset> granted = Apply_Pay(p_PlayerData, item.SubTableItem, out List<string> mailUids);
        p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>()._characterLuck += item.SubTableItem.characterLuck;
        Apply_Start_DailyPay(p_PlayerData, item);
        // Purchases paid with game assets leave no record; the refund action refuses items that
        // are not sold for cash.
        if (item.UseCash) Apply_Record_Purchase(shop, p_ActionUtcTime, p_ShopItemId, p_TransactionId, mailUids);
        item.Apply_Buy();
        shop.Invoke_OnBuy(item);
        o_SellAssets = granted;
        Apply_History(p_PlayerData, p_ActionUtcTime, item, granted);
        Apply_SingularEvents(p_PlayerData, item.SubTableItem);
        if (p_ShopItemId == AutoPlaySubscriptionId) p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().InvokeCommonCapacity();
        return true;
    }

    /// <summary>Grants each line. What the wallet got last and the mails after it are what the result screen shows.</summary>
    private static List<Asset> Apply_Pay(PlayerData p_PlayerData, SubTableItem_ShopItem p_Row, out List<string> o_MailUids)
    {
        List<Asset> granted = [];
        o_MailUids = [];
        foreach (SubTableItem_ShopItem.PayInfo pay in p_Row.payInfoList)
        {
            // A line whose asset cannot be created is skipped, and the remaining lines are still
            // granted.
            if (AssetCountable.Create_Asset(pay.assetId, pay.assetCount, p_PlayerData) is not { } goods) continue;
            List<Asset> picked = p_PlayerData.SubPlayerData_Asset.Pick(goods, true, false);
            if (pay.sendInbox)
            {
                // Each picked asset gets a mail of its own, so one line can yield several uids.
                foreach (Asset asset in picked)
                    o_MailUids.Add(p_PlayerData.Get_SubPlayerData<SubPlayerData_Inbox>().Apply_Add_Inbox(p_Row.strId_Name, [], asset, InboxDays).uid);
                granted.AddRange(picked);
            }
            else
            {
                p_PlayerData.SubPlayerData_Asset.Apply_Add_Asset(picked, out List<AssetChangeInfo> changes);
                // This assigns where the mail branch appends. Lines that pay A to the wallet, B by
                // mail, C to the wallet and D by mail therefore return C and D.
                granted = changes.ConvertAll(static change => change.addedAsset);
                p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Apply_AddMemberToCampaignTeam_FromAsset(granted, false);
            }
        }
        return granted;
    }

    private static void Apply_Start_DailyPay(PlayerData p_PlayerData, DataShopItem p_Item)
    {
        foreach (DataDailyPay dailyPay in p_Item.dataDailyPay_List)
        {
            // The days are added before the check, so the check already counts them and the first
            // payment can go out within the purchase itself.
            dailyPay.Apply_AddPayDays();
            if (dailyPay.IsPossibleDailyPay(p_PlayerData.SubPlayerData_Action.LastActionRun_LocalTime)) dailyPay.Apply_DailyPay();
        }
    }

    private static void Apply_Record_Purchase(
        SubPlayerData_Shop p_Shop, DateTime p_ActionUtcTime, string p_ShopItemId, string p_TransactionId,
        List<string> p_MailUids)
    {
        // The refund action compares expireUtcTime with its own time, and uses the uids to find
        // and delete the mails. A purchase paid straight into the wallet stores an empty uid list.
        p_Shop.Apply_Add_DataPurchaseInfo(new()
        {
            shopItemId = p_ShopItemId,
            transactionId = p_TransactionId,
            purchaseUtcTime = p_ActionUtcTime,
            expireUtcTime = p_ActionUtcTime.AddDaysForAction(p_Shop.WithdrawalOfSubscriptionDays),
            inboxUid_List = p_MailUids,
        });
        // Apply has already returned for ids that are in this dictionary, so Add meets a new key.
        // An empty id is left out, matching IsGranted, which treats it as not granted.
        if (p_TransactionId != "") p_Shop.PurchasedTransactionId_Dic.Add(p_TransactionId, p_ActionUtcTime);
    }

    private static void Apply_History(PlayerData p_PlayerData, DateTime p_ActionUtcTime, DataShopItem p_Item, List<Asset> p_Granted)
    {
        SubPlayerData_Action actions = p_PlayerData.SubPlayerData_Action;
        // The payment is logged before the goods. An item with no cost, or a cost of count 0, gets
        // no payment entry.
        if (p_Item.UseCash) actions.Apply_ActionLog(ActionLogType.Shop, p_ActionUtcTime, Text(Str_ActionLog_CashPayment));
        else if (p_Item.Get_CostAsset() is { Count: not 0 } cost)
            actions.Apply_ActionLog(ActionLogType.Shop, p_ActionUtcTime, SubPlayerData_Action.Create_ActionLogForAsset(Str_ActionLog_Used, cost));

        SubTableItem_ShopItem row = p_Item.SubTableItem;
        // The first pay line alone chooses between the mailbox wording and the received wording.
        // An item without lines reads as received.
        string goods = $"{Text(row.payInfoList.FirstOrDefault()?.sendInbox == true ? Str_ActionLog_SendToMailbox : Str_ActionLog_Get)} : {Text(row.strId_Name)}";
        if (p_Granted.Count > 0) goods += $" ({SubPlayerData_Action.Join_ForActionLog(p_Granted)})";
        actions.Apply_ActionLog(ActionLogType.Shop, p_ActionUtcTime, goods);
    }

    private static void Apply_SingularEvents(PlayerData p_PlayerData, SubTableItem_ShopItem p_Row)
    {
        // Sent on each purchase, including the later ones; this method does not test whether it is
        // the first.
        p_PlayerData.Apply_Satisfy_SingularEvent(SingularEventId.firstPurchase);
        // An item without a group, or with another tab type, gives null, so firstPurchase is then
        // the only event sent.
        string? eventId = p_Row.ShopItemGroup?.shopTabType switch
        {
            ShopTabType.Package => SingularEventId.firstPackagePurchase,
            ShopTabType.General => SingularEventId.firstGeneralPurchase,
            ShopTabType.Special => SingularEventId.firstSpecialPurchase,
            ShopTabType.Charge => SingularEventId.firstRechargePurchase,
            _ => null,
        };
        if (eventId != null) p_PlayerData.Apply_Satisfy_SingularEvent(eventId);
    }

    private static string Text(string p_StrId) => SubPlayerData_Action.StrId_ForActionLog(p_StrId);
}
