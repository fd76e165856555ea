namespace ROzuredura;

public static partial class Kit
{
    public static Node Panel(string name, RectShape rect, string spriteName) => new(name, rect) { new Image { spriteName = spriteName } };

    /// <summary>A picture that keeps its shape and lets touches through. The turn counts in degrees.</summary>
    public static Node Icon(string name, RectShape rect, string spriteName, float turn = 0)
    {
        var icon = new Node(name, rect) { new Image { spriteName = spriteName, keepsShape = true, catchesTouches = false } };
        if (turn != 0) icon.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, turn));
        return icon;
    }

    /// <summary>The same for a picture that comes later.</summary>
    public static Node Picture(string name, RectShape rect, out Image image) => new(name, rect)
    {
        (image = new Image { keepsShape = true, catchesTouches = false }),
    };

    /// <summary>Where a land's picture ends its ground goes on, ever darker. Broad windows see it on both sides of the screen's column.</summary>
    public static Node Evening(RectShape rect)
    {
        var evening = new Node("Evening", rect) { new Image { spriteName = "Fade", color = Color.Of(0x1B2A4E, 0.85f), catchesTouches = false, fillsWindow = true } };
        evening.LocalScale = new(1, -1, 1);
        return evening;
    }

    /// <summary>A hill at the foot of its place. Broad windows see its mirror images at both sides.</summary>
    public static Node Land(string spriteName) => Land(spriteName, out _);

    /// <inheritdoc cref="Land(string)"/>
    public static Node Land(string spriteName, out Image[] hills)
    {
        const float width = 720;
        const int aside = 3;
        var land = new Node("Land", RectShape.Band(0, -108, 600));
        hills = new Image[2 * aside + 1];
        for (int i = -aside; i <= aside; i++)
        {
            var hill = new Node("Hill", RectShape.Of(width, 600)) { (hills[i + aside] = new Image { spriteName = spriteName }) };
            hill.Rect!.Position = new(i * (width - 2), 0);
            if (i % 2 != 0) hill.LocalScale = new(-1, 1, 1);
            land.Add(hill);
        }
        return land;
    }

    /// <summary>Darkens what lies behind and keeps touches from it.</summary>
    public static Node Cover(out Node cover, float alpha = 0.72f, Weight weight = Weight.Reading) =>
        cover = new("Cover", RectShape.Fill())
        {
            new Image { color = Color.Of(0x140A2A, alpha), fillsWindow = true }, new TakesPlace { weight = weight },
        };

    /// <summary>The red plate on the upper edge of a panel.</summary>
    public static Node Header(out Text title, float width = 460) =>
        new("Header", RectShape.At(0.5f, 1, 0, 38, width, 84).Free())
        {
            new Image { spriteName = "Panel_Header" },
            Label("Title", RectShape.Fill(24, 6, 24, 14), out title, TitleStyle),
        };
}
