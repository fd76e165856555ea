/*
 * Pays a quest by its id. Run reports a quest that is not open first, then unmet terms, then one
 * with no step left. The quest itself hands out its reward; Run then offers the assets to the
 * campaign team and checks whether the tutorial is now complete.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the reward of a quest whose goal is reached.</summary>
public sealed class ActionItem_Quest_TakeReward : ClientActionItem
{
    public string questId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> rewardAsset_List = [];

    public enum FailType { NotOpen, NotTermsComplete, MaxStep }

    public static ActionItem_Quest_TakeReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_QuestId) =>
        Start(new ActionItem_Quest_TakeReward { questId = p_QuestId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var quests = Get<SubPlayerData_Quest>();
        if (quests.Get_QuestInfo(questId) is not { } quest) return Error();
        if (!quest.IsOpen) return Fail(out failType, FailType.NotOpen);
        if (!quest.IsTermsComplete) return Fail(out failType, FailType.NotTermsComplete);
        if (quest.IsComplete) return Fail(out failType, FailType.MaxStep);

        // Read before the reward is taken, so the log names the step that was paid. Quests other
        // than achievements count as step 1.
        int step = (quest as QuestInfo_Achievement)?.CurrentStep ?? 1;
        rewardAsset_List = quest.Apply_Take_Reward()!;
        Characters.Apply_AddMemberToCampaignTeam_FromAsset(rewardAsset_List, true);
        // Asked after the reward is taken, so that this very quest can be the one that completes
        // the tutorial.
        if (quests.IsCompleteTutorial()) playerData.Apply_Satisfy_SingularEvent(SingularEventId.tutorialComplete);
        actionLog = new Log { questId = questId, step = step };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string questId = "";
        public int step;
    }
}
