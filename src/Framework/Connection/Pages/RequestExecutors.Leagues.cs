/*
 * Ties the PVP league and hall of fame requests to their server pages. FinishRankingPVP keeps the
 * inherited default options, while the other five, which fetch decks or lists, take theirs from
 * Query_Option. No class here overrides OnBeforeRequest or OnResponse, so they add no check before
 * sending and store nothing themselves. What comes back is for the p_Callback of the caller.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_FinishRankingPVP(
        FinishRankingPVPRequest? p_Request = null,
        Action<FinishRankingPVPResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<FinishRankingPVPRequest, FinishRankingPVPResponse>(p_Request, p_Callback, p_Options)
    {
        /// <summary>
        /// Finishing a match is more than a look at data, so it is not marked with Query_Option as
        /// its neighbours are.
        /// </summary>
        protected override string ServerPageName => "FinishRankingPVP";
    }

    public sealed class RequestExecutor_GetFriendlyPVPDeck(
        GetFriendlyPVPDeckRequest? p_Request = null,
        Action<GetFriendlyPVPDeckResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetFriendlyPVPDeck";

        /// <summary>
        /// The property has no field behind it: Query_Option runs each time the options are read.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }

    public sealed class RequestExecutor_GetHallOfFame(
        GetHallOfFameRequest? p_Request = null, Action<GetHallOfFameResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetHallOfFameRequest, GetHallOfFameResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetHallOfFame";

        /// <summary>
        /// The hall of fame has a page and response type of its own for rookies, below. A change to
        /// the options of one does not reach the other.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }

    public sealed class RequestExecutor_GetHallOfFameRookie(
        GetHallOfFameRookieRequest? p_Request = null,
        Action<GetHallOfFameRookieResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetHallOfFameRookieRequest, GetHallOfFameRookieResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetHallOfFameRookie";

        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }

    public sealed class RequestExecutor_GetRankingPVPDeck(
        GetRankingPVPDeckRequest? p_Request = null,
        Action<GetRankingPVPDeckResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetRankingPVPDeck";

        /// <summary>
        /// The deck of a ranked opponent comes from another page than the friendly deck, with
        /// another response type, so the callbacks cannot be exchanged.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }

    public sealed class RequestExecutor_GetRankingPVPRankerPrevious(
        GetRankingPVPRankerPreviousRequest? p_Request = null,
        Action<GetRankingPVPRankerPreviousResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GetRankingPVPRankerPreviousRequest, GetRankingPVPRankerPreviousResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GetRankingPVPRankerPrevious";

        /// <summary>
        /// Differs from RequestExecutor_GetRankingPVPRanker in that it writes no rank to the log;
        /// the answer goes to the callback alone.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }
}
