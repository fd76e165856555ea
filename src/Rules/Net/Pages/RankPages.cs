/*
 * Carries the ranker lists of the campaign and the deal boss, and the two halls of fame. A ranker
 * request asks for a stretch of one world's list by start and end index; the response repeats the
 * world and the start, so the receiver can place the entries without remembering what it asked.
 * Positions travel as indexes from 0, and the computed properties turn them into the numbers from
 * 1 that players read.
 */
namespace ROzuredura;

public sealed class GetCampaignRankerRequest
{
    public string worldId = "";
    public int startIndex;
    public int endIndex;
}

public sealed class GetCampaignRankerResponse
{
    public int myRankIndex;
    public int myBestStageIndex;
    public int totalUserCount;
    public string worldId = "";
    public int startIndex;

    /// <summary>Compressed <see cref="NetDataUserCampaignRankSummary"/> records.</summary>
    public List<byte[]> campaignRankerXmlString_List = [];

    /// <summary>
    /// Index 0 gives rank 1. It has no setter, so the XML leaves it out and each side computes it
    /// from the index.
    /// </summary>
    public int MyRankNum => myRankIndex + 1;
    /// <summary>
    /// Stage index 9 gives stage 10. An untouched response gives 1, the same as a best stage of
    /// index 0.
    /// </summary>
    public int MyBestStageNum => myBestStageIndex + 1;
}

public sealed class GetDealBossRankerRequest
{
    public string worldId = "";
    public int startIndex;
    public int endIndex;
}

public sealed class GetDealBossRankerResponse
{
    public int myRankIndex;
    public long myBestDealAmount;
    public int totalUserCount;
    public string worldId = "";
    public int startIndex;

    /// <summary>Compressed <see cref="NetDataUserDealBossRankSummary"/> records.</summary>
    public List<byte[]> dealBossRankerXmlString_List = [];

    public int MyRankNum => myRankIndex + 1;
}

public sealed class GetHallOfFameRequest;

public sealed class GetHallOfFameResponse
{
    public List<HallOfFameInfo> hallOfFameInfoList = [];

    /// <summary>Compressed <see cref="NetDataPVPDeck"/> records.</summary>
    public List<byte[]> netDataPVPDeckList = [];
}

public sealed class HallOfFameInfo
{
    public long uid;
    public int level;
    public string nickname = "";
    public string seasonId = "";
    public long count;
}

public sealed class GetHallOfFameRookieRequest;

public sealed class GetHallOfFameRookieResponse
{
    public List<HallOfFameRookieInfo> hallOfFameInfoList = [];

    /// <summary>Compressed <see cref="NetDataPVPDeck"/> records.</summary>
    public List<byte[]> netDataPVPDeckList = [];
}

public sealed class HallOfFameRookieInfo
{
    public long uid;
    public int level;
    public string nickname = "";
    public string seasonId = "";
    public long count;
    public DateTime createdTime;
}
