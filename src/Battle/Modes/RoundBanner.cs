/*
 * Builds the banner for the number of a round as an inactive node. The caller writes the number
 * into o_Number and activates the node, which sets off the "Show" motion.
 */
namespace ROzuredura;

/// <summary>The number of a round springs up before its fight begins.</summary>
internal static class RoundBanner
{
    public static Node Create(out Text o_Number, params ReadOnlySpan<Node> p_Additions)
    {
        // The animator goes onto the medal and not the banner itself, so the rays and the
        // additions lie outside its node.
        Animator motion = Kit.JumpMotion();
        motion.StateOnEnable = "Show";
        return new Node("Round", RectShape.At(0.5f, 0.66f, 0, 0, 190, 190), active: false)
        {
            new UiGroup { touches = false }, Kit.Rays(RectShape.Of(560, 560)),
            new Node("Medal", RectShape.Fill())
            {
                motion, new Image { spriteName = "Round_Gold", catchesTouches = false },
                new Node("Glass", RectShape.Fill(12)) { new Image { spriteName = "Round_Dark", catchesTouches = false } },
                Kit.Label("RoundText", RectShape.Fill(10), out o_Number, Kit.GloryStyle with { Size = 110 }),
            },
        }.With(p_Additions);
    }
}
