namespace ROzuredura.Server;

/// <summary>Who has won most seasons.</summary>
internal static class HallOfFame
{
    private const int Places = 20;

    /// <summary>Everybody with his deck, the most successful first.</summary>
    public static List<(LeagueRecord.Champion Champion, NetDataPVPDeck Deck)> Get(Session p_Session, List<LeagueRecord.Champion> p_Champion_List) =>
    [
        .. p_Champion_List.OrderByDescending(static champion => champion.count)
            .ThenByDescending(static champion => champion.seasonId, StringComparer.Ordinal)
            .Take(Places)
            .Select(champion => (champion, Create_Deck(p_Session, champion.uid))),
    ];

    private static NetDataPVPDeck Create_Deck(Session p_Session, long p_Uid)
    {
        DateTime now = p_Session.World.UtcNow;
        return p_Session.Population.Find(p_Uid) is { } bot
            ? BotTeam.Create_Deck(p_Session.PlayerData.table, bot, now, ModeId.RankingPVP, bot.Get_Power(now))
            : p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>().Create_NetDataPVPDeck();
    }
}
