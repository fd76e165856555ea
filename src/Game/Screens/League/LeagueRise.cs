/*
 * Builds the full-screen announcement of a change of league, from ready texts and crest names.
 * p_IsUp decides the mood: rays, confetti and a warm light on the way up, a blue light alone on
 * the way down. The caller owns the confirm button and has to give it its action, since nothing
 * here closes the screen.
 */
namespace ROzuredura;

/// <summary>Midnight in the league: the old crest stays behind, and the new one comes with light. On the way down it only rains a little.</summary>
internal static class LeagueRise
{
    public static Node Build(string p_OldCrest, string p_NewCrest, string p_NewLeague, string p_Rank, string p_Message, bool p_IsUp, Button p_Confirm)
    {
        // Only the cover is in the tree at first, because what follows depends on the direction
        // and the order of adding matters.
        var rise = new Node("Rise", RectShape.Fill()) { Kit.Cover(out _, 0.78f) };
        // Added before the crest and the texts so that the rays and confetti lie behind them.
        if (p_IsUp) rise.With(Kit.Rays(RectShape.At(0.5f, 0.5f, 0, 130, 1100, 1100)),
            Kit.Confetti(RectShape.At(0.5f, 0.5f, 0, -200, 10, 10), 90, 1300));
        // The new crest appears twice, large inside the laurels and small at the end of the way
        // from old to new. The arrow between the small ones is the same picture turned by 90 or
        // -90.
        return rise.With(
            Kit.Glimmer("Light", RectShape.At(0.5f, 0.5f, 0, 130, 620, 620), p_IsUp ? 0xFFC850u : 0x6A8AE0u, 0.8f),
            Kit.Label("Rank", RectShape.At(0.5f, 0.5f, 0, 420, 600, 90), p_Rank, Kit.GloryStyle with { Size = 78 }),
            Kit.Icon("Laurels", RectShape.At(0.5f, 0.5f, 0, 110, 560, 520), "icon/laurels/Leaf"),
            Kit.Icon("New", RectShape.At(0.5f, 0.5f, 0, 136, 300, 300), p_NewCrest).With(Kit.Flicker(3)),
            new Node("Ribbon", RectShape.At(0.5f, 0.5f, 0, -96, 560, 110)) { new Image { spriteName = "Panel_Header", catchesTouches = false },
                Kit.Label("League", RectShape.Fill(20, 8, 20, 18), p_NewLeague, Kit.GloryStyle with { Size = 56 }) },
            new Node("Way", RectShape.At(0.5f, 0.5f, 0, -208, 320, 80))
            {
                new HorizontalList { spacing = 22, align = Align.Center }, Kit.Icon("Old", RectShape.Of(70, 70), p_OldCrest),
                Kit.Icon("Arrow", RectShape.Of(46, 46), "icon/plain-arrow/Leaf", p_IsUp ? 90 : -90),
                Kit.Icon("Next", RectShape.Of(70, 70), p_NewCrest),
            },
            Kit.Label("Message", RectShape.At(0.5f, 0.5f, 0, -300, 560, 70), p_Message, Kit.LabelStyle with { Size = 25 }),
            Kit.WordButton("Confirm", RectShape.At(0.5f, 0.5f, 0, -410, 300, 96), Str_Word_Confirm, p_Confirm, ButtonLook.Green, 36));
    }
}
