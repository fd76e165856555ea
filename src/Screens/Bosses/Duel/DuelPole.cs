/*
 * Draws the duel's scale as a tube with a bell on top, lines along it and a plate for each mark.
 * Build goes through the marks from highest to lowest and pushes a plate down when the one above
 * needs the room. The tube is filled to the player's own score.
 */
namespace ROzuredura;

/// <summary>A pole to measure blows by. The best of all players have left their marks on it, and the player's own one glows.</summary>
internal static class DuelPole
{
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 19, AlignX = 0, Wraps = false, SmallestSize = 12 };

    /// <summary>So much of the pole belongs to one mark alone.</summary>
    private const float OwnPart = 0.088f;

    /// <param name="Height">A part of the pole's own.</param>
    public sealed record Mark(float Height, int Rank, string Name, long Score, bool IsMe);

    public static Node Build(RectShape p_Rect, List<Mark> p_Marks)
    {
        float height = p_Rect.SizeDelta.Y;
        Node tube = Kit.Gauge("Tube", RectShape.At(0, 0, 14, 0, 40, height), "Red", out Image mercury, 6);
        mercury.fillKind = FillKind.Vertical;
        var pole = new Node("Pole", p_Rect)
        {
            tube, new Node("Bell", RectShape.At(0, 1, -14, 70, 96, 96)) { new Image { spriteName = "icon/ringing-bell/Gold", keepsShape = true,
                catchesTouches = false }, Kit.Sway(6, 1.1f) },
            Kit.Icon("Foot", RectShape.At(0, 0, -16, -34, 100, 76), "icon/anvil/Night"),
        };
        // Eleven lines divide the pole into twelfths, and every third is wider. At a height of 700
        // the sixth lies at 350.
        for (int i = 1; i < 12; i++)
            pole.Add(new Node("Line", RectShape.At(0, 0, 18, height * i / 12, i % 3 == 0 ? 32 : 18, 3))
            {
                new Image { color = Color.Of(0xFFFFFF, 0.45f), catchesTouches = false },
            });
        // The highest part that the next plate may take. With scores of 1, 0.97 and 0.5 the first
        // stands at 1 and leaves 0.912, so the second drops to 0.912, while the third keeps 0.5.
        // On a pole of 700, 0.088 is about 62, enough for a plate of 54.
        float free = 1;
        foreach ((float score, int rank, string name, long damage, bool isMe) in p_Marks.OrderByDescending(static mark => mark.Height))
        {
            // The filling takes the true score, not the place to which the plate may have been
            // pushed.
            if (isMe) mercury.fillAmount = score;
            float part = Math.Min(score, free);
            free = part - OwnPart;
            // Half of the plate's 54 is taken off, so that its middle lies at the measured height.
            var mark = new Node("Mark", RectShape.At(0, 0, 48, height * part - 27, isMe ? 272 : 246,
                54)) { new Image { spriteName = isMe ? "Button_Gold" : "Panel_RowDark", catchesTouches = false } };
            if (isMe) mark.With(Kit.Glimmer("Light", RectShape.Fill(-34), 0xFFB040, 0.7f));
            pole.Add(mark.With(
                Kit.Label(
                    "Rank", RectShape.At(0, 0.5f, 9, 2, 56, 44), JTableManager.Get_StringFormat(Str_Word_Rank, rank),
                    Kit.TitleStyle with { Size = 25, SmallestSize = 14, Wraps = false }),
                Kit.Label("Name", RectShape.Fill(74, 3, 10, 27), out Text who, _name),
                Kit.Label("Score", RectShape.Fill(74, 25, 10, 8), $"{damage:n0}", _name with { Size = 17, Color = Color.Of(0xFFE9A0) })));
            who.Take_Literally();
            who.text = name;
        }
        return pole;
    }
}
