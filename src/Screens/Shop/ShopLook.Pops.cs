/*
 * Lays out the two large shop scenes: the panel where a ware is looked at before buying, and the
 * window that shows what was received. Both methods return a finished tree and hand out the parts
 * that change, so the caller can tie them to views. BuyPanel takes its price and stock from the
 * same helpers as the wares in the tabs, while Received repeats Gain for the goods and sets a glad
 * figure on each side.
 */
namespace ROzuredura;

internal static partial class ShopLook
{
    /// <summary>The ware on a counter, in the light. Whoever sells it looks over the edge, so he is not behind his own counter meanwhile.</summary>
    public static Node BuyPanel(string p_Room, string p_Shelf, out Ware o_Ware, out Text o_Desc, out CompGUIAssetGroup o_Contents,
        out ModelView o_Keeper, out Button o_Close)
    {
        // Both names mean the same object. It has to exist before the tree, since the labels,
        // Stock and Price write their parts into it. Its stock states start empty here, so a sold
        // ware changes only the price and the stock line, and the picture stays.
        Ware ware = o_Ware = new();
        Node contents = Kit.AssetCards("Contents", 560, out o_Contents, 96);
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
            Stock(RectShape.At(0, 0, 34, 52, 156, 34), ware, Kit.BodyStyle with { Size = 20, Wraps = false, SmallestSize = 13 }),
            Price(RectShape.At(0.5f, 0, 0, 28, 270, 86), ware, 38),
            Kit.CloseButton(out o_Close, RectShape.At(1, 1, 14, -94, 68, 64)),
        };
    }

    /// <summary>Everything jumps out of what was bought, and everybody is glad.</summary>
    public static Node Received(JPopWindowItem p_Item, string p_Seller, string p_Friend, out Image o_Picture, out CompGUIAssetGroup o_Goods)
    {
        // Gain is passed as a method and not called here: the group makes its elements from it.
        // The group and o_Goods both have to be on the Goods node below.
        var gains = new CompElementGroup { template = Gain };
        o_Goods = new CompGUIAssetGroup { assetIconGroup = gains };
        // While the tree is built, p_Item also gets its animator and its confirm button, so it is
        // complete only when this method returns.
        return new("Window", RectShape.Fill())
        {
            new UiGroup(), (p_Item.animator = Kit.FadeMotion()), new Image { color = Color.Of(0x1E0F38, 0.94f), fillsWindow = true },
            Kit.Rays(RectShape.At(0.5f, 0.5f, 0, -40, 1500, 1500)),
            Kit.Glow("Light", RectShape.At(0.5f, 0.5f, 0, -60, 900, 900), 0xFFB84C, 0.75f),
            Kit.Localized("Title", RectShape.At(0.5f, 1, 0, -150, 680, 110), Str_UI_Shop_Received, Kit.GloryStyle),
            new Node("Goods", RectShape.At(0.5f, 0.5f, 0, 156, 700, 180)) { new HorizontalList { spacing = 62, align = Align.Center }, gains, o_Goods },
            Kit.Standing("Picture", RectShape.At(0.5f, 0.5f, 0, -190, 380, 380), out o_Picture),
            Kit.Twinkles(RectShape.At(0.5f, 0.5f, 0, 60, 10, 10), new(560, 460), 14),
            Glad("Seller", -250, p_Seller), Glad("Friend", 250, p_Friend),
            Kit.WordButton("Confirm", RectShape.At(0.5f, 0, 0, 56, 300, 92), Str_ShopMsg_BuyComplete,
                p_Item.confirmButton = new Button { isConfirm = true }, size: 36),
            Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -60, 10, 10), 90, 1150),
        };
    }

    /// <summary>One of the things that jump out, in its own light. A dragon comes with a frame and its stars.</summary>
    private static Node Gain()
    {
        var icon = new CompGUIViewAssetIcon();
        // The format puts the sign before a whole number with group separators: 1500 becomes
        // ×1,500 in an English culture.
        var amount = new CompGUIViewAssetAmount { format = "×{0:n0}" };
        var name = new CompGUIViewAssetName();
        var (frame, star) = (new CompGUIViewAssetBg(), new CompGUIViewAssetCharacterStar());
        // The views go into the node first and get their images and texts from the out arguments
        // further down, so a picture that is taken out leaves its view without a target.
        return new("Gain", RectShape.Of(140, 140))
        {
            Kit.JumpMotion(), icon, amount, name, frame, star, Kit.Glow("Light", RectShape.Of(250, 250), 0xFFF0B0, 0.8f),
            Kit.Picture("Frame", RectShape.Fill(-12), out frame.assetBgImage), Kit.Picture("Picture", RectShape.Fill(), out icon.assetIconImage),
            Kit.Picture("Star", RectShape.At(0.5f, 0, 0, -44, 150, 30), out star.starImage),
            Kit.Label("Count", RectShape.At(0.5f, 0, 0, -22, 200, 46), out amount.amountText,
                Kit.LabelStyle with { Size = 36, Outline = 5, Wraps = false, SmallestSize = 20 }),
            Kit.Label("Name", RectShape.At(0.5f, 1, 0, 38, 196, 34), out name.nameText, Kit.LabelStyle with { Size = 24, Wraps = false, SmallestSize = 14 }),
        };
    }

    /// <summary>
    /// One number gives both place and turn: -250 turns the figure by -30 and 250 by 30, so the two
    /// mirror each other around the middle.
    /// </summary>
    private static Node Glad(string p_Name, float p_X, string p_Model)
    {
        Node node = Kit.Figure(p_Name, RectShape.At(0.5f, 0, p_X, 150, 230, 230), out ModelView model, turn: p_X * 0.12f);
        model.modelName = p_Model;
        model.Play("happy");
        return node;
    }
}
