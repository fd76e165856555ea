/*
 * Writes the news that Notices puts on the boards. Get_Issue finds the local day of the latest
 * issue, and Write_Paper or Write_Event then composes the text for that same day from the league
 * record, the population, the guild ranking and the player's progress. Both go through Write,
 * which picks a template by a turn number and fills in the facts. No issue is stored, so a text is
 * composed again whenever it is needed.
 */
using System.Globalization;

namespace ROzuredura.Server;

/// <summary>
/// What happened in the player's own world (content/server/news.tsv): the valley's paper every Monday, and on the board of events the
/// boss that wakes in the middle of the week and the guild season that begins on Sunday.
/// </summary>
internal static class ValleyNews
{
    /// <summary>A newcomer reads the welcome first.</summary>
    private const int DaysOfWelcome = 2;

    /// <summary>
    /// Write divides by the number of texts, so each kind it is asked for needs at least one row.
    /// </summary>
    private static readonly ILookup<string, TableRow> Texts = ServerSheet.Get_Rows("news").ToLookup(static row => row.String("Kind"));

    /// <summary>The local day of the latest issue; minimal before the first.</summary>
    public static DateTime Get_Issue(Session p_Session, bool p_IsEvent)
    {
        DayOfWeek[] days = p_IsEvent ? [DayOfWeek.Wednesday, DayOfWeek.Sunday] : [DayOfWeek.Monday];
        // Walks back to the nearest day of issue: on a Friday that is Monday for the paper and
        // Wednesday for events, on a Tuesday it is Sunday for events.
        DateTime day = p_Session.LocalNow.Date;
        while (!days.Contains(day.DayOfWeek)) day = day.AddDays(-1);
        // Someone who began on a Saturday gets a paper on Monday, two days later; someone who
        // began on Sunday waits for the Monday after.
        return day >= Get_Start(p_Session).AddDays(DaysOfWelcome) ? day : default;
    }

    public static string Write_Event(Session p_Session, DateTime p_Day)
    {
        if (p_Day.DayOfWeek == DayOfWeek.Sunday) return Write(p_Session, "Season", Get_Week(p_Day), Get_BestGuild(p_Session, p_Day).Guild.name);
        string[] awake =
        [
            .. p_Session.PlayerData.table.Get_SubTable<SubTable_DailyBossAttribute>().tableItem_Dic.Values
                .Where(row => row.IsEnableDay(p_Day.DayOfWeek)).Select(static row => row.attributeId),
        ];
        (int turn, int boss) = Math.DivRem(Get_Week(p_Day), awake.Length);
        return Write(p_Session, $"Woke_{awake[boss]}", turn);
    }

    public static string Write_Paper(Session p_Session, DateTime p_Day)
    {
        PlayerData player = p_Session.PlayerData;
        int week = Get_Week(p_Day);
        // The second fact is the number of the issue: 2 days after the start (2 - 1) / 7 is 0 and
        // gives 1, after 9 days it gives 2.
        List<string> parts = [Write(p_Session, "Title", week, 1 + ((p_Day - Get_Start(p_Session)).Days - 1) / 7)];
        // A week without a champion leaves this paragraph out.
        if (p_Session.PlayerWorld.league.champion_List.Where(each => Is_ThisWeek(each, p_Day)).MaxBy(static each => each.count) is { } champion)
        {
            string kind = champion.uid == player.uid ? "ChampionYou" : "Champion";
            parts.Add(Write(p_Session, kind, week, Get_Name(p_Session, champion.uid), champion.count));
        }

        DateTime until = TimeUtil.ToUtcTime(p_Day, player.CreatedServerUtcOffset), from = until.AddDays(-7);
        Bot[] bots = [.. p_Session.Population.Get_All(until)];
        // Bots created within the week have no earlier stage to compare and are left out; at least
        // one older bot must exist.
        Bot climber = bots.Where(bot => bot.Created < from).MaxBy(bot => bot.Get_StageIndex(until) - bot.Get_StageIndex(from))!;
        parts.Add(Write(p_Session, "Climber", week, climber.Nickname, climber.Get_StageIndex(until) - climber.Get_StageIndex(from)));
        (DataGuild guild, long score) = Get_BestGuild(p_Session, p_Day);
        parts.Add(Write(p_Session, guild.uid == p_Session.PlayerWorld.guild.guild?.uid ? "GuildYou" : "Guild", week, guild.name, score));
        Bot[] newcomers = Array.FindAll(bots, bot => bot.Created >= from);
        // A single newcomer is not worth a paragraph. The one named is the last in the order of
        // the population.
        if (newcomers.Length > 1) parts.Add(Write(p_Session, "Newcomers", week, newcomers.Length, newcomers[^1].Nickname));
        int stage = player.Get_SubPlayerData<SubPlayerData_Campaign>().FarthestSuccessStageIndex_ForAllWorld + 1;
        parts.Add(Write(p_Session, "You", week, player.nickname, stage));
        parts.Add(Write(p_Session, "Small", week));
        return string.Join("\n\n", parts);
    }

    /// <summary>No text comes back before all others of its kind have had their turn.</summary>
    private static string Write(Session p_Session, string p_Kind, int p_Turn, params object[] p_Facts)
    {
        TableRow[] texts = [.. Texts[p_Kind]];
        // With 7 texts, week 100 takes the one at index 2, and the next week the one at index 3.
        return string.Format(CultureInfo.InvariantCulture, texts[p_Turn % texts.Length].String(p_Session.Language), p_Facts);
    }

    /// <summary>
    /// Day 0 of the calendar is a Monday, so the number changes on Mondays, and the Wednesday and
    /// Sunday that follow share it.
    /// </summary>
    private static int Get_Week(DateTime p_Day) => (int)(p_Day.Ticks / TimeSpan.TicksPerDay / 7);

    private static (DataGuild Guild, long Score) Get_BestGuild(Session p_Session, DateTime p_Day)
    {
        // Sunday counts as 0, so a Sunday stays where it is and a Monday goes back one day. The
        // guild season asked for is the one that began a week before that Sunday; its first entry
        // is taken as the best.
        DateTime sunday = p_Day.AddDays(-(int)p_Day.DayOfWeek);
        return GuildRanking.Get_Activity(p_Session, GuildWeek.Get_Ended(LeagueSeasons.Get_SeasonId(sunday.AddDays(-7))))[0];
    }

    /// <summary>
    /// Compares ids as text, which relies on their sorting in the order of their dates. A season
    /// exactly 7 days before the issue still counts.
    /// </summary>
    private static bool Is_ThisWeek(LeagueRecord.Champion p_Champion, DateTime p_Day) =>
        string.CompareOrdinal(p_Champion.seasonId, LeagueSeasons.Get_SeasonId(p_Day.AddDays(-7))) >= 0;

    /// <summary>
    /// The player is not looked for among the bots' names: whoever the Population does not find
    /// gets his nickname.
    /// </summary>
    private static string Get_Name(Session p_Session, long p_Uid) => p_Session.Population.Find(p_Uid)?.Nickname ?? p_Session.PlayerData.nickname;

    private static DateTime Get_Start(Session p_Session) =>
        TimeUtil.ToLocalTime(p_Session.PlayerData.createdDateTime, p_Session.PlayerData.CreatedServerUtcOffset).Date;
}
