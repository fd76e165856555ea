/*
 * Plays one stage of the daily boss, taken from the player's record, and settles its end.
 * Start_Stage passes on the recorded world and stage, and OnBossAlive gives the boss a pattern by
 * stage index. Both endings save the characters' positions, have the result accepted through an
 * action, show the damage ranking until it is closed and lead back to the campaign. A victory also
 * shows the contribution and hands out the rewards.
 */
namespace ROzuredura;

/// <summary>One step of the day's boss: a single stage whose boss fights harder the higher it lives.</summary>
public sealed partial class CompBattleController_DailyBoss : CompBattleController_Waves
{
    public required Func<Node> resultDamagePrefab;

    /// <summary>
    /// Null where the node lacks the component; its announcement is then skipped and the ending
    /// goes on.
    /// </summary>
    private CompBattleUIResultSuccess_Boss? _success;
    private CompBattleUIResultFail_Boss? _fail;

    protected override string TimeLimitConfigId => ConfigId.CampaignMode_TimeLimit;
    protected override WindowId HomeWindowId => WindowId.BossAttributeSelect;

    private static SubPlayerData_DailyBoss Record => PlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();

    protected override void WhenCreated()
    {
        base.WhenCreated();
        _success = Node.Get<CompBattleUIResultSuccess_Boss>();
        _fail = Node.Get<CompBattleUIResultFail_Boss>();
    }

    public override void Start_Stage() => Start_Stage(Record.CurrentWorldId, Record.CurrentStageIndex, Record.CurrentWorldId);

    /// <summary>The boss speaks to those who have not beaten him here yet.</summary>
    public override bool Check_Show_TalkingScene() =>
        Record.Get_DataDailyBossWorldSuccess(worldId) is { } world && world.farthestSuccessStageIndex < stageIndex
            && PlayerData.table.Get_SubTable<SubTable_TalkingSceneStage>().tableItem_Dic.Values
                .Any(row => row.worldId == worldId && row.stageIndex == stageIndex);

    /// <summary>
    /// Indexes 0 to 4 give 0, 5 to 8 give 1, 9 to 13 give 2, and anything outside gives 3. The
    /// outer range is tested first, or -1 would count as below 5.
    /// </summary>
    public static int Get_Pattern(int p_StageIndex) => p_StageIndex switch { < 0 or > 13 => 3, < 5 => 0, < 9 => 1, _ => 2 };

    protected override void OnBossAlive(CompActor p_Boss) => p_Boss.Set_Pattern(Get_Pattern(stageIndex));

    protected override IEnumerator<Wait> CR_StageSuccess()
    {
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        ActionItem_DailyBoss_Success action = ActionItem_DailyBoss_Success.Run(PlayerData, JTimer.Get_UTCNow(), MultipliedStageClearDuration);
        // A refused victory ends here, before any result or reward is shown.
        if (action.actionResultType != ActionResultType.Success)
        {
            Go_Campaign_ForFault($"The victory was refused : {action.actionResultType}");
            yield break;
        }
        Stop_AllWeapon();
        yield return Wait.GameSeconds(0.5);
        _success?.Show(action);
        Node result = Show_Result(resultDamagePrefab);
        // The result closes by ceasing to exist; the rewards wait for that.
        yield return Wait.Until(() => !result.Exists());
        yield return Wait.GameSeconds(1);
        Show_Contribution(action, "DailyBossClear");
        yield return Wait.For(CR_Reward(Str_PopTitle_Reward, action.assetList));
        Go_Campaign();
    }

    protected override IEnumerator<Wait> CR_StageFail()
    {
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        ActionItem_DailyBoss_Fail action = ActionItem_DailyBoss_Fail.Run(PlayerData, JTimer.Get_UTCNow(), MultipliedStageClearDuration);
        if (action.actionResultType != ActionResultType.Success)
        {
            Go_Campaign_ForFault($"The defeat was refused : {action.actionResultType}");
            yield break;
        }
        Stop_AllWeapon();
        // Any reason other than the time limit is told as the whole team's fall.
        _fail?.Show(JTableManager.Get_String(stageFailType == StageFailType.TimeOver ? Str_StageResult_FailTimeOver : Str_StageResult_FailAllDead));
        Node result = Show_Result(resultDamagePrefab);
        yield return Wait.Until(() => !result.Exists());
        yield return Wait.GameSeconds(1);
        Go_Campaign();
    }
}
