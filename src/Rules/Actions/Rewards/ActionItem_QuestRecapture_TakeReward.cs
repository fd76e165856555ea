/*
 * Pays the reward of the current recapture group and advances the league of groups by one. Run
 * needs the group's quest, full progress, a reward not yet taken and at least one reward asset;
 * until then nothing changes. It then adds the assets, marks the quest, raises the index and tells
 * listeners which group was paid.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the reward of a finished group of recapture missions, which opens the next group.</summary>
public sealed class ActionItem_QuestRecapture_TakeReward : ClientActionItem
{
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAssetList = [];
    [XmlIgnore] public List<EnterBattleCharacterInfo> enterBattleCharacterInfo_List = [];

    public enum FailType { NotReadyProgress, AlreadyTaked }

    public static ActionItem_QuestRecapture_TakeReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_QuestRecapture_TakeReward(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var quests = Get<SubPlayerData_Quest>();
        // Kept because the index moves on below, while the event and the log must still name the
        // finished group.
        int groupIndex = quests.currentRecaptureGroupIndex;
        if (quests.Get_CurrentRecaptureInfo() is not { } quest)
        {
            RulesLog.Error($"questInfo가 존재하지 않습니다. groupIndex : {groupIndex}");
            return Error();
        }
        // Progress equal to the total is enough.
        if (quest.DataRecapture.progress < quest.TotalProgressCount) return Fail(out failType, FailType.NotReadyProgress);
        if (quest.DataRecapture.isTakeReward) return Fail(out failType, FailType.AlreadyTaked);
        List<Asset> rewards = quests.Get_RecaptureGroupRewardAsset_List(groupIndex);
        // An empty reward list is an error, so the group is not closed without a payment.
        if (rewards.Count == 0)
        {
            RulesLog.Error($"탈환 임무 그룹 보상 받기 실패. groupIndex : {groupIndex}");
            return Error();
        }
        addedAssetList = Apply_Add(rewards);
        quest.DataRecapture.isTakeReward = true;
        quests.currentRecaptureGroupIndex++;
        playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId.MainMenu_RecaptureMission, quests.RecaptureGroupRewardNotiKey);
        // With group 3 finished, listeners receive 3 while currentRecaptureGroupIndex is already
        // 4.
        quests.InvokeRecaptureGroupRewardTaked(groupIndex);
        enterBattleCharacterInfo_List = Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAssetList, true);
        // The quest was fetched before the index moved, so its id belongs to the finished group.
        actionLog = new Log { groupIndex = groupIndex, questId = quest.QuestId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int groupIndex;
        public string questId = "";
    }
}
