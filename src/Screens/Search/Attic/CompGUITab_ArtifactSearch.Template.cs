/*
 * Builds the node tree of the attic and wires it to its tab. Create makes the table, the buttons
 * and both popups first, because the tab requires them, and then places the tab in the root node.
 * Clicks on a card travel through a deliver, which holds the card's offer, to the tab's handlers.
 * Confirm and Info each wrap a card from Shown and give their popup component back through an out
 * parameter.
 */
namespace ROzuredura;

public sealed partial class CompGUITab_ArtifactSearch
{
    /// <summary>
    /// Brings a card of Keepsake.Width to the width of 592 that Shown reserves for it.
    /// </summary>
    private const float CardScale = 592 / Keepsake.Width;

    public static Node Create()
    {
        // The lambdas below capture this variable before the tab exists. They read it when a click
        // comes, so it has to be assigned before the first one.
        CompGUITab_ArtifactSearch tab = null!;
        var finds = new CompElementGroup { template = () => Find(deliver => tab.OnPurchaseButtonClicked(deliver), deliver => tab.OnSellItemButtonClicked(deliver)) };
        // Two columns of 330 with 16 between them take 676 of the 680 width; two rows with 18
        // between them take 678 of the 690 height, which leaves room for four finds.
        Node table = new("Finds", RectShape.At(0.5f, 1, 0, -332, 680, 690))
        {
            new GridList { cellSize = new(330, 330), spacing = new(16, 18), columns = 2 }, finds,
        };
        Node all = Kit.CostButton(
            "Lot", RectShape.At(1, 1, -16, -196, 230, 82), new Button { onClick = { () => tab.OnPurchaseAllButtonClicked() } }, Str_UI_Search_All,
            out CompGUIAssetGroup price, ButtonLook.Gold);
        Node discount = Kit.Label("Off", RectShape.At(1, 1, -16, -284, 230, 28), out Text off, Kit.WhisperStyle with { Size = 17 });
        Node onward = SearchLook.Onward(
            Str_UI_Search_Rummage, "icon/magnifying-glass/Sky", "SearchArtifact", new Button { onClick = { () => tab.OnResearchButtonClicked() } }, out Node ticket);
        (Node odds, Node chances) = ChanceLook.Create(
            RectShape.At(0, 1, 16, -98, 66, 60),
            (Str_UI_Chance_Sale, ChanceLook.Artifacts("Box_Artifact", 1, 2, 3, 4, 5, 6)),
            (Str_UI_Chance_Free, ChanceLook.Artifacts("Box_Artifact_Free", 1, 2, 3, 4)));
        Node confirm = Confirm(out CompGUIPop_ArtifactPurchaseConfirm popConfirm), info = Info(out CompGUIPop_ArtifactInfo popInfo);
        tab = new()
        {
            hudOptionData = new(true, AssetId.Asset_Gem), searchTicket = ticket, sellItemGroup = finds, purchaseAllAssetGroup = price,
            purchaseAllSaleMessageText = off, popConfirmPurchase = popConfirm, popArtifactInfo = popInfo,
        };
        return new("Attic", RectShape.Fill(), active: false)
        {
            tab,
            Kit.Room("Room_Attic", 0x321E3A, Kit.HudBottom, Kit.Motes(RectShape.At(0.5f, 0.5f, 30, 60, 10, 10), new(360, 900), 0xFFE9B0, 6),
                table, all, discount, onward, odds),
            confirm, info, chances,
        };
    }

