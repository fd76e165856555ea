namespace ROzuredura;

/// <summary>The platform's older way to the stores, with products and shops of its own. This game sells by <see cref="IAPV4"/>.</summary>
public static partial class IAP
{
    public enum IAPType { APPLE_APPSTORE = 1, GOOGLE_PLAYSTORE, DOZA_PEXA, ONESTORE }

    public delegate void onIAPMarketInfo(ResultAPI p_Result, List<IAPType> p_IapTypeList);

    public delegate void onIAPShopInfo(ResultAPI p_Result, IAPShop? p_IapShop, int p_Balance);

    public delegate void onIAPPurchase(ResultAPI p_Result, IAPProduct? p_IapProduct, string p_IapTransactionId);

    public delegate void onIAPPurchaseReceipt(ResultAPI p_Result, IAPReceipt? p_IapReceipt);

    public delegate void onIAPRestore(ResultAPI p_Result, List<IAPProduct> p_ProductList, List<string> p_IapTransactionIdList);

    public delegate void onIAPRestoreReceipt(ResultAPI p_Result, List<IAPReceipt> p_ReceiptList);

    public delegate void onIAPBadgeInfo(ResultAPI p_Result, IAPBadge? p_IapBadge);

    public delegate void onIAPBalanceInfo(ResultAPI p_Result, int p_Balance);

    public delegate void onIAPCheckPromotePurchase(ResultAPI p_Result, string p_GamePid);

    public static void initialize(onIAPMarketInfo p_Listener) => Call("initialize", p_Listener);

    public static void getShopInfo(string p_LocationCode, onIAPShopInfo p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("getShopInfo", p_Listener).Add("locationCode", p_LocationCode));

    public static void purchase(string p_GamePid, onIAPPurchase p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("purchase", p_Listener).Add("pid", p_GamePid));

    public static void purchase(string p_GamePid, string? p_AdditionalInfo, onIAPPurchaseReceipt p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("purchaseReceipt", p_Listener).Add("pid", p_GamePid).Add("additionalInfo", p_AdditionalInfo));

    public static void restore(onIAPRestore p_Listener) => Call("restore", p_Listener);

    public static void restore(onIAPRestoreReceipt p_Listener) => Call("restoreReceipt", p_Listener);

    public static void getBadgeInfo(string p_LocationCode, onIAPBadgeInfo p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("getBadgeInfo", p_Listener).Add("locationCode", p_LocationCode));

    public static void showMarketSelection(onIAPMarketInfo p_Listener) => Call("showMarketSelection", p_Listener);

    public static void getBalanceInfo(onIAPBalanceInfo p_Listener) => Call("getBalanceInfo", p_Listener);

    public static void showCharge(onIAPBalanceInfo p_Listener) => Call("showCharge", p_Listener);

    public static void checkPromotePurchase(onIAPCheckPromotePurchase p_Listener) => Call("checkPromotePurchase", p_Listener);

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            case "initialize" or "showMarketSelection":
                IEnumerable<IAPType> types = Enum.GetValues<IAPType>();
                ((onIAPMarketInfo)listener)(
                    result, [.. p_Reply.Texts("iapTypeList").SelectMany(name => types.Where(type => $"{type}" == name))]);
                break;
            case "getShopInfo":
                ((onIAPShopInfo)listener)(result, Read(p_Reply, "iapShop", static shop => new IAPShop(shop)), p_Reply.Int("balance"));
                break;
            case "purchase":
                ((onIAPPurchase)listener)(result, Read(p_Reply, "iapProduct", static it => new IAPProduct(it)), p_Reply.Text("iapTransactionId"));
                break;
            case "purchaseReceipt":
                ((onIAPPurchaseReceipt)listener)(result, Read(p_Reply, "iapReceipt", static receipt => new IAPReceipt(receipt)));
                break;
            case "restore":
                List<IAPProduct> products = [.. p_Reply.Elements("productList").Select(static it => new IAPProduct(it))];
                ((onIAPRestore)listener)(result, products, [.. p_Reply.Texts("iapTransactionIdList")]);
                break;
            case "restoreReceipt":
                ((onIAPRestoreReceipt)listener)(result, [.. p_Reply.Elements("receiptList").Select(static receipt => new IAPReceipt(receipt))]);
                break;
            case "getBadgeInfo":
                ((onIAPBadgeInfo)listener)(result, Read(p_Reply, "iapBadge", static badge => new IAPBadge(badge)));
                break;
            case "getBalanceInfo" or "showCharge":
                ((onIAPBalanceInfo)listener)(result, p_Reply.Int("balance"));
                break;
            case "checkPromotePurchase":
                ((onIAPCheckPromotePurchase)listener)(result, p_Reply.Text("gamePid"));
                break;
        }
    }

    private static T? Read<T>(DozaReply p_Reply, string p_Key, Func<DozaReply, T> p_Create) where T : class =>
        p_Reply.Record(p_Key) is { IsEmpty: false } record ? p_Create(record) : null;

    private static void Call(string p_Method, Delegate p_Listener) => DOZAOrbelPlugin.callNative(Request(p_Method, p_Listener));

    private static DozaRequest Request(string p_Method, Delegate p_Listener) => DOZAOrbelPlugin.createParam(nameof(IAP), p_Method, p_Listener);
}
