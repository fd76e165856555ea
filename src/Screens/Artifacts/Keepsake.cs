/*
 * Puts together the node that shows one artifact: picture, dome and stars on one side, a paper
 * card with name, story, use and growth on the other. Create makes the views, hands their fields
 * to the Kit calls that build the images and texts, and gathers the card's views on the outer
 * node, so that an artifact has to be set in one place alone.
 */
namespace ROzuredura;

/// <summary>An artifact under glass, beside a card with its story.</summary>
internal static class Keepsake
{
    /// <summary>
    /// Create does not read these, and the rects inside are fixed numbers, so a change here moves
    /// nothing in the layout by itself.
    /// </summary>
    public const float Width = 704, Height = 356;

    private static readonly TextStyle _ink = Kit.BodyStyle with { AlignX = 0, Wraps = false, SmallestSize = 14 };

    /// <summary>All views are on the answered node. What lies in the last row of the card comes from the caller.</summary>
    public static Node Create(RectShape p_Rect, params ReadOnlySpan<Node> p_LastRow)
    {
        // Made ahead of the node, because the out arguments below write straight into their
        // fields. Card fills views while the children are being added, which is before With puts
        // them on the node.
        var (icon, star) = (new CompGUIViewArtifactIcon(), new CompGUIViewArtifactStar());
        return new Node("Keepsake", p_Rect)
        {
            icon, star,
            Kit.Glow("Light", RectShape.At(0, 0.5f, -60, 20, 440, 440), 0xFFE0A0, 0.7f),
            Kit.Standing("Picture", RectShape.At(0, 0, 58, 84, 190, 190), out icon.iconImage),
            Kit.Icon("Glass", RectShape.At(0, 0, 4, 20, 298, 336), "Glass_Dome"),
            Kit.Picture("Star", RectShape.At(0, 0, 64, 36, 178, 30), out star.starImage),
            Card(out Component[] views, p_LastRow),
        }.With(views);
    }

    private static Node Card(out Component[] o_Views, ReadOnlySpan<Node> p_LastRow)
    {
        var (name, use, story) = (new CompGUIViewArtifactName(), new CompGUIViewArtifactUse(), new CompGUIViewAbilityDesc());
        // The format counts only with useFormat on: level 7 then reads "Lv.7" instead of "7".
        var (level, growth) = (new CompGUIViewArtifactLevel { useFormat = true, format = "Lv.{0}" }, new CompGUIViewAbilityGrowInfo());
        o_Views = [name, use, story, level, growth];
        return new Node("Card", RectShape.Fill(312, 10, 2, 14))
        {
            new Image { spriteName = "Paper" }, Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 12, 36, 42), "Pin"),
            Kit.Label("Name", RectShape.Fill(24, 26, 24, 262), out name.nameText, _ink with { Size = 28 }),
            Kit.Label("Story", RectShape.Fill(24, 68, 24, 188), out story.abilityDescText,
                _ink with { Size = 20, AlignY = 1, Italic = true, Wraps = true, LineHeight = 1.15f }),
            Kit.Label("Use", RectShape.Fill(24, 146, 20, 156), out use.useText, _ink with { Size = 21, Color = Color.Of(0x8A4A2C) }),
            new Node("Growth", RectShape.Fill(24, 176, 20, 118))
            {
                new HorizontalList { spacing = 8 }, Word("Level", 0xB0402C, out level.levelText),
                Word("Now", 0x5A3247, out growth.currentValue1Text), Word("Now2", 0x5A3247, out growth.currentValue2Text),
                Word("Arrow", 0x5A3247, out growth.symbolText),
                Word("Next", 0x2F8F4E, out growth.nextValue1Text), Word("Next2", 0x2F8F4E, out growth.nextValue2Text),
            },
        }.With(p_LastRow);
    }

    /// <summary>
    /// Starts at width 0 and takes its width from the text, so the list in Growth can set words of
    /// any length side by side. The out text ties the word to the field of a view.
    /// </summary>
    private static Node Word(string p_Name, uint p_Color, out Text? o_Text) => new(p_Name, RectShape.Of(0, 36))
    {
        (o_Text = new Text { style = Kit.BodyStyle with { Size = 23, Color = Color.Of(p_Color), Wraps = false }, fitsWidth = true }),
    };
}
