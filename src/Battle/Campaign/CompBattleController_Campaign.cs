/*
 * Drives the campaign battle from frame to frame. WhenCreated fetches the player data, fills the
 * pools and subscribes to events; EachFrame plays a reserved action, checks for the end of the
 * stage and looks whether the server is due a refresh. Deaths are handled as they happen, and
 * Check_End repeats the test at intervals to catch what a hold had put off. Common dragons are
 * armed by Check_And_PlayWeapon_CommonDragon, which spawns and deaths only request through a flag
 * for the late frame. All subscriptions made at creation are undone in WhenDestroyed.
 */
namespace ROzuredura;

/// <summary>The endless chain of stages: home of the game, from which every other mode is entered.</summary>
public sealed partial class CompBattleController_Campaign : CompBattleController,
    IBattleControllerEvent_OnStageEvilSpawnStart, IBattleControllerEvent_OnCompActorAlive, IBattleControllerEvent_OnCompActorDeath,
    IBattleControllerEvent_OnWindowShowStateChanged
{
    /// <summary>
    /// How many pools are made before the iterator lets a frame pass.
    /// </summary>
    private const int GradesPerFrame = 3;

    /// <summary>
    /// Static, so that it outlives this controller: it is set when the campaign is left and read
    /// when enemies first spawn after the return.
    /// </summary>
    private static readonly HostStatic<bool> _needToOn_AutoHandPlay_OnStart = new(static () => false);

    /// <summary>
    /// Holds the restart or rush that was asked for until EachFrame finds a moment to play it.
    /// </summary>
    public readonly ReservedNextUserActionInfo ReservedNextUserAction = new();

    private readonly UpdateInterval _checkStageSuccessAndFailInterval = new(3);
    private SubPlayerData_Campaign _subPlayerData_Campaign = null!;
    private SubPlayerData_Character _subPlayerData_Character = null!;
    private AssetEnergy? _asset_AutoHandPlay;
    private CompBattleUIMenu? _compBattleUIMenu;
    private CompBattleUIResultSuccess_Campaign? _compBattleUIResultSuccess_Campaign;
    private CompBattleUIResultFail_Campaign? _compBattleUIResultFail_Campaign;
    private CompBattleUIRush? _compBattleUIRush;
    /// <summary>
    /// Set by each spawn or death of a common dragon on the player's side and cleared once in the
    /// late frame, however many there were.
    /// </summary>
    private bool _isArmingDue;

    /// <summary>
    /// Within one chapter the resources stay; only a change of chapter clears them.
    /// </summary>
    public override bool NeedToClearPreviousResources => !IsSameCurrentChapterWithPrev;
    public override bool IsShowTutorialQuest => true;
    public bool EnableCommonDragonsWeapon { get; set; }

    protected override void WhenCreated()
    {
        _subPlayerData_Campaign = PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        _subPlayerData_Character = PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        _asset_AutoHandPlay = PlayerData.Get_SubPlayerData<SubPlayerData_Asset>().Get_Asset<AssetEnergy>(AssetId.Asset_AutoHandPlay);
        stageTimeLimit = PlayerData.table.Get_ConfigInt(ConfigId.CampaignMode_TimeLimit);
        base.WhenCreated();
        _compBattleUIMenu = Node.GetInChildren<CompBattleUIMenu>(true);
        _compBattleUIResultSuccess_Campaign = Node.GetInChildren<CompBattleUIResultSuccess_Campaign>(true);
        _compBattleUIResultFail_Campaign = Node.GetInChildren<CompBattleUIResultFail_Campaign>(true);
        _compBattleUIRush = Node.GetInChildren<CompBattleUIRush>(true);
        _compBattleGoodPartySpawn?.teamPresetId = TeamPresetId.Campaign;
        // Runs the iterator to its end at once and ignores its waits, so that all pools exist
        // before the first stage starts.
        for (IEnumerator<Wait> making = CR_Make_CommonDragons(); making.MoveNext();) { }
        Load_Effects();
        Subscribe();
        Introduce_Unmet();
    }

    protected override void EachFrame()
    {
        if (!IsPlaying) return;
        // A reserved action goes before everything else, but not while a question is open or an
        // answer is awaited.
        if (ReservedNextUserAction.CanPlayAction && !IsAsking && !JWWW.IsWaitingGameServerResponse)
        {
            ReservedNextUserAction.Play_Action();
            // The action may have stopped the stage, so nothing more of this frame is run.
            return;
        }
        // The hold is asked first: while it lasts, the interval is not queried and so not used up.
        if (!IsHoldSuccessAndFailStage && _checkStageSuccessAndFailInterval.IsOnTime(Now)) Check_End();
        base.EachFrame();
        // Asked again because Check_End or the base class may have ended the stage in this very
        // frame.
        if (IsPlaying) Update_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount();
    }

    /// <summary>A thousand dragons may come to life in one frame: who of them fights is decided once.</summary>
    protected override void EachLateFrame()
    {
        if (!_isArmingDue) return;
        // Cleared even if the stage is not running; the request is then dropped.
        _isArmingDue = false;
        if (IsPlayingOrPreparing) Check_And_PlayWeapon_CommonDragon();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        Unsubscribe();
    }

    /// <summary>One of each grade. Who begins with it before the campaign is made saves its first frame half the work.</summary>
    public static IEnumerator<Wait> CR_Make_CommonDragons()
    {
        int made = 0;
        foreach (SubTableItem_CharacterGradeCommonStep grade in PlayerData.table.Get_SubTable<SubTable_CharacterGradeCommonStep>().tableItem_Dic.Values)
        {
            JPool.Create_Pool(ResourceManager.GetPrefabPath_Actor(grade.characterId), 1, p_Label: nameof(CompBattleController_Campaign));
            // Pauses after the third, sixth and ninth pool and so on, as the count is raised
            // before the division.
            if (++made % GradesPerFrame == 0) yield return Wait.NextFrame;
        }
    }

    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        // Deaths outside of play, and those of actors without a party member, decide nothing.
        if (!IsPlaying || CompActor.Get_CompActor(p_CompActorUid)?.PartyMember is not { } member) return;
        if (member.myAlly == AllyFlagsType.Evil)
        {
            // A hold puts off the victory only; the next wave may still come.
            if (IsNobodyLeft(AllyFlagsType.Evil)) Win_Or_SpawnNext(IsHoldSuccessAndFailStage);
        }
        else if (member.myAlly == AllyFlagsType.Good && Get_Ally(AllyFlagsType.Good)!.IsAllDeath)
        {
            // If a hold stands in the way, the defeat is not lost: Check_End finds it once the
            // hold is gone.
            if (!IsHoldSuccessAndFailStage && !IsHoldAllDead) StageFail(StageFailType.AllDead);
        }
        else if (member.myAlly == AllyFlagsType.Good && member.subTableItem.characterType == CharacterType.Common)
        {
            // A fallen common dragon leaves a place within the capacity, which the late frame
            // gives to the next in rank.
            _isArmingDue = true;
        }
    }

    void IBattleControllerEvent_OnCompActorAlive.Run(long p_CompActorUid)
    {
        if (CompActor.Get_CompActor(p_CompActorUid) is not { PartyMember: { } member } actor) return;
        // Only common dragons of the player are bound to the capacity; everybody else takes up the
        // weapon at once.
        if (member.myAlly == AllyFlagsType.Good && member.subTableItem.characterType == CharacterType.Common) _isArmingDue = true;
        else actor.Play_Weapon();
    }

    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsWindowShow)
    {
        if (!p_IsWindowShow) Refresh_GoddessCloth();
    }

    /// <summary>Everything is said. Free play time rests while the player is in another mode.</summary>
    void IBattleControllerEvent_OnStageEvilSpawnStart.Run()
    {
        _talkedStage = (worldId, stageIndex);
        // Play time goes on only if Off_AutoHandPlayOnQuit stopped it and it is still stopped. The
        // flag is cleared below in each case, so a failure is not tried again at the next stage.
        if (_needToOn_AutoHandPlay_OnStart.Value && _asset_AutoHandPlay is { Count: > 0, UseStopCharge: true }
            && ActionItem_AssetEnergy_StopCharge.Run(
                PlayerData, JTimer.Get_UTCNow(), AssetId.Asset_AutoHandPlay, false).actionResultType != ActionResultType.Success)
            RulesLog.Error("The free play time could not go on.");
        _needToOn_AutoHandPlay_OnStart.Value = false;
    }

    public void Off_AutoHandPlayOnQuit()
    {
        // Cleared first, so that it becomes true only through a stop made right here. Time that
        // was already stopped for another reason returns early and is not set going at the next
        // start.
        _needToOn_AutoHandPlay_OnStart.Value = false;
        if (_asset_AutoHandPlay is not { Count: > 0, UseStopCharge: false }) return;
        if (ActionItem_AssetEnergy_StopCharge.Run(
            PlayerData, JTimer.Get_UTCNow(), AssetId.Asset_AutoHandPlay, true).actionResultType == ActionResultType.Success)
            _needToOn_AutoHandPlay_OnStart.Value = true;
        else
            RulesLog.Error("The free play time could not be stopped.");
    }

    /// <summary>The highest grades fight first, and no more than the capacity. Beside an uncommon dragon the player may let them rest.</summary>
    public void Check_And_PlayWeapon_CommonDragon()
    {
        // The capacity is asked for the present time at each call, so the result may differ
        // without any change in the team.
        int capacity = _subPlayerData_Character.GetCommonCapacity(JTimer.Get_UTCNow());
        Ally good = Get_Ally(AllyFlagsType.Good)!;
        // Zero lets each common dragon rest. It applies only with an uncommon one in the team, so
        // a team of common dragons alone always keeps fighting.
        if (!EnableCommonDragonsWeapon && good.Get_PartyMemberCount_ByCharacterType(CharacterType.Uncommon) > 0) capacity = 0;
        int fighting = 0;
        // Goes from the highest grade down to 0. With a capacity of 5, three living dragons of
        // grade 2 and four of grade 1, all three of grade 2 fight and two of grade 1; the other
        // two are stopped.
        for (int grade = PlayerData.table.Get_SubTable<SubTable_CharacterGradeCommonStep>().tableItem_Dic.Count - 1; grade >= 0; grade--)
        {
            foreach (PartyMember member in good.Get_PartyMemberList_ByCommonGrade(grade))
            {
                // The dead and those without an actor are passed over before counting, so they
                // take no place.
                if (member.aliveStatus != AliveStatus.Alive || member.CompActor is not { } actor) continue;
                // Compares the count before raising it: with a capacity of 2, the values 0 and 1
                // fight and 2 is stopped.
                if (fighting++ < capacity) actor.Play_Weapon();
                else actor.Stop_Weapon();
            }
        }
    }

    /// <summary>While somebody still talks, no enemy has come yet, and none may.</summary>
    private void Check_End()
    {
        // Before the first wave there is no enemy, which would otherwise look like a victory.
        if (!_compBattleEvilPartySpawn!.IsSpawnStarted) return;
        // Never held here, because EachFrame calls this only without a success-and-fail hold.
        if (IsNobodyLeft(AllyFlagsType.Evil)) Win_Or_SpawnNext(p_IsHeld: false);
        else if (!IsHoldAllDead && IsAllActorDeath(AllyFlagsType.Good)) StageFail(StageFailType.AllDead);
    }

    private void Win_Or_SpawnNext(bool p_IsHeld)
    {
        CompBattleEvilPartySpawn spawner = _compBattleEvilPartySpawn!;
        // An empty field means victory only after the last wave. Otherwise the next wave is
        // called, unless one is still arriving; then nothing happens and a later check decides.
        if (spawner.IsEndAllSpawn)
        {
            if (!p_IsHeld) StageSuccess();
        }
        else if (!spawner.IsSpawning)
        {
            spawner.Spawn();
        }
    }

    private void Subscribe()
    {
        // These events are static and would keep a destroyed controller alive and go on calling
        // it, so each line here needs its counterpart in Unsubscribe.
        ActionItem_Character_EvolutionUp.OnSuccess += OnCompActorEvolved;
        ActionItem_Character_Extraction.OnSuccess += OnCompActorExtracted;
        ActionItem_Character_Bind.OnSuccess += OnDragonBind;
        ActionItem_Character_Unbind.OnSuccess += OnDragonUnbind;
        ActionItem_Character_SwapServantSlot.OnSuccess += OnDragonServantSlotSwapped;
        _subPlayerData_Character.OnApplied_TeamSaved += OnDataTeamSaved;
        JTimer.OnServerCloseWarning += ServerIsClosing;
        // This setting has two handlers: the ground's name is emptied at once, and the restart
        // reserved by the loop below then finds it empty and sets up the place again.
        UserSettings.use3DBackGround.OnValueChanged += Change_Background;
        foreach (PrefItemBool setting in new[] { UserSettings.use3DBackGround, UserSettings.useCommonDragonAttack, UserSettings.useShadow })
            setting.OnValueChanged += _Try_StageRestart;
    }

    private void Unsubscribe()
    {
        ActionItem_Character_EvolutionUp.OnSuccess -= OnCompActorEvolved;
        ActionItem_Character_Extraction.OnSuccess -= OnCompActorExtracted;
        ActionItem_Character_Bind.OnSuccess -= OnDragonBind;
        ActionItem_Character_Unbind.OnSuccess -= OnDragonUnbind;
        ActionItem_Character_SwapServantSlot.OnSuccess -= OnDragonServantSlotSwapped;
        _subPlayerData_Character.OnApplied_TeamSaved -= OnDataTeamSaved;
        // The timer may already be gone when the controller is destroyed, and then there is
        // nothing to detach from.
        if (!JTimer.IsNull) JTimer.OnServerCloseWarning -= ServerIsClosing;
        UserSettings.use3DBackGround.OnValueChanged -= Change_Background;
        foreach (PrefItemBool setting in new[] { UserSettings.use3DBackGround, UserSettings.useCommonDragonAttack, UserSettings.useShadow })
            setting.OnValueChanged -= _Try_StageRestart;
    }

    /// <summary>The next stage sets up its place anew, although it is the same.</summary>
    private void Change_Background() => groundSceneName = "";
}
