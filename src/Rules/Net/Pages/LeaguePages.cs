/*
 * Carries the questions and answers of the player-against-player league: a friendly opponent, a
 * ranked opponent, and ranker lists for the ranking, the season before and the rookies. Each
 * request is paired with a response, and the only logic is a rank number derived from its index.
 * Decks and rankers of other players travel as byte arrays in the form of Packed, so a reader must
 * be ready for null where a record is missing or broken.
 */
namespace ROzuredura;

public sealed class GetFriendlyPVPDeckRequest
{
    /// <summary>
    /// ByMyDeckBattlePower names nobody, so friendUid and friendNickname can keep 0 and empty text.
    /// </summary>
    public enum GetFriendlyPVPDeckConditionType { ByNickname, ByUID, ByMyDeckBattlePower }

    public GetFriendlyPVPDeckConditionType getFriendlyPVPDeckConditionType;
    public long friendUid;
    public string friendNickname = "";
}

public sealed class GetFriendlyPVPDeckResponse
{
    /// <summary>
    /// Success is the zero value, so a response whose result nobody sets reads as Success. A
    /// failing path has to set its own value.
    /// </summary>
    public enum GetFriendlyPVPDeckResponseType
    {
        Success,
        Fail_MyPVPDeckDoesNotExist,
        Fail_XmlNotExists,
        Fail_NoMatchedNickname,
        Fail_NoMatchedUid,
        Fail_NoMatchedBattlePower,
    }

    public GetFriendlyPVPDeckResponseType getFriendlyPVPDeckResponseType;

    /// <summary>A compressed <see cref="NetDataPVPDeck"/>.</summary>
    public byte[]? netDataPVPDeckXml;
}

public sealed class GetRankingPVPDeckRequest
{
    public string dailySeasonId = "";
    public string leagueId = "";
    public int groupIndex;
    public List<long> foughtUidList = [];
}

public sealed class GetRankingPVPDeckResponse
{
    public enum GetRankingPVPDeckResponseType { Success, Fail_MyPVPDeckDoesNotExist, Fail_XmlNotExists, Fail_NoMatchedBattlePower }

    public GetRankingPVPDeckResponseType getRankingPVPDeckResponseType;

    /// <summary>A compressed <see cref="NetDataPVPDeck"/>.</summary>
    public byte[]? netDataPVPDeckXml;

    public string leagueId = "";
    public int groupIndex;
    public int myRanking;
    public int oppenentRanking;
    public List<long> fightableUidList = [];
    public List<long> poolUidList = [];
    public bool middle_AlreadyFoughtAll;
    public bool middle_NoMatched;
}

public sealed class GetRankingPVPRankerRequest
{
    public string dailySeasonId = "";
    public string myLeagueId = "";
    public int myGroupIndex;
    public string requestLeagueId = "";
    public int requestGroupIndex;
    public int requestStartIndex;
    public int requestEndIndex;
}

public sealed class GetRankingPVPRankerResponse
{
    public int myRankIndex;
    public int myTotalUserCount;
    public string requestLeagueId = "";
    public int requestGroupIndex;

    /// <summary>Compressed <see cref="NetDataUserRankingPVPRankSummary"/> records, as in the other lists of this league.</summary>
    public List<byte[]> rankerXmlString_List = [];

    /// <summary>
    /// The index counts from 0 and the rank from 1, so index 0 gives 1. Without a setter this stays
    /// out of the XML: only myRankIndex travels.
    /// </summary>
    public int MyRankNum => myRankIndex + 1;
}

public sealed class GetRankingPVPRankerPreviousRequest
{
    public string leagueId = "";
    public int groupIndex;
    public int startIndex;
    public int endIndex;
}

public sealed class GetRankingPVPRankerPreviousResponse
{
    public enum ResponseResultType { Success, Fail_PreviouseSeasonIsNotExist }

    public ResponseResultType responseResultType;
    public string countryCode = "";
    public string dailySeasonId = "";
    public string leagueId = "";
    public int groupIndex;
    public int startIndex;
    /// <summary>
    /// Starts empty and not null, so it can be walked through even when the result is a failure.
    /// </summary>
    public List<byte[]> rankerXmlString_List = [];
}

public sealed class GetRankingPVPRookieRankerRequest
{
    public bool amIRookie;
    public string dailySeasonId = "";
    public int requestStartIndex;
    public int requestEndIndex;
}

public sealed class GetRankingPVPRookieRankerResponse
{
    public int myRankIndex;
    public int totalUserCount;
    public List<byte[]> rankerXmlString_List = [];

    /// <summary>
    /// An untouched response has index 0 and therefore reads as rank 1.
    /// </summary>
    public int MyRankNum => myRankIndex + 1;
}

/// <summary>Nothing sends it.</summary>
public sealed class FinishRankingPVPRequest;

public sealed class FinishRankingPVPResponse;
