namespace ROzuredura;

/// <summary>The older way, past the platform: the game asks the device's own store.</summary>
public sealed class JOrbelIAP_Old : IPurchaseStore
{
    private readonly LocalStore _store = new();

    public void Get_Products(Action<List<StoreProduct>?> p_Done) => p_Done(LocalStore.Products);

    public void Restore(Action<List<(string, string)>?> p_Done) =>
        p_Done([.. _store.OpenPurchases.Select(static receipt => (receipt.ProductId, $"{receipt}"))]);

    public void Purchase(string p_ProductId, Action<string?, PurchaseFailResultType> p_Done) =>
        p_Done(_store.Sell(p_ProductId)?.ToString(), PurchaseFailResultType.Fail_IAPSystem_ProductUnavailable);

    public void Verify(JDozaIAP.PurchasedDozaProduct p_Pending, Action<PurchaseVerdict> p_Done) => new JWWW.RequestExecutor_Purchase(
        new() { definitionId = p_Pending.definitionId, storeId = p_Pending.productId, receipt = p_Pending.receipt },
        answer => p_Done(new(
            answer.success, answer.purchaseFailResultType, answer.definitionId, answer.storeId, answer.serverActionItem_Shop_Buy?.sellAssets ?? [])));

    public void Finish(string p_ProductId, Action<bool> p_Done)
    {
        _store.Close(p_ProductId);
        p_Done(true);
    }
}
