/*
 * Supplies the parts from which both the guild's bench and the layer's bench are put together, so
 * that hoop, signs and panel sit in the same places on each. The methods keep no state: they
 * return a node and hand out, through out parameters, the pieces that the caller has to wire. The
 * sizes here depend on each other and are also used by the callers for their own layout.
 */
namespace ROzuredura;

/// <summary>Where an emblem is sewn: the cloth in its hoop above, and a bench with whatever is needed below.</summary>
internal static class EmblemBench
{
    /// <summary>
    /// The hoop hangs 94 below the upper edge and is 366 high, so it ends at 460, just above the
    /// bench at 478.
    /// </summary>
    public const float Hoop = 366, Top = 478, Foot = Kit.HudBottom + 6;

    /// <summary>The signs beside the hoop, five at most.</summary>
    public const float SignWidth = 236, SignHeight = 66, SignStep = SignHeight + 5;

    private static readonly TextStyle _name = Kit.BodyStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 };

    /// <summary>Twelve reels of thread, for who does not want to mix.</summary>
    public static readonly uint[] Threads =
        [0xFFFFFF, 0xFFF0C8, 0xFFD24C, 0xFF9A3C, 0xE8504A, 0xD84A8A, 0x9A5AD8, 0x4A6AE0, 0x3AB0E0, 0x4AB86A, 0x8A5A3C, 0x2A2438];

    public static Node Create_Hoop(out CompGUIGuildEmblemViewGroup o_Emblem)
    {
        // The cloth is 366 * 0.56, about 205 wide and high, which keeps the emblem inside the
        // ring. Below it is set about 11 lower than the middle.
        const float work = Hoop * 0.56f;
        Node emblem = GuildEmblemTemplate.Create(0, 0, work, out o_Emblem);
        return new("Hoop", RectShape.At(1, 1, -34, -94, Hoop, Hoop))
        {
            Kit.Glimmer("Light", RectShape.Fill(-80), 0xFFC070, 0.5f, 4), Kit.Icon("Ring", RectShape.Fill(), "Hoop"),
            new Node("Work", RectShape.At(0.5f, 0.5f, 0, -Hoop * 0.03f, work, work)) { emblem },
            Kit.Icon("Needle", RectShape.At(1, 1, 14, -14, 100, 100), "icon/sewing-needle/Silver").With(Kit.Sway(5, 2)),
        };
    }

    /// <summary>A column of signs beside the hoop.</summary>
    public static Node Side(params ReadOnlySpan<Node> p_Parts) => new Node("Side", RectShape.At(0, 1, 16, -106, SignWidth, 360))
    {
        new VerticalList { spacing = 5, fillsAcross = true },
    }.With(p_Parts);

    /// <summary>One of them. Its picture tells what it opens.</summary>
    public static Node Sign(string p_Name, string p_StrId, string p_Sprite, Button p_Button, out Node o_Lit)
    {
        // Starts hidden and is handed out, so a caller with tabs can light it. A caller that drops
        // it has a sign that stays unlit.
        o_Lit = new("Lit", RectShape.Fill(), active: false) { new Image { spriteName = "Button_Gold", catchesTouches = false } };
        return new(p_Name, RectShape.Of(SignWidth, SignHeight))
        {
            new Image { spriteName = "Button_Violet" }, p_Button, o_Lit, Kit.Icon("Piece", RectShape.At(0, 0.5f, 14, 4, 42, 42), p_Sprite),
            Kit.Localized("Name", RectShape.Fill(64, 6, 16, 14), p_StrId, Kit.LabelStyle with { Size = 22, SmallestSize = 12, Wraps = false }),
        };
    }

    public static Node Bench(RectShape p_Place, params ReadOnlySpan<Node> p_Parts) =>
        new Node("Bench", p_Place) { new Image { spriteName = "Panel_Cream" } }.With(p_Parts);

    /// <summary>A track with a reel on it, and single steps at both ends.</summary>
    public static Node Track(string p_StrId, string p_Color, float p_Least, float p_Most, out Slider o_Slider)
    {
        // Neither reel nor fill catches touches, so they do not keep them from the slider on the
        // node around them.
        var handle = new Node("Reel", RectShape.Of(52, 52)) { new Image { spriteName = "Knob", catchesTouches = false } };
        var fill = new Image { spriteName = $"Bar_{p_Color}", fillKind = FillKind.Horizontal, catchesTouches = false };
        // Whole numbers only, as the symbol stores integers.
        Slider slider = o_Slider = new Slider { wholeNumbers = true, handle = handle, fill = fill, minValue = p_Least, maxValue = p_Most };
        Node value = Kit.Label("Value", RectShape.At(1, 0.5f, -4, 0, 62, 40), out Text amount, _name with { AlignX = 1 }),
            less = Step("Less", 122, "−", out Button minus), more = Step("More", 520, "+", out Button plus),
            name = Kit.Localized("Name", RectShape.At(0, 0.5f, 8, 0, 110, 40), p_StrId, _name);
        // The pieces are placed by hand along the line: Less covers 122 to 172, the way 184 to
        // 510, and More begins at 520. Change one and the others must follow. The height of 56 is
        // counted by the sections that stack these tracks.
        return new("Track", RectShape.Of(0, 56))
        {
            new CompGUISlider { slider = slider, title = name.Get<Text>()!, valueText = amount, minusButton = minus, plusButton = plus }, name, less, more, value,
            new Node("Way", RectShape.At(0, 0.5f, 184, 0, 326, 56))
            {
                new Image { color = Color.Clear }, slider,
                new Node("Back", RectShape.Band(0.5f, 0, 26)) { new Image { spriteName = "Bar_Back", catchesTouches = false },
                    new Node("Fill", RectShape.Fill(4)) { fill } },
                new Node("Room", RectShape.Fill(20, 0, 20, 0)) { handle },
            },
        };
    }

    /// <summary>
    /// The button is made, handed out and added in one step; the brackets are needed, as a bare
    /// assignment is not allowed in a collection initializer.
    /// </summary>
    private static Node Step(string p_Name, float p_X, string p_Sign, out Button o_Button) => new(p_Name, RectShape.At(0, 0.5f, p_X, 0, 50, 50))
    {
        new Image { spriteName = "Button_Blue" }, (o_Button = new()), Kit.Label("Sign", RectShape.Fill(0, 0, 0, 8), p_Sign, Kit.LabelStyle with { Size = 30 }),
    };
}
