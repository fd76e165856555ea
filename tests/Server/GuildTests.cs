/*
 * Takes a client through life in a guild: joining, founding, leaving, leading, weekly rewards,
 * ranks and the boss board. The helpers Join, Act, Fight and Look wrap the three requests
 * involved, and Open turns the binary records of the answers into objects. Such objects show the
 * moment they were read, so tests compare them with later answers or ask again. Time passes only
 * when a test moves Now, and a flush afterwards lets the client learn what happened meanwhile.
 * AssertSameState at the end of many tests compares the client with the server.
 */
using static ROzuredura.GuildActionRequest;

namespace ROzuredura.Tests.Server;

public sealed class GuildTests : ServerTest
{
    [Fact]
    public async Task Open_guilds_take_newcomers_at_once()
    {
        ScriptedClient client = await Enter();
        GuildJoinResponse list = await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildList);
        Assert.Equal(5, list.recommandNetDataGuildBinaryList.Count);
        NetDataGuild guild = list.openNetDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
            .First(guild => guild.memberCount < guild.memberMaxCount);
        // Searching by name must lead to the same guild as the list.
        Assert.Equal(
            guild.uid,
            Open<NetDataGuild>(
                client, (await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildByName, new() { name = guild.name })).netDataGuildBinary!).uid);

        Assert.Equal(
            GuildJoinResponse.ResultType.Success,
            (await Join(client, GuildJoinRequest.ActionType.GuildJoin, guild.ConvertToDataGuild())).resultType);
        SubPlayerData_Guild own = client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        Assert.Equal((guild.uid, guild.name, GuildRoleType.Normal, 1), (own.uid, own.name, own.roleType, own.dataBoss.ticketCount));
        Assert.Equal(
            GuildJoinResponse.ResultType.Fail_AlreadyJoined,
            (await Join(client, GuildJoinRequest.ActionType.GuildJoin, guild.ConvertToDataGuild())).resultType);

        GuildActionResponse home = await Act(client, ActionType.SelectDataGuild);
        // The record of the guild was read before the player joined, hence one more.
        Assert.Equal(guild.memberCount + 1, home.netDataGuildMemberBinaryList.Count);
        Assert.Equal(GuildActionResponse.ResultType.Fail_IsNotOwner, (await Act(client, ActionType.NoticeModify)).resultType);
        GuildRankResponse ranks = await client.Play<GuildRankRequest, GuildRankResponse>("GuildRank", new());
        // Ranks count from 1 and the array from 0: the guild at index 0 has rank 1. A guild
        // missing from the array would give 0.
        Assert.Equal(home.guildActivityRank, 1 + Array.IndexOf(ranks.netDataGuildRank!.uidArray, guild.uid));
        Assert.Equal(home.activityScore, ranks.netDataGuildRank.scoreArray[home.guildActivityRank - 1]);

        await Act(client, ActionType.MemberLeave);
        // A uid of 0 stands for having no guild; own is the client's live data, so it needs no new
        // look.
        Assert.Equal((0, true), (own.uid, own.isReleaseGuild));
        await AssertSameState(client);
    }

    [Fact]
    public async Task What_a_guild_earned_before_is_not_for_newcomers()
    {
        ScriptedClient client = await Enter();
        SubPlayerData_Guild own = client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        // The player joins and leaves three times: after five days, again at the same moment, and
        // after ten more days.
        foreach (int daysAlone in new[] { 5, 0, 10 })
        {
            Now += TimeSpan.FromDays(daysAlone);
            GuildJoinResponse list = await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildList);
            await Join(
                client, GuildJoinRequest.ActionType.GuildJoin,
                list.openNetDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
                    .First(guild => guild.memberCount is > 5 and < 10).ConvertToDataGuild());
            int reached = client.Table.Get_SubTable<SubTable_GuildMarathonReward>().GetRewardLevel(own.activityScore_CurrentSeason_Guild);
            // A guild that had earned nothing yet would make the next two checks meaningless.
            Assert.NotEqual(0, reached);
            // The steps reached before count as already taken, so the newcomer is paid for later
            // ones only.
            Assert.Equal(reached, own.activityScore_LastGetMarationRewardLevel);
            Assert.Equal(0, CountWeeklyRewards(client));
            await Act(client, ActionType.MemberLeave);
        }
        await AssertSameState(client);
    }

    [Fact]
    public async Task A_week_pays_what_was_gathered_by_its_end()
    {
        ScriptedClient client = await Enter();
        SubPlayerData_Guild own = client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        DateTime monday = Now.Date;
        Now = monday.AddDays(4).AddHours(12); // nine in the evening
        var guild = new DataGuild();
        // Init comes before the name is set, as in each test that founds a guild, so that it
        // cannot overwrite the name.
        guild.Init();
        guild.name = "Lamplight";
        await Join(client, GuildJoinRequest.ActionType.GuildFounding, guild);
        Now += TimeSpan.FromHours(5);
        await client.Flush();
        // One member has come in by now, yet neither of the two has brought in any score during
        // these hours of the night.
        Assert.Equal(2, (await Act(client, ActionType.SelectDataGuild)).netDataGuildMemberBinaryList.Count);
        Assert.Equal((0, 0), (own.activityScore_CurrentSeason_Guild, own.dataBoss.getableRewardScore));

        // 14.9 hours are 14:54 UTC and thus 23:54 in UTC+9, six minutes before the day changes
        // there.
        Now = monday.AddDays(5).AddHours(14.9); // shortly before the player's Sunday
        await client.Flush();
        // Read just before the week ends, because the score belongs to the current season and
        // cannot be asked for afterwards.
        int reached = client.Table.Get_SubTable<SubTable_GuildMarathonReward>().GetRewardLevel(own.activityScore_CurrentSeason_Guild);
        Assert.NotEqual(0, reached);
        Now += TimeSpan.FromDays(10);
        await client.Flush();
        // One mail is expected for each step reached.
        Assert.Equal(reached, CountWeeklyRewards(client));
        await AssertSameState(client);
    }

    [Fact]
    public async Task Others_take_their_time()
    {
        ScriptedClient client = await Enter(language: "Korean");
        NetDataGuild? guild = null;
        // Not every guild makes newcomers wait, so these are looked up one after another until one
        // does and has room.
        foreach (string name in new[] { "달빛여관", "느티나무", "옛항구", "올빼미단", "차한잔", "바람부는날", "마지막불빛" })
        {
            guild = Open<NetDataGuild>(
                client, (await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildByName, new() { name = name })).netDataGuildBinary!);
            if (guild.joinType == GuildJoinType.Wait && guild.memberCount < guild.memberMaxCount) break;
        }
        // If no guild fitted, the loop ends with the last one it tried, which this check is there
        // to catch.
        Assert.Equal(GuildJoinType.Wait, guild!.joinType);
        await Join(client, GuildJoinRequest.ActionType.GuildJoin, guild.ConvertToDataGuild());
        // The request is noted and the guild shows up as waiting, but the player is not a member
        // until somebody has decided.
        Assert.Single((await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildList)).waitNetDataGuildBinaryList);
        Assert.False(client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().IsJoinGuild);
        Now += TimeSpan.FromHours(10);
        await client.Flush();
        Assert.Equal(guild.uid, client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().uid);
        await AssertSameState(client);
    }

    [Fact]
    public async Task A_founded_guild_grows_and_earns()
    {
        // The gems added further down come from a cheat, which only a server for developers
        // accepts.
        await RestartServer(Options with { IsForDevelopers = true });
        ScriptedClient client = await Enter();
        SubPlayerData_Guild own = client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        var guild = new DataGuild();
        guild.Init();
        guild.name = "Lamplight";
        Assert.Equal(GuildJoinResponse.ResultType.Success, (await Join(client, GuildJoinRequest.ActionType.GuildFounding, guild)).resultType);
        // Founding takes all the gems of a new player, which is why the change of name below fails
        // for its cost.
        Assert.Equal((GuildRoleType.Owner, 0L), (own.roleType, client.Player.CountOf(AssetId.Asset_Gem)));
        Assert.Equal(
            GuildActionResponse.ResultType.Fail_Cost_IsNotEnough,
            (await Act(client, ActionType.NameModify, new() { name = "Lanterns" })).resultType);

        client.Do(() => CheatActionItem_AssetCountable_Add.Run(client.PlayerData, client.UtcNow, AssetId.Asset_Gem, 1000));
        Assert.Equal(GuildActionResponse.ResultType.Success, (await Act(client, ActionType.NameModify, new() { name = "Lanterns" })).resultType);
        Assert.Equal("Lanterns", own.name);
        await AssertSameState(client);

        for (int day = 0; day < 8; day++)
        {
            Now += TimeSpan.FromDays(1);
            await client.Flush();
            // Comparing after each day shows on which day the two sides part, not merely that they
            // did.
            await AssertSameState(client);
        }
        GuildActionResponse home = await Act(client, ActionType.SelectDataGuild);
        Assert.Equal(10, home.netDataGuildMemberBinaryList.Count);
        // A guild with other members in it cannot be dissolved, not even by its owner.
        Assert.Equal(GuildActionResponse.ResultType.Fail_IsNotAlone, (await Act(client, ActionType.GuildDissolution)).resultType);
        long bot = home.netDataGuildMemberBinaryList.Select(
            record => Open<NetDataGuildMember>(client, record).playerUid).First(uid => uid != client.Uid);
        // Act has no parameter for a member, so this request is made directly.
        await client.Play<GuildActionRequest, GuildActionResponse>(
            "GuildAction", new() { actionType = ActionType.DelegateOwner, netDataGuildMember = { playerUid = bot } });
        // Who hands the guild over stays on as an admin.
        Assert.Equal(GuildRoleType.Admin, own.roleType);
        // Below a score of 50 there may be no reward to take; from 50 on there has to be one.
        Assert.True(own.dataBoss.canGetReward || own.dataBoss.getableRewardScore < 50);
        await AssertSameState(client);
    }

    /// <summary>
    /// In turn: no letters, one letter, eleven letters, a line break, and a good name with an
    /// emblem scaled out of bounds. "Lamplight" is accepted elsewhere, so in the last case only the
    /// emblem can be the reason.
    /// </summary>
    [Theory]
    [InlineData("!!", false)]
    [InlineData("A", false)]
    [InlineData("Elevenletrs", false)]
    [InlineData("Lamp\nlight", false)]
    [InlineData("Lamplight", true)]
    public async Task Nobody_founds_what_the_others_could_not_look_at(string name, bool hasBadEmblem)
    {
        ScriptedClient client = await Enter();
        var guild = new DataGuild();
        guild.Init();
        guild.name = name;
        if (hasBadEmblem) guild.emblem.outline.scale.xInt = 5000;
        long gems = client.Player.CountOf(AssetId.Asset_Gem);
        Assert.Equal(
            GuildJoinResponse.ResultType.Fail_Parameter_IsNull, (await Join(client, GuildJoinRequest.ActionType.GuildFounding, guild)).resultType);
        // The refusal must come before the payment.
        Assert.Equal(gems, client.Player.CountOf(AssetId.Asset_Gem));
    }

    [Fact]
    public async Task A_cell_of_the_boss_board_is_fought_once()
    {
        ScriptedClient client = await Enter();
        GuildJoinResponse list = await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildList);
        await Join(
            client, GuildJoinRequest.ActionType.GuildJoin,
            list.openNetDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
                .First(guild => guild.memberCount < guild.memberMaxCount)
                .ConvertToDataGuild());
        // The others need time to clear some cells; with none cleared, taken would be -1.
        Now += TimeSpan.FromHours(12);
        NetDataGuildBingo board = await Look(client);
        int free = Array.FindIndex(board.cellArray, cell => cell.state == NetDataGuildBingo.CellStateType.Normal);
        int taken = Array.FindIndex(board.cellArray, cell => cell.state == NetDataGuildBingo.CellStateType.Clear);
        Assert.Equal(
            GuildBossResponse.ResultType.Fail_ThisCellIsAlreadyClearCell,
            await Fight(client, GuildBossRequest.ActionType.BossBattleStart, taken));
        // A fight that was not started cannot be ended.
        Assert.Equal(GuildBossResponse.ResultType.Fail_YouDidNotStart, await Fight(client, GuildBossRequest.ActionType.BossBattleEnd, free));
        Assert.Equal(GuildBossResponse.ResultType.Success, await Fight(client, GuildBossRequest.ActionType.BossBattleStart, free));
        // Starting the same cell again is allowed and costs nothing more; only a different cell is
        // refused while this fight is open.
        Assert.Equal(GuildBossResponse.ResultType.Success, await Fight(client, GuildBossRequest.ActionType.BossBattleStart, free));
        Assert.Equal(
            GuildBossResponse.ResultType.Fail_YouAlreadyUsedAnotherCell,
            await Fight(client, GuildBossRequest.ActionType.BossBattleStart, free + 1));
        Assert.Equal(GuildBossResponse.ResultType.Success, await Fight(client, GuildBossRequest.ActionType.BossBattleEnd, free, 3));
        Assert.Equal(0, client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss.ticketCount);
        // The same cell as before is refused for another reason now: the fight of the day is over.
        Assert.Equal(GuildBossResponse.ResultType.Fail_AlreadyClear, await Fight(client, GuildBossRequest.ActionType.BossBattleStart, free + 1));
        // The board is fetched again, because the one above still shows the cell as free.
        NetDataGuildBingo.Cell cell = (await Look(client)).cellArray[free];
        Assert.Equal((client.Uid, 3, NetDataGuildBingo.CellStateType.Clear), (cell.userBasic!.uid, cell.clearPhase, cell.state));
        await AssertSameState(client);
    }

    [Fact]
    public async Task Whoever_does_most_helps_to_lead_and_an_owner_who_leaves_hands_over()
    {
        await RestartServer(Options with { IsForDevelopers = true });
        ScriptedClient client = await Enter();
        SubPlayerData_Guild own = client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>();
        GuildJoinResponse list = await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildList);
        NetDataGuild guild = list.openNetDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
            .First(guild => guild.memberCount is > 5 and < 10);
        await Join(client, GuildJoinRequest.ActionType.GuildJoin, guild.ConvertToDataGuild());
        // One owner, two admins, and 0 as the number of the player's own role, which is Normal
        // after joining.
        Assert.Equal((1, 2, 0), await CountRoles(client));
        // Despite the name of the result, an admin may do this too, as the same request shows
        // further down.
        Assert.Equal(GuildActionResponse.ResultType.Fail_IsNotOwner, (await Act(client, ActionType.SelectJoinWaitList)).resultType);

        // The score is added at once, but the role changes only with the week that passes next.
        client.Do(() => CheatActionItem_Guild_Add.Run(client.PlayerData, client.UtcNow, 0, 20_000));
        Now += TimeSpan.FromDays(7);
        await client.Flush();
        Assert.Equal(GuildRoleType.Admin, own.roleType);
        Assert.Equal(GuildActionResponse.ResultType.Success, (await Act(client, ActionType.SelectJoinWaitList)).resultType);
        // guild was read before the player joined, so it still has the old level.
        Assert.Equal(guild.guildLevel + 1, Open<DataGuild>(client, (await Act(client, ActionType.SelectDataGuild)).dataGuildBinary!).level);
        await AssertSameState(client);
        await Act(client, ActionType.MemberLeave);

        var founded = new DataGuild();
        founded.Init();
        founded.name = "Lamplight";
        // Founding costs gems, and this player may not have enough left.
        client.Do(() => CheatActionItem_AssetCountable_Add.Run(client.PlayerData, client.UtcNow, AssetId.Asset_Gem, 1000));
        await Join(client, GuildJoinRequest.ActionType.GuildFounding, founded);
        // Two days let others join; the guild can only outlive its owner if somebody is there to
        // take over.
        Now += TimeSpan.FromDays(2);
        await client.Flush();
        await Act(client, ActionType.MemberLeave);
        Assert.False(own.IsJoinGuild);
        GuildJoinResponse found = await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildByName, new() { name = "Lamplight" });
        // At least one member kept the guild alive, and at most nine leave a place for the player
        // to return to.
        Assert.InRange(Open<NetDataGuild>(client, found.netDataGuildBinary!).memberCount, 1, 9);
        await Join(client, GuildJoinRequest.ActionType.GuildJoin, Open<NetDataGuild>(client, found.netDataGuildBinary!).ConvertToDataGuild());
        // The founder comes back as an ordinary member, for the ownership stays with whoever took
        // it over.
        Assert.Equal(("Lamplight", GuildRoleType.Normal), (own.name, own.roleType));
        await AssertSameState(client);
    }

    /// <summary>Who plays along gets the third prize on most days, the fifth on a great one, and still has something to hope for.</summary>
    [Fact]
    public async Task A_full_guild_wins_all_prizes_of_the_boss_board_in_time()
    {
        ScriptedClient client = await Enter();
        GuildJoinResponse list = await Join(client, GuildJoinRequest.ActionType.SelectNetDataGuildList);
        // Nine members and the player make the full ten.
        await Join(
            client, GuildJoinRequest.ActionType.GuildJoin,
            list.openNetDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
                .First(guild => guild.memberCount == 9).ConvertToDataGuild());
        SubTable_GuildBingoReward prizes = client.Table.Get_SubTable<SubTable_GuildBingoReward>();
        List<int> steps = [];
        for (int day = 0; day < 42; day++)
        {
            // Each round jumps to 10:00 UTC of the following day, so every fight falls on a new
            // board.
            Now = Now.Date.AddDays(1).AddHours(10);
            await client.Flush();
            // The reward is that of the day before, so the first round has none to note. 42 rounds
            // give 41 steps.
            if (day > 0) steps.Add(prizes.Get_Item(client.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss.getableRewardScore)!.step);
            NetDataGuildBingo board = await Look(client);
            // Picks the free cell that helps most to finish a line: each is rated by the line
            // through it with the most cleared cells. A cell on lines with two and three cleared
            // counts as three; among equals the first wins. At least one cell must be free, and
            // each free one must lie on a line, or MaxBy or Max would throw.
            int cell = Enumerable.Range(0, board.cellArray.Length).Where(i => board.cellArray[i].state == NetDataGuildBingo.CellStateType.Normal)
                .MaxBy(i => Enumerable.Range(0, board.lineArray.Length).Select(line => board.GetThisLineCells(line)!).Where(line => line.Contains(i))
                    .Max(line => line.Count(other => board.cellArray[other].state == NetDataGuildBingo.CellStateType.Clear)));
            await Fight(client, GuildBossRequest.ActionType.BossBattleStart, cell);
            // Stands in for the fight itself: a wave counts as beaten if its level is within the
            // player's, which grows from 100 on the first day by 65 a day, to 750 on the eleventh
            // and 2765 on the last.
            int beaten = client.Do(() =>
            {
                StageTotalInfo hall = client.Table.Get_StageTotalInfo(board.cellArray[cell].worldId, 0)!;
                return hall.stageSubTableItem.spawnInfo_List.Count(
                    wave => (double)(hall.baseLevel * wave.enemyInfo_List[0].levelMultiply) <= 100 + 65 * day);
            });
            Assert.Equal(GuildBossResponse.ResultType.Success, await Fight(client, GuildBossRequest.ActionType.BossBattleEnd, cell, beaten));
        }
        // With 41 steps, whole-number division makes this 24 to 36 days with at least the third
        // prize.
        Assert.InRange(steps.Count(step => step >= 3), steps.Count * 6 / 10, steps.Count * 9 / 10);
        // The fifth prize has to come at least once, and on no more than 8 of the 41 days.
        Assert.InRange(steps.Count(step => step == 5), 1, steps.Count / 5);
    }

    /// <summary>Else whoever fills a line with his guild is the first of all on every day.</summary>
    [Fact]
    public async Task All_guilds_fill_lines_of_their_boards()
    {
        ScriptedClient client = await Enter();
        NetDataGuildRank ranks = (await client.Play<GuildRankRequest, GuildRankResponse>(
            "GuildRank", new() { actionType = GuildRankRequest.ActionType.GetBingoPrevSeasonRank })).netDataGuildRank!;
        const int MostWithoutLines = 10 * 10; // ten members, and each of them wins a whole hall that counts double
        // A score above 100 cannot come from cells alone, so it proves a line. At least one guild
        // must have one, but no more than half of them.
        Assert.InRange(ranks.scoreArray.Count(score => score > MostWithoutLines), 1, ranks.scoreArray.Length / 2);
    }

    [Fact]
    public async Task Yesterdays_places_stay_when_the_player_joins()
    {
        ScriptedClient client = await Enter();
        var request = new GuildRankRequest { actionType = GuildRankRequest.ActionType.GetBingoPrevSeasonRank };
        // Asked before joining, to have the order of yesterday without the player.
        NetDataGuildRank before = (await client.Play<GuildRankRequest, GuildRankResponse>("GuildRank", request)).netDataGuildRank!;
        // The guild is taken from the ranking itself, so that a newcomer who counted for yesterday
        // would change the score of a guild in it.
        await Join(
            client, GuildJoinRequest.ActionType.GuildJoin,
            before.netDataGuildBinaryList.Select(record => Open<NetDataGuild>(client, record))
                .First(static guild => guild.joinType == GuildJoinType.Open && guild.memberCount < guild.memberMaxCount).ConvertToDataGuild());
        // Compares the uids in their order, so two guilds that swapped places would fail as well.
        Assert.Equal(before.uidArray, (await client.Play<GuildRankRequest, GuildRankResponse>("GuildRank", request)).netDataGuildRank!.uidArray);
    }

    /// <summary>
    /// Counts the weekly reward mails in the client's own inbox by their title, one for each step
    /// paid.
    /// </summary>
    private static int CountWeeklyRewards(ScriptedClient client) => client.PlayerData.SubPlayerData_Asset.Get_AssetList<AssetInboxItem>()
        .Count(static mail => mail.titleStrId == "Str_InboxMsg_GuildContributionSeasonStepReward");

    /// <summary>
    /// Counts from the member list the server sends, the player included, and not from what the
    /// client believes of itself.
    /// </summary>
    private static async Task<(int Owners, int Admins, int Own)> CountRoles(ScriptedClient client)
    {
        GuildActionResponse home = await Act(client, ActionType.SelectDataGuild);
        NetDataGuildMember[] members = [.. home.netDataGuildMemberBinaryList.Select(record => Open<NetDataGuildMember>(client, record))];
        return (members.Count(member => member.roleType == GuildRoleType.Owner), members.Count(member => member.roleType == GuildRoleType.Admin),
            (int)members.First(member => member.playerUid == client.Uid).roleType);
    }

    /// <summary>
    /// Actions that concern no particular guild send an empty one, so dataGuild is never null.
    /// </summary>
    private static Task<GuildJoinResponse> Join(ScriptedClient client, GuildJoinRequest.ActionType action, DataGuild? guild = null) =>
        client.Play<GuildJoinRequest, GuildJoinResponse>("GuildJoin", new() { actionType = action, dataGuild = guild ?? new() });

    /// <summary>
    /// Works like Join, but for requests of a player to the guild he is in; a changed name, for
    /// instance, travels in guild.
    /// </summary>
    private static Task<GuildActionResponse> Act(ScriptedClient client, ActionType action, DataGuild? guild = null) =>
        client.Play<GuildActionRequest, GuildActionResponse>("GuildAction", new() { actionType = action, dataGuild = guild ?? new() });

    /// <summary>
    /// phase is the number of waves beaten and matters when a fight ends; a start leaves it at 0.
    /// </summary>
    private static async Task<GuildBossResponse.ResultType> Fight(
        ScriptedClient client, GuildBossRequest.ActionType action, int cell, int phase = 0) =>
        (await client.Play<GuildBossRequest, GuildBossResponse>("GuildBoss", new() { actionType = action, targetIndex = cell, clearPhase = phase })).resultType;

    /// <summary>
    /// A request without an action only reads the current board. Each call opens a new copy, so
    /// earlier boards do not change with it.
    /// </summary>
    private static async Task<NetDataGuildBingo> Look(ScriptedClient client) =>
        Open<NetDataGuildBingo>(client, (await client.Play<GuildBossRequest, GuildBossResponse>("GuildBoss", new())).bingoBinary_Curr!);
}
