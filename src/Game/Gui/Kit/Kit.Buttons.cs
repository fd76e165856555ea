/*
 * Builds the buttons that templates share, each with an image, a Button component, a click sound
 * and a label. One overload hands out the button and its label for later use, and the other wraps
 * it for callers who already have an action. The close button is put together on its own, with a
 * fixed image and a cross for its label.
 */
namespace ROzuredura;

/// <summary>The colour says what a button does: green goes on, blue goes back, gold rewards, red closes.</summary>
public enum ButtonLook { Green, Blue, Gold, Red, Violet, Grey }

public static partial class Kit
{
    public static Node Button(string name, RectShape rect, Action onClick, string words = "", ButtonLook look = ButtonLook.Green)
    {
        // The out arguments select the other overload, so this does not call itself. The label is
        // not passed on, which is why the words have to come in as a parameter.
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
            (button = new Button { isConfirm = isConfirm }), new JAudio_ButtonSoundPlayer(),
            Label(
                "Label", RectShape.Fill(14, 4, 14, 12), out label,
                LabelStyle with { Size = 30, OutlineColor = Rim(look), Wraps = false, SmallestSize = 18 },
                words),
        };

    /// <summary>The red cross on the upper right corner of a panel.</summary>
    public static Node CloseButton(out Button button) =>
        new("Close", RectShape.At(1, 1, 14, 34, 68, 64).Free())
        {
            new Image { spriteName = "Button_Red" },
            (button = new Button()), new JAudio_ButtonSoundPlayer(),
            Label("Cross", RectShape.Fill(0, 0, 0, 8), "×", LabelStyle with { Size = 40 }),
        };

    /// <summary>
    /// A dark outline to go with each button image. Grey takes the default arm, as would a new look
    /// without an arm of its own. The members' names matter too: Blue asks for the sprite
    /// "Button_Blue", so renaming a member changes the image that is looked for.
    /// </summary>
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
