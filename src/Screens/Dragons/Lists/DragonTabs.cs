/*
 * Builds the parts that dragon screens have in common and moves between those screens. Stand_Above
 * lays out a hill with figures over a sheet, and Filter, Order and Nobody supply the pieces of a
 * list on such a sheet. The factories return nodes and hand the components inside them out through
 * out parameters, so that the calling screen can drive them. Open switches between the two lists
 * by tab index, while Open_Detail passes a dragon's id to a detail window and then shows it.
 */
namespace ROzuredura;

/// <summary>The two lists of dragons lie side by side at the foot of the screen; both lead to the dragons themselves.</summary>
internal static class DragonTabs
{
    /// <summary>As many as the longest line has.</summary>
    public const int StageCount = 5;

    public static readonly TextStyle Name = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };
    /// <summary>
    /// Must stay below Name: static fields are set in the order they are written, and this one
    /// takes its alignment and wrapping from Name.
    /// </summary>
    public static readonly TextStyle Note = Name with { Size = 21, SmallestSize = 13, Color = Kit.Ink.WithAlpha(0.85f) };

    /// <summary>
    /// The order here is the index that Open receives: 0 for the common list, 1 for the uncommon
    /// one.
    /// </summary>
    public static CompGUIWindow.TabData[] Create() =>
    [
        new(SpriteCatalog.Find("dragon_common_04"), Str_UI_DragonList_TabCommon, null, "HudTab_CommonDragon", NotiInfoId.HudTab_Dragon_Common),
        new(SpriteCatalog.Find("Dragon"), Str_UI_DragonList_TabUncommon, null, "HudTab_UncommonDragon", NotiInfoId.HudTab_Dragon_Uncommon),
    ];

    /// <inheritdoc cref="Stand_Above(float, float, out CompGUICharGroup, ReadOnlySpan{Node})"/>
    public static Node[] Stand_Above(float p_SheetHeight, out CompGUICharGroup o_Dragons, params ReadOnlySpan<Node> p_Sheet) =>
        Stand_Above(p_SheetHeight, Kit.HudBottom + 4, out o_Dragons, p_Sheet);

    /// <summary>Dragons stand on a hill, and a sheet with everything else lies below them. Its height is a part of the window's.</summary>
    public static Node[] Stand_Above(float p_SheetHeight, float p_Foot, out CompGUICharGroup o_Dragons, params ReadOnlySpan<Node> p_Sheet)
    {
        // The group calls Figure as its factory for new elements. The same group also goes to
        // Waiting, which watches whether it is empty.
        var figures = new CompElementGroup { template = Figure };
        o_Dragons = new CompGUICharGroup { charIconGroup = figures, usePlayerData = true };
        // The hill is 24 taller than its share and moved down by 12, so with a centred pivot its
        // top stays put and its foot reaches 24 behind the sheet.
        RectShape above = new() { AnchorMin = new(0, p_SheetHeight), AnchorMax = Vector2.One, SizeDelta = new(0, 24), Position = new(0, -12) };
        // The sheet loses p_Foot in height and is raised by as much, so its upper edge stays at
        // p_SheetHeight. In a window 1600 high, a share of 0.5 and a foot of 100 give a sheet from
        // 100 to 800.
        RectShape below = new()
        {
            AnchorMax = new(1, p_SheetHeight), Pivot = new(0.5f, 0),
            SizeDelta = new(-8, -p_Foot), Position = new(0, p_Foot),
        };
        return
        [
            new Node("Meadow", RectShape.Fill())
            {
                new Image { color = Color.Of(0x7CC455), fillsWindow = true }, Kit.Evening(new() { AnchorMax = new(1, p_SheetHeight) }),
            },
            new Node("Hill", above)
            {
                new UiClip(), Kit.Land("Vista_Neutral"), Waiting(figures),
                new Node("Dragons", RectShape.Fill(24, Kit.HudTop - 20, 24, 24))
                {
                    new HorizontalList { sharesLength = true, fillsAcross = true },
                    figures, o_Dragons,
                },
            },
            new Node("Column", Kit.Column()) { new Node("Sheet", below) { new Image { spriteName = "Panel_Cream" } }.With(p_Sheet).Rising() },
        ];
    }

    /// <summary>While nobody stands on the hill, an egg does.</summary>
    private static Node Waiting(CompElementGroup p_Figures)
    {
        // The egg gets the same rectangle as the Dragons node, so it stands where they would.
        Node egg = Kit.Figure("Egg", RectShape.Fill(24, Kit.HudTop - 20, 24, 24), out ModelView model, 0.5f, 10);
        model.modelName = "egg";
        // WhileEmpty sits on the parent and not on the egg, so switching the egg off does not
        // switch off its own watcher.
        return new("Waiting", RectShape.Fill()) { new WhileEmpty(p_Figures, egg), egg };
    }

    /// <summary>Chooses which lines a list shows.</summary>
    public static Node Filter(out CompGUIEvolSetFilterDropdown o_Filter)
    {
        Node menu = Kit.Dropdown("Filter", RectShape.At(0, 1, 20, -194, 322, 58), out Dropdown list, out Text chosen);
        // The chosen text goes to this component, which also gets the colours for names and
        // counts; in Order the dropdown itself takes it as its caption.
        o_Filter = new()
        {
            dropdown = list, selectedText = chosen, nameColor = Color.White, selectedNameColor = Color.White,
            countColor = Color.Of(0xFFE08A), selectedCountColor = Color.Of(0xFFE08A),
        };
        return menu.With(o_Filter);
    }

    /// <summary>A word where the filter lets no line through.</summary>
    public static Node Nobody(CompElementGroup p_Lines)
    {
        Node words = Kit.Localized("Words", RectShape.Band(1, -340, 60, 30), Str_UI_DragonList_NobodyFits, Kit.BodyStyle);
        return new("Nobody", RectShape.Fill()) { new WhileEmpty(p_Lines, words), words };
    }

    /// <summary>Beside the filter.</summary>
    public static Node Order(Action<CharSortingDropType> p_OnSelected)
    {
        // Mirrors the filter: the same height and size, 20 from the right edge instead of the
        // left.
        Node menu = Kit.Dropdown("Order", RectShape.At(1, 1, -20, -194, 322, 58), out Dropdown list, out Text chosen);
        list.caption = chosen;
        return menu.With(new CompGUICharAlignDropdown { dropdown = list, OnSelected = { p_OnSelected } });
    }

    private static Node Figure()
    {
        // The size below is 0 by 0 because the HorizontalList on the hill deals out the room. Both
        // components share one model.
        var model = new ModelView { fill = 0.62f };
        return new("Figure", RectShape.Of(0, 0)) { model, new CompGUIViewCharModel { model = model } };
    }

    public static void Open(int p_Index)
    {
        // Any other index is ignored.
        if (p_Index is 0 or 1)
            CompGUIWindowManager.Instance!.Change_Window(p_Index == 0 ? WindowId.CommonDragonManage : WindowId.UncommonDragonManage, false);
    }

    public static void Open_Detail(WindowId p_WindowId, string p_CharacterId)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        if (windows.Get_Window<CompGUIWindow_DragonDetail>(p_WindowId) is not { } detail) return;
        // The id has to be set before the window is changed, so that the detail window finds it
        // when it opens. DragonDetail and DragonBookDetail both come through here, and a window of
        // another type leaves the screen as it is.
        detail.characterId = p_CharacterId;
        windows.Change_Window(p_WindowId, true);
    }
}
