/*
 * Asks the platform for the player's push consents, changes them, and registers or cancels
 * messages shown by the device. Requests go out through Request and callNative; replies come back
 * to executeEngine, which rebuilds the matching data object and calls the listener. A getter and
 * its setter share one delegate type and one reply key, so one case serves both.
 */
namespace ROzuredura;

/// <summary>What the player lets the platform send him, and what the game asks it to say later.</summary>
public static partial class Push
{
    public delegate void onRemotePush(ResultAPI p_Result, RemotePush p_RemotePush);

    public delegate void onLocalPush(ResultAPI p_Result, LocalPush p_LocalPush);

    public delegate void onPushSetting(ResultAPI p_Result, PushSetting p_PushSetting);

    /// <summary>
    /// Gives back what callNative returns at once, besides naming a listener for the reply that
    /// executeEngine handles.
    /// </summary>
    public static DozaReply getRemotePush(onRemotePush p_Listener) => DOZAOrbelPlugin.callNative(Request("getRemotePush", p_Listener));

    public static DozaReply setRemotePush(RemotePush p_RemotePush, onRemotePush p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("setRemotePush", p_Listener).Add("remotePush", p_RemotePush.Write()));

    public static void registerLocalPush(LocalPush p_LocalPush, onLocalPush p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("registerLocalPush", p_Listener).Add("localPush", p_LocalPush.Write()));

    /// <summary>
    /// Sends only the number the message was registered with, and no listener.
    /// </summary>
    public static void unregisterLocalPush(int p_NoticeId) => DOZAOrbelPlugin.callNative(Request("unregisterLocalPush", null).Add("noticeID", p_NoticeId));

    public static void setForegroundPush(PushSetting p_PushSetting, onPushSetting p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("setForegroundPush", p_Listener).Add("pushSetting", p_PushSetting.Write()));

    public static void getForegroundPush(onPushSetting p_Listener) => DOZAOrbelPlugin.callNative(Request("getForegroundPush", p_Listener));

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            // The payload is built anew from the reply, so the listener gets another object than
            // the one that was passed to registerLocalPush.
            case "registerLocalPush" or "unregisterLocalPush": ((onLocalPush)listener)(result, new(p_Reply.Record("localPush"))); break;
            case "getRemotePush" or "setRemotePush": ((onRemotePush)listener)(result, new(p_Reply.Record("remotePush"))); break;
            case "setForegroundPush" or "getForegroundPush": ((onPushSetting)listener)(result, new(p_Reply.Record("pushSetting"))); break;
        }
    }

    /// <summary>
    /// The listener has no default here: a call without one must say null openly.
    /// </summary>
    private static DozaRequest Request(string p_Method, Delegate? p_Listener) => DOZAOrbelPlugin.createParam(nameof(Push), p_Method, p_Listener);
}
