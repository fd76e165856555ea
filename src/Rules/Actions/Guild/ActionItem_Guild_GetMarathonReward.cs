/*
 * Rewards are taken strictly one after another, and the last level taken is the state that
 * enforces this. Run checks the level, the order and the guild's score and fetches the reward
 * before it changes anything. Then it adds the reward, moves the last level forward and refreshes
 * the notification.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the next reward of the guild's marathon.</summary>
public sealed class ActionItem_Guild_GetMarathonReward : ClientActionItem
{
    public int marathonRewardLevel;
    [XmlIgnore] public List<Asset> addedAssets = [];
    [XmlIgnore] public FailType failType;

    public enum FailType { MaxLevel, NotNextLevel, NotEnoughActivityScore }

    public static ActionItem_Guild_GetMarathonReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_MarathonRewardLevel) =>
        Start(new ActionItem_Guild_GetMarathonReward { marathonRewardLevel = p_MarathonRewardLevel }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        // A level without a row in the table is reported as MaxLevel, whether or not it would have
        // been the next one.
        if (Table.Get_SubTable<SubTable_GuildMarathonReward>().TryGet_Item(marathonRewardLevel) is not { } row)
            return Fail(out failType, FailType.MaxLevel);
        // With 3 as the last level taken, 4 is accepted, while 3 and 5 both fail. This also stops
        // a reward from being taken twice.
        if (marathonRewardLevel != guild.activityScore_LastGetMarationRewardLevel + 1) return Fail(out failType, FailType.NotNextLevel);
        if (guild.activityScore_CurrentSeason_Guild < row.requiredActivityScore) return Fail(out failType, FailType.NotEnoughActivityScore);
        if (guild.GetMarathonRewardAsset(marathonRewardLevel) is not { } reward) return Error();

        addedAssets = Apply_Add(reward);
        guild.activityScore_LastGetMarationRewardLevel = marathonRewardLevel;
        // Comes after the new level is stored, so that the notification is worked out from it.
        guild.Apply_Refresh_MarathonRewardNoti();
        actionLog = new Log { marathonRewardLevel = marathonRewardLevel };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int marathonRewardLevel;
    }
}
