/*
 * Builds the window: the stall with its seller, the grid for the offers and the pop that asks
 * before buying. Template calls Stall first, because Confirm needs the seller node to hide it, and
 * creates the window last, because it requires the finished nodes. Only then are the handlers and
 * offer templates added, as they capture the window. The grid stays empty here; the window fills
 * it from itemTemplateDic.
 */
namespace ROzuredura;

public sealed partial class CompGUIWindow_SecretMarket
{
    /// <summary>
    /// Used for the figure on the stall and for the one in the pop, so both are the same dragon.
    /// </summary>
    private const string Seller = "dragon_neutral_legendary_lantern_2";

    /// <summary>A stall at night. Whoever sells there has nothing to hide, he says.</summary>
    [Template("GUI/Prefab/GUIWindow_SecretMarket_Prefab")]
    private static Node Template()
    {
        // Three cells of 216 and two gaps of 12 make the width of 672; two rows of 268 with a gap
        // of 16 take 552 of the 556, so six offers fit.
        var offers = new Node("Offers", RectShape.At(0.5f, 1, 0, -612, 672, 556))
        {
            new GridList { cellSize = new(216, 268), spacing = new(12, 16), columns = 3 },
        };
        Node stall = Stall(out Node seller, out Text closing);
        Node confirm = Confirm(seller, out CompGUIViewSecretMarketItem view, out Button buy);
        var window = new CompGUIWindow_SecretMarket
        {
            hudOptionData = new(false, AssetId.Asset_Gem, AssetId.Asset_CrackCoin), content = offers, tipText = closing, popConfirm = confirm,
        };
        // The keys are matched against the templateId of an offer's row, and an offer with another
        // id is left out. Each call builds a new node, so offers share no parts.
        window.itemTemplateDic = new() { ["Normal"] = () => Offer(window, isRare: false), ["Rare"] = () => Offer(window, isRare: true) };
        // Bound here because Confirm does not know the window. The view is the pop's own, which
        // holds the offer that was clicked last.
        buy.onClick.Add(() => window.OnBuyButtonClickedInPopup(view));
        return new("SecretMarket", RectShape.Fill())
        {
            window,
            Kit.Room("Room_Market", 0x120B28, 0, stall, offers, Kit.Motes(RectShape.Of(10, 10), new(700, 1000), 0xFFC86A, 4)),
            confirm,
        };
    }

    private static Node Stall(out Node o_Seller, out Text o_Closing)
    {
        Node figure = Kit.Figure("Figure", RectShape.At(0.5f, 1, -130, -300, 300, 300), out ModelView model, 0.64f, 18);
        Node greeting = Kit.Speech("Greeting", RectShape.At(0.5f, 1, 142, -398, 290, 96), out Text words);
        (model.modelName, model.hasShadow) = (Seller, false);
        words.Node.Add(new JGuiLocalization { strId = Str_UI_SecretMarket_Greeting });
        // Later children lie over earlier ones: the seller comes after the back wall and posts,
        // but before awning and counter, and so stands behind those two.
        return new("Stall", RectShape.Fill())
        {
            Kit.Glow("Moonlight", RectShape.At(0.5f, 1, 150, 10, 300, 300), 0xB8A8FF, 0.5f),
            Kit.Icon("Moon", RectShape.At(0.5f, 1, 150, -84, 84, 84), "Moon"),
            new Node("Back", RectShape.At(0.5f, 1, 0, -320, 650, 230)) { new Image { color = Color.Of(0x2C1848), catchesTouches = false } },
            Kit.Glow("Lamp", RectShape.At(0.5f, 1, -90, -220, 760, 420), 0xFF8A3C, 0.75f),
            Kit.Panel("LeftPost", RectShape.At(0.5f, 1, -330, -300, 26, 980), "Wood_ShelfNight"),
            Kit.Panel("RightPost", RectShape.At(0.5f, 1, 330, -300, 26, 980), "Wood_ShelfNight"),
            (o_Seller = new Node("Seller", RectShape.Fill()) { figure, greeting }),
            Kit.Panel("Awning", RectShape.At(0.5f, 1, 0, -236, 712, 130), "Awning_Night"),
            Kit.Endless("Counter", -520, 100, "Wood_CounterNight"),
            Kit.Panel("Sign", RectShape.At(0.5f, 0, 0, 26, 440, 66), "Wood_Sign").With(
                Kit.Icon("Clock", RectShape.At(0, 0.5f, 24, 5, 42, 42), "icon/stopwatch/Silver"),
                Kit.Label("Closing", RectShape.Fill(66, 2, 22, 10), out o_Closing, Kit.SignStyle with { Size = 25 })),
        };
    }

    /// <summary>The seller leans over his ware; he cannot stand behind the counter too.</summary>
    private static Node Confirm(Node p_Seller, out CompGUIViewSecretMarketItem o_View, out Button o_Buy)
    {
        Node panel = ShopLook.BuyPanel("Room_Market", "Wood_ShelfNight", out ShopLook.Ware ware, out Text bargain, out CompGUIAssetGroup contents,
            out ModelView seller, out Button close);
        seller.modelName = Seller;
        bargain.Node.Add(new JGuiLocalization { strId = Str_UI_SecretMarket_Bargain });
        (bargain.Node.Rect!.SizeDelta, bargain.fontSize) = (new(540, 170), 30);
        // An offer here is a single asset, so the list of contents is switched off and the panel
        // takes its look for one asset.
        contents.Node.SetActive(false);
        ware.assetState.Apply();
        o_Buy = ware.button;
        // The whole panel stands for the goods, since the views for name and amount are added to
        // it below. No animator is given, so the pop ignores the states of an offer.
        o_View = new CompGUIViewSecretMarketItem { imageArray = [ware.picture], costAssetGo = ware.cost.Node, sellAssetGo = panel };
        Node confirm = new Node("Confirm", RectShape.Fill(), active: false)
        {
            new CompGUIPop(), new CompHideOthers { others = [p_Seller] }, o_View, Kit.Cover(out _, 0.8f),
            panel.With(new CompGUIViewAssetName { nameText = ware.name }, new CompGUIViewAssetCount { countText = ware.amount }),
        };
        // Closing only hides the pop. Its old data stays until the next click on an offer replaces
        // it.
        close.onClick.Add(() => confirm.SetActive(false));
        return confirm;
    }
}
