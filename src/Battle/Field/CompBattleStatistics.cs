/*
 * Gathers figures about the battle for a developer's view and for the log. The stage events store
 * clear times by stage index and note a failed stage. Refresh_Members replaces the list of party
 * figures with a new snapshot, after it has acted on alive flags that were changed in the old one.
 * Log_All passes the whole recorded range to Calc_Duration, which writes times, total and average.
 * Instance leads to the component created last, and to null once that is gone.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>For developers: how long each stage took, where the team failed, and how each dragon fights.</summary>
public sealed class CompBattleStatistics : Component,
    IBattleControllerEvent_OnInitFirstStage, IBattleControllerEvent_OnStageSuccess, IBattleControllerEvent_OnStageFail
{
    private static readonly HostStatic<CompBattleStatistics?> _instance = new(static () => null);

    public readonly Dictionary<int, StageClearClearInfo> stageClearInfo_Dic = [];
    public readonly List<PartyMemberStatisticsInfo> partyMemberStatisticsInfo_List = [];
    public float latestStageClearDuration;
    /// <summary>
    /// Stage indices start at 0, so -1 stands for no failure. Get_Summary adds 1 for display: index
    /// 4 reads as 5.
    /// </summary>
    public int firstFailStageIndex = -1;

    private CompBattleController _compBattleController = null!;
    /// <summary>
    /// The frame in which Refresh_Members last ran; it tells old members from those that came after
    /// the snapshot.
    /// </summary>
    private int _lastLookFrameCount;

    public readonly record struct StageClearClearInfo(int stageIndex, float clearDuration);

    public static CompBattleStatistics? Instance => _instance.Value.Exists() ? _instance.Value : null;

    public int OrderOfIBattleController => 0;

    /// <summary>The same dragons in few figures.</summary>
    public IReadOnlyList<PartyMemberStatisticsSimpleInfo> partyMemberStatisticsSimpleInfo_List => partyMemberStatisticsInfo_List;

    protected override void WhenCreated()
    {
        _instance.Value = this;
        _compBattleController = Node.Get<CompBattleController>()!;
        if (!JReporter.IsNull) JReporter.Instance.whenRefreshed = BattleInLog.Show;
    }

    void IBattleControllerEvent_OnInitFirstStage.Run()
    {
        stageClearInfo_Dic.Clear();
        (latestStageClearDuration, firstFailStageIndex) = (0, -1);
    }

    void IBattleControllerEvent_OnStageSuccess.Run(int p_StageIndex) => Save();

    void IBattleControllerEvent_OnStageFail.Run(int p_StageIndex) => firstFailStageIndex = _compBattleController.stageIndex;

    public void Save()
    {
        // Keeps a tenth of the controller's value, so 125 is shown as 12.5 s.
        latestStageClearDuration = _compBattleController.MultipliedStageClearDuration * 0.1f;
        int stage = _compBattleController.stageIndex;
        // Written through the indexer, so a stage cleared again replaces its former time, where
        // Add would throw.
        stageClearInfo_Dic[stage] = new(stage, latestStageClearDuration);
    }

    public string Get_Summary() => string.Create(
        CultureInfo.CurrentCulture,
        $"{_compBattleController.CurrentStageNumString}   last {latestStageClearDuration:f1} s{(firstFailStageIndex < 0 ? "" : $"   lost {firstFailStageIndex + 1}")}");

    /// <summary>Whoever was marked as no longer alive since the last look leaves the field, but not who has only just come.</summary>
    public void Refresh_Members()
    {
        // A false flag on a living member means that the flag was cleared by hand or that the
        // member came to life after the snapshot. The frame decides: with the last look at frame
        // 500, a status that dates from frame 320 lets the actor disappear, one from frame 510
        // leaves it alone.
        foreach (PartyMemberStatisticsInfo info in partyMemberStatisticsInfo_List)
            if (!info.alive && info.partyMember is { aliveStatus: AliveStatus.Alive, CompActor: { } actor }
                && actor.aliveStatusChangedFrameCount < _lastLookFrameCount)
                actor.AliveStatus = AliveStatus.Disappearing;
        _lastLookFrameCount = Node.Stage.Time.Frame;
        // Only now may the old entries go, as the loop above needed their flags. Outside a battle
        // the list stays empty.
        partyMemberStatisticsInfo_List.Clear();
        if (_compBattleController.IsPlayingOrPreparing)
            partyMemberStatisticsInfo_List.AddRange(
                _compBattleController.Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List().Select(static member => new PartyMemberStatisticsInfo(member)));
    }

    public void Log_All()
    {
        // Min and Max throw on an empty dictionary, hence the check.
        if (stageClearInfo_Dic.Count > 0) Calc_Duration(stageClearInfo_Dic.Keys.Min(), stageClearInfo_Dic.Keys.Max());
    }

    /// <summary>Writes the clear times of these stages to the log.</summary>
    public void Calc_Duration(int p_StartStageIndex, int p_EndStageIndex)
    {
        (int first, int last, int count, float total) = (-1, -1, 0, 0);
        // Both ends are included. A stage without a record is logged and left out of the average:
        // with 10 for stage 3, 20 for stage 5 and nothing for 4, the count is 2, the total 30 and
        // the average 15.
        for (int stage = p_StartStageIndex; stage <= p_EndStageIndex; stage++)
        {
            if (!stageClearInfo_Dic.TryGetValue(stage, out StageClearClearInfo info))
            {
                RulesLog.Warning($"해당 스테이지에 대한 정보는 없습니다. stageIndex : {stage}");
                continue;
            }
            RulesLog.Info(string.Create(CultureInfo.InvariantCulture, $"StageIndex {stage} - {info.clearDuration:F2}"));
            if (first < 0) first = stage;
            (last, count, total) = (stage, count + 1, total + info.clearDuration);
        }
        RulesLog.Info($"시작 스테이지 Index:{Bold(first)} ~ 끝 스테이지 Index:{Bold(last)} ■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■■");
        RulesLog.Info($"총 시간 : {Bold(total)}, 평균 시간:{Bold(count == 0 ? 0 : total / count)}, 스테이지 개수:{Bold(count)}");
        RulesLog.Info($"최초로 실패한 스테이지 : {Bold(firstFailStageIndex)}");

        static string Bold(float p_Value) =>
            TextUtil.RichText(p_Value.ToString(CultureInfo.InvariantCulture), p_Bold: true, p_Color: "#0099ff", p_Size: 20);
    }
}
