/*
 * Works out the standings of one league season without storing what bots did: their battles, wins
 * and points are computed anew for each ranking, while the player's own come from his saved season
 * data. Current, Ended and Previous pick a season from the LeagueRecord and fix how much of its
 * day counts. Get_Ranking and Get_RookieRanking turn the uids of the groups into scores through
 * Get_Score and sort them with Rank. Create_Summary stamps a score with this season's id, so pass
 * it scores from the same instance.
 */
using System.Globalization;

namespace ROzuredura.Server;

/// <summary>One season of the ranked league as a player sees it.</summary>
internal sealed class RankedLeague
{
    private readonly Session _session;
    private readonly Table _table;
    private readonly LeagueGame _game;
    private readonly string _seasonId;
    /// <summary>
    /// The base from which Get_Score rolls the power of a bot's opponents.
    /// </summary>
    private readonly long _power;

    /// <summary>How much of the season's day has passed.</summary>
    private readonly double _dayPart;

    private RankedLeague(Session p_Session, LeagueGame p_Game, string p_SeasonId, long p_Power, double p_DayPart)
    {
        (_session, _table, _game, _seasonId, _power, _dayPart) = (p_Session, p_Session.PlayerData.table, p_Game, p_SeasonId, p_Power, p_DayPart);
        foreach (LeagueGame.League league in p_Game.leagueList) league.Contract(_table);
    }

    private static CultureInfo Culture => CultureInfo.InvariantCulture;

