/*
 * Pays rank rewards at the first run on a new local day, for each world that has a rank range. The
 * place comes from DealBossRanking or CampaignRanking, where the entry without a bot is the
 * player. The day of the last payment is kept in rankDay, so further runs on that day do nothing.
 */
namespace ROzuredura.Server;

/// <summary>Pays every day for the player's places in the rankings that never end.</summary>
internal static class DailyRanks
{
    public static void Run(Session p_Session)
    {
        DateTime today = p_Session.LocalNow.Date, last = p_Session.PlayerWorld.rankDay;
        if (last == today) return;
        // Noted before anything is paid, so a run that breaks off halfway does not pay twice.
        // Several days away are paid as one.
        p_Session.PlayerWorld.rankDay = today;
        p_Session.Keep_World();
        // Without an earlier day this is the first run: it only starts the count.
        if (last == default) return;

        SubTable_World worlds = p_Session.PlayerData.table.Get_SubTable<SubTable_World>();
        foreach (SubTableItem_World world in worlds.tableItem_Dic.Values.Where(static world => world.rankRangeId.Length > 0))
        {
            (int rank, int userCount) = world.modeId == ModeId.DealBoss
                ? Get_DuelRank(p_Session, world.worldId)
                : Get_CampaignRank(p_Session, world.worldId);
            if (rank > 0)
                ServerActionItem_RankReward.Run(
                    p_Session.PlayerData, p_Session.ActionTime, world.rankRangeId, rank, userCount, Str_InboxMsg_RankReward, []);
        }
    }

    /// <returns>Rank 0 for a player who has done nothing there yet.</returns>
    private static (int Rank, int UserCount) Get_CampaignRank(Session p_Session, string p_WorldId)
    {
        List<CampaignRanking.Entry> ranking = CampaignRanking.Get(p_Session, p_WorldId);
        // FindIndex gives -1 when the player has no stage, and the added 1 makes that rank 0;
        // index 0 becomes rank 1.
        return (ranking.FindIndex(static entry => entry is { Bot: null, StageIndex: >= 0 }) + 1, ranking.Count);
    }

    /// <returns>Rank 0 for a player who has done nothing there yet.</returns>
    private static (int Rank, int UserCount) Get_DuelRank(Session p_Session, string p_WorldId)
    {
        List<DealBossRanking.Entry> ranking = DealBossRanking.Get(p_Session, p_WorldId);
        return (ranking.FindIndex(static entry => entry is { Bot: null, Amount: > 0 }) + 1, ranking.Count);
    }
}
