namespace ROzuredura;

public static partial class Kit
{
    /// <summary>So long a picture is held before it says what it shows.</summary>
    public const float TipSeconds = 0.4f;

    /// <summary>
    /// An asset as a card: its icon on a coloured frame and how many there are. A dragon has a frame of its own, and its stars. Held, it tells
    /// its name. Broader than high, it has room for large sums.
    /// </summary>
    public static Node AssetCard(float size = 104, float? width = null)
    {
        var (item, count) = (new CompGUIAssetItem(), new CompGUIViewAssetCount { useUnit = true });
        var (bg, star) = (new CompGUIViewAssetBg(), new CompGUIViewAssetCharacterStar());
        return new("Asset", RectShape.Of(width ?? size, size))
        {
            new Image { spriteName = "Frame_Legendary" }, item, count, bg, star, JumpMotion(),
            new CompGUIToolTipOpener { delay = TipSeconds },
            new Node("Bg", RectShape.Fill(), active: false) { (bg.assetBgImage = new Image { catchesTouches = false }) },
            (bg.icon = new Node("Icon", RectShape.Of(size * 0.7f, size * 0.7f)) { (item.iconImage = new Image { keepsShape = true, catchesTouches = false }) }),
            Picture("Star", RectShape.Band(1, size * -0.06f, size * 0.18f, size * 0.12f), out star.starImage),
            Label(
                "Count", RectShape.Band(0, 3, 34, size * 0.06f), out count.countText,
                LabelStyle with { Size = 23, AlignX = 1, Wraps = false, SmallestSize = 10 }),
        };
    }

    /// <summary>Cards in the middle, row by row.</summary>
    public static Node AssetCards(string name, float width, out CompGUIAssetGroup group, float size = 104)
    {
        var elements = new CompElementGroup { template = () => AssetCard(size) };
        group = new CompGUIAssetGroup { assetIconGroup = elements };
        return new(name, RectShape.Of(width, size))
        {
            new GridList { cellSize = new(size), spacing = new(14), align = Align.Upper, alignsLastRow = true, fitsContent = true },
            elements, group,
        };
    }
}
