/*
 * Builds the card that sums up a player's day in the league. Crest, names, rank, record and points
 * are shown as the caller wrote them. Only the fights are worked out here, once as a row of icons
 * and once as a number of those left.
 */
namespace ROzuredura;

/// <summary>Where the player stands today: his league's crest, his place, his fights and what is left of them.</summary>
internal static class LeagueCard
{
    private static readonly TextStyle _note = Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 };

    public static Node Build(RectShape p_Rect, string p_Crest, string p_League, string p_Rank, string p_Record, string p_Points, int p_Fought,
        int p_Most)
    {
        // Five cells of 34 with four gaps of 5 take 190 of the 196 width, and two rows of 28 with
        // a gap of 2 fill the 58 height, so the box holds ten fights.
        var torches = new Node("Fights", RectShape.At(1, 0, -24, 14, 196, 58)) { new GridList { cellSize = new(34, 28), columns = 5,
            spacing = new(5, 2) } };
        // Spent fights come first: with 3 of 10 fought there are three Night icons, then seven
        // Gold ones, and the Left label reads "7 / 10". Keep p_Fought between 0 and p_Most so that
        // icons and label agree.
        for (int i = 0; i < p_Most; i++) torches.Add(Kit.Icon("Fight", RectShape.Of(34, 28),
            i < p_Fought ? "icon/crossed-swords/Night" : "icon/crossed-swords/Gold"));
        return new("Card", p_Rect)
        {
            new Image { spriteName = "Panel_Navy" },
            new Node("Rim", RectShape.Fill(-4)) { new Image { spriteName = "Select", catchesTouches = false } },
            Kit.Glimmer("Light", RectShape.At(0, 0.5f, -34, 8, 230, 230), 0xFFC860, 0.55f),
            Kit.Icon("Crest", RectShape.At(0, 0.5f, 8, 6, 142, 142), p_Crest),
            Kit.Label("League", RectShape.At(0, 1, 158, -10, 300, 38), p_League, Kit.TitleStyle with { Size = 30, AlignX = 0 }),
            Kit.Label("Rank", RectShape.At(0, 0, 158, 10, 116, 70), p_Rank, Kit.GloryStyle with { Size = 52, AlignX = 0 }),
            Kit.Label("Points", RectShape.At(0, 0, 282, 42, 180, 30), p_Points, _note with { Color = Color.Of(0xFFE9A0), Size = 25 }),
            Kit.Label("Record", RectShape.At(0, 0, 282, 14, 180, 28), p_Record, _note),
            Kit.Label("Left", RectShape.At(1, 1, -24, -8, 196, 34), $"{p_Most - p_Fought} / {p_Most}", _note with { AlignX = 1, Size = 26 }), torches,
        };
    }
}
