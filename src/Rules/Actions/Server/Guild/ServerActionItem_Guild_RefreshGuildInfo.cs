/*
 * Brings the player's guild data in line with the membership that the caller passes. A change of
 * uid counts as a move, and Apply_Move then resets season progress and boss rewards before the new
 * identity is stored. Without a move, only a rise to owner is noted. Notices are refreshed last,
 * and only after a move.
 */
namespace ROzuredura;

/// <summary>Tells the player's membership: the guild that they joined or left, and their role in it.</summary>
public sealed class ServerActionItem_Guild_RefreshGuildInfo : ServerActionItem
{
    public GuildInfo guildInfo;
    public long guildActivityScore;

    public static ServerActionItem_Guild_RefreshGuildInfo Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, GuildInfo p_GuildInfo, long p_GuildActivityScore) =>
        Start(
            new ServerActionItem_Guild_RefreshGuildInfo { guildInfo = p_GuildInfo, guildActivityScore = p_GuildActivityScore },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // Must be worked out before uid is overwritten below, since both the reset and the later
        // refresh depend on it.
        bool hasMoved = guild.uid != guildInfo.uid;
        if (hasMoved) Apply_Move(guild);
        else if (guild.roleType != guildInfo.roleType && guildInfo.roleType == GuildRoleType.Owner) guild.isNewOwner = true;
        guild.uid = guildInfo.uid;
        guild.name = guildInfo.name;
        guild.emblem = guildInfo.emblem?.Duplicate();
        guild.roleType = guildInfo.roleType;
        if (hasMoved) Apply_Refresh_Noti(guild);
        return Success();
    }

    private void Apply_Move(SubPlayerData_Guild p_Guild)
    {
        p_Guild.activityScore_CurrentSeason = 0;
        p_Guild.joinDateTime = actionDateTime;
        p_Guild.activityScore_LastUpdate = 0;
        p_Guild.dataBoss.canGetReward = false;
        p_Guild.dataBoss.getableRewardScore = 0;
        // Rewards that the new guild has passed are not the player's.
        p_Guild.activityScore_LastGetMarationRewardLevel = Table.Get_SubTable<SubTable_GuildMarathonReward>().GetRewardLevel(guildActivityScore);
        // A uid above 0 means that the player joined. The level set above then stays: if the
        // guild's score already reaches level 4, the first one open to the player is 5.
        if (guildInfo.uid > 0)
        {
            playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstGuildJoin);
            return;
        }
        p_Guild.activityScore_CurrentSeason_Guild = 0;
        p_Guild.isReleaseGuild = true;
        // Replaces the level derived from the score above, since a player without a guild starts
        // from 0.
        p_Guild.activityScore_LastGetMarationRewardLevel = 0;
    }

    /// <summary>The red dots depend on the membership, so it comes first.</summary>
    private static void Apply_Refresh_Noti(SubPlayerData_Guild p_Guild)
    {
        p_Guild.Apply_Refresh_MarathonRewardNoti();
        p_Guild.Apply_Refresh_GuildBossRewardNoti();
        p_Guild.Apply_Refresh_GuildBossTicketNoti();
    }
}
