/*
 * Runs one stage against the world boss named in the player's record and settles it afterwards.
 * Start_Stage takes boss, world and step from the record and begins the battle with the mode's
 * team. Both outcomes go through CR_StageEnd, which records the end first, then shows the panel,
 * and after a victory the reward. An unknown boss or a refused end is logged and leads home.
 */
namespace ROzuredura;

/// <summary>One look at what looks through the crack in the sky. Whoever makes it blink is paid, and another one comes some hours later.</summary>
public sealed partial class CompBattleController_WorldBoss : CompBattleController_Waves
{
    public Func<Node>? resultPrefab;
    public required Text titleText;

    protected override string TimeLimitConfigId => ConfigId.WorldBossMode_TimeLimit;

    protected override GiveUpWords Words
    {
        get
        {
            string name = JTableManager.Get_String(Str_UI_WorldBoss_Title);
            return new(
                JTableManager.Get_String(Str_UI_BossStage_GiveUpMsgTitle), JTableManager.Get_StringFormat(Str_UI_Battle_PopupGiveUpTitle, name),
                JTableManager.Get_StringFormat(Str_UI_Battle_PopupGiveUpDesc, name), JTableManager.Get_String(Str_UI_BossStage_GiveUpButton));
        }
    }

    private static SubPlayerData_WorldBoss Record => PlayerData.Get_SubPlayerData<SubPlayerData_WorldBoss>();

    public override void Start_Stage()
    {
        if (Record.GetWorldBossInfo(Record.worldBossId).worldBossConfigSubTableItem is not { } boss)
        {
            Go_Campaign_ForFault($"Nobody knows the world boss {Record.worldBossId}.");
            return;
        }
        // The record counts from 0 and the plate from 1: stageIndex 0 reads as step 1.
        string step = JTableManager.Get_StringFormat(Str_UI_Journey_StepFormat, Record.stageIndex + 1);
        titleText.text = $"{JTableManager.Get_String(Str_UI_WorldBoss_Title)} {boss.StrName} {step}";
        Start_Stage(boss.worldId, Record.stageIndex, TeamPresetId.WorldBoss);
    }

    protected override IEnumerator<Wait> CR_StageSuccess() => CR_StageEnd(true);

    protected override IEnumerator<Wait> CR_StageFail() => CR_StageEnd(false);

    private IEnumerator<Wait> CR_StageEnd(bool p_IsWin)
    {
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        bool knowsPoints = Knows_StackPoints; // before this victory, which may teach them
        ActionItem_WorldBoss_End action = ActionItem_WorldBoss_End.Run(PlayerData, JTimer.Get_UTCNow(), stageIndex, p_IsWin);
        // The check stands before the panel and the reward, so a refused end shows neither.
        if (action.actionResultType != ActionResultType.Success)
        {
            Go_Campaign_ForFault($"The end was refused : {action.actionResultType}");
            yield break;
        }
        Stop_AllWeapon();
        JAnalytics.WorldBossSuccess(Record.worldBossId, Record.stageIndex, MultipliedStageClearDuration / StageClearDurationMultiply);
        // Without a prefab there is no panel to wait for, and the routine goes straight on.
        if (resultPrefab != null)
        {
            Node result = Show_Result(resultPrefab);
            // The panel comes with the parts of both outcomes, so the state is applied before the
            // first wait lets a frame pass.
            result.GetInChildren<CompGUIStateGroup>(true)!.Apply(p_IsWin ? "Win" : "Lose");
            yield return Wait.Until(() => !result.Exists());
        }
        if (p_IsWin)
        {
            if (knowsPoints) CompGUIWindowManager.Instance!.PopGetStackPoint(action.stackPointChangeInfoDic);
            // The way home waits until the reward is closed, by hand or after its life time of 5.
            yield return Wait.For(CR_Reward(Str_PopTitle_Reward, action.addedAssetList, 5));
        }
        Go_Campaign();
    }
}
