/*
 * Asks the native plugin to connect to the stores and turns its reply into a typed list for the
 * waiting listener.
 */
namespace ROzuredura;

/// <summary>The platform's way to the stores.</summary>
public static class IAPV4
{
    public enum IAPV4Type { APPLE_APPSTORE = 1, GOOGLE_PLAYSTORE, DOZA_PEXA, ONESTORE }

    public delegate void onIAPV4MarketInfo(ResultAPI p_Result, List<IAPV4Type> p_Iapv4TypeList);

    public static void marketConnect(onIAPV4MarketInfo p_Listener) =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(IAPV4), "marketConnect", p_Listener));

    /// <summary>
    /// The name must match a member exactly, including case. The cast to a nullable type makes a
    /// miss null instead of 0, which is no member, so an unknown name becomes GOOGLE_PLAYSTORE.
    /// </summary>
    public static IAPV4Type getIAPV4Type(string p_Name) =>
        Enum.GetValues<IAPV4Type>().Cast<IAPV4Type?>().FirstOrDefault(type => $"{type}" == p_Name) ?? IAPV4Type.GOOGLE_PLAYSTORE;

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        if (method == "marketConnect") ((onIAPV4MarketInfo)listener)(result, [.. p_Reply.Texts("iapV4TypeList").Select(getIAPV4Type)]);
    }
}
