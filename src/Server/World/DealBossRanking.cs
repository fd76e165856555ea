/*
 * Ranks the player's best recorded duel against one boss among the duels of the bots. Get computes
 * the list anew on each call, and Create_Summary turns one of its entries into what the client is
 * sent. A bot's amount depends on the time alone, not on the boss.
 */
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
        // The player is there even with 0, so whoever looks for his rank must check the amount. On
        // equal amounts he stands behind the bots, since the sort is stable and he is added last.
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
        (NetDataUserBasic user, NetDataTeamPreset team) = BotIntroduction.Create(p_Session, p_Entry.Bot, p_WorldId);
        return new()
        {
            userBasic = user,
            worldClearInfo_Dic =
            {
                [p_WorldId] = new()
                {
                    worldId = p_WorldId,
                    bestDealAmount = p_Entry.Amount,
                    netDataTeamPreset = team,
                },
            },
        };
    }
}
