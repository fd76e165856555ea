namespace ROzuredura;

public static partial class IAPV4
{
    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            case "marketConnect" or "showMarketSelection":
                ((onIAPV4MarketInfo)listener)(result, [.. p_Reply.Texts("iapV4TypeList").Select(getIAPV4Type)]);
                break;
            case "getProductInfo":
                List<IAPV4Product> products = [.. p_Reply.Elements("iapV4ProductList").Select(static product => new IAPV4Product(product))];
                ((onIAPV4ProductInfo)listener)(result, products, p_Reply.Int("balance"));
                break;
            case "purchase":
                ((onIAPV4Purchase)listener)(result, IAPV4ReceiptJsonTo4Receipt(p_Reply.Record("iapV4Receipt")));
                break;
            case "restore":
                // The platform writes this key, and only this one, with a small v.
                IEnumerable<IAPV4Receipt?> receipts = p_Reply.Elements("iapv4ReceiptList").Select(IAPV4ReceiptJsonTo4Receipt);
                ((onIAPV4Restore)listener)(result, [.. receipts.OfType<IAPV4Receipt>()]);
                break;
            case "transactionFinish":
                ((onIAPV4TransacionFinish)listener)(result, p_Reply.Text("marketPid"));
                break;
            case "transactionMultiFinish":
                List<ResultAPI> results = [.. p_Reply.Elements("resultList").Select(static one => new ResultAPI(one))];
                ((onIAPV4TransacionMultiFinish)listener)(results, [.. p_Reply.Texts("marketPidList")]);
                break;
            case "getBalanceInfo" or "showCharge":
                ((onIAPV4Balance)listener)(result, p_Reply.Int("balance"));
                break;
            case "checkPromotePurchase":
                ((onIAPV4CheckPromotePurchase)listener)(result, p_Reply.Text("marketPid"));
                break;
        }
    }

    /// <summary>Each store has a receipt of its own kind.</summary>
    public static IAPV4Receipt? IAPV4ReceiptJsonTo4Receipt(DozaReply p_Record) => !p_Record.Exists ? null : getIAPV4Type(p_Record.Text("type")) switch
    {
        IAPV4Type.APPLE_APPSTORE => new IAPV4ReceiptApple(p_Record),
        IAPV4Type.DOZA_PEXA => new IAPV4ReceiptPexa(p_Record),
        IAPV4Type.ONESTORE => new IAPV4ReceiptOneStoreV5(p_Record),
        _ => new IAPV4ReceiptGoogle(p_Record),
    };
}
