/*
 * Builds the node tree of an emblem and the view group that fills it. Each layer is an image with
 * its own view item, and the caller gets the group to pass an emblem to later. The layers are laid
 * out in a fixed square, and their common parent is scaled to the size asked for.
 */
namespace ROzuredura;

internal static class GuildEmblemTemplate
{
    /// <summary>Guilds move their layers in units of this square, however large the emblem is shown.</summary>
    private const float Drawn = 128;

    /// <summary>The shape of the outline cuts whatever lies behind it.</summary>
    public static Node Create(float p_X, float p_Y, float p_Size, out CompGUIGuildEmblemViewGroup o_Group)
    {
        var shape = new Image { isMask = true, catchesTouches = false };
        Node background = Layer("Background", out CompGUIGuildEmblemViewItem backgroundView),
            first = Layer("Symbol1", out CompGUIGuildEmblemViewItem view1),
            second = Layer("Symbol2", out CompGUIGuildEmblemViewItem view2),
            third = Layer("Symbol3", out CompGUIGuildEmblemViewItem view3),
            outline = Layer("Outline", out CompGUIGuildEmblemViewItem outlineView);
        // The outline's item now sets two pictures from one row, its own and the mask, so a new
        // outline also changes how the layers are cut.
        outlineView.maskImage = shape;
        o_Group = new() { outline = outlineView, background = backgroundView, symbol1 = view1, symbol2 = view2, symbol3 = view3 };
        // The background and symbols are children of the mask, while the outline stands beside it
        // and stays uncut. A size of 256 scales the square of 128 by 2, so a layer moved by 10
        // appears moved by 20.
        return new("Emblem", RectShape.At(0, 1, p_X, p_Y, p_Size, p_Size))
        {
            o_Group,
            new Node("Layers", RectShape.Of(Drawn, Drawn))
            {
                new Node("Shape", RectShape.Fill()) { shape, background, first, second, third }, outline,
            }.Scaled(p_Size / Drawn),
        };
    }

    private static Node Layer(string p_Name, out CompGUIGuildEmblemViewItem o_View)
    {
        var image = new Image { catchesTouches = false };
        return new(p_Name, RectShape.Of(Drawn, Drawn)) { image, (o_View = new() { image = image }) };
    }

    /// <summary>
    /// Hands the node back so that it can be scaled within the initializer.
    /// </summary>
    private static Node Scaled(this Node p_Node, float p_Scale)
    {
        p_Node.LocalScale = new(p_Scale, p_Scale, 1);
        return p_Node;
    }
}
