/*
 * Moves the ranked league from one local day to the next. Run compares the stored season id with
 * today: on the same day it only adjusts the player's strength; otherwise it founds a league, or
 * rewards the old season and lets Change_Season close each day that has passed. At the end it
 * sends the player the old and the new season in one action. The methods share the LeagueRecord of
 * the world, and Change_Season files its results under record.seasonId, which Run therefore sets
 * before each call.
 */
using System.Globalization;

namespace ROzuredura.Server;

/// <summary>Ends the ranked league's season when the day is over, and begins the next.</summary>
internal static class LeagueSeasons
{
    /// <summary>A longer absence changes nothing more.</summary>
    private const int MostMissedDays = 7;

    public static void Run(Session p_Session)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        DateTime today = p_Session.LocalNow.Date;
        PlayerData player = p_Session.PlayerData;
        if (record.seasonId == Get_SeasonId(today))
        {
            Grow_Along(p_Session, record);
            return;
        }

        // Taken before anything changes: this is the last season that the player's data knows,
        // with his challenges in it.
        DataRankingPVPSeason last = player.Get_SubPlayerData<SubPlayerData_RankingPVP>().currDailySeason;
        // A league that does not match the tables is replaced without a reward, as its groups no
        // longer correspond to table rows.
        bool isNewEnter = record.seasonId == "" || !IsFitting(record.game, player.table);
        int rankIndex = 0, rookieRankIndex = 0;
        if (isNewEnter)
        {
            record.game = Found(p_Session);
            // A league may be founded anew later; the test keeps the invented past from being
            // counted a second time.
            if (record.champion_List.Count == 0) HallOfFame.Write_Past(p_Session);
        }
        else
        {
            (rankIndex, rookieRankIndex) = Reward(p_Session, last);
            DateTime day = DateTime.Parse(record.seasonId, CultureInfo.InvariantCulture);
            // A season from yesterday is closed in one round. One from ten days ago starts at
            // seven days ago and takes seven rounds. The reward above must come first, because
            // each round replaces the groups it is read from.
            for (day = Later(day, today.AddDays(-MostMissedDays)); day < today; day = day.AddDays(1))
            {
                // Change_Season takes the day of the champions and of the previous season from
                // here.
                record.seasonId = Get_SeasonId(day);
                Change_Season(p_Session);
            }
            // After one missed midnight the ids agree and the ranks from Reward stand. After a
            // longer absence yesterday's season is one the player has never seen, so its place and
            // ranks are looked up.
            if (record.prevSeasonId != last.seasonId) last = Find_MissedSeason(p_Session, last.isRookie, out rankIndex, out rookieRankIndex);
        }
        record.seasonId = Get_SeasonId(today);
        // Measured only now, after the closed seasons were filed with the strength that belonged
        // to them.
        record.power = Get_Power(player);
        p_Session.Keep_World();

