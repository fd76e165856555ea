/*
 * Checks a three by three bingo board that is built from tables and a season's date text. Create
 * supplies nine positions, six lines and two kinds of cells, and the tests look at how the cells
 * are dealt out and how cleared cells and lines are scored.
 */
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests.Rules.Net.Records;

public class GuildBingoTests : RulesTest
{
    private static readonly int[] Middle = [3, 4, 5];

    [Fact]
    public void The_same_season_gives_the_same_board_from_all_the_cells()
    {
        NetDataGuildBingo board = Create(9), other = Create(9);
        Assert.Equal((3, 3), (board.rowSize, board.colSize));
        // Which position gets which value depends on the season, so the values are sorted here;
        // the next check compares the two boards position by position.
        Assert.Equal([10, 10, 10, 10, 10, 20, 20, 20, 20], board.cellArray.Select(x => x.multiply).Order());
        Assert.Equal(board.cellArray.Select(x => x.multiply), other.cellArray.Select(x => x.multiply));
        Assert.Equal(
            ["Horizontal 0", "Horizontal 1", "Horizontal 2", "Vertical 0", "Vertical 1", "Vertical 2"],
            board.lineArray.Select(x => $"{x.type} {x.index}"));
        // Each cell can be cleared in 3 phases and each of the 6 lines is worth 100, so the most
        // is 3 * 130 + 600 = 990.
        Assert.Equal(3 * (5 * 10 + 4 * 20) + 6 * 100, board.GetMaxRewardScore());
    }

    [Fact]
    public void Clear_cells_and_lines_score()
    {
        NetDataGuildBingo board = Create(9);
        // Cells 3, 4 and 5 form the middle row. Setting their multiply to 2 makes the score
        // independent of the deal: 3 cells * 3 phases * 2 = 18, plus 100 for the full row.
        foreach (int i in Middle)
            (board.cellArray[i].state, board.cellArray[i].clearPhase, board.cellArray[i].multiply) = (NetDataGuildBingo.CellStateType.Clear, 3, 2);
        board.cellArray[1].state = NetDataGuildBingo.CellStateType.InBattle;
        Assert.Equal((18, 100, 118), (board.GetCellScore(), board.GetLineScore(), board.GetScore()));
        Assert.Equal([1, 4, 7], board.GetThisLineCells(4)!);

        // Cell 4 is clear already, so these two complete column 1, while column 0 has only cell 3.
        board.cellArray[1].state = board.cellArray[7].state = NetDataGuildBingo.CellStateType.Clear;
        Assert.True(board.IsLineClear(BingoLineType.Vertical, 1));
        Assert.False(board.IsLineClear(BingoLineType.Vertical, 0));
    }

    [Fact]
    public void Too_few_cells_leave_the_rest_of_the_board_empty()
    {
        // The two kinds supply 5 + 2 = 7 cells for nine positions, leaving two with multiply 0 and
        // one error line for each.
        Assert.Equal(2, Create(7).cellArray.Count(x => x.multiply == 0));
        Assert.Equal(2, TakeErrors().Length);
    }

    private static NetDataGuildBingo Create(int p_Cells)
    {
        var tables = new TableFixture();
        // Positions are numbered row by row: 5 gives row 1, column 2.
        for (int i = 0; i < 9; i++) tables.Add($"{i}", new SubTableItem_GuildBingoCellStatic { rowIndex = i / 3, colIndex = i % 3 });
        for (int i = 0; i < 6; i++) tables.Add($"{i}", new SubTableItem_GuildBingoLineStatic());
        tables.Add("a", new SubTableItem_GuildBingoCellDynamic { multiply = 10, maxPhase = 3, count = 5 });
        // The second kind supplies what the first five leave over, so p_Cells must be at least 5.
        tables.Add("b", new SubTableItem_GuildBingoCellDynamic { multiply = 20, maxPhase = 3, count = p_Cells - 5 });
        tables.Add("line", new SubTableItem_GuildBingoLineDynamic { score = 100, count = 6 });
        return NetDataGuildBingo.CreateBingo("2026-03-02", tables.Link());
    }
}
