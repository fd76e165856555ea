/*
 * Copies the season id, the scores of the current and the previous season and the IsNew flag from
 * the caller's data into the player's guild data.
 */
namespace ROzuredura;

/// <summary>Tells the scores of a new season. The marathon starts over.</summary>
public sealed class ServerActionItem_Guild_RefreshSeasonInfo : ServerActionItem
{
    public GuildSeasonInfo guildSeasonInfo;

    public static ServerActionItem_Guild_RefreshSeasonInfo Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, GuildSeasonInfo p_GuildSeasonInfo) =>
        Start(new ServerActionItem_Guild_RefreshSeasonInfo { guildSeasonInfo = p_GuildSeasonInfo }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        guild.activityScore_CurrentSeasonIdString = guildSeasonInfo.activityScore_CurrentSeasonIdString;
        guild.activityScore_CurrentSeason = guildSeasonInfo.activityScore_CurrentSeason;
        guild.activityScore_PreviousSeason = guildSeasonInfo.activityScore_PreviousSeason;
        guild.activityScore_IsNew = guildSeasonInfo.activityScore_IsNew;
        // ServerActionItem_Guild_GetMarathonRewardsByInbox reads this level, so mails for the old
        // season have to be made before the reset; afterwards they would begin at level 1.
        guild.activityScore_LastGetMarationRewardLevel = 0;
        guild.Apply_Refresh_MarathonRewardNoti();
        return Success();
    }
}
