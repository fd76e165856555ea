/*
 * Keeps one HUD, loaded on first use, and shows what the open screen's options ask for. Instance
 * goes through Create, which loads the prefab again once the stored HUD no longer exists.
 * Visibility has two levels: the window manager's event switches the whole view, while Set_Option
 * followed by Refresh switches the wealth row, its counters and the tab bar. Back presses go to
 * handlers that screens add and remove, and a counter's plus leads to a window picked by asset id.
 */
namespace ROzuredura;

/// <summary>Stands above every open screen: the way back, the screen's tabs and the player's wealth.</summary>
public sealed partial class CompGUIHUD : Component
{
    private static readonly HostStatic<CompGUIHUD?> _instance = new(static () => null);

    public required Node view, tabButtonPanel, wealthPanel;
    public required Button backButton;
    public required CompGUITabGroup tabGroup;
    public List<AssetItem> assetItems = [];

    /// <summary>
    /// Used as a stack: after adding A and then B a press runs B, and removing B gives the press
    /// back to A.
    /// </summary>
    private readonly List<Action> _backButtonEventList = [];
    private OptionData _optionData = new();

    /// <summary>What an open screen wants to see above it.</summary>
    public sealed record OptionData(bool showTabPanel = false, params string[] showHudAssetIds);

    public sealed record AssetItem(string assetId, CompGUIAssetItem comp);

    public static CompGUIHUD Instance
    {
        get
        {
            Create();
            return _instance.Value!;
        }
    }

    public CompGUITabGroup TabGroup => tabGroup;

    public bool ActiveBackButton { get => backButton.Node.ActiveSelf; set => backButton.Node.SetActive(value); }
    public bool ActiveView { get => view.ActiveSelf; set => view.SetActive(value); }

    public static void Create()
    {
        if (!_instance.Value.Exists()) _instance.Value = JResources.Load("GUI/Prefab/GUIHUD_Prefab")?.Create().Get<CompGUIHUD>();
    }

    protected override void WhenCreated()
    {
        JKernel.DontDestroyOnLoad(Node);
        backButton.onClick.Add(OnBackButtonClicked);
        CompGUIWindowManager.Instance?.OnShowStateChanged += OnWindowShowStateChanged;
        // Starts hidden; the event hooked up above turns the view on when a window shows.
        ActiveView = false;
        var wallet = JPlayerDataManager.MyPlayerData.SubPlayerData_Asset;
        // A counter is bound only if the wallet has a countable asset under its id; otherwise its
        // item stays unset.
        foreach (AssetItem item in assetItems)
            if (wallet.Get_Asset<AssetCountable>(item.assetId) is { } asset) item.comp.Set(asset);
    }

    protected override void WhenFirstFrame() => Refresh();

    /// <summary>
    /// Only stores the option. Nothing on screen changes until Refresh runs.
    /// </summary>
    public void Set_Option(OptionData p_OptionData) => _optionData = p_OptionData;

    public void Refresh()
    {
        // An empty id list, as in the default option, hides the whole row.
        wealthPanel.SetActive(_optionData.showHudAssetIds.Length > 0);
        tabButtonPanel.SetActive(_optionData.showTabPanel);
        foreach (AssetItem item in assetItems)
        {
            item.comp.Node.SetActive(_optionData.showHudAssetIds.Contains(item.assetId));
            item.comp.Refresh();
        }
    }

    public void Add_BackButtonEvent(Action p_Action) => _backButtonEventList.Add(p_Action);

    public void Remove_BackButtonEvent(Action p_Action) => _backButtonEventList.Remove(p_Action);

    /// <summary>Whoever came last goes back: the open screen.</summary>
    public void OnBackButtonClicked()
    {
        // The handler stays in the list after the press, so its owner must remove it, as
        // HudBackCloses does when disabled. It may do so while it runs, because the list is
        // indexed here and not enumerated.
        if (_backButtonEventList.Count > 0) _backButtonEventList[^1]();
    }

    /// <summary>What the plus beside a counter does. There is none for what comes from nowhere in particular.</summary>
    public static Action<CompGUIAssetItem>? Get_AddHandler(string p_AssetId)
    {
        WindowId source = p_AssetId switch
        {
            AssetId.Asset_Gold or AssetId.Asset_Gem => WindowId.Shop,
            AssetId.Asset_DragonSoul => WindowId.Extraction,
            AssetId.Asset_HealthStone => WindowId.DealBoss,
            _ => WindowId.Empty,
        };
        // A known source still gives null if the window manager does not confirm that window.
        return source != WindowId.Empty && CompGUIWindowManager.Exists(source) ? OnAssetAddButtonClicked : null;
    }

    /// <summary>Leads to where the counter's asset comes from.</summary>
    public static void OnAssetAddButtonClicked(CompGUIAssetItem p_Item)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        // Keep these cases in step with Get_AddHandler: an id that gets a handler there but has no
        // case here would do nothing when pressed.
        switch (p_Item.Asset?.assetId)
        {
            case AssetId.Asset_Gold: windows.Open_ShopCharge("ShopItemGroup_Gold"); break;
            case AssetId.Asset_Gem: windows.Open_ShopCharge(CompGUIWindowManager.GemGroupId); break;
            case AssetId.Asset_DragonSoul: windows.Change_Window(WindowId.Extraction, true); break;
            // While the content is locked the guard fails, no case matches and the press does
            // nothing.
            case AssetId.Asset_HealthStone when CompGUIWindowManager.Check_ContentUnlock("DealBoss"):
                windows.Change_Window(WindowId.DealBoss, true);
                break;
        }
    }

    private void OnWindowShowStateChanged(bool p_IsShow) => ActiveView = p_IsShow;
}
