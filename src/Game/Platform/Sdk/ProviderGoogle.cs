/*
 * Requests the player's store id and login code from the native plugin, then decodes the reply and
 * passes it to the listener.
 */
using System.Buffers.Text;
using System.Text;

namespace ROzuredura;

/// <summary>The game services of the store.</summary>
public static class ProviderGoogle
{
    public delegate void onGooglePlayerIdResult(ResultAPI p_Result, string p_GooglePlayerId, string p_AuthCode);

    public static void getGooglePlayerId(onGooglePlayerIdResult p_Listener) =>
        DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(nameof(ProviderGoogle), "getGooglePlayerId", p_Listener));

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        // Both texts arrive as Base64. One that fails the check becomes empty instead of throwing,
        // so the listener is still called and should look at the result as well as the texts.
        if (method == "getGooglePlayerId")
            ((onGooglePlayerIdResult)listener)(result, getBase64decode(p_Reply.Text("googlePlayerId")), getBase64decode(p_Reply.Text("authCode")));
    }

    /// <summary>Empty for what is no such text.</summary>
    public static string getBase64decode(string p_Text) => Base64.IsValid(p_Text) ? Encoding.UTF8.GetString(Convert.FromBase64String(p_Text)) : "";
}
