/*
 * Holds the state that a running battle shares and ties its life to the engine's callbacks.
 * WhenCreated registers the instance, finds the components on its node and forwards their events;
 * WhenFirstFrame lifts any pause and calls Start_Stage. After that EachFrame follows the screen
 * size and fails a stage whose time is up. StageStatus is the central switch: the predicates below
 * read it, and its setter locks the interface. CR_DestroyMe empties the battle in steps, and
 * WhenDestroyed takes back the subscriptions and clears the static dictionaries.
 */
namespace ROzuredura;

/// <summary>What all battle modes share: the life of a stage, its events, its two parties and its pauses. Exactly one lives at a time.</summary>
public abstract partial class CompBattleController : Component, IBattleControllerEvent
{
    public const float StageClearDurationMultiply = 10;
    /// <summary>
    /// Keeps sudden popups away from creation, a stage start or StopPlaying until the stage plays.
    /// </summary>
    protected const string BlockLabel = "CompBattleInitializing";

    private static readonly HostStatic<CompBattleController?> _instance = new(static () => null);

    public Canvas? uiCanvas;
    public string worldId = "";
    public int stageIndex;
    public string groundSceneName = "";
    /// <summary>
    /// Both are in game time, which stands still during a pause. The start is moved forward while
    /// words are shown or awaited, so it is not always the moment the stage began.
    /// </summary>
    public double stageStartedTime, stageEndTime;
    public float stageTimeLimit;
    public StageFailType stageFailType;
    /// <summary>
    /// Stays true until the first StopPlaying; CR_Start_Stage raises OnInitFirstStage while it is
    /// set.
    /// </summary>
    public bool isFirstStage = true;

    /// <summary>
    /// Steps that a stage start awaits one after another, the first list before the ground is
    /// changed, the second once the fighters have their places. A step that doesn't end holds up
    /// the stage.
    /// </summary>
    public readonly List<YieldEventHandler> OnBeforeStartStage_Coroutine = [], OnStartStage_Coroutine = [];

    protected CompBattleDrag? _compBattleDrag;
    protected CompBattleEggSpawn? _compBattleEggSpawn;
    protected CompBattleGoodPartySpawn? _compBattleGoodPartySpawn;
    protected CompBattleEvilPartySpawn? _compBattleEvilPartySpawn;
    protected CompBattleDragonCombine? _compBattleDragonCombine;

    /// <summary>
    /// The order is fixed, because Get_Ally picks by index. DespawnAll empties the parties but
    /// keeps these objects.
    /// </summary>
    private readonly List<Ally> _ally_List = [new(), new(), new()];
    private Vector2 _screenSize, _followedScreenSize;

    /// <summary>
    /// Also null when the stored controller no longer exists.
    /// </summary>
    public static CompBattleController? Instance => _instance.Value.Exists() ? _instance.Value : null;

    public virtual int OrderOfIBattleController => -1000;

    /// <summary>Whether what the chapter before needed is thrown away at a stage start.</summary>
    public virtual bool NeedToClearPreviousResources => true;
    public abstract bool IsShowTutorialQuest { get; }
    public virtual bool EnableScreenSaver => true;
    public virtual string ScreenSaverTitle => CurrentStageNumString;

    public CompBattleGameCamera? CompBattleGameCamera { get; private set; }
    public bool EnableCompActorShadow { get; private set; }
    public bool IsActiveUI { get; private set; }

    /// <summary>
    /// The lock has a label of its own, apart from the one PauseGame uses, so ending a pause
    /// doesn't open the interface in the middle of a stage start.
    /// </summary>
    public StageStatusType StageStatus
    {
        get;
        set
        {
            field = value;
            if (value == StageStatusType.InitializingStage) JTouchInput.Add_DisallowUIInputLabel("InitializingStage");
            else JTouchInput.Remove_DisallowUIInputLabel("InitializingStage");
        }
    }

