namespace ROzuredura;

/// <summary>Screens that are still to be built, with their look and texts but without behaviour.</summary>
internal static partial class DesignPages
{
    public static readonly IReadOnlyDictionary<string, Action> Pages = new Dictionary<string, Action>
    {
        ["lair"] = Show_Lair,
        ["stair"] = Show_Stair,
        ["damage"] = Show_Damage,
        ["duel"] = Show_Duel,
        ["rift"] = Show_Rift,
        ["journey"] = Show_Journey,
        ["league"] = Show_League,
        ["match"] = Show_Match,
        ["promotion"] = Show_Promotion,
        ["fame"] = Show_Fame,
        ["guild"] = Show_Guild,
        ["camp"] = Show_Camp,
        ["halls"] = Show_Halls,
        ["banners"] = Show_Banners,
        ["emblem"] = Show_Emblem,
    };

    private static Table Tables => JTableManager.RootTable!;

    private static string Words(string p_StrId, params object[] p_Values) =>
        p_Values.Length == 0 ? JTableManager.Get_String(p_StrId) : string.Format(System.Globalization.CultureInfo.InvariantCulture,
            JTableManager.Get_String(p_StrId), p_Values);

    private static void Open(WindowId p_Id, Func<Node[]> p_Parts, params CompGUIWindow.TabData[] p_Tabs)
    {
        Stage.Current.Templates.Add($"GUI/Prefab/GUIWindow_{p_Id}_Prefab", () => new Node($"{p_Id}", RectShape.Fill())
        {
            new DesignWindow { hudOptionData = new(p_Tabs.Length > 0), tabDatas = p_Tabs, selectedTabIndex = p_Id == WindowId.GuildBoss ? 1 : 0 },
            new Image { color = p_Id == WindowId.DealBoss ? Color.Clear : Color.Of(0x140C34) }, new Node("Column", Kit.Column()).With(p_Parts()),
        });
        CompGUIWindowManager.Instance!.Change_Window(p_Id, true);
    }

    /// <summary>What lies over a fight.</summary>
    private static void Lay_Over(params Node[] p_Parts) => Stage.Current.Add(new Node("Over")
    {
        new JUI_AssignCameraToCanvasByLayer(), new Node("Canvas", RectShape.Fill(),
            layer: (int)JCamera.JUICameraType.UIPopup) { new Canvas { order = 4 } }.With(p_Parts),
    });

    private sealed class DesignWindow : CompGUIWindow
    {
        public override void Enter() { }

        public override void Exit() { }
    }
}
