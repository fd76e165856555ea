using System.Text.RegularExpressions;

namespace ROzuredura;

/// <summary>The looks that all templates share: texts, panels, buttons and how they come and go.</summary>
public static partial class Kit
{
    /// <summary>Letters on light panels.</summary>
    public static readonly Color Ink = Color.Of(0x5A3247);

    public static readonly TextStyle TitleStyle = new()
    {
        Size = 32, BottomColor = Color.Of(0xFFE9C0), Outline = 4, OutlineColor = Color.Of(0x5A1838), Drop = 3,
        AlignX = 0.5f, AlignY = 0.5f, Wraps = false, SmallestSize = 20,
    };

    /// <summary>White with a dark rim, readable on anything.</summary>
    public static readonly TextStyle LabelStyle = new() { Size = 24, Outline = 3, Drop = 2, AlignX = 0.5f, AlignY = 0.5f };

    public static readonly TextStyle BodyStyle = new() { Size = 27, Color = Ink, AlignX = 0.5f, AlignY = 0.5f, LineHeight = 1.35f };

    /// <summary>What a window adds below its question.</summary>
    public static string SmallPrint(string text) => $"<color=#B4B4B4><size=24>{text}</size></color>";

    /// <summary>Words that are light grey on dark ground would hardly be seen on a window's light paper.</summary>
    public static string OnPaper(string words) => LightGrey().Replace(words, "<color=#8A6C7A>");

    [GeneratedRegex(@"<color=#([9a-f][0-9a-f])\1\1>", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex LightGrey();

    public static Node Label(string name, RectShape rect, out Text text, TextStyle? style = null, string words = "") =>
        new(name, rect) { (text = new Text { style = style ?? LabelStyle, text = words }) };

    public static Node Label(string name, RectShape rect, string words, TextStyle? style = null) => Label(name, rect, out _, style, words);

    /// <summary>A text of the string table, in the player's language.</summary>
    public static Node Localized(string name, RectShape rect, string strId, TextStyle? style = null) =>
        new(name, rect) { new Text { style = style ?? LabelStyle }, new JGuiLocalization { strId = strId } };

    /// <summary>A name on the left and its value on the right.</summary>
    public static Node Line(string name, string strId, out Text value, float width = 480) => new(name, RectShape.Of(width, 40))
    {
        Localized("Name", RectShape.Fill(0, 0, width * 0.4f, 0), strId, BodyStyle with { Size = 24, AlignX = 0, Wraps = false, SmallestSize = 15 }),
        Label("Value", RectShape.Fill(width * 0.6f, 0, 0, 0), out value, BodyStyle with { Size = 26, AlignX = 1, Wraps = false, SmallestSize = 15 }),
    };

    /// <summary>Lines one below the other on a sunken panel.</summary>
    public static Node Lines(string name, params ReadOnlySpan<Node> lines)
    {
        var panel = new Node(name, RectShape.Of(528, 40))
        {
            new Image { spriteName = "Panel_Inset" },
            new VerticalList { padding = new(24, 14, 24, 14), spacing = 2, fitsContent = true },
        };
        foreach (Node line in lines) panel.Add(line);
        return panel;
    }
}
