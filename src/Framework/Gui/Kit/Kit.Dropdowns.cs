/*
 * Builds a closed dropdown and gives its component two recipes, one for the option panel and one
 * for a row, which make new nodes at each call.
 */
namespace ROzuredura;

public static partial class Kit
{
    /// <summary>Shows the chosen option, and all of them when pressed. Whoever fills it may write the caption himself.</summary>
    public static Node Dropdown(string name, RectShape rect, out Dropdown dropdown, out Text caption)
    {
        // Needs a rect of fixed size, since the panel takes this width and each row is 20 less for
        // the padding of 10 on both sides: 300 gives rows of 280.
        float width = rect.SizeDelta.X;
        TextStyle style = LabelStyle with { Size = 21, Wraps = false, SmallestSize = 13 };
        dropdown = new Dropdown
        {
            coveredBelow = HudBottom + 12,
            panel = () => new("Options", RectShape.Of(width, 0))
            {
                new Image { spriteName = "Panel_Navy" },
                new VerticalList { rowHeight = 50, padding = 10, fillsAcross = true, fitsContent = true },
            },
            row = () => new("Option", RectShape.Of(width - 20, 50)) { new Button(), Label("Name", RectShape.Fill(12, 0, 12, 0), out _, style) },
        };
        return new(name, rect)
        {
            new Image { spriteName = "Button_Violet" }, dropdown,
            Label("Caption", RectShape.Fill(16, 4, 40, 12), out caption, style with { AlignX = 0 }),
            Label("Sign", RectShape.At(1, 0.5f, -14, 3, 22, 26), "▼", LabelStyle with { Size = 16 }),
        };
    }
}
