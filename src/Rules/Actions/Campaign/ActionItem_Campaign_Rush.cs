/*
 * Spends one rush asset to clear each stage from the current one up to a target, which is itself
 * not cleared. Run gets the target and the split into pass and bonus stages from the campaign,
 * trims them to the stages that exist, and pays the stages in order through Apply_Take_Rewards.
 * The success index, the current stage and the rush finish are written after the loop, and the log
 * repeats the final numbers.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Clears a run of stages at once, up to the first that was never cleared.</summary>
public sealed class ActionItem_Campaign_Rush : ClientActionItem
{
    [XmlIgnore] public List<StageRewardResultInfo> stageRewardResultInfo_List = [];
    [XmlIgnore] public int startStageIndex;
    [XmlIgnore] public int clearedStageCount;
    [XmlIgnore] public int passStageCount;
    [XmlIgnore] public int bonusStageCount;
    [XmlIgnore] public int bonusStageMaxCount;
    [XmlIgnore] public int finalSuccessStageIndex;

    public sealed class StageRewardResultInfo
    {
        public int stageIndex;
        public AssetMoney assetMoney = null!;
        public AssetMoney? assetMoneyBonus;
        public AssetMoney? assetMoneySpecial;
    }

    public static ActionItem_Campaign_Rush Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Campaign_Rush(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        string worldId = Campaign.CurrentWorldId;
        startStageIndex = Campaign.CurrentStageIndex;
        int target = Campaign.Get_RushTargetStage(worldId, startStageIndex, out _, out passStageCount, out bonusStageCount, out bonusStageMaxCount);
        // A world cleared to its end has no stage after the last one.
        target = Math.Min(target, Campaign.Get_LastStageIndex(worldId));
        // The target is exclusive, so one equal to the start clears nothing. This refusal comes
        // before the rush asset is spent.
        if (target <= startStageIndex) return Fail();
        // The order matters: the asset is consumed only if the world pays, and nothing after this
        // line refuses the run.
        if (!Campaign.IsPaying(worldId) || !Assets.Apply_Consume_Asset(AssetId.Asset_Rush, 1, out _)) return Error();

        // From stage 10 to target 25 this is 15 stages, 10 to 24. A pass count of 20 is then cut
        // to 15 with no bonus, while one of 12 leaves 3 bonus stages.
        clearedStageCount = target - startStageIndex;
        // The rush may end before its strength does.
        passStageCount = Math.Min(passStageCount, clearedStageCount);
        // Replaces the count that came with the target, so pass and bonus stages add up to the
        // cleared ones. bonusStageMaxCount stays as it was given.
        bonusStageCount = clearedStageCount - passStageCount;
        finalSuccessStageIndex = target - 1;
        for (int i = startStageIndex; i < target; i++) stageRewardResultInfo_List.Add(Apply_Take_Rewards(worldId, i));
        // The last success stays one behind the current stage, which becomes the target on the
        // next line.
        Campaign.Get_DataWorldSuccess(worldId)!.currentSuccessStageIndex = finalSuccessStageIndex;
        Campaign.Apply_CurrentStage(target);
        Campaign.Apply_RushFinish(worldId, finalSuccessStageIndex);
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstRush);
        actionLog = new Log
        {
            worldId = worldId,
            startStageIndex = startStageIndex,
            clearedStageCount = clearedStageCount,
            passStageCount = passStageCount,
            bonusStageCount = bonusStageCount,
            bonusStageMaxCount = bonusStageMaxCount,
            finalSuccessStageIndex = finalSuccessStageIndex,
        };
        return Success();
    }

    /// <summary>
    /// Takes the normal, bonus and special reward of one stage. Only the first special asset is
    /// reported, and it is null if there was none or it is not money.
    /// </summary>
    private StageRewardResultInfo Apply_Take_Rewards(string p_WorldId, int p_StageIndex) => new()
    {
        stageIndex = p_StageIndex,
        assetMoney = Campaign.Apply_Take_Success_Reward(p_WorldId, p_StageIndex)!,
        assetMoneyBonus = Campaign.Apply_Take_BonusReward(p_WorldId, p_StageIndex),
        assetMoneySpecial = Apply_Add(Campaign.Apply_Pass_SpecialReward(p_WorldId, p_StageIndex)).FirstOrDefault() as AssetMoney,
    };

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int startStageIndex;
        public int clearedStageCount;
        public int passStageCount;
        public int bonusStageCount;
        public int bonusStageMaxCount;
        public int finalSuccessStageIndex;
    }
}
