/*
 * Builds the row of pillars that compares the members' damage after a boss fight. A first pass
 * finds the largest share, and a second gives each member a column, a height relative to that
 * share, a figure and two labels.
 */
namespace ROzuredura;

/// <summary>After a fight everybody stands on a pillar as high as his share of the damage. The highest wears the crown.</summary>
internal static class DamagePillars
{
    private const float Foot = 96, Room = 330;

    private static readonly TextStyle _share = Kit.TitleStyle with { Size = 30 },
    _damage = Kit.LabelStyle with { Size = 18, Wraps = false, SmallestSize = 10 };

    /// <summary>In any order; shares are parts of one.</summary>
    public static Node Build(RectShape p_Rect, params ReadOnlySpan<(string Dragon, float Share, string Damage)> p_Members)
    {
        var pillars = new Node("Pillars", p_Rect);
        // The small floor keeps the division below from being by zero when nobody did damage; then
        // all pillars have the bare height of 96 and nobody is best.
        float width = p_Rect.SizeDelta.X / p_Members.Length, most = 0.0001f;
        foreach ((_, float share, _) in p_Members) most = Math.Max(most, share);
        for (int i = 0; i < p_Members.Length; i++)
        {
            (string dragon, float share, string damage) = p_Members[i];
            // The best pillar is 96 + 330 = 426 high, and one with half the best share is 96 + 165
            // = 261. Figures shrink with narrow columns: a width of 100 gives 142.
            float height = Foot + Room * share / most, size = Math.Min(196, width * 1.42f);
            Node figure = Kit.Figure("Dragon", RectShape.At(0.5f, 1, 0, size - 26, size, size), out ModelView model, 0.6f,
                (i - p_Members.Length / 2) * -10);
            model.modelName = dragon;
            // Equal top shares all count as best, so a tie gives several crowns.
            bool isBest = share >= most;
            model.Play(isBest ? "Happy" : "Idle");
            var pillar = new Node("Pillar", RectShape.At(0, 0, i * width + 5, 0, width - 10, height)) { new Image { spriteName = "Pillar",
                catchesTouches = false } };
            if (isBest) pillar.With(new Node("Sun", RectShape.At(0.5f, 1, 0, 300, 460, 460)) { Kit.Rays(RectShape.Fill()) },
                Kit.Icon("Crown", RectShape.At(0.5f, 1, 0, size + 22, 78, 60), "icon/crown/Gold").With(Kit.Bounce(new(0, 8))));
            pillars.Add(pillar.With(
                figure, Kit.Label("Share", RectShape.Band(1, -46, 40), $"{share:0%}", _share),
                Kit.Label("Damage", RectShape.Band(0, 12, 26), damage, _damage)));
        }
        return pillars;
    }
}
