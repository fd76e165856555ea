/*
 * Pays the guild boss reward that is waiting in the guild data. Run refuses the season still in
 * progress and a reward that is not available, then finds the reward row by getableRewardScore.
 * The flag canGetReward is the guard against taking it twice, and it is cleared only after the
 * reward has been added.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the reward of a finished season of the guild boss.</summary>
public sealed class ActionItem_GuildBoss_GetReward : ClientActionItem
{
    public string seasonId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public Asset? addedAsset;

    public enum FailType { CurrentSeason, CannotGetReward }

    public static ActionItem_GuildBoss_GetReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_SeasonId) =>
        Start(new ActionItem_GuildBoss_GetReward { seasonId = p_SeasonId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var guild = Get<SubPlayerData_Guild>();
        if (seasonId == guild.dataBoss.currentSeasonId) return Fail(out failType, FailType.CurrentSeason);
        if (!guild.dataBoss.canGetReward) return Fail(out failType, FailType.CannotGetReward);
        // A score without a row, or a row whose asset has no value, ends in Error while
        // canGetReward is still set.
        if (Table.Get_SubTable<SubTable_GuildBingoReward>().Get_Item(guild.dataBoss.getableRewardScore) is not { } row) return Error();
        if (Value(row.rewardAssetId, row.rewardAssetCount) is not { } reward) return Error();

        Apply_Add(reward);
        addedAsset = reward;
        // Cleared before the refresh, so the notification is worked out from the new state.
        guild.dataBoss.canGetReward = false;
        guild.Apply_Refresh_GuildBossRewardNoti();
        actionLog = new Log { seasonId = seasonId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string seasonId = "";
    }
}
