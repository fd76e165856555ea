/*
 * Keeps one egg waiting on the ground behind its button and turns taps, or the passing of the
 * automatic interval, into new common dragons. OnAwake fetches the references that the other
 * handlers use, and OnInitEveryStage works out the positions before it puts up the egg. Both the
 * button and EachFrame end in Try_Add_CommonDragon, which checks the stage and the room on the
 * field, runs the rules' action and passes a success on to Hatch. The egg object and its id are
 * held as a pair, and IsEggReadySpawned compares them before the egg is touched.
 */
namespace ROzuredura;

/// <summary>The egg: tapped or by itself it breaks, and a new common dragon flies onto the field.</summary>
public sealed partial class CompBattleEggSpawn : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnSetActiveUI,
    IBattleControllerEvent_OnScreenResized
{
    public required Button eggSpawnButton;
    public required TemplateRef<JPoolObject> eggReady, eggFlight, eggTrail, eggBurst, eggBreak;
    public required Node debuffInfoIcon_Go;
    public Vector3 spawnCenter = new(0, 0, -5.5f);
    public float spawnRandomRangeX = 4.5f, spawnRandomRangeZ = 2.5f;
    public JAudio.JAudioClip dragonSpawnSound = new() { name = "Drop", volumeMultiply = 0.5f };
    public JAudio.JAudioClip eggBreakSound = new() { name = "Hatch", volumeMultiply = 0.5f, omitInSeconds = 0.15f };

    private CompBattleController _compBattleController = null!;
    private CompBattleGameCamera_SkyAndGround _compBattleGameCamera_SkyAndGround = null!;
    private SubPlayerData_Character _subPlayerData_Character = null!;
    private Vector3 _eggCrackPosition, _eggReadyPosition;
    /// <summary>
    /// Game time of the last attempt that found room, by hand or not. A tap at 12 with an interval
    /// of 5 therefore puts the next automatic attempt off until 17.
    /// </summary>
    private double _lastSpawnTime;
    private JPoolObject? _jpoEggReady;
    private long _jpoEggReadyId = -1;

    public int OrderOfIBattleController => 0;

    /// <summary>An object that was handed out again carries another id.</summary>
    public bool IsEggReadySpawned => _jpoEggReady.Exists() && _jpoEggReady.id == _jpoEggReadyId;

    private static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController = Node.Get<CompBattleController>()!;
        _compBattleGameCamera_SkyAndGround = Node.Get<CompBattleGameCamera_SkyAndGround>()!;
        _subPlayerData_Character = PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        eggSpawnButton.onClick.Add(() => Try_Add_CommonDragon(true));
        if (Node.GetInChildren<CompBattleUIEggDebuffMessage>(true) is { } debuffMessage)
            debuffInfoIcon_Go.GetInChildren<Button>(true)?.onClick.Add(debuffMessage.Show);
        Contract_Energies();
        foreach (TemplateRef<JPoolObject> template in new[] { eggFlight, eggTrail, eggBurst, eggBreak, eggReady })
            JPool.Create_Pool(template.Prototype, 2, p_Label: "Campaign");
    }

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        // Positions come first, because Spawn_EggReady places the egg at _eggReadyPosition. An egg
        // still waiting from the stage before is kept.
        Calc_EggCrackPosition(true);
        Calc_EggReadyPosition(true);
        Refresh_AutoOpenEggInterval();
        if (!IsEggReadySpawned) Spawn_EggReady();
    }

    /// <summary>
    /// CompBattleCloseUp raises this event too whenever it changes the angle of view, so it can run
    /// in many frames in a row and has to stay cheap.
    /// </summary>
    void IBattleControllerEvent_OnScreenResized.Run()
    {
        Calc_EggCrackPosition(true);
        Calc_EggReadyPosition(true);
        if (IsEggReadySpawned) _jpoEggReady!.Node.Position = _eggReadyPosition;
    }

    void IBattleControllerEvent_OnSetActiveUI.Run(bool p_IsShow)
    {
        if (!IsEggReadySpawned) return;
        _jpoEggReady!.Node.SetActive(p_IsShow);
        // The state is played only after the node has been switched on, and not at all when it is
        // being hidden.
        if (p_IsShow) Play("Shown");
    }

    protected override void EachFrame()
    {
        if (!_compBattleController.CanActByItself || !IsAutoOpenEggWorking) return;
        if (Node.Stage.Time.Game >= _lastSpawnTime + _autoOpenEggInterval) Try_Add_CommonDragon(false);
    }

    protected override void WhenDestroyed() => Release_Energies();

    public void Try_Add_CommonDragon(bool p_ShowFailMessage)
    {
        if (CompBattleController.Instance is not { IsStageWorking: true } || JWWW.IsWaitingGameServerResponse) return;
        DateTime now = JTimer.Get_UTCNow();
        int count = _compBattleController.Get_Ally(AllyFlagsType.Good)!.Get_PartyMemberCount_ByCharacterType(CharacterType.Common);
        // A full field returns before _lastSpawnTime is set. The automatic attempt is thus
        // repeated each frame, silently, and succeeds as soon as there is room: due at 17 with
        // room from 30 on, it goes through at 30.
        if (count >= _subPlayerData_Character.GetCommonCapacity(now))
        {
            if (p_ShowFailMessage) Refuse_FullField();
            return;
        }

        // Set before the result is known, so an attempt that the rules turn down also waits a
        // whole interval before the next automatic one.
        _lastSpawnTime = Node.Stage.Time.Game;
        ActionItem_Character_AddCommon action = ActionItem_Character_AddCommon.Run(PlayerData, now);
        switch (action.actionResultType)
        {
            case ActionResultType.Success:
                // Runs before Hatch, because Hatch puts up the next egg and refreshes its boost
                // status, which should already find the new debuff.
                ActionItem_Asset_RefreshEggDebuff.Run(PlayerData, JTimer.Get_UTCNow());
                Hatch(action);
                break;
            // An automatic attempt that fails matches no case and passes without a message.
            case ActionResultType.Fail when p_ShowFailMessage:
                Refuse(Str_UI_Etc_FailNotReadyEgg);
                break;
            case ActionResultType.Error:
                RulesLog.Error("!");
                break;
        }
    }

    /// <summary>
    /// Puts up an egg only if none is waiting; otherwise it just replays the entrance and refreshes
    /// the status. A failed spawn leaves the id at -1, and Play then does nothing.
    /// </summary>
    public void Spawn_EggReady()
    {
        if (!IsEggReadySpawned)
        {
            _jpoEggReady = JPool.Spawn(eggReady.Prototype, _eggReadyPosition, Quaternion.Identity, Vector3.One);
            _jpoEggReadyId = _jpoEggReady?.id ?? -1;
            _jpoEggReady?.Node.SetActive(_compBattleController.IsActiveUI);
        }
        Play("Show");
        Refresh_EggBoostStatus(true);
    }

    /// <summary>Just inside the lower right corner of the visible field.</summary>
    public void Calc_EggCrackPosition(bool p_Force)
    {
        // Without force a position is worked out only while it is still zero. A corner at (6, 0,
        // -9) gives (4.5, 0, -7.5).
        if (p_Force || _eggCrackPosition == Vector3.Zero)
            _eggCrackPosition = _compBattleGameCamera_SkyAndGround.CameraCornerCoords[1] + new Vector3(-1.5f, 0, 1.5f);
    }

    public void Calc_EggReadyPosition(bool p_Force)
    {
        // The button's middle on the screen is projected onto the ground at height 0. Without a
        // main camera the result is zero, which counts as not yet worked out.
        if (p_Force || _eggReadyPosition == Vector3.Zero) _eggReadyPosition = BattleField.Get_Position(eggSpawnButton.Node);
    }

    private void Refuse_FullField()
    {
        // Both branches shake the egg; only the message differs, and with fewer than two to
        // combine it carries a title as well.
        if (_subPlayerData_Character.CommonCombineCount >= 2)
        {
            Refuse(Str_UI_Etc_FailFullCommonDragon);
            return;
        }
        Refusal.Pop_PlainWithTitle(Str_UI_Etc_FailFullCommonDragon, Str_UI_Etc_FailFullCommonDragonFirst);
        Play("Shake");
    }

    private void Refuse(string p_StringId)
    {
        Refusal.Pop(p_StringId);
        Play("Shake");
    }

    private void Play(string p_State)
    {
        if (IsEggReadySpawned) _jpoEggReady!.Node.GetInChildren<Animator>(true)?.Play(p_State);
    }
}
