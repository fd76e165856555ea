/*
 * Builds the wares of the shop as node trees: on a shelf, in a basket, as a deed, with the boards
 * and lines that hold them. Each builder makes a Ware, stores in it the images, texts and buttons
 * that views fill, and hands it out. Price and Stock are shared by the builders and add their own
 * changes to the stock states of that Ware. A state is thus put together by several methods, and
 * applying it switches the picture, price and stock line together.
 */
namespace ROzuredura;

/// <summary>What a ware looks like: on a board, in a basket, as a paper with a seal.</summary>
internal static partial class ShopLook
{
    private static readonly TextStyle _amount = Kit.LabelStyle with { Size = 29, Outline = 4, AlignX = 1, Wraps = false, SmallestSize = 16 };
    private static readonly TextStyle _stock = Kit.WhisperStyle with { Size = 17, Italic = false };

    /// <summary>The parts of a ware that its views fill.</summary>
    public sealed class Ware
    {
        /// <summary>
        /// These are null until a builder fills them. Basket and Deed have no amount label, so
        /// amount stays null there, while OnShelf and BuyPanel set it.
        /// </summary>
        public Image picture = null!;
        public Text name = null!, amount = null!, cash = null!, left = null!;
        public CompGUIAssetItem cost = null!;

        /// <summary>One buys it, the other brings what was bought and never arrived.</summary>
        public Button button = null!, fetch = null!;

        /// <summary>Paid at the store, and paid with an asset.</summary>
        public GUIState cashState = new(), assetState = new();

        /// <summary>There is no end to it, there is some, or the player has taken the last one.</summary>
        public GUIState infiniteState = new(), remainedState = new(), soldState = new();

        /// <summary>Whether it waits at the store.</summary>
        public GUIState pendingState = new(), notPendingState = new();

        /// <summary>How many there are, or how often there is one.</summary>
        public GUIState leftState = new(), onceState = new(), weeklyState = new(), monthlyState = new();
    }

    /// <summary>A board with its name above it and room for wares on it.</summary>
    public static Node Shelf(float p_Height, string p_NoteId, out Text o_Name, out Node o_Wares) => new("Shelf", RectShape.Of(700, p_Height))
    {
        Kit.Panel("Plank", RectShape.Band(0, 46, 96, 2), "Wood_Shelf"),
        Sign(RectShape.At(0, 1, 10, 0, 212, 50), out o_Name),
        Kit.Localized("Note", RectShape.Fill(236, 2, 16, p_Height - 46), p_NoteId, Kit.WhisperStyle with { AlignX = 1 }),
        (o_Wares = new Node("Wares", RectShape.Fill(10, 44, 10, 0)) { new HorizontalList { sharesLength = true, fillsAcross = true } }),
    };

    /// <summary>Wares that need a line each, below a name.</summary>
    public static Node Lines(out Text o_Name, out Node o_Wares) => new("Lines", RectShape.Of(700, 60))
    {
        new VerticalList { spacing = 12, fillsAcross = true, fitsContent = true },
        new Node("Head", RectShape.Of(700, 50)) { Sign(RectShape.At(0, 1, 10, 0, 260, 50), out o_Name) },
        (o_Wares = new Node("Wares", RectShape.Of(700, 0)) { new VerticalList { spacing = 18, fillsAcross = true, fitsContent = true } }),
    };

