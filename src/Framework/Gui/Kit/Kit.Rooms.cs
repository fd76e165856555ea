namespace ROzuredura;

/// <summary>Screens with a place of their own, and what stands in it.</summary>
public static partial class Kit
{
    private const float RoomWidth = 1080, RoomHeight = 1280;

    /// <summary>Letters that are cut into wood, or written on paper.</summary>
    public static readonly TextStyle SignStyle = new()
    {
        Size = 24, Color = Color.Of(0xFFF6E0), Outline = 3, OutlineColor = Color.Of(0x5A2A34), AlignX = 0.5f, AlignY = 0.5f, Wraps = false,
        SmallestSize = 14,
    };

    /// <summary>Light text on a dark place.</summary>
    public static readonly TextStyle WhisperStyle = new()
    {
        Size = 19, Color = Color.Of(0xFFE9D0), Outline = 2.5f, OutlineColor = Color.Of(0x2A1230, 0.8f), AlignX = 0.5f, AlignY = 0.5f,
            SmallestSize = 13,
        Italic = true,
    };

    /// <summary>A painted place such as "Room_Shop". Broad windows see its mirror images at both sides, tall ones more of its floor.</summary>
    public static Node Room(string spriteName, uint floor)
    {
        var room = new Node("Room", RectShape.Fill()) { new Image { color = Color.Of(floor), fillsWindow = true } };
        return room.With(Parts(spriteName)).With(new Node("Edge",
            RectShape.Fill()) { new Image { spriteName = "Vignette", color = Color.White.WithAlpha(0.6f), catchesTouches = false, fillsWindow = true } });
    }

    /// <summary>A place whose things belong to the screen's, such as a stage on which somebody stands: both grow and shrink together.</summary>
    public static Node Room(string spriteName, uint floor, float bottom, params ReadOnlySpan<Node> column) => new("Place", RectShape.Fill())
    {
        new Node("Room", RectShape.Fill())
        {
            new Image { color = Color.Of(floor), fillsWindow = true }, Fitting("Picture", bottom, Parts(spriteName)),
        },
        Fitting("Column", bottom, column),
    };

    private static Node Fitting(string name, float bottom, params ReadOnlySpan<Node> parts) => new(name, RectShape.Fill(0, 0, 0, bottom))
    {
        new Node("Fixed", Column()) { new CompGUIFitHeight { leastHeight = RoomHeight - bottom } }.With(parts),
    };

    private static Node[] Parts(string spriteName)
    {
        var parts = new Node[3];
        for (int i = 0; i < parts.Length; i++)
        {
            parts[i] = Icon("Part", RectShape.At(0.5f, 1, (i - 1) * (RoomWidth - 2), 0, RoomWidth, RoomHeight), spriteName);
            if (i != 1) parts[i].LocalScale = new(-1, 1, 1);
        }
        return parts;
    }

    /// <summary>A sprite of a phone's width, again and again to both sides: counters, awnings.</summary>
    public static Node Endless(string name, float top, float height, string spriteName)
    {
        var row = new Node(name, RectShape.Band(1, top, height));
        for (int i = -2; i <= 2; i++) row.Add(Panel("Part", RectShape.At(0.5f, 1, i * 720, 0, 720, height), spriteName));
        return row;
    }

    /// <summary>A round light, such as falls on what matters.</summary>
    public static Node Glow(string name, RectShape rect, uint color, float alpha = 0.6f) => new(name, rect)
    {
        new Image { spriteName = "Glow", glows = true, color = Color.Of(color, alpha), catchesTouches = false },
    };

    /// <summary>A thing that stands on something, with its shadow.</summary>
    public static Node Standing(string name, RectShape rect, out Image picture)
    {
        float size = rect.SizeDelta.X;
        return new(name, rect)
        {
            Panel("Shadow", RectShape.At(0.5f, 0, 0, size * 0.03f, size * 0.95f, size * 0.17f), "Shadow_Round"),
            Picture("Thing", RectShape.Fill(), out picture),
        };
    }

    /// <summary>A wooden board with a word on it.</summary>
    public static Node Sign(string name, RectShape rect, string strId, float size = 24) =>
        Panel(name, rect, "Wood_Sign").With(Localized("Words", RectShape.Fill(16, 2, 16, 8), strId, SignStyle with { Size = size }));

    /// <summary>What somebody says, with the tail of the bubble at its lower left.</summary>
    public static Node Speech(string name, RectShape rect, out Text words) => new(name, rect)
    {
        Panel("Bubble", RectShape.Fill(), "Panel_Tip"), Icon("Tail", RectShape.At(0, 0, 26, -24, 44, 34), "Bubble_Tail"),
        Label("Words", RectShape.Fill(18, 8, 18, 12), out words, BodyStyle with { Size = 21, Italic = true, SmallestSize = 14, LineHeight = 1.15f }),
    };

    /// <summary>Floating motes of light: dust in the sun, fireflies in the dark.</summary>
    public static Node Motes(RectShape rect, Vector2 area, uint color, float rate = 5) => new("Motes", rect)
    {
        new ParticleSystem
        {
            UsesRealTime = true,
            Look = new()
            {
                Rate = rate, Burst = (int)(rate * 3), Life = (3, 6), Speed = (4, 22), Area = new(area / 2, 0), Size = (5, 13), EndSize = 1,
                Colors = [Color.Of(color, 0), Color.Of(color, 0.9f), Color.Of(color, 0.5f), Color.Of(color, 0)],
            },
        },
    };
}
