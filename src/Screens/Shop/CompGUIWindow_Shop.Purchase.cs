/*
 * Takes a purchase from the confirm panel to its outcome. Buy_ShopItem looks for room in the
 * purse, locks input and pausing, stops a running battle and calls Buy, which checks the item
 * locally and then turns to the store or the game server. The answer comes back through the
 * success and fail callbacks, which lift the locks by way of Finish_PurchasingProcess before they
 * show a message. The item is read from the panel once and then handed on from call to call.
 */
using System.Globalization;
using FailType = ROzuredura.ServerActionItem_Shop_Buy.FailType;

namespace ROzuredura;

/// <summary>While something is bought the game stands still, and nothing can be touched. Every way ends in <see cref="Finish_PurchasingProcess"/>.</summary>
public sealed partial class CompGUIWindow_Shop
{
    /// <summary>
    /// Names both the input lock and the pause lock. Adding and removing must use the same text, or
    /// a lock would stay.
    /// </summary>
    private const string Label = nameof(CompGUIWindow_Shop);

    /// <summary>The game may start again in the midst of a purchase, and this label would outlive it.</summary>
    protected override void WhenDestroyed() => JKernel.Remove_DisallowOnApplicationPauseLabel(Label);

    public void OnPopBuyConfirmCloseButtonClicked() => Close_PopBuyConfirm();

    public void OnPopBuyConfirmBuyButtonClicked()
    {
        if (_checkingDataShopItem is not { } item) return;
        // Days are left from an earlier purchase. With 3 days left and dailyPayOverlap set, the
        // player is asked first; with 0 days left the purchase goes straight on. Without the flag
        // nobody is asked here, and a refusal is left to Check_CanBuy.
        bool isRunning = item.UseDailyPay && item.Get_RemainDailyPayDayCount(JTimer.Get_ServerLocalNow()) > 0;
        if (!isRunning || !item.SubTableItem.dailyPayOverlap) Buy_ShopItem();
        else
            JPop.PopWindow(
                JTableManager.Get_String(Str_UI_Etc_FlatRateOverlapPurchasePopupTitle),
                JTableManager.Get_String(Str_UI_Etc_FlatRateOverlapPurchasePopupMsg),
                JTableManager.Get_String(Str_UI_Etc_FlatRateOverlapPurchasePopupApplyButton), Buy_ShopItem, JTableManager.Get_String(Str_Word_Cancel));
    }

    /// <summary>
    /// Returns silently while the game server still owes an answer or when the panel holds no item,
    /// so a second press does not start a second purchase.
    /// </summary>
    public void Buy_ShopItem()
    {
        // The panel may close before the battle has stopped, so the item is taken along.
        if (JWWW.IsWaitingGameServerResponse || _checkingDataShopItem is not { } item) return;
        // Goods bound for the inbox are left out, since they do not go into the purse now. The
        // first asset that would pass its limit stops the purchase and is named to the player.
        if (Unpack(item, false).FirstOrDefault(static goods => Player.SubPlayerData_Asset.IsOverMaxCount(goods, out _)) is { } surplus)
        {
            // What does not fit into the purse, also out of a basket, would be paid for and lost.
            Refusal.Pop(Str_UI_Inbox_CaptionLimitOverDesc, surplus.AssetName);
            return;
        }
        // The locks come after the checks above, because those return without passing through
        // Finish_PurchasingProcess. A new early return below this line would have to lift them
        // itself.
        JTouchInput.Add_DisallowUIInputLabel(Label);
        JPop.PopWaiting();
        JKernel.Add_DisallowOnApplicationPauseLabel(Label);
        // With a battle running, Buy waits for the callback of the pause; without one it starts at
        // once.
        if (CompBattleController.Instance is { } battle) battle.PauseGame(true, () => Buy(item));
        else Buy(item);
    }

    /// <summary>It has left the store and never arrived; now it shall.</summary>
    public void OnConfirmPurchasedPendingItemButtonClicked(CompGUIDeliver p_Deliver)
    {
        // The item is read from the deliverer at the moment of the click, so one must have been
        // set on it by then.
        string id = p_Deliver.Get_Object<DataShopItem>()!.shopItemId;
        // An item that is not pending is only logged; the call below is made all the same, and its
        // outcome comes back through the callbacks.
        if (!JDozaIAP.Instance.IsPurchasedPendingProduct(id)) RulesLog.Error("해당 아이템은 Pending아이템이 아닙니다.");
        // Uses the callbacks of a fresh purchase, so goods that arrive late are announced in the
        // same way.
        JDozaIAP.Instance.ReInitiate_PendingPurchasedProduct(id, Callback_BuyItem_Success, Callback_BuyCashItem_Fail);
    }

