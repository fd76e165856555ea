namespace ROzuredura;

/// <summary>The looks that all templates share: texts, panels, buttons and how they come and go.</summary>
public static partial class Kit
{
    /// <summary>Letters on light panels.</summary>
    public static readonly Color Ink = Color.Of(0x5A3247);

    public static readonly TextStyle TitleStyle = new()
    {
        Size = 32, BottomColor = Color.Of(0xFFE9C0), Outline = 4, OutlineColor = Color.Of(0x5A1838), Drop = 3, AlignX = 0.5f, AlignY = 0.5f, Wraps = false, SmallestSize = 20,
    };

    /// <summary>White with a dark rim, readable on anything.</summary>
    public static readonly TextStyle LabelStyle = new() { Size = 24, Outline = 3, Drop = 2, AlignX = 0.5f, AlignY = 0.5f };

    public static readonly TextStyle BodyStyle = new() { Size = 27, Color = Ink, AlignX = 0.5f, AlignY = 0.5f, LineHeight = 1.35f };

    public static Node Label(string name, RectShape rect, out Text text, TextStyle? style = null, string words = "") =>
        new(name, rect) { (text = new Text { style = style ?? LabelStyle, text = words }) };

    public static Node Label(string name, RectShape rect, string words, TextStyle? style = null) => Label(name, rect, out _, style, words);
}
