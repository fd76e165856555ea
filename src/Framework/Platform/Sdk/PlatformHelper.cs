/*
 * Passes the platform's answer about sharing to the waiting listener, once Open_Reply has unpacked
 * it.
 */
namespace ROzuredura;

/// <summary>Hears whether something was shared.</summary>
public static class PlatformHelper
{
    public delegate void onShare(ResultAPI p_Result);

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        // The cast demands that the listener was registered as onShare; another delegate type
        // throws even with the same parameters.
        if (method is "shareText" or "shareMedia" or "share") ((onShare)listener)(result);
    }
}
