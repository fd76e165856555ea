/*
 * Loads windows by id, keeps each one once it is made, and switches between them. The plain battle
 * has a window too, under WindowId.Empty, so a change leaves one window and enters another.
 * Opening, closing and going back all run through Change_Window: it leaves, enters, updates the
 * history, stores the new id, tells listeners and then blocks or frees the battle. Create must
 * have run before Instance is of use, and the first frame enters the battle's own window.
 */
namespace ROzuredura;

/// <summary>Shows one screen at a time over the battle and knows the way back.</summary>
public sealed partial class CompGUIWindowManager : Component
{
    private const string Label = nameof(CompGUIWindowManager);

    private static readonly HostStatic<CompGUIWindowManager?> _instance = new(static () => null);

    public WindowId currentWindowId = WindowId.Empty;
    public required Node windowContainer;
    public required TakesPlace place;
    public List<WindowId> preloadWindowIds = [];

    private readonly Dictionary<WindowId, CompGUIWindow> _window_Dic = [];
    private readonly History _history = new();

    /// <summary>True when a screen covers the plain battle, false when the battle is plain again.</summary>
    public event Action<bool>? OnShowStateChanged;
    public event Action? OnShow, OnHide;

    /// <summary>
    /// Logs an error when there is none but still returns null; IsNull asks without the log.
    /// </summary>
    public static CompGUIWindowManager? Instance
    {
        get
        {
            if (_instance.Value == null) RulesLog.Error("CompGUIWindowManager의 instance가 null입니다.");
            return _instance.Value;
        }
    }

    public static bool IsNull => !_instance.Value.Exists();

    /// <summary>A screen covers the battle.</summary>
    public static bool IsScreenOpen => !IsNull && _instance.Value!.IsShow;

    public bool IsShow => currentWindowId != WindowId.Empty;

    public CompGUIWindow? CurrentWindow => Get_Window(currentWindowId);

    public static void Create()
    {
        if (_instance.Value == null) _instance.Value = JResources.Load("GUI/Prefab/GUIWindowManager")?.Create().Get<CompGUIWindowManager>();
    }

    protected override void WhenCreated()
    {
        JKernel.DontDestroyOnLoad(Node);
        foreach (WindowId id in preloadWindowIds) Get_Window(id);
    }

    protected override void WhenFirstFrame()
    {
        // A screen opened before the first frame was already entered by Change_Window, so the
        // battle's window must not be entered over it.
        if (IsShow || CurrentWindow is not { } window) return;
        window.Node.SetActive(true);
        window.Assign_HudData();
        window.Enter();
        CompGUIHUD.Instance.Refresh();
        CompGUIHUD.Instance.Add_BackButtonEvent(window.BackWindow);
    }

    protected override void WhenDestroyed()
    {
        // A manager that is not the present one must leave the reference alone.
        if (_instance.Value == this) _instance.Value = null;
    }

    /// <summary>Made when first asked for; none when the game has no such screen.</summary>
    public CompGUIWindow? Get_Window(WindowId p_WindowId)
    {
        if (_window_Dic.TryGetValue(p_WindowId, out CompGUIWindow? window)) return window;
        // A failure is not remembered, so the next request loads and logs again.
        if (Load_Window(p_WindowId) is not { } template) return null;
        Node made = template.Create(windowContainer);
        // Hidden until Enter shows it, since preloading and plain lookups make windows too.
        made.SetActive(false);
        return _window_Dic[p_WindowId] = made.Get<CompGUIWindow>()!;
    }

    /// <summary>
    /// Also null when the window exists but is of another type.
    /// </summary>
    public T? Get_Window<T>(WindowId p_WindowId) where T : CompGUIWindow => Get_Window(p_WindowId) as T;

    /// <summary>Whether the game has that screen.</summary>
    public static bool Exists(WindowId p_WindowId) => Stage.Current.Templates.Find(Get_Path(p_WindowId)) != null;

