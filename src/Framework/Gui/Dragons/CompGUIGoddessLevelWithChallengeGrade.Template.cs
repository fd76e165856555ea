/*
 * Builds the card in code and hands back its root node, with the component that drives it as an
 * out value. Inner sizes are mostly shares of the card's width: at a width of 100 the medal
 * measures 62 and the level text 22.
 */
namespace ROzuredura;

public sealed partial class CompGUIGoddessLevelWithChallengeGrade
{
    /// <summary>The ring is open at its foot, where the level stands.</summary>
    internal static Node Card(RectShape p_Rect, out CompGUIGoddessLevelWithChallengeGrade o_Card)
    {
        float size = p_Rect.SizeDelta.X;
        Image medal = new() { keepsShape = true, catchesTouches = false };
        Image ring = new() { spriteName = "Round_Gold", fillKind = FillKind.Radial, catchesTouches = false };
        // The half turn lies on a node of its own, so that the ring alone is rotated and the medal
        // and the level stay upright.
        var turned = new Node("Ring", RectShape.Fill(3)) { ring };
        turned.LocalRotation = Turn.FromDegrees(new(0, 0, 180));
        var node = new Node("GoddessLevel", p_Rect)
        {
            new Node("Rim", RectShape.Fill()) { new Image { spriteName = "Round_Dark" } }, turned,
            new Node("Face", RectShape.Fill(size * 0.1f)) { new Image { spriteName = "Round_Dark", catchesTouches = false } },
            new Node("Medal", RectShape.At(0.5f, 0.5f, 0, size * 0.04f, size * 0.62f, size * 0.62f)) { medal },
            new Node("Plate", RectShape.At(0.5f, 0, 0, -size * 0.04f, size * 0.74f, size * 0.3f))
            {
                new Image { spriteName = "Pill", catchesTouches = false },
                Kit.Label(
                    "Level", RectShape.Fill(4, 0, 4, 3), out Text level,
                    Kit.LabelStyle with { Size = size * 0.22f, Wraps = false, SmallestSize = 10 }),
            },
        };
        // The component comes last because its required members need the finished parts, and the
        // level text only exists once the tree above has been built.
        node.Add(o_Card = new CompGUIGoddessLevelWithChallengeGrade { levelText = level, challengeIcon = medal, progress = ring });
        return node;
    }
}
