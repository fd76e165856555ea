namespace ROzuredura.Server;

/// <summary>Finds the next opponent in the player's group.</summary>
internal sealed class Page_GetRankingPVPDeck : Page<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetRankingPVPDeckResponse Answer(Session p_Session, GetRankingPVPDeckRequest p_Request)
    {
        PlayerData player = p_Session.PlayerData;
        if (player.Get_SubPlayerData<SubPlayerData_RankingPVP>().CheckAndCreate_NetDataPVPDeck() is not { } own)
            return new() { getRankingPVPDeckResponseType = GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_MyPVPDeckDoesNotExist };

        List<LeagueScore> group = RankedLeague.Current(p_Session).Get_Ranking(p_Request.leagueId, p_Request.groupIndex);
        List<LeagueScore> pool = group.FindAll(static score => score.Bot != null);
        List<LeagueScore> fightable = pool.FindAll(score => !p_Request.foughtUidList.Contains(score.Uid));
        if (pool.Count == 0)
            return new() { getRankingPVPDeckResponseType = GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_NoMatchedBattlePower };

        bool hasFoughtAll = fightable.Count == 0;
        List<LeagueScore> candidates = hasFoughtAll ? pool : fightable;
        LeagueScore opponent = candidates[Dice.Pick(candidates.Count, p_Session.World.UtcNow.Ticks)];
        return new()
        {
            netDataPVPDeckXml = Packed.Create(
                BotTeam.Create_Deck(p_Session, opponent.Bot!, ModeId.RankingPVP, Get_Power(own.battlePowerAmount, opponent))),
            leagueId = p_Request.leagueId,
            groupIndex = p_Request.groupIndex,
            myRanking = group.FindIndex(static score => score.Bot == null),
            oppenentRanking = group.IndexOf(opponent),
            fightableUidList = fightable.ConvertAll(static score => score.Uid),
            poolUidList = pool.ConvertAll(static score => score.Uid),
            middle_AlreadyFoughtAll = hasFoughtAll,
        };
    }

    /// <summary>Everybody in a group is about equally strong, the skilled ones a bit more. They gather in the higher leagues.</summary>
    private static long Get_Power(long p_OwnPower, LeagueScore p_Opponent) => (long)(p_OwnPower * (0.66 + 0.4 * p_Opponent.Bot!.Skill));
}
