/*
 * Draws the guild's score as two bars laid over each other, with a mark for each reward along
 * them. The gold bar shows halls and lines together and the blue one on top only the halls, so the
 * gold that stays visible is what the lines added. Bars and marks share one scale, set by the last
 * step.
 */
namespace ROzuredura;

/// <summary>The score runs along a bar of light past the rewards of its steps: halls in blue, full lines on top in gold.</summary>
internal static class BingoScore
{
    private static readonly TextStyle _small = Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 11 };

    public static Node Build(RectShape p_Rect, long p_Halls, long p_Lines, IReadOnlyList<SubTableItem_GuildBingoReward> p_Steps)
    {
        // The list must not be empty, and its last step must ask for the most, since that score is
        // the full length of the bar.
        long most = p_Steps[^1].needScore, all = p_Halls + p_Lines;
        float width = p_Rect.SizeDelta.X - 82;
        Node lines = Kit.Gauge("Lines", RectShape.At(0, 0.5f, 26, 0, width, 30), "Gold", out Image gold),
        halls = new Node("Halls", RectShape.At(0, 0.5f, 29, 0, width - 6, 24));
        var blue = new Image { spriteName = "Bar_Blue", fillKind = FillKind.Horizontal, fillAmount = (float)p_Halls / most, catchesTouches = false };
        // With 300 from halls, 100 from lines and 800 at most, blue fills 0.375 and gold 0.5. The
        // cast comes before the division, which would otherwise drop the fraction.
        gold.fillAmount = Math.Min(1, (float)all / most);
        var bar = new Node("Score", p_Rect)
        {
            lines, halls.With(blue),
            Kit.Label("All", RectShape.At(0, 1, 26, 6, 170, 44), $"{all:n0}", Kit.GloryStyle with { Size = 40, AlignX = 0, Outline = 5 }),
            Kit.Label("Sum", RectShape.At(0, 1, 140, 0, 200, 30), $"{p_Halls} + {p_Lines}",
                _small with { AlignX = 0, Size = 21, Color = Color.Of(0xC8BCF4) }),
        };
        foreach (SubTableItem_GuildBingoReward step in p_Steps)
        {
            // Step 0 gets no mark.
            if (step.step == 0) continue;
            bool isReached = all >= step.needScore;
            // Half of the mark's 60 is taken off to centre it on its score. At a width of 600, a
            // step at 400 of 800 lies at 26 + 300, so the mark starts at 296.
            var mark = new Node("Step", RectShape.At(0, 0.5f, 26 + width * step.needScore / most - 30, 0, 60, 60));
            if (isReached) mark.Add(Kit.Glimmer("Light", RectShape.Fill(-30), 0xFFC84C, 0.8f));
            bar.Add(mark.With(
                new Node("Round", RectShape.Fill()) { new Image { spriteName = isReached ? "Round_Gold" : "Round_Dark", catchesTouches = false } },
                Kit.Icon("Gift", RectShape.Of(42, 42), step.rewardAssetId),
                Kit.Label("Count", RectShape.At(0.5f, 0, 0, -8, 60, 22), $"{step.rewardAssetCount}", _small),
                Kit.Label("Need", RectShape.At(0.5f, 0, 0, -32, 60, 22), $"{step.needScore}",
                    _small with { Color = Color.Of(isReached ? 0xFFE9A0u : 0x9A90D0u) })));
        }
        return bar;
    }
}
