/*
 * Checks how the window manager opens, closes and walks back through windows, and how tabs and
 * their dots react. The constructor registers window templates, logs in, creates the manager and
 * runs a frame before it subscribes to the manager's events. The test windows and those event
 * handlers write into one shared list, so a test sees the order of calls across both. Take_Calls
 * reads and empties that list, so every check covers what happened since the last one.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Framework.Gui;

public sealed class WindowTests : GameTest
{
    /// <summary>
    /// Handed to each test window as well as to the manager's handlers, so it must stay the same
    /// list object for the whole test.
    /// </summary>
    private readonly List<string> _calls = [];

    public WindowTests()
    {
        // This puts factories in place and builds no window yet; a window id without such a
        // template is what the test with id 99 relies on.
        foreach (WindowId id in new[] { WindowId.Shop, WindowId.Search, WindowId.Journey }) Add_Window(id);
        Game.LogIn(static tables => tables.Text("Str_Tab", "Eggs").Text("Str_UI_Etc_FailNoSuchScreen", "Not yet"));
        CompGUIWindowManager.Create();
        Game.Frame();
        CompGUIWindowManager.Instance!.OnShowStateChanged += isShow => _calls.Add($"show state {isShow}");
        CompGUIWindowManager.Instance.OnShow += () => _calls.Add("show");
        CompGUIWindowManager.Instance.OnHide += () => _calls.Add("hide");
    }

    private static CompGUIWindowManager Windows => CompGUIWindowManager.Instance!;

    [Fact]
    public void Opening_tells_in_order_and_keeps_the_battle_from_being_touched()
    {
        Game.Open(WindowId.Shop);
        Assert.Equal(["enter Shop", "show state True", "show"], Take_Calls());
        Assert.False(JTouchInput.AllowRayInput);
        Assert.True(CompGUIHUD.Instance.ActiveView);

        Game.Open(WindowId.Search);
        // Opening the window that is already open gives ReEnter alone, without an exit and enter,
        // and the show events are not raised again while one window replaces another.
        Game.Open(WindowId.Search);
        Assert.Equal(["exit Shop", "enter Search", "again Search"], Take_Calls());

        Windows.Close_Window();
        Assert.Equal(["exit Search", "show state False", "hide"], Take_Calls());
        Assert.True(JTouchInput.AllowRayInput && !CompGUIHUD.Instance.ActiveView);
    }

    [Fact]
    public void The_way_back_passes_every_screen_once()
    {
        // Shop is opened twice, yet the way back from Journey is Shop, Search, Empty: the later
        // visit replaces the earlier one instead of adding a second stop.
        foreach (WindowId id in new[] { WindowId.Shop, WindowId.Search, WindowId.Shop, WindowId.Journey }) Game.Open(id);
        List<WindowId> way = [];
        for (int i = 0; i < 3; i++)
        {
            // Alternates between the two ways back: rounds 0 and 2 use the key, round 1 the
            // button, and both must walk the same history.
            if (i % 2 == 0) Game.Press(Key.Escape);
            else Game.Click("GUIHUD/View/Back");
            way.Add(Windows.currentWindowId);
        }
        Assert.Equal([WindowId.Shop, WindowId.Search, WindowId.Empty], way);
        Assert.False(JPop.IsPopWindowShow);
        // With no window left to leave, the same key brings up a pop window instead, which is why
        // the line before makes sure none was showing yet.
        Game.Press(Key.Escape);
        Assert.True(JPop.IsPopWindowShow);
    }

    [Fact]
    public void A_screen_that_the_game_lacks_leaves_the_open_one_as_it_is()
    {
        Game.Open(WindowId.Shop);
        // Drops the calls of the successful opening, so the empty list below proves that the
        // failed one neither left Shop nor entered it again.
        Take_Calls();
        Game.Open((WindowId)99);
        Assert.Single(Game.TakeErrors());
        Assert.Equal(WindowId.Shop, Windows.currentWindowId);
        Assert.Empty(Take_Calls());
        Assert.True(Game.Find("GUIWindowManager/Shop").IsActive);
        Assert.True(JPop.IsPopMessageRiseShow);
    }

    [Fact]
    public void Tabs_choose_the_content()
    {
        Game.Open(WindowId.Journey);
        Assert.Equal("Eggs", Game.TextOf("GUIHUD/Tabs/Name"));
        // Both contents are built inactive, so finding exactly one active child shows that opening
        // the window chose the first tab by itself.
        Assert.Equal("First", Game.Find("Journey").Children.Single(static child => child.ActiveSelf).Name);
        Take_Calls();
        Node second = CompGUIHUD.Instance.TabGroup.Get_TabButton(1).Node;
        // Gives the second tab button a name of its own, so that the click finds it and not its
        // neighbour.
        second.Name = "SecondTab";
        Game.Click("SecondTab");
        // The second click hits the tab that is already chosen and must not be told to the window:
        // one "tab 1" is expected, not two.
        Game.Click("SecondTab");
        Assert.Equal(["tab 1"], Take_Calls());
        Assert.Equal("Second", Game.Find("Journey").Children.Single(static child => child.ActiveSelf).Name);
    }

    [Fact]
    public void A_tab_tells_of_all_that_waits_behind_it()
    {
        Game.Open(WindowId.Journey);
        Node dot = CompGUIHUD.Instance.TabGroup.Get_TabButton(1).Node.Find("Dot")!;
        Assert.False(dot.IsActive);
        // The tab was given the two MainMenu ids, while the keys are added under HudTab ids, so
        // the dot has to follow what lies beneath its own ids. Each key is removed before the next
        // is tried, which shows that either is enough alone.
        foreach (string id in new[] { NotiInfoId.HudTab_GuildMain, NotiInfoId.HudTab_GuildBossPlayble })
        {
            Game.PlayerData.SubPlayerData_Noti.Apply_AddKey(id, "Test");
            Assert.True(dot.IsActive);
            Game.PlayerData.SubPlayerData_Noti.Apply_RemoveKey(id, "Test");
            Assert.False(dot.IsActive);
        }
    }

    private string[] Take_Calls()
    {
        // Copied before clearing, because the windows keep writing into the same list and the
        // caller would otherwise be handed an emptied one.
        string[] calls = [.. _calls];
        _calls.Clear();
        return calls;
    }

    /// <summary>
    /// The lambda runs when the template is used, so its node and window are made then and not at
    /// registration.
    /// </summary>
    private void Add_Window(WindowId p_Id) => Game.Stage.Templates.Add($"GUI/Prefab/GUIWindow_{p_Id}_Prefab", () =>
    {
        var window = new TestWindow(p_Id, _calls);
        var node = new Node($"{p_Id}", RectShape.Fill()) { window };
        // Journey alone gets tabs and HUD options; the other windows need nothing but their calls
        // recorded.
        if (p_Id != WindowId.Journey) return node;
        foreach (string name in new[] { "First", "Second" }) node.Add(new Node(name, RectShape.Fill(), active: false));
        // Each tab points to one child as its content, so the children must have been added before
        // this line.
        window.tabDatas = [new(null, "Str_Tab", node.Children[0]), new(null, "Plain", node.Children[1], "", "", NotiInfoId.MainMenu_Guild, NotiInfoId.MainMenu_GuildPlayble)];
        window.hudOptionData = new(true, AssetId.Asset_Gold);
        return node;
    });

    private sealed class TestWindow(WindowId p_Id, List<string> p_Calls) : CompGUIWindow
    {
        public override void Enter() => p_Calls.Add($"enter {p_Id}");

        public override void Exit() => p_Calls.Add($"exit {p_Id}");

        public override void ReEnter() => p_Calls.Add($"again {p_Id}");

        public override void OnHudTabSelected(int p_Index) => p_Calls.Add($"tab {p_Index}");
    }
}
