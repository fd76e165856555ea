namespace ROzuredura;

public sealed partial class SubPlayerData_Campaign
{
    /// <summary>The stage a rush would reach, never past the first one not yet cleared; -1 when it would not get ahead.</summary>
    public int Get_RushTargetStage(string p_WorldId, int p_StageIndex, out int o_TotalClearedStageCount,
        out int o_PassStageCount, out int o_BonusStageCount, out int o_BonusStageMaxCount) =>
        throw new NotImplementedException();

    public void Apply_RushFinish(string p_WorldId, int p_FinalSuccessStageIndex)
    {
        _rushCount++;
        OnApplied_RushCount?.Invoke();
        OnApplied_RushFinish?.Invoke(p_WorldId, p_FinalSuccessStageIndex);
    }

    private int Pick_RushBonus(int p_MaxCount)
    {
        int seed = unchecked(playerData.createdSeed + _rushCount);
        List<SubTableItem_RushBonusStage> rows = [.. playerData.table.Get_SubTable<SubTable_RushBonusStage>().tableItem_Dic.Values];
        int index = PlayerData.Pick_Index([.. rows.Select(row => row.weight)], seed, 0);
        if (index < 0) return 0;
        int min = (int)(rows[index].rangeMin * p_MaxCount);
        int max = (int)(rows[index].rangeMax * p_MaxCount);
        return RandomUtil.Range(seed, min, max, _rushCount);
    }
}
