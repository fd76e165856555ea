/*
 * Builds the two health bars of a battle between parties, left for the good side and right for the
 * evil one, with crossed swords between them. The component on the controller's node gets the
 * sliders and moves them.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIPartyHpBar
{
    /// <summary>Both bars shrink towards the middle, where the sides meet.</summary>
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        Slider good = Bar("Good", "Green", -1, out Node goodNode), evil = Bar("Evil", "Red", 1, out Node evilNode);
        p_Canvas.Add(
            new Node("PartyHp", RectShape.At(0.5f, 1, 0, -100, 560, 34))
            {
                new UiGroup { touches = false }, goodNode, evilNode, Kit.Icon("Swords", RectShape.Of(64, 64), "icon/crossed-swords/Gold")
            });
        p_Controller.Add(new CompBattleUIPartyHpBar { goodParyHpBar = good, evilParyHpBar = evil });
    }

    private static Slider Bar(string p_Name, string p_Color, int p_Side, out Node o_Node)
    {
        // The side becomes an anchor: -1 gives 0, the left edge, and 1 gives 1, the right edge.
        o_Node = Kit.Gauge(p_Name, RectShape.At((p_Side + 1) / 2f, 0.5f, 0, 0, 262, 30), p_Color, out Image fill, 4);
        // The left bar fills from its right end, so what remains of it stays at the middle.
        fill.isFillReversed = p_Side < 0;
        var slider = new Slider { fill = fill, interactable = false, disabledColor = Color.White };
        o_Node.Add(slider);
        return slider;
    }
}
