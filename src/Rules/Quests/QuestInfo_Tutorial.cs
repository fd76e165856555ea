/*
 * Handles one task in an ordered tutorial group, judged by the progress that the group shares. A
 * task is open once its group and place are reached and the player's level suffices, and
 * completion does not close it. Taking the reward refuses unopened and completed tasks, raises the
 * group's progress, and only then hands out the reward. Guide data is optional.
 */
namespace ROzuredura;

public sealed class QuestInfo_Tutorial(PlayerData p_PlayerData, SubTableItem_Quest p_SubTableItem, QuestTermsInfo p_TermsInfo)
    : QuestInfo(p_PlayerData, p_SubTableItem, p_TermsInfo)
{
    public int GroupIndex => _subTableItem.groupIndex;
    public int Progress => _subTableItem.progress;
    public int ProgressNum => Progress + 1;
    public int TotalProgressCount => _subPlayerData_Quest.Get_TutorialTotalProgressCount(GroupIndex);
    public bool IsLastInGroup => ProgressNum == TotalProgressCount;
    public bool UseGuide => _subTableItem.SubTableItem_Guide != null;
    public List<string> GuideTargetLabel_List => _subTableItem.SubTableItem_Guide?.targetLabel_List ?? [];

    /// <summary>The level that some dragons shall reach; 0 when the task is another.</summary>
    public int AskedDragonLevel => _termsInfo is QuestTermsInfo_UncommonDragonLevel { Level: var level } ? level : 0;

    /// <summary>
    /// With group progress 2, tasks 0 to 2 pass the progress check and task 3 does not.
    /// </summary>
    public override bool IsOpen =>
        _subPlayerData_Quest.currentTutorialGroupIndex >= GroupIndex && GroupProgress >= Progress && IsEnoughGoddessLevel;
    public override bool IsOnCounting => IsOpen && !IsTermsComplete;
    public override bool IsComplete => Progress < GroupProgress;

    private int GroupProgress => _subPlayerData_Quest.Get_DataTutorial(GroupIndex)!.progress;

    public override List<Asset>? Apply_Take_Reward()
    {
        if (!IsOpen)
        {
            RulesLog.Error("열리지 않은 튜토리얼 입니다.");
            return null;
        }
        // IsOpen still holds for a finished task, so this check is what stops a second reward.
        if (IsComplete)
        {
            RulesLog.Error("이미 완료된 튜토리얼 입니다.");
            return null;
        }
        _subPlayerData_Quest.Apply_TutorialProgressUp(GroupIndex);
        return Take_RewardAsset();
    }
}
