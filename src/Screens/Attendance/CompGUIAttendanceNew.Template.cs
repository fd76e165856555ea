/*
 * Builds the node tree of the attendance calendar in code and registers it as the template for
 * PrefabPath. Template makes the parts first, then the calendar component that refers to them, and
 * last the panel that holds both. Tabs and days are not made here but by factories given to the
 * tab group and the pool, which run when the calendar asks for them. The state names used in these
 * trees are the ones that the calendar and the table rows apply.
 */
namespace ROzuredura;

public sealed partial class CompGUIAttendanceNew
{
    /// <summary>
    /// Shared by the grid, the day node and its twinkles. Four columns and three gaps take 4 * 140
    /// + 3 * 10 = 590 of the 592 that the Days node is wide, so a wider cell needs a wider node.
    /// </summary>
    private const float CellWidth = 140, CellHeight = 172;

    private static readonly TextStyle _line = Kit.BodyStyle with { Size = 22, SmallestSize = 14 };

    [Template(PrefabPath)]
    private static Node Template()
    {
        // The day factories below capture this variable and not its value. It is null while they
        // are written down and set by the time the pool makes a day, so no day may be spawned
        // before the assignment further down.
        CompGUIAttendanceNew calendar = null!;
        var days = new Node("Days", RectShape.Of(592, 0))
        {
            new GridList { cellSize = new(CellWidth, CellHeight), spacing = new(10), columns = 4, align = Align.Upper, alignsLastRow = true, fitsContent = true },
        };
        // In the same canvas as the days, whose size they keep on their way.
        var store = new Node("Store", RectShape.Of(0, 0), active: false);
        // The keys are what a table row gives as templateId; a day whose id matches neither finds
        // no template here. The two kinds differ in their frame alone.
        var pool = new CompLocalPool
        {
            container = store,
            templates = { ["Normal"] = () => Day(calendar, "Frame_Rare"), ["Special"] = () => Day(calendar, "Frame_Legendary") },
        };
        // Tab is handed over as a method, so that the group can make as many buttons as there are
        // running calendars.
        var tabs = new CompElementGroup { template = Tab };
        var tabGroup = new CompGUITabGroup { compTabButtonGroup = tabs };
        Node tip = Kit.Label("Tip", RectShape.Of(592, 60), out Text tipText, _line);
        Node caption = Kit.Label("Caption", RectShape.Of(592, 32), out Text captionText, _line with { Size = 19, Color = Kit.Ink.WithAlpha(0.75f) });
        Node banner = Banner(out CompGUIStateGroup styles);
        calendar = new CompGUIAttendanceNew
        {
            bgStyleStateGroup = styles, tabGroup = tabGroup, compLocalPool = pool, itemContainer = days,
            tipText = tipText, captionText = captionText,
        };
        return Kit.PopPanel(
            "GUIAttendanceNew", Str_UI_MainMenu_Attendance,
            new Node("Tabs", RectShape.Of(592, 70)) { new HorizontalList { spacing = 8, sharesLength = true, fillsAcross = true }, tabs, tabGroup },
            banner, tip, days, caption, store).With(pool, calendar);
    }

    /// <summary>A place of its own for each kind of calendar, and somebody who waits there.</summary>
    private static Node Banner(out CompGUIStateGroup o_Styles)
    {
        // The picture is 702 high and the banner 150, so p_Above picks the strip of each room that
        // lies over it.
        Node terrace = Place("Room_Terrace", 236), nursery = Place("Room_Nursery", 462), attic = Place("Room_Attic", 40);
        var waiting = new ModelView { fill = 0.66f, catchesTouches = false };
        // The keys are matched with bgStyleId of the table row. Each state switches all three
        // rooms, so one room is left showing whichever style came before; a new room has to be
        // entered in every state.
        o_Styles = new CompGUIStateGroup
        {
            items =
            {
                ["Default"] = new() { { terrace, true }, { nursery, false }, { attic, false } },
                ["NewUser"] = new() { { terrace, false }, { nursery, true }, { attic, false } },
                ["ComeBack"] = new() { { terrace, false }, { nursery, false }, { attic, true } },
            },
        };
        waiting.modelName = "dragon_common_02";
        return new("Banner", RectShape.Of(592, 150))
        {
            o_Styles, Kit.Framed("Place", RectShape.Fill(), terrace, nursery, attic),
            new Node("Waiting", RectShape.At(0.5f, 0, 0, -2, 240, 190)) { waiting },
        };

        static Node Place(string p_Room, float p_Above) => Kit.Icon("Place", RectShape.At(0.5f, 1, 0, p_Above, 592, 702), p_Room);
    }

