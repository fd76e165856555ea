/*
 * Keeps the one tutorial bar, which is loaded from its prefab when it is first asked for and stays
 * through changes of scene. Other objects veto the bar or its arrow by putting their node into one
 * of two sets, and each such change ends in Refresh. The setter of CurrentTutorialInfo moves the
 * quest's event handlers from the old quest to the new one. What is visible is stored as two flags
 * in the animator, and setting either also runs Refresh_AlphaTimer. EachFrame waits for that timer
 * and then makes the bar translucent.
 */
namespace ROzuredura;

/// <summary>The next task of a new player, over the campaign. There is one bar for the whole run of the client.</summary>
public sealed partial class CompGUITutorialQuest : Component
{
    private const string IsShowId = "IsShow", IsAlphaId = "IsAlpha";

    private static readonly HostStatic<CompGUITutorialQuest?> _instance = new(static () => null);

    public required Button activeButton, completeButton;
    public required Animator animator;
    public required Text currentProgressText, mainText, tipText;
    public required Image progressBarImage;
    public required GUIState normalState, completeState;

    /// <summary>After so much game time the bar makes room by itself.</summary>
    public float toAlphaDelay = 90;

    /// <summary>
    /// Sets, not counters: a node that adds itself twice is held once, and one removal frees it.
    /// Two different nodes must both be removed before the count is 0 again.
    /// </summary>
    private readonly HashSet<Node> _questBarDisallowHashSet = [], _guideArrowDisallowHashSet = [];
    private SubPlayerData_Quest _subPlayerData_Quest = null!;
    private SubPlayerData_Basic _subPlayerData_Basic = null!;
    private bool _isOnAlphaTimer;
    /// <summary>
    /// A point on the stage's game clock, not a length of time; it has a meaning while
    /// _isOnAlphaTimer is on.
    /// </summary>
    private double _toAlphaTime;

    public static CompGUITutorialQuest Instance
    {
        get
        {
            CreateIfNotEixst();
            return _instance.Value!;
        }
    }

    /// <summary>None when every tutorial is finished.</summary>
    public QuestInfo_Tutorial? CurrentTutorialInfo
    {
        get;
        private set
        {
            // The same quest again changes nothing, so its handlers are not added twice. For
            // another quest the old one is let go first, or its progress would still reach the
            // bar. Null is allowed on both sides.
            if (field == value) return;
            field?.OnApplied_CountUpEvent -= OnTutorialCountUp;
            field?.OnApplied_RewardTakeEvent -= OnTutorialComplete;
            field = value;
            field?.OnApplied_CountUpEvent += OnTutorialCountUp;
            field?.OnApplied_RewardTakeEvent += OnTutorialComplete;
        }
    }

    /// <summary>
    /// The animator's parameter is the sole store of this value. Writing goes through Set, so the
    /// alpha timer is looked at again even when the value stays the same.
    /// </summary>
    public bool IsShow { get => animator.GetBool(IsShowId); private set => Set(IsShowId, value); }

    /// <summary>Only a translucent tab is left of the bar.</summary>
    public bool IsAlpha { get => animator.GetBool(IsAlphaId); private set => Set(IsAlphaId, value); }

    public bool IsActiveQuestBar => _questBarDisallowHashSet.Count == 0;
    public bool IsShowGuideArrow => _guideArrowDisallowHashSet.Count == 0;

    private static PlayerData PlayerData => JPlayerDataManager.MyPlayerData;

    public static void CreateIfNotEixst()
    {
        // Asks Exists, so a reference to a bar that is gone is replaced by a new one. Instance
        // relies on this when it hands out the value without a check.
        if (!_instance.Value.Exists()) _instance.Value = JResources.Load("GUI/Prefab/GUITutorialQuest_Prefab")!.Create().Get<CompGUITutorialQuest>();
    }

    /// <summary>What the battle wants; a mode without the bar hides it.</summary>
    public static void SetActive(bool p_IsActive) => Instance.Node.SetActive(p_IsActive);

    /// <summary>The bar stays away while any object says so.</summary>
    public static void Add_QuestBarDisallow(Node p_GameObject) => Instance.Change(static bar => bar._questBarDisallowHashSet, p_GameObject, true);

    /// <summary>
    /// Goes through Living and not Instance: an object that is disabled while the game is taken
    /// down must not load a new bar just to leave its set.
    /// </summary>
    public static void Remove_QuestBarDisallow(Node p_GameObject) => Living?.Change(static bar => bar._questBarDisallowHashSet, p_GameObject, false);

    public static void Add_GuideArrowDisallow(Node p_GameObject) => Instance.Change(static bar => bar._guideArrowDisallowHashSet, p_GameObject, true);

    public static void Remove_GuideArrowDisallow(Node p_GameObject) =>
        Living?.Change(static bar => bar._guideArrowDisallowHashSet, p_GameObject, false);

    protected override void WhenCreated()
    {
        JKernel.DontDestroyOnLoad(Node);
        completeButton.onClick.Add(OnCompleteButtonClicked);
        activeButton.onClick.Add(OnActiveButtonClicked);
        _subPlayerData_Quest = PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        _subPlayerData_Basic = PlayerData.Get_SubPlayerData<SubPlayerData_Basic>();
        _subPlayerData_Basic.OnApplied_Level += OnGoddessLevelChanged;
        // There may be no window manager yet; then this handler is left out and the rest works on.
        CompGUIWindowManager.Instance?.OnShowStateChanged += OnWindowShowStateChanged;
    }

    /// <summary>Comes slowly each time: when a cover closes behind it, nothing flashes up.</summary>
    protected override void WhenEnabled()
    {
        // Written straight to the animator, past the setter of IsShow, so the alpha timer is not
        // touched. The animator is moved on in the hidden state before Refresh decides, so showing
        // starts from hidden.
        animator.SetBool(IsShowId, false);
        animator.Advance(1);
        Refresh();
    }

    protected override void EachFrame()
    {
        if (!_isOnAlphaTimer || Node.Stage.Time.Game < _toAlphaTime) return;
        // Cleared before IsAlpha is set, because that setter runs Refresh_AlphaTimer; clearing it
        // afterwards could overwrite what was decided there.
        _isOnAlphaTimer = false;
        IsAlpha = true;
        Refresh_Guide();
    }

    protected override void WhenDestroyed()
    {
        // Null goes through the setter, which takes both handlers off the present quest. Without
        // this and the next line, quest and player data would go on calling a destroyed bar.
        CurrentTutorialInfo = null;
        _subPlayerData_Basic.OnApplied_Level -= OnGoddessLevelChanged;
        if (!CompGUIWindowManager.IsNull) CompGUIWindowManager.Instance!.OnShowStateChanged -= OnWindowShowStateChanged;
    }

    /// <summary>A restart takes the pop-ups, with which the bar points, before the scene.</summary>
    private static CompGUITutorialQuest? Living => _instance.Value.Exists() && !JPop.IsNull ? _instance.Value : null;

    /// <summary>
    /// The callers are static and may not have a bar yet, so they pass a function that picks the
    /// set from the bar found here. Refresh runs even if the set did not change.
    /// </summary>
    private void Change(Func<CompGUITutorialQuest, HashSet<Node>> p_Set, Node p_GameObject, bool p_IsAdded)
    {
        if (p_IsAdded) p_Set(this).Add(p_GameObject);
        else p_Set(this).Remove(p_GameObject);
        Refresh();
    }

    private void Set(string p_Id, bool p_IsOn)
    {
        animator.SetBool(p_Id, p_IsOn);
        Refresh_AlphaTimer();
    }
}
