namespace ROzuredura.Server;

/// <summary>Grants what was bought: with real money against a receipt of the store, with anything else against its price.</summary>
internal sealed class Page_PurchaseDoza : Page<PurchaseDozaRequest, PurchaseDozaResponse>
{
    protected override PurchaseDozaResponse Answer(Session p_Session, PurchaseDozaRequest p_Request)
    {
        var answer = new PurchaseDozaResponse { definitionId = p_Request.definitionId, productId = p_Request.productId };
        if (p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItem_Dic.GetValueOrDefault(p_Request.definitionId) is not { } item)
            return Refuse(answer, PurchaseFailResultType.Fail_Server_ProductError);
        return item.UseCash ? Sell_ForCash(p_Session, p_Request, answer) : Sell_ForAssets(p_Session, p_Request, answer);
    }

    private static PurchaseDozaResponse Sell_ForAssets(Session p_Session, PurchaseDozaRequest p_Request, PurchaseDozaResponse p_Answer)
    {
        if (ServerActionItem_Shop_Buy.Check_CanBuy(p_Session.PlayerData, p_Session.ActionTime, p_Request.definitionId) != ServerActionItem_Shop_Buy.FailType.Success)
            return Refuse(p_Answer, PurchaseFailResultType.Fail_Server_ProductError);
        return Grant(p_Session, p_Answer, "", true);
    }

    private static PurchaseDozaResponse Sell_ForCash(Session p_Session, PurchaseDozaRequest p_Request, PurchaseDozaResponse p_Answer)
    {
        if (p_Request.bypassInfo == "" && p_Session.Request.IsEditor && p_Session.World.Options.IsForDevelopers)
            return Grant(p_Session, p_Answer, "", false);
        if (!StoreReceipt.TryRead(p_Request.bypassInfo, out StoreReceipt? receipt)
            || receipt.ProductId != p_Request.productId
            || !receipt.ProductId.EndsWith($".{p_Request.definitionId}", StringComparison.Ordinal))
            return Refuse(p_Answer, PurchaseFailResultType.Fail_Server_ReceiptError);

        long owner = p_Session.World.Purchases.Get_Owner(receipt.TransactionId);
        if (owner == 0)
        {
            Grant(p_Session, p_Answer, receipt.TransactionId, false);
            if (p_Answer.success)
                p_Session.World.Purchases.Add(receipt.TransactionId, p_Session.Account.Uid, p_Request.definitionId, p_Session.World.UtcNow);
            return p_Answer;
        }
        if (owner != p_Session.Account.Uid) return Refuse(p_Answer, PurchaseFailResultType.Fail_Server_ReceiptError);
        // The store asks until somebody has heard the answer.
        p_Answer.success = true;
        p_Answer.serverActionItem_Shop_Buy = new() { shopItemId = p_Request.definitionId, transactionId = receipt.TransactionId, sellAssets = [] };
        return p_Answer;
    }

    private static PurchaseDozaResponse Grant(Session p_Session, PurchaseDozaResponse p_Answer, string p_TransactionId, bool p_UseCost)
    {
        var purchase = ServerActionItem_Shop_Buy.Run(p_Session.PlayerData, p_Session.ActionTime, p_Answer.definitionId, p_TransactionId, p_UseCost);
        if (purchase.actionResultType != ActionResultType.Success) return Refuse(p_Answer, PurchaseFailResultType.Fail_Server_ProductError);
        p_Answer.success = true;
        p_Answer.serverActionItem_Shop_Buy = purchase;
        return p_Answer;
    }

    private static PurchaseDozaResponse Refuse(PurchaseDozaResponse p_Answer, PurchaseFailResultType p_Type)
    {
        p_Answer.purchaseFailResultType = p_Type;
        return p_Answer;
    }
}