    public bool IsPlaying => StageStatus == StageStatusType.Playing;
    public bool IsPlayingOrPreparing => StageStatus is StageStatusType.PlayingBeforeFadeIn or StageStatusType.Playing;
    public bool IsPlayingOrStopPlaying => StageStatus is StageStatusType.Playing or StageStatusType.StopPlaying;
    public bool IsStageWorking => IsPlayingOrPreparing || StageStatus == StageStatusType.StopPlaying;

    /// <summary>Nothing happens by itself while an answer is awaited.</summary>
    public bool CanActByItself => IsPlaying && !JWWW.IsWaitingGameServerResponse;

    /// <summary>
    /// Started at 100 with a limit of 60, at 130 it gives 30. In any other status it gives the
    /// whole limit.
    /// </summary>
    public double RemainingTime => IsPlaying ? stageStartedTime + stageTimeLimit - Now : stageTimeLimit;
    /// <summary>
    /// Goes on growing after the stage has stopped; the clear time is taken from stageEndTime
    /// instead.
    /// </summary>
    public double ElapsedTime => Now - stageStartedTime;

    /// <summary>The clear time in tenths of a second, as actions take it.</summary>
    public short MultipliedStageClearDuration =>
        (short)Math.Min(short.MaxValue, Math.Round((stageEndTime - stageStartedTime) * StageClearDurationMultiply));
    public int CurrentStageNum => stageIndex + 1;
    public string CurrentStageNumString => $"{JTableManager.Get_String(Str_Word_Stage)} {CurrentStageNum}";

    protected static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;
    protected double Now => Node.Stage.Time.Game;