    /// <summary>It stands on the board, its name is on the edge, and its price hangs below.</summary>
    public static Node OnShelf(float p_Size, out Ware o_Ware)
    {
        Ware ware = o_Ware = new();
        Node thing = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 114, p_Size, p_Size), out ware.picture);
        Node cover = Kit.Icon("Cover", RectShape.At(0.5f, 0, 0, 108, p_Size * 0.92f, p_Size * 0.92f), "Cloth_Cover");
        Node amount = Kit.Label("Amount", RectShape.At(0.5f, 0, 0, 122, 140, 36), out ware.amount, _amount);
        // These three replace the states that the Ware was made with, so they must come before
        // Price and Stock, which add to them. Set later, they would drop the entries for the buy
        // button, the sold tag and the stock line.
        ware.infiniteState = new() { { cover, false }, { thing, true }, { amount, true } };
        ware.remainedState = new() { { cover, false }, { thing, true }, { amount, true } };
        // When the last one is taken, the cloth stands in for the picture and its amount.
        ware.soldState = new() { { cover, true }, { thing, false }, { amount, false } };
        return new("Ware", RectShape.Of(160, 280))
        {
            Kit.Glow("Light", RectShape.At(0.5f, 0, 0, 80, p_Size * 1.6f, p_Size * 1.5f), 0xFFC880, 0.42f),
            thing, cover,
            amount,
            Kit.Label("Name", RectShape.At(0.5f, 0, 0, 84, 158, 34), out ware.name, Kit.SignStyle with { Size = 19 }),
            Price(RectShape.At(0.5f, 0, 0, 20, 132, 58), ware), Stock(RectShape.At(0.5f, 0, 0, 0, 150, 22), ware, _stock),
        };
    }

    /// <summary>A basket on a blanket, with all that is in it.</summary>
    public static Node Basket(string p_Blanket, out Ware o_Ware, out Text o_Desc, out CompGUIAssetGroup o_Contents)
    {
        // The picture is 318 × 1.02 = 324.36 wide, a little taller than the basket itself. The
        // texts start a few units after that, and their lower margins are counted from the height:
        // the name gets 318 - 18 - 256 = 44.
        const float height = 318, size = height * 1.02f;
        Ware ware = o_Ware = new();
        var contents = new CompElementGroup { template = static () => Kit.AssetCard(88) };
        o_Contents = new CompGUIAssetGroup { assetIconGroup = contents };
        return new("Basket", RectShape.Of(692, height))
        {
            Kit.Panel("Blanket", RectShape.Fill(), p_Blanket),
            Kit.Glow("Light", RectShape.At(0, 0.5f, -40, 20, 380, 380), 0xFFE9B0, 0.5f),
            Kit.Standing("Picture", RectShape.At(0, 0, 2, 18, size, size), out ware.picture),
            Kit.Label("Name", RectShape.Fill(size + 4, 18, 22, height - 62), out ware.name, Kit.TitleStyle with { Size = 34, AlignX = 0 }),
            Kit.Label(
                "Desc", RectShape.Fill(size + 6, 62, 24, height - 116), out o_Desc,
                Kit.BodyStyle with { Size = 20, AlignX = 0, AlignY = 1, LineHeight = 1.12f, SmallestSize = 14 }),
            new Node("Contents", RectShape.At(0, 0, size + 4, 106, 300, 90)) { new HorizontalList { spacing = 9 }, contents, o_Contents },
            Stock(RectShape.At(1, 0, -222, 42, 130, 34), ware, Kit.BodyStyle with { Size = 20, AlignX = 1 }),
            Price(RectShape.At(1, 0, -22, 22, 190, 74), ware, 32),
        };
    }

    /// <summary>A paper with a seal: a promise that lasts.</summary>
    public static Node Deed(string p_Paper, out Ware o_Ware, out Text o_Desc, out Text o_Bold, out Node o_Days)
    {
        // The picture is 226 - 46 = 180 wide, and the texts start at 180 + 44 = 224, to the right
        // of it. The bold line keeps 226 free on its right, because the price takes 176 plus its
        // distance of 38 from the edge, 214 in all.
        const float height = 226, size = height - 46;
        Ware ware = o_Ware = new();
        return new("Deed", RectShape.Of(680, height))
        {
            Kit.Panel("Paper", RectShape.Fill(), p_Paper),
            Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 14, 40, 46), "Pin"),
            Kit.Standing("Picture", RectShape.At(0, 0.5f, 32, 0, size, size), out ware.picture),
            Kit.Label("Name", RectShape.Fill(size + 44, 28, 34, height - 68), out ware.name,
                Kit.BodyStyle with { Size = 32, AlignX = 0, Wraps = false, SmallestSize = 20 }),
            Kit.Label("Desc", RectShape.Fill(size + 44, 68, 38, 90), out o_Desc,
                Kit.BodyStyle with { Size = 20, AlignX = 0, AlignY = 1, LineHeight = 1.15f, SmallestSize = 13 }),
            Kit.Label("Bold", RectShape.Fill(size + 44, height - 92, 226, 28), out o_Bold,
                Kit.BodyStyle with { Size = 19, AlignX = 0, Color = Color.Of(0xB0402C), SmallestSize = 13, LineHeight = 1.1f }),
            Stock(RectShape.At(1, 0, -38, 92, 176, 24), ware, Kit.BodyStyle with { Size = 17, SmallestSize = 12 }),
            Price(RectShape.At(1, 0, -38, 28, 176, 64), ware, 30),
            (o_Days = Kit.Panel("Days", RectShape.At(0, 1, 14, 10, 170, 44), "Paper_Tag")),
        };
    }

    /// <summary>The store's price, or an asset and how much of it. What has left the store and never arrived is fetched here.</summary>
    public static Node Price(RectShape p_Rect, Ware p_Ware, float p_Size = 25)
    {
        TextStyle words = Kit.LabelStyle with { Size = p_Size, Wraps = false, SmallestSize = 14 };
        Node cash = Kit.Label("Cash", RectShape.Fill(8, 2, 8, 11), out p_Ware.cash, words);
        var face = new Image { spriteName = "Button_Green" };
        Node buy = new("Buy", RectShape.Fill()) { face, (p_Ware.button = new Button()), Kit.GuideTarget("BuyShopItem") };
        Node cost = Kit.Cost(out p_Ware.cost, buy);
        Node line = new("Cost", RectShape.Fill(6, 4, 6, 13)) { new HorizontalList { align = Align.Center }, cost };
        // The cost grows with the size of the words: 25 leaves it as it is, 30 on a deed gives
        // 1.2, and 38 on the buy panel gives 1.52.
        cost.LocalScale = new(p_Size / 25);
        buy.With(cash, line);
        Node sold = Kit.Panel("Sold", RectShape.Fill(-5, 2, -5, 2), "Paper_Tag").With(
            Kit.Localized("Words", RectShape.Fill(30, 4, 8, 8), Str_UI_Shop_Sold, Kit.BodyStyle with { Size = 17, LineHeight = 1, SmallestSize = 11 }));
        Node fetch = Kit.WordButton("Fetch", RectShape.Fill(), Str_UI_Shop_Fetch, p_Ware.fetch = new Button(), ButtonLook.Gold, p_Size);
        // The buy button, the sold tag and the fetch button share one place, so the last two start
        // hidden until a state shows them.
        sold.SetActive(false);
        fetch.SetActive(false);
        // The two ways to pay swap the label and the cost line inside the same button. They are
        // replaced here and not added to, so entries made before this call would be lost.
        p_Ware.cashState = new() { { cash, true }, { line, false }, { face, "Button_Green" } };
        p_Ware.assetState = new() { { cash, false }, { line, true } };
        // Endless and remaining wares can both be bought, so both show the button and hide the
        // tag; sold does the opposite. Entries are added because the states may already hold those
        // of OnShelf.
        foreach (GUIState there in (ReadOnlySpan<GUIState>)[p_Ware.infiniteState, p_Ware.remainedState])
        {
            there.Add(buy, true);
            there.Add(sold, false);
        }
        p_Ware.soldState.Add(buy, false);
        p_Ware.soldState.Add(sold, true);
        // Only the fetch button is switched here. Whether the buy button or the sold tag is active
        // beside it remains a matter of the stock states.
        p_Ware.pendingState = new() { { fetch, true } };
        p_Ware.notPendingState = new() { { fetch, false } };
        return new("Price", p_Rect) { buy, sold, fetch };
    }

    private static Node Stock(RectShape p_Rect, Ware p_Ware, TextStyle p_Style)
    {
        Node left = Kit.Label("Left", RectShape.Fill(), out p_Ware.left, p_Style);
        Node once = Word(Str_UI_Shop_Once), weekly = Word(Str_UI_Shop_Weekly), monthly = Word(Str_UI_Shop_Monthly);
        // The number and the three words fill the same rectangle, so each state is made from the
        // whole array and picks one of them.
        Node[] words = [left, once, weekly, monthly];
        (p_Ware.leftState, p_Ware.onceState) = (Kit.Only(words, left), Kit.Only(words, once));
        (p_Ware.weeklyState, p_Ware.monthlyState) = (Kit.Only(words, weekly), Kit.Only(words, monthly));
        // Applied at once, so that the four do not lie on top of each other before a view has
        // chosen.
        p_Ware.leftState.Apply();
        Node stock = new Node("Stock", p_Rect).With(words);
        // The whole line is shown only while some remain; an endless or sold ware hides it,
        // whichever word was picked inside.
        p_Ware.remainedState.Add(stock, true);
        p_Ware.soldState.Add(stock, false);
        p_Ware.infiniteState.Add(stock, false);
        return stock;

        Node Word(string p_StrId) => Kit.Localized("Often", RectShape.Fill(), p_StrId, p_Style);
    }

    private static Node Sign(RectShape p_Rect, out Text o_Name) =>
        Kit.Panel("Sign", p_Rect, "Wood_Sign").With(Kit.Label("Words", RectShape.Fill(14, 2, 14, 8), out o_Name, Kit.SignStyle));
}
