/*
 * Builds the window's node tree and ties its components to the window. Template makes the pieces
 * first, through Details, Plate, Cat, Total and Burst, and collects their components by out
 * parameters; then it creates the window with them and attaches the last handlers. Two state
 * groups switch the view: detailState swaps details and plate for the cat, totalState folds the
 * sheet of totals. The window's Refresh methods apply both and fill the element groups, whose
 * templates make rows and hangers.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_GoddessCloth
{
    /// <summary>
    /// The base for this window's small texts, varied by size, colour or alignment where they are
    /// made.
    /// </summary>
    private static readonly TextStyle _line = Kit.BodyStyle with { Size = 19, AlignX = 0, Wraps = false, SmallestSize = 11 };
    private static readonly Color _gain = Color.Of(0x2F8F4E), _red = Color.Of(0xB0402C);

    /// <summary>She stands before the mirror; below her hangs the rail, and on the counter lies what the chosen dress does.</summary>
    [Template("GUI/Prefab/GUIWindow_GoddessCloth_Prefab")]
    private static Node Template()
    {
        // Null at first, because the pieces need the window and the window needs them. The lambdas
        // below capture the variable and read it when they run, so none may run before the window
        // is assigned.
        CompGUIWindow_GoddessCloth window = null!;
        // Details comes first because it makes the card to which Plate then gives its name and
        // level texts. Plate and cat call the same toggle: one closes what the other opens.
        Node details = Details(out CompGUIGoddessCloth detail, out Button wear, out Button sew),
            plate = Plate(detail, () => window.OnDetailToggleClicked()), cat = Cat(() => window.OnDetailToggleClicked());
        Node total = Total(out CompElementGroup totals, out CompGUIStateGroup totalState, () => window.OnTotalAbilityToggleClicked());
        Node goddess = Kit.Figure("Goddess", RectShape.At(0.5f, 1, 0, -122, 660, 660), out ModelView model, 0.66f, 16);
        Node sewn = Burst("Sewn", Kit.Sparks with { Burst = 60, Area = new(110, 200, 0) });
        Node dressed = Burst("Dressed", Kit.Sparks with
        {
            Sprite = "icon/hearts/Rose", Burst = 26, Area = new(150, 220, 0), Size = (26, 54), Glows = false,
            Colors = [Color.White, Color.White, Color.White.WithAlpha(0)],
        });
        // Hanger takes the window's present value, so it must be called inside the lambda, when a
        // card is made; called here it would get null.
        CompElementGroup normal = new() { template = () => Hanger(window, isSpecial: false) },
            special = new() { template = () => Hanger(window, isSpecial: true) };
        // Either the plate or the cat is active, so something to click for the toggle remains in
        // both states.
        var detailState = new CompGUIStateGroup
        {
            items =
            {
                ["Open"] = new() { { details, true }, { plate, true }, { cat, false } },
                ["Close"] = new() { { details, false }, { plate, false }, { cat, true } },
            },
        };
        // Flares to white within the first fifth of the curve, then fades back. The start colour
        // equals that of the Light glow below, so the flash ends where the glow rests.
        var light = new JUI_ColorAnimation
        {
            start = Color.Of(0xFFF3D0, 0.32f), end = Color.White, duration = 0.9f, curve = new(new CurveKey(0, 0), new CurveKey(0.2f, 1), new CurveKey(1, 0)),
        };
        window = new CompGUIWindow_GoddessCloth
        {
            hudOptionData = new(false, AssetId.Asset_BlackShard, AssetId.Asset_ShinyShard), goddess = model, detailCloth = detail,
            detailStateGroup = detailState, totalAbilityGroup = totals, totalAbilityState = totalState,
            normalClothGroup = normal, specialClothGroup = special,
            selectMarkGo = new Node("Chosen", RectShape.Fill()) { Kit.Panel("Frame", RectShape.Fill(2, 18, 2, 4), "Frame_Legendary") },
            levelUpColorAnimation = light, levelUpParticleEffect = sewn, putOnParticleEffect = dressed,
        };
        // A method group binds to the instance at once, unlike the lambdas above, so these lines
        // must follow the assignment.
        wear.onClick.Add(window.OnPutOnButtonClicked);
        sew.onClick.Add(window.OnLevelUpButtonClicked);
        return new("GoddessCloth", RectShape.Fill())
        {
            window, detailState,
            Kit.Room(
                "Room_Wardrobe", 0x5A2C42, 0, Kit.Glow("Light", RectShape.At(0.5f, 1, 0, -230, 560, 560), 0xFFF3D0, 0.32f).With(light), goddess,
                sewn, dressed, Kit.Motes(RectShape.At(0.5f, 1, 0, -420, 10, 10), new(560, 560), 0xFFE9B0, 4), plate, total,
                Rail(normal, special), cat, details),
        };
    }

    /// <summary>
    /// Doesn't start when enabled: the burst waits until it is told to play.
    /// </summary>
    private static Node Burst(string p_Name, ParticleLook p_Look) => new(p_Name, RectShape.At(0.5f, 1, 0, -430, 2, 2))
    {
        new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true, Look = p_Look },
    };

    /// <summary>
    /// Lies outside the details node but serves the same card: when the detail card refreshes, it
    /// writes the name and level here.
    /// </summary>
    private static Node Plate(CompGUIGoddessCloth p_Detail, Action p_OnClick) => new("Plate", RectShape.At(0.5f, 1, 0, -752, 430, 82))
    {
        new Image { spriteName = "Panel_Header" }, new Button { onClick = { p_OnClick } },
        Kit.Label("Name", RectShape.Fill(24, 6, 24, 34), out p_Detail.clothNameText, Kit.TitleStyle with { Size = 30 }),
        Kit.Label("Level", RectShape.Fill(24, 42, 24, 13), out p_Detail.levelText, Kit.LabelStyle with { Size = 18, Wraps = false }),
        Kit.Icon("Fold", RectShape.At(1, 0.5f, -22, 3, 28, 28), "icon/plain-arrow/Silver"),
    };

    /// <summary>Who only came to look gets company.</summary>
    private static Node Cat(Action p_OnClick)
    {
        Node remark = Kit.Speech("Remark", RectShape.At(0, 0, 230, 96, 400, 104), out Text words);
        words.Node.Add(new JGuiLocalization { strId = Str_UI_GoddessCloth_Cat });
        return new("Visitor", RectShape.At(0.5f, 0, 0, 10, 704, 238))
        {
            new Image { color = Color.Clear }, new Button { onClick = { p_OnClick } },
            Kit.Icon("Cat", RectShape.At(0, 0, 40, 14, 176, 176), "Cat"), remark,
        };
    }

    /// <summary>What all of them together do, on a sheet that the button beside the mirror unfolds.</summary>
    private static Node Total(out CompElementGroup o_Lines, out CompGUIStateGroup o_State, Action p_OnClick)
    {
        o_Lines = new CompElementGroup { template = TotalLine };
        // Starts with height 0 and grows with its list, which fits the content.
        Node sheet = new("Sheet", RectShape.At(0, 1, 10, -70, 262, 0))
        {
            new Image { spriteName = "Paper" },
            new VerticalList { padding = new(18, 24, 18, 22), spacing = 4, fillsAcross = true, fitsContent = true }, o_Lines,
            Kit.Localized("Title", RectShape.Of(0, 32), Str_UI_GoddessCloth_Total, _line with { Size = 22, AlignX = 0.5f, Color = _red }),
        };
        // Switches the sheet alone; the toggle stands beside it, and so remains when the sheet is
        // closed.
        o_State = new CompGUIStateGroup { items = { ["Open"] = new() { { sheet, true } }, ["Close"] = new() { { sheet, false } } } };
        return new("Total", RectShape.At(0, 1, 4, -112, 350, 70))
        {
            sheet, o_State,
            Kit.SignButton("Toggle", RectShape.At(0, 1, 10, 0, 76, 70), "icon/abacus/Gold", p_OnClick, ButtonLook.Violet, 46),
        };
    }

    private static Node TotalLine()
    {
        // A single pair without an arrow, as the totals have no next level to show.
        var ability = new CompGUIAbility();
        return new("Bonus", RectShape.Of(0, 27))
        {
            ability, Kit.Label("Name", RectShape.Fill(0, 0, 58, 0), out ability.abilityNameText, _line with { Size = 17 }),
            Values(110, Word("Share", _gain, out ability.currentValue1Text), Word("And", _gain, out ability.currentOperText, "+"),
                Word("Amount", _gain, out ability.currentValue2Text)),
        };
    }

    /// <summary>
    /// The words line up towards the right edge in the order given; p_Left keeps room for the name.
    /// </summary>
    private static Node Values(float p_Left, params ReadOnlySpan<Node> p_Words) => new Node("Values", RectShape.Fill(p_Left, 0, 2, 0))
    {
        new HorizontalList { spacing = 6, align = Align.Right },
    }.With(p_Words);

    /// <summary>
    /// The width of 0 grows to fit the text. Without p_Words the text stays empty until a component
    /// writes it through the field that o_Text fills.
    /// </summary>
    private static Node Word(string p_Name, Color p_Color, out Text o_Text, string p_Words = "") => new(p_Name, RectShape.Of(0, 24))
    {
        (o_Text = new Text { style = _line with { Color = p_Color }, text = p_Words, fitsWidth = true }),
    };
}
