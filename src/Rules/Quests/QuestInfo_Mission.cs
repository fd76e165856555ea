namespace ROzuredura;

/// <summary>A goal that comes back every day.</summary>
public sealed class QuestInfo_Mission(PlayerData p_PlayerData, SubTableItem_Quest p_SubTableItem, QuestTermsInfo p_TermsInfo)
    : QuestInfo(p_PlayerData, p_SubTableItem, p_TermsInfo)
{
    public event Action? OnApplied_Reset;

    public override bool IsOpen => IsEnoughGoddessLevel;
    public override bool IsOnCounting => IsOpen && !IsComplete && !IsTermsComplete;
    public override bool IsComplete => DataDailyQuest.isComplete;

    private DataDailyQuest DataDailyQuest => _subPlayerData_Quest.Get_DataDailyQuest(QuestId)!;

    public override List<Asset>? Apply_Take_Reward()
    {
        // The count stays at its goal until the reset, so only this keeps a day's reward from being taken twice.
        if (IsComplete)
        {
            RulesLog.Error("이미 완료된 일일 미션 입니다.");
            return null;
        }
        DataDailyQuest.isComplete = true;
        return Take_RewardAsset();
    }

    public void Apply_Reset()
    {
        _dataCount?.count = 0;
        DataDailyQuest.isComplete = false;
        Remember_TermsComplete(false);
        OnApplied_Reset?.Invoke();
    }
}
