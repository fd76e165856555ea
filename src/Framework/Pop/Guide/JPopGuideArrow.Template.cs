/*
 * Builds the guide arrow's nodes in code: a canvas with one balloon per entry of Tips and one edge
 * arrow per entry of Edges, plus the component that drives them. The arrays are later indexed by
 * casting the enums, so their order must match the enum members.
 */
namespace ROzuredura;

public sealed partial class JPopGuideArrow
{
    /// <summary>Where the tip of each balloon is, seen from the balloon's middle, in the order of <see cref="ArrowBalloonType"/>.</summary>
    private static readonly Vector2[] Tips = [new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, -1), new(1, -1), new(1, 0), new(1, 1)];

    /// <summary>
    /// Fractions of a frame's size, in the order of OutOfScreenArrowType; InScreen comes after the
    /// last entry and has none.
    /// </summary>
    private static readonly Vector2[] Edges = [new(0.5f, 1), new(0.5f, 0), new(0, 0.5f), new(1, 0.5f)];

    private const float ArrowSize = 84, ArrowDistance = 62;

    internal static JPopGuideArrow Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopGuideArrow), JCamera.JUICameraType.UIPopup, 7, out Canvas component);
        var group = new UiGroup { touches = false };
        canvas.Add(group);
        var arrow = new JPopGuideArrow
        {
            canvas = component,
            canvasGroup = group,
            arrowBalloon_Array = [.. Tips.Select(Balloon)],
            outOfScreenArrow_Array = [.. Edges.Select(Edge)],
        };
        foreach (ArrowBalloon balloon in arrow.arrowBalloon_Array) canvas.Add(balloon.panel_Go);
        foreach (Node edge in arrow.outOfScreenArrow_Array) canvas.Add(edge);
        canvas.SetActive(false);
        // The component gets a node outside the canvas, so switching the canvas off does not
        // switch off the component.
        p_Root.Add(new Node(nameof(JPopGuideArrow)) { arrow });
        return arrow;
    }

    private static ArrowBalloon Balloon(Vector2 p_Tip)
    {
        Vector2 way = Vector2.Normalize(p_Tip);
        Node message = new("Balloon", RectShape.Of(300, 84))
        {
            new Image { spriteName = "Panel_Row" },
            Kit.Label("Words", RectShape.Fill(18, 6, 18, 12), out Text text, Kit.BodyStyle with { Size = 23, SmallestSize = 16 }),
        };
        // For the tip (0, 1) the message lies at (0, -150): 108 away from the target plus half the
        // box's height of 84. The arrow's middle is at -62, so it ends at -104, just short of the
        // box.
        message.Rect!.Position = -way * 108 - p_Tip * new Vector2(150, 42);
        return new ArrowBalloon(new Node("Pointer", RectShape.Of(0, 0)) { Arrow(way, Get_ArrowPlace(p_Tip)), message }, text);
    }

    private static Vector2 Get_ArrowPlace(Vector2 p_Tip) => Vector2.Normalize(p_Tip) * -ArrowDistance;

    private static Node Edge(Vector2 p_Edge)
    {
        // Turns the fraction into an outward direction: (0.5, 1) becomes (0, 1), and the arrow
        // sits 60 units inward from that edge.
        Vector2 way = (p_Edge - new Vector2(0.5f)) * 2;
        return new Node("Edge", RectShape.At(p_Edge.X, p_Edge.Y, 0, 0, 0, 0)) { Arrow(way, -way * 60) };
    }

    /// <summary>Drawn pointing down and turned into its way.</summary>
    private static Node Arrow(Vector2 p_Way, Vector2 p_Place)
    {
        var arrow = new Node("Arrow", RectShape.Of(ArrowSize, ArrowSize)) { new Image { spriteName = "Icon_GuideArrow" }, Kit.Bounce(p_Way * 14) };
        arrow.Rect!.Position = p_Place;
        // Down, (0, -1), gives -90 + 90 = 0 degrees; up gives 180.
        arrow.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, MathF.Atan2(p_Way.Y, p_Way.X) + MathF.PI / 2);
        return arrow;
    }
}
