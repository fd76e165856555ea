/*
 * Builds the power-saving screen in code: a dark cover with three sleeping figures, a line of
 * text, a hint and a slider. Create makes the canvas and the tree, collects the parts through out
 * variables, and hands them to the JPopScreenSaver that it returns.
 */
namespace ROzuredura;

public sealed partial class JPopScreenSaver
{
    internal static JPopScreenSaver Create(Node p_Root)
    {
        Node canvas = JPop.Add_Canvas(p_Root, nameof(JPopScreenSaver), JCamera.JUICameraType.UITop, 8, out _);
        var group = new UiGroup();
        // Figures and words hang under one node so that they can be moved together; the hint and
        // the slider are outside it and keep their place.
        var mover = new Node("Mover", RectShape.Of(420, 300))
        {
            Kit.Glow("Moonlight", RectShape.At(0.5f, 1, 0, 70, 330, 330), 0x4A3A9A, 0.5f),
            Kit.Figure("Left", RectShape.At(0.5f, 1, -104, 86, 210, 210), out ModelView left),
            Kit.Figure("Right", RectShape.At(0.5f, 1, 104, 86, 210, 210), out ModelView right),
            Kit.Figure("Middle", RectShape.At(0.5f, 1, 0, 50, 270, 270), out ModelView middle),
            Kit.Label("Words", RectShape.Fill(0, 150, 0, 0), out Text text, Kit.LabelStyle with { Color = Color.Of(0xB9A8E8) }),
        };
        canvas.Add(new Node("Night", RectShape.Fill())
        {
            group, new Image { color = Color.Of(0x080410), fillsWindow = true }, new TakesPlace { weight = Weight.Reading },
            mover,
            Kit.Localized("Hint", RectShape.At(0.5f, 0, 0, 204, 560, 44), Str_UI_PowerSaving_Wake, Kit.LabelStyle with { Size = 24, Color = Color.Of(0x8A7AC0) }),
            Kit.Slider("Slide", RectShape.At(0.5f, 0, 0, 110, 560, 84), out Slider slider, "»"),
        });
        // The middle figure comes first in sleepers though it is built last, so an index there
        // does not follow the order in the tree. The ranges are uneven in height: x runs 140 to
        // either side, y from -230 to 360, with its centre at 65.
        var saver = new JPopScreenSaver
        {
            messageText = text, sleepers = [middle, left, right], nestedCanvasGroup = group, mover = mover, slider = slider,
            randomRangeXMin = -140, randomRangeXMax = 140, randomRangeYMin = -230, randomRangeYMax = 360,
        };
        canvas.Add(saver);
        return saver;
    }
}
