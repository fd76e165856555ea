/*
 * Takes the treasure box on the field through its statuses, over and over. Once the energy has
 * reached 1, EachFrame can turn NotReady into Ready. A tap or the automatic opening then goes
 * through Try_Open_TreasureBox, which sets Opening and starts CR_OpenTreasureBox. That sequence
 * plays lid, sounds and effects and ends in Take_Content, where the action is run, a fresh box is
 * spawned and the status returns to NotReady.
 */
namespace ROzuredura;

/// <summary>A chest on the field that fills over time and opens by a tap, or by itself while play time runs.</summary>
public sealed class CompBattleTreasureBox : Component,
    IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnSetActiveUI,
    IBattleControllerEvent_OnBeforeStageDespawnAll, IBattleControllerEvent_OnScreenResized
{
    public enum TreasureBoxStatus { NotReady, Ready, Opening }

    /// <summary>
    /// In seconds of game time, counted from when the box got ready. Until then the player can tap
    /// first.
    /// </summary>
    private const float AutoOpenDelay = 1.5f;

    public required Button treasureBoxOpenButton;
    public required TemplateRef<JPoolObject> treasureBox, openEffect, goldEffect, gemEffect;
    public JAudio.JAudioClip treasureShow_JAudioClip = new() { name = "Notice" },
        treasureOpen_JAudioClip = new() { name = "Coins" },
        treasureOpenStart_JAudioClip = new() { name = "Chest" };

    private CompBattleController _compBattleController = null!;
    private CompBattleGameCamera_SkyAndGround _compBattleGameCamera_SkyAndGround = null!;
    private AutoPlayEnergies _energies = null!;
    private SubPlayerData_Campaign _subPlayerData_Campaign = null!;
    /// <summary>
    /// Fetched anew at each stage. While it is null the box doesn't get ready.
    /// </summary>
    private AssetEnergy? _treasureBoxOpenEnergy;
    private TreasureBoxStatus _treasureBoxStatusType;
    private Vector3 _treasureBoxPosition;
    private int _treasureBoxDailyOppenLimit;
    private double _treasureBoxGotReadyTime;
    private JPoolObject? _jpoTreasureBox;
    /// <summary>
    /// Kept beside the reference because a pooled object can be handed out again: the box counts as
    /// spawned only while the object still bears the id it had at its spawn. -1 means none.
    /// </summary>
    private long _jpoTreasureBoxId = -1;

    public int OrderOfIBattleController => 0;
    public bool IsTreasureBoxSpawned => _jpoTreasureBox.Exists() && _jpoTreasureBox.id == _jpoTreasureBoxId;
    public bool CanAutoOpenTreasureBox =>
        IsTreasureBoxSpawned && _treasureBoxStatusType == TreasureBoxStatus.Ready && (_energies.IsFreeRunning || _energies.IsCashRunning);

    private static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;
    /// <summary>
    /// Asked before the opening and again after the waits in the sequence, since meanwhile the
    /// stage may stop or a request to the server may begin.
    /// </summary>
    private static bool CanOpenNow => CompBattleController.Instance is { IsStageWorking: true } && !JWWW.IsWaitingGameServerResponse;

    void IBattleControllerEvent_OnAwake.Run()
    {
        treasureBoxOpenButton.onClick.Add(() => Try_Open_TreasureBox(false));
        _compBattleController = Node.Get<CompBattleController>()!;
        _compBattleGameCamera_SkyAndGround = Node.Get<CompBattleGameCamera_SkyAndGround>()!;
        _energies = new();
        _subPlayerData_Campaign = PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        _treasureBoxDailyOppenLimit = PlayerData.table.Get_ConfigInt(ConfigId.TreasureBoxDailyOppenLimit);
        foreach (TemplateRef<JPoolObject> template in new[] { treasureBox, openEffect, goldEffect, gemEffect })
            JPool.Create_Pool(template.Prototype, 2, p_Label: "Campaign");
    }

    /// <summary>
    /// The position has to be known before the spawn, which uses it. A box that was ready in the
    /// last stage starts over as NotReady and passes through Update_TreasureBoxOpenEnergy again,
    /// with its sound and a new waiting time.
    /// </summary>
    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        Calc_TreasureBoxPosition(true);
        _treasureBoxOpenEnergy = PlayerData.Get_SubPlayerData<SubPlayerData_Asset>().Get_Asset<AssetEnergy>(AssetId.Asset_TreasureBox);
        Spawn_TreasureBox();
        _treasureBoxStatusType = TreasureBoxStatus.NotReady;
    }

    /// <summary>
    /// The box stands where the button is seen, so a new layout moves its place. A box already
    /// standing there is taken along.
    /// </summary>
    void IBattleControllerEvent_OnScreenResized.Run()
    {
        Calc_TreasureBoxPosition(true);
        if (IsTreasureBoxSpawned) _jpoTreasureBox!.Node.Position = _treasureBoxPosition;
    }

    void IBattleControllerEvent_OnSetActiveUI.Run(bool p_IsShow)
    {
        if (!IsTreasureBoxSpawned) return;
        _jpoTreasureBox!.Node.SetActive(p_IsShow);
        // "Shown" puts a ready box there at full size at once, without the growing of "Show".
        if (p_IsShow) Play(_treasureBoxStatusType == TreasureBoxStatus.Ready ? "Shown" : "Hidden");
    }

    /// <summary>
    /// An opening that is still waiting ends with the stage, so its content is not taken later. The
    /// status is set back by the next OnInitEveryStage.
    /// </summary>
    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => StopSequences();

    protected override void EachFrame()
    {
        if (!_compBattleController.IsPlayingOrPreparing) return;
        Update_TreasureBoxOpenEnergy();
        Update_AutoOpenTreasureBox();
    }

    protected override void WhenDisabled() => _treasureBoxStatusType = TreasureBoxStatus.NotReady;

    public void Try_Open_TreasureBox(bool p_ByAutoOpen)
    {
        if (_treasureBoxStatusType != TreasureBoxStatus.Ready) return;
        if (!CanOpenNow)
        {
            Refuse(p_ByAutoOpen);
            return;
        }
        if (!IsTreasureBoxSpawned)
        {
            RulesLog.Error("!");
            return;
        }
        // Set before the sequence starts, so that a second tap or the next frame's automatic
        // opening is turned away at the first check.
        _treasureBoxStatusType = TreasureBoxStatus.Opening;
        StartSequence(CR_OpenTreasureBox(p_ByAutoOpen));
    }

    public void Calc_TreasureBoxPosition(bool p_Force)
    {
        // Without force a place once found is kept; Zero stands for not yet found.
        if (p_Force || _treasureBoxPosition == Vector3.Zero) _treasureBoxPosition = BattleField.Get_Position(treasureBoxOpenButton.Node);
    }

    public void Spawn_TreasureBox()
    {
        if (IsTreasureBoxSpawned) return;
        _jpoTreasureBox = JPool.Spawn(treasureBox.Prototype, _treasureBoxPosition, Quaternion.Identity, Vector3.One);
        // The pool may give nothing. Then the id is -1, no box counts as spawned, and the next
        // stage tries again.
        _jpoTreasureBoxId = _jpoTreasureBox?.id ?? -1;
        _jpoTreasureBox?.Node.SetActive(_compBattleController.IsActiveUI);
        Play("Hidden");
    }

    public void Update_TreasureBoxOpenEnergy()
    {
        if (!IsTreasureBoxSpawned || _treasureBoxStatusType != TreasureBoxStatus.NotReady || _treasureBoxOpenEnergy is not { } energy) return;
        if (_subPlayerData_Campaign.TodayTreasureBoxCount > _treasureBoxDailyOppenLimit || energy.LongFloatCount < 1) return;
        _treasureBoxStatusType = TreasureBoxStatus.Ready;
        Play("Show");
        JAudio.Play(treasureShow_JAudioClip);
        RulesLog.Info("TreasureBox Ready");
        // The automatic opening measures its delay from here: ready at second 20, it opens from
        // 21.5 on.
        _treasureBoxGotReadyTime = Node.Stage.Time.Game;
    }

    public void Update_AutoOpenTreasureBox()
    {
        // While the stage isn't working, Try_Open_TreasureBox refuses without a message and leaves
        // the status at Ready, so the next frame tries again.
        if (!JWWW.IsWaitingGameServerResponse && CanAutoOpenTreasureBox && Node.Stage.Time.Game >= _treasureBoxGotReadyTime + AutoOpenDelay)
            Try_Open_TreasureBox(true);
    }

    /// <summary>An opening that is refused half-way leaves the lid up until the next stage.</summary>
    public IEnumerator<Wait> CR_OpenTreasureBox(bool p_ByAutoOpen)
    {
        // The search begins at the children because the box's own node carries the animator for
        // "Hidden" and "Shown"; the one of the lid sits farther down, and may be inactive.
        foreach (Node child in _jpoTreasureBox!.Node.Children) child.GetInChildren<Animator>(true)?.SetTrigger("Open");
        JAudio.Play(treasureOpenStart_JAudioClip);
        yield return Wait.GameSeconds(0.7);
        if (CanOpenNow)
        {
            JAudio.Play(treasureOpen_JAudioClip);
            // This just asks for the kind, so that the right effect can fly up. The action itself
            // runs in Take_Content, 0.2 seconds later.
            bool isGem = ActionItem_Campaign_OpenTreasureBox.Get_TreasureBox(PlayerData) == TreasureBoxType.Gem;
            JPool.Spawn((isGem ? gemEffect : goldEffect).Prototype, _treasureBoxPosition, Quaternion.Identity, Vector3.One);
            JPool.Spawn(openEffect.Prototype, _treasureBoxPosition, Quaternion.Identity, Vector3.One);
            yield return Wait.GameSeconds(0.2);
        }
        if (CanOpenNow) Take_Content();
        else Refuse(p_ByAutoOpen);
    }

    private void Take_Content()
    {
        ActionItem_Campaign_OpenTreasureBox action = ActionItem_Campaign_OpenTreasureBox.Run(PlayerData, JTimer.Get_UTCNow());
        if (action.actionResultType == ActionResultType.Fail) Refusal.Pop(Str_UI_Etc_FailNotReadyTreasureBox);
        else if (action.actionResultType == ActionResultType.Error) RulesLog.Error("!");
        // After Fail or Error the status stays at Opening, which keeps out taps and the automatic
        // opening until OnInitEveryStage or WhenDisabled sets it back.
        if (action.actionResultType != ActionResultType.Success) return;

        // The old box must be given back and its id cleared before the spawn, because
        // Spawn_TreasureBox returns at once while a box still counts as spawned.
        JPool.Despawn(_jpoTreasureBoxId);
        _jpoTreasureBox = null;
        _jpoTreasureBoxId = -1;
        Spawn_TreasureBox();
        if (action.assetMoney is { } money)
        {
            bool isGem = action.treasureBoxType == TreasureBoxType.Gem;
            BattleMessage.Show_Asset(
                money, isGem ? JTableManager.Get_String(Str_UI_Etc_GetGem) : "",
                isGem ? JPopMessage.SizeType.TwoLine : JPopMessage.SizeType.OneLine, p_Queue: true);
        }
        _compBattleGameCamera_SkyAndGround.compSkyFieldCamera!.Shake(UserSettings.cameraShakeAmount.Value * 0.5f);
        _treasureBoxStatusType = TreasureBoxStatus.NotReady;
    }

    private void Play(string p_State) => _jpoTreasureBox?.Node.Get<Animator>()?.Play(p_State);

    /// <summary>
    /// A tap gets an answer; the automatic opening fails silently, as nobody asked for it and it
    /// may try again in the next frame.
    /// </summary>
    private static void Refuse(bool p_ByAutoOpen)
    {
        if (!p_ByAutoOpen) Refusal.Pop(Str_UI_Etc_StageRestartingForFail);
    }
}
