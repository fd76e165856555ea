/*
 * Builds the board that the derived score counters share: the large number above, and below it a
 * centred row of icon, previous score and difference. The texts come back through out parameters,
 * because the derived class has to put them into its required fields.
 */
namespace ROzuredura;

public abstract partial class CompGUIScoreCount
{
    /// <summary>The number grows in the middle; below it stands the one before, and how far they are apart.</summary>
    protected static Node Board(RectShape p_Rect, string p_Icon, out Text p_Current, out Text p_Previous, out Text p_Delta)
    {
        // The two small texts stand in nodes of width 0 and widen with their words, so the row
        // stays centred for short and long numbers.
        TextStyle small = Kit.LabelStyle with { Size = 26, Wraps = false };
        return new("Score", p_Rect)
        {
            Kit.Label("Current", RectShape.Band(1, 0, 84), out p_Current, Kit.GloryStyle with { Size = 70, Wraps = false, SmallestSize = 30 }),
            new Node("Before", RectShape.Band(0, 0, 40))
            {
                new HorizontalList { spacing = 10, align = Align.Center }, Kit.Icon("Icon", RectShape.Of(38, 38), p_Icon),
                new Node("Previous", RectShape.Of(0, 40)) { (p_Previous = new Text { style = small, fitsWidth = true }) },
                new Node("Delta", RectShape.Of(0, 40)) { (p_Delta = new Text { style = small, fitsWidth = true }) },
            },
        };
    }
}
