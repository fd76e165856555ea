/*
 * Checks how players are seated in leagues and exchanged between them at the end of a season. The
 * constructor builds a game of three leagues from a text table, Gold with 2 seats, Silver with 6
 * and Bronze with 10. AddUser brings newcomers in at the bottom, while the tests seat players in
 * higher leagues directly. ChangeLeague returns a new game with a record of each move, and
 * LeagueSeasons.Seat_LeftOut then seats whoever the exchange left over. Groups shows the seating
 * in order, Leagues only who is in which league.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Rules.Modes;

public sealed class LeagueGameTests : RulesTest
{
    /// <summary>A league for 2, one of two groups for 3 each, and the large one at the bottom.</summary>
    private readonly LeagueGame _game;

    public LeagueGameTests()
    {
        // The order of the rows is the order of leagueList, so index 0 is the top league and a
        // smaller index means a higher one.
        Table table = TestTable.Create(("RankingPVPLeague", """
            Id|LeagueType|GroupCount|CountPerGroup|PromotionCount|DemotionCount
            Gold|Top|1|2|0|1
            Silver|Middle|2|3|1|1
            Bronze|Bottom|1|10|2|0
            """));
        _game = LeagueGame.Create(table);
    }

    [Fact]
    public void Newcomers_are_dealt_round_the_groups_and_taken_back_in_turn()
    {
        LeagueGame.League silver = _game.leagueList[1];
        // Players go to the two groups by turns, so 0, 2 and 4 meet in the first. The seventh
        // finds all six seats taken and is refused.
        for (int i = 0; i < 6; i++) Assert.True(silver.AddUserToEachGroupInOrder($"{i}"));
        Assert.False(silver.AddUserToEachGroupInOrder("too many"));
        Assert.Equal(["0 2 4", "1 3 5"], Groups(silver));
        // Both lists go place by place across the groups: first the two leaders, then a second;
        // from below the two last, then a second.
        Assert.Equal(["0", "1", "2"], silver.GetUserListFromTop(3));
        Assert.Equal(["4", "5", "2"], silver.GetUserListFromBottom(3));
        // Two removals take the last player of each group, which keeps the groups equally large.
        Assert.True(silver.RemoveUserToEachGroupInOrder());
        Assert.True(silver.RemoveUserToEachGroupInOrder());
        Assert.Equal(["0 2", "1 3"], Groups(silver));
        // Both group winners come before any second place. Players of equal place need not follow
        // the order of the groups.
        Assert.Equal(["1", "0", "3"], silver.Promotion(3));
        Assert.Null(silver.Demotion(2));
    }

    [Fact]
    public void The_first_season_sends_the_best_up()
    {
        for (int i = 0; i < 10; i++) Assert.True(_game.AddUser($"{i}"));
        LeagueGame next = _game.ChangeLeague().newLeagueGame;
        // The ten fill the seats from the top: two in Gold, six in Silver, and the last two stay
        // in Bronze.
        Assert.Equal(["0 1", "2 3 4 5 6 7", "8 9"], Leagues(next));
    }

    [Fact]
    public void Too_few_players_meet_in_the_lowest_league()
    {
        _game.leagueList[0].AddUserToEachGroupInOrder("king");
        for (int i = 0; i < 8; i++) _game.AddUser($"{i}");
        // Nine players are one fewer than in the first season above, and here all are put in
        // Bronze. Even the king loses his place in Gold.
        Assert.Equal(["", "", "0 1 2 3 4 5 6 7 king"], Leagues(_game.ChangeLeague().newLeagueGame));
    }

    [Fact]
    public void A_running_league_exchanges_its_best_and_last()
    {
        foreach (char uid in "ab") _game.leagueList[0].AddUserToEachGroupInOrder($"{uid}");
        // Dealt by turns, Silver's groups are c e g and d f h. So c and d win, and g and h come
        // last.
        foreach (char uid in "cdefgh") _game.leagueList[1].AddUserToEachGroupInOrder($"{uid}");
        foreach (char uid in "ijkl") _game.AddUser($"{uid}");
        LeagueGame.ChangeResultInfo result = _game.ChangeLeague();

        Assert.Equal(LeagueGame.ChangeResultType.Demotion, result.userChangeInfoDic["b"].changeResultType);
        // c and d win their groups, but above there is one seat only. The draw decides, and the server finds another one for who is left out.
        Assert.All(["c", "d"], uid => Assert.Equal((1, 0), (result.userChangeInfoDic[uid].prevLeagueIndex, result.userChangeInfoDic[uid].nextLeagueIndex)));
        // Twelve players went in. With c and d competing for the seat that b leaves, one of them
        // is missing from the new game.
        Assert.Equal(11, result.newLeagueGame.PlayerCount);
        LeagueSeasons.Seat_LeftOut(result);
        // The letters of all leagues are joined and sorted, so this holds only if each player has
        // exactly one seat, wherever it is.
        Assert.Equal("abcdefghijkl", string.Concat(Leagues(result.newLeagueGame).SelectMany(static league => league.Split(' ')).Order()));
        // Silver sends down one player per group, Bronze sends up two from its single group, so
        // two players cross in each direction.
        Assert.Equal(
            ["g", "h"],
            result.userChangeInfoDic.Values.Where(change => change.nextLeagueIndex == 2 && change.prevLeagueIndex == 1)
                .Select(change => change.uid)
                .Order());
        Assert.Equal(
            ["i", "j"],
            result.userChangeInfoDic.Values.Where(change => change.nextLeagueIndex == 1 && change.prevLeagueIndex == 2)
                .Select(change => change.uid)
                .Order());
    }

    [Fact]
    public void A_small_group_may_send_nobody()
    {
        var group = new LeagueGame.Group { uid_List = [.. "abcde".Select(uid => $"{uid}")] };
        Dictionary<LeagueGame.ChangeResultType, List<string>> changes = group.GetChangeDic(2, 2);
        // With two up and two down, one of the five stays. The check relies on the order in which
        // the result lists its groups: up, staying, down.
        Assert.Equal(["ab", "c", "de"], changes.Values.Select(static uids => string.Concat(uids)));
        // Demotion lists the last player first. Asking five players for six promotions gives null
        // and one logged error instead of a shorter list.
        Assert.Equal(["e", "d"], group.GetDemotionList(2)!);
        Assert.Null(group.GetPromotionList(6));
        Assert.Single(TakeErrors());
    }

    private static string[] Groups(LeagueGame.League league) => [.. league.group_List.Select(group => string.Join(' ', group.uid_List))];

    /// <summary>
    /// Sorting within each league hides groups and places, so a draw between equals cannot change
    /// the text.
    /// </summary>
    private static string[] Leagues(LeagueGame game) =>
        [.. game.leagueList.Select(league => string.Join(' ', league.group_List.SelectMany(group => group.uid_List).Order(StringComparer.Ordinal)))];
}
