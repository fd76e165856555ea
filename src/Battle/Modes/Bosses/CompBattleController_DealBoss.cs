namespace ROzuredura;

/// <summary>A race for damage: wave follows wave, each with the whole time, and every blow counts until the team or the time is at its end.</summary>
public sealed partial class CompBattleController_DealBoss : CompBattleController_Waves, IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn
{
    public const string OnlyWorldId = "DealBoss_Neutral";

    public required Func<Node> resultPrefab;
    public required Text roundText, roundNumText;
    public required Node roundInfoGo;
    public float roundInfoShowDuration = 1;

    private Sequence? _roundInfoCoroutine;

    /// <summary>-1 before the first wave is beaten.</summary>
    public int clearPhase { get; private set; } = -1;

    public override bool EnableScreenSaver => false;
    protected override string TimeLimitConfigId => ConfigId.DealBossMode_TimeLimit;
    protected override WindowId HomeWindowId => WindowId.DealBoss;

    private static SubPlayerData_DealBoss Record => PlayerData.Get_SubPlayerData<SubPlayerData_DealBoss>();

    /// <summary>Who comes without having begun, as developers do, meets the only legend.</summary>
    public override void Start_Stage()
    {
        string world = Record.CurrentWorldId != "" ? Record.CurrentWorldId : OnlyWorldId;
        Start_Stage(world, Record.CurrentPhase, world);
    }

    void IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn.Run() => Show_RoundInfo();

    protected override void OnBossAlive(CompActor p_Boss) => p_Boss.Set_Pattern(0);

    /// <summary>The next wave has the whole time again, even when it is on its way already.</summary>
    protected override void OnWaveCleared(CompBattleEvilPartySpawn p_Spawner)
    {
        clearPhase++;
        if (p_Spawner.IsEndAllSpawn)
        {
            StageSuccess();
            return;
        }
        stageStartedTime = Now;
        if (p_Spawner.IsSpawning) return;
        p_Spawner.Spawn();
        Show_RoundInfo();
    }

    protected override IEnumerator<Wait> CR_StageSuccess() => CR_StageEnd();

    protected override IEnumerator<Wait> CR_StageFail() => CR_StageEnd();

    private void Show_RoundInfo()
    {
        _roundInfoCoroutine?.Stop();
        _roundInfoCoroutine = StartSequence(CR_ShowRoundInfo());
    }

    private IEnumerator<Wait> CR_ShowRoundInfo()
    {
        int round = clearPhase + 2;
        roundInfoGo.SetActive(false);
        roundInfoGo.SetActive(true);
        roundText.text = JTableManager.Get_StringFormat(Str_UI_BattleControllerLegnedaryBoss_StepTitle, round);
        roundNumText.text = $"{round}";
        yield return Wait.GameSeconds(roundInfoShowDuration);
        roundInfoGo.SetActive(false);
    }

    /// <summary>A refused end leaves nothing to show, but the server hears what was played, and the player still comes home.</summary>
    private IEnumerator<Wait> CR_StageEnd()
    {
        Stop_AllWeapon();
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        List<PartyMember> team = Get_Ally(AllyFlagsType.Good)!.Get_PartyMember_List();
        float totalDamage = 0;
        foreach (PartyMember member in team) totalDamage += member.totalRealDamage;

        ActionItem_DealBoss_End action = ActionItem_DealBoss_End.Run(PlayerData, JTimer.Get_UTCNow(), worldId, clearPhase, (long)totalDamage);
        if (action.actionResultType != ActionResultType.Success)
        {
            yield return Wait.For(CR_Flush());
            Go_Campaign_ForFault($"The duel was refused : {action.actionResultType}");
            yield break;
        }
        Node result = Show_Result(resultPrefab);
        var total = result.GetInChildren<CompGUIBattleTotalDamageResult>(true)!;
        (total.partyMember_List, total.prevBestScore) = (team, action.prevBestScore);
        total.Play();
        yield return Wait.For(CR_Flush());
        yield return Wait.Until(() => !result.Exists());
        Show_Contribution(action, "DealBossClear");
        yield return Wait.For(CR_Reward(Str_UI_DealBoss_ResultGetReward, action.addedAssets));
        Go_Campaign();
    }
}
