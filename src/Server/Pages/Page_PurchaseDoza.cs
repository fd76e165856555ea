/*
 * Decides how a shop item is paid for and lets ReceiptDesk hand it out. Items that cost no cash
 * are granted against their in-game cost, cash items against a receipt that arrives in bypassInfo.
 * Answer then turns a null failure into success.
 */
namespace ROzuredura.Server;

/// <summary>Sells what the platform's store has a receipt for, and anything else against its price.</summary>
internal sealed class Page_PurchaseDoza : Page<PurchaseDozaRequest, PurchaseDozaResponse>
{
    protected override PurchaseDozaResponse Answer(Session p_Session, PurchaseDozaRequest p_Request)
    {
        PurchaseFailResultType? failure = Sell(p_Session, p_Request, out ServerActionItem_Shop_Buy? purchase);
        return new()
        {
            success = failure == null, purchaseFailResultType = failure ?? default, definitionId = p_Request.definitionId,
            productId = p_Request.productId, serverActionItem_Shop_Buy = purchase,
        };
    }

    private static PurchaseFailResultType? Sell(Session p_Session, PurchaseDozaRequest p_Request, out ServerActionItem_Shop_Buy? o_Purchase)
    {
        o_Purchase = null;
        string id = p_Request.definitionId;
        // An id that is missing from the player's shop data ends here, before a price or a receipt
        // is looked at.
        if (p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItem_Dic.GetValueOrDefault(id) is not { } item)
            return PurchaseFailResultType.Fail_Server_ProductError;
        // Check_CanBuy comes first, so Grant runs only for a purchase that the rules allow. No
        // transaction is recorded for it.
        if (!item.UseCash)
            return ServerActionItem_Shop_Buy.Check_CanBuy(p_Session.PlayerData, p_Session.ActionTime, id) == ServerActionItem_Shop_Buy.FailType.Success
                ? ReceiptDesk.Grant(p_Session, id, "", true, out o_Purchase)
                : PurchaseFailResultType.Fail_Server_ProductError;
        // A cash item goes out without receipt or cost only if all three hold: empty bypassInfo,
        // an editor client and a developers' server. Otherwise Take checks the receipt.
        return p_Request.bypassInfo == "" && p_Session.Request.IsEditor && p_Session.World.Options.IsForDevelopers
            ? ReceiptDesk.Grant(p_Session, id, "", false, out o_Purchase)
            : ReceiptDesk.Take(p_Session, id, p_Request.productId, p_Request.bypassInfo, out o_Purchase);
    }
}
