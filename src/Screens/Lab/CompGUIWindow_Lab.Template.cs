/*
 * Builds the two classrooms of the laboratory, which differ in room, board, one pupil, remark and
 * the assets in the bar. Classroom puts the scene together and ties the window to a
 * CompGUIViewGoddessShopItemGroup, which picks the lessons by tab index. Row builds one lesson
 * with all its possible looks and gives its parts to the views that fill them. Later the lesson
 * view chooses the look, and the Learn button sends the row's deliver to the window.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Lab
{
    private const float BoardTop = 318;

    private static readonly Color _chalk = Color.Of(0xFFF8E4), _yellow = Color.Of(0xFFE07A), _red = Color.Of(0xFFA894);
    /// <summary>
    /// The base of the row's writing: _note derives from it, and the smaller labels from _note, so
    /// a change here reaches them too.
    /// </summary>
    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 26, AlignX = 0, Wraps = false, SmallestSize = 15, Color = _chalk };
    private static readonly TextStyle _note = _name with { Size = 20, SmallestSize = 12, Color = Color.Of(0xD8EAE0) };

    [Template("GUI/Prefab/GUIWindow_Lab0_Prefab")]
    private static Node Lab0() => Classroom(0, "Room_School", "Slate", "dragon_common_03", AssetId.Asset_Gold, AssetId.Asset_Gem);

    /// <summary>Evening classes, for those who have seen something of the world.</summary>
    [Template("GUI/Prefab/GUIWindow_Lab1_Prefab")]
    private static Node Lab1() => Classroom(1, "Room_Evening", "Slate_Evening", "dragon_common_05", AssetId.Asset_AncientJewel, AssetId.Asset_Gem);

    /// <summary>
    /// The tab index decides four things at once: which lessons are listed, which tab is selected,
    /// what the goddess remarks and the node's name. The assets at the end go to the bar's options.
    /// </summary>
    private static Node Classroom(int p_TabIndex, string p_Room, string p_Board, string p_Pupil, params string[] p_Assets)
    {
        // The row template hands on the value this variable has when a row is built, so the window
        // must be assigned before the group is first filled.
        CompGUIWindow_Lab window = null!;
        var rows = new CompElementGroup { template = () => Row(window) };
        var group = new CompGUIViewGoddessShopItemGroup { shopItemGroup = rows, tabIndex = p_TabIndex };
        Node lessons = Kit.Stack("Lessons", 4, new(6, 6, 12, 16)).With(rows, group);
        Node scroll = Kit.Scroll(RectShape.Fill(20, 20, 18, 22), lessons, out _);
        window = new()
        {
            lessonGroup = group,
            hudOptionData = new(true, p_Assets), selectedTabIndex = p_TabIndex,
            tabDatas =
            [
                new(SpriteCatalog.Find("icon/bubbling-flask/Sea"), Str_UI_Lab_Tab0),
                new(SpriteCatalog.Find("icon/wingfoot/Sky"), Str_UI_Lab_Tab1),
            ],
        };
        Node remark = Kit.Speech("Remark", RectShape.At(0.5f, 1, 142, -138, 372, 76), out Text words);
        words.Node.Add(new JGuiLocalization { strId = p_TabIndex == 0 ? Str_UI_Lab_Remark0 : Str_UI_Lab_Remark1 });
        return new($"Lab{p_TabIndex}", RectShape.Fill())
        {
            window, Kit.Room(p_Room, 0x2A1734),
            new Node("Column", Kit.Column())
            {
                Goddess(), remark, Pupil(p_Pupil, 92, "idle"), Pupil("dragon_common_02", 204, "idle"), Pupil("dragon_common_01", 306, "sleep"),
                new Node("Board", RectShape.Fill(4, BoardTop, 4, Kit.HudBottom + 4))
                {
                    new Image { spriteName = p_Board },
                    scroll,
                }.Rising(),
            },
        };
    }

    private static Node Goddess()
    {
        var model = new ModelView { turn = -24 };
        return new("Goddess", RectShape.At(0.5f, 1, -208, -72, 300, 300))
        {
            model,
            new CompGUIViewGoddessCurrent3DModel { model = model },
        };
    }

    /// <summary>Looks over the board's edge.</summary>
    private static Node Pupil(string p_Name, float p_X, string p_State)
    {
        var model = new ModelView { modelName = p_Name, turn = 34, fill = 0.66f };
        model.Play(p_State);
        return new("Pupil", RectShape.At(0.5f, 1, p_X, -206, 130, 130)) { model };
    }

    /// <summary>
    /// Builds a lesson without knowing which one. The group sets the lesson on the row's views and
    /// its id on the deliver, so the handler below finds the right lesson at each click.
    /// </summary>
    private static Node Row(CompGUIWindow_Lab p_Window)
    {
        var deliver = new CompGUIDeliver();
        // Three views of the ability's name, level and growth. They are made before the nodes,
        // because the labels below hand them their texts through out arguments.
        var name = new CompGUIViewAbilityName { showsOwnName = true };
        var level = new CompGUIViewAbilityLevel { format = "Lv.{0}" };
        var growth = new CompGUIViewAbilityGrowInfo { includeTotalValue = true };
        var lesson = new CompGUIViewGoddessShopItem();
        var train = new JRepeatButton { onClick = { () => p_Window.OnLevelUpButtonClicked(deliver) } };
        Node learn = Kit.CostButton("Learn", RectShape.At(1, 0.5f, -12, 2, 160, 80), train, Str_UI_Lab_Learn, out Node prices);
        // Covers the Learn button and gets its label from the setter below, by the format
        // "Learn_{0}", so that a guide can point at one certain lesson.
        var pointed = new JGameObject_GuideArrowTarget();
        learn.Add(new Node("GuideTarget", RectShape.Fill()) { pointed });
        // Learn, Most and Terms take the same place at the right edge, so each look may show only
        // one of them.
        Node most = Kit.Localized("Most", RectShape.At(1, 0.5f, -12, 2, 160, 60), Str_UI_Lab_Most, _note with { AlignX = 0.5f, Size = 22 });
        Node terms = Kit.Label(
            "Terms", RectShape.At(1, 0.5f, -12, 2, 160, 70), out lesson.termsText,
            _note with { AlignX = 0.5f, Wraps = true, Color = _red });
        Node padlock = Kit.Icon("Padlock", RectShape.At(0, 0.5f, 56, -22, 40, 40), "icon/padlock/Silver");
        // The group is kept in the lesson view, which fills in the price, and put on the node
        // where the prices stand. Its template needs the finished Learn button.
        prices.With(lesson.costGroup = new CompElementGroup { template = () => Kit.Cost(out _, learn) });
        // Starts hidden; only Mark_Next turns it on. It reaches over the whole row, so its images
        // let touches through to what lies below.
        lesson.nextMark = new("Next", RectShape.Fill(-4, -2, -6, 0), active: false)
        {
            new Image { spriteName = "Select", catchesTouches = false },
            new Node("Light", RectShape.Fill(6)) { new Image { spriteName = "Bar_White", color = _yellow.WithAlpha(0.2f), catchesTouches = false } },
        };
        // Locked and limited both show the terms, and only the padlock tells them apart.
        lesson.lockState = Looks(terms, p_IsLocked: true);
        lesson.limitState = Looks(terms);
        // One GUIState serves both, as the player can pay for a lesson in either state.
        lesson.unlockableState = lesson.unlockState = Looks(learn);
        lesson.maxState = Looks(most);
        return new("Lesson", RectShape.Of(0, 124))
        {
            deliver, name, level, growth, lesson,
            new CompGuideLabelSetter_GoddessShopItem { jGameObject_Label = pointed, format = "Learn_{0}" }, lesson.nextMark,
            Kit.Picture("Icon", RectShape.At(0, 0.5f, 14, 3, 76, 76), out lesson.iconImage), padlock,
            Kit.Label("Name", RectShape.Fill(106, 12, 250, 80), out name.abilityNameText, _name),
            Kit.Label("Level", RectShape.At(1, 1, -184, -14, 70, 30), out level.levelText, _note with { AlignX = 1 }),
            Kit.Label("Desc", RectShape.Fill(106, 42, 184, 38), out lesson.descText, _note with { Wraps = true, LineHeight = 1.05f }),
            new Node("Growth", RectShape.Fill(106, 86, 184, 10))
            {
                new HorizontalList { spacing = 7 }, Word("Now", out growth.currentValue1Text),
                Word("Arrow", out growth.symbolText), Word("Next", out growth.nextValue1Text),
            },
            learn, most, terms,
            new Node("Line", RectShape.Band(0, 0, 2, 8)) { new Image { color = _chalk.WithAlpha(0.22f), catchesTouches = false } },
        };

        // Names all four nodes each time, so a look never depends on the one before. A new piece
        // that changes with the state must be added here.
        GUIState Looks(Node p_Shown, bool p_IsLocked = false) => new()
        {
            { learn, p_Shown == learn }, { most, p_Shown == most }, { terms, p_Shown == terms }, { padlock, p_IsLocked },
        };
    }

    /// <summary>
    /// Made with no width of its own; fitsWidth lets it grow with its text, so the words of the
    /// growth line stand close together.
    /// </summary>
    private static Node Word(string p_Name, out Text o_Text) => new(p_Name, RectShape.Of(0, 26))
    {
        (o_Text = new Text { style = _note with { Color = _yellow }, fitsWidth = true }),
    };
}
