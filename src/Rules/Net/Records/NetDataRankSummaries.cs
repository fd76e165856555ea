/*
 * Holds one player's standing per ranking, as plain data without logic: two kinds keep clear
 * records by string key, the third keeps the win and loss figures of a league season.
 */
namespace ROzuredura;

public sealed class NetDataUserCampaignRankSummary
{
    public NetDataUserBasic? userBasic;
    public SortedSerializableDictionary<string, NetDataCampaignWorldClearInfo> worldClearInfo_Dic = [];
}

public sealed class NetDataUserDealBossRankSummary
{
    /// <summary>
    /// Stays null until someone fills it, so readers must check it.
    /// </summary>
    public NetDataUserBasic? userBasic;
    public SortedSerializableDictionary<string, NetDataDealBossClearInfo> worldClearInfo_Dic = [];
}

public sealed class NetDataUserRankingPVPRankSummary
{
    public NetDataUserBasic? userBasic;
    public int dailySeasonWinPoint;
    public int dailySeasonWinCount;
    public int dailySeasonLoseCount;
    public NetDataTeamPreset? netDataTeamPreset;
    public string seasonId = "";
    public string leagueId = "";
    public int groupIndex;
}
