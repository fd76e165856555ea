/*
 * Checks store receipts and runs the purchase on the player's data. Take validates the receipt and
 * the item, then asks the purchase store who has used the transaction; a new one goes through
 * Grant and is recorded. Page_PurchaseDoza also calls Grant directly for sales without a receipt.
 */
namespace ROzuredura.Server;

/// <summary>Hands out what a store has sold. Its receipt counts once; whoever shows it again hears that all is well, and gets nothing more.</summary>
internal static class ReceiptDesk
{
    /// <summary>Why not; none when the goods were handed out.</summary>
    public static PurchaseFailResultType? Take(
        Session p_Session, string p_ShopItemId, string p_ProductId, string p_Receipt, out ServerActionItem_Shop_Buy? o_Purchase)
    {
        o_Purchase = null;
        // The product id must equal the one asked for and end in a dot and the item id: for item
        // "gem1", "shop.gem1" passes and "shop.biggem1" does not.
        if (!StoreReceipt.TryRead(p_Receipt, out StoreReceipt? receipt)
            || receipt.ProductId != p_ProductId
            || !receipt.ProductId.EndsWith($".{p_ShopItemId}", StringComparison.Ordinal)) return PurchaseFailResultType.Fail_Server_ReceiptError;
        if (p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Shop>().DataShopItem_Dic.GetValueOrDefault(p_ShopItemId) is not { UseCash: true })
            return PurchaseFailResultType.Fail_Server_ProductError;

        PurchaseStore purchases = p_Session.World.Purchases;
        long owner = purchases.Get_Owner(receipt.TransactionId);
        // An owner of 0 stands for a transaction that nobody has used; account uids start above
        // 10000.
        if (owner == 0)
        {
            PurchaseFailResultType? failure = Grant(p_Session, p_ShopItemId, receipt.TransactionId, false, out o_Purchase);
            // Recorded only after a successful grant, so a failed one leaves the receipt usable
            // for another try.
            if (failure == null) purchases.Add(receipt.TransactionId, p_Session.Account.Uid, p_ShopItemId, p_Session.World.UtcNow);
            return failure;
        }
        // Only the account that got the goods hears success again.
        if (owner != p_Session.Account.Uid) return PurchaseFailResultType.Fail_Server_ReceiptError;
        // Built by hand instead of through Run, so the player's data stays as it is.
        o_Purchase = new() { shopItemId = p_ShopItemId, transactionId = receipt.TransactionId, sellAssets = [] };
        return null;
    }

    public static PurchaseFailResultType? Grant(
        Session p_Session, string p_ShopItemId, string p_TransactionId, bool p_UseCost, out ServerActionItem_Shop_Buy? o_Purchase)
    {
        // A failed action is dropped again below, so callers get a purchase only together with a
        // null failure.
        o_Purchase = ServerActionItem_Shop_Buy.Run(p_Session.PlayerData, p_Session.ActionTime, p_ShopItemId, p_TransactionId, p_UseCost);
        if (o_Purchase.actionResultType == ActionResultType.Success) return null;
        o_Purchase = null;
        return PurchaseFailResultType.Fail_Server_ProductError;
    }
}