    private void Buy(DataShopItem p_Item)
    {
        string id = p_Item.shopItemId;
        // The local check spares a request that would be refused, and missing tells the fail
        // callback which asset to name.
        FailType failType = ServerActionItem_Shop_Buy.Check_CanBuy(Player, JTimer.Get_UTCNow(), id, out Asset? missing);
        // Whatever is not Success ends here. Cash goods outside the editor go to the store once
        // the refresh request has come back; in the editor they take the server's way like goods
        // that cost no cash.
        if (failType != FailType.Success) Callback_BuyNormalItem_Fail(failType, missing);
        else if (p_Item.UseCash && !Stage.Current.App.IsEditor)
            new JWWW.RequestExecutor_RefreshAction(
                null, _ => JDozaIAP.Instance.Initiate_PurchaseProduct(id, Callback_BuyItem_Success, Callback_BuyCashItem_Fail));
        else
            new JWWW.RequestExecutor_PurchaseDoza(new() { definitionId = id }, answer =>
            {
                // An answer without assets becomes an empty list, so Show_Bought gets a list in
                // either case. On failure, cash goods pass on the server's reason, while the
                // others report Unknown, as the known reasons were ruled out by the check above.
                if (answer.success) Callback_BuyItem_Success(id, answer.serverActionItem_Shop_Buy!.sellAssets ?? []);
                else if (p_Item.UseCash) Callback_BuyCashItem_Fail(answer.purchaseFailResultType);
                else Callback_BuyNormalItem_Fail(FailType.Unknown, missing);
            });
    }

    private void Callback_BuyItem_Success(string p_DefinitionId, List<Asset> p_BuyAsset_List)
    {
        RulesLog.Info(">>>>>> Callback_BuyItem_Success()");
        Finish_PurchasingProcess(() =>
        {
            // The alarms for what comes every day follow the refresh.
            ActionItem_Shop_RefreshAll.Run(Player, JTimer.Get_UTCNow());
            Close_PopBuyConfirm();
            // The item is looked up again by its id after the refresh, and must still be found
            // there.
            Show_Bought(Player.Get_SubPlayerData<SubPlayerData_Shop>().Get_DataShopItem(p_DefinitionId)!, p_BuyAsset_List);
        });
    }

    private void Callback_BuyCashItem_Fail(PurchaseFailResultType p_Type)
    {
        RulesLog.Info(">>>>>> Callback_BuyCashItem_Fail()");
        // The panel is closed before the message opens. A player who wants to try again has to
        // choose the item anew.
        Finish_PurchasingProcess(() =>
        {
            Close_PopBuyConfirm();
            Pop_Fail(Get_FailMessageId(p_Type));
        });
    }

    private static void Callback_BuyNormalItem_Fail(FailType p_Type, Asset? p_NotEnoughAsset) => Finish_PurchasingProcess(() =>
    {
        // NotEnoughCost needs the missing asset that Check_CanBuy gave out; the other types ignore
        // it and are turned into a text.
        if (p_Type == FailType.NotEnoughCost) CompGUIWindowManager.Instance!.PopNotEnoughAsset(p_NotEnoughAsset!);
        else
            Pop_Fail(p_Type switch
            {
                FailType.Stockless => Str_FailBuyProduction_OverBuyLimit,
                FailType.ExcludePeriod => Str_FailBuyProduction_OverBuyTime,
                FailType.DailyPayOverlap => Str_UI_Shop_FailMegDuplicatePurchase,
                _ => Str_FailBuyProduction_UnknownExcuse,
            });
    });

    /// <summary>
    /// The locks and the waiting sign go first and the callback runs last, so that the popups it
    /// opens can be touched. The battle is set going again only if there is one.
    /// </summary>
    private static void Finish_PurchasingProcess(Action p_Callback)
    {
        RulesLog.Info(">>>>>> Finish_PurchasingProcess");
        JKernel.Remove_DisallowOnApplicationPauseLabel(Label);
        JTouchInput.Remove_DisallowUIInputLabel(Label);
        JPop.PopWaitingClose();
        CompBattleController.Instance?.PauseGame(false);
        p_Callback();
    }

