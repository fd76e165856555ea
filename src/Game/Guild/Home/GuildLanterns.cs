/*
 * Draws a sagging rope of small knots and hangs one lantern per step from it, evenly spread. Rope
 * and lanterns take their height from the same Sag, so they stay together when its curve changes.
 * Without steps the rope hangs bare.
 */
namespace ROzuredura;

/// <summary>What the guild does in a week lights one lantern after the other on a rope. Below each hangs what it gives.</summary>
internal static class GuildLanterns
{
    private static readonly TextStyle _score = Kit.LabelStyle with { Size = 17, Wraps = false, SmallestSize = 11 };

    public static Node Build(RectShape p_Rect, long p_Score, int p_Taken, params ReadOnlySpan<(long Score, string Icon)> p_Steps)
    {
        var rope = new Node("Rope", p_Rect);
        float room = p_Rect.SizeDelta.X, step = room / p_Steps.Length;
        for (int i = 0; i < 44; i++)
        {
            float part = (i + 0.5f) / 44;
            rope.Add(new Node("Knot", Kit.Spot(part * room - 9, Sag(part), 19, 6)) { new Image { spriteName = "Bar_White", color = Color.Of(0xB88A68),
                catchesTouches = false } });
        }
        for (int i = 0; i < p_Steps.Length; i++)
        {
            // The middle of the lantern's share: of five on 700, the first has part 0.1, its
            // centre at 70 and its left edge at 0.
            float part = (i + 0.5f) / p_Steps.Length;
            // Rewards count as taken from the first on, so p_Taken 2 marks lanterns 0 and 1.
            bool isLit = p_Score >= p_Steps[i].Score, isTaken = i < p_Taken;
            var lantern = new Node("Lantern", Kit.Spot(part * room - step / 2, Sag(part), step, 132));
            if (isLit) lantern.Add(Kit.Glimmer("Light", RectShape.At(0.5f, 1, 0, 30, 150, 150), isTaken ? 0xFFB050u : 0xFFE070u,
                isTaken ? 0.5f : 0.9f, 1.6f + i * 0.2f));
            lantern.With(
                Kit.Icon("Lamp", RectShape.At(0.5f, 1, 0, 4, 66, 78), isLit ? "Lantern_Lit" : "Lantern_Dark"),
                Kit.Icon("Gift", RectShape.At(0.5f, 1, 0, -66, 46, 46), isTaken ? "icon/check-mark/Leaf" : p_Steps[i].Icon),
                Kit.Label("Score", RectShape.At(0.5f, 1, 0, -106, step, 24), $"{p_Steps[i].Score:n0}",
                    _score with { Color = Color.Of(isLit ? 0xFFE9A0u : 0x9A92C8u) }));
            // Only a reward that is reached and not yet taken can be pressed.
            if (isLit && !isTaken) lantern.With(new Button()).Add(Kit.Icon("Call", RectShape.At(0.5f, 1, 26, -50, 30, 30), "Badge"));
            rope.Add(lantern);
        }
        return rope;

        // A parabola, 0 at both ends and 30 in the middle; part 0.1 gives 30 * (1 - 0.64) = 10.8.
        static float Sag(float p_Part) => 30 * (1 - MathF.Pow(p_Part * 2 - 1, 2));
    }
}
