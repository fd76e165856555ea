/*
 * Packs each call into a request that names this class and the method, adds the arguments under
 * fixed keys and hands it to DOZAOrbelPlugin.callNative. No listener goes along, so the methods
 * that return something read it from the immediate reply, under the method's own name.
 */
namespace ROzuredura;

/// <summary>Tells the platform what happened in the game.</summary>
public static class Analytics
{
    public enum TrackingType { PARTYTRACK, ADJUST, SINGULAR }

    public static bool sendAnalyticsLog(DozaRequest p_LogData) =>
        DOZAOrbelPlugin.callNative(Request("sendAnalyticsLog").Add("logData", p_LogData)).Bool("sendAnalyticsLog");

    public static void setEnableTracker(TrackingType p_TrackingType, bool p_IsEnable) =>
        DOZAOrbelPlugin.callNative(Request("setEnableTracker").Add("trackingType", p_TrackingType).Add("isEnable", p_IsEnable));

    public static void sendEvent(string p_EventName) => DOZAOrbelPlugin.callNative(Request("sendEvent").Add("eventName", p_EventName));

    public static void sendTutorialComplete() => DOZAOrbelPlugin.callNative(Request("sendTutorialComplete"));

    public static uint getRemainAnalyticsLogCount() =>
        (uint)DOZAOrbelPlugin.callNative(Request("getRemainAnalyticsLogCount")).Long("getRemainAnalyticsLogCount");

    public static void sendUserEntryFunnelsLogs(string p_FunnelTrack, string p_OptionTag) =>
        DOZAOrbelPlugin.callNative(Request("sendUserEntryFunnelsLogs").Add("funnelTrack", p_FunnelTrack).Add("optionTag", p_OptionTag));

    /// <summary>
    /// The class name follows a rename through nameof, but method names are plain text and must be
    /// kept in step by hand.
    /// </summary>
    private static DozaRequest Request(string p_Method) => DOZAOrbelPlugin.createParam(nameof(Analytics), p_Method);
}
