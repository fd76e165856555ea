/*
 * Runs a quest in steps, where each reward taken raises the stored step and, through the terms
 * object, sets the next goal. The step is held by both the data and the terms object, and the two
 * have to change together.
 */
namespace ROzuredura;

/// <summary>A goal that grows with every step taken.</summary>
public sealed class QuestInfo_Achievement : QuestInfo
{
    private readonly DataQuestAchievement _data;

    public QuestInfo_Achievement(PlayerData p_PlayerData, SubTableItem_Quest p_SubTableItem, QuestTermsInfo p_TermsInfo)
        : base(p_PlayerData, p_SubTableItem, p_TermsInfo)
    {
        _data = _subPlayerData_Quest.Get_DataAchievement(QuestId)!;
        _termsInfo.Step = _data.step;
        // The base constructor judged before Step was set, so its result is replaced.
        Remember_TermsComplete(IsTermsComplete);
    }

    public int CurrentStep => _data.step;
    public int MaxStep => _subTableItem.maxStep;
    /// <summary>
    /// With maxStep 5, step 5 is still to be done; the quest is complete from step 6.
    /// </summary>
    public bool IsMaxStepComplete => MaxStep < CurrentStep;

    public override bool IsOpen => IsEnoughGoddessLevel;
    public override bool IsOnCounting => !IsTermsComplete;
    public override bool IsComplete => IsMaxStepComplete;

    public override List<Asset>? Apply_Take_Reward()
    {
        _data.step++;
        _termsInfo.Step = _data.step;
        // Cleared before Take_RewardAsset, so that its refresh compares an empty count with the
        // new goal.
        _dataCount?.count = 0;
        return Take_RewardAsset();
    }
}
