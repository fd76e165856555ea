/*
 * Sends leaderboard and achievement requests to the native side and brings the answers back. Each
 * public method builds a request with its own name and listener through Request and hands it to
 * callNative. The reply later enters executeEngine, which switches on that same name and casts the
 * listener to the type the public method accepted. A method name, its delegate type and its case
 * therefore have to change together.
 */
namespace ROzuredura;

/// <summary>The game centre of the other store.</summary>
public static class ProviderApple
{
    /// <summary>
    /// Five of these six delegates have the same parameters, yet they are distinct types to the
    /// runtime: a cast from one to another throws.
    /// </summary>
    public delegate void onReportLeaderboard(ResultAPI p_Result);

    public delegate void onShowLeaderboard(ResultAPI p_Result);

    public delegate void onLoadAchievements(ResultAPI p_Result, List<Achievement> p_AchievementList);

    public delegate void onReportAchievement(ResultAPI p_Result);

    public delegate void onShowAchievement(ResultAPI p_Result);

    public delegate void onResetAchievements(ResultAPI p_Result);

    /// <summary>
    /// The score travels as text, so the caller decides its format.
    /// </summary>
    public static void reportScore(string p_Score, string p_LeaderboardIdentifier, onReportLeaderboard p_Listener) => DOZAOrbelPlugin.callNative(
        Request("reportScore", p_Listener).Add("score", p_Score).Add("leaderboardIdentifier", p_LeaderboardIdentifier));

    public static void showLeaderboard(onShowLeaderboard p_Listener) => DOZAOrbelPlugin.callNative(Request("showLeaderboard", p_Listener));

    public static void loadAchievements(onLoadAchievements p_Listener) => DOZAOrbelPlugin.callNative(Request("loadAchievements", p_Listener));

    /// <summary>
    /// The percentage is text as well and is sent as given, without a range check.
    /// </summary>
    public static void reportAchievement(
        string p_Percent, bool p_ShowsCompletionBanner, string p_AchievementIdentifier, onReportAchievement p_Listener) =>
        DOZAOrbelPlugin.callNative(Request("reportAchievement", p_Listener)
            .Add("percent", p_Percent).Add("showsCompletionBanner", p_ShowsCompletionBanner).Add("achievementIdentifier", p_AchievementIdentifier));

    public static void showAchievements(onShowAchievement p_Listener) => DOZAOrbelPlugin.callNative(Request("showAchievements", p_Listener));

    public static void resetAchievements(onResetAchievements p_Listener) => DOZAOrbelPlugin.callNative(Request("resetAchievements", p_Listener));

    internal static void executeEngine(DozaReply p_Reply)
    {
        if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
        switch (method)
        {
            case "reportScore": ((onReportLeaderboard)listener)(result); break;
            case "showLeaderboard": ((onShowLeaderboard)listener)(result); break;
            // The one answer with a payload: each element of achievementList becomes an
            // Achievement, in the order received.
            case "loadAchievements":
                ((onLoadAchievements)listener)(result, [.. p_Reply.Elements("achievementList").Select(static record => new Achievement(record))]);
                break;
            case "reportAchievement": ((onReportAchievement)listener)(result); break;
            case "showAchievements": ((onShowAchievement)listener)(result); break;
            case "resetAchievements": ((onResetAchievements)listener)(result); break;
        }
    }

    /// <summary>
    /// The class name goes along with each request, so renaming the class also changes what the
    /// native side is asked for.
    /// </summary>
    private static DozaRequest Request(string p_Method, Delegate p_Listener) => DOZAOrbelPlugin.createParam(nameof(ProviderApple), p_Method, p_Listener);

    public sealed class Achievement(DozaReply p_Record)
    {
        public string identifier = p_Record.Text("identifier"), percent = p_Record.Text("percent");
        public bool completed = p_Record.Bool("completed");

        /// <summary>
        /// Ends with a line break, so that a printed list shows one achievement a line.
        /// </summary>
        public override string ToString() => $"Achievement {{ identifier = {identifier}, percent = {percent}, completed = {completed} }}\n";
    }
}
