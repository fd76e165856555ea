namespace ROzuredura;

/// <summary>A hall of the guild's board: boss after boss, each with the whole time, as far as the team comes.</summary>
public sealed partial class CompBattleController_GuildBoss : CompBattleController_Mode,
    IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn, IBattleControllerEvent_OnCompActorDeath
{
    public required Text roundNameText, roundText;
    public required Node roundInfo;
    public required CompBattleUIRemainTime compRemainTime;
    public required Func<int, Node> resultPrefab;

    /// <summary>The banner of a round, the pause before the first shot, and the last look at the guild's thanks.</summary>
    public float roundInfoDuration = 2, playWeaponDelay = 1, popGuildContributionDuration = 0.5f;

    /// <summary>Bosses beaten so far.</summary>
    public int clearPhase { get; private set; }

    private bool _isChangingRound;

    public override string ScreenSaverTitle => JTableManager.Get_String(Str_UI_GuildBoss_Title);
    protected override string TimeLimitConfigId => ConfigId.GuildBossMode_TimeLimit;
    protected override WindowId HomeWindowId => WindowId.GuildBoss;

    protected override GiveUpWords Words => new(
        JTableManager.Get_String(Str_Word_Confirm), JTableManager.Get_String(Str_UI_GuildBossStage_GiveUpMsg),
        JTableManager.Get_String(Str_UI_GuildBossStage_GiveUpMsgSubRich), JTableManager.Get_String(Str_Word_Confirm));

    private static DataGuildBoss Boss => PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss;

    /// <summary>The clock rests while one boss goes and the next one comes.</summary>
    protected override void EachFrame()
    {
        if (_isChangingRound) stageStartedTime = Now;
        base.EachFrame();
    }

    /// <summary>Who comes without having chosen a hall, as developers do, gets the first.</summary>
    public override void Start_Stage() => Start_Stage(
        Boss.selectedCell.worldId ?? PlayerData.table.Get_SubTable<SubTable_World>().GetItemList(ModeId.GuildBoss)[0].worldId, 0, TeamPresetId.GuildBoss);

    void IBattleControllerEvent_OnStagePlayBeforeBeforeFadeIn.Run() => StartSequence(CR_NextRound());

    /// <summary>Only bosses count; whoever came with them leaves with them.</summary>
    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        if (!IsPlayingOrPreparing || CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is not { } member) return;
        if (member.myAlly == AllyFlagsType.Good)
        {
            if (Get_Ally(AllyFlagsType.Good)!.IsAllDeath) StageFail(StageFailType.AllDead);
        }
        else if (member.subTableItem.characterType == CharacterType.Boss && !_isChangingRound)
        {
            OnBossBeaten();
        }
    }

    private void OnBossBeaten()
    {
        clearPhase++;
        if (_compBattleEvilPartySpawn!.IsEndAllSpawn) StageSuccess();
        else if (!_compBattleEvilPartySpawn.IsSpawning) StartSequence(CR_NextRound());
    }

    private IEnumerator<Wait> CR_NextRound()
    {
        _isChangingRound = true;
        compRemainTime.Enabled = false;
        Clear_Field();
        yield return Wait.NextFrame;
        _compBattleEvilPartySpawn!.Spawn();
        int round = clearPhase + 1;
        roundNameText.text = $"{JTableManager.Get_String(Str_UI_GuildBoss_Title)} {round} {JTableManager.Get_String(Str_UI_GuildBoss_Step)}";
        roundText.text = $"{round}";
        roundInfo.SetActive(true);
        yield return Wait.GameSeconds(roundInfoDuration);
        roundInfo.SetActive(false);
        yield return Wait.GameSeconds(playWeaponDelay);
        _isChangingRound = false;
        compRemainTime.Enabled = true;
        if (!IsPlayingOrPreparing) yield break;
        stageStartedTime = Now;
        if (IsAllActorDeath(AllyFlagsType.Evil) && !_compBattleEvilPartySpawn.IsSpawning) OnBossBeaten(); // he fell before the first shot
        else foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values) actor.Play_Weapon();
    }

    /// <summary>Everybody who does not live any more is gone before the next boss comes.</summary>
    private static void Clear_Field()
    {
        Kill_Ally(AllyFlagsType.Evil);
        Stop_AllWeapon();
        CompShot.DespawnAll_ShotTag();
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values.ToArray())
            if (actor.AliveStatus != AliveStatus.Alive) JPool.Despawn(actor.Node.Get<JPoolObject>()!.id);
    }
}
