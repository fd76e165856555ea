/*
 * Builds the score display above a fight between two players. Build lays a shade, both sides and a
 * clock; Side draws either half, mirrored by its side number. The values are taken once while
 * building, and no reference to the bars or texts is handed out for later updates.
 */
namespace ROzuredura;

/// <summary>Over a fight of two players: their names, the life of both sides, and a flag for each team that can still come.</summary>
internal static class MatchScore
{
    public static Node Build(string p_MyName, float p_MyLife, int p_MyTeams, string p_OtherName, float p_OtherLife, int p_OtherTeams,
        string p_Time) => new("Score", RectShape.Band(1, 0, 170))
    {
        new Node("Shade", RectShape.Fill(0, 0, 0, -40)) { new Image { spriteName = "Fade", color = Color.Of(0x140A36, 0.8f),
            catchesTouches = false } },
        Side(0, p_MyName, p_MyLife, p_MyTeams, "Red"), Side(1, p_OtherName, p_OtherLife, p_OtherTeams, "Blue"),
        new Node("Clock", RectShape.At(0.5f, 1, 0, -20, 116, 116))
        {
            new Image { spriteName = "Button_Round", keepsShape = true, catchesTouches = false },
            Kit.Label("Time", RectShape.Fill(0, 0, 0, 6), p_Time, Kit.TitleStyle with { Size = 38 }),
        },
    };

    /// <summary>
    /// p_Side is the horizontal anchor and the text alignment, so 0 hugs the left edge and 1 the
    /// right; offsets change sign with it.
    /// </summary>
    private static Node Side(int p_Side, string p_Name, float p_Life, int p_Teams, string p_Color)
    {
        // The life goes into fillAmount unchanged, so it must be a fraction and not points. The
        // left bar fills in reverse, which makes the two bars mirror each other.
        Node bar = Kit.Gauge("Life", RectShape.At(p_Side, 1, p_Side == 0 ? 16 : -16, -66, 296, 34), p_Color, out Image life, 4);
        (life.fillAmount, life.isFillReversed) = (p_Life, p_Side == 0);
        var side = new Node("Side", RectShape.Fill())
        {
            bar, Kit.Label("Name", RectShape.At(p_Side, 1, p_Side == 0 ? 24 : -24, -22, 250, 40), p_Name,
                Kit.TitleStyle with { Size = 27, AlignX = p_Side }),
        };
        // Two flags are always drawn, so a lost team remains visible as an empty place.
        for (int i = 0; i < 2; i++)
        {
            // With one team left, flag 0 at the outer edge keeps its colour and flag 1 turns to
            // Night.
            bool isLeft = i < p_Teams;
            Node flag = Kit.Icon("Flag", RectShape.Fill(9), isLeft ? $"icon/flying-flag/{(p_Side == 0 ? "Rose" : "Sky")}" : "icon/flying-flag/Night");
            if (!isLeft) flag.Get<Image>()!.color = Color.White.WithAlpha(0.4f);
            // Offsets are 20 and 86 from the edge, negative on the right; flags of 62 in steps of
            // 66 leave a gap of 4.
            side.Add(new Node("Team", RectShape.At(p_Side, 1, (p_Side == 0 ? 1 : -1) * (20 + i * 66), -104, 62,
                62)) { new Image { spriteName = "Round_Dark", catchesTouches = false }, flag });
        }
        return side;
    }
}
