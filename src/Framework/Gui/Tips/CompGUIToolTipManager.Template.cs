/*
 * Builds the shared tool-tip: a canvas on the UITop layer with one panel that holds the arrow and
 * the words and grows with the text. The manager gets the positioner and the label, which its Open
 * method fills and places.
 */
namespace ROzuredura;

public sealed partial class CompGUIToolTipManager
{
    [Template("GUI/Prefab/GUIToolTipManager")]
    private static Node Template()
    {
        Node arrow = Kit.Icon("Arrow", RectShape.Of(40, 30).Free(), "Bubble_Tail");
        // Turn_Arrow sets this point on the panel's own position and rotates about it; it lies
        // 22.5 of the 30 units up.
        arrow.Rect!.Pivot = new(0.5f, 0.75f);
        var panel = new CompGUIToolTipPositioner { arrowRt = arrow, offset = 34, margin = 16 };
        Node words = Kit.Label("Words", RectShape.Of(10, 36), out Text text, Kit.LabelStyle with { Wraps = false });
        text.fitsWidth = true;
        return new("GUIToolTipManager")
        {
            new CompGUIToolTipManager { template = panel, text = text }, new JUI_AssignCameraToCanvasByLayer(),
            new Node("Canvas", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UITop)
            {
                new Canvas { order = 8 },
                new Node("ToolTip", RectShape.Of(10, 60), active: false)
                {
                    panel,
                    new Image { spriteName = "Panel_Tip", catchesTouches = false },
                    new HorizontalList { padding = new(22, 10, 22, 14), fitsContent = true },
                    arrow, words,
                },
            },
        };
    }
}
