/*
 * Builds the eye in the rift and the arc of level moons under it. Build layers a light, a
 * wandering eye and a shaded lid inside a masked hole. Levels places the moons around the selected
 * one, shrinking and sinking them with distance.
 */
namespace ROzuredura;

/// <summary>What looked through the crack in the sky. It keeps looking around for whoever looks back.</summary>
internal static class RiftEye
{
    public static Node Build(RectShape p_Rect)
    {
        var lid = new Node("Lid", RectShape.Band(1, 0, 190)) { new Image { spriteName = "Fade", color = Color.Of(0x3A0A5A, 0.8f),
            catchesTouches = false } };
        var eye = new Node("Eye", RectShape.Of(430, 430))
        {
            new Image { spriteName = "Rift_Eye", catchesTouches = false },
            Kit.Wander(new(66, 22), 7),
        };
        // The hole's picture is the mask, so the eye can wander and the light can reach past the
        // edge without showing outside it.
        return new("Hole", p_Rect)
        {
            new Image { spriteName = "Rift_Hole", isMask = true, catchesTouches = false },
            new Node("Deep", RectShape.Fill()) { new Image { color = Color.Of(0x2A0A4A), catchesTouches = false } },
            Kit.Glimmer("Light", RectShape.Fill(-40), 0xFF7AD8, 0.8f), eye, lid,
        };
    }

    /// <summary>The levels hang below it as moons; one that is still too high is dark.</summary>
    public static Node Levels(RectShape p_Rect, int p_Selected, int p_Open, int p_Count)
    {
        var levels = new Node("Levels", p_Rect);
        for (int i = 0; i < p_Count; i++)
        {
            // Negative to the left of the selected level, 0 for it, and positive to the right.
            int way = i - p_Selected;
            // The selected moon is 132 wide at x 0. One step away it is 80 at 112, two steps 68 at
            // 200, and three steps 58 at 288, where the lower limit replaces 56.
            float size = way == 0 ? 132 : Math.Max(58, 92 - Math.Abs(way) * 12), x = Math.Sign(way) * (112 + (Math.Abs(way) - 1) * 88);
            // Leaves at most seven moons, three on each side.
            if (Math.Abs(way) > 3) continue;
            var moon = new Node("Level", RectShape.At(0.5f, 0.5f, x, -Math.Abs(way) * 9, size, size));
            if (way == 0) moon.With(Kit.Glimmer("Light", RectShape.Fill(-60), 0xFFB0F0, 0.9f));
            levels.Add(moon.With(
                new Node("Round", RectShape.Fill()) { new Image { spriteName = i < p_Open ? "Round_Gold" : "Round_Dark", keepsShape = true },
                    new Button() },
                Kit.Label("Number", RectShape.Fill(0, 0, 0, 4), StringUtil.Get_Roman(i + 1), Kit.TitleStyle with { Size = size * 0.42f })));
            if (i >= p_Open) moon.Add(Kit.Icon("Padlock", RectShape.At(1, 0, 4, -4, size * 0.42f, size * 0.42f), "icon/padlock/Silver"));
        }
        return levels;
    }
}
