/*
 * Builds the node tree of the console in code and hands its parts to the JCheater component.
 */
namespace ROzuredura;

public sealed partial class JCheater
{
    private static readonly TextStyle _line = Kit.LabelStyle with { Size = 18, AlignX = 0, Wraps = false, SmallestSize = 11, HasTags = false };

    [Template("JCheater_Prefab")]
    private static Node Template()
    {
        // Made ahead of the tree because both the scroll view and JCheater need this same node.
        Node categories = Kit.Stack("Categories", 18, new(4, 4, 16, 40));
        // Starts inactive until DoShow. JCheater sits on the node above, not in here, so that
        // hiding the canvas does not stop it from following the keys. OnCreated looks for "Board"
        // by name.
        var canvas = new Node("Console", RectShape.Fill(), active: false, layer: (int)JCamera.JUICameraType.UITop)
        {
            new Canvas { order = 20 },
            new Node("Board", RectShape.Fill(10, 64, 10, 10))
            {
                new Image { spriteName = "Panel_Navy" },
                Kit.Label("Info", RectShape.Band(1, -16, 26, 26), out Text info, _line with { Color = Color.White.WithAlpha(0.75f) }),
                Kit.Label("Log", RectShape.Band(1, -46, 30, 26), out Text log, _line with { Size = 22, Color = Color.Of(0xFFD36B) }),
                Kit.Scroll(RectShape.Fill(20, 84, 20, 20), categories, out ScrollView scroll),
                Kit.CloseButton(out Button close),
            },
        };
        close.onClick.Add(DoHide);
        return new("JCheater")
        {
            new JCheater { canvas = canvas, categoryParent = categories, scroll = scroll, infoText = info, logText = log },
            new JUI_AssignCameraToCanvasByLayer(), canvas,
        };
    }
}
