namespace ROzuredura;

/// <summary>The platform's way to the stores. Each operation is answered once.</summary>
public static partial class IAPV4
{
    public enum IAPV4Type { APPLE_APPSTORE = 1, GOOGLE_PLAYSTORE, DOZA_PEXA, ONESTORE }

    public delegate void onIAPV4MarketInfo(ResultAPI p_Result, List<IAPV4Type> p_Iapv4TypeList);

    public delegate void onIAPV4ProductInfo(ResultAPI p_Result, List<IAPV4Product> p_Iapv4ProductList, int p_Balance);

    public delegate void onIAPV4Purchase(ResultAPI p_Result, IAPV4Receipt? p_Iapv4Receipt);

    public delegate void onIAPV4Restore(ResultAPI p_Result, List<IAPV4Receipt> p_Iapv4ReceiptList);

    public delegate void onIAPV4TransacionFinish(ResultAPI p_Result, string p_MarketPid);

    public delegate void onIAPV4TransacionMultiFinish(List<ResultAPI> p_ResultList, List<string> p_MarketPidList);

    public delegate void onIAPV4Balance(ResultAPI p_Result, int p_Balance);

    public delegate void onIAPV4CheckPromotePurchase(ResultAPI p_Result, string p_MarketPid);

    public static void marketConnect(onIAPV4MarketInfo p_Listener) => Call("marketConnect", p_Listener);

    public static void getProductInfo(onIAPV4ProductInfo p_Listener) => Call("getProductInfo", p_Listener);

    public static void purchase(string p_MarketPid, string? p_AdditionalInfo, onIAPV4Purchase p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("purchase", p_Listener).Add("marketPid", p_MarketPid).Add("additionalInfo", p_AdditionalInfo));

    /// <summary>What was paid and not finished.</summary>
    public static void restore(onIAPV4Restore p_Listener) => Call("restore", p_Listener);

    /// <summary>Tells the store that the goods have arrived.</summary>
    public static void transactionFinish(string p_MarketPid, onIAPV4TransacionFinish p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("transactionFinish", p_Listener).Add("marketPid", p_MarketPid));

    public static void transactionMultiFinish(IEnumerable<string>? p_MarketPidList, onIAPV4TransacionMultiFinish p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("transactionMultiFinish", p_Listener).Add("marketPidList", p_MarketPidList ?? []));

    public static void showMarketSelection(onIAPV4MarketInfo p_Listener) => Call("showMarketSelection", p_Listener);

    public static void getBalanceInfo(onIAPV4Balance p_Listener) => Call("getBalanceInfo", p_Listener);

    public static void showCharge(onIAPV4Balance p_Listener) => Call("showCharge", p_Listener);

    public static void checkPromotePurchase(onIAPV4CheckPromotePurchase p_Listener) => Call("checkPromotePurchase", p_Listener);

    public static IAPV4Type getIAPV4Type(string p_Name) =>
        Enum.GetValues<IAPV4Type>().Cast<IAPV4Type?>().FirstOrDefault(type => $"{type}" == p_Name) ?? IAPV4Type.GOOGLE_PLAYSTORE;

    private static void Call(string p_Method, Delegate p_Listener) => DOZAOrbelPlugin.callNative(Request(p_Method, p_Listener));

    private static DozaRequest Request(string p_Method, Delegate p_Listener) => DOZAOrbelPlugin.createParam(nameof(IAPV4), p_Method, p_Listener);
}
