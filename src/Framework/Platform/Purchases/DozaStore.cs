/*
 * Fits the callbacks of IAPV4 to the answers that JDozaIAP expects of a store. Lists come back as
 * null on failure, a purchase as a receipt or a failure type, and closing as a plain yes or no.
 * Verify alone goes to the game server, through a JWWW request.
 */
namespace ROzuredura;

/// <summary>The stores that the platform knows.</summary>
public sealed class DozaStore : IPurchaseStore
{
    public void Get_Products(Action<List<StoreProduct>?> p_Done) => IAPV4.getProductInfo((result, products, _) =>
        p_Done(result.isSuccess() ? products.ConvertAll(static it => new StoreProduct(it.marketPid, it.displayPrice, it.currency)) : null));

    /// <summary>Who may not pay may still look around.</summary>
    public void Restore(Action<List<(string, string)>?> p_Done) => IAPV4.restore((result, receipts) =>
    {
        // Null makes JDozaIAP ask again and at last give up, so restricted payments answer with an
        // empty list instead, and the start can finish.
        if (result.isSuccess()) p_Done(receipts.ConvertAll(static receipt => (receipt.product.marketPid, receipt.bypassInfo)));
        else if (result.code != ResultAPI.Code.IAPV4RestrictPayments) p_Done(null);
        else
        {
            RulesLog.Warning("결제 기능이 막혀있습니다.");
            p_Done([]);
        }
    });

    /// <summary>
    /// The failure type is worked out even on success, where it falls to Unknown; the caller looks
    /// at it only when the receipt is null. A store error is reported like a cancelled payment.
    /// </summary>
    public void Purchase(string p_ProductId, Action<string?, PurchaseFailResultType> p_Done) => IAPV4.purchase(p_ProductId, null, (result, receipt) =>
        p_Done(result.isSuccess() ? receipt?.bypassInfo : null, result.code switch
        {
            ResultAPI.Code.IAPV4CancelPayment or ResultAPI.Code.IAPV4AppStoreError => PurchaseFailResultType.Fail_IAPSystem_UserCancelled,
            ResultAPI.Code.IAPV4RestrictPayments => PurchaseFailResultType.Fail_Doza_IAPV4RestrictPayments,
            _ => PurchaseFailResultType.Fail_IAPSystem_Unknown,
        }));

    /// <summary>
    /// An answer without a shop action gives an empty list of goods, not null.
    /// </summary>
    public void Verify(JDozaIAP.PurchasedDozaProduct p_Pending, Action<PurchaseVerdict> p_Done) => new JWWW.RequestExecutor_PurchaseDoza(
        new() { definitionId = p_Pending.definitionId, productId = p_Pending.productId, bypassInfo = p_Pending.receipt },
        answer => p_Done(new(
            answer.success, answer.purchaseFailResultType, answer.definitionId, answer.productId, answer.serverActionItem_Shop_Buy?.sellAssets ?? [])));

    public void Finish(string p_ProductId, Action<bool> p_Done) => IAPV4.transactionFinish(p_ProductId, (result, _) => p_Done(result.isSuccess()));
}
