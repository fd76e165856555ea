namespace ROzuredura;

/// <summary>What a row of a league says of a player.</summary>
internal sealed record LeagueEntry(int Rank, string Name, string Guild, string Points, string[] Dragons, bool IsMe = false);

/// <summary>Rows for all ranking lists. The colour at their edge tells what happens at midnight: up, stay or down.</summary>
internal static class LeagueRow
{
    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 };

    public static Node Build(LeagueEntry p_Entry, string p_EdgeColor)
    {
        Node dragons = new("Team", RectShape.At(1, 0.5f, -150, 0, 170, 46)) { new HorizontalList { spacing = 4, align = Align.Right } };
        foreach (string dragon in p_Entry.Dragons) dragons.Add(Face(dragon, 46));
        return new("Row", RectShape.Of(0, 58))
        {
            new Image { spriteName = p_Entry.IsMe ? "Button_Gold" : "Panel_RowDark" },
            new Node("Edge", RectShape.At(0, 0.5f, 8, 2, 7, 38)) { new Image { spriteName = $"Bar_{p_EdgeColor}", catchesTouches = false } },
            Kit.Label("Rank", RectShape.At(0, 0.5f, 20, 2, 62, 50), $"{p_Entry.Rank}", Kit.TitleStyle with { Size = 28 }),
            Kit.Label("Name", RectShape.At(0, 0.5f, 88, 12, 240, 28), p_Entry.Name, _name),
            Kit.Label("Guild", RectShape.At(0, 0.5f, 88, -12, 240, 22), p_Entry.Guild,
                _name with { Size = 16, Color = Color.Of(p_Entry.IsMe ? 0xFFFFFFu : 0xB8AEE0u) }),
            dragons, Kit.Label("Points", RectShape.At(1, 0.5f, -14, 2, 128, 40), p_Entry.Points,
                _name with { AlignX = 1, Color = Color.Of(0xFFF3C0) }),
        };
    }

    /// <summary>Lies between two rows where one zone ends.</summary>
    public static Node Border(string p_Icon, string p_Words, uint p_Color) => new("Border", RectShape.Of(0, 26))
    {
        new Node("Line", RectShape.Band(0.5f, 0, 3, 6)) { new Image { color = Color.Of(p_Color, 0.8f), catchesTouches = false } },
        new Node("Plate", RectShape.Of(230, 28))
        {
            new Image { spriteName = "Pill", catchesTouches = false }, new HorizontalList { align = Align.Center, spacing = 6 },
            Kit.Icon("Sign", RectShape.Of(24, 24), p_Icon),
            new Node("Words", RectShape.Of(20, 26)) { new Text { text = p_Words, fitsWidth = true,
                style = Kit.LabelStyle with { Size = 17, Color = Color.Of(p_Color), Wraps = false } } },
        },
    };

    /// <summary>A dragon's face on the frame of its rarity.</summary>
    public static Node Face(string p_Dragon, float p_Size)
    {
        Node face = Kit.Portrait("Face", RectShape.Of(p_Size, p_Size), out Image card, out Image icon, out Image star);
        string rarity = p_Dragon.Split('_')[2];
        card.spriteName = $"Frame_{char.ToUpperInvariant(rarity[0])}{rarity[1..]}";
        icon.spriteName = p_Dragon;
        star.Node.SetActive(false);
        return face;
    }
}
