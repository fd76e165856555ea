/*
 * Keeps count of the seasons that players have won and lists the winners with their decks.
 * LeagueSeasons calls Honor when a season ends, and Write_Past when it founds a league with no
 * champions yet, to fill the lists with bots. Each winner has one entry in a list, with his wins
 * and his latest season.
 */
namespace ROzuredura.Server;

/// <summary>Who has won most seasons.</summary>
internal static class HallOfFame
{
    private const int Places = 20, PastDays = 60, TopPlaces = 30;

    /// <summary>Everybody with his deck, the most successful first.</summary>
    public static List<(LeagueRecord.Champion Champion, NetDataPVPDeck Deck)> Get(Session p_Session, List<LeagueRecord.Champion> p_Champion_List) =>
    [
        .. p_Champion_List.OrderByDescending(static champion => champion.count)
            .ThenByDescending(static champion => champion.seasonId, StringComparer.Ordinal)
            .Take(Places)
            .Select(champion => (champion, Create_Deck(p_Session, champion.uid))),
    ];

    /// <summary>
    /// Has to be called in the order of the days, because seasonId is simply overwritten and shall
    /// stay the latest win. Get relies on it to put the more recent winner first among equal
    /// counts.
    /// </summary>
    public static void Honor(List<LeagueRecord.Champion> p_Champion_List, long p_Uid, DateTime p_Day)
    {
        LeagueRecord.Champion? champion = p_Champion_List.Find(each => each.uid == p_Uid);
        if (champion == null) p_Champion_List.Add(champion = new() { uid = p_Uid });
        champion.seasonId = LeagueSeasons.Get_SeasonId(p_Day);
        champion.count++;
    }

    /// <summary>Leagues were fought before the player came.</summary>
    public static void Write_Past(Session p_Session)
    {
        LeagueRecord record = p_Session.PlayerWorld.league;
        // Runs from sixty days ago up to yesterday. Today's season is still open and has no
        // winner.
        for (DateTime day = p_Session.LocalNow.Date.AddDays(-PastDays); day < p_Session.LocalNow.Date; day = day.AddDays(1))
        {
            Bot[] players = [.. p_Session.Population.Get_All(day).Where(bot => bot.Created < day)];
            // Luck decides only among the thirty strongest of that day; the rookies below compete
            // without such a limit.
            Honor_Luckiest(record.champion_List, players.OrderByDescending(bot => bot.Get_Power(day)).Take(TopPlaces), day);
            Honor_Luckiest(record.rookieChampion_List, players.Where(bot => bot.Created > day.AddDays(-LeagueScore.RookieDays)), day);
        }
    }

    private static void Honor_Luckiest(List<LeagueRecord.Champion> p_Champion_List, IEnumerable<Bot> p_Players, DateTime p_Day)
    {
        // Skill 0.4 with a roll of 0.8 gives 0.8 and beats skill 0.6 with a roll of 0.2, which
        // gives 0.7. On a day without candidates MaxBy returns null and nobody is honoured.
        if (p_Players.MaxBy(bot => bot.Skill + 0.5 * Dice.Roll(bot.Uid, p_Day.Ticks)) is { } winner) Honor(p_Champion_List, winner.Uid, p_Day);
    }

    /// <summary>
    /// A uid that is not in the population is the player's, whose deck comes from his own data.
    /// </summary>
    private static NetDataPVPDeck Create_Deck(Session p_Session, long p_Uid) =>
        p_Session.Population.Find(p_Uid) is { } bot
            ? BotTeam.Create_Deck(p_Session, bot, ModeId.RankingPVP, bot.Get_Power(p_Session.World.UtcNow))
            : p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck();
}
