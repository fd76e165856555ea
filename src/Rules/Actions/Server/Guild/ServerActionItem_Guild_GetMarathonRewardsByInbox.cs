/*
 * Turns the activity score that the caller passes into a reward level and mails the assets of the
 * levels above the last one taken, up to and including that level.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>At the end of a season the marathon rewards that the player left come by mail.</summary>
public sealed class ServerActionItem_Guild_GetMarathonRewardsByInbox : ServerActionItem
{
    private const int ExpireDays = 3;

    public long guildActivityScore;
    [XmlIgnore] public List<Asset> addedAssets = [];

    public static ServerActionItem_Guild_GetMarathonRewardsByInbox Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_GuildActivityScore) =>
        Start(new ServerActionItem_Guild_GetMarathonRewardsByInbox { guildActivityScore = p_GuildActivityScore }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        int reached = Table.Get_SubTable<SubTable_GuildMarathonReward>().GetRewardLevel(guildActivityScore);
        // With level 2 taken and level 5 reached, levels 3, 4 and 5 are handled. If the taken
        // level is equal or higher, the loop does not run and only the log is written.
        for (int i = guild.activityScore_LastGetMarationRewardLevel + 1; i <= reached; i++)
        {
            // A level without a reward is skipped, so that the ones after it are still paid.
            if (guild.GetMarathonRewardAsset(i) is not { } reward) continue;
            foreach (Asset asset in Assets.Pick(reward, true, false))
                Get<SubPlayerData_Inbox>().Apply_Add_Inbox(Str_InboxMsg_GuildContributionSeasonStepReward, [], asset, ExpireDays);
        }
        actionLog = new Log { guildActivityScore = guildActivityScore };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public long guildActivityScore;
    }
}
