/*
 * Carries out a daily boss battle from its start to its reward. Apply_Start remembers the world
 * and stage, Apply_Success or Apply_Fail then closes that battle, and Apply_Take_Reward pays for
 * it. The remembered world and stage outlast the battle, which lets the reward be taken after it
 * has been closed.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_DailyBoss
{
    public sealed class DataDailyBossWorldSuccess
    {
        public int farthestSuccessStageIndex;
        /// <summary>One entry for every cleared step, in step order.</summary>
        public List<DataDailyBossStageClear> dataBossStageClear_List = [];

        /// <summary>
        /// Throws for a step not cleared yet, so ask Contains_DataStageClear first.
        /// </summary>
        public DataDailyBossStageClear Get_DataStageClear(int p_StageIndex) => dataBossStageClear_List[p_StageIndex];

        public bool Contains_DataStageClear(int p_StageIndex) => p_StageIndex < dataBossStageClear_List.Count;
    }

    public sealed class DataDailyBossStageClear
    {
        public short multipliedClearDuration;
        public DateTime clearDateTime;

        public float Get_ClearTimeAsSeconds() => multipliedClearDuration / 10;
    }

    public bool Apply_Start(string p_WorldId, int p_StageIndex)
    {
        // An unknown stage is refused before any state changes, so the previous world and stage
        // stay selected.
        if (Table_Extension.Get_StageTotalInfo(playerData.table, p_WorldId, p_StageIndex) == null) return false;
        _currentWorldId = p_WorldId;
        _currentStageIndex = p_StageIndex;
        _isStartedDailyBoss = true;
        _dailyBossWorldEnterCount_Dic[p_WorldId] = _dailyBossWorldEnterCount_Dic.GetValueOrDefault(p_WorldId) + 1;
        OnApplied_StartWorld?.Invoke(p_WorldId);
        return true;
    }

    public bool Apply_Success(short p_Duration, out bool o_IsNewRecord, out bool o_IsFirstClear)
    {
        o_IsNewRecord = o_IsFirstClear = false;
        // Throws if the world has no entry. AddDataFromTable creates one for each daily boss
        // world.
        DataDailyBossWorldSuccess world = _dataDailyBossWorldSuccess_Dic[_currentWorldId];
        world.farthestSuccessStageIndex = Math.Max(world.farthestSuccessStageIndex, _currentStageIndex);
        // Clears are appended, so the list index equals the stage index only while steps are first
        // cleared in order.
        if (!world.Contains_DataStageClear(_currentStageIndex))
        {
            o_IsFirstClear = true;
            world.dataBossStageClear_List.Add(new() { multipliedClearDuration = p_Duration });
        }
        else if (p_Duration < world.Get_DataStageClear(_currentStageIndex).multipliedClearDuration)
        {
            // Only a strictly shorter time counts: 85 beats 90, but 90 against 90 changes nothing.
            // A first clear is reported through the other flag alone.
            o_IsNewRecord = true;
            world.Get_DataStageClear(_currentStageIndex).multipliedClearDuration = p_Duration;
        }
        // Clearing the highest open step opens the next one, while repeating an earlier step opens
        // nothing.
        if (_currentStageIndex == CurrentStepIndex) Apply_CurrentStepUp(1);
        _isStartedDailyBoss = false;
        OnApplied_Success?.Invoke(_currentWorldId, _currentStageIndex, p_Duration);
        return true;
    }

    public void Apply_CurrentStepUp(int p_UpValue)
    {
        if (playerData.table.Get_SubTable<SubTable_DailyBossAttribute>().Get_Item(CurrentAttributeId) is not { } attribute) return;
        // Indexes start at 0, so with 10 steps index 8 rises to 9 and then stays there.
        CurrentStepIndex = Math.Min(CurrentStepIndex + p_UpValue, attribute.maxStepCount - 1);
    }

    public void Apply_Fail()
    {
        _isStartedDailyBoss = false;
        OnApplied_Fail?.Invoke(_currentWorldId, _currentStageIndex);
    }

    public List<Asset>? Apply_Take_Reward() => Apply_Take_Reward(_currentWorldId, _currentStageIndex);

    public List<Asset>? Apply_Take_Reward(string p_WorldId, int p_StageIndex)
    {
        if (Get_World(p_WorldId) is not { } world) return null;
        // The box depends on the world's attribute, not its id. The picks are copied into a list
        // first, so that the assets added and those returned come from the same draw.
        List<Asset> assets = [.. playerData.SubPlayerData_Asset.Apply_Pick_Recursively(Get_StepRewardRandomBoxId(world.mainAttributeId, p_StageIndex))];
        playerData.SubPlayerData_Asset.Apply_Add_Asset(assets, out _);
        return assets;
    }
}
