/*
 * Builds the pooled marker: JUI_WorldToCanvasCoord on the root ties it to a dragon, and the bounce
 * sits on the child arrow, so that the two movements do not write to the same node.
 */
namespace ROzuredura;

internal static class CombinedTargetTemplate
{
    /// <summary>Hops over every dragon with which the held one would combine.</summary>
    [Template("GUI/Prefab/GUIInGameCombinedTarget_Prefab")]
    private static Node Template()
    {
        var arrow = new Node("Arrow", RectShape.At(0.5f, 0, 0, 26, 54, 54))
        {
            new Image { spriteName = "icon/plain-arrow/Gold", keepsShape = true, catchesTouches = false }, Kit.Bounce(new(0, -16))
        };
        return new("GUIInGameCombinedTarget_Prefab", RectShape.Of(60, 60))
        {
            new JPoolObject { poolName = "GUIInGameCombinedTarget_Prefab" }, new JUI_WorldToCanvasCoord(), arrow
        };
    }
}
