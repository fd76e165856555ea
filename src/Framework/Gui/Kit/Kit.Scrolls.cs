namespace ROzuredura;

public static partial class Kit
{
    /// <summary>As wide as a phone, in the middle of the window, however broad that is.</summary>
    public static RectShape Column(float top = 0, float bottom = 0) =>
        new() { AnchorMin = new(0.5f, 0), AnchorMax = new(0.5f, 1), SizeDelta = new(720, -top - bottom), Position = new(0, (bottom - top) / 2) };

    /// <summary>Parts one below the other, as long as they need.</summary>
    public static Node Stack(string name, float spacing, Padding padding, params ReadOnlySpan<Node> parts)
    {
        var stack = new Node(name, RectShape.Band(1, 0, 0))
        {
            new VerticalList { spacing = spacing, padding = padding, fillsAcross = true, fitsContent = true },
        };
        foreach (Node part in parts) stack.Add(part);
        return stack;
    }

    /// <summary>A window onto a longer content, with a bar on its right edge.</summary>
    public static Node Scroll(RectShape rect, Node content, out ScrollView scroll)
    {
        var bar = new Node("Bar", RectShape.Fill())
        {
            new Image { spriteName = "Pill_Soft", color = Color.White.WithAlpha(0.55f), catchesTouches = false },
        };
        return new("Scroll", rect)
        {
            new UiClip(), (scroll = new ScrollView { content = content, bar = bar }), content,
            new Node(
                "Track",
                new RectShape { AnchorMin = new(1, 0), AnchorMax = Vector2.One, Pivot = new(1, 0.5f), SizeDelta = new(8, -12), Position = new(-2, 0) }) { bar },
        };
    }
}
