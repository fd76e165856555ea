/*
 * Builds a league row and fills it with a player's data. Create makes the nodes once, a rank row
 * with a coloured bar and a border below it, and hands them to the component. Set can then be
 * called again and again for other players: it asks the window for the zones of this rank and the
 * next, and from the two decides on bar and border.
 */
namespace ROzuredura;

/// <summary>A row of a league. The colour at its edge tells what happens at midnight: up, stay or down. A line lies where one zone ends.</summary>
internal sealed class LeagueEntry : Component, ISet<CompGUIUserRankItem.Data>
{
    public required CompGUIUserRankItem row;
    /// <summary>
    /// Is also asked for the rank after the one shown, so it has to answer beyond the last rank
    /// too; None there means no border.
    /// </summary>
    public required Func<int, LeagueZone> getZone;
    public required Image edge;
    public required Node border;
    public required Text borderText;
    public required Image borderIcon;

    public static Node Create(CompGUIWindow_RankingPVP p_Window, RankingKind p_Kind)
    {
        Node row = CompGUIUserRankItem.Row(p_Kind, p_Window.ActivePopUserInfo);
        Image edge = new() { catchesTouches = false };
        row.Add(new Node("Edge", RectShape.At(0, 0.5f, 8, 2, 7, 40)) { edge });
        TextStyle style = Kit.LabelStyle with { Size = 17, Wraps = false };
        Node border = new("Border", RectShape.Of(0, 28))
        {
            new Node("Line", RectShape.Band(0.5f, 0, 3, 6)) { new Image { color = Color.Of(0xB8AEE0, 0.6f), catchesTouches = false } },
            new Node("Plate", RectShape.Of(270, 28))
            {
                new Image { spriteName = "Pill", catchesTouches = false }, new HorizontalList { align = Align.Center, spacing = 6 },
                Kit.Picture("Sign", RectShape.Of(24, 24), out Image icon),
                new Node("Words", RectShape.Of(20, 26)) { (new Text { fitsWidth = true, style = style }) },
            },
        };
        return new("Entry", RectShape.Of(0, 62))
        {
            new VerticalList { spacing = 3, fillsAcross = true, fitsContent = true },
            new LeagueEntry
            {
                row = row.Get<CompGUIUserRankItem>()!, getZone = p_Window.Get_Zone, edge = edge, border = border, borderIcon = icon,
                borderText = border.Find("Words")!.Get<Text>()!,
            },
            row, border,
        };
    }

    public void Set(CompGUIUserRankItem.Data p_T)
    {
        row.Set(p_T);
        (LeagueZone zone, LeagueZone next) = (getZone(p_T.rank), getZone(p_T.rank + 1));
        edge.Node.SetActive(zone != LeagueZone.None);
        // Stay falls to the default. None does as well, but then the bar has just been hidden.
        edge.spriteName = zone switch { LeagueZone.Up => "Bar_Green", LeagueZone.Down => "Bar_Red", _ => "Bar_Blue" };
        // If ranks 1 to 3 go up and 4 stays, the row of rank 3 compares Up with Stay and carries
        // the line. Rows 1 and 2 see the same zone twice and carry none.
        bool isBorder = zone != next && next != LeagueZone.None;
        border.SetActive(isBorder);
        if (!isBorder) return;
        // The zone above the line decides the words: leaving Up gives the green sign, while Stay
        // followed by Down gives the red one.
        bool isUp = zone == LeagueZone.Up;
        borderIcon.spriteName = isUp ? "icon/upgrade/Leaf" : "icon/plain-arrow/Rose";
        // The 0 is set as well, because the same row may have shown a turned arrow before.
        borderIcon.Node.LocalRotation = Turn.FromDegrees(new Vector3(0, 0, isUp ? 0 : 180));
        borderText.text = JTableManager.Get_String(isUp ? Str_UI_League_UpFromHere : Str_UI_League_DownFromHere);
        borderText.color = Color.Of(isUp ? 0x9BE85Au : 0xFF9A8Au);
    }
}

/// <summary>What midnight brings a rank of a league.</summary>
internal enum LeagueZone { None, Up, Stay, Down }
