/*
 * Builds the error panel with its text and two buttons, and hands those parts to the component
 * that runs them.
 */
namespace ROzuredura;

public sealed partial class JPopErrorLog
{
    internal static JPopErrorLog Create(Node p_Root)
    {
        // Order 9 puts it over the warning with 7 and the messages with 6, which share the UITop
        // layer.
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopErrorLog), JCamera.JUICameraType.UITop, 9, out _);
        // Kept in a variable because the component reaches the panel's node through it to show and
        // hide the panel.
        var group = new UiGroup();
        canvas.Add(new Node("Panel", RectShape.Band(0, 20, 320, 20))
        {
            group, new Image { spriteName = "Panel_Navy" },
            new Node("Words", RectShape.Fill(28, 24, 28, 96))
            {
                new UiClip(),
                Kit.Label("Text", RectShape.Fill(), out Text text, Kit.LabelStyle with { Size = 19, AlignX = 0, AlignY = 1, HasTags = false }),
            },
            Kit.Button("Log", RectShape.At(0, 0, 24, 20, 220, 68), out Button showLog, out _, ButtonLook.Violet, "Log"),
            Kit.Button("Close", RectShape.At(1, 0, -24, 20, 220, 68), out Button close, out _, ButtonLook.Grey, "Close"),
        });
        var errorLog = new JPopErrorLog { errorLogText = text, nestedCanvasGroup = group, closeButton = close, showLogButton = showLog };
        // Sits on the canvas, outside the panel, so hiding the panel leaves the component's own
        // node active.
        canvas.Add(errorLog);
        return errorLog;
    }
}
