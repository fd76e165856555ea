/*
 * Shows the number of the stage being played and compares it with the farthest stage cleared in
 * this world. Refresh does the work, at the start of a stage and, while the widget is enabled, on
 * a change of the game config. It then shows either the old best with a ratio, or the mark for a
 * new high.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The stage, and how it stands to the farthest one of this world.</summary>
public sealed partial class CompBattleUIStageInfo : BattleWidget, IBattleControllerEvent_OnInitEveryStage
{
    public Text? stageText, stageRatioText, bestStageText, stageEnemyLevelText;
    public Node? highScorePrevious, highScoreNow;

    void IBattleControllerEvent_OnInitEveryStage.Run() => Refresh();

    protected override void WhenEnabled() => GameConfig.Instance.onChanged += Refresh;

    protected override void WhenDisabled() => GameConfig.Instance.onChanged -= Refresh;

    public void Refresh()
    {
        if (stageText == null) return;
        int stage = _compBattleController.CurrentStageNum;
        stageText.text = stage.ToString(CultureInfo.InvariantCulture);
        SubPlayerData_Campaign campaign = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        // The pattern fails on null as well as on a world that was never cleared, so beyond this
        // check the record can be read freely.
        if (campaign.ComebackCount == 0 || campaign.Get_DataWorldSuccess(_compBattleController.worldId) is not { IsNeverCleared: false } record)
        {
            Show_Record(false, false);
            return;
        }
        // The stored index counts from 0 and stage numbers from 1, so index 41 means stage 42. On
        // stage 42 the old best still shows, on stage 43 the new high does.
        int best = record.farthestSuccessStageIndex + 1;
        bool isBest = best < stage;
        Show_Record(!isBest, isBest);
        if (!isBest) Show_Best(stage, best);
        Show_EnemyLevel();
    }

    private void Show_Record(bool p_IsPrevious, bool p_IsNow)
    {
        highScorePrevious?.SetActive(p_IsPrevious);
        stageRatioText?.Node.SetActive(p_IsPrevious);
        highScoreNow?.SetActive(p_IsNow);
    }

    private void Show_Best(int p_Stage, int p_Best)
    {
        // Counts the stages already passed: stage 4 against a best of 60 gives 3 / 60, shown as
        // 05.0%. Without the float cast the division would drop to 0. The caller comes here only
        // when the best is at least the stage.
        stageRatioText?.text = string.Create(CultureInfo.CurrentCulture, $"{(p_Stage - 1) / (float)p_Best * 100:00.0}%");
        bestStageText?.text = p_Best.ToString(CultureInfo.InvariantCulture);
    }

    private void Show_EnemyLevel()
    {
        if (stageEnemyLevelText == null) return;
        bool isShown = GameConfig.Instance.showDebugGUI;
        stageEnemyLevelText.Node.SetActive(isShown);
        if (isShown)
        {
            StageTotalInfo stage = JPlayerDataManager.MyPlayerData.table.Get_StageTotalInfo(
                _compBattleController.worldId, _compBattleController.stageIndex)!;
            stageEnemyLevelText.text = $"EnemyBaseLevel {stage.baseLevel}";
        }
    }
}
