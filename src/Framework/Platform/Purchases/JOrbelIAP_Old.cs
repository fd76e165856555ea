/*
 * Sells through a LocalStore held by this object, and answers products, open purchases, sales and
 * closings before the call returns. Callers must therefore have their state ready beforehand. Only
 * Verify waits for the game server, unless the receipt is empty.
 */
namespace ROzuredura;

/// <summary>The older way, past the platform: the game asks the device's own store.</summary>
public sealed class JOrbelIAP_Old : IPurchaseStore
{
    private readonly LocalStore _store = new();

    public void Get_Products(Action<List<StoreProduct>?> p_Done) => p_Done(LocalStore.Products);

    /// <summary>
    /// A receipt is handed on as its own text, the same form that Purchase gives, so Verify can
    /// send either.
    /// </summary>
    public void Restore(Action<List<(string, string)>?> p_Done) =>
        p_Done([.. _store.OpenPurchases.Select(static receipt => (receipt.ProductId, $"{receipt}"))]);

    /// <summary>The store has no other way to tell developers what it lacks than the log. Its first line counts.</summary>
    public void Purchase(string p_ProductId, Action<string?, PurchaseFailResultType> p_Done)
    {
        LogKind? firstLine = null;
        // Listens only while Sell runs, so that lines logged before or after it are not taken for
        // the store's.
        Stage.Current.Log.Written += Listen;
        StoreReceipt? receipt = _store.Sell(p_ProductId);
        Stage.Current.Log.Written -= Listen;
        if (JKernel.DebugMode && firstLine is LogKind.Error or LogKind.Exception) JDozaIAP.Pop_InitFailure();
        // The failure type goes along even with a receipt; the caller reads it only when the
        // receipt is null.
        p_Done(receipt?.ToString(), PurchaseFailResultType.Fail_IAPSystem_ProductUnavailable);

        void Listen(LogKind p_Kind, string p_Text) => firstLine ??= p_Kind;
    }

    public void Verify(JDozaIAP.PurchasedDozaProduct p_Pending, Action<PurchaseVerdict> p_Done)
    {
        // Answered here without asking the server. The verdict carries the ids, so JDozaIAP can
        // still find the entry and report the failure.
        if (p_Pending.receipt == "")
        {
            RulesLog.Error("구매 영수증이 없는 요청입니다.");
            p_Done(new(false, PurchaseFailResultType.Fail_JOrbelIAP_NoReceipt, p_Pending.definitionId, p_Pending.productId, []));
            return;
        }
        _ = new JWWW.RequestExecutor_Purchase(
            new() { definitionId = p_Pending.definitionId, storeId = p_Pending.productId, receipt = p_Pending.receipt },
            answer => p_Done(new(
                answer.success, answer.purchaseFailResultType, answer.definitionId, answer.storeId, answer.serverActionItem_Shop_Buy?.sellAssets ?? [])));
    }

    public void Finish(string p_ProductId, Action<bool> p_Done)
    {
        _store.Close(p_ProductId);
        p_Done(true);
    }
}
