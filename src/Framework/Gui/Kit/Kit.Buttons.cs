namespace ROzuredura;

/// <summary>The colour says what a button does: green goes on, blue goes back, gold rewards, red closes.</summary>
public enum ButtonLook { Green, Blue, Gold, Red, Violet, Grey }

public static partial class Kit
{
    public static Node Button(string name, RectShape rect, Action onClick, string words = "", ButtonLook look = ButtonLook.Green)
    {
        Node node = Button(name, rect, out Button button, out _, look, words);
        button.onClick.Add(onClick);
        return node;
    }

    /// <summary>Return presses the one that confirms.</summary>
    public static Node Button(
        string name, RectShape rect, out Button button, out Text label, ButtonLook look = ButtonLook.Green,
        string words = "", bool isConfirm = false) =>
        new(name, rect)
        {
            new Image { spriteName = $"Button_{look}" },
            (button = new Button { isConfirm = isConfirm }),
            Label(
                "Label", RectShape.Fill(14, 4, 14, 12), out label,
                LabelStyle with { Size = 30, OutlineColor = Rim(look), Wraps = false, SmallestSize = 18 },
                words),
        };

    /// <summary>Its words come from the string table.</summary>
    public static Node WordButton(
        string name, RectShape rect, string strId, Button button, ButtonLook look = ButtonLook.Green, float size = 24) =>
        Face(name, rect, button, look).With(Localized("Label", RectShape.Fill(12, 4, 12, 12), strId, Words(look, size)));

    /// <inheritdoc cref="WordButton(string, RectShape, string, Button, ButtonLook, float)"/>
    public static Node WordButton(
        string name, RectShape rect, string strId, Action onClick, ButtonLook look = ButtonLook.Green, float size = 24) =>
        WordButton(name, rect, strId, new Button { onClick = { onClick } }, look, size);

    /// <summary>A sign says it without words.</summary>
    public static Node SignButton(
        string name, RectShape rect, string spriteName, Action onClick, ButtonLook look = ButtonLook.Green, float size = 42) =>
        Face(name, rect, new Button { onClick = { onClick } }, look).With(Icon("Sign", RectShape.At(0.5f, 0.5f, 0, 4, size, size), spriteName));

    /// <summary>A broad one that calls for something big: a sign and words, together in the middle.</summary>
    public static Node CallButton(
        string name, RectShape rect, string spriteName, string strId, Button button, ButtonLook look = ButtonLook.Green, float size = 30) =>
        Face(name, rect, button, look).With(new Node("Line", RectShape.Fill(20, 6, 20, 13))
        {
            new HorizontalList { spacing = size * 0.4f, align = Align.Center },
            Icon("Sign", RectShape.Of(size * 1.6f, size * 1.6f), spriteName),
            new Node("Label", RectShape.Of(0, size * 1.5f))
            {
                new Text { style = Words(look, size), fitsWidth = true }, new JGuiLocalization { strId = strId },
            },
        });

    /// <summary>The red cross, on the upper right corner of a panel unless it has another place.</summary>
    public static Node CloseButton(out Button button, RectShape? place = null) =>
        new("Close", place ?? RectShape.At(1, 1, 14, 34, 68, 64).Free())
        {
            new Image { spriteName = "Button_Red" },
            (button = new Button()), Back(),
            Label("Cross", RectShape.Fill(0, 0, 0, 8), "×", LabelStyle with { Size = 40 }),
        };

    /// <summary>Gives a button and the rims of its words another colour.</summary>
    public static void Paint(Node button, ButtonLook look)
    {
        button.Get<Image>()!.spriteName = $"Button_{look}";
        if (button.GetInChildren<Text>() is { } label) label.style = label.style with { OutlineColor = Rim(look) };
    }

    private static Node Face(string name, RectShape rect, Button button, ButtonLook look) => new(name, rect)
    {
        new Image { spriteName = $"Button_{look}" }, button,
    };

    private static TextStyle Words(ButtonLook look, float size) =>
        LabelStyle with { Size = size, OutlineColor = Rim(look), Wraps = false, SmallestSize = 13 };

    private static Color Rim(ButtonLook look) => Color.Of(look switch
    {
        ButtonLook.Green => 0x1F4A2Cu,
        ButtonLook.Blue => 0x1B3263u,
        ButtonLook.Gold => 0x6B3310u,
        ButtonLook.Red => 0x5E1531u,
        ButtonLook.Violet => 0x35205Eu,
        _ => 0x3C3850u,
    });
}
