/*
 * Runs the attic tab. Open prepares the HUD, the ticket, the offers and the total price, and
 * closes popups left from the last visit. A new search goes from OnResearchButtonClicked, past a
 * question if something rare is unsold, to PingTest, through the gate in CR_Search and into
 * SearchAction, which runs the action and fills the table again. Player and Search are looked up
 * anew at each use rather than kept.
 */
namespace ROzuredura;

/// <summary>The attic: a table with things that somebody has kept for too long.</summary>
public sealed partial class CompGUITab_ArtifactSearch : Component, IDataEventSearchArtifact_Purchase
{
    /// <summary>
    /// The comparison is strict: an unsold offer with 3 stars goes without a question, one with 4
    /// asks.
    /// </summary>
    private const int RareStar = 3;

    public CompGUIHUD.OptionData hudOptionData = new();
    public required Node searchTicket;
    public required CompElementGroup sellItemGroup;
    public required CompGUIAssetGroup purchaseAllAssetGroup;
    public required Text purchaseAllSaleMessageText;

    public required CompGUIPop_ArtifactPurchaseConfirm popConfirmPurchase;
    public required CompGUIPop_ArtifactInfo popArtifactInfo;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_SearchArtifact Search => Player.Get_SubPlayerData<SubPlayerData_SearchArtifact>();

    protected override void WhenFirstFrame() => Refresh_PurchaseAllSaleMessage();

    protected override void WhenDisabled()
    {
        // The notice is cleared on leaving too, but not once JPop is gone or while an answer of
        // the game server is awaited.
        if (!JPop.IsNull && !JWWW.IsWaitingGameServerResponse) Clear_Noti();
    }

    public void Open()
    {
        CompGUIHUD.Instance.Set_Option(hudOptionData);
        CompGUIHUD.Instance.Refresh();
        Refresh_SearchTicket();
        Refresh_SellItemGroup();
        Refresh_PurchaseAllCost();
        popConfirmPurchase.Node.SetActive(false);
        popArtifactInfo.Node.SetActive(false);
        Clear_Noti();
    }

    /// <summary>
    /// The configuration holds the discount as a fraction, so 0.2 is shown as 20.
    /// </summary>
    public void Refresh_PurchaseAllSaleMessage() => purchaseAllSaleMessageText.text = JTableManager.Get_StringFormat(
        Str_UI_Search_ArtifactAllbuyDesc, Player.table.Get_ConfigLongFloat(ConfigId.SearchArtifactAllbuyDiscount) * 100);

    public void Refresh_SearchTicket() => searchTicket.Set<Asset>(Search.Get_SearchTicket());

    /// <summary>The finds are put on the table one after the other.</summary>
    public void Refresh_SellItemGroup()
    {
        int index = 0;
        sellItemGroup.Fill(Search.SellItem_List, (element, offer) =>
        {
            // The first call gives the offer to the card's views by its type; the second gives it
            // as an object, which the deliver hands to the click handlers.
            element.Set(offer);
            element.Set<object>(offer);
            // Each card starts 0.6 further back than the one before: 0, -0.6, -1.2. A card without
            // an animator does not advance the count.
            element.Get<Animator>()?.Play("Show", -0.6f * index++);
        });
    }

    public void Refresh_PurchaseAllCost()
    {
        // Without a total price the button keeps the last one shown, and
        // OnPurchaseAllButtonClicked then refuses a click.
        if (Search.Get_PurchaseAllPriceAsset() is { } price) purchaseAllAssetGroup.Set(price);
    }

    public void OnPurchase(DataArtifactSellItem p_Item) => Refresh_PurchaseAllCost();

    /// <summary>Nothing rare is left behind without a question.</summary>
    public void OnResearchButtonClicked()
    {
        if (Search.SellItem_List.Exists(static offer => !offer.isPurchase && offer.assetArtifact.ArtifactSubTableItem!.star > RareStar))
            JPop.PopWindow(
                JTableManager.Get_String(Str_System_PopupTitleWarring), JTableManager.Get_String(Str_SearchArtifactPop_HighArtifactChange),
                JTableManager.Get_String(Str_Word_Confirm), PingTest, JTableManager.Get_String(Str_Word_Cancel));
        else PingTest();
    }

    public void PingTest() => StartSequence(CR_Search());

    public void SearchAction()
    {
        // True means here that the search can be paid, whatever the name suggests; false ends in
        // the refusal.
        if (!ActionItem_SearchArtifact_Search.Check_NotEnoughSearchCost(Player))
        {
            Refusal.Pop_LargeWithCross(Str_FailMsgSearch_IsNotEnoughArtifactTicket);
            return;
        }
        ActionItem_SearchArtifact_Search action = ActionItem_SearchArtifact_Search.Run(Player, JTimer.Get_UTCNow());
        if (action.actionResultType == ActionResultType.Fail) Refusal.Pop(Str_FailMsgSearch_IsNotEnoughArtifactTicket);
        if (action.actionResultType != ActionResultType.Success) return;
        Refresh_SellItemGroup();
        Refresh_PurchaseAllCost();
        JPop.PopMessage(JTableManager.Get_String(Str_SearchMsg_Research));
    }

    private IEnumerator<Wait> CR_Search()
    {
        // The gate has to be passed before the action runs, and the table isn't touched until
        // then.
        yield return Wait.For(SearchGate.CR_Pass(Search.TotalSearchCount));
        SearchAction();
    }

    private static void Clear_Noti() => ActionItem_Noti.Run(Player, JTimer.Get_UTCNow(), NotiInfoId.HudTab_Search_Artifact, true, true);
}
