/*
 * Runs the campaign's menu: the controller's events set it up and refresh it, EachFrame keeps the
 * round buttons current, and Show opens or closes the panel. Whether it is open is kept in the
 * animator's Menu bool, which IsMenuShow reads and writes. Its setter also registers the back
 * button, the quest bar's ban and the claim on the field, and WhenDestroyed takes back the first
 * two. Contract pairs each subscription with its opposite, which is run at the end.
 */
namespace ROzuredura;

/// <summary>The campaign's main menu: a panel that folds out, and the round buttons that are always at hand.</summary>
public sealed partial class CompBattleUIMenu : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnInitEveryStage, IBattleControllerEvent_OnWindowShowStateChanged,
    IBattleControllerEvent_OnSetActiveUI, IBattleControllerEvent_OnCompActorSpawned
{
    /// <summary>
    /// Menu is both the panel's blend and the bool set on the five round buttons' animators, so the
    /// name must agree in all of them.
    /// </summary>
    private const string Menu = "Menu", RushOn = "RushOn";

    public required Animator anim;

    /// <summary>While the panel is open the whole field is the player's, but for the way home that is recommended above it.</summary>
    public required TakesPlace claim;

    /// <summary>Turns on the league's button while its battles follow one another by themselves.</summary>
    public required Node rankingPVPAutoMark;

    private readonly List<Action> _unsubscribe_List = [];
    /// <summary>
    /// Both are looked up on awaking and stay null if the node does not carry them.
    /// </summary>
    private CompBattleController_Campaign? _compBattleController_Campaign;
    private CompBattleDrag? _compBattleDrag;

    /// <summary>The panel opens or closes.</summary>
    public event Action<bool>? OnShow;

    public int OrderOfIBattleController => 1000;

    /// <summary>The panel lies over the field.</summary>
    public static bool IsOpen => CompBattleController.Instance?.Node.Get<CompBattleUIMenu>() is { IsMenuShow: true };

    /// <summary>The battle shows its interface.</summary>
    public bool IsActive { get; private set; }

    public bool IsMenuShow
    {
        get => anim.GetBool(Menu);
        set
        {
            // An unchanged value stops here, so the registrations below are made and undone once
            // per change, however often Hide is called.
            if (value == IsMenuShow) return;
            // Raised before the bool changes: a listener that reads IsMenuShow still gets the old
            // value and should use its argument.
            OnShow?.Invoke(value);
            if (value) CompGUITutorialQuest.Add_QuestBarDisallow(Node);
            else CompGUITutorialQuest.Remove_QuestBarDisallow(Node);
            // While the panel is open, the back button closes it.
            if (value) JTouchInput.Add_OnBackButtonClickedEvent(Hide);
            else JTouchInput.Remove_OnBackButtonClickedEvent(Hide);
            claim.Enabled = value;
            anim.SetBool(Menu, value);
        }
    }

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static DateTime UtcNow => JTimer.Get_UTCNow();
    private static float RealTime => (float)Stage.Current.Time.Real;

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController_Campaign = Node.Get<CompBattleController_Campaign>();
        _compBattleDrag = Node.Get<CompBattleDrag>();
        Contract_Rush();
        Contract_AutoHandPlay();
        Contract_Egg();
        Contract_StackBonus();
        Contract_Chat();
        Contract(
            () => UserSettings.useRankingPVPAutoPlay.OnValueChanged += Refresh_RankingPVPAutoMark,
            () => UserSettings.useRankingPVPAutoPlay.OnValueChanged -= Refresh_RankingPVPAutoMark);
        // Needs no Contract, since the event belongs to this same object.
        OnShow += OnShowChanged;
        worldBossWarning.SetActive(false);
    }

    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        Refresh_RushButton();
        Refresh_EggBoostButton();
        Refresh_ComebackMultiply();
        Refresh_BlockDragUncommon();
        Apply_BlockDragUncommon();
    }

    /// <summary>
    /// Closes the panel whether a window has come or gone.
    /// </summary>
    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsShow) => Hide();

    void IBattleControllerEvent_OnSetActiveUI.Run(bool p_IsShow) => IsActive = p_IsShow;

    void IBattleControllerEvent_OnCompActorSpawned.Run(CompActor p_CompActor)
    {
        // Applies the setting again for an uncommon dragon of the good side that spawns after the
        // stage was set up.
        if (p_CompActor.partyMember is { myAlly: AllyFlagsType.Good, subTableItem.characterType: CharacterType.Uncommon }) Apply_BlockDragUncommon();
    }

    protected override void WhenFirstFrame()
    {
        worldBossWarningUpdateTimer.Init();
        // Forced, so that the title is written even if the button already stands as it should.
        Update_WorldBoss(true);
        Refresh_AutoHandPlayState();
        Refresh_EggRemainCountToRotten();
        Refresh_RankingPVPAutoMark();
        Refresh_StackBonusGroup();
    }

    protected override void EachFrame()
    {
        // Stands before the check of IsActive, so it also runs while the interface is hidden.
        Stop_ExhaustedAutoHandPlay();
        if (!IsActive) return;
        Update_AutoHandPlay(false);
        Update_RushButton(false);
        Update_EggBoostButton();
        if (worldBossWarningUpdateTimer.isOnTime) Update_WorldBoss(false);
        // Reached only while the interface shows, so the timer rests when it is hidden.
        worldBossWarningUpdateTimer.Update(Stage.Current.Time.Delta);
    }

    protected override void WhenDestroyed()
    {
        // The menu may be destroyed while open, when the setter has not undone its registrations.
        // The touch input may be gone by then, hence the check.
        if (!JTouchInput.IsNull) JTouchInput.Remove_OnBackButtonClickedEvent(Hide);
        CompGUITutorialQuest.Remove_QuestBarDisallow(Node);
        foreach (Action unsubscribe in _unsubscribe_List) unsubscribe();
    }

    public void Hide() => Show(false);

    public void FromGUI_OnMenuClicked() => Show(!IsMenuShow);

    /// <summary>The round buttons make room for the panel.</summary>
    private void Show(bool p_IsShow)
    {
        // The setter does not reach the round buttons, so open and close through Show to keep them
        // in step with the panel.
        IsMenuShow = p_IsShow;
        foreach (Animator button in new[] { rushAnimator, autoHandPlayAnimator, autoHandPlayCashAnimator, eggBoostAnimator, comebackAnimator })
            button.SetBool(Menu, p_IsShow);
    }

    private void OnShowChanged(bool p_IsShow)
    {
        // Needed both ways, while the egg count and the comeback button are refreshed just for
        // opening.
        Update_RushButton(true);
        if (!p_IsShow) return;
        Refresh_EggRemainCountToRotten();
        Refresh_ComebackMultiply();
    }

    private void Refresh_RankingPVPAutoMark() => rankingPVPAutoMark.SetActive(UserSettings.useRankingPVPAutoPlay.Value);

    /// <summary>Subscribes now and has the opposite done in the end.</summary>
    private void Contract(Action p_Subscribe, Action p_Unsubscribe)
    {
        p_Subscribe();
        _unsubscribe_List.Add(p_Unsubscribe);
    }

    private static string Get_TimeString(double p_Seconds) => TimeUtil.Get_TimeString(p_Seconds, TimeUtil.GetTimeStringType.Flexible, true);
}
