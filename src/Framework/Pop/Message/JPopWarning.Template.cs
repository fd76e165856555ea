/*
 * Builds the warning panel and hands its text, group and close button to the component.
 */
namespace ROzuredura;

public sealed partial class JPopWarning
{
    internal static JPopWarning Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopWarning), JCamera.JUICameraType.UITop, 7, out _);
        var group = new UiGroup();
        // The text grows with its lines and the list around it fits its content, so a long warning
        // makes the panel taller.
        var text = new Text { style = Kit.BodyStyle, fitsHeight = true };
        // The words are 528 wide: 640 less 56 of padding on either side.
        canvas.Add(new Node("Panel", RectShape.At(0.5f, 1, 0, -150, 640, 200))
        {
            group, new Image { spriteName = "Panel_Cream" },
            new VerticalList { padding = new(56, 44, 56, 44), fitsContent = true },
            new Node("Words", RectShape.Of(528, 60)) { text },
            Kit.CloseButton(out Button close),
        });
        var warning = new JPopWarning { errorLogText = text, nestedCanvasGroup = group, closeButton = close };
        canvas.Add(warning);
        return warning;
    }
}
