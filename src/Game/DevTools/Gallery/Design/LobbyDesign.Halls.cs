/*
 * Shows the guild's bingo of halls as a board of five by five, with a bonus at the end of each row
 * and column. The letters in _board decide the state of each hall, and everything else about a
 * hall is worked out from its row and column, so the picture is the same at each opening. The
 * rewards below the board come from a table.
 */
namespace ROzuredura;

internal static partial class LobbyDesign
{
    /// <summary>A letter a hall: dark, free, in a fight, done, or done on a full line.</summary>
    private static readonly string[] _board = ["DFDAD", "BBBBB", "DAGDF", "FDADF", "FAFFD"];

    private static void Show_Halls() => Open(WindowId.GuildBoss, static () =>
    {
        Node scene = Kit.Scene("Scene_Chapel", out Node chapel);
        string[] attributes = [AttributeId.Neutral, AttributeId.Fire, AttributeId.Water, AttributeId.Tree];
        for (int row = 0; row < 5; row++)
        for (int column = 0; column < 5; column++)
        {
            // Runs from 0 to 24, row by row; cell 12 is the middle, where the board has its G.
            int cell = row * 5 + column;
            // B has no case of its own: any letter other than A, F, G and D becomes Bingo.
            BingoPaneState state = _board[row][column] switch { 'A' => BingoPaneState.Dark, 'F' => BingoPaneState.Free,
                'G' => BingoPaneState.Fighting, 'D' => BingoPaneState.Done, _ => BingoPaneState.Bingo };
            // The attribute moves by 3 (mod 4) from column to column and by 2 or 3 from row to
            // row, so halls side by side or one above the other never share one. The number 3 +
            // cell * 7 % 6 stays within 3 to 8, and cells 4, 10, 16 and 22 get a 2 instead of a 1.
            chapel.Add(new Node("Cell", Kit.Spot(66 + column * 106, 408 + row * 106, 100, 100)).With(
                BingoPane.Build(attributes[(column * 3 + row * 2 + row / 2) % 4], cell * 5 % 7, state, 3 + cell * 7 % 6, cell % 6 == 4 ? 2 : 1,
                    cell == 12, Noon)));
        }
        // A step of 106, like the halls, keeps each bonus level with its line. Only row 1 gets the
        // flag, as its letters are all B; change this together with _board.
        for (int i = 0; i < 5; i++) chapel.With(BingoPane.Bonus(Kit.Spot(600, 430 + i * 106, 56, 56), 30, i == 1),
            BingoPane.Bonus(Kit.Spot(88 + i * 106, 942, 56, 56), 30, false));
        chapel.Add(GuildBanner.Rose(Kit.Spot(285, 211, 150, 150), Emblem("1", "0", 0xC8405A)));
        return
        [
            scene, Kit.ScreenTitle(Str_UI_GuildBoss_Title),
            new Node("Time", RectShape.At(1, 1, -16, -112, 160, 44)) { Kit.Figure("Remain", RectShape.At(1, 1, 0, 0, 160, 42),
                "icon/stopwatch/Silver", out Text remain).Say(remain, "14:20:33") },
            new Node("Ticket", RectShape.At(0, 1, 16, -112, 160, 44)) { Kit.Figure("Count", RectShape.At(0, 1, 0, 0, 160, 42),
                "Asset_GuildMissionTicket", out Text count).Say(count, "1 / 1") },
            new Node("Seasons", RectShape.At(1, 0, -22, Kit.HudBottom + 128, 320, 60))
            {
                new HorizontalList { spacing = 10, align = Align.Right },
            }.With(
                Kit.SignButton("Before", RectShape.Of(74, 60), "icon/moon/Night", static () => { }, ButtonLook.Violet, 34),
                Kit.SignButton("Now", RectShape.Of(74, 60), "icon/sunrise/Gold", static () => { }, ButtonLook.Gold, 38),
                Kit.WordButton("Take", RectShape.Of(150, 60), Str_Word_GetReward, static () => { }, ButtonLook.Grey, 22)),
            BingoScore.Build(RectShape.At(0.5f, 0, 0, Kit.HudBottom + 10, 700, 150), 246, 60,
                [.. Tables.Get_SubTable<SubTable_GuildBingoReward>().tableItem_Dic.Values]),
        ];
    }, GuildTabs);
}
