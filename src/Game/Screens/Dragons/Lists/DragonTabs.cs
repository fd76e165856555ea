namespace ROzuredura;

/// <summary>The two lists of dragons lie side by side at the foot of the screen; both lead to the dragons themselves.</summary>
internal static class DragonTabs
{
    public static readonly TextStyle Name = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };
    public static readonly TextStyle Note = Kit.BodyStyle with { Size = 21, AlignX = 0, Wraps = false, SmallestSize = 13, Color = Kit.Ink.WithAlpha(0.85f) };

    public static CompGUIWindow.TabData[] Create() =>
        [new(SpriteCatalog.Find("dragon_common_04"), "Str_UI_DragonList_TabCommon"), new(SpriteCatalog.Find("Dragon"), "Str_UI_DragonList_TabUncommon")];

    /// <summary>Covers the lower part of the screen, so that the battle goes on in sight.</summary>
    public static Node Sheet(float p_Height, params ReadOnlySpan<Node> p_Parts) => new Node("Column", Kit.Column())
    {
        new Node("Sheet", new RectShape { AnchorMax = new(1, p_Height), Pivot = new(0.5f, 0), SizeDelta = new(-8, -Kit.HudBottom - 4), Position = new(0, Kit.HudBottom + 4) }) { new Image { spriteName = "Panel_Cream" } }.With(p_Parts),
    };

    public static void Open(int p_Index)
    {
        if (p_Index is 0 or 1) CompGUIWindowManager.Instance!.Change_Window(p_Index == 0 ? WindowId.CommonDragonManage : WindowId.UncommonDragonManage, false);
    }

    public static void Open_Detail(WindowId p_WindowId, string p_CharacterId)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        if (windows.Get_Window<CompGUIWindow_DragonDetail>(p_WindowId) is not { } detail) return;
        detail.characterId = p_CharacterId;
        windows.Change_Window(p_WindowId, true);
    }
}
