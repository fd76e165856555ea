/*
 * Builds the controls a player types into or drags, and wires each component to the nodes it
 * drives before handing it out.
 */
namespace ROzuredura;

public static partial class Kit
{
    public static Node InputField(string name, RectShape rect, out InputField field, out Text hint)
    {
        // Typed text stays on one line and its tags are not read as markup. The hint shares this
        // style, so both start at the same place; the clip below cuts off what is too long.
        TextStyle style = BodyStyle with { AlignX = 0, HasTags = false, Wraps = false };
        Node words = Label("Text", RectShape.Fill(), out Text view, style);
        Node placeholder = Label("Hint", RectShape.Fill(), out hint, style with { Color = Ink.WithAlpha(0.45f) });
        return new(name, rect)
        {
            new Image { spriteName = "Panel_Inset" },
            (field = new InputField { view = view, hint = hint }),
            new Node("Window", RectShape.Fill(22, 6, 22, 8)) { new UiClip(), placeholder, words },
        };
    }

    /// <summary>A handle on a dark track that fills behind it, from 0 to 1.</summary>
    public static Node Slider(string name, RectShape rect, out Slider slider, string handleWords = "")
    {
        float size = rect.SizeDelta.Y;
        var handle = new Node("Handle", RectShape.Of(size, size))
        {
            new Image { spriteName = "Button_Violet", catchesTouches = false },
            Label("Sign", RectShape.Fill(0, 0, 0, 10), handleWords, LabelStyle with { Size = size * 0.45f }),
        };
        // Inset by half a handle, so the handle stays inside at both ends: a rect of 300 by 60
        // gives a track from 30 to 270.
        Node track = new("Track", RectShape.Fill(size / 2, 0, size / 2, 0)) { handle };
        var fill = new Image { spriteName = "Bar_Gold", fillKind = FillKind.Horizontal, catchesTouches = false };
        return new(name, rect)
        {
            new Image { spriteName = "Panel_Navy" }, new Node("Fill", RectShape.Fill(7, size * 0.2f, 7, size * 0.2f)) { fill }, track,
            (slider = new Slider { handle = handle, fill = fill }),
        };
    }
}
