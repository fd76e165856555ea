/*
 * Builds the two rooms of the lab window, which share one layout and differ in tab index and in
 * the first asset given to hudOptionData. Lab0 and Lab1 call Room, which puts the goddess in the
 * upper strip and a scrolling sheet below it, and gives the list a template that calls Row. Row
 * makes a single lesson: it creates the view components first, then the nodes that fill their
 * text, image and state fields. A click on a lesson goes back to the window object that Room
 * created.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_Lab
{
    /// <summary>
    /// The share of the height where the sheet ends and the goddess's strip begins; both shapes in
    /// Room are anchored to it, so they move together.
    /// </summary>
    private const float SheetHeight = 0.77f;

    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 25, AlignX = 0, Wraps = false, SmallestSize = 15 };
    /// <summary>
    /// Derived from _name, which has to stay above it because static fields are set in the order
    /// they are written.
    /// </summary>
    private static readonly TextStyle _note = _name with { Size = 19, SmallestSize = 12, Color = Kit.Ink.WithAlpha(0.85f) };

    [Template("GUI/Prefab/GUIWindow_Lab0_Prefab")]
    private static Node Lab0() => Room(0, AssetId.Asset_Gold, AssetId.Asset_Gem);

    [Template("GUI/Prefab/GUIWindow_Lab1_Prefab")]
    private static Node Lab1() => Room(1, AssetId.Asset_AncientJewel, AssetId.Asset_Gem);

    private static Node Room(int p_TabIndex, params string[] p_Assets)
    {
        // The window comes first because the row template captures it and the tree below holds the
        // same object.
        var window = new CompGUIWindow_Lab
        {
            hudOptionData = new(true, p_Assets), selectedTabIndex = p_TabIndex,
            tabDatas =
            [
                new(SpriteCatalog.Find("icon/bubbling-flask/Sea"), Str_UI_Lab_Tab0),
                new(SpriteCatalog.Find("icon/wingfoot/Sky"), Str_UI_Lab_Tab1),
            ],
        };
        // The template is a lambda, so each call makes a fresh row with components of its own.
        var rows = new CompElementGroup { template = () => Row(window) };
        Node lessons = Kit.Stack("Lessons", 8, new(6, 6, 14, 20))
            .With(rows, new CompGUIViewGoddessShopItemGroup { shopItemGroup = rows, tabIndex = p_TabIndex });
        // The strip is 24 taller and shifted down by 12; around a centred pivot that keeps its top
        // edge in place and lets it run 24 below the split, behind the sheet.
        RectShape above = new() { AnchorMin = new(0, SheetHeight), AnchorMax = Vector2.One, SizeDelta = new(0, 24), Position = new(0, -12) };
        // The height loses exactly what the position adds, Kit.HudBottom + 4, so the sheet clears
        // the lower bar while its top edge stays at SheetHeight.
        RectShape below = new()
        {
            AnchorMax = new(1, SheetHeight), Pivot = new(0.5f, 0), SizeDelta = new(-8, -Kit.HudBottom - 4),
            Position = new(0, Kit.HudBottom + 4),
        };
        return new($"Lab{p_TabIndex}", RectShape.Fill())
        {
            window, Kit.Backdrop(new Image { spriteName = "Vista_Neutral", fillsWindow = true }),
            new Node("Hill", above) { new UiClip(), Kit.Land("Vista_Neutral"), Goddess() },
            new Node("Column", Kit.Column())
            {
                new Node("Sheet", below)
                {
                    new Image { spriteName = "Panel_Cream" },
                    Kit.Scroll(RectShape.Fill(14, 18, 14, 14), lessons, out _),
                }.Rising(),
            },
        };
    }

    private static Node Goddess()
    {
        // Kept in a local because the node holds the model and the view beside it needs the same
        // one to work on.
        var model = new ModelView();
        return new("Goddess", RectShape.Fill(200, Kit.HudTop - 40, 200, 14))
        {
            model,
            new CompGUIViewGoddessCurrent3DModel { model = model },
        };
    }

    private static Node Row(CompGUIWindow_Lab p_Window)
    {
        var deliver = new CompGUIDeliver();
        var name = new CompGUIViewAbilityName();
        var level = new CompGUIViewAbilityLevel { format = "Lv.{0}" };
        var growth = new CompGUIViewAbilityGrowInfo();
        var lesson = new CompGUIViewGoddessShopItem { costGroup = new CompElementGroup { template = static () => Kit.Cost(out _) } };
        // The lambda captures this row's own deliver, which is also added to the row below, so the
        // window is told which lesson was pressed.
        var train = new JRepeatButton { onClick = { () => p_Window.OnLevelUpButtonClicked(deliver) } };
        Node learn = Kit.CostButton("Learn", RectShape.At(1, 0.5f, -12, 2, 160, 80), train, Str_UI_Lab_Learn, out Node prices);
        // Sits inside the learn button and is handed to the label setter below, so the guide's
        // arrow label belongs to the button and not to the whole row.
        var pointed = new JGameObject_GuideArrowTarget();
        learn.Add(new Node("GuideTarget", RectShape.Fill()) { pointed });
        Node most = Kit.Localized("Most", RectShape.At(1, 0.5f, -12, 2, 160, 60), Str_UI_Lab_Most, _note with { AlignX = 0.5f, Size = 22 });
        Node terms = Kit.Label(
            "Terms", RectShape.At(1, 0.5f, -12, 2, 160, 70), out lesson.termsText,
            _note with { AlignX = 0.5f, Wraps = true, Color = Color.Of(0xC4284F) });
        Node padlock = Kit.Icon("Padlock", RectShape.At(0, 0.5f, 56, -22, 40, 40), "icon/padlock/Silver");
        prices.With(lesson.costGroup);
        // Locked and limited lessons both show the terms text; the padlock is what tells them
        // apart. Looks captures learn, most, terms and padlock, so these calls must stay below the
        // lines that create the four nodes.
        lesson.lockState = Looks(terms, p_IsLocked: true);
        lesson.limitState = Looks(terms);
        // Both fields get the same GUIState object, so a change made to one look would show in the
        // other.
        lesson.unlockableState = lesson.unlockState = Looks(learn);
        lesson.maxState = Looks(most);
        return new("Lesson", RectShape.Of(0, 124))
        {
            new Image { spriteName = "Panel_Row" }, deliver, name, level, growth, lesson,
            new CompGuideLabelSetter_GoddessShopItem { jGameObject_Label = pointed, format = "Learn_{0}" },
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
        };

        // Lists all four switchable nodes in every state, so that changing from one state to
        // another leaves nothing behind. Looks(most), for example, turns most on and learn, terms
        // and padlock off.
        GUIState Looks(Node p_Shown, bool p_IsLocked = false) => new()
        {
            { learn, p_Shown == learn }, { most, p_Shown == most }, { terms, p_Shown == terms }, { padlock, p_IsLocked },
        };
    }

    /// <summary>
    /// Hands out the text so that Row can give it to the growth view; fitsWidth lets the list place
    /// the three words one after another by their own widths.
    /// </summary>
    private static Node Word(string p_Name, out Text o_Text) => new(p_Name, RectShape.Of(0, 26))
    {
        (o_Text = new Text { style = _note with { Color = Color.Of(0x2F8F4E) }, fitsWidth = true }),
    };
}
