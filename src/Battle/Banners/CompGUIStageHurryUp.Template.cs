/*
 * Builds the countdown banner: a number, a ring that spreads around it, and a title, under a Body
 * that starts inactive. The component finds the beat animations among its children and replays
 * them at each new number, so a further one added here needs no wiring.
 */
namespace ROzuredura;

public sealed partial class CompGUIStageHurryUp
{
    [Template("GUI/Prefab/GUIStageHurryUp/GUIStageHurryUp_Prefab")]
    private static Node Template()
    {
        TextStyle style = Kit.GloryStyle with { Size = 120, Color = Color.Of(0xFFF0D0), BottomColor = Color.Of(0xFF5A4A) };
        Node number = Kit.Label("Seconds", RectShape.At(0.5f, 0.5f, 0, 0, 240, 140), out Text time, style);
        // The number starts at 1.45 times its size, dips to 0.96 and settles at 1.
        number.Add(Beat(new(new CurveKey(0, 1.45f), new CurveKey(0.35f, 0.96f), new CurveKey(1, 1))));
        var ring = new Node("Ring", RectShape.Of(150, 150))
        {
            new Image { spriteName = "Ring", glows = true, color = Color.Of(0xFF7A4C) }, Beat(new(new CurveKey(0, 0.7f), new CurveKey(1, 1.7f)))
        };
        // Fades to nothing in the same 0.8 s in which the ring grows, so no ring is left standing
        // between beats.
        ring.Add(new JUI_ColorAnimation { start = Color.Of(0xFF9A5C, 0.9f), end = Color.Of(0xFF5A4A, 0), duration = 0.8f });
        Node title = Kit.Localized("Title", RectShape.At(0.5f, 1, 0, 26, 480, 46), Str_StageResult_HurryUp, Kit.TitleStyle with { Size = 34 });
        var body = new Node("Body", RectShape.At(0.5f, 0.77f, 0, 0, 480, 170), active: false)
        {
            new UiGroup { touches = false }, ring, number, title
        };
        return Create(
            "GUIStageHurryUp", new CompGUIStageHurryUp { anim = Entrance(body, title), timeText = time, titleText = title.Get<Text>() }, body);
    }

    /// <summary>
    /// Shorter than the second between two numbers, so a beat ends before the next begins.
    /// </summary>
    private static JTrans_Scale Beat(Curve p_Curve) => new() { duration = 0.8f, scaleCurve = p_Curve };
}
