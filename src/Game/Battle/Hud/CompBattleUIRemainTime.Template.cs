/*
 * Builds the bar that shows the remaining time and hands its changing parts to the component that
 * updates them.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIRemainTime
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        // The view has to be built first, because Kit.Gauge and Kit.Label give out the image and
        // the text that the component below requires.
        p_Canvas.Add(new Node("RemainTime", RectShape.At(0.5f, 1, 0, -98, 320, 30))
        {
            new UiGroup { touches = false }, Kit.Gauge("Bar", RectShape.Fill(), "Gold", out Image progress, 4),
            Kit.Icon("Clock", RectShape.At(0, 0.5f, -20, 2, 50, 50), "icon/stopwatch/Silver"),
            Kit.Label("Seconds", RectShape.Fill(30, -2, 10, 0), out Text seconds, Kit.LabelStyle with { Size = 23, Wraps = false }),
        });
        // The component sits on the controller's node, apart from its view on the canvas.
        p_Controller.Add(new CompBattleUIRemainTime { remainTimeProgressImageArray = [progress], remainTimeText = seconds });
    }
}
