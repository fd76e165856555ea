/*
 * Starts the game's kernel on a stage, logs in a made-up player and then runs one action that
 * opens a window or a pop-up. Pages gathers those actions by name from the sibling page classes
 * and adds its own. WhenCreated creates the kernel scene; EachFrame waits until the kernel is
 * ready, logs in on one frame and runs p_Show on the next. The actions use the tables, the
 * player's data and the window manager, so they must not run before that login.
 */
namespace ROzuredura;

/// <summary>Shows a part of the game to a player who has something of everything, without a server.</summary>
internal sealed class GamePage(Func<string, Table> p_Tables, Action p_Show) : Component
{
    /// <summary>
    /// The dictionary's constructor throws if a name occurs in two of the joined lists, while an
    /// entry in the initialiser below silently replaces one of the same name. Names must therefore
    /// be unique across the joined classes.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>(
        DragonPages.Pages
            .Concat(GuildPages.Pages)
            .Concat(HomePages.Pages)
            .Concat(RankingPages.Pages)
            .Concat(ArenaPages.Pages)
            .Concat(ShopPages.Pages)
            .Concat(ViewPages.Pages))
    {
        ["lab"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.Lab0, true),
        ["road"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.Lab1, true),
        ["lair"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.BossAttributeSelect, true),
        ["roads"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.Journey, true),
        ["stair"] = Show_Stair,
        ["rift"] = static () => CompGUIWindowManager.Instance!.Change_Window(WindowId.WorldBoss, true),
        ["hud"] = static () => Open(new("Wealth", true, AssetId.Asset_Gold, AssetId.Asset_Gem, AssetId.Asset_DragonSoul)),
        ["reward"] = static () => CompGUIJPopWindowItem_Reward.Create_GetReward(
            JTableManager.Get_String(Str_Word_Reward),
            Create_Assets(AssetId.Asset_Gold, AssetId.Asset_Gem, AssetId.Asset_DragonSoul, AssetId.Asset_BlackShard, AssetId.Asset_HonorCoin),
            null, null, 600),
        ["gifts"] = static () => CompGUIJPopWindowItem_Reward.Create_GetReward(
            JTableManager.Get_String(Str_Word_Reward),
            Create_Assets(AssetId.Asset_Gold, AssetId.Asset_BlackShard, AssetId.Asset_HonorCoin), null, null, 600),
        ["dragon"] = static () => CompGUIJPopWindowItem_GetCharacter.Create(Dragon.id, Dragon.StrDesc ?? ""),
        ["world"] = static () => CompGUIJPopWindowItem_WorldSelectConfirm.Create("Campaign_Fire", null, null),
        ["offline"] = Show_OfflineReward,
        ["boosts"] = static () =>
            Show_Item<CompGUIJPopWindowItem_EggBoost>(ResourceManager.GetPrefabPath_GUIJPopWindowItem_EggBoost(), static item => item.Refresh(false)),
        ["comeback"] = static () =>
            Show_Item<CompGUIJPopWindowItem_ComebackReward>(
                ResourceManager.GetPrefabPath_GUIJPopWindowItem_ComebackReward(),
                static item => item.Init(
                    JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>()
                        .Simulate_Take_Comeback_Reward("Campaign_Neutral", 160),
                    300),
                true),
        ["contribution"] = static () =>
            CompGUIWindowManager.Instance!.PopGetGuildContributionReward(
                3, 20, 900, Create_Assets(AssetId.Asset_ContributionCoin, AssetId.Asset_Gold), true),
        ["glade"] = static () => SearchPages.Open_Search(CompGUIWindow_Search.TabType.DragonSearch),
        ["attic"] = static () => SearchPages.Open_Search(CompGUIWindow_Search.TabType.ArtifactSearch),
        ["cabinet"] = SearchPages.Open_Cabinet,
        ["fight"] = static () => Stage.Current.Add(new Node("Fight") { new FightPage() }),
    };

    private bool _isLoggedIn, _isShown;

    /// <summary>
    /// Takes the fifth row, so the table needs at least five uncommon dragons. It is looked up at
    /// each use, because the tables are there only after the login.
    /// </summary>
    private static SubTableItem_Character Dragon =>
        JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon)[4];

    protected override void WhenCreated()
    {
        // EachFrame later loads another scene and still needs the frame after that to show the
        // page, so the node is kept from the start.
        Stage.Current.Keep(Node);
        Node.Add(new Node("Background", RectShape.Fill()) { new Canvas(), new Image { color = Color.Of(0x5E8C6A) } });
        Stage.Current.Templates.Find($"Scene/{JKernel.JKernelSceneName}")!.Create();
    }

    protected override void EachFrame()
    {
        if (_isShown || !JKernel.IsInitDone) return;
        // On the first ready frame _isLoggedIn is still false, so the code goes on to log in; on
        // the second it is true and p_Show runs. _isShown is set before that call, so a page that
        // throws is not tried again on later frames.
        _isShown = _isLoggedIn;
        if (_isShown)
        {
            p_Show();
            return;
        }
        _isLoggedIn = true;
        DOZAOrbelPlugin.InitPlugin();
        Stage.Current.LoadScene(JKernel.EmptyScene);
        RichPlayer.LogIn(p_Tables(ROzureduraConfig.Language));
        CompGUIWindowManager.Create();
        JLocalNotification.Get_PushFromDoza();
    }

    /// <summary>To a boss whose lower floors the player has cleared.</summary>
    private static void Show_Stair()
    {
        var record = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_DailyBoss>();
        for (int i = 0; i < 6; i++)
        {
            // Apply_Success is given no floor, so it counts for the one that Apply_Start has just
            // named, and the two calls must stay paired. Floors 0 to 5 are run through this way.
            record.Apply_Start("DailyBoss_Fire", i);
            record.Apply_Success(100, out _, out _);
        }
        // The window gets its world before it is shown; Get_Window reaches it without switching to
        // it.
        CompGUIWindowManager.Instance!.Get_Window<CompGUIWindow_DailyBossStepSelect>(WindowId.DailyBossStepSelect)!.worldId = "DailyBoss_Fire";
        CompGUIWindowManager.Instance.Change_Window(WindowId.DailyBossStepSelect, true);
    }

    private static void Open(TabbedWindow p_Window)
    {
        // Registers the given window under the path of the Lab0 prefab, so that the switch to Lab0
        // brings up this one. The registration has to come first.
        Stage.Current.Templates.Add("GUI/Prefab/GUIWindow_Lab0_Prefab", () => new("Lab", RectShape.Fill()) { p_Window });
        CompGUIWindowManager.Instance!.Change_Window(WindowId.Lab0, true);
    }

    private static void Show_Item<T>(string p_Path, Action<T> p_Fill, bool p_HasTwoButtons = false) where T : Component
    {
        // The prefab must carry a T and a JPopWindowItem, which may be the same component. p_Fill
        // runs before the pop-up is raised, so it appears with its contents in place.
        Node item = JResources.Load(p_Path)!.Create();
        p_Fill(item.Get<T>()!);
        if (p_HasTwoButtons) JPop.PopWindow(item.Get<JPopWindowItem>(), "", "", "", null, "", p_ShowCloseButton: true);
        else JPop.PopWindow(item.Get<JPopWindowItem>(), "", "", JTableManager.Get_String(Str_Word_Confirm));
    }

    private static List<Asset> Create_Assets(params ReadOnlySpan<string> p_Ids)
    {
        List<Asset> assets = [];
        // Amounts grow with the square of the position: 100, 1334, 5036, 11206, 19844. One list
        // thus shows numbers of three to five digits.
        foreach (string id in p_Ids)
            assets.Add(AssetCountable.Create_Asset(id, 100 + assets.Count * assets.Count * 1234, JPlayerDataManager.MyPlayerData)!);
        return assets;
    }

    private static void Show_OfflineReward()
    {
        // The elapsed 29471 seconds are 8 hours, 11 minutes and 11 seconds.
        Show_Item<CompGUIJPopWindowItem_OfflineReward>(ResourceManager.GetPrefabPath_GUIJPopWindowItem_OfflineReward(), static item => item.Init(new()
        {
            realElapseTimeSec = 29471, clearedStageIndexStart = 120, clearedStageIndexEnd = 163,
            repeatedLastStageCount = 12, appliedAssetCount = 1284000, appliedSpecialAssetCount = 35,
            multiplyOfflineEfficiency = 1, multiplyOfflineMarchSpeed = 2, useCombineAutoPlay = true,
            appliedOfflineAutoPlay = true,
            actualAddedDragonCount = [3, 0, 5, 0, 2, 1, 0, 0, 0, 0, 0],
        }));
    }

    private sealed class TabbedWindow : CompGUIWindow
    {
        public TabbedWindow(string p_Name, bool p_HasTabs, params string[] p_Assets)
        {
            hudOptionData = new(p_HasTabs, p_Assets);
            // The three tabs are set up whatever p_HasTabs says; the flag goes only into the HUD
            // options.
            tabDatas =
            [
                new(SpriteCatalog.Find("Shop"), p_Name), new(SpriteCatalog.Find("Dragon"), Str_Word_Confirm),
                new(SpriteCatalog.Find("Egg"), Str_Word_Cancel),
            ];
        }

        /// <summary>
        /// The window has nothing but its HUD and tabs, so entering and leaving take no work.
        /// </summary>
        public override void Enter() { }

        public override void Exit() { }
    }
}
