namespace ROzuredura;

public sealed partial class LocalDozaPlugin
{
    private LocalStore _store = null!;

    /// <summary>False for what the store can't do.</summary>
    private bool Answer_Store(string p_Operation, DozaReply p_Request, DozaRequest o_Reply)
    {
        string productId = p_Request.Text("marketPid");
        switch (p_Operation)
        {
            case "IAPV4.getProductInfo":
                o_Reply.Add_Records("iapV4ProductList", LocalStore.Products.Select(static it =>
                    new DozaRequest().Add("marketPid", it.ProductId).Add("displayPrice", it.Price).Add("currency", it.Currency)));
                return true;
            case "IAPV4.restore":
                o_Reply.Add_Records("iapv4ReceiptList", _store.OpenPurchases.Select(Write));
                return true;
            case "IAPV4.purchase" when _store.Sell(productId) is { } receipt:
                o_Reply.Add("iapV4Receipt", Write(receipt));
                return true;
            case "IAPV4.transactionFinish":
                _store.Close(productId);
                o_Reply.Add("marketPid", productId);
                return true;
            default:
                return false;
        }
    }

    private static DozaRequest Write(StoreReceipt p_Receipt) =>
        new DozaRequest().Add("product", new DozaRequest().Add("marketPid", p_Receipt.ProductId)).Add("bypassInfo", $"{p_Receipt}");
}
