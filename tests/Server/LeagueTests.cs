/*
 * Plays the league, the rankings and friendly duels through a ScriptedClient and checks what the
 * server answers. EnterWithTeams begins each test: it restarts the server, gives the player
 * dragons in teams of three and sends that off. From there actions run on the client inside
 * client.Do and leave it with Flush, while Ask puts a question whose XML strings Open turns into
 * objects. A question that depends on an action comes after the Flush. Tests that need a later
 * hour or day add to Now.
 */
using System.Globalization;
namespace ROzuredura.Tests.Server;

public sealed class LeagueTests : ServerTest
{
    /// <summary>
    /// Level 1 leaves the dragons as given and level 1000 raises each by 999, so a weak and a
    /// strong player must both find opponents.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(1000)]
    public async Task Whoever_fights_meets_others_of_his_strength_and_moves_up(int level)
    {
        ScriptedClient client = await EnterWithTeams(level);
        SubPlayerData_RankingPVP league = client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        Assert.Equal(("League_Bottom", true), (league.currDailySeason.leagueId, league.isNewEnter));
        long own = client.Do(league.Create_NetDataPVPDeck).battlePowerAmount;

        // Goes along with each search as the opponents to leave out. Add returns false for a uid
        // already in the set, so somebody offered twice fails the test at that battle.
        HashSet<long> fought = [];
        for (int battle = 0; battle < 10; battle++)
        {
            GetRankingPVPDeckResponse match = await client.Ask<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>("GetRankingPVPDeck", new()
            {
                dailySeasonId = league.currDailySeason.seasonId, leagueId = league.currDailySeason.leagueId,
                groupIndex = league.currDailySeason.groupIndex, foughtUidList = [.. fought],
            });
            NetDataPVPDeck deck = Open<NetDataPVPDeck>(client, match.netDataPVPDeckXml!);
            Assert.Equal([3, 3], deck.netDataTeamPreset_List.Select(team => team.netDataCharacter_List.Count));
            // Whole numbers: own / 2 drops the remainder and own * 3 / 2 multiplies first, so an
            // own power of 101 allows 50 to 151, both ends included.
            Assert.InRange(deck.battlePowerAmount, own / 2, own * 3 / 2);
            Assert.True(fought.Add(deck.userBasic!.uid));
            Fight(client, match, deck);
        }
        await client.Flush();
        await AssertSameState(client);

        // Read before the clock moves, because league stays the same object and its
        // currDailySeason will then be the next one.
        string season = league.currDailySeason.seasonId;
        // A day later the season of the ten wins has become the previous one, and those wins have
        // brought the player from League_Bottom to League_Middle.
        Now += TimeSpan.FromDays(1);
        await client.Flush();
        await AssertSameState(client);
        Assert.Equal((season, "League_Middle"), (league.prevDailySeason.seasonId, league.currDailySeason.leagueId));
        Assert.InRange(league.prevDailySeasonRankIndex, 0, 24);
        Assert.Contains(
            client.PlayerData.Get_SubPlayerData<SubPlayerData_Inbox>().AssetInboxItem_List,
            mail => mail.titleStrId == "Str_InboxMsg_LeagueReward");

        // An endIndex of 99 with no start asks for the first hundred rows. The place in the list
        // is taken as the rank: if prevDailySeasonRankIndex is 4, the fifth row must carry the
        // player's own uid.
        GetRankingPVPRankerPreviousResponse yesterday = await client.Ask<GetRankingPVPRankerPreviousRequest, GetRankingPVPRankerPreviousResponse>(
            "GetRankingPVPRankerPrevious", new() { leagueId = "League_Bottom", endIndex = 99 });
        Assert.Equal(
            client.Uid,
            Open<NetDataUserRankingPVPRankSummary>(client, yesterday.rankerXmlString_List[league.prevDailySeasonRankIndex]).userBasic!.uid);
    }

