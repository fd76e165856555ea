/*
 * Ties the guild requests to their server pages. Each class fixes a pair of request and response
 * types and a page name, and leaves the rest of the work to RequestExecutor. Four of them keep the
 * inherited options and waiting window, and GuildTalk changes both. None overrides OnResponse, so
 * a caller who wants the answer gives a callback.
 */
namespace ROzuredura;

public sealed partial class JWWW
{
    public sealed class RequestExecutor_GuildAction(
        GuildActionRequest? p_Request = null, Action<GuildActionResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GuildActionRequest, GuildActionResponse>(p_Request, p_Callback, p_Options)
    {
        /// <summary>
        /// All constructor arguments may be left out; then null goes to the base for request,
        /// callback and options.
        /// </summary>
        protected override string ServerPageName => "GuildAction";
    }

    public sealed class RequestExecutor_GuildBoss(
        GuildBossRequest? p_Request = null, Action<GuildBossResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GuildBossRequest, GuildBossResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GuildBoss";
    }

    public sealed class RequestExecutor_GuildJoin(
        GuildJoinRequest? p_Request = null, Action<GuildJoinResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GuildJoinRequest, GuildJoinResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GuildJoin";
    }

    /// <summary>Asked again and again beside the game: nothing waits for it.</summary>
    public sealed class RequestExecutor_GuildTalk(
        GuildTalkRequest? p_Request = null, Action<GuildTalkResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GuildTalkRequest, GuildTalkResponse>(p_Request, p_Callback, p_Options)
    {
        protected override string ServerPageName => "GuildTalk";

        /// <summary>
        /// With repeated asking, a waiting window would come up over the game time after time.
        /// </summary>
        protected override bool ShowPopWaiting => false;

        /// <summary>
        /// Talk is fetched like the ranking lists, with the options of a plain query.
        /// </summary>
        protected override Dictionary<OptionType, object> Default_Option_Dic => Query_Option();
    }

    public sealed class RequestExecutor_GuildRank(
        GuildRankRequest? p_Request = null, Action<GuildRankResponse>? p_Callback = null, Dictionary<OptionType, object>? p_Options = null)
        : RequestExecutor<GuildRankRequest, GuildRankResponse>(p_Request, p_Callback, p_Options)
    {
        /// <summary>
        /// Unlike the player rankings, this one does not ask for Query_Option and stays with the
        /// inherited defaults.
        /// </summary>
        protected override string ServerPageName => "GuildRank";
    }
}
