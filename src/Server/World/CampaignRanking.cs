/*
 * Works out the ranking of one campaign world afresh on each call, since the bots' results are not
 * stored but follow from their uid, the time and the dice. Get gives each bot a stage and a
 * duration, drops those who never went there, adds the player's own recorded result and sorts.
 * Create_Summary turns one entry of that list into what the client is sent.
 */
namespace ROzuredura.Server;

/// <summary>How far everybody has come in one world of the campaign.</summary>
internal static class CampaignRanking
{
    private const int LeastDuration = 120, MostDuration = 550;

    /// <param name="Bot">None for the player himself.</param>
    internal sealed record Entry(Bot? Bot, int StageIndex, int Duration);

    public static List<Entry> Get(Session p_Session, string p_WorldId)
    {
        DateTime now = p_Session.World.UtcNow;
        SubTable_World worlds = p_Session.PlayerData.table.Get_SubTable<SubTable_World>();
        if (worlds.TryGet_Item(p_WorldId) is not { } world) return [];
        List<SubTableItem_World> all = worlds.GetItemList(ModeId.Campaign);
        int worldIndex = all.IndexOf(world), lastStageIndex = world.StageCount - 1;
        var own = p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess(p_WorldId);
        // The player is added after the filter, so he is in the list even with stage -1. Equal
        // stages are settled by the shorter duration, and on a full tie he stands behind the bots,
        // because the sort is stable and he comes last.
        return
        [
            .. p_Session.Population.Get_All(now)
                .Select(
                    bot => new Entry(
                        bot, Math.Min(lastStageIndex, Get_StageIndex(bot, now, worldIndex, all.Count)),
                        LeastDuration + Dice.Pick(MostDuration - LeastDuration, bot.Uid, worldIndex, 30)))
                .Where(static entry => entry.StageIndex >= 0)
                .Append(new Entry(null, own?.farthestSuccessStageIndex ?? -1, own?.farthestSuccessStageMultipliedDuration ?? 0))
                .OrderByDescending(static entry => entry.StageIndex).ThenBy(static entry => entry.Duration),
        ];
    }

    public static NetDataUserCampaignRankSummary Create_Summary(Session p_Session, string p_WorldId, Entry p_Entry)
    {
        (NetDataUserBasic user, NetDataTeamPreset team) = BotIntroduction.Create(p_Session, p_Entry.Bot, TeamPresetId.Campaign);
        return new()
        {
            userBasic = user,
            worldClearInfo_Dic =
            {
                [p_WorldId] = new()
                {
                    worldId = p_WorldId,
                    bestStageIndex = p_Entry.StageIndex,
                    bestMultipliedDuration = p_Entry.Duration,
                    netDataTeamPreset = team,
                },
            },
        };
    }

    /// <summary>Everybody has a world he likes best; through the others he has gone once or not at all.</summary>
    private static int Get_StageIndex(Bot p_Bot, DateTime p_UtcNow, int p_WorldIndex, int p_WorldCount)
    {
        // With a farthest stage of 100 and a roll of 0.5, another world gets (int)(100 * 0.3) - 1
        // = 29. A roll under 0.2 ends at -1 or lower, which Get filters out as never gone there.
        int farthest = p_Bot.Get_StageIndex(p_UtcNow);
        return Dice.Pick(p_WorldCount, p_Bot.Uid, 31) == p_WorldIndex
            ? farthest
            : (int)(farthest * (Dice.Roll(p_Bot.Uid, 32, p_WorldIndex) - 0.2)) - 1;
    }
}