    [Fact]
    public async Task Rankings_show_everybody_in_order()
    {
        ScriptedClient client = await EnterWithTeams();
        // Nine hours on, the leaders must have points. A list of zeros would also be in order, and
        // the check on points[0] keeps it from passing.
        Now += TimeSpan.FromHours(9);
        DataRankingPVPSeason season = client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().currDailySeason;
        GetRankingPVPRankerResponse league = await client.Ask<GetRankingPVPRankerRequest, GetRankingPVPRankerResponse>("GetRankingPVPRanker", new()
        {
            dailySeasonId = season.seasonId, myLeagueId = season.leagueId, myGroupIndex = season.groupIndex,
            requestLeagueId = "League_Top", requestEndIndex = 29,
        });
        // The end index is inclusive, so 29 gives 30 rows. The rows come from League_Top, while
        // the count of 100 is for the player's own group.
        Assert.Equal((30, 100), (league.rankerXmlString_List.Count, league.myTotalUserCount));
        int[] points = [.. league.rankerXmlString_List.Select(row => Open<NetDataUserRankingPVPRankSummary>(client, row).dailySeasonWinPoint)];
        Assert.Equal(points.OrderDescending(), points);
        Assert.True(points[0] > 0);

        GetRankingPVPRookieRankerResponse rookies = await client.Ask<GetRankingPVPRookieRankerRequest, GetRankingPVPRookieRankerResponse>(
            "GetRankingPVPRookieRanker", new() { dailySeasonId = season.seasonId, requestEndIndex = 99 });
        Assert.InRange(rookies.totalUserCount, 20, 200);

        Play(client, 10);
        await client.Flush();
        string worldId = client.Player.Campaign.CurrentWorldId;
        GetCampaignRankerResponse campaign = await client.Ask<GetCampaignRankerRequest, GetCampaignRankerResponse>(
            "GetCampaignRanker", new() { worldId = worldId, endIndex = 99 });
        // Counts the rows whose user has all four guild values filled in. Out of 100 rows, 30 to
        // 90 demands members as well as users without a complete guild.
        int members = campaign.campaignRankerXmlString_List.Select(row => Open<NetDataUserCampaignRankSummary>(client, row).userBasic!)
            .Count(user => user is { guildUid: > 0, guildName.Length: > 0, guildEmblem: not null, guildContributionLevel: > 0 });
        Assert.InRange(members, 30, 90);
        int[] stages =
        [
            .. campaign.campaignRankerXmlString_List.Select(
                row => Open<NetDataUserCampaignRankSummary>(client, row).worldClearInfo_Dic[worldId].bestStageIndex)
        ];
        Assert.Equal(100, stages.Length);
        Assert.Equal(stages.OrderDescending(), stages);
        Assert.Equal(client.Player.Campaign.Get_DataWorldSuccess(worldId)!.farthestSuccessStageIndex, campaign.myBestStageIndex);

        GetDealBossRankerResponse duels = await client.Ask<GetDealBossRankerRequest, GetDealBossRankerResponse>(
            "GetDealBossRanker", new() { worldId = "DealBoss_Neutral", endIndex = 9 });
        // The player is counted among the 280 and stands last, as indices from zero end at 279.
        Assert.Equal((10, 280, 279), (duels.dealBossRankerXmlString_List.Count, duels.totalUserCount, duels.myRankIndex));
    }

    /// <summary>
    /// The player fights no battle here. After three days the previous season must still be the day
    /// before the current one, not the day he last came.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public async Task Yesterdays_ranking_is_that_of_the_day_before_whoever_has_fought(int days)
    {
        ScriptedClient client = await EnterWithTeams();
        Now += TimeSpan.FromDays(days);
        await client.Flush();
        SubPlayerData_RankingPVP own = client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();
        DataRankingPVPSeason season = own.prevDailySeason;
        GetRankingPVPRankerPreviousResponse league = await client.Ask<GetRankingPVPRankerPreviousRequest, GetRankingPVPRankerPreviousResponse>(
            "GetRankingPVPRankerPrevious",
            new() { leagueId = season.leagueId, groupIndex = season.groupIndex, endIndex = 99 });
        NetDataUserRankingPVPRankSummary row = Open<NetDataUserRankingPVPRankSummary>(client, league.rankerXmlString_List[own.prevDailySeasonRankIndex]);
        Assert.Equal((client.PlayerData.uid, season.seasonId, season.winPoint), (row.userBasic!.uid, row.seasonId, row.dailySeasonWinPoint));
        Assert.Equal(DateTime.Parse(own.currDailySeason.seasonId, CultureInfo.InvariantCulture).AddDays(-1), DateTime.Parse(season.seasonId, CultureInfo.InvariantCulture));
    }

