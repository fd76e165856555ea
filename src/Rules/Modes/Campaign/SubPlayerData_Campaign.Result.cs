/*
 * Writes the outcome of the current stage into the world's record and tells listeners about it.
 * Apply_Success reads the current stage index, so it must run before Apply_CurrentStage moves the
 * run on. It raises just the event for the farthest stage of all worlds; the caller raises the
 * others through the Invoke methods, guided by the out flags, as CampaignClear does.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Campaign
{
    /// <summary>Records a clear of the current stage.</summary>
    public bool Apply_Success(short p_Duration, out bool o_IsNewRecord, out bool o_IsUpdatedFarthestStage_ForAll,
        out bool o_IsFirstClear, out bool o_IsFarthestClearedStage)
    {
        // Cleared up front, so that an early return reports no progress.
        o_IsNewRecord = o_IsUpdatedFarthestStage_ForAll = o_IsFirstClear = o_IsFarthestClearedStage = false;
        if (Get_DataWorldSuccess() is not { } world) return false;

        int stageIndex = _currentStageIndex;
        // Follows replays too, so it can fall below the farthest stage.
        world.currentSuccessStageIndex = stageIndex;
        if (world.farthestSuccessStageIndex < stageIndex)
        {
            Set_FarthestRecord(world, p_Duration);
            world.farthestSuccessStageIndex = stageIndex;
            world.stageClearInfo_List.Add(new() { multipliedSuccessDuration = p_Duration });
            // The time of stage i sits at index i, which the replay path below relies on. With
            // stages 0 to 4 cleared the list has 5 entries, and clearing stage 5 makes 6 = 5 + 1.
            if (world.stageClearInfo_List.Count != stageIndex + 1)
            {
                RulesLog.Error("리스트의 갯수랑 인덱스랑 맞지 않는다");
                return false;
            }
            o_IsUpdatedFarthestStage_ForAll = Apply_FarthestSuccessStageIndex_ForAllWorld(stageIndex, p_Duration);
            o_IsFirstClear = true;
            o_IsNewRecord = true;
            return true;
        }

        DataStageSuccess stage = world.stageClearInfo_List[stageIndex];
        // An equal time is no record: against a best of 152, 151 counts and 152 does not. The
        // clear itself still succeeds.
        if (p_Duration >= stage.multipliedSuccessDuration) return true;

        o_IsNewRecord = true;
        stage.multipliedSuccessDuration = p_Duration;
        o_IsFarthestClearedStage = stageIndex == world.farthestSuccessStageIndex;
        // The saved team and time describe the farthest stage, so a record on an earlier one must
        // leave them alone.
        if (o_IsFarthestClearedStage) Set_FarthestRecord(world, p_Duration);
        return true;
    }

    public bool Apply_FarthestSuccessStageIndex_ForAllWorld(int p_StageIndex, short p_MultipliedDuration)
    {
        if (p_StageIndex <= _farthestSuccessStageIndex_ForAllWorld) return false;
        _farthestSuccessStageIndex_ForAllWorld = p_StageIndex;
        OnApplied_FarthestSuccessStageIndex_ForAllWorld?.Invoke();
        return true;
    }

    /// <summary>
    /// Changes no stored data; the run stays at the stage where it failed.
    /// </summary>
    public void Apply_Fail()
    {
        OnApplied_Fail?.Invoke(_currentWorldId, _currentStageIndex);
        OnApplied_Fail_Changed?.Invoke();
    }

    /// <summary>Tells the world and stage the run stands at now, which after a success is the next stage.</summary>
    public void InvokeSuccess(string p_WorldId, int p_StageIndex, short p_Duration) =>
        OnApplied_Success?.Invoke(_currentWorldId, _currentStageIndex, p_Duration);

    public void InovkeSuccessChanged() => OnApplied_Success_Changed?.Invoke();

    public void InvokeFarthestSuccessStageIndex(string p_WorldId, int p_StageIndex) =>
        OnApplied_FarthestSuccessStageIndex?.Invoke(p_WorldId, p_StageIndex);

    public void InvokeNewRecordOfFarthestClearedStage(string p_WorldId, int p_StageIndex) =>
        OnApplied_NewRecordOfFarthestClearedStage?.Invoke(p_WorldId, p_StageIndex);

    private void Set_FarthestRecord(DataWorldSuccess p_World, short p_Duration)
    {
        DataTeamPreset? team = playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.Campaign);
        // The spread builds a new list, so later changes to the team leave the record as it was.
        // Without a preset the list is empty.
        p_World.farthestSuccessStageCharacterList = [.. team?.CharacterId_List ?? []];
        p_World.farthestSuccessStageMultipliedDuration = p_Duration;
    }
}
