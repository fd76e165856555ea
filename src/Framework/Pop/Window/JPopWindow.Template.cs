/*
 * Builds the modal window's node tree: canvas, cover, then the view above it. One JPopWindowItem
 * is passed through the Kit builders and Sub, and goes to the JPopWindow that drives it.
 */
namespace ROzuredura;

public sealed partial class JPopWindow
{
    internal static JPopWindow Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopWindow), JCamera.JUICameraType.UIPopup, 5, out Canvas component);
        var item = new JPopWindowItem();
        Node view = Kit.PopWindow(item, Kit.PopMessage(item), Sub(item));
        view.Add(item);
        canvas.Add(Kit.Cover(out Node cover));
        canvas.Add(view);
        var window = new JPopWindow { jPopWindowCanvas = component, jPopWindowItem = item, backgroundCover = cover };
        canvas.Add(window);
        return window;
    }

    /// <summary>
    /// Returns the row for icon and text and also stores it in subGroup, so the item can reach it
    /// later.
    /// </summary>
    private static Node Sub(JPopWindowItem p_Item) => p_Item.subGroup = new Node("Sub", RectShape.Of(528, 92))
    {
        new Image { spriteName = "Panel_Inset" },
        new HorizontalList { spacing = 14, align = Align.Center },
        new Node("SubIcon", RectShape.Of(70, 70)) { (p_Item.subIcon = new Image { keepsShape = true }) },
        new Node("SubText", RectShape.Of(100, 70)) { (p_Item.subText = new Text { style = Kit.BodyStyle with { Size = 25 }, fitsWidth = true }) },
    };
}
