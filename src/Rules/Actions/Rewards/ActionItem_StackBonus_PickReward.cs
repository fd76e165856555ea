/*
 * Exchanges points of a stack bonus for one reward. Run finds the bonus row, checks the points and
 * picks a reward item by how often this bonus was drawn before. Everything that can fail comes
 * before the first change. Then the reward is added, the points are paid, both counters rise and
 * listeners are told.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Draws a reward for the points of a full gauge.</summary>
public sealed class ActionItem_StackBonus_PickReward : ClientActionItem
{
    public string stackBonusId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAssets = [];
    [XmlIgnore] public List<EnterBattleCharacterInfo> enterBattleCharacterInfo_List = [];

    public enum FailType { NotActive, NotEnoughStackPoint }

    public static ActionItem_StackBonus_PickReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_StackBonusId) =>
        Start(new ActionItem_StackBonus_PickReward { stackBonusId = p_StackBonusId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var stackBonus = Get<SubPlayerData_StackBonus>();
        if (Table.Get_SubTable<SubTable_StackBonusConfig>().Get_Item(stackBonusId) is not { } row) return Error();
        if (!row.active) return Fail(out failType, FailType.NotActive);
        (int points, long phase) = (stackBonus.GetStackPoint(stackBonusId), stackBonus.GetPickCount(stackBonusId));
        // Negative points are an error and not merely too few.
        if (points < 0) return Error();
        if (points < row.pickStackPoint) return Fail(out failType, FailType.NotEnoughStackPoint);
        if (Table.Get_SubTable<SubTable_StackBonusPickReward>().Get_Item(row.pickRewardId) is not { } rewards) return Error();
        // The phase is the number of earlier picks of this bonus, so it is 0 for a count of 0.
        if (stackBonus.PickRewardItem(rewards, phase) is not { } item || Value(item.rewardAssetId, item.rewardAssetCount) is not { } reward)
            return Error();

        addedAssets = Apply_Add(reward);
        // Only the price is taken off, and the surplus stays: 130 points at a price of 100 leave
        // 30.
        stackBonus.Apply_Add_Stack(stackBonusId, -row.pickStackPoint);
        // Counts picks over all bonuses, while the dictionary below counts them for each id.
        stackBonus.totalPickCount++;
        // Built on the phase read at the start: after 4 picks the draw uses 4, and 5 is stored for
        // the next.
        stackBonus.pickCountDic[stackBonusId] = phase + 1;
        // Listeners find points and counters already updated.
        stackBonus.onPickReward?.Invoke(stackBonusId);
        Apply_ActionLog(SubPlayerData_Action.Create_ActionLogForAsset(row.strId_PickRewardLogTitle, addedAssets));
        enterBattleCharacterInfo_List = Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAssets, true);
        actionLog = new Log { stackBonusId = stackBonusId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string stackBonusId = "";
    }
}
