/*
 * Shows the league from several sides: the ranking, a match, a promotion and the hall of fame. The
 * dragon names declared here are constants that the guild and hall screens use too. The ranking
 * and the hall of fame open a window, whereas the match sets up fighters on a field and puts its
 * score over it. The promotion builds on the match by calling it first.
 */
namespace ROzuredura;

internal static partial class LobbyDesign
{
    private const string Noon = "dragon_fire_legendary_noon_3", Lantern = "dragon_neutral_legendary_lantern_3",
    Tidebell = "dragon_water_legendary_tidebell_3", Oldroot = "dragon_tree_legendary_oldroot_3";
    private const string Kiln = "dragon_fire_epic_kiln_4", Moth = "dragon_neutral_epic_moth_4", Pearl = "dragon_water_epic_pearl_3",
    Bramble = "dragon_tree_epic_bramble_2", Furnace = "dragon_fire_chronicle_furnace_2", Hourglass = "dragon_neutral_chronicle_hourglass_2";

    /// <summary>
    /// Must stay in order of rank, since the rows and the border between them follow the order of
    /// the array. Points holds bare digits, which Show_League turns into words.
    /// </summary>
    private static readonly LeagueEntry[] _group =
    [
        new(24, "noodlewing", "Moonmill", "131", [Kiln, Pearl, Moth]), new(25, "MossyBoots", "Sevenoaks", "127", [Bramble, Moth, Kiln]),
        new(26, "Captain_Crumb", "Teatime", "124", [Pearl, Kiln, Bramble]), new(27, "Maro", "Emberfolk", "120", [Kiln, Moth, Tidebell], true),
        new(28, "Tuesday", "Nightowls", "118", [Moth, Bramble, Pearl]), new(29, "Snailmail", "Windfall", "105", [Pearl, Pearl, Kiln]),
    ];

    /// <summary>
    /// Accepts plain digits only: a text with a thousands separator, such as 1,200, would throw.
    /// </summary>
    private static string Points(string p_Count) =>
        Words(Str_UI_RankingPvp_WinPointFormat, int.Parse(p_Count, System.Globalization.CultureInfo.InvariantCulture));

    private static void Show_League() => Open(WindowId.RankingPVP, static () =>
    {
        Node scene = Kit.Scene("Scene_Stadium", out Node stadium, 80);
        stadium.Add(Podium.Build(50, 516, (Furnace, "Ashlord", Points("512")), (Hourglass, "QuietTea", Points("466")),
            (Oldroot, "Bramblina", Points("391"))));
        Node rows = Kit.Stack("Rows", 5, new(10, 4, 16, 12));
        foreach (LeagueEntry entry in _group)
        {
            // The copy made by with keeps the bare digits in _group; if the words were stored
            // there, the next opening could not parse them.
            rows.Add(LeagueRow.Build(entry with { Points = Points(entry.Points) }, entry.Rank < 26 ? "Green" : "Blue"));
            // Closes the upper part after rank 25, so 24 and 25 stand in green above the border
            // and 26 to 29 in blue below it.
            if (entry.Rank == 25) rows.Add(LeagueRow.Border("icon/upgrade/Leaf", Words("Str_League_Middle"), 0x9BE85A));
        }
        // The card repeats rank 27 and 120 points from Maro's entry by hand, so both places have
        // to be changed together.
        return
        [
            scene, Kit.ScreenTitle(Str_UI_MainMenu_RankingPVP), LeagueDoors.Build(false),
            LeagueCard.Build(RectShape.At(0.5f, 1, 0, -548, 690, 136), "UI_League_Shield", Words("Str_League_Bottom"), Words(Str_Word_Rank, 27),
                Words(Str_UI_RankingPvp_TodayRecord, 5, 2), Points("120"), 7, 10),
            LeagueTabs.Build(RectShape.At(0.5f, 1, 0, -708, 690, 62), 2, 2, "Str_League_Top", "Str_League_Middle", "Str_League_Bottom"),
            Kit.Scroll(RectShape.Fill(6, 776, 6, 176), rows, out _),
            LeagueTeams.Build([Kiln, Tidebell, Moth], [Pearl, Bramble, Lantern], new(), Words("Str_Word_Fight"), "3"),
        ];
    });

    private static void Show_Match()
    {
        var fight = new Skirmish("PVP");
        string[] mine = [Noon, Tidebell, Lantern], others = [Furnace, Oldroot, Hourglass];
        for (int i = 0; i < 3; i++)
        {
            // The three stand at x -2.3, 0 and 2.3. For the middle one i % 2 is 1, which moves it
            // 0.8 towards the other side: z is -3, -2.2, -3 here and 6, 5.2, 6 for the opponents.
            fight.Add(mine[i], AllyFlagsType.Good, new(i * 2.3f - 2.3f, 0, -3 + i % 2 * 0.8f), 3);
            fight.Add(others[i], AllyFlagsType.Evil, new(i * 2.3f - 2.3f, 0, 6 - i % 2 * 0.8f), 3);
        }
        DesignPages.Open_Over(MatchScore.Build("Maro", 0.82f, 2, "Ashlord", 0.46f, 1, "47"));
    }

    private static void Show_Promotion()
    {
        // The match comes first, so the promotion is added over a field that already has its
        // fighters and score.
        Show_Match();
        DesignPages.Open_Over(LeagueRise.Build("UI_League_Shield", "UI_League_Trophy", Words("Str_League_Middle"), Words(Str_Word_Rank, 12), "", true, new()));
    }

    private static void Show_Fame() => Open(WindowId.RankingPVP, static () =>
    {
        // Nine frames in three columns: 3 * 208 + 2 * 22 = 668 of the 680 in width, and 3 * 282 +
        // 2 * 20 = 886 of the 900 in height. A tenth would need a fourth row and no longer fit.
        Node scene = Kit.Scene("Scene_Chapel", out Node hall),
        wall = new("Wall", Kit.Spot(20, 420, 680, 900)) { new GridList { cellSize = new(208, 282), columns = 3, spacing = new(22, 20),
            align = Align.Upper } };
        (string, string, int)[] names = [(Furnace, "Ashlord", 31), (Hourglass, "QuietTea", 24), (Oldroot, "Bramblina", 19), (Noon, "noodlewing", 12),
            (Tidebell, "Snailmail", 9), (Lantern, "MossyBoots", 7), (Kiln, "Tilia", 4), (Pearl, "Captain_Crumb", 2), (Moth, "Tuesday", 1)];
        // Frames hang in the order of the array, written from the most wins of 31 down to 1; the
        // width 208 repeats the cell's.
        foreach ((string dragon, string name, int times) in names) wall.Add(FameFrame.Build(208, dragon, name, Words("Str_Word_Count", times)));
        return [scene, new Node("Dark", RectShape.Fill()) { new Image { color = Color.Of(0x2A1020, 0.5f), catchesTouches = false } },
            new Node("Hall", RectShape.At(0.5f, 0.5f, 0, 200, 720, 1440)).With(wall), Kit.ScreenTitle(Str_UI_MainMenu_RankingPVP)];
    });
}