    public static RankedLeague Current(Session p_Session)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        // The season id is itself the date on which the season starts: 18 hours later 0.75 of the
        // day has passed, and after 24 hours Min holds the part at 1.
        double days = (p_Session.LocalNow - DateTime.Parse(record.seasonId, Culture)).TotalDays;
        return new(p_Session, record.game, record.seasonId, record.power, Math.Min(1, days));
    }

    /// <summary>The season whose day is over.</summary>
    public static RankedLeague Ended(Session p_Session)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        return new(p_Session, record.game, record.seasonId, record.power, 1);
    }

    /// <summary>None before the second season.</summary>
    public static RankedLeague? Previous(Session p_Session)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        return record.prevSeasonId == "" ? null : new(p_Session, record.prevGame, record.prevSeasonId, record.prevPower, 1);
    }

    /// <summary>Everybody of a group, best first; nobody for a group that does not exist.</summary>
    public List<LeagueScore> Get_Ranking(string p_LeagueId, int p_GroupIndex)
    {
        if (_game.leagueList.Find(league => league.id == p_LeagueId) is not { } league || p_GroupIndex < 0 || p_GroupIndex >= league.GroupCount)
            return [];
        return [.. Rank(league.group_List[p_GroupIndex].uid_List.Select(uid => Get_Score(uid, league, p_GroupIndex)))];
    }

    /// <summary>Everybody of all leagues who began less than a month ago.</summary>
    public List<LeagueScore> Get_RookieRanking()
    {
        DateTime limit = _session.World.UtcNow.AddDays(-LeagueScore.RookieDays);
        // The score has to come before the filter, because it brings the Bot whose creation date
        // is compared; the player has none, so his own date is used. Someone created exactly 30
        // days ago is already out.
        return [.. Rank(
            from league in _game.leagueList
            from entry in league.group_List.Index()
            from uid in entry.Item.uid_List
            let score = Get_Score(uid, league, entry.Index)
            where (score.Bot?.Created ?? _session.PlayerData.createdDateTime) > limit
            select score)];
    }

    public NetDataUserRankingPVPRankSummary Create_Summary(LeagueScore p_Score)
    {
        (NetDataUserBasic user, NetDataTeamPreset team) = BotIntroduction.Create(_session, p_Score.Bot, TeamPresetId.RankingPVP_0);
        // The player's ranking characters are spread over two presets, so those of the second are
        // appended to the first. A bot's team stays as BotIntroduction made it.
        if (p_Score.Bot == null)
            team.netDataCharacter_List.AddRange(_session.PlayerData.CreateNetDataTeamPreset(TeamPresetId.RankingPVP_1).netDataCharacter_List);
        return new()
        {
            userBasic = user,
            netDataTeamPreset = team,
            dailySeasonWinPoint = p_Score.WinPoint,
            dailySeasonWinCount = p_Score.WinCount,
            dailySeasonLoseCount = p_Score.LoseCount,
            seasonId = _seasonId,
            leagueId = p_Score.League.id,
            groupIndex = p_Score.GroupIndex,
        };
    }

    /// <summary>
    /// Equal points are decided by wins, then by the lower uid, so the order does not hang on how
    /// the groups list their members: 50 points with 4 wins stand before 50 with 3.
    /// </summary>
    private static IOrderedEnumerable<LeagueScore> Rank(IEnumerable<LeagueScore> p_Scores) =>
        p_Scores.OrderByDescending(static score => score.WinPoint).ThenByDescending(static score => score.WinCount).ThenBy(static score => score.Uid);

    private LeagueScore Get_Score(string p_Uid, LeagueGame.League p_League, int p_GroupIndex)
    {
        long uid = long.Parse(p_Uid, Culture);
        if (uid == _session.Account.Uid)
        {
            DataRankingPVPSeason own = _session.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().currDailySeason;
            // The season may be the current or the previous one in his data; if neither carries
            // its id, he is listed with zeros.
            if (own.seasonId != _seasonId) own = _session.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().prevDailySeason;
            return own.seasonId == _seasonId
                ? new(uid, null, p_League, p_GroupIndex, own.winPoint, own.winCount, own.loseCount)
                : new(uid, null, p_League, p_GroupIndex, 0, 0, 0);
        }

        // Whoever is not the player must be known to the Population, for the bot is used without a
        // null check.
        Bot bot = _session.Population.Find(uid)!;
        // The season as a whole number of days. With the uid and a slot number it keys the rolls:
        // 1 and 2 for the number of battles, 10 onwards for wins, 1000 onwards for power. The last
        // two ranges stay apart below 990 battles.
        long day = DateTime.Parse(_seasonId, Culture).Ticks / TimeSpan.TicksPerDay;
        SubTableItem_RankingPVPLeague row = p_League.subTableItem;
        double appetite = bot.Zeal * 0.7 * (0.5 + Dice.Roll(uid, day, 1));
        // The cast cuts off the fraction. With Zeal 1 and a first roll of 0.5 the appetite is 0.7;
        // 10 challenges at half a day give 3.5, a second roll of 0.4 adds 0.2, and 3.7 becomes 3
        // battles.
        int battles = (int)(row.maxChallengeCount * Math.Min(1, appetite) * _dayPart + Dice.Roll(uid, day, 2) * _dayPart);
        int wins = 0, points = 0;
        for (int battle = 0; battle < battles; battle++)
        {
            bool isWin = Dice.Roll(uid, day, 10 + battle) < 0.35 + 0.5 * bot.Skill;
            // A roll of 0 gives 60% of the season's power, a roll of 0.5 gives 95%.
            long power = (long)(_power * (0.6 + 0.7 * Dice.Roll(uid, day, 1000 + battle)));
            // Points are added for a lost battle too, with whatever CalcWinPoint gives for it.
            points += SubPlayerData_RankingPVP.CalcWinPoint(_table, isWin, row.leagueType, power);
            if (isWin) wins++;
        }
        return new(uid, bot, p_League, p_GroupIndex, points, wins, battles - wins);
    }
}

/// <param name="Bot">None for the player himself.</param>
internal sealed record LeagueScore(long Uid, Bot? Bot, LeagueGame.League League, int GroupIndex, int WinPoint, int WinCount, int LoseCount)
{
    public const int RookieDays = 30;
}
