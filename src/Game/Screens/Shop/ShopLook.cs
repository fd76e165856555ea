/*
 * Builds the shop's nodes: the keeper's front, the shelf, and wares in three shapes, OnShelf,
 * Basket and Deed. Each of the three makes a Ware, stores in it the parts that a view fills, and
 * calls Price for the button, the cost and the entries of cashState and assetState. A state lists
 * which nodes are on or off, so a view applies one state and doesn't switch nodes itself. Of the
 * three, OnShelf alone has a sold-out look and fills soldState.
 */
namespace ROzuredura;

/// <summary>The shop's furniture: a counter with somebody behind it, shelves, blankets for baskets, papers with seals.</summary>
internal static partial class ShopLook
{
    /// <summary>Where the counter ends and the wares begin, from the upper edge.</summary>
    public const float CounterBottom = 474;

    private static readonly TextStyle _amount = Kit.LabelStyle with { Size = 29, Outline = 4, AlignX = 1, Wraps = false, SmallestSize = 16 };

    /// <summary>The parts of a ware that its views fill.</summary>
    public sealed class Ware
    {
        public Image picture = null!;
        /// <summary>
        /// Null until a builder sets them, and not every builder sets all. OnShelf sets the four
        /// texts, Basket leaves out amount and back, and Deed leaves out amount, stock and back. A
        /// view must know which shape it fills.
        /// </summary>
        public Text name = null!, amount = null!, stock = null!, back = null!;
        public CompGUIAssetItem cost = null!;
        /// <summary>
        /// Price sets this and cost, so both are null until it has run for the ware.
        /// </summary>
        public Button button = null!;

        /// <summary>Paid with money, paid with an asset, and sold out until it comes back.</summary>
        public GUIState cashState = new(), assetState = new(), soldState = new();
    }

    /// <summary>
    /// The keeper reaches from 132 to 462 below the upper edge, and the counter, listed after him,
    /// is set at -378, so his lower part shares its place. CounterBottom isn't computed from these
    /// numbers: whoever moves the counter must change it too.
    /// </summary>
    public static Node Front(out ModelView keeper, out Text greeting) => new("Front", RectShape.Fill())
    {
        new Node("Keeper", RectShape.At(0.5f, 1, -96, -132, 330, 330)) { (keeper = new ModelView { turn = 14, fill = 0.66f, hasShadow = false }) },
        Kit.Endless("Counter", -378, 100, "Wood_Counter"),
        Kit.Icon("Cat", RectShape.At(0.5f, 1, 278, -290, 124, 124), "Cat"),
        Kit.Speech("Greeting", RectShape.At(0.5f, 1, 168, -176, 292, 104), out greeting),
    };

    /// <summary>A board with its name above it and room for wares on it.</summary>
    public static Node Shelf(string p_Name, float p_Height, out Text o_Name, out Text o_Note, out Node o_Wares) =>
        new(p_Name, RectShape.Of(700, p_Height))
    {
        Kit.Panel("Plank", RectShape.Band(0, 46, 96, 2), "Wood_Shelf"),
        Kit.Panel("Sign", RectShape.At(0, 1, 10, 0, 212, 50), "Wood_Sign").With(
            Kit.Label("Words", RectShape.Fill(14, 2, 14, 8), out o_Name, Kit.SignStyle)),
        Kit.Label("Note", RectShape.Fill(236, 2, 16, p_Height - 46), out o_Note, Kit.WhisperStyle with { AlignX = 1 }),
        (o_Wares = new Node("Wares", RectShape.Fill(10, 44, 10, 0)) { new HorizontalList { sharesLength = true, fillsAcross = true } }),
    };

