/*
 * Takes the report that a stage was cleared, checks it against the campaign state, and pays for
 * it. The static Run starts the action and then tells the listeners. The instance Run refuses a
 * wrong or closed stage, notes suspicious times, and leaves rewards and progress to CampaignClear.
 * Its order is fixed: time check, Apply, new done time, account level, Invoke, and only then the
 * copying of the results into the fields that listeners and the log read.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The party has cleared the current stage.</summary>
public sealed class ActionItem_Campaign_Success : ClientActionItem
{
    public string worldId = "";
    public int stageIndex;
    /// <summary>In tenths of a second.</summary>
    public short multipliedSuccessDuration;
    /// <summary>A clear faster than the stage allows still counts. The server judges it.</summary>
    [XmlIgnore] public FailType? failType;
    /// <summary>
    /// In seconds, unlike multipliedSuccessDuration.
    /// </summary>
    [XmlIgnore] public float minClearTime;
    [XmlIgnore] public AssetMoney? assetMoney;
    [XmlIgnore] public AssetMoney? assetMoney_FirstClear;
    [XmlIgnore] public AssetMoney? assetMoney_Bonus;
    [XmlIgnore] public AssetMoney? assetMoney_Special;
    [XmlIgnore] public bool isFirstClear;
    [XmlIgnore] public bool isGoddessLevelUp;
    [XmlIgnore] public bool isChallengeGradeUp;
    [XmlIgnore] public bool isUpdatedFarthestStage_ForAllWorld;
    [XmlIgnore] public bool isNewRecord;
    [XmlIgnore] public bool isFarthestClearedStage;

    /// <summary>
    /// Holds null until somebody subscribes, which is why the call in Run is conditional.
    /// </summary>
    private static readonly HostStatic<Action<ActionItem_Campaign_Success>?> _onSuccess = new(static () => null);

    /// <summary>After every run, whatever came of it.</summary>
    public static event Action<ActionItem_Campaign_Success> OnSuccess { add => _onSuccess.Value += value; remove => _onSuccess.Value -= value; }

    public enum FailType { OverFastClearTimeFromLastDone, OverFastClearTime }

    public static ActionItem_Campaign_Success Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_WorldId, int p_StageIndex, short p_MultipliedSuccessDuration)
    {
        ActionItem_Campaign_Success action = Start(
            new ActionItem_Campaign_Success
            {
                worldId = p_WorldId, stageIndex = p_StageIndex,
                multipliedSuccessDuration = p_MultipliedSuccessDuration,
            },
            p_PlayerData, p_ActionDateTime);
        // Listeners get the finished action. If it was refused before the rewards, the money
        // fields are still null and the flags false, so they must not count on a reward.
        _onSuccess.Value?.Invoke(action);
        return action;
    }

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The caller's world and stage must match the state held here, so a report for a stage
        // that is no longer the current one pays nothing.
        if (worldId != Campaign.CurrentWorldId || stageIndex != Campaign.CurrentStageIndex)
        {
            RulesLog.Error($"현재 스테이지가 아닙니다. {worldId} {stageIndex}, Current:{Campaign.CurrentWorldId} {Campaign.CurrentStageIndex}");
            return Error();
        }
        if (Table.Get_StageTotalInfo(worldId, stageIndex) is not { } stage) return Error();
        if (!Get<SubPlayerData_Basic>().Get_CampaignWorldOpen(worldId))
        {
            RulesLog.Error($"아직 열리지 않은 월드 입니다. {worldId}");
            return Error();
        }
        // Has to run before the done time is moved below, or the elapsed time would be measured
        // from this very clear and come out as 0.
        Check_ClearTime(stage.stageSubTableItem);

        var clear = new CampaignClear(Campaign);
        // A refusal here ends the run with the last done time and the account level untouched.
        if (!clear.Apply(multipliedSuccessDuration))
        {
            RulesLog.Error("보상이 이상함");
            return Error();
        }
        Campaign.Apply_LastCampaignDoneTime(actionDateTime);
        // Stands between Apply and Invoke, so level and grade are already refreshed when the clear
        // is announced.
        Apply_AccountLevel();
        clear.Invoke(multipliedSuccessDuration);

        (assetMoney, assetMoney_FirstClear, assetMoney_Bonus, assetMoney_Special) =
            (clear.assetMoney, clear.assetMoney_FirstClear, clear.assetMoney_Bonus, clear.assetMoney_Special);
        (isFirstClear, isNewRecord, isFarthestClearedStage, isUpdatedFarthestStage_ForAllWorld) =
            (clear.isFirstClear, clear.isNewRecord, clear.isFarthestClearedStage, clear.isUpdatedFarthestStage_ForAllWorld);
        Log_Rewards();
        // The invariant culture keeps the text the same on each device and server.
        extraInfo = FormattableString.Invariant($"{stageIndex}");
        actionLog = new Log
        {
            worldId = worldId,
            stageIndex = stageIndex,
            minClearTime = minClearTime,
            isFirstClear = isFirstClear,
            isNewRecord = isNewRecord,
        };
        return Success();
    }

    /// <summary>
    /// Makes two checks, one by the time since the last clear and one by the reported duration.
    /// Neither stops the run.
    /// </summary>
    private void Check_ClearTime(SubTableItem_Stage p_Stage)
    {
        minClearTime = p_Stage.MinClearTime;
        double elapsed = (actionDateTime - Campaign.LastCampaignDoneTime).TotalSeconds;
        if (elapsed < minClearTime) Warn(FailType.OverFastClearTimeFromLastDone, p_Stage, elapsed);
        // The minimum is in seconds and the duration in tenths, hence the factor. With a minimum
        // of 3, a duration of 25 warns, since 30 is more than 25, and is logged as 2.5 seconds.
        if (minClearTime * 10 > multipliedSuccessDuration) Warn(FailType.OverFastClearTime, p_Stage, multipliedSuccessDuration / 10.0);
    }

    private void Warn(FailType p_FailType, SubTableItem_Stage p_Stage, double p_Seconds)
    {
        // If both checks warn, the later one, OverFastClearTime, is what remains.
        failType = p_FailType;
        RulesLog.Warning($"{p_FailType} uid : {playerData.uid}, stageId : {p_Stage.stageId}, {p_Seconds} < {minClearTime}");
    }

    private void Log_Rewards()
    {
        DebugInActionItem("Success", assetMoney);
        DebugInActionItem("FirstClear", assetMoney_FirstClear);
        DebugInActionItem("Bonus", assetMoney_Bonus);
        DebugInActionItem("Special", assetMoney_Special);
        DebugInActionItem($"Stage : {stageIndex} --> {Campaign.CurrentStageIndex}, Duration : {multipliedSuccessDuration}");
    }

    private void Apply_AccountLevel()
    {
        var basic = Get<SubPlayerData_Basic>();
        // The refresh comes first, so the checks below see the new level.
        isGoddessLevelUp = basic.Apply_Refresh_LevelUp();
        isChallengeGradeUp = basic.Apply_Refresh_ChallengeGrade();
        // Thresholds are tested with "at least", so a jump past one still counts. At level 35 the
        // calls for 10 and 30 are both made, and made again on each later clear.
        if (basic.Level >= 10) playerData.Apply_Satisfy_SingularEvent(SingularEventId.levelAchieved10);
        if (basic.Level >= 30) playerData.Apply_Satisfy_SingularEvent(SingularEventId.levelAchieved30);
        if (basic.Level >= 50) playerData.Apply_Satisfy_SingularEvent(SingularEventId.levelAchieved50);
    }

    public sealed class Log : ActionLog
    {
        public string worldId = "";
        public int stageIndex;
        public float minClearTime;
        public bool isFirstClear;
        public bool isNewRecord;
    }
}