    private static Node Tab()
    {
        // Starts hidden and is switched by the tab button's two states, which mark the chosen tab.
        var lit = new Node("Lit", RectShape.Fill(), active: false) { new Image { spriteName = "Button_Gold", catchesTouches = false } };
        Node dot = Kit.Icon("Dot", RectShape.At(1, 1, 8, 8, 32, 32), "Badge");
        // White as disabled colour keeps the button from being greyed when it cannot be pressed.
        var tab = new CompGUITabButton
        {
            button = new Button { disabledColor = Color.White }, enableState = new() { { lit, true } },
            disableState = new() { { lit, false } },
        };
        // The state group has to be on the tab's own node, since RefreshTabButtons gets it from
        // there and applies ExistReward or NoReward to show or hide the dot.
        return new("Tab", RectShape.Of(190, 66))
        {
            new Image { spriteName = "Button_Violet" }, tab, tab.button, new JAudio_ButtonSoundPlayer(),
            new CompGUIStateGroup { items = { ["ExistReward"] = new() { { dot, true } }, ["NoReward"] = new() { { dot, false } } } },
            lit, Kit.Label("Name", RectShape.Fill(8, 2, 8, 10), out tab.nameText, Kit.LabelStyle with { Size = 21, SmallestSize = 13 }), dot,
        };
    }

    /// <summary>
    /// Makes one day cell for the pool. The calendar is passed in because the cell's button reports
    /// to it.
    /// </summary>
    private static Node Day(CompGUIAttendanceNew p_Calendar, string p_Frame)
    {
        var button = new Button { disabledColor = Color.White };
        Image background = new() { catchesTouches = false };
        Image icon = new() { keepsShape = true, catchesTouches = false };
        Image star = new() { keepsShape = true, catchesTouches = false };
        Image frame = new() { spriteName = p_Frame };
        // While it glows, the tutorial's arrow does not lead past it to the way out.
        var glow = new Node("Glow", RectShape.Fill(-8), active: false)
        {
            new CompTutorialQuestDisallow { disallowQuestBar = false },
            new Image { spriteName = "Button_Gold", catchesTouches = false },
            Kit.Twinkles(RectShape.Of(10, 10), new(CellWidth, CellHeight), 7),
        };
        // Must not play on enabling, or each day would sparkle whenever the pool brings it out.
        // The item gets it as takeEffect.
        var sparks = new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true, Look = Kit.Sparks };
        Node done = Kit.Icon("Done", RectShape.At(0.5f, 1, 0, -34, 84, 84), "icon/check-mark/Leaf");
        TextStyle style = Kit.LabelStyle with { Size = 20, Wraps = false, SmallestSize = 12 };
        // Each state sets glow, check mark, icon colour and button, so a cell that comes back from
        // the pool keeps nothing of its former day. The button works in Checked alone, which is
        // the day whose present can be taken now.
        var item = new CompGUIAttendanceNewItem
        {
            dayText = new Text { style = style },
            rewardNameText = new Text { style = style with { Size = 17 } },
            rewardCountText = new Text { style = style }, rewardIconImage = icon, bgImage = background,
            starImage = star, takeEffect = sparks,
            stateGroup = new CompGUIStateGroup
            {
                items =
                {
                    ["Normal"] = new() { { glow, false }, { done, false }, { icon, Color.White }, { button, false } },
                    ["Checked"] = new() { { glow, true }, { done, false }, { icon, Color.White }, { button, true } },
                    ["RewardTaked"] = new() { { glow, false }, { done, true }, { icon, Color.White.WithAlpha(0.45f) }, { button, false } },
                },
            },
        };
        // Passes the item along, so that the calendar can play the effect and change the state on
        // the very cell that was pressed.
        button.onClick.Add(() => p_Calendar.OnTakeRewardButtonClicked(item));
        return new("Day", RectShape.Of(CellWidth, CellHeight))
        {
            item, item.stateGroup, button, new CompGUIToolTipOpener { delay = Kit.TipSeconds }, glow, new Node("Frame", RectShape.Fill()) { frame },
            new Node("Background", RectShape.At(0.5f, 1, 0, -29, 94, 94)) { background },
            new Node("Icon", RectShape.At(0.5f, 1, 0, -34, 84, 84)) { icon },
            new Node("Star", RectShape.At(0, 1, 8, -34, 40, 30)) { star },
            new Node("Day", RectShape.Band(1, -6, 28, 6)) { item.dayText },
            new Node("Name", RectShape.Band(0, 30, 24, 8)) { item.rewardNameText },
            new Node("Count", RectShape.Band(0, 8, 26, 8)) { item.rewardCountText },
            done, new Node("Sparks", RectShape.Of(2, 2)) { sparks },
        };
    }
}
