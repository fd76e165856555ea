/*
 * Builds the header plate at the top centre, which lets touches through, and hands its text to the
 * component on the controller's node.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIDailyBossStageName
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        p_Canvas.Add(
            new Node("StageName", RectShape.At(0.5f, 1, 0, -14, 400, 70))
            {
                new UiGroup { touches = false }, new Image { spriteName = "Panel_Header" },
                Kit.Label("Name", RectShape.Fill(20, 4, 20, 12), out Text name, Kit.TitleStyle)
            });
        p_Controller.Add(new CompBattleUIDailyBossStageName { stageNameText = name });
    }
}
