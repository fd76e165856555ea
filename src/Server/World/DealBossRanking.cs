namespace ROzuredura.Server;

/// <summary>The best duels against one boss.</summary>
internal static class DealBossRanking
{
    /// <param name="Bot">None for the player himself.</param>
    internal sealed record Entry(Bot? Bot, long Amount);

    public static List<Entry> Get(Session p_Session, string p_WorldId)
    {
        DateTime now = p_Session.World.UtcNow;
        long own = p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_DealBoss>()._dataRecord_Dic.GetValueOrDefault(p_WorldId)?.bestDealAmount ?? 0;
        return
        [
            .. p_Session.Population.Get_All(now)
                .Select(bot => new Entry(bot, bot.Get_Duel(now)))
                .Append(new Entry(null, own))
                .OrderByDescending(static entry => entry.Amount),
        ];
    }

    public static NetDataUserDealBossRankSummary Create_Summary(Session p_Session, string p_WorldId, Entry p_Entry)
    {
        PlayerData player = p_Session.PlayerData;
        DateTime now = p_Session.World.UtcNow;
        return new()
        {
            userBasic = p_Entry.Bot is { } other ? BotIntroduction.Create(p_Session, other) : player.CreateNetDataUserBasic(),
            worldClearInfo_Dic =
            {
                [p_WorldId] = new()
                {
                    worldId = p_WorldId,
                    bestDealAmount = p_Entry.Amount,
                    netDataTeamPreset = p_Entry.Bot is { } bot
                        ? BotTeam.Create(player.table, bot, now, 6)
                        : player.CreateNetDataTeamPreset(p_WorldId),
                },
            },
        };
    }
}