    /// <summary>It stands on the board, its name is on the edge, and its price hangs below.</summary>
    public static Node OnShelf(float p_Size, out Ware o_Ware)
    {
        Ware ware = o_Ware = new();
        Node thing = Kit.Standing("Picture", RectShape.At(0.5f, 0, 0, 114, p_Size, p_Size), out ware.picture);
        // The cover is 0.92 of the picture and stands 6 units lower: for a size of 150 it is 138
        // wide, at 108 instead of 114.
        Node cover = Kit.Icon("Cover", RectShape.At(0.5f, 0, 0, 108, p_Size * 0.92f, p_Size * 0.92f), "Cloth_Cover");
        Node stock = Kit.Label("Stock", RectShape.At(0.5f, 0, 0, 0, 140, 22), out ware.stock, Kit.WhisperStyle with { Size = 17, Italic = false });
        // Price and tag have the same place at the bottom, so the states must never show both.
        Node price = Price(RectShape.At(0.5f, 0, 0, 20, 132, 58), ware), back = Back(RectShape.At(0.5f, 0, 0, 20, 142, 54), ware);
        // This puts a new state in place of the empty one, so entries added to soldState earlier
        // would be lost. Price and Back add only to the other two.
        ware.soldState = new() { { cover, true }, { thing, false }, { back, true }, { price, false }, { stock, false } };
        // The cover belongs to the sold-out look and, unlike the tag, isn't created inactive here,
        // so both states of a ware on sale have to turn it off.
        ware.cashState.Add(cover, false);
        ware.assetState.Add(cover, false);
        // Counted from the lower edge, the price takes 20 to 78, the name 84 to 118, and the
        // picture starts at 114. With a height of 280, a p_Size above 166 reaches over the top.
        return new("Ware", RectShape.Of(160, 280))
        {
            Kit.Glow("Light", RectShape.At(0.5f, 0, 0, 80, p_Size * 1.6f, p_Size * 1.5f), 0xFFC880, 0.42f),
            thing, cover,
            Kit.Label("Amount", RectShape.At(0.5f, 0, 0, 122, 140, 36), out ware.amount, _amount),
            Kit.Label("Name", RectShape.At(0.5f, 0, 0, 84, 158, 34), out ware.name, Kit.SignStyle with { Size = 19 }),
            price, back, stock,
        };
    }

    /// <summary>A basket on a blanket, with all that is in it.</summary>
    public static Node Basket(string p_Name, float p_Height, string p_Blanket, out Ware o_Ware, out Text o_Desc, out CompGUIAssetGroup o_Contents)
    {
        Ware ware = o_Ware = new();
        // The texts start just right of the picture, so their left inset comes from its size: a
        // height of 250 gives a picture of 255 and a name that starts at 259. The name's bottom
        // inset, p_Height - 62, keeps it 62 - 18 = 44 high at any height.
        float size = p_Height * 1.02f;
        // The button's left side is 22 + 190 = 212 from the right edge. The stock label ends at
        // 226, so a wider button needs that offset changed too.
        Node price = Price(RectShape.At(1, 0, -22, 22, 190, 74), ware, 32);
        // This group holds the template for the cards, and o_Contents reaches it through
        // assetIconGroup. Both have to be added to the "Contents" node below.
        var contents = new CompElementGroup { template = static () => Kit.AssetCard(88) };
        o_Contents = new CompGUIAssetGroup { assetIconGroup = contents };
        return new(p_Name, RectShape.Of(692, p_Height))
        {
            Kit.Panel("Blanket", RectShape.Fill(), p_Blanket),
            Kit.Glow("Light", RectShape.At(0, 0.5f, -40, 20, 380, 380), 0xFFE9B0, 0.5f),
            Kit.Standing("Picture", RectShape.At(0, 0, 2, 18, size, size), out ware.picture),
            Kit.Label("Name", RectShape.Fill(size + 4, 18, 22, p_Height - 62), out ware.name, Kit.TitleStyle with { Size = 34, AlignX = 0 }),
            Kit.Label(
                "Desc", RectShape.Fill(size + 6, 62, 24, p_Height - 116), out o_Desc,
                Kit.BodyStyle with { Size = 20, AlignX = 0, AlignY = 1, LineHeight = 1.12f, SmallestSize = 14 }),
            new Node("Contents", RectShape.At(0, 0, size + 4, 106, 300, 90)) { new HorizontalList { spacing = 9 }, contents, o_Contents },
            Kit.Label("Stock", RectShape.At(1, 0, -226, 42, 110, 34), out ware.stock, Kit.BodyStyle with { Size = 20, AlignX = 1 }), price,
        };
    }

