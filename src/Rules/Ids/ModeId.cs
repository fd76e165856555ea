/*
 * Lists the game modes to which TeamPresetId maps its team preset ids.
 */
namespace ROzuredura;

public enum ModeId
{
    Campaign,
    DailyBoss,
    DealBoss,
    Journey,
    FriendlyPVP,
    RankingPVP,
    GuildBoss,
    WorldBoss,
}
