/*
 * Builds the prefab of a message over the field. The root is placed by JUI_WorldToCanvasCoord,
 * while the "Bubble" below it holds picture and words. They are separate nodes because
 * CompKeptInPicture shifts its own node against the place of its parent.
 */
namespace ROzuredura;

public sealed partial class CompInGameGUIMessage
{
    /// <summary>Of the menu's buttons, the task above them and the numbers at the foot of the egg.</summary>
    private const float MenuHeight = 326;

    [Template("GUI/Prefab/GUIInGameMessage_Prefab")]
    private static Node Template()
    {
        var back = new Image { spriteName = "Pill_Soft", catchesTouches = false };
        Node words = Kit.Label("Text", RectShape.Of(10, 40), out Text text, Kit.LabelStyle with { Wraps = false });
        text.fitsWidth = true;
        // The background colours stand in the order of ColorType, since Init picks them by its
        // number: white for Normal, green for Success, red for Fail.
        return new("GUIInGameMessage_Prefab", RectShape.Of(10, 44))
        {
            new JPoolObject { poolName = "GUIInGameMessage_Prefab" }, new JUI_WorldToCanvasCoord(),
            new CompInGameGUIMessage { _text = text, _bgImage = back, _bgColors = [Color.White, Color.Of(0x6FE07A), Color.Of(0xFF7A6A)] },
            new Node("Bubble", RectShape.Of(10, 44))
            {
                back, new HorizontalList { padding = new(18, 2, 18, 2), fitsContent = true }, new CompKeptInPicture { lowest = MenuHeight + 24 }, words,
            },
        };
    }
}
