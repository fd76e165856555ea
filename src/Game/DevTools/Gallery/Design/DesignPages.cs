namespace ROzuredura;

/// <summary>Screens that are still to be built: their looks, filled with what a rich player would see.</summary>
internal static class DesignPages
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new[]
    {
        LobbyDesign.Pages,
    }.SelectMany(static pages => pages).ToDictionary();

    /// <summary>Shows a tree as the window's template would.</summary>
    public static void Open(WindowId p_Id, CompGUIHUD.OptionData p_Hud, int p_Tab, (string Icon, string StrId)[] p_Tabs, params Node[] p_Parts)
    {
        Stage.Current.Templates.Add($"GUI/Prefab/GUIWindow_{p_Id}_Prefab", () => new Node($"{p_Id}", RectShape.Fill())
        {
            new Window
            {
                hudOptionData = p_Hud, selectedTabIndex = p_Tab,
                tabDatas = [.. p_Tabs.Select(static tab => new CompGUIWindow.TabData(SpriteCatalog.Find(tab.Icon), tab.StrId))],
            },
        }.With(p_Parts));
        CompGUIWindowManager.Instance!.Change_Window(p_Id, true);
    }

    /// <summary>Over the screen, the counters and the tabs.</summary>
    public static void Open_Over(params Node[] p_Parts) => Stage.Current.Add(new Node("Over")
    {
        new JUI_AssignCameraToCanvasByLayer(),
        new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 6 } }.With(p_Parts),
    });

    private sealed class Window : CompGUIWindow
    {
        public override void Enter() { }

        public override void Exit() { }
    }
}
