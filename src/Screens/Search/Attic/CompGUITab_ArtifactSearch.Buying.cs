/*
 * Handles the buying in the attic. A single offer goes through its confirm popup, while the whole
 * table is priced, confirmed in a message window and bought by Action_PurchaseAll. Both ways end
 * in Pop_Bought when they succeed.
 */
using System.Globalization;

namespace ROzuredura;

public sealed partial class CompGUITab_ArtifactSearch
{
    /// <summary>
    /// The deliver holds the offer that Refresh_SellItemGroup set on the card as an object.
    /// </summary>
    public void OnPurchaseButtonClicked(CompGUIDeliver p_Deliver) => popConfirmPurchase.Open(p_Deliver.Get_Object<DataArtifactSellItem>()!);

    public void OnSellItemButtonClicked(CompGUIDeliver p_Deliver) =>
        popArtifactInfo.Open(p_Deliver.Get_Object<DataArtifactSellItem>()!.assetArtifact.ArtifactId);

    public void OnPurchaseAllButtonClicked()
    {
        // Nothing left to buy or no total price leads to the refusal; past this point price is not
        // null and can be shown in the window.
        if (!Search.IsExistEnablePurchaseSellItem() || Search.Get_PurchaseAllPriceAsset() is not { } price)
        {
            Refusal.Pop(Str_UI_Search_ArtifactAlreadyAllBuy);
            return;
        }
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_Search_ArtifactAllBuyConfirmPopTitle), JTableManager.Get_String(Str_UI_Search_ArtifactAllBuyConfirmPopDesc),
            JTableManager.Get_String(Str_Word_Confirm), Action_PurchaseAll, JTableManager.Get_String(Str_Word_Cancel),
            p_SubIcon: ResourceManager.GetSprite_AssetIcon(price.assetId), p_SubText: price.Count.ToString(CultureInfo.InvariantCulture));
    }

    public void Action_PurchaseAll()
    {
        // This runs after the player confirms, and the action's own result counts: the earlier
        // check just decided whether to ask.
        ActionItem_SearchArtifact_PurchaseAll action = ActionItem_SearchArtifact_PurchaseAll.Run(Player, JTimer.Get_UTCNow());
        switch (action.actionResultType)
        {
            case ActionResultType.Success:
                Pop_Bought();
                Refresh_PurchaseAllCost();
                break;
            case ActionResultType.Fail when action.notEnoughAsset is { } missing: CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing); break;
            case ActionResultType.Fail: Refusal.Pop(Str_UI_Search_ArtifactAlreadyAllBuy); break;
        }
    }

    internal static void Pop_Bought() => JPop.PopMessageRise(
        JTableManager.Get_String(Str_UI_Search_ArtifactBuyCompleteMsg), JTableManager.Get_String(Str_UI_Search_ArtifactBuyCompleteMsgTitle),
        JPopMessage.SizeType.TwoLine, JPopMessage.BgType.Success);
}
