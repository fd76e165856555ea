/*
 * Builds the node tree of the popup window in code. Create puts a canvas under the given root and
 * adds a cover, the panel and the JPopWindow component that refers to them. Window assembles the
 * panel with the help of Sub and Countdown, and all three store the texts, buttons and images they
 * make in one JPopWindowItem.
 */
namespace ROzuredura;

public sealed partial class JPopWindow
{
    internal static JPopWindow Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopWindow), JCamera.JUICameraType.UIPopup, 5, out Canvas component);
        canvas.Add(Kit.Cover(out Node cover));
        canvas.Add(Window(out JPopWindowItem item));
        // This has to follow the two Add calls above, because their out parameters deliver the
        // cover and the item.
        var window = new JPopWindow { jPopWindowCanvas = component, jPopWindowItem = item, backgroundCover = cover };
        canvas.Add(window);
        return window;
    }

    /// <summary>As high as its text needs.</summary>
    private static Node Window(out JPopWindowItem o_Item)
    {
        // The item is made before the tree, which fills its fields while it is being built. Its
        // animator must be set already, since the tree adds item.animator as a component of its
        // own.
        JPopWindowItem item = o_Item = new JPopWindowItem { animator = Kit.PopMotion() };
        // The rows are 528 wide because 628 loses 50 of padding on either side. Two buttons of 252
        // with a gap of 22 take 526 of that.
        return new("Window", RectShape.Of(628, 360))
        {
            new Image { spriteName = "Panel_Cream" }, new UiGroup(), item, item.animator,
            new VerticalList { padding = new(50, 78, 50, 42), spacing = 26, fitsContent = true },
            new Node("Message", RectShape.Of(528, 60)) { (item.messageText = new Text { style = Kit.BodyStyle, fitsHeight = true }) },
            Sub(item),
            new Node("Buttons", RectShape.Of(528, 88))
            {
                new HorizontalList { spacing = 22, align = Align.Center },
                Kit.Button("Sub", RectShape.Of(252, 88), out item.subButton, out item.subButtonText, ButtonLook.Blue),
                Kit.Button("Confirm", RectShape.Of(252, 88), out item.confirmButton, out item.confirmButtonText, isConfirm: true),
            },
            Kit.Header(out item.titleText),
            Countdown(item),
            Kit.CloseButton(out item.closeButton),
        };
    }

    /// <summary>
    /// The row is stored in subGroup while it is returned, so icon and text can be reached as one
    /// node as well as singly.
    /// </summary>
    private static Node Sub(JPopWindowItem p_Item) => p_Item.subGroup = new Node("Sub", RectShape.Of(528, 92))
    {
        new Image { spriteName = "Panel_Inset" },
        new HorizontalList { spacing = 14, align = Align.Center },
        new Node("SubIcon", RectShape.Of(70, 70)) { (p_Item.subIcon = new Image { keepsShape = true }) },
        new Node("SubText", RectShape.Of(100, 70)) { (p_Item.subText = new Text { style = Kit.BodyStyle with { Size = 25 }, fitsWidth = true }) },
    };

    /// <summary>A clock on the corner: its ring runs out.</summary>
    private static Node Countdown(JPopWindowItem p_Item)
    {
        var ring = new Image { spriteName = "Round_Gold", fillKind = FillKind.Radial, catchesTouches = false };
        // The item already owns this collection, so the ring is added to it instead of being
        // assigned like the other parts.
        p_Item.remainLifeTimeFillAmountImage.Add(ring);
        return new("Countdown", RectShape.At(0, 1, -16, 40, 84, 84).Free())
        {
            new Node("Ring", RectShape.Fill()) { ring },
            new Node("Seconds", RectShape.Fill(8))
            {
                new Image { spriteName = "Round_Dark", catchesTouches = false },
                (p_Item.remainLifeTimeText = new Text { style = Kit.LabelStyle with { Size = 28 } }),
            },
        };
    }
}
