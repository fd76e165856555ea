/*
 * Builds the pooled panel of four text lines that shows a hit's details for 0.8 seconds. Line
 * makes each label and hands back both its text, for the component's fields, and its node, for the
 * tree.
 */
namespace ROzuredura;

public sealed partial class CompInGameGUIDamage
{
    [Template("GUI/Prefab/Damage/GUIInGameDamage_Prefab")]
    private static Node Template() => new("GUIInGameDamage_Prefab", RectShape.Of(200, 92))
    {
        new JPoolObject { poolName = "GUIInGameDamage_Prefab", hasLifeTime = true, lifeTime = 0.8f },
        new JUI_WorldToCanvasCoord { followOnce = true },
        new CompInGameGUIDamage
        {
            shotNameText = Line(0, out Node name), damageRatioText = Line(1, out Node ratio), damageText = Line(2, out Node damage),
            realDamageText = Line(3, out Node real)
        },
        name, ratio, damage, real,
    };

    private static Text Line(int p_Index, out Node o_Line)
    {
        // Each line sits 22 below the one before: index 3 starts at -66 and ends at -88, within
        // the height of 92.
        o_Line = Kit.Label(
            $"Line{p_Index}", RectShape.At(0.5f, 1, 0, -p_Index * 22, 200, 22), out Text text, Kit.LabelStyle with { Size = 17, Wraps = false });
        return text;
    }
}
