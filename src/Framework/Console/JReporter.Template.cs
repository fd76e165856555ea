/*
 * Builds the node tree of the log viewer and wires it to its component. One canvas holds the board
 * with status, members, frame rate and scrolled lines; a second holds a frame rate in the corner.
 * The groups, the status text and the canvas are made first, because the JReporter created at the
 * end needs them for its required fields.
 */
namespace ROzuredura;

public sealed partial class JReporter
{
    private static readonly TextStyle _words = new() { Size = 17, LineHeight = 1.2f, HasTags = false };

    [Template("JReporter_Prefab")]
    private static Node Template()
    {
        // A log line may take several rows, so its height follows the text; the members below do
        // not wrap.
        var lines = new CompElementGroup { template = static () => new("Line", RectShape.Of(0, 20)) { new Text { style = _words, fitsHeight = true } } };
        var members = new CompElementGroup
        {
            template = static () => new("Member", RectShape.Of(0, 21)) { new Text { style = _words with { Wraps = false } }, new Button() },
        };
        Node rows = Kit.Stack("Lines", 5, new(4, 4, 18, 30)).With(lines);
        // Starts inactive until JReporter.Show. The component sits on the parent node, so it goes
        // on collecting lines while this canvas is off.
        var canvas = new Node("Log", RectShape.Fill(), active: false, layer: (int)JCamera.JUICameraType.UITop)
        {
            new Canvas { order = 21 },
            new Node("Board", RectShape.Fill(10, 64, 10, 10))
            {
                new Image { spriteName = "Panel_Navy" },
                Kit.Label("Status", RectShape.Band(1, -14, 28, 26), out Text status, _words with { Size = 19, Color = Color.Of(0xFFE6A8) }),
                new Node("Members", RectShape.Band(1, -44, 130, 26)) { new VerticalList { fillsAcross = true }, members },
                JFPSOnGUI.Create(RectShape.At(1, 1, -64, -10, 110, 32)),
                Kit.Scroll(RectShape.Fill(20, 182, 20, 20), rows, out _),
                Kit.CloseButton(out Button close),
            },
        };
        close.onClick.Add(Hide);
        // Its order of 22 against the log's 21 keeps this rate above the open board.
        var corner = new Node("Rate", RectShape.Fill(), layer: (int)JCamera.JUICameraType.UITop)
        {
            new Canvas { order = 22 }, JFPSOnGUI.Create(RectShape.At(0, 1, 10, -10, 110, 40)),
        };
        return new("JReporter")
        {
            new JReporter { canvas = canvas, statusText = status, lineGroup = lines, memberGroup = members },
            new CompDebugGUIViewer { gameObjects = [corner] },
            new JUI_AssignCameraToCanvasByLayer(), canvas, corner,
        };
    }
}
