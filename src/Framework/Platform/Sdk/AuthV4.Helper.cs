/*
 * Sends account, leaderboard and achievement requests to the platform and brings the replies back
 * to their listeners. The two Call overloads build most requests, with or without a provider, and
 * pass them to DOZAOrbelPlugin.callNative. Where a listener went along, its answer arrives later
 * through executeEngine, with the result and the player read from the reply. Score and achievement
 * calls take no listener, and getIDPList reads the immediate reply.
 */
namespace ROzuredura;

public static partial class AuthV4
{
    /// <summary>The same in single steps, each of which tells who is signed in after it.</summary>
    public static class Helper
    {
        /// <summary>
        /// The name under which requests are sent. It differs from the name of the class, so nameof
        /// would not give it.
        /// </summary>
        private const string Class = "AuthV4Helper";

        public delegate void onAuthV4Helper(ResultAPI p_Result, PlayerInfo? p_PlayerInfo);

        public static void syncAccount(ProviderType p_ProviderType, onAuthV4Helper p_Listener) => Call("syncAccount", p_ProviderType, p_Listener);

        public static void signIn(onAuthV4Helper p_Listener) => Call("signIn", p_Listener);

        public static void signOut(onAuthV4Helper p_Listener) => Call("signOut", p_Listener);

        public static void connect(ProviderType p_ProviderType, onAuthV4Helper p_Listener) => Call("connect", p_ProviderType, p_Listener);

        public static void disconnect(ProviderType p_ProviderType, onAuthV4Helper p_Listener) => Call("disconnect", p_ProviderType, p_Listener);

        public static void showLeaderboard(onAuthV4Helper p_Listener) => Call("showLeaderboard", p_Listener);

        public static void showAchievements(onAuthV4Helper p_Listener) => Call("showAchievements", p_Listener);

        public static void showConflict(onAuthV4Helper p_Listener) => Call("showConflict", p_Listener);

        /// <summary>
        /// Unlike the overload without details, this sends both sides of the conflict's data
        /// nested: playerData holds player_id and game_data, and game_data holds the pairs of the
        /// view one by one. The request is built first and kept, so that it can be logged before it
        /// is sent.
        /// </summary>
        public static void showConflict(ConflictSingleViewInfo p_ViewInfo, onAuthV4Helper p_Listener)
        {
            var gameData = new DozaRequest();
            foreach ((string key, string value) in p_ViewInfo.playerData) gameData.Add(key, value);
            DozaRequest request = DOZAOrbelPlugin.createParam(Class, "showConflict", p_Listener)
                .Add("playerData", new DozaRequest().Add("player_id", p_ViewInfo.playerId).Add("game_data", gameData));
            RulesLog.Info($"{request}");
            DOZAOrbelPlugin.callNative(request);
        }

        public static void switchAccount(onAuthV4Helper p_Listener) => Call("switchAccount", p_Listener);

        public static void resolveConflict(onAuthV4Helper p_Listener) => Call("resolveConflict", p_Listener);

        /// <summary>
        /// Needs no listener: the names stand in the reply that Call returns, and each is turned
        /// into a provider.
        /// </summary>
        public static List<ProviderType> getIDPList() => [.. Call("getIDPList").Texts("idpList").Select(getProviderType)];

        public static void showGameCenterLoginCancelDialog() => Call("showGameCenterLoginCancelDialog");

        /// <summary>
        /// Builds its request by hand, for Call has no room for further arguments.
        /// </summary>
        public static void leaderboardsSubmitScore(string p_LeaderboardId, long p_Score) =>
            DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(Class, "leaderboardsSubmitScore")
                .Add("leaderboardId", p_LeaderboardId).Add("score", p_Score));

        public static void achievementsReveal(string p_AchievmentId) => DOZAOrbelPlugin.callNative(Achievement("achievementsReveal", p_AchievmentId));

        public static void achievementsUnlock(string p_AchievmentId) => DOZAOrbelPlugin.callNative(Achievement("achievementsUnlock", p_AchievmentId));

        public static void achievementsIncrement(string p_AchievmentId, int p_Value) =>
            DOZAOrbelPlugin.callNative(Achievement("achievementsIncrement", p_AchievmentId).Add("value", p_Value));

        internal static void executeEngine(DozaReply p_Reply)
        {
            if (!DOZAOrbelPlugin.Open_Reply(p_Reply, out string method, out Delegate listener, out ResultAPI result)) return;
            // Each method above that takes a listener must be named here. One that is added
            // without its name would send its request, but its listener would not be called. All
            // of them share one delegate type, so one cast serves.
            if (method is "syncAccount" or "signIn" or "signOut" or "connect" or "disconnect"
                or "showLeaderboard" or "showAchievements" or "showConflict" or "switchAccount" or "resolveConflict")
                ((onAuthV4Helper)listener)(result, Read_Player(p_Reply, "playerInfo"));
        }

        /// <summary>
        /// Shared by the three achievement calls; it returns the unsent request so that
        /// achievementsIncrement can add its value. The key is text in the request and does not
        /// follow a rename of the parameter.
        /// </summary>
        private static DozaRequest Achievement(string p_Method, string p_AchievmentId) =>
            DOZAOrbelPlugin.createParam(Class, p_Method).Add("achievmentId", p_AchievmentId);

        /// <summary>
        /// The reply is returned for getIDPList; calls with a listener drop it and wait for
        /// executeEngine. Without a listener, null is passed on.
        /// </summary>
        private static DozaReply Call(string p_Method, Delegate? p_Listener = null) =>
            DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(Class, p_Method, p_Listener));

        /// <summary>
        /// Adds the provider under the key that AuthV4 shares, so syncAccount, connect and
        /// disconnect name it alike.
        /// </summary>
        private static void Call(string p_Method, ProviderType p_ProviderType, Delegate p_Listener) =>
            DOZAOrbelPlugin.callNative(DOZAOrbelPlugin.createParam(Class, p_Method, p_Listener).Add(ProviderTypeKey, p_ProviderType));
    }
}
