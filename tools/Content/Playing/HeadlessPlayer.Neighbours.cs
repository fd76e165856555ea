/*
 * Plays the league and the guild against the simulated neighbours. Requests go to them as typed
 * messages and the answers come back partly packed, so a missing deck or board ends the visit. The
 * battle is simulated locally; its result then goes into the player's own data for the league, and
 * back to the neighbours for the guild. League fights repeat while tickets and the day's
 * challenges last, whereas a guild visit fights one hall at most.
 */
namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    /// <summary>
    /// Scale for the diary: a won league fight is entered as 10 of 10, a lost one as 0 of 10.
    /// </summary>
    private const int FightsOfADay = 10;

    /// <summary>Against whomever the league sends.</summary>
    private void FightLeague(Neighbours neighbours)
    {
        var league = Player.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        // Two teams are formed below, so fewer than six dragons could not fill both.
        if (!Knows("RankingPVP") || GetBestDragons().Count < LeagueDragons) return;
        ActionItem_RankingPVP_ConfirmSeasonResult.Run(Player, Now);
        Form(TeamPresetId.RankingPVP_0);
        // Skips the three dragons that lead the ranking, 6 / 2, so that the second team does not
        // draw on the first.
        Form(TeamPresetId.RankingPVP_1, skip: LeagueDragons / 2);
        while (!league.IsCalcTime(Now) && league.TicketAsset.Count > 0 && league.DailySeasonRemainChallengeCount > 0)
        {
            // Read again each round together with the opponents already fought, so that the
            // request matches the state after the last fight.
            DataRankingPVPSeason season = league.currDailySeason;
            List<long> fought = league.Get_BattledOpponentUid_List(season.seasonId);
            GetRankingPVPDeckResponse match = neighbours.Ask<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>(
                new() { dailySeasonId = season.seasonId, leagueId = season.leagueId, groupIndex = season.groupIndex, foughtUidList = fought });
            // Without a readable deck there is no opponent. Returning here happens before the
            // start action, so no fight is left open.
            if (Packed.Read<NetDataPVPDeck>(match.netDataPVPDeckXml) is not { } others) return;
            NetDataPVPDeck own = league.Create_NetDataPVPDeck();
            if (ActionItem_RankingPVP_Start.Run(
                Player, Now, own, others, match.myRanking, match.oppenentRanking, [.. fought], [.. match.fightableUidList],
                [.. match.poolUidList], match.middle_AlreadyFoughtAll, match.middle_NoMatched).actionResultType != ActionResultType.Success) return;
            (bool isWon, double seconds) = _battle.Fight(own, others, _table.Get_ConfigInt(ConfigId.CampaignMode_TimeLimit));
            Pass(seconds + 10);
            // The record carries the simulated outcome and is made after the time has passed, so
            // it bears the hour at which the fight ended.
            ActionItem_RankingPVP_End.Run(Player, Now, DataBattleRecord.Create(isWon, (float)seconds, Now, own, others));
            Meet($"league {season.leagueId}");
            Diary.Fight("League", isWon ? FightsOfADay : 0, FightsOfADay);
        }
    }

    private void VisitGuild(Neighbours neighbours)
    {
        if (!Knows("Guild")) return;
        var guild = Player.Get_SubPlayerData<SubPlayerData_Guild>();
        if (!guild.IsJoinGuild) JoinGuild(neighbours);
        // Asked a second time because joining may have failed; everything below needs a guild.
        if (!guild.IsJoinGuild) return;
        // Asks for the level after the last one rewarded. Success has to raise that level, which
        // both moves the loop on and gives the entry its number.
        while (ActionItem_Guild_GetMarathonReward.Run(Player, Now, guild.activityScore_LastGetMarationRewardLevel + 1).actionResultType
            == ActionResultType.Success)
            Meet($"marathon {guild.activityScore_LastGetMarationRewardLevel}");
        if (guild.dataBoss.canGetReward) ActionItem_GuildBoss_GetReward.Run(Player, Now, "");
        FightGuildBoss(neighbours);
    }

    /// <summary>The first guild that takes everybody.</summary>
    private static void JoinGuild(Neighbours neighbours)
    {
        List<byte[]> open = Ask(GuildJoinRequest.ActionType.SelectNetDataGuildList, 0).openNetDataGuildBinaryList;
        // Entries that cannot be read come back as null and are passed over. A guild that refuses
        // leads to the next, and if all refuse he stays without one.
        foreach (NetDataGuild? guild in Packed.Read_List<NetDataGuild>(open))
            if (guild != null && Ask(GuildJoinRequest.ActionType.GuildJoin, guild.uid).resultType == GuildJoinResponse.ResultType.Success) return;

        GuildJoinResponse Ask(GuildJoinRequest.ActionType action, long uid) =>
            neighbours.Ask<GuildJoinRequest, GuildJoinResponse>(new() { actionType = action, dataGuild = new() { uid = uid } });
    }

    /// <summary>Takes the free hall in which he can win most for his guild.</summary>
    private void FightGuildBoss(Neighbours neighbours)
    {
        if (GetBestDragons().Count < Dragons.Get_UncommonEnterMinCount(ModeId.GuildBoss)) return;
        Form(TeamPresetId.GuildBoss);
        if (ActionItem_GuildBoss_Start.Run(Player, Now).actionResultType != ActionResultType.Success) return;
        if (Ask(GuildBossRequest.ActionType.GetBossBingo, 0, 0).bingoBinary_Curr is not { } packed) return;
        NetDataGuildBingo board = XmlUtil.Deserialize<NetDataGuildBingo>(EncodeUtil.Decompress(packed), out _);
        List<Fighter> team = GetTeam(TeamPresetId.GuildBoss);
        // Forecasts a fight in each free hall before choosing. The index is taken before
        // filtering, since the neighbours know a hall by its place on the whole board.
        var halls = board.cellArray.Index().Where(static hall => hall.Item.state == NetDataGuildBingo.CellStateType.Normal)
            .Select(hall => (hall.Index, hall.Item, Phases: _battle.Fight(
                team, _table.Get_StageTotalInfo(hall.Item.worldId, 0)!, _table.Get_ConfigInt(ConfigId.GuildBossMode_TimeLimit), isTimedPerWave: true)))
            .ToList();
        // MaxBy throws on an empty list of tuples. Otherwise phases times multiplier decides: 4
        // phases at 2 make 8 and beat 6 phases at 1.
        if (halls.Count == 0) return;
        (int cell, NetDataGuildBingo.Cell chosen, List<double> phases) = halls.MaxBy(static hall => hall.Phases.Count * hall.Item.multiply);
        // The hall must be granted before time passes or a result is sent; if it is refused, no
        // other hall is tried.
        if (Ask(GuildBossRequest.ActionType.BossBattleStart, cell, 0).resultType != GuildBossResponse.ResultType.Success) return;
        Pass(phases.Sum() + 20);
        Ask(GuildBossRequest.ActionType.BossBattleEnd, cell, phases.Count);
        Meet($"guild boss {phases.Count}");
        Diary.Fight("Guild hall", phases.Count, chosen.maxPhase);

        GuildBossResponse Ask(GuildBossRequest.ActionType action, int index, int phase) =>
            neighbours.Ask<GuildBossRequest, GuildBossResponse>(new() { actionType = action, targetIndex = index, clearPhase = phase });
    }
}
