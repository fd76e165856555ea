namespace ROzuredura;

/// <summary>An opponent for the ranked league, and all that the start of the fight has to know of him.</summary>
public sealed class RankingPVPMatch
{
    public NetDataPVPDeck? goodNetDataPVPDeck, evilNetDataPVPDeck;

    /// <summary>None when the server could not be asked.</summary>
    public GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType? resultType;

    private List<long> _foughtUidList = [];
    private GetRankingPVPDeckResponse _answer = new();

    public bool IsComplete => goodNetDataPVPDeck != null && evilNetDataPVPDeck != null;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_RankingPVP League => Player.Get_SubPlayerData<SubPlayerData_RankingPVP>();

    /// <summary>Whether the league is open and has a fight left for the player.</summary>
    public static bool CanFight(DateTime p_UtcNow) =>
        !League.IsCalcTime(p_UtcNow) && League.TicketAsset.Count > 0 && League.DailySeasonRemainChallengeCount > 0 && League.IsEnoughTeamPresetCount();

    /// <summary>The fight that was begun and never ended.</summary>
    public void Resume()
    {
        (goodNetDataPVPDeck, evilNetDataPVPDeck) = (League.goodNetDataPVPDeck, League.evilNetDataPVPDeck);
        (_answer.myRanking, _answer.oppenentRanking) = (League.goodRankIndex, League.evilRankIndex);
    }

    public IEnumerator<Wait> CR_Find()
    {
        DataRankingPVPSeason season = League.currDailySeason;
        _foughtUidList = League.Get_BattledOpponentUid_List(season.seasonId);
        yield return new JWWW.RequestExecutor_GetRankingPVPDeck(
            new()
            {
                dailySeasonId = season.seasonId, groupIndex = season.groupIndex, leagueId = season.leagueId, foughtUidList = _foughtUidList,
            },
            answer => (_answer, resultType) = (answer, answer.getRankingPVPDeckResponseType)).Answered;
        goodNetDataPVPDeck = League.CheckAndCreate_NetDataPVPDeck();
        if (resultType == GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Success)
            evilNetDataPVPDeck = Packed.Read<NetDataPVPDeck>(_answer.netDataPVPDeckXml);
    }

    public ActionItem_RankingPVP_Start Start() => ActionItem_RankingPVP_Start.Run(
        Player, JTimer.Get_UTCNow(), goodNetDataPVPDeck!, evilNetDataPVPDeck!, _answer.myRanking, _answer.oppenentRanking, [.. _foughtUidList],
        [.. _answer.fightableUidList], [.. _answer.poolUidList], _answer.middle_AlreadyFoughtAll, _answer.middle_NoMatched);
}
