/*
 * Asks once more before one offer is bought. Open keeps the offer and prepares the card and the
 * price; the purchase button then looks up the offer's place in the player's list and runs the
 * purchase with it. The result decides whether the popup closes or a refusal appears, so Open has
 * to come before a purchase.
 */
namespace ROzuredura;

/// <summary>One thing of the table, held up to the light before it is paid.</summary>
public sealed class CompGUIPop_ArtifactPurchaseConfirm : Component
{
    public required Node currentArtifactInfo;
    public required CompGUIAssetGroup priceAssetGroup;
    public required Button purchaseButton, closeButton;
    public GUIState freePriceState = new(), nonFreePriceState = new();
    public DataArtifactSellItem? dataArtifactSellItem;

    protected override void WhenCreated()
    {
        purchaseButton.onClick.Add(OnPurchaseButtonClicked);
        closeButton.onClick.Add(OnCloseButtonClicked);
    }

    public void Open(DataArtifactSellItem p_Item)
    {
        Node.SetActive(true);
        dataArtifactSellItem = p_Item;
        if (p_Item.playerData.Get_SubPlayerData<SubPlayerData_Artifact>().Get_DataArtifact(p_Item.assetArtifact.ArtifactId) is { } own)
            currentArtifactInfo.Set(own);
        // A count of zero picks the free state, and anything else the priced one.
        AssetCountable price = p_Item.Get_PriceAsset(false)!;
        (price.Count == 0 ? freePriceState : nonFreePriceState).Apply();
        priceAssetGroup.Set(price);
    }

    public void OnPurchaseButtonClicked()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        // The purchase takes a position rather than the offer itself, so it is looked up at the
        // click, in the list as it is then.
        int index = player.Get_SubPlayerData<SubPlayerData_SearchArtifact>().SellItem_List.IndexOf(dataArtifactSellItem!);
        ActionItem_SearchArtifact_Purchase action = ActionItem_SearchArtifact_Purchase.Run(player, JTimer.Get_UTCNow(), index);
        switch (action.actionResultType)
        {
            case ActionResultType.Success:
                CompGUITab_ArtifactSearch.Pop_Bought();
                Node.SetActive(false);
                break;
            // A failure that names a missing asset leads to the asset popup, and one without it is
            // told as already bought. Both leave this popup open.
            case ActionResultType.Fail when action.notEnoughAsset is { } missing: CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing); break;
            case ActionResultType.Fail: Refusal.Pop(Str_FailMsg_BuyAlready); break;
        }
    }

    public void OnCloseButtonClicked() => Node.SetActive(false);
}
