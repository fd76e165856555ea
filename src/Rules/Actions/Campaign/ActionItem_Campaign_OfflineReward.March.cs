/*
 * Replays the campaign for the time away. Apply_March walks from the current stage to the farthest
 * cleared one, paying for each stage with its recorded clear time, and Repeat spends what is left
 * on the farthest. Both take rewards through Apply_Take_Reward, which also marks the result.
 * Special rewards are summed on the walk and paid once as mana. At the end the current stage is
 * set to where the party stopped.
 */
namespace ROzuredura;

public sealed partial class ActionItem_Campaign_OfflineReward
{
    /// <summary>Clears stages as long as the time lasts, then the farthest one again and again.</summary>
    private void Apply_March(string p_WorldId, Campaign_OfflineReward_ResultInfo p_Result)
    {
        SubPlayerData_Campaign.DataWorldSuccess world = Campaign.Get_DataWorldSuccess(p_WorldId)!;
        // A world choice left open, as after a comeback, is settled first, because the walk below
        // starts from the current stage.
        if (Campaign.NeedWorldSelcet)
        {
            Campaign.Apply_NeedWorldSelect(false);
            Campaign.Apply_CurrentStage(Campaign.Get_StartStageIndex(p_WorldId));
        }
        long seconds = p_Result.trimElapseTimeSec * p_Result.multiplyOfflineMarchSpeed;
        int farthest = world.farthestSuccessStageIndex;
        int stageIndex = Math.Min(farthest, Campaign.CurrentStageIndex);
        long specialCount = 0;
        // Both start equal, even if no stage can be afforded; getOfflineReward tells whether a
        // stage was really cleared.
        p_Result.clearedStageIndexStart = p_Result.clearedStageIndexEnd = stageIndex;
        for (; stageIndex <= farthest; stageIndex++)
        {
            // Clear times are in tenths of a second and lose their fraction: 125 costs 12 seconds.
            seconds -= world.stageClearInfo_List[stageIndex].multipliedSuccessDuration / 10;
            // The stage that could not be paid for gives no reward and stays in stageIndex as the
            // place to go on from. The negative rest also keeps Repeat from running.
            if (seconds < 0) break;
            Apply_Take_Reward(p_WorldId, stageIndex, p_Result);
            p_Result.clearedStageIndexEnd = stageIndex;
            // Only the first asset is counted, and only if it is money; an empty list or another
            // kind adds 0.
            specialCount += (Campaign.Apply_Pass_SpecialReward(p_WorldId, stageIndex).FirstOrDefault() as AssetMoney)?.Count ?? 0;
        }
        Apply_Add_CondensedMana(specialCount, p_Result);
        if (seconds >= 1)
        {
            Repeat(p_WorldId, farthest, world.stageClearInfo_List[farthest].multipliedSuccessDuration, seconds, p_Result);
            stageIndex = farthest + 1;
        }
        Campaign.Apply_LastCampaignDoneTime(actionDateTime);
        // After a full walk the party stands one stage past the farthest, unless the world ends
        // there; then it stays at the farthest.
        Campaign.Apply_CurrentStage(stageIndex <= Campaign.Get_LastStageIndex(p_WorldId) ? stageIndex : farthest);
    }

    private void Repeat(string p_WorldId, int p_StageIndex, short p_Duration, long p_Seconds, Campaign_OfflineReward_ResultInfo p_Result)
    {
        // At least 1 second, so a clear time under 10 tenths cannot divide by zero. With 95
        // seconds and a duration of 125, the cost is 12 and the stage is repeated 7 times, which
        // leaves repeatedLastStageCount at 8 if it began at 0.
        int cost = Math.Max(p_Duration / 10, 1);
        for (long i = p_Seconds / cost; i > 0; i--)
        {
            // The first repetition is the second clear.
            p_Result.repeatedLastStageCount = Math.Max(p_Result.repeatedLastStageCount, 1) + 1;
            Apply_Take_Reward(p_WorldId, p_StageIndex, p_Result);
        }
    }

    private void Apply_Take_Reward(string p_WorldId, int p_StageIndex, Campaign_OfflineReward_ResultInfo p_Result)
    {
        Campaign.Apply_Take_Success_Reward(p_WorldId, p_StageIndex, p_Result.multiplyOfflineEfficiency);
        p_Result.getOfflineReward = true;
    }

    /// <summary>The special rewards on the way turn into mana.</summary>
    private void Apply_Add_CondensedMana(long p_SpecialCount, Campaign_OfflineReward_ResultInfo p_Result)
    {
        if (p_SpecialCount <= 0) return;
        // Rounded up once, on the whole sum: 10 special rewards at an efficiency of 1.25 make 12.5
        // and pay 13.
        p_Result.appliedSpecialAssetCount = (p_SpecialCount * p_Result.multiplyOfflineEfficiency).ToCeil();
        if (Value(AssetId.Asset_CondensedMana, p_Result.appliedSpecialAssetCount) is { } mana) Apply_Add(mana);
    }
}
