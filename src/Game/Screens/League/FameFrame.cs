/*
 * Builds one framed portrait with a dragon, a glow and a name plate. The caller gives ready texts
 * and a size, from which the frame, the glow and the plate's width are worked out, while margins
 * and text heights stay fixed.
 */
namespace ROzuredura;

/// <summary>A portrait in the hall of fame: the dragon that made a name, in gold, with how often it was first.</summary>
internal static class FameFrame
{
    /// <summary>
    /// For a p_Size of 200 the frame is 200 wide and 256 high, and the plate 188 wide.
    /// </summary>
    public static Node Build(float p_Size, string p_Dragon, string p_Name, string p_Times)
    {
        // Made before the tree because its model comes back as an out value and must be given the
        // dragon's name.
        Node figure = Kit.Figure("Dragon", RectShape.Fill(8, 16, 8, 40), out ModelView model, 0.58f, 18);
        model.modelName = p_Dragon;
        return new("Portrait", RectShape.Of(p_Size, p_Size * 1.28f))
        {
            new Image { spriteName = "Frame_Legendary" },
            new Node("Canvas", RectShape.Fill(15)) { new Image { spriteName = "Panel_Navy", catchesTouches = false } },
            Kit.Glimmer("Lamp", RectShape.At(0.5f, 1, 0, 20, p_Size, p_Size), 0xFFC060, 0.6f, 4), figure,
            new Node("Plate", RectShape.At(0.5f, 0, 0, -14, p_Size * 0.94f, 64))
            {
                new Image { spriteName = "Panel_Header", catchesTouches = false },
                Kit.Label("Name", RectShape.Band(1, -3, 32, 10), p_Name, Kit.TitleStyle with { Size = 22, SmallestSize = 12 }),
                Kit.Label("Times", RectShape.Band(0, 9, 24, 10), p_Times,
                    Kit.LabelStyle with { Size = 17, Color = Color.Of(0xFFE9A0), Wraps = false }),
            },
        };
    }
}
