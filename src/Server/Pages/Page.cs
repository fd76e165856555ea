using System.Collections.Frozen;

namespace ROzuredura.Server;

internal enum PageKind
{
    /// <summary>Anybody may ask.</summary>
    Open,

    /// <summary>
    /// Only looks at the player. The client goes on playing meanwhile, so his state has to stay as it is; the world around him may change.
    /// </summary>
    Query,

    /// <summary>Comes with the client's actions, and may be answered with actions of the server.</summary>
    Play,

    /// <summary>Comes with actions too, but makes the caller known first.</summary>
    LogIn,
}

/// <summary>One address of the server. The class Page_X answers the page X.</summary>
internal abstract class Page
{
    private static readonly FrozenDictionary<string, Page> All = new Page[]
    {
        new Page_ChangeNickname(),
        new Page_ClientError(),
        new Page_FinishRankingPVP(),
        new Page_GetCampaignRanker(),
        new Page_GetDealBossRanker(),
        new Page_GetFriendlyPVPDeck(),
        new Page_GetHallOfFame(),
        new Page_GetHallOfFameRookie(),
        new Page_GetRankingPVPDeck(),
        new Page_GetRankingPVPRanker(),
        new Page_GetRankingPVPRankerPrevious(),
        new Page_GetRankingPVPRookieRanker(),
        new Page_GetServerInfo(),
        new Page_GetServerTime(),
        new Page_GetTable(),
        new Page_GlobalAccount(),
        new Page_GuildAction(),
        new Page_GuildBoss(),
        new Page_GuildJoin(),
        new Page_GuildRank(),
        new Page_GuildTalk(),
        new Page_LinkOldAccountToDoza(),
        new Page_LogIn(),
        new Page_Purchase(),
        new Page_PurchaseDoza(),
        new Page_RefreshAction(),
        new Page_Withdrawal(),
    }.ToFrozenDictionary(static page => page.GetType().Name["Page_".Length..]);

    public virtual PageKind Kind => PageKind.Play;

    public static Page? Find(string p_Name) => All.GetValueOrDefault(p_Name);

    public abstract string Answer(Session p_Session, string p_Request);
}

internal abstract class Page<TRequest, TResponse> : Page
{
    public sealed override string Answer(Session p_Session, string p_Request)
    {
        TRequest request = XmlUtil.Deserialize<TRequest>(p_Request, out string error) ?? throw new InvalidDataException(error);
        return XmlUtil.Serialize(Answer(p_Session, request), out _);
    }

    protected abstract TResponse Answer(Session p_Session, TRequest p_Request);
}
