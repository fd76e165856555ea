/*
 * Works out how far a rush carries the run and counts finished rushes. Get_RushTargetStage adds
 * the passes from abilities and goddess cloths to a bonus drawn by Pick_RushBonus, then caps the
 * sum. The draw is seeded with _rushCount, which Apply_RushFinish raises, so the seed stays the
 * same between asking and finishing.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Campaign
{
    /// <summary>The stage a rush would reach, never past the first one not yet cleared; -1 when it would not get ahead.</summary>
    public int Get_RushTargetStage(string p_WorldId, int p_StageIndex, out int o_TotalClearedStageCount,
        out int o_PassStageCount, out int o_BonusStageCount, out int o_BonusStageMaxCount)
    {
        o_TotalClearedStageCount = 0;
        o_BonusStageCount = 0;
        var ability = playerData.Get_SubPlayerData<SubPlayerData_Ability>();
        o_BonusStageMaxCount = (int)ability.Get_Value1<DataAbility_RushPassStageBonus>();
        o_PassStageCount = (int)(ability.Get_Value1<DataAbility_RushPassStage>()
            + playerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().TotalRushPassStage);

        if (Get_DataWorldSuccess(p_WorldId) is not { IsNeverCleared: false } world)
        {
            RulesLog.Error($"월드를 클리어 정보가 없는 경우, 러쉬 시도 불가능. worldId : {p_WorldId}");
            return -1;
        }

        o_BonusStageCount = Pick_RushBonus(o_BonusStageMaxCount);
        // From stage 10 with 20 passes and a bonus of 3 the sum is 33. If stage 25 is the farthest
        // cleared, the target is 26 and 16 stages count as cleared.
        int target = Math.Min(p_StageIndex + o_PassStageCount + o_BonusStageCount, world.farthestSuccessStageIndex + 1);
        if (target <= p_StageIndex) return -1;
        o_TotalClearedStageCount = target - p_StageIndex;
        return target;
    }

    public void Apply_RushFinish(string p_WorldId, int p_FinalSuccessStageIndex)
    {
        // Gives the next rush a new seed as well as counting this one.
        _rushCount++;
        OnApplied_RushCount?.Invoke();
        OnApplied_RushFinish?.Invoke(p_WorldId, p_FinalSuccessStageIndex);
    }

    private int Pick_RushBonus(int p_MaxCount)
    {
        // The sum may wrap around, which is fine for a seed.
        int seed = unchecked(playerData.createdSeed + _rushCount);
        List<SubTableItem_RushBonusStage> rows = [.. playerData.table.Get_SubTable<SubTable_RushBonusStage>().tableItem_Dic.Values];
        int index = PlayerData.Pick_Index([.. rows.Select(row => row.weight)], seed, 0);
        if (index < 0) return 0;
        // The row's range is a share of the maximum: 0.2 of 10 gives a lower bound of 2.
        int min = (int)(rows[index].rangeMin * p_MaxCount);
        int max = (int)(rows[index].rangeMax * p_MaxCount);
        return RandomUtil.Range(seed, min, max, _rushCount);
    }
}
