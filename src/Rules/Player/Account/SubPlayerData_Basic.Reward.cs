/*
 * Hands out level rewards one level at a time, starting from the lowest one not taken. A preview
 * picks in simulation, Apply_Get_CurrentRewardAsset_List picks for real, and
 * Apply_Confirm_TakeCurrentReward marks the level and moves on to the next. The pick itself marks
 * nothing, so until the confirmation the same level can be picked again.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Basic
{
    /// <summary>
    /// Lies above any level the account reaches, so the level comparison fails by itself once
    /// nothing is left to take.
    /// </summary>
    private const int AllTaken = int.MaxValue;

    /// <summary>The lowest level whose reward was not taken.</summary>
    public int CurrentRewardLevel => _currentRewardLevel;
    public bool IsTakedAllReward => _currentRewardLevel == AllTaken;
    public bool IsEnoughGoddessLevelForTakeReward => _level >= _currentRewardLevel;

    /// <summary>What the next level reward will be. Asking draws nothing.</summary>
    public List<Asset> Get_CurrentRewardAsset_List()
    {
        playerData.SubPlayerData_Asset.Sync_SimulatePhase();
        return Pick_CurrentReward(true);
    }

    public List<Asset> Apply_Get_CurrentRewardAsset_List() => Pick_CurrentReward(false);

    public bool Apply_Confirm_TakeCurrentReward()
    {
        if (!IsEnoughGoddessLevelForTakeReward)
        {
            RulesLog.Error($"보상을 받을 수 없는 레벨입니다. currentRewardLevel : {_currentRewardLevel}, level : {_level}");
            return false;
        }
        // The level check alone does not prove that a reward exists: before Contract_Data has run,
        // _currentRewardLevel is 0 and level 1 would pass it.
        if (!isTakeReward_Dic.ContainsKey(_currentRewardLevel))
        {
            RulesLog.Error("해당 레벨에 대한 보상 확인 정보가 없습니다. currentRewardLevel");
            return false;
        }
        isTakeReward_Dic[_currentRewardLevel] = true;
        Refresh_CurrentRewardLevel();
        OnApplied_TakeLevelReward?.Invoke();
        return true;
    }

    public void Apply_Refresh_LevelRewardNoti()
    {
        if (!IsTakedAllReward && IsEnoughGoddessLevelForTakeReward)
            playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.BattleUI_GoddessLevel, "EnableTakeLevelReward");
        else
            playerData.SubPlayerData_Noti.Apply_ClearKey(NotiInfoId.BattleUI_GoddessLevel);
    }

    private List<Asset> Pick_CurrentReward(bool p_Simulate)
    {
        if (IsTakedAllReward || SubTable_GoddessLevel.Get_Item(_currentRewardLevel) is not { } row) return [];
        List<Asset> rewards = playerData.SubPlayerData_Asset.Pick(row.rewardRandomBoxId, true, p_Simulate);
        rewards.Multiply(row.rewardMultiply);
        return rewards;
    }

    /// <summary>
    /// With 2 taken and 3 and 5 open the result is 3. If nothing is open, DefaultIfEmpty supplies
    /// AllTaken, since Min would throw on an empty sequence.
    /// </summary>
    private void Refresh_CurrentRewardLevel() =>
        _currentRewardLevel = isTakeReward_Dic.Where(r => !r.Value).Select(r => r.Key).DefaultIfEmpty(AllTaken).Min();
}