        (string leagueId, int groupIndex) = Find(record.game, p_Session.Account.Uid);
        bool isRookie = p_Session.World.UtcNow < player.createdDateTime.AddDays(LeagueScore.RookieDays);
        var next = new DataRankingPVPSeason { seasonId = record.seasonId, leagueId = leagueId, groupIndex = groupIndex, isRookie = isRookie };
        ServerActionItem_RankingPVP_DailySeasonReset.Run(player, p_Session.ActionTime, rankIndex, rookieRankIndex, last, next, isNewEnter);
    }

    /// <summary>
    /// Year first and with fixed digits, so that ids sort as text in the order of days, as
    /// HallOfFame does, and can be parsed back. Guild weeks and boss days use the same form.
    /// </summary>
    public static string Get_SeasonId(DateTime p_Day) => p_Day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>A newcomer grows a hundredfold on his first day; the others of his league must not stay behind.</summary>
    private static void Grow_Along(Session p_Session, LeagueRecord p_Record)
    {
        // Only the very first season grows along. Later ones get 0 here, which is never above a
        // stored strength that is not negative, so the method returns. The value can rise but not
        // fall.
        long power = p_Record.prevSeasonId == "" ? Get_Power(p_Session.PlayerData) : 0;
        if (power <= p_Record.power) return;
        p_Record.power = power;
        p_Session.Keep_World();
    }

    /// <summary>Whoever has fought gets what his rank is worth.</summary>
    private static (int RankIndex, int RookieRankIndex) Reward(Session p_Session, DataRankingPVPSeason p_Last)
    {
        RankedLeague season = RankedLeague.Ended(p_Session);
        List<LeagueScore> group = season.Get_Ranking(p_Last.leagueId, p_Last.groupIndex);
        int rankIndex = Find_Player(group), rookieRankIndex = Find_Player(season.Get_RookieRanking());
        // An index of -1 means that the player is not in the group. Without a challenge in that
        // season he gets no reward, whatever his rank.
        if (rankIndex >= 0 && p_Last.ChallengeCount > 0)
        {
            SubTableItem_RankingPVPLeague row = group[rankIndex].League.subTableItem;
            // Ranks for the reward count from 1, the index from 0: index 2 is sent as third place
            // of group.Count.
            ServerActionItem_RankReward.Run(
                p_Session.PlayerData, p_Session.ActionTime, row.rankRangeId, rankIndex + 1, group.Count, Str_InboxMsg_LeagueReward, [row.strId_Name]);
        }
        // The action takes no negative ranks, so a player who is not found, for example one who is
        // no rookie, is passed on as 0.
        return (Math.Max(0, rankIndex), Math.Max(0, rookieRankIndex));
    }

    /// <summary>"Yesterday" is the day before this one, also for whoever has not fought then.</summary>
    private static DataRankingPVPSeason Find_MissedSeason(Session p_Session, bool p_IsRookie, out int o_RankIndex, out int o_RookieRankIndex)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        // Needs a season that Change_Season has filed as the previous one.
        RankedLeague season = RankedLeague.Previous(p_Session)!;
        (string leagueId, int groupIndex) = Find(record.prevGame, p_Session.Account.Uid);
        o_RankIndex = Math.Max(0, Find_Player(season.Get_Ranking(leagueId, groupIndex)));
        o_RookieRankIndex = Math.Max(0, Find_Player(season.Get_RookieRanking()));
        // The rookie mark is carried over from the last season that the player knew.
        return new() { seasonId = record.prevSeasonId, leagueId = leagueId, groupIndex = groupIndex, isRookie = p_IsRookie };
    }

    /// <summary>
    /// The player is the entry without a bot; -1 if the ranking does not hold him.
    /// </summary>
    private static int Find_Player(List<LeagueScore> p_Ranking) => p_Ranking.FindIndex(static score => score.Bot == null);

    /// <summary>
    /// Closes the day in record.seasonId: puts the groups in their final order, honours the
    /// winners, files the season as the previous one and seats everybody for the next.
    /// </summary>
    private static void Change_Season(Session p_Session)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        RankedLeague season = RankedLeague.Ended(p_Session);
        // The order is written into the groups before they are filed and before ChangeLeague is
        // called, so that both work with the final ranks.
        foreach (LeagueGame.League league in record.game.leagueList)
            foreach ((int i, LeagueGame.Group group) in league.group_List.Index())
                group.uid_List = [.. season.Get_Ranking(league.id, i).Select(static score => score.Uid.ToString(CultureInfo.InvariantCulture))];
        DateTime day = DateTime.Parse(record.seasonId, CultureInfo.InvariantCulture);
        // The champion is the first of the first group in the first league of the list. An empty
        // ranking honours nobody.
        if (season.Get_Ranking(record.game.leagueList[0].id, 0) is [var champion, ..]) HallOfFame.Honor(record.champion_List, champion.Uid, day);
        if (season.Get_RookieRanking() is [var rookie, ..]) HallOfFame.Honor(record.rookieChampion_List, rookie.Uid, day);

        (record.prevSeasonId, record.prevGame, record.prevPower) = (record.seasonId, record.game, record.power);
        LeagueGame.ChangeResultInfo change = record.game.ChangeLeague();
        // Done while the change info is at hand: Find throws for somebody without a seat, and
        // IsFitting rejects a game that lacks one.
        Seat_LeftOut(change);
        record.game = change.newLeagueGame;
        // Bots whose place has passed to a successor are exchanged in the new season only; the
        // filed one keeps those who fought in it. The player is not in the population and keeps
        // his uid.
        foreach (LeagueGame.Group group in record.game.leagueList.SelectMany(static league => league.group_List))
            group.uid_List = group.uid_List.ConvertAll(
                uid => p_Session.Population.Find(Parse(uid)) is { } bot
                    ? Text(p_Session.Population.Get_Successor(bot, p_Session.World.UtcNow).Uid)
                    : uid);
    }

    /// <summary>Nobody falls out of the leagues: the nearest one that has room takes him, if possible on the side he came from.</summary>
    internal static void Seat_LeftOut(LeagueGame.ChangeResultInfo p_Change)
    {
        List<LeagueGame.League> leagues = p_Change.newLeagueGame.leagueList;
        HashSet<string> seated = [.. leagues.SelectMany(static league => league.group_List).SelectMany(static group => group.uid_List)];
        // For somebody meant for league 2 who came from 3, the order is 2, 3, 1, then 4 before 0.
        // Any stops at the first league that accepts him, so he is added once.
        foreach (LeagueGame.UserChangeInfo user in p_Change.userChangeInfoDic.Values.Where(user => !seated.Contains(user.uid)))
            Enumerable.Range(0, leagues.Count)
                .OrderBy(i => Math.Abs(i - user.nextLeagueIndex)).ThenBy(i => Math.Abs(i - user.prevLeagueIndex))
                .Any(i => leagues[i].AddUserToEachGroupInOrder(user.uid));
    }

    /// <summary>The strongest are in the highest league already; the player begins at the bottom.</summary>
    private static LeagueGame Found(Session p_Session)
    {
        DateTime now = p_Session.World.UtcNow;
        LeagueGame game = LeagueGame.Create(p_Session.PlayerData.table);
        // The player is seated before the bots, while there is still room for him.
        game.AddUser(Text(p_Session.Account.Uid));
        // From the strongest down, each bot goes to the first league that is not full, so the list
        // of leagues fills from its front. If all are full, the bot is left out.
        foreach (Bot bot in p_Session.Population.Get_All(now).OrderByDescending(bot => bot.Get_Power(now)))
            game.leagueList.Find(league => !league.IsFullCount)?.AddUserToEachGroupInOrder(Text(bot.Uid));
        return game;
    }

    /// <summary>Newer tables may bring other leagues.</summary>
    private static bool IsFitting(LeagueGame p_Game, Table p_Table) =>
        p_Game.PlayerCount == Population.Count + 1 && p_Game.leagueList.Select(static league => (league.id, league.GroupCount))
            .SequenceEqual(p_Table.Get_SubTable<SubTable_RankingPVPLeague>().tableItem_Dic.Values.Select(static row => (row.id, row.groupCount)));

    /// <summary>
    /// The uid must have a seat, or First throws. The group index is then found too, since the
    /// league was chosen for holding him.
    /// </summary>
    private static (string LeagueId, int GroupIndex) Find(LeagueGame p_Game, long p_Uid)
    {
        LeagueGame.League league = p_Game.leagueList.First(league => league.group_List.Exists(group => group.uid_List.Contains(Text(p_Uid))));
        return (league.id, league.group_List.FindIndex(group => group.uid_List.Contains(Text(p_Uid))));
    }

    /// <summary>
    /// Uses the ranked deck if one can be had, else the campaign team, which has to exist.
    /// </summary>
    private static long Get_Power(PlayerData p_PlayerData) =>
        p_PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().CheckAndCreate_NetDataPVPDeck()?.battlePowerAmount
        ?? (long)p_PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign)!.Get_TotalPowerAmount();

    private static DateTime Later(DateTime p_A, DateTime p_B) => p_A > p_B ? p_A : p_B;

    /// <summary>
    /// Groups keep uids as text. Writing and reading both ignore the machine's culture, so that
    /// comparing texts finds the same player.
    /// </summary>
    private static string Text(long p_Uid) => p_Uid.ToString(CultureInfo.InvariantCulture);

    private static long Parse(string p_Uid) => long.Parse(p_Uid, CultureInfo.InvariantCulture);
}
