/*
 * Runs the night market: it fills the grid from the player's data, lifts cloths, sells through the
 * pop and swaps the offers after a reset. Lifting and buying each run an action, and only its
 * success changes what is seen. A reset merely raises two flags; EachLateFrame then removes the
 * old offers and a following EachFrame makes the new ones. _itemViewList holds the views in the
 * grid and has to match it.
 */
namespace ROzuredura;

/// <summary>The night market. What it offers is drawn anew a few times a day, also while somebody looks.</summary>
public sealed partial class CompGUIWindow_SecretMarket : CompGUIWindow
{
    public required Node content, popConfirm;
    public required Text tipText;

    /// <summary>By the name that an offer's row gives.</summary>
    public Dictionary<string, Func<Node>> itemTemplateDic = [];

    private readonly List<CompGUIViewSecretMarketItem> _itemViewList = [];
    /// <summary>
    /// Raised together by a reset, but lowered one by one: destroying always comes first.
    /// </summary>
    private bool _needCreateItems, _needDestroyItems;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_SecretMarket Market => Player.Get_SubPlayerData<SubPlayerData_SecretMarket>();

    protected override void WhenCreated()
    {
        Market.OnApplied_Reset += OnDataReseted;
        CreateItems();
    }

    protected override void EachFrame()
    {
        // Waits while old offers are still there. If a reset comes before this call, the same
        // frame's late call destroys and the next frame creates; otherwise both generations would
        // stand in the grid.
        if (!_needCreateItems || _needDestroyItems) return;
        CreateItems();
        _needCreateItems = false;
    }

    protected override void EachLateFrame()
    {
        if (!_needDestroyItems) return;
        DestroyItems();
        // The pop may show an offer that has just been removed, so it closes as well.
        popConfirm.SetActive(false);
        _needDestroyItems = false;
    }

    public override void Enter()
    {
        popConfirm.SetActive(false);
        Clear_Noti();
    }

    /// <summary>
    /// Cleared on leaving too, as a notice may have come up while the window was open.
    /// </summary>
    public override void Exit() => Clear_Noti();

    /// <summary>Comes in the midst of an action, so the offers are replaced with the next frames.</summary>
    public void OnDataReseted() => _needCreateItems = _needDestroyItems = true;

    public void OnShowButtonClicked(CompGUIViewSecretMarketItem p_View)
    {
        ActionItem_SecretMarket_ShowItem action =
            ActionItem_SecretMarket_ShowItem.Run(Player, JTimer.Get_UTCNow(), p_View.DataSecretMarketItem!.uid);
        // A refused action leaves the cloth where it is, without a message.
        if (action.actionResultType == ActionResultType.Success) p_View.HideToShow();
    }

    public void OnBuyButtonClickedInGroup(CompGUIViewSecretMarketItem p_View)
    {
        // The data goes in before the pop is shown, so it does not appear with the offer of the
        // last time.
        popConfirm.Set(p_View.DataSecretMarketItem!);
        popConfirm.SetActive(true);
    }

    public void OnBuyButtonClickedInPopup(CompGUIViewSecretMarketItem p_View)
    {
        if (p_View.DataSecretMarketItem!.Get_SellAsset() is { } goods && Player.SubPlayerData_Asset.IsOverMaxCount(goods, out _))
        {
            // What does not fit into the purse would be paid for and lost.
            Refusal.Pop(Str_UI_Inbox_CaptionLimitOverDesc, goods.AssetName);
            return;
        }
        // p_View belongs to the pop, so after the purchase the view in the grid has to be found by
        // this uid. If it is no longer there, the refresh is skipped.
        long uid = p_View.DataSecretMarketItem.uid;
        ActionItem_SecretMarket_BuyItem action = ActionItem_SecretMarket_BuyItem.Run(Player, JTimer.Get_UTCNow(), uid);
        // Only Fail is explained to the player. Without success the pop stays open in any case, so
        // he can try again or close it.
        if (action.actionResultType == ActionResultType.Fail) Tell(action);
        if (action.actionResultType != ActionResultType.Success) return;
        popConfirm.SetActive(false);
        _itemViewList.Find(view => view.DataSecretMarketItem!.uid == uid)?.Refresh();
        CompBattleGoodPartySpawn.Instance?.Add_EnterBattleCharacterInfo_For_ShowFromBack(action.enterBattleInfo_List);
        CompGUIJPopWindowItem_Reward.Create_GetReward(JTableManager.Get_String(Str_ShopMsg_BuyComplete), action.addAssets);
    }

    private static void Tell(ActionItem_SecretMarket_BuyItem p_Refused)
    {
        // Too little of the price asset and an offer that no longer exists have a message; other
        // kinds of failure pass without one.
        if (p_Refused.failType == ActionItem_SecretMarket_BuyItem.FailType.NotEnoughCost)
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(p_Refused.notEnoughCost!);
        else if (p_Refused.failType == ActionItem_SecretMarket_BuyItem.FailType.NotExistData)
            Refusal.Pop_Plain(Str_UI_SecretMarket_FailMsgBuyTimeOver);
    }

    private static void Clear_Noti() => ActionItem_Noti.Run(Player, JTimer.Get_UTCNow(), NotiInfoId.MainMenu_SecretMarket, true, true);

    private void CreateItems()
    {
        // Set with each new batch of offers, so that after a reset the sign names the next time
        // and not the one just past.
        tipText.text = JTableManager.Get_StringFormat(
            Str_UI_SecretMarket_CaptionTimeTip, ClockText.Hours12_Of_Utc(Market.TicketAsset.NextCharge_UtcTime));
        foreach (DataSecretMarketItem offer in Market.dataSecretMarketItem_Dic.Values)
        {
            // An offer without a template is logged and left out, and the rest still appear.
            if (!itemTemplateDic.TryGetValue(offer.SubTableItem.templateId, out Func<Node>? template))
            {
                RulesLog.Error($"해당 템플릿이 존재하지 않습니다. templateId : {offer.SubTableItem.templateId}, dataId : {offer.id}");
                continue;
            }
            Node item = template();
            item.Name = offer.id;
            content.Add(item);
            CompGUIViewSecretMarketItem view = item.Get<CompGUIViewSecretMarketItem>()!;
            view.Set(offer);
            _itemViewList.Add(view);
        }
    }

    private void DestroyItems()
    {
        foreach (CompGUIViewSecretMarketItem view in _itemViewList)
        {
            // Each look of an offer hides some parts, so inactive ones are searched too. Their
            // events are cleared before the node goes, so that no listener stays bound to a
            // destroyed offer.
            List<CompDataEventListener> listeners = [];
            view.Node.GetAllInChildren(listeners, inactive: true);
            foreach (CompDataEventListener listener in listeners) listener.Clear_Event();
            view.Node.Destroy();
        }
        // Emptied only after the loop, since a list must not change while it is being walked.
        _itemViewList.Clear();
    }
}
