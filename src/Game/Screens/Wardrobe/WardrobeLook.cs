namespace ROzuredura;

/// <summary>The goddess before her mirror, her dresses on a rail, and what they do.</summary>
internal static class WardrobeLook
{
    /// <summary>
    /// The base for bonus lines, column titles and the hint on a locked dress. A change here shows
    /// in all of them, except where they override it.
    /// </summary>
    private static readonly TextStyle _line = Kit.BodyStyle with { Size = 20, AlignX = 0, Wraps = false, SmallestSize = 12 };
    private static readonly Color _gain = Color.Of(0x2F8F4E);

    /// <summary>A dress on the rail. It is a shadow until it belongs to her.</summary>
    public sealed class Hanger
    {
        public Image picture = null!;
        public Text level = null!;
        public Button button = null!;
        /// <summary>
        /// Three independent pairs: lock or have, select or deselect, worn or not worn. Each pair
        /// touches nodes of its own, so a view can apply them in any order.
        /// </summary>
        public GUIState lockState = null!, haveState = null!, selectState = null!, deselectState = null!, wornState = null!, notWornState = null!;
    }

    /// <summary>She can put it on, wears it already, or does not have it yet.</summary>
    public sealed class Actions
    {
        public Button wear = null!, sew = null!;
        /// <summary>
        /// Exactly one of these fits at a time, because the three nodes behind them lie in the same
        /// place.
        /// </summary>
        public GUIState wearState = null!, wornState = null!, lockState = null!;
    }

    /// <summary>One bonus: what it is now, and what it will be.</summary>
    public sealed class Bonus
    {
        /// <summary>
        /// Only texts, without a state: a bonus that has no next value needs symbol and next
        /// emptied by the view.
        /// </summary>
        public Text name = null!, now = null!, symbol = null!, next = null!;
    }

    /// <summary>
    /// The sparks don't play when the mirror is enabled, so the caller starts them when they are
    /// wanted, and they run on real time whatever the game's time scale is.
    /// </summary>
    public static Node Mirror(out ModelView goddess, out Text name, out Text level, out ParticleSystem sparks) => new("Mirror", RectShape.Fill())
    {
        Kit.Glow("Light", RectShape.At(0.5f, 1, 0, -230, 560, 560), 0xFFF3D0, 0.32f),
        new Node("Goddess", RectShape.At(0.5f, 1, 0, -122, 660, 660)) { (goddess = new ModelView { turn = 16, fill = 0.66f }) },
        new Node("Sparks", RectShape.At(0.5f, 1, 0, -430, 2, 2))
        {
            (sparks = new ParticleSystem { PlaysOnEnable = false, UsesRealTime = true,
                Look = Kit.Sparks with { Burst = 60, Area = new(110, 200, 0) } }),
        },
        Kit.Motes(RectShape.At(0.5f, 1, 0, -420, 10, 10), new(560, 560), 0xFFE9B0, 4),
        Kit.Panel("Plate", RectShape.At(0.5f, 1, 0, -752, 430, 82), "Panel_Header").With(
            Kit.Label("Name", RectShape.Fill(24, 6, 24, 34), out name, Kit.TitleStyle with { Size = 30 }),
            Kit.Label("Level", RectShape.Fill(24, 42, 24, 13), out level, Kit.LabelStyle with { Size = 18, Wraps = false })),
    };

    /// <summary>Everyday clothes, then the special ones behind a golden hook.</summary>
    public static Node Rail(out Node normal, out Node special) => new("Rail", RectShape.At(0.5f, 0, 0, 256, 704, 178))
    {
        Kit.Panel("Back", RectShape.Fill(0, 8, 0, 0), "Panel_Navy"),
        Kit.Panel("Bar", RectShape.Band(1, 0, 20, 6), "Bar_Gold"),
        (normal = new Node("Normal", RectShape.At(0, 0, 14, 8, 448, 166)) { new HorizontalList { sharesLength = true, fillsAcross = true } }),
        (special = new Node("Special", RectShape.At(1, 0, -14, 8, 222, 166)) { new HorizontalList { sharesLength = true, fillsAcross = true } }),
        Kit.Panel("Gap", RectShape.At(0, 0.5f, 465, -4, 3, 130), "Pill_Soft"),
    };

