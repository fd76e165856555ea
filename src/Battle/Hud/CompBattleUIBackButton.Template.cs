/*
 * Builds the red flag button in the upper left corner and gives it to the component on the
 * controller's node, which hooks the click.
 */
namespace ROzuredura;

public sealed partial class CompBattleUIBackButton
{
    internal static void Add(Node p_Controller, Node p_Canvas)
    {
        var button = new Button();
        p_Canvas.Add(
            new Node("Back", RectShape.At(0, 1, 14, -14, 82, 70))
            {
                new Image { spriteName = "Button_Red" }, button, Kit.Icon("Flag", RectShape.At(0.5f, 0.5f, 0, 4, 48, 48), "icon/exit-door/Silver")
            });
        p_Controller.Add(new CompBattleUIBackButton { backButton = button });
    }
}