    [Fact]
    public async Task Leagues_have_a_past_and_keep_up_with_a_newcomer()
    {
        ScriptedClient client = await EnterWithTeams();
        GetHallOfFameResponse hall = await client.Ask<GetHallOfFameRequest, GetHallOfFameResponse>("GetHallOfFame", new());
        // The server has only just been restarted, yet the hall must already hold 5 to 20 entries,
        // the first with a count of at least 2.
        Assert.InRange(hall.hallOfFameInfoList.Count, 5, 20);
        Assert.InRange(hall.hallOfFameInfoList[0].count, 2, 30);
        Assert.NotEmpty((await client.Ask<GetHallOfFameRookieRequest, GetHallOfFameRookieResponse>("GetHallOfFameRookie", new())).hallOfFameInfoList);

        Play(client, 60);
        Now += TimeSpan.FromHours(6);
        await client.Flush();
        DataRankingPVPSeason season = client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().currDailySeason;
        GetRankingPVPRankerResponse league = await client.Ask<GetRankingPVPRankerRequest, GetRankingPVPRankerResponse>(
            "GetRankingPVPRanker",
            new() { dailySeasonId = season.seasonId, requestLeagueId = season.leagueId, requestGroupIndex = season.groupIndex });
        int best = Open<NetDataUserRankingPVPRankSummary>(client, league.rankerXmlString_List[0]).dailySeasonWinPoint;
        // Takes the points of one win at the player's present power as the unit. Were it 10, the
        // leader of his group would need 20 to 200 points, so the others keep pace however strong
        // the play above has made him.
        int win = client.Do(() => SubPlayerData_RankingPVP.CalcWinPoint(
            client.Table, true, RankingPVPLeagueType.Bottom,
            client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck().battlePowerAmount));
        Assert.InRange(best, 2 * win, 20 * win);
    }

    [Fact]
    public async Task Whoever_stands_higher_is_stronger_and_after_a_lost_fight_others_are_easier_but_no_revenge()
    {
        ScriptedClient client = await EnterWithTeams(100);
        DataRankingPVPSeason season = client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().currDailySeason;
        List<long> fought = [];
        List<(int Rank, long Power)> met = [];
        // These ten are looked at, not fought. Each uid goes into fought before the next search,
        // which could otherwise bring the same one again.
        for (int i = 0; i < 10; i++)
        {
            (GetRankingPVPDeckResponse match, NetDataPVPDeck deck) = await Search();
            met.Add((match.oppenentRanking, deck.battlePowerAmount));
            fought.Add(deck.userBasic!.uid);
        }
        // Falling power and rising rank must put the ten in the same order. Rank 3 with power 900
        // and rank 8 with 700 pass; with the powers swapped the two sequences differ.
        Assert.Equal(met.OrderByDescending(static other => other.Power), met.OrderBy(static other => other.Rank));

        (GetRankingPVPDeckResponse next, NetDataPVPDeck winner) = await Search();
        // Excludes everybody in the pool but the winner, so that he is the one it could still
        // offer. Search reads this variable when it is called and therefore uses the new list.
        fought = [.. next.poolUidList.Where(uid => uid != winner.userBasic!.uid)];
        Fight(client, next, winner, isWin: false);
        await client.Flush();
        // The upper end lies one below the winner's power, so neither he nor an equal passes. The
        // lost fight had to be flushed first, since it is what makes the server look for somebody
        // easier.
        Assert.InRange((await Search()).Deck.battlePowerAmount, winner.battlePowerAmount / 2, winner.battlePowerAmount - 1);

        // As a friendly opponent the winner stays within reach, by uid or by nickname, with the
        // power he had in the league. The request by nickname sets no condition type and relies on
        // the default.
        GetFriendlyPVPDeckRequest[] revenges =
        [
            new()
            {
                getFriendlyPVPDeckConditionType = GetFriendlyPVPDeckRequest.GetFriendlyPVPDeckConditionType.ByUID, friendUid = winner.userBasic!.uid,
            },
            new() { friendNickname = winner.userBasic.nickname },
        ];
        foreach (GetFriendlyPVPDeckRequest revenge in revenges)
        {
            GetFriendlyPVPDeckResponse found = await client.Ask<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>("GetFriendlyPVPDeck", revenge);
            Assert.Equal(winner.battlePowerAmount, Open<NetDataPVPDeck>(client, found.netDataPVPDeckXml!).battlePowerAmount);
        }

        async Task<(GetRankingPVPDeckResponse Match, NetDataPVPDeck Deck)> Search()
        {
            GetRankingPVPDeckResponse match = await client.Ask<GetRankingPVPDeckRequest, GetRankingPVPDeckResponse>(
                "GetRankingPVPDeck",
                new() { dailySeasonId = season.seasonId, leagueId = season.leagueId, groupIndex = season.groupIndex, foughtUidList = fought });
            return (match, Open<NetDataPVPDeck>(client, match.netDataPVPDeckXml!));
        }
    }

