/*
 * Names the team presets and maps each one to the game mode it is used in. Several presets can
 * share a mode, so the mapping runs only from preset to mode. A new id has to be added to the
 * constants, to All and to ToModeId, because neither of the latter picks it up by itself.
 */
namespace ROzuredura;

public static class TeamPresetId
{
    public const string Campaign = "Campaign";
    public const string DailyBoss_Neutral = "DailyBoss_Neutral";
    public const string DailyBoss_Fire = "DailyBoss_Fire";
    public const string DailyBoss_Water = "DailyBoss_Water";
    public const string DailyBoss_Tree = "DailyBoss_Tree";
    public const string DealBoss_Neutral = "DealBoss_Neutral";
    public const string Journey_0 = "Journey_0";
    public const string Journey_1 = "Journey_1";
    public const string Journey_2 = "Journey_2";
    public const string FriendlyPVP_0 = "FriendlyPVP_0";
    public const string FriendlyPVP_1 = "FriendlyPVP_1";
    public const string RankingPVP_0 = "RankingPVP_0";
    public const string RankingPVP_1 = "RankingPVP_1";
    public const string GuildBoss = "GuildBoss";
    public const string WorldBoss = "WorldBoss";

    /// <summary>
    /// Builds a new array on each access, so a caller that changes its copy does not affect others.
    /// </summary>
    public static string[] All =>
    [
        Campaign, DailyBoss_Neutral, DailyBoss_Fire, DailyBoss_Water, DailyBoss_Tree, DealBoss_Neutral, Journey_0, Journey_1, Journey_2,
        FriendlyPVP_0, FriendlyPVP_1, RankingPVP_0, RankingPVP_1, GuildBoss, WorldBoss,
    ];

    /// <summary>
    /// Matches the whole id, not its prefix: Journey_2 gives Journey, while an unlisted Journey_3
    /// or null throws with the id as message.
    /// </summary>
    public static ModeId ToModeId(string p_TeamPresetId) => p_TeamPresetId switch
    {
        Campaign => ModeId.Campaign,
        DailyBoss_Neutral or DailyBoss_Fire or DailyBoss_Water or DailyBoss_Tree => ModeId.DailyBoss,
        DealBoss_Neutral => ModeId.DealBoss,
        Journey_0 or Journey_1 or Journey_2 => ModeId.Journey,
        FriendlyPVP_0 or FriendlyPVP_1 => ModeId.FriendlyPVP,
        RankingPVP_0 or RankingPVP_1 => ModeId.RankingPVP,
        GuildBoss => ModeId.GuildBoss,
        WorldBoss => ModeId.WorldBoss,
        _ => throw new NotImplementedException(p_TeamPresetId),
    };
}
