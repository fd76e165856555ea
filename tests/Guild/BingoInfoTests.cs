/*
 * Checks what state BingoInfo.Get_States gives each hall of a two by two board for one player at
 * one moment. Board and Cell build the data without a booted client or a server. The time is
 * passed in, so the tests choose how old a fight is by adding minutes to Now, at which each cell
 * starts.
 */
using static ROzuredura.CompGUIGuildBingoCell.StateType;
using Cells = ROzuredura.NetDataGuildBingo.CellStateType;

namespace ROzuredura.Tests.Guild;

public sealed class BingoInfoTests
{
    private const long Me = 7, Somebody = 8;

    private static readonly DateTime Now = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);

    /// <summary>Two by two: the left column is won, the upper right hall is fought for, the last one free.</summary>
    [Theory]
    [InlineData(29, Somebody, true, true, false, new[] { Bingo, Challenging, Bingo, Challengeable })]
    [InlineData(30, Somebody, true, true, false, new[] { Bingo, Challengeable, Bingo, Challengeable })]
    [InlineData(29, Me, true, true, false, new[] { Bingo, Challengeable, Bingo, None })]
    [InlineData(30, Me, true, true, false, new[] { Bingo, Challengeable, Bingo, Challengeable })]
    [InlineData(29, Somebody, true, false, false, new[] { Bingo, Challenging, Bingo, None })]
    [InlineData(29, Me, true, false, true, new[] { Bingo, Challengeable, Bingo, Challengeable })]
    [InlineData(29, Somebody, false, true, false, new[] { Bingo, None, Bingo, None })]
    public void A_hall_says_what_the_player_can_do(
        int minutes, long fighter, bool isToday, bool canFight, bool isFree, CompGUIGuildBingoCell.StateType[] expected)
    {
        // Cells run row by row, so indexes 0 and 2 are the left column. The fight in cell 1 holds
        // the hall at 29 minutes and no longer at exactly 30.
        BingoInfo board = Board(Cell(Cells.Clear, Somebody), Cell(Cells.InBattle, fighter), Cell(Cells.Clear, Somebody), Cell(Cells.Normal));
        Assert.Equal(expected, board.Get_States(Me, Now + TimeSpan.FromMinutes(minutes), isToday, canFight, isFree));
    }

    [Fact]
    public void A_developer_goes_on_in_every_hall_where_he_fights()
    {
        BingoInfo board = Board(Cell(Cells.Clear, Me), Cell(Cells.InBattle, Me), Cell(Cells.InBattle, Somebody), Cell(Cells.Normal));
        // One cleared hall fills no line, so it reads Check and not Bingo.
        Assert.Equal([CompGUIGuildBingoCell.StateType.Check, Challengeable, Challenging, Challengeable], board.Get_States(Me, Now, p_IsToday: true, p_CanFight: false, p_IsFree: true));
    }

    private static BingoInfo Board(params NetDataGuildBingo.Cell[] cells) =>
        new(new() { seasonId = "2026-03-02", rowSize = 2, colSize = 2, lineArray = [], cellArray = cells });

    /// <summary>
    /// A uid of 0 stands for nobody and leaves userBasic null, as in the free hall.
    /// </summary>
    private static NetDataGuildBingo.Cell Cell(Cells state, long uid = 0) =>
        new() { state = state, startUtcTime = Now, userBasic = uid == 0 ? null : new() { uid = uid } };
}