    [Fact]
    public async Task Friends_are_found_by_name()
    {
        ScriptedClient client = await EnterWithTeams();
        GetFriendlyPVPDeckResponse stranger = await client.Ask<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>(
            "GetFriendlyPVPDeck",
            new() { getFriendlyPVPDeckConditionType = GetFriendlyPVPDeckRequest.GetFriendlyPVPDeckConditionType.ByMyDeckBattlePower });
        NetDataUserBasic user = Open<NetDataPVPDeck>(client, stranger.netDataPVPDeckXml!).userBasic!;
        GetFriendlyPVPDeckResponse friend = await client.Ask<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>(
            "GetFriendlyPVPDeck", new() { friendNickname = user.nickname });
        Assert.Equal(user.uid, Open<NetDataPVPDeck>(client, friend.netDataPVPDeckXml!).userBasic!.uid);
        Assert.Equal(
            GetFriendlyPVPDeckResponse.GetFriendlyPVPDeckResponseType.Fail_NoMatchedNickname,
            (await client.Ask<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>("GetFriendlyPVPDeck", new() { friendNickname = "nobody" }))
                .getFriendlyPVPDeckResponseType);
    }

    [Fact]
    public async Task Half_of_the_friendly_duels_are_won_also_by_a_patient_team()
    {
        ScriptedClient client = await EnterWithTeams(
            100, "dragon_tree_rare_acorn_0", "dragon_neutral_rare_pebble_0", "dragon_tree_legendary_oldroot_0",
            "dragon_water_epic_pearl_0", "dragon_fire_epic_kiln_0", "dragon_tree_chronicle_worldseed_0");
        long own = client.Do(client.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().Create_NetDataPVPDeck).battlePowerAmount;
        List<bool> results = [];
        while (results.Count < 40)
        {
            GetFriendlyPVPDeckResponse found = await client.Ask<GetFriendlyPVPDeckRequest, GetFriendlyPVPDeckResponse>(
                "GetFriendlyPVPDeck",
                new() { getFriendlyPVPDeckConditionType = GetFriendlyPVPDeckRequest.GetFriendlyPVPDeckConditionType.ByMyDeckBattlePower });
            NetDataPVPDeck other = Open<NetDataPVPDeck>(client, found.netDataPVPDeckXml!);
            // No battle is simulated; power alone decides. With an own power of 1000, an opponent
            // of 940 is beaten and one of 960 wins.
            results.Add(other.battlePowerAmount < 0.95 * own);
            // The opponent's power is summed from the stats of his dragons, the cast cutting off
            // the fraction. The Flush afterwards reports the duel before the next search.
            client.Do(() => ActionItem_FriendlyPVP_End.Run(client.PlayerData, client.UtcNow, new()
            {
                goodPlayer = { battlePower = own },
                evilPlayer = { battlePower = (long)other.Get_NetDataCharacterList().Sum(dragon => dragon.stat.Get_PowerAmount(client.Table)) },
                isWin = results[^1],
            }));
            await client.Flush();
        }
        // Skips the first 20 duels, in which the search may still be adjusting to the results. Of
        // the last 20, 7 to 13 wins count as half.
        Assert.InRange(results.Skip(20).Count(static isWin => isWin), 7, 13);
    }

