/*
 * Pays the marathon reward of the level that the caller names, then stores that level as the last
 * one taken.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The server pays a reward of the guild's marathon.</summary>
public sealed class ServerActionItem_Guild_GetMarathonReward : ServerActionItem
{
    public int marathonRewardLevel;
    [XmlIgnore] public List<Asset> addedAssets = [];

    public static ServerActionItem_Guild_GetMarathonReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_MarathonRewardLevel) =>
        Start(new ServerActionItem_Guild_GetMarathonReward { marathonRewardLevel = p_MarathonRewardLevel }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // A level without a reward ends in an error before anything is paid or marked.
        if (guild.GetMarathonRewardAsset(marathonRewardLevel) is not { } reward) return Error();
        addedAssets = Apply_Add(reward);
        // ServerActionItem_Guild_GetMarathonRewardsByInbox starts one above this level, so once 3
        // is stored here, the mails begin with level 4.
        guild.activityScore_LastGetMarationRewardLevel = marathonRewardLevel;
        actionLog = new Log { marathonRewardLevel = marathonRewardLevel };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int marathonRewardLevel;
    }
}