    internal static void Show_Bought(DataShopItem p_Item, List<Asset> p_Goods)
    {
        // Charge shows the amount at once. The next three tabs look at the first entry of
        // payInfoList, which must exist: if it sends to the inbox a plain notice is enough,
        // otherwise the goods themselves are shown. The guarded case has to stand before the same
        // one without a guard. Other tabs show nothing.
        switch (p_Item.SubTableItem.ShopItemGroup!.shopTabType)
        {
            case ShopTabType.Charge:
                Show_Money(p_Item);
                break;
            case ShopTabType.Package or ShopTabType.General or ShopTabType.Special when p_Item.SubTableItem.payInfoList[0].sendInbox:
                JPop.PopWindow(
                    JTableManager.Get_String(Str_ShopMsg_BuyComplete), JTableManager.Get_String(Str_ShopMsg_BuyCompleteMsg),
                    JTableManager.Get_String(Str_Word_Confirm));
                break;
            case ShopTabType.Package or ShopTabType.General or ShopTabType.Special:
                CompGUIJPopWindowItem_Reward.Create(
                    JTableManager.Get_String(Str_ShopMsg_BuyComplete), "", p_Goods, null, null, ReceivedPath)!.Set(p_Item);
                break;
        }
    }

    private static void Show_Money(DataShopItem p_Item)
    {
        // Only the first asset counts, and it must be countable; with an empty list or another
        // kind of asset no message rises.
        if (Unpack(p_Item, true).FirstOrDefault() is not AssetCountable money) return;
        // The format "n0" groups the digits and drops decimals: 12500 reads 12,500 in an English
        // culture.
        JPop.PopMessageRise(
            money.Count.ToString("n0", CultureInfo.CurrentCulture), JTableManager.Get_String(Str_ShopMsg_BuyComplete),
            JPopMessage.SizeType.TwoLine, JPopMessage.BgType.Success, ResourceManager.Get_Sprite(money.IconSpriteName));
    }

    /// <summary>
    /// Opens what an item sells down to the single goods by simulated picks, so that callers judge
    /// the contents and not the basket. The wallet's simulation is synced first because the picks
    /// build on it. p_IncludeSendInbox decides whether goods for the inbox are listed: the check
    /// for room leaves them out, the message about money takes them in.
    /// </summary>
    private static IEnumerable<Asset> Unpack(DataShopItem p_Item, bool p_IncludeSendInbox)
    {
        SubPlayerData_Asset wallet = Player.SubPlayerData_Asset;
        wallet.Sync_SimulatePhase();
        return p_Item.Get_SellAssets(true, p_IncludeSendInbox).SelectMany(wallet.Simulate_Pick_Recursively).Merge(false);
    }

    /// <summary>
    /// Takes the id of a message and not its text; the lookup happens here.
    /// </summary>
    private static void Pop_Fail(string p_MessageId) => JPop.PopWindow(
        JTableManager.Get_String(Str_FailBuyProduction_Title), JTableManager.Get_String(p_MessageId), JTableManager.Get_String(Str_Word_Confirm));

    /// <summary>
    /// A type without a line of its own gets the text for an unknown excuse, so a new enum value
    /// yields a vague message and not an exception.
    /// </summary>
    private static string Get_FailMessageId(PurchaseFailResultType p_Type) => p_Type switch
    {
        PurchaseFailResultType.Fail_IAPSystem_PurchasingUnavailable => Str_FailBuyProduction_PurchasingUnavailable,
        PurchaseFailResultType.Fail_IAPSystem_ExistingPurchasePending => Str_FailBuyProduction_ExistingPurchasePending,
        PurchaseFailResultType.Fail_IAPSystem_ProductUnavailable => Str_FailBuyProduction_ProductUnavailable,
        PurchaseFailResultType.Fail_IAPSystem_SignatureInvalid => Str_FailBuyProduction_SignatureInvalid,
        PurchaseFailResultType.Fail_IAPSystem_UserCancelled => Str_FailBuyProduction_UserCancelled,
        PurchaseFailResultType.Fail_IAPSystem_PaymentDeclined => Str_FailBuyProduction_PaymentDeclined,
        PurchaseFailResultType.Fail_IAPSystem_DuplicateTransaction => Str_FailBuyProduction_DuplicateTransaction,
        PurchaseFailResultType.Fail_JOrbelIAP_NotInitialized => Str_System_ErrorNetworkShopInit,
        PurchaseFailResultType.Fail_JOrbelIAP_NoReceipt => Str_FailBuyProduction_NoReceipt,
        PurchaseFailResultType.Fail_JOrbelIAP_NoPendingProduct => Str_FailBuyProduction_NoPendingProduct,
        PurchaseFailResultType.Fail_Server_ProductError => Str_FailBuyProduction_ProductError,
        PurchaseFailResultType.Fail_Server_ReceiptError => Str_FailBuyProduction_ReceiptError,
        PurchaseFailResultType.Fail_Doza_IAPV4RestrictPayments => Str_UI_Shop_iOSPurchaseBlockingCaption,
        _ => Str_FailBuyProduction_UnknownExcuse,
    };
}
