/*
 * Draws a bot from the requested league group and answers with its deck, built to a strength
 * derived from the player's own. The player needs a deck and the group at least one bot, otherwise
 * a failure is returned. Bots not yet fought are preferred, and the uid lists in the response show
 * who was left to choose from.
 */
namespace ROzuredura.Server;

/// <summary>Finds the next opponent in the player's group.</summary>
internal sealed class Page_GetRankingPVPDeck : Page<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>
{
    public override PageKind Kind => PageKind.Query;

    protected override GetRankingPVPDeckResponse Answer(Session p_Session, GetRankingPVPDeckRequest p_Request)
    {
        PlayerData player = p_Session.PlayerData;
        var league = player.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        if (league.CheckAndCreate_NetDataPVPDeck() is not { } own)
            return new() { getRankingPVPDeckResponseType = GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_MyPVPDeckDoesNotExist };

        List<LeagueScore> group = RankedLeague.Current(p_Session).Get_Ranking(p_Request.leagueId, p_Request.groupIndex);
        List<LeagueScore> pool = group.FindAll(static score => score.Bot != null);
        // Who has been fought is known only from the request's list; nothing is looked up in the
        // battle records for it.
        List<LeagueScore> fightable = pool.FindAll(score => !p_Request.foughtUidList.Contains(score.Uid));
        if (pool.Count == 0)
            return new() { getRankingPVPDeckResponseType = GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Fail_NoMatchedBattlePower };

        // Once nobody is left, the draw is made from the whole pool, and fightableUidList goes out
        // empty.
        bool hasFoughtAll = fightable.Count == 0;
        List<LeagueScore> candidates = hasFoughtAll ? pool : fightable;
        LeagueScore opponent = candidates[Dice.Pick(candidates.Count, p_Session.World.UtcNow.Ticks)];
        // Three factors: the player's deck power, the share his battle records give, and the place
        // in the table. In a group of 30 the last factor is 1.08 for index 0, 0.99 for index 15
        // and about 0.91 for index 29.
        double power = own.battlePowerAmount * EvenMatch.Get_Share(league.dataBattleRecord_List) * Get_Share(group, opponent);
        return new()
        {
            netDataPVPDeckXml = Packed.Create(BotTeam.Create_Deck(p_Session, opponent.Bot!, ModeId.RankingPVP, power, own)),
            leagueId = p_Request.leagueId,
            groupIndex = p_Request.groupIndex,
            myRanking = group.FindIndex(static score => score.Bot == null),
            oppenentRanking = group.IndexOf(opponent),
            fightableUidList = fightable.ConvertAll(static score => score.Uid),
            poolUidList = pool.ConvertAll(static score => score.Uid),
            middle_AlreadyFoughtAll = hasFoughtAll,
        };
    }

    /// <summary>Of the strength that makes an even fight. Whoever stands higher in the table is harder to beat, most others are a little easier.</summary>
    private static double Get_Share(List<LeagueScore> p_Group, LeagueScore p_Opponent) => 1.08 - 0.18 * p_Group.IndexOf(p_Opponent) / p_Group.Count;
}