    /// <summary>Something on a cushion: for nothing, for sale, or taken.</summary>
    private static Node Find(Action<CompGUIDeliver> p_Buy, Action<CompGUIDeliver> p_Look)
    {
        // One deliver per card serves both ways of buying and the closer look, so a click leads to
        // the offer set on this very card.
        var (deliver, star, view) = (new CompGUIDeliver(), new CompGUIViewArtifactStar(), new CompGUIViewArtifactSellItem());
        Image light = new() { spriteName = "Glow", glows = true, catchesTouches = false };
        Node free = Kit.WordButton("Free", RectShape.Fill(), Str_UI_Shop_Free, () => p_Buy(deliver), size: 28);
        var prices = new CompElementGroup { template = static () => Kit.Cost(out _) };
        view.costAssetGroup = new CompGUIAssetGroup { assetIconGroup = prices };
        Node cost = new("Cost", RectShape.Fill())
        {
            new Image { spriteName = "Button_Blue" }, new Button { onClick = { () => p_Buy(deliver) } },
            new Node("Line", RectShape.Fill(8, 4, 8, 13)) { new HorizontalList { align = Align.Center }, prices, view.costAssetGroup },
        };
        Node buy = new("Buy", RectShape.At(0.5f, 0, 0, 4, 170, 66)) { free, cost }, taken = Kit.Sign("Taken", RectShape.At(0.5f, 0, 0, 8, 160, 56), Str_UI_Search_Taken, 25);
        Node thing = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 146, 154, 154), out view.iconImage);
        Node shine = new("Light", RectShape.At(0.5f, 0, 0, 80, 360, 350)) { light };
        // Kit.Only takes the parts it governs and then those that stay visible. A taken find loses
        // its picture, light and button, but its cushion, name and star are not in the list and
        // remain.
        Node[] parts = [buy, taken, thing, shine];
        (view.buyable, view.unbuyable) = (Kit.Only(parts, buy, thing, shine), Kit.Only(parts, taken));
        (view.freeState, view.nonFreeState) = (Kit.Only([free, cost], free), Kit.Only([free, cost], cost));
        // The glow gets stronger with the stars: 0.35 for the normal state, 0.8 for star4State and
        // 1 for star5State.
        view.starNormalState = new() { { light, Color.Of(0xFFC870, 0.35f) } };
        view.star4State = new() { { light, Color.Of(0xC890FF, 0.8f) } };
        view.star5State = new() { { light, Color.Of(0xFFC24C, 1) } };
        return new("Find", RectShape.Of(330, 330))
        {
            deliver, star, view, Kit.JumpMotion(), new Button { onClick = { () => p_Look(deliver) } }, shine,
            Kit.Icon("Cushion", RectShape.At(0.5f, 0, 0, 98, 236, 110), "Cushion_Broad"), thing,
            Kit.Label("Name", RectShape.At(0.5f, 0, 0, 72, 290, 30), out view.nameText, Kit.SignStyle with { Size = 21, SmallestSize = 13 }),
            Kit.Picture("Star", RectShape.At(0.5f, 1, 0, -2, 170, 28), out star.starImage), buy, taken,
        };
    }

    private static Node Confirm(out CompGUIPop_ArtifactPurchaseConfirm o_Pop)
    {
        Button buy = new(), take = new(), close = new();
        Node paid = Kit.CostButton("Buy", RectShape.Of(250, 88), buy, Str_UI_Search_TakeHome, out CompGUIAssetGroup price);
        Node free = Kit.WordButton("Take", RectShape.Of(250, 88), Str_UI_Search_TakeHome, take, size: 27);
        // Shown returns a wrapper, and the artifact's views sit on the Keepsake card inside it, so
        // Children[0] is what the popup gets.
        Node card = Shown();
        // An out parameter can't be captured by a lambda, so the local pop holds the same
        // component for the click below.
        CompGUIPop_ArtifactPurchaseConfirm pop = o_Pop = new()
        {
            currentArtifactInfo = card.Children[0], priceAssetGroup = price, purchaseButton = buy, closeButton = close,
            freePriceState = Kit.Only([free, paid], free), nonFreePriceState = Kit.Only([free, paid], paid),
        };
        // The popup's WhenCreated wires just purchaseButton and closeButton. The free button is
        // wired here to the same handler, so a free find is bought like a paid one.
        take.onClick.Add(() => pop.OnPurchaseButtonClicked());
        return Kit.Pop("PurchaseConfirm", Str_UI_Search_TakeHome, card, new Node("Buttons", RectShape.Of(0, 92))
        {
            new HorizontalList { spacing = 22, align = Align.Center },
            Kit.WordButton("Close", RectShape.Of(230, 88), Str_Word_Cancel, close, ButtonLook.Blue, 28), free, paid,
        }).With(pop);
    }

    private static Node Info(out CompGUIPop_ArtifactInfo o_Pop)
    {
        Button close = new();
        Node card = Shown();
        o_Pop = new() { currentArtifactInfoViewArray = [card.Children[0]], closeButton = close };
        return Kit.Pop("ArtifactInfo", Str_UI_Search_Closer, card, new Node("Buttons", RectShape.Of(0, 92))
        {
            new HorizontalList { align = Align.Center }, Kit.WordButton("Close", RectShape.Of(250, 88), Str_Word_Confirm, close, size: 28),
        }).With(o_Pop);
    }

    /// <summary>The artifact as it would stand in the cabinet, with the copies that are there already.</summary>
    private static Node Shown()
    {
        // The count view sits on the card itself, so an artifact set on the card reaches it and
        // fills the text in the row.
        var count = new CompGUIViewArtifactCount();
        Node card = Keepsake.Create(
            RectShape.Of(Keepsake.Width, Keepsake.Height),
            new Node("Own", RectShape.Fill(24, 236, 24, 30))
            {
                new HorizontalList { spacing = 10 },
                new Node("Words", RectShape.Of(0, 44)) { new Text { style = Kit.BodyStyle with { Size = 21, Wraps = false }, fitsWidth = true },
                    new JGuiLocalization { strId = Str_UI_Search_OnShelf } },
                new Node("Count", RectShape.Of(0, 44)) { (count.countText = new Text { style = Kit.BodyStyle with { Size = 25, Wraps = false }, fitsWidth = true }) },
            }).With(count);
        // The scale applies to the card alone. The wrapper states the scaled height, so the
        // popup's layout leaves as much room as the card takes on the screen.
        card.LocalScale = new(CardScale);
        return new("Shown", RectShape.Of(592, Keepsake.Height * CardScale)) { card };
    }
}