    public void Change_Window(WindowId p_NextWindowId, bool p_IsAddHistory)
    {
        if (p_NextWindowId == currentWindowId)
        {
            CurrentWindow?.ReEnter();
            return;
        }
        // Checked before anything is left, so that a missing screen brings a message and the
        // present one stays.
        if (!_window_Dic.ContainsKey(p_NextWindowId) && Load_Window(p_NextWindowId) == null)
        {
            Refusal.Pop(Str_UI_Etc_FailNoSuchScreen);
            return;
        }
        RulesLog.Info($"Change_Window : 윈도우를 엽니다. windowId : {p_NextWindowId}");

        WindowId previous = currentWindowId;
        // During this call and the next currentWindowId still holds the old id, so IsShow speaks
        // of the window being left.
        Leave(CurrentWindow!);
        Enter(Get_Window(p_NextWindowId)!, p_NextWindowId);

        // Reaching the battle ends the way back. Going from the battle to A and then to B, both
        // with history, keeps A alone, because Add skips Empty.
        if (p_NextWindowId == WindowId.Empty) _history.Clear();
        else if (p_IsAddHistory) _history.Add(previous);
        currentWindowId = p_NextWindowId;
        // Told only on crossing between battle and screens: battle to A tells true, A to B
        // nothing, B to battle false. The new id must be stored first, as IsShow reads it.
        if (previous == WindowId.Empty || !IsShow) Tell_ShowState();
        Refresh_Labels();
    }

    public void Close_Window() => Change_Window(WindowId.Empty, false);

    /// <summary>
    /// The popped screen is taken off the history, and the one being left is not added, so repeated
    /// steps back lead to the battle and not to and fro.
    /// </summary>
    public void Back_Window() => Change_Window(_history.Pop(), false);

    private static string Get_Path(WindowId p_WindowId) => $"GUI/Prefab/GUIWindow_{p_WindowId}_Prefab";

    private static Template? Load_Window(WindowId p_WindowId)
    {
        if (p_WindowId is < 0 or >= WindowId.Length)
        {
            RulesLog.Error($"해당 WindowId가 존재하지 않습니다. WindowId : {p_WindowId}");
            return null;
        }
        Template? template = JResources.Load(Get_Path(p_WindowId));
        if (template == null) RulesLog.Error($"해당 프리팹을 찾을 수 없습니다. prefabPath : {Get_Path(p_WindowId)}");
        return template;
    }

    private void Leave(CompGUIWindow p_Window)
    {
        CompGUIHUD hud = CompGUIHUD.Instance;
        hud.Remove_BackButtonEvent(p_Window.BackWindow);
        // Enter gives this handler to JTouchInput for screens but not for the battle's window, so
        // it is taken back under the same condition.
        if (IsShow) JTouchInput.Remove_OnBackButtonClickedEvent(p_Window.BackWindow);
        if (p_Window.tabDatas.Length > 0) hud.TabGroup.OnSelect.RemoveListener(p_Window.OnHudTabSelected);
        p_Window.Exit();
        // The window is kept for later, so a panel left open would still be there at the next
        // entry.
        p_Window.Close_Pops();
        // A window with a UiGroup stays active and is merely unseen and untouchable; one without
        // is deactivated.
        if (p_Window.Node.Get<UiGroup>() is { } group) (group.alpha, group.touches) = (0, false);
        else p_Window.Node.SetActive(false);
    }

    /// <summary>A window sets up its first tab itself, so it hears of choices only after the bar is complete.</summary>
    private static void Enter(CompGUIWindow p_Window, WindowId p_WindowId)
    {
        // Needed even with a UiGroup, because a newly made window is inactive.
        p_Window.Node.SetActive(true);
        if (p_Window.Node.Get<UiGroup>() is { } group) (group.alpha, group.touches) = (1, true);
        CompGUIHUD hud = CompGUIHUD.Instance;
        hud.Add_BackButtonEvent(p_Window.BackWindow);
        // Asks the id it was given and not IsShow, which still speaks of the previous window.
        if (p_WindowId != WindowId.Empty) JTouchInput.Add_OnBackButtonClickedEvent(p_Window.BackWindow);
        p_Window.Assign_HudData();
        if (p_Window.tabDatas.Length > 0) hud.TabGroup.OnSelect.AddListener(p_Window.OnHudTabSelected);
        p_Window.Enter();
        hud.Refresh();
        p_Window.Node.Stage.Display.AppearWhole();
    }

    /// <summary>
    /// Listeners of OnShowStateChanged hear of it before those of OnShow or OnHide.
    /// </summary>
    private void Tell_ShowState()
    {
        OnShowStateChanged?.Invoke(IsShow);
        (IsShow ? OnShow : OnHide)?.Invoke();
    }

    /// <summary>While a screen is open the battle behind it cannot be touched, and nothing pops up unasked.</summary>
    private void Refresh_Labels()
    {
        place.Enabled = IsShow;
        if (IsShow)
        {
            JTouchInput.Add_DisallowRayInputLabel(Label);
            JSuddenPopTrigger.Add_DisallowLabel(Label);
        }
        else
        {
            JTouchInput.Remove_DisallowRayInputLabel(Label);
            JSuddenPopTrigger.Remove_DisallowLabel(Label);
        }
    }
}