    /// <summary>
    /// isSpecial changes only the frame and the hook. Size, parts and states are the same for both
    /// kinds, so one view can serve both.
    /// </summary>
    public static Node OnRail(bool isSpecial, out Hanger o_Hanger)
    {
        // The frame, padlock, level and heart are all put into the tree, and none is made
        // inactive. Until the caller applies one state of each pair, they would show together.
        Hanger hanger = o_Hanger = new();
        // The frame covers nearly the whole hanger, so it must not catch the touches meant for the
        // button.
        Node chosen = new("Chosen", RectShape.Fill(2, 18, 2, 4))
        {
            new Image { spriteName = isSpecial ? "Frame_Legendary" : "Frame_Epic", catchesTouches = false },
        };
        Node hook = Kit.Icon("Hook", RectShape.At(0.5f, 1, 0, 4, 44, 44), isSpecial ? "icon/hanger/Gold" : "icon/hanger/Silver");
        Node padlock = Kit.Icon("Padlock", RectShape.At(0.5f, 0, 0, 34, 44, 44), "icon/padlock/Silver");
        Node worn = Kit.Icon("Worn", RectShape.At(1, 0, -4, 30, 40, 40), "icon/hearts/Rose");
        Node level = Kit.Label("Level", RectShape.Band(0, 8, 26, 4), out hanger.level,
            Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 12 });
        Node picture = Kit.Picture("Dress", RectShape.At(0.5f, 0, 0, 24, 112, 122), out hanger.picture);
        hanger.selectState = new() { { chosen, true } };
        hanger.deselectState = new() { { chosen, false } };
        hanger.wornState = new() { { worn, true } };
        hanger.notWornState = new() { { worn, false } };
        // The states take the picture as it is at this moment, so they have to be built after
        // Kit.Picture has set it. White here takes back the dark tint that lockState gives.
        hanger.haveState = new() { { padlock, false }, { level, true }, { hanger.picture, Color.White } };
        hanger.lockState = new() { { padlock, true }, { level, false }, { hanger.picture, Color.Of(0x4A3A78) } };
        return new("Hanger", RectShape.Of(110, 166)) { (hanger.button = new Button()), chosen, hook, picture, padlock, level, worn };
    }

    /// <summary>What the dress gives while it is worn, what for merely hanging there, and the next stitch.</summary>
    public static Node Details(out Node o_Worn, out Node o_Held, out Actions o_Actions, out CompGUIAssetGroup o_Cost, out UiGroup o_Faded)
    {
        Actions actions = o_Actions = new();
        // Button, sign and hint share one rectangle at the lower left, and the states made from
        // parts choose between them. A change to one rectangle belongs in all three.
        Node wear = Kit.WordButton("Wear", RectShape.At(0, 0, 26, 20, 316, 74), Str_UI_GoddessCloth_Wear, actions.wear = new Button(),
            ButtonLook.Blue, 29);
        Node worn = Kit.Sign("IsWorn", RectShape.At(0, 0, 26, 20, 316, 74), Str_UI_GoddessCloth_IsWorn, 29);
        Node secret = Kit.Localized("Secret", RectShape.At(0, 0, 26, 20, 316, 74), Str_UI_GoddessCloth_Unlock,
            _line with { Size = 24, AlignX = 0.5f });
        Node sew = Kit.CostButton("Sew", RectShape.At(1, 0, -24, 20, 316, 74), actions.sew = new Button(), Str_UI_GoddessCloth_Sew, out o_Cost);
        // A fourth thing for this place has to go into this array: the states are made from it,
        // and With(parts) puts its nodes into the card.
        Node[] parts = [wear, worn, secret];
        (actions.wearState, actions.wornState, actions.lockState) = (Kit.Only(parts, wear), Kit.Only(parts, worn), Kit.Only(parts, secret));
        // The card is 704 wide. The left column runs from 26 to 704 - 358 = 346, and the right one
        // from 364 to 680, exactly above the sewing button. Only the worn column's group is handed
        // out, as o_Faded, so the held column can't be faded through it.
        return new Node("Details", RectShape.At(0.5f, 0, 0, 10, 704, 238))
        {
            new Image { spriteName = "Panel_Cream" },
            Column("Worn", RectShape.Fill(26, 18, 358, 92), Str_UI_GoddessCloth_Worn, "icon/hearts/Rose", out o_Worn, out o_Faded),
            Column("Held", RectShape.Fill(364, 18, 24, 92), Str_UI_GoddessCloth_Held, "icon/hanger/Gold", out o_Held, out _), sew,
        }.With(parts);
    }

    /// <summary>What all of them together do, on a sheet that the button beside the mirror unfolds.</summary>
    public static Node Total(out Node o_Lines, out Button o_Toggle, out GUIState o_Open, out GUIState o_Close)
    {
        // The height of 0 is only a start, since fitsContent lets the sheet grow with its lines.
        // It begins at -70, right under the 70 high button.
        Node sheet = new("Sheet", RectShape.At(0, 1, 10, -70, 330, 0))
        {
            new Image { spriteName = "Paper" }, new VerticalList { padding = new(18, 24, 18, 22), spacing = 4, fillsAcross = true,
                fitsContent = true },
        };
        (o_Lines, o_Open, o_Close) = (sheet, new() { { sheet, true } }, new() { { sheet, false } });
        // The root is only as high as the button, and the sheet hangs out below it, so a clip on
        // this node would cut the sheet off. The caller applies o_Open or o_Close on a click, and
        // one of them at the start.
        return new("Total", RectShape.At(0, 1, 4, -112, 350, 70))
        {
            sheet,
            new Node("Toggle", RectShape.At(0, 1, 10, 0, 76, 70))
            {
                new Image { spriteName = "Button_Violet" }, (o_Toggle = new Button()),
                Kit.Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, 46, 46), "icon/abacus/Gold"),
            },
        };
    }

    public static Node Line(out Bonus o_Bonus)
    {
        Bonus bonus = o_Bonus = new();
        // The width of 0 relies on the list around it: the lists for these lines have fillsAcross
        // set. The values are aligned right, so longer numbers grow towards the name.
        return new("Bonus", RectShape.Of(0, 27))
        {
            Kit.Label("Name", RectShape.Fill(4, 0, 168, 0), out bonus.name, _line),
            new Node("Values", RectShape.Fill(140, 0, 2, 0))
            {
                new HorizontalList { spacing = 6, align = Align.Right }, Word("Now", Kit.Ink, out bonus.now),
                Word("Symbol", Kit.Ink.WithAlpha(0.5f), out bonus.symbol), Word("Next", _gain, out bonus.next),
            },
        };
    }

    /// <summary>
    /// The fixed insets fit the height that Details gives: 238 - 18 - 92 = 128. That leaves 34 for
    /// the title and 92 for the lines, room for three of 27. Another height needs the title's
    /// bottom inset of 94 changed.
    /// </summary>
    private static Node Column(string p_Name, RectShape p_Rect, string p_StrId, string p_Icon, out Node o_Lines, out UiGroup o_Group) =>
        new(p_Name, p_Rect)
    {
        Kit.Icon("Sign", RectShape.At(0, 1, 0, -2, 30, 30), p_Icon),
        Kit.Localized("Title", RectShape.Fill(38, 0, 0, 94), p_StrId, _line with { Size = 22, Color = Color.Of(0xB0402C) }),
        (o_Lines = new Node("Lines", RectShape.Fill(0, 36, 0, 0)) { new VerticalList { fillsAcross = true }, (o_Group = new UiGroup()) }),
    };

    /// <summary>
    /// Takes its width from the text, so the three words of a line stand close together whatever
    /// their length.
    /// </summary>
    private static Node Word(string p_Name, Color p_Color, out Text o_Text) => new(p_Name, RectShape.Of(0, 27))
    {
        (o_Text = new Text { style = _line with { Color = p_Color }, fitsWidth = true }),
    };
}
