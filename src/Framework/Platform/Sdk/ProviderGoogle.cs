/*
 * Talks to the store's achievements, leaderboards and player identity through the native side.
 * Calls that change something, such as unlocking or submitting a score, are sent without a
 * listener, and executeEngine has no case for them. The calls that show a screen or ask for the
 * player's id carry a listener, which executeEngine finds again and casts by method name.
 */
using System.Buffers.Text;
using System.Text;

namespace ROzuredura;

/// <summary>The game services of the store.</summary>
public static class ProviderGoogle
{
    public delegate void onGooglePlayerIdResult(ResultAPI p_Result, string p_GooglePlayerId, string p_AuthCode);

    public delegate void onAchievementsResult(ResultAPI p_Result);

    public delegate void onLeaderboardsResult(ResultAPI p_Result);

    /// <summary>
    /// The key's spelling, achievmentId, is part of the message to the native side; correcting it
    /// here alone would change the request.
    /// </summary>
    public static void achievementsReveal(string p_AchievmentId) =>
        DOZAOrbelPlugin.callNative(Request("achievementsReveal").Add("achievmentId", p_AchievmentId));

    public static void achievementsUnlock(string p_AchievmentId) =>
        DOZAOrbelPlugin.callNative(Request("achievementsUnlock").Add("achievmentId", p_AchievmentId));

    /// <summary>
    /// Uses a key of its own, incrementalAchievmentId, unlike reveal and unlock. The value is sent
    /// without a check.
    /// </summary>
    public static void achievementsIncrement(string p_IncrementalAchievmentId, int p_Value) => DOZAOrbelPlugin.callNative(
        Request("achievementsIncrement").Add("incrementalAchievmentId", p_IncrementalAchievmentId).Add("value", p_Value));

    public static void showAchievements(onAchievementsResult p_Listener) => DOZAOrbelPlugin.callNative(Request("showAchievements", p_Listener));

    public static void leaderboardsSubmitScore(string p_LeaderboardId, long p_Score) =>
        DOZAOrbelPlugin.callNative(Request("leaderboardsSubmitScore").Add("leaderboardId", p_LeaderboardId).Add("score", p_Score));

    public static void showLeaderboards(onLeaderboardsResult p_Listener) => DOZAOrbelPlugin.callNative(Request("showLeaderboards", p_Listener));

    public static void getGooglePlayerId(onGooglePlayerIdResult p_Listener) => DOZAOrbelPlugin.callNative(Request("getGooglePlayerId", p_Listener));

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            case "showAchievements": ((onAchievementsResult)listener)(result); break;
            case "showLeaderboards": ((onLeaderboardsResult)listener)(result); break;
            // Both texts arrive in Base64 and are decoded before the listener sees them. One that
            // is not valid Base64 becomes an empty string rather than an exception, so the
            // listener is still called and should look at the result as well as the texts.
            case "getGooglePlayerId":
                ((onGooglePlayerIdResult)listener)(result, getBase64decode(p_Reply.Text("googlePlayerId")), getBase64decode(p_Reply.Text("authCode")));
                break;
        }
    }

    /// <summary>Empty for what is no such text.</summary>
    public static string getBase64decode(string p_Text) => Base64.IsValid(p_Text) ? Encoding.UTF8.GetString(Convert.FromBase64String(p_Text)) : "";

    /// <summary>
    /// The listener may be left out, which is how the calls that await no answer are made.
    /// </summary>
    private static DozaRequest Request(string p_Method, Delegate? p_Listener = null) =>
        DOZAOrbelPlugin.createParam(nameof(ProviderGoogle), p_Method, p_Listener);
}