    /// <summary>A paper with a seal: a promise that lasts.</summary>
    public static Node Deed(string p_Name, float p_Height, string p_Paper, out Ware o_Ware, out Text o_Desc, out Text o_Bold)
    {
        Ware ware = o_Ware = new();
        // Leaves 23 units above and below the centred picture: a height of 180 gives 134. The
        // picture ends at size + 32, and the texts start 12 units after it.
        float size = p_Height - 46;
        // The bold text stands beside the price. Its right inset of 226 clears the button, whose
        // left side is 38 + 176 = 214 from the edge.
        return new(p_Name, RectShape.Of(680, p_Height))
        {
            Kit.Panel("Paper", RectShape.Fill(), p_Paper),
            Kit.Icon("Pin", RectShape.At(0.5f, 1, 0, 14, 40, 46), "Pin"),
            Kit.Standing("Picture", RectShape.At(0, 0.5f, 32, 0, size, size), out ware.picture),
            Kit.Label("Name", RectShape.Fill(size + 44, 28, 34, p_Height - 68), out ware.name,
                Kit.BodyStyle with { Size = 32, AlignX = 0, Wraps = false, SmallestSize = 20 }),
            Kit.Label("Desc", RectShape.Fill(size + 44, 68, 38, 88), out o_Desc,
                Kit.BodyStyle with { Size = 20, AlignX = 0, AlignY = 1, LineHeight = 1.15f, SmallestSize = 13 }),
            Kit.Label("Bold", RectShape.Fill(size + 44, p_Height - 92, 226, 30), out o_Bold,
                Kit.BodyStyle with { Size = 19, AlignX = 0, Color = Color.Of(0xB0402C), SmallestSize = 13, LineHeight = 1.1f }),
            Price(RectShape.At(1, 0, -38, 28, 176, 64), ware, 30),
        };
    }

    /// <summary>"Free" for what other shops take money for, or an asset and how much of it.</summary>
    public static Node Price(RectShape p_Rect, Ware p_Ware, float p_Size = 25)
    {
        // Lies on the same button as the cost line. The cash state shows this word and the asset
        // state shows the line.
        Node free = Kit.Localized("Free", RectShape.Fill(8, 2, 8, 11), Str_UI_Shop_Free,
            Kit.LabelStyle with { Size = p_Size, Wraps = false, SmallestSize = 14 });
        Node cost = Kit.Cost(out p_Ware.cost), line = new Node(
            "Cost", RectShape.Fill(6, 4, 6, 13)) { new HorizontalList { align = Align.Center }, cost };
        // The cost is scaled as a whole where the word gets a font size: 25 keeps it as it is, and
        // 38 makes it 1.52 times as large.
        cost.LocalScale = new(p_Size / 25);
        var node = new Node("Price", p_Rect) { new Image { spriteName = "Button_Green" }, (p_Ware.button = new Button()), free, line };
        // Entries are added to the ware's states, not assigned, so those of Back and OnShelf stay.
        // Call this once per ware: a second call would replace button and cost and add a second
        // pair of entries.
        p_Ware.cashState.Add(free, true);
        p_Ware.cashState.Add(line, false);
        p_Ware.assetState.Add(free, false);
        p_Ware.assetState.Add(line, true);
        return node;
    }

    private static Node Back(RectShape p_Rect, Ware p_Ware)
    {
        // Starts inactive and lets touches through. The two states below keep it off; turning it
        // on is left to the soldState that the caller builds.
        Node node = new Node("Back", p_Rect, active: false)
        {
            new Image { spriteName = "Paper_Tag", catchesTouches = false },
            Kit.Label("Words", RectShape.Fill(30, 4, 8, 8), out p_Ware.back, Kit.BodyStyle with { Size = 17, LineHeight = 1, SmallestSize = 11 }),
        };
        p_Ware.cashState.Add(node, false);
        p_Ware.assetState.Add(node, false);
        return node;
    }
}
