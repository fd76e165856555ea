/*
 * Builds a hole whose image masks what lies in it: a dark ground, a glimmer in the caller's
 * colour, a wandering eye and a shaded lid.
 */
namespace ROzuredura;

/// <summary>What looked through the crack in the sky. It keeps looking around for whoever looks back.</summary>
internal static class RiftEye
{
    public static Node Build(RectShape p_Rect, uint p_Light)
    {
        var lid = new Node("Lid", RectShape.Band(1, 0, 190)) { new Image { spriteName = "Fade", color = Color.Of(0x3A0A5A, 0.8f),
            catchesTouches = false } };
        var eye = new Node("Eye", RectShape.Of(430, 430))
        {
            new Image { spriteName = "Rift_Eye", catchesTouches = false },
            Kit.Wander(new(66, 22), 7),
        };
        // The lid is added last, to lie over the eye wherever that wanders; outside the hole's
        // shape the mask cuts both off.
        return new("Hole", p_Rect)
        {
            new Image { spriteName = "Rift_Hole", isMask = true, catchesTouches = false },
            new Node("Deep", RectShape.Fill()) { new Image { color = Color.Of(0x2A0A4A), catchesTouches = false } },
            Kit.Glimmer("Light", RectShape.Fill(-40), p_Light, 0.8f), eye, lid,
        };
    }
}
