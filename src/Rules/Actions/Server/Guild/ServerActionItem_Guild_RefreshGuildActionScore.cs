/*
 * Overwrites the guild's season score in the player's data with the caller's number, then works
 * out the marathon notice again.
 */
namespace ROzuredura;

/// <summary>Tells the activity score of the whole guild.</summary>
public sealed class ServerActionItem_Guild_RefreshGuildActionScore : ServerActionItem
{
    public long guildActivityScore;

    public static ServerActionItem_Guild_RefreshGuildActionScore Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_GuildActivityScore) =>
        Start(new ServerActionItem_Guild_RefreshGuildActionScore { guildActivityScore = p_GuildActivityScore }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // A total, not a difference: a second run with the same number leaves the same score.
        guild.activityScore_CurrentSeason_Guild = guildActivityScore;
        guild.Apply_Refresh_MarathonRewardNoti();
        return Success();
    }
}