    protected override void WhenCreated()
    {
        RulesLog.Info($"{GetType().Name} Awake Start");
        if (Instance != null) RulesLog.Error("!");
        // A second controller takes over even though the error is logged, which is why
        // WhenDestroyed compares before it clears.
        _instance.Value = this;
        // The ground scenes are changed while this controller runs, so its node has to outlive
        // them.
        JKernel.DontDestroyOnLoad(Node);
        StageStatus = StageStatusType.None;
        JTouchInput.Instance.Create_JTouchInput_TouchFloor(100, 100);
        Find_Components();
        Init_IBattleControllerEvent();
        Connect_Components();
        if (CompGUIWindowManager.Instance is { } windows) windows.OnShowStateChanged += Invoke_OnWindowShowStateChanged;
        JKernel.OnPauseApp += OnPauseApp;
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameMessage(), 1, p_Label: GetType().Name);
        JSuddenPopTrigger.Add_DisallowLabel(BlockLabel);
        JSuddenPopTrigger.Remove_DisallowLabel("EnterGameNotYet");
        CompGUITutorialQuest.SetActive(IsShowTutorialQuest);
        RulesLog.Info($"{GetType().Name} Awake End");
        // Comes last, so that listeners find the components connected.
        Invoke_OnAwake();
    }

    protected override void WhenFirstFrame()
    {
        StageStatus = StageStatusType.None;
        // Sets the time scale back to 1 and drops a deferred pause before the first stage starts.
        PauseGame(false);
        Start_Stage();
    }

    protected override void EachFrame()
    {
        Follow_Screen();
        // Has to come before the check below: while words are on screen the clock is held at zero
        // and the time cannot run out.
        if (JPop.IsPopTalkingSceneShow) stageStartedTime = Now;
        if (IsPlaying && Now > stageStartedTime + stageTimeLimit) StageFail(StageFailType.TimeOver);
    }

    protected override void WhenDestroyed()
    {
        // Leaves the field alone if another controller has taken it over meanwhile.
        if (_instance.Value == this) _instance.Value = null;
        OnBeforeStartStage_Coroutine.Clear();
        OnStartStage_Coroutine.Clear();
        if (JKernel.Instance != null) JKernel.OnPauseApp -= OnPauseApp;
        if (!CompGUIWindowManager.IsNull) CompGUIWindowManager.Instance!.OnShowStateChanged -= Invoke_OnWindowShowStateChanged;
        // These dictionaries are static and would otherwise carry entries into the next battle.
        CompActor.Clear_EnabledCompActor_Dic();
        CompBeHittable.Clear_CompBeHittable_Dic();
        CompShot.Clear_EnabledCompShot_Dic();
    }

    /// <summary>The interface has its new places one frame after the screen.</summary>
    private void Follow_Screen()
    {
        Vector2 size = Node.Stage.Display.Size;
        // On the frame of a change the size is only remembered; on the next, if it is the same,
        // the event is raised once. A window being dragged raises nothing until its size has held
        // for a frame. Both fields start at zero, so the first real size is announced too.
        if (_followedScreenSize != size && _screenSize == size)
        {
            _followedScreenSize = size;
            Invoke_OnScreenResized();
        }
        _screenSize = size;
    }

    /// <summary>Chooses the stage and begins it with <see cref="CR_Start_Stage"/>.</summary>
    public abstract void Start_Stage();

    public Ally? Get_Ally(AllyFlagsType p_AllyFlagsType) => p_AllyFlagsType switch
    {
        AllyFlagsType.Good => _ally_List[0],
        AllyFlagsType.Evil => _ally_List[1],
        AllyFlagsType.Neutral => _ally_List[2],
        _ => null,
    };

    /// <summary>
    /// IsActiveUI is set even without a canvas, and CR_Talk waits for it. The event is raised only
    /// on request.
    /// </summary>
    public void SetActive_UI(bool p_IsShow, bool p_IsInvokeEvent = false)
    {
        uiCanvas?.Node.SetActive(p_IsShow);
        IsActiveUI = p_IsShow;
        if (p_IsInvokeEvent) Invoke_OnSetActiveUI(p_IsShow);
    }

    /// <summary>Silences and empties everything; the main screen runs it before another mode begins.</summary>
    public virtual IEnumerator<Wait> CR_DestroyMe()
    {
        JAudio.Stop_All(p_IsExceptUI: true);
        // Ends IsPlaying at once, so that no time limit strikes and CR_Talk gives up during the
        // frames that follow.
        StageStatus = StageStatusType.None;
        _compBattleEvilPartySpawn?.Clear();
        // Pools are emptied before the assets are unloaded, since what a pool holds is still in
        // use.
        JPool.Delete_PoolAll();
        yield return Wait.NextFrame;
        JResources.UnloadUnusedAssets();
        GC.Collect();
        yield return Wait.NextFrame;
        Node.Stage.LoadScene(JKernel.EmptyScene);
        // Cleared before the node is destroyed, so that Instance is null from here on.
        _instance.Value = null;
        Node.Destroy();
    }

    /// <summary>
    /// A component that the node lacks stays null, hence the conditional calls wherever these
    /// fields are used optionally.
    /// </summary>
    private void Find_Components()
    {
        _compBattleDrag = Node.Get<CompBattleDrag>();
        _compBattleEggSpawn = Node.Get<CompBattleEggSpawn>();
        _compBattleGoodPartySpawn = Node.Get<CompBattleGoodPartySpawn>();
        _compBattleEvilPartySpawn = Node.Get<CompBattleEvilPartySpawn>();
        _compBattleDragonCombine = Node.Get<CompBattleDragonCombine>();
        CompBattleGameCamera = Node.Get<CompBattleGameCamera>();
    }

    private void Connect_Components()
    {
        _compBattleDrag?.OnCompActorOverlapedByDrag += Invoke_OnCompActorOverlapedByDrag;
        _compBattleDrag?.OnCompActorHold += Invoke_OnCompActorHold;
        _compBattleDrag?.OnCompActorUnHold += Invoke_OnCompActorUnHold;
        // Both parties feed the same event, so a listener has to tell from the actor whose side it
        // is on.
        _compBattleGoodPartySpawn?.OnCompActorSpawned += Invoke_OnCompActorSpawned;
        _compBattleEvilPartySpawn?.OnCompActorSpawned += Invoke_OnCompActorSpawned;
        _compBattleDragonCombine?.OnCombinedDragon += Invoke_OnCombinedDragon;
    }
}
