/*
 * Builds the node trees of the purchase dialog, of the celebration after it and of the single
 * gains. Each public method returns the root of a tree and hands the changing parts out through
 * out parameters, for the caller to fill. BuyPanel shares Ware and Price with the shelf wares, so
 * its button, cost, cash state and asset state are set in Price. Received hands out an empty Goods
 * node, and Gain places itself by an offset from its parent's centre.
 */
namespace ROzuredura;

/// <summary>The question before a purchase, and the moment after it.</summary>
internal static partial class ShopLook
{
    /// <summary>The ware on a counter, in the light. Whoever sells it looks over the edge, so he is not behind his own counter meanwhile.</summary>
    public static Node BuyPanel(string p_Room, string p_Shelf, out Ware o_Ware, out Text o_Desc, out CompGUIAssetGroup o_Contents,
        out ModelView o_Keeper, out Button o_Close)
    {
        // The panel fills picture, amount, name and stock, and Price adds cost and button. It has
        // no sold-out look: back stays null and soldState stays empty, so a view that writes to
        // back can't be used on this ware.
        Ware ware = o_Ware = new();
        // One call gives two things: the node, which goes into "Inside" below, and the group
        // through which the caller sets the cards.
        Node contents = Kit.AssetCards("Contents", 560, out o_Contents, 96);
        // Offsets count from the upper edge here, and the order of the children matters. The
        // keeper reaches from 128 above that edge to 212 below it, and the cream panel, listed
        // after him, begins at 112, so the two share 100 units. The picture ends at 140 + 250 =
        // 390 while the shelf begins at 366, which sets the ware 24 units into the board. Move one
        // of a pair and the other has to follow.
        return new("BuyPanel", RectShape.Of(664, 800))
        {
            new Node("Keeper", RectShape.At(0.5f, 1, 0, 128, 340, 340)) { (o_Keeper = new ModelView { turn = 0, fill = 0.6f, hasShadow = false }) },
            Kit.Panel("Panel", RectShape.Fill(0, 112, 0, 0), "Panel_Cream"),
            new Node("Window", RectShape.Band(1, -134, 296, 24))
            {
                new UiClip(), Kit.Icon("Place", RectShape.At(0.5f, 1, 0, 196, 1242, 1472), p_Room), Kit.Rays(RectShape.Of(760, 760)),
                Kit.Glow("Light", RectShape.Of(460, 460), 0xFFF0C0, 0.8f),
            },
            Kit.Panel("Shelf", RectShape.At(0.5f, 1, 0, -366, 620, 92), p_Shelf),
            Kit.Standing("Picture", RectShape.At(0.5f, 1, 0, -140, 250, 250), out ware.picture),
            Kit.Label("Amount", RectShape.At(0.5f, 1, 130, -322, 220, 56), out ware.amount,
                Kit.LabelStyle with { Size = 44, Outline = 5, Wraps = false, SmallestSize = 20 }),
            Kit.Panel("Header", RectShape.At(0.5f, 1, 0, -416, 470, 74), "Panel_Header").With(
                Kit.Label("Name", RectShape.Fill(24, 5, 24, 13), out ware.name, Kit.TitleStyle)),
            Kit.Label("Desc", RectShape.At(0.5f, 1, 0, -498, 560, 66), out o_Desc,
                Kit.BodyStyle with { Size = 23, SmallestSize = 15, LineHeight = 1.15f }),
            new Node("Inside", RectShape.At(0.5f, 0, 0, 128, 596, 100)) { contents },
            Kit.Label("Stock", RectShape.At(0, 0, 44, 52, 150, 34), out ware.stock,
                Kit.BodyStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 14 }),
            Price(RectShape.At(0.5f, 0, 0, 28, 270, 86), ware, 38),
            new Node("Close", RectShape.At(1, 1, 14, -94, 68, 64))
            {
                new Image { spriteName = "Button_Red" }, (o_Close = new Button()), Kit.Back(),
                Kit.Label("Cross", RectShape.Fill(0, 0, 0, 8), "×", Kit.LabelStyle with { Size = 40 }),
            },
        };
    }

    /// <summary>Everything jumps out of what was bought, and everybody is glad.</summary>
    public static Node Received(out Image o_Picture, out Text o_Name, out Node o_Goods, out ModelView o_Left, out ModelView o_Right,
        out Button o_Thanks) =>
        new("Received", RectShape.Fill())
    {
        new Image { color = Color.Of(0x1E0F38, 0.94f) },
        Kit.Rays(RectShape.At(0.5f, 0.5f, 0, -40, 1500, 1500)),
        Kit.Glow("Light", RectShape.At(0.5f, 0.5f, 0, -60, 900, 900), 0xFFB84C, 0.75f),
        new Node("Title", RectShape.At(0.5f, 1, 0, -150, 680, 110)) { new Text { style = Kit.GloryStyle },
            new JGuiLocalization { strId = Str_UI_Shop_Received } },
        Kit.Label("Name", RectShape.At(0.5f, 1, 0, -252, 600, 44), out o_Name, Kit.LabelStyle with { Size = 30, Wraps = false, SmallestSize = 18 }),
        (o_Goods = new Node("Goods", RectShape.At(0.5f, 0.5f, 0, 140, 680, 300))),
        Kit.Standing("Picture", RectShape.At(0.5f, 0.5f, 0, -190, 380, 380), out o_Picture),
        Kit.Twinkles(RectShape.At(0.5f, 0.5f, 0, 60, 10, 10), new(560, 460), 14),
        new Node("Left", RectShape.At(0.5f, 0, -250, 150, 230, 230)) { (o_Left = new ModelView { turn = -30 }) },
        new Node("Right", RectShape.At(0.5f, 0, 250, 150, 230, 230)) { (o_Right = new ModelView { turn = 30 }) },
        Kit.WordButton("Thanks", RectShape.At(0.5f, 0, 0, 56, 300, 92), Str_ShopMsg_BuyComplete, o_Thanks = new Button(), ButtonLook.Green, 36),
        Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -60, 10, 10), 90, 1150),
    };

    /// <summary>One of the things that jump out, in its own light.</summary>
    public static Node Gain(float p_X, float p_Y, float p_Size, out Image o_Picture, out Text o_Count) =>
        new("Gain", RectShape.At(0.5f, 0.5f, p_X, p_Y, p_Size, p_Size))
    {
        Jump(),
        Kit.Glow("Light", RectShape.Of(p_Size * 1.8f, p_Size * 1.8f), 0xFFF0B0, 0.8f),
        Kit.Picture("Picture", RectShape.Fill(), out o_Picture),
        Kit.Label("Count", RectShape.At(0.5f, 0, 0, -22, p_Size * 1.4f, 46), out o_Count,
            Kit.LabelStyle with { Size = 36, Outline = 5, Wraps = false, SmallestSize = 20 }),
    };

    /// <summary>
    /// Names "Show" as the state to begin with on enabling, so neither Gain nor its caller has to
    /// start the motion.
    /// </summary>
    private static Animator Jump()
    {
        Animator motion = Kit.JumpMotion();
        motion.StateOnEnable = "Show";
        return motion;
    }
}
