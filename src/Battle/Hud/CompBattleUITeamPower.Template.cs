/*
 * Builds the icon and text of the team power on the canvas, and puts the widget that updates them
 * on the controller's node.
 */
namespace ROzuredura;

public sealed partial class CompBattleUITeamPower
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        Node figure = Kit.Figure(
            "TeamPower", RectShape.At(1, 1, -18, -80, 100, 34), "icon/crossed-swords/Ember", out Text power,
            Kit.LabelStyle with { Color = Color.Of(0xFFE08A) });
        p_Canvas.Add(figure);
        p_Controller.Add(new CompBattleUITeamPower { setActiveGo = figure, teamPowerText = power });
    }
}