    private async Task<ScriptedClient> EnterWithTeams(int level = 1, params string[] dragons)
    {
        await RestartServer(Options with { IsForDevelopers = true });
        ScriptedClient client = await Enter();
        client.Do(() =>
        {
            // Without named dragons, takes the first character of each of the first six evolution
            // sets that begin with an Uncommon one. The parameter is overwritten, so the steps
            // below work on the same ids.
            if (dragons.Length == 0) dragons = [.. client.Table.Get_SubTable<SubTable_EvolutionSet>().tableItem_Dic.Values
                .Where(line => line.CharItem_List![0].characterType == CharacterType.Uncommon).Take(6).Select(line => line.CharItem_List![0].id)];
            foreach (string id in dragons)
                Assert.Equal(
                    ActionResultType.Success,
                    CheatActionItem_Character_Add.Run(client.PlayerData, client.UtcNow, client.Player.Campaign.CurrentWorldId, id).actionResultType);
            if (level > 1)
                foreach (string id in dragons) CheatActionItem_Character_LevelUp.Run(client.PlayerData, client.UtcNow, id, level - 1);
            // The ranges split the ids after the third, so six make two teams of three. League and
            // friendly duels have presets of their own, hence the same teams are saved for both.
            ActionItem_Character_SaveTeam.Run(client.PlayerData, client.UtcNow, TeamPresetId.RankingPVP_0, [.. dragons[..3]]);
            ActionItem_Character_SaveTeam.Run(client.PlayerData, client.UtcNow, TeamPresetId.RankingPVP_1, [.. dragons[3..]]);
            ActionItem_Character_SaveTeam.Run(client.PlayerData, client.UtcNow, TeamPresetId.FriendlyPVP_0, [.. dragons[..3]]);
            ActionItem_Character_SaveTeam.Run(client.PlayerData, client.UtcNow, TeamPresetId.FriendlyPVP_1, [.. dragons[3..]]);
            CheatActionItem_AssetCountable_Add.Run(client.PlayerData, client.UtcNow, AssetId.Asset_RankingPVPTicket, 10);
        });
        await client.Flush();
        // A step of the preparation that the server refuses shows up here and not as a puzzling
        // failure later in a test.
        Assert.Equal(GameServerResult.SUCCESS, client.Response.gameServerResult);
        return client;
    }

    /// <summary>
    /// Runs a whole league battle on the client and leaves the Flush to the caller. Nothing is
    /// played out: isWin sets the result. The match must be the search that brought this evil deck,
    /// because Start takes the ranks and uid lists from it. The same two decks then go into the
    /// record for End.
    /// </summary>
    private static void Fight(ScriptedClient client, GetRankingPVPDeckResponse match, NetDataPVPDeck evil, bool isWin = true) => client.Do(() =>
    {
        NetDataPVPDeck good = client.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck();
        var start = ActionItem_RankingPVP_Start.Run(
            client.PlayerData, client.UtcNow, good, evil, match.myRanking, match.oppenentRanking, [], [.. match.fightableUidList],
            [.. match.poolUidList], false, false);
        Assert.True(start.actionResultType == ActionResultType.Success, $"{start.failType}");
        Assert.Equal(
            ActionResultType.Success,
            ActionItem_RankingPVP_End.Run(client.PlayerData, client.UtcNow, DataBattleRecord.Create(isWin, 20, client.UtcNow, good, evil))
                .actionResultType);
    });
}
