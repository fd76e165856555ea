/*
 * Asks for the ranking lists of campaign, deal boss, PVP and rookie PVP. Each class names its page
 * and takes its default options from Query_Option. On an answer they only write to the log,
 * through the shared Log_Rank, and store nothing on the client. The caller's p_Callback is typed
 * to the same response, so a screen that wants the list takes it there.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_GetCampaignRanker(
        GetCampaignRankerRequest? p_Request, Action<GetCampaignRankerResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetCampaignRankerRequest, GetCampaignRankerResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetCampaignRanker";

        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();

        /// <summary>
        /// Here only the player's own place is logged; the rankers themselves are left alone.
        /// </summary>
        protected override void OnResponse(JWWWItem p_Item, GetCampaignRankerResponse p_Response) =>
            Log_Rank(p_Response.myRankIndex, p_Response.totalUserCount);
    }

    public sealed class RequestExecutor_GetDealBossRanker(
        GetDealBossRankerRequest? p_Request, Action<GetDealBossRankerResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetDealBossRankerRequest, GetDealBossRankerResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetDealBossRanker";

        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();

        protected override void OnResponse(JWWWItem p_Item, GetDealBossRankerResponse p_Response) =>
            Log_Rank(p_Response.myRankIndex, p_Response.totalUserCount);
    }

    public sealed class RequestExecutor_GetRankingPVPRanker(
        GetRankingPVPRankerRequest? p_Request, Action<GetRankingPVPRankerResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetRankingPVPRankerRequest, GetRankingPVPRankerResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetRankingPVPRanker";

        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();

        /// <summary>
        /// The total is called myTotalUserCount in this answer, while the other three use
        /// totalUserCount. Mind this when copying one of these classes.
        /// </summary>
        protected override void OnResponse(JWWWItem p_Item, GetRankingPVPRankerResponse p_Response) =>
            Log_Rank(p_Response.myRankIndex, p_Response.myTotalUserCount);
    }

    /// <summary>Unlike the other lists this one lets the server answer with actions.</summary>
    public sealed class RequestExecutor_GetRankingPVPRookieRanker(
        GetRankingPVPRookieRankerRequest? p_Request,
        Action<GetRankingPVPRookieRankerResponse>? p_Callback, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetRankingPVPRookieRankerRequest, GetRankingPVPRookieRankerResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetRankingPVPRookieRanker";

        /// <summary>
        /// The extra pair goes in beside the usual query options. Dropping it would make this
        /// request like the three above.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option(OptionType.Request_ServerAction, true);

        protected override void OnResponse(JWWWItem p_Item, GetRankingPVPRookieRankerResponse p_Response)
        {
            Log_Rank(p_Response.myRankIndex, p_Response.totalUserCount);
            // The list must not be null here, since Count is read without a check. An empty one
            // logs a count of 0 and skips the loop.
            RulesLog.Info($"rankerXmlString_List.Count : {p_Response.rankerXmlString_List.Count}");
            // Logs the length of each entry rather than its XML, which keeps the log short. Two
            // entries give lines for [0] and [1].
            for (int i = 0; i < p_Response.rankerXmlString_List.Count; i++)
                RulesLog.Info($"rankerXmlString_List[{i}].Length : {p_Response.rankerXmlString_List[i].Length}");
        }
    }

    /// <summary>
    /// The index is written as it came, with nothing added: index 0 among 500 users reads "0/500".
    /// Both numbers are long, so smaller integer types widen by themselves.
    /// </summary>
    private static void Log_Rank(long p_MyRankIndex, long p_TotalUserCount) =>
        RulesLog.Info($"{JWWWLogPrefix} My Rank : {p_MyRankIndex}/{p_TotalUserCount}");
}
