/*
 * Builds the clock, the golden gauge and the seconds at the top, deaf to touches, for the
 * component on the controller's node.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIRemainTime
{
    /// <summary>Left of the middle: the team's strength has eleven digits after some weeks.</summary>
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        p_Canvas.Add(new Node("RemainTime", RectShape.At(0.5f, 1, -40, -98, 300, 30))
        {
            new UiGroup { touches = false }, Kit.Gauge("Bar", RectShape.Fill(), "Gold", out Image progress, 4),
            Kit.Icon("Clock", RectShape.At(0, 0.5f, -20, 2, 50, 50), "icon/stopwatch/Silver"),
            Kit.Label("Seconds", RectShape.Fill(30, -2, 10, 0), out Text seconds, Kit.LabelStyle with { Size = 23, Wraps = false }),
        });
        // The component takes several gauges; this layout has one, hence the array of one.
        p_Controller.Add(new CompBattleUIRemainTime { remainTimeProgressImageArray = [progress], remainTimeText = seconds });
    }
}
