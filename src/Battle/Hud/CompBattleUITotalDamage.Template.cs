/*
 * Builds the icon and text of the total damage on the canvas, and puts the widget that updates
 * them on the controller's node.
 */
namespace ROzuredura;

public sealed partial class CompBattleUITotalDamage
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        Node figure = Kit.Figure(
            "TotalDamage", RectShape.At(1, 1, -18, -129, 120, 38), "icon/bullseye/Ember", out Text damage,
            Kit.LabelStyle with { Color = Color.Of(0xFFE08A) });
        p_Canvas.Add(figure);
        p_Controller.Add(new CompBattleUITotalDamage { totalDamageText = damage });
    }
}
