namespace ROzuredura;

public static partial class Kit
{
    /// <summary>What a price is written in while the player has less.</summary>
    public static readonly Color TooDear = Color.Of(0xFF8A78);

    /// <summary>A button that says what it costs, in red while the player has less.</summary>
    public static Node CostButton(
        string name, RectShape rect, Button button, string captionId, out CompGUIAssetGroup cost,
        ButtonLook look = ButtonLook.Green)
    {
        Node whole = CostButton(name, rect, button, captionId, out Node prices, look);
        cost = new CompGUIAssetGroup { assetIconGroup = new CompElementGroup { template = () => Cost(out _) } };
        prices.With(cost.assetIconGroup, cost);
        return whole;
    }

    /// <summary>The same with a row that its prices are still to be put into.</summary>
    public static Node CostButton(
        string name, RectShape rect, Button button, string captionId, out Node prices,
        ButtonLook look = ButtonLook.Green) => new(name, rect)
    {
        new Image { spriteName = $"Button_{look}" }, button,
        Localized(
            "Caption", RectShape.Fill(10, 6, 10, rect.SizeDelta.Y * 0.5f), captionId,
            LabelStyle with { Size = 23, Wraps = false, SmallestSize = 14 }),
        (prices = new Node("Prices", RectShape.Fill(6, rect.SizeDelta.Y * 0.42f, 6, 13)) { new HorizontalList { spacing = 8, align = Align.Center, shrinks = true } }),
    };

    /// <summary>One price: an icon and how many. The green button that it is the only price of turns grey while it is too dear.</summary>
    public static Node Cost(out CompGUIAssetItem price, Node? button = null)
    {
        Text count = new() { style = LabelStyle with { Size = 23, Wraps = false }, fitsWidth = true };
        price = new CompGUIAssetItem
        {
            refreshOnCountChanged = true, countText = count,
            notEnoughStateGroup = new() { items = { ["Enough"] = new() { { count, Color.White } }, ["NotEnough"] = new() { { count, TooDear } } } },
        };
        if (button?.Get<Image>() is { } face)
        {
            price.notEnoughStateGroup.items["Enough"].Add(face, "Button_Green");
            price.notEnoughStateGroup.items["NotEnough"].Add(face, "Button_Grey");
        }
        return new("Price", RectShape.Of(0, 30))
        {
            price, price.notEnoughStateGroup,
            new HorizontalList { spacing = 3, fitsContent = true },
            Picture("Icon", RectShape.Of(30, 30), out price.iconImage),
            new Node("Count", RectShape.Of(0, 30)) { count },
        };
    }
}
