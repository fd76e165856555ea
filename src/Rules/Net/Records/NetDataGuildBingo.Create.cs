/*
 * Draws the bingo board of a season from the tables, with the season's date as the seed. Static
 * rows give the shape and the number of lines; dynamic rows go into pools from which each cell,
 * and then each line, takes one. Seed, phase, row order and draw order together decide the board,
 * so a change to any of them, or different tables, gives client and server different boards.
 */
using System.Globalization;

namespace ROzuredura;

public partial struct NetDataGuildBingo
{
    /// <summary>The board of a season. Client and server draw the same one from the season's date.</summary>
    public static NetDataGuildBingo CreateBingo(string p_SeasonId, Table p_Table)
    {
        // Whole days since the first day of the calendar, so a time of day in the id does not
        // matter. An id that is no date throws.
        long seed = DateTime.Parse(p_SeasonId, CultureInfo.InvariantCulture).Ticks / TimeSpan.TicksPerDay;
        var shape = p_Table.Get_SubTable<SubTable_GuildBingoCellStatic>().tableItem_Dic;
        // The last row must be the bottom right cell, as its indexes give the size: row 2 and
        // column 2 make a board of 3 x 3. The table needs at least one row.
        SubTableItem_GuildBingoCellStatic lastCell = shape.GetAt(shape.Count - 1).Value;
        int colSize = lastCell.colIndex + 1;

        var cells = new Cell[shape.Count];
        List<SubTableItem_GuildBingoCellDynamic> cellPool = Get_Pool(p_Table.Get_SubTable<SubTable_GuildBingoCellDynamic>(), static row => row.count);
        for (int i = 0; i < cells.Length; i++)
        {
            // Without a row the cell keeps its zero values but also its place, so the indexes of
            // the other cells hold.
            if (Draw(cellPool, seed, i) is not { } row) continue;
            cells[i].worldId = row.worldId;
            cells[i].maxPhase = row.maxPhase;
            cells[i].multiply = row.multiply;
            cells[i].isSpecialStage = row.isSpecialStage;
        }

        var lines = new Line[p_Table.Get_SubTable<SubTable_GuildBingoLineStatic>().tableItem_Dic.Count];
        List<SubTableItem_GuildBingoLineDynamic> linePool = Get_Pool(p_Table.Get_SubTable<SubTable_GuildBingoLineDynamic>(), static row => row.count);
        for (int i = 0; i < lines.Length; i++)
        {
            lines[i].type = (BingoLineType)(i / colSize);
            lines[i].index = i % colSize;
            // Line phases go on where the cell phases ended, so no phase is used twice: after 9
            // cells the first line has phase 9. A line without a row scores 0.
            lines[i].score = Draw(linePool, seed, cells.Length + i)?.score ?? 0;
        }
        return new NetDataGuildBingo
        {
            seasonId = p_SeasonId, lineArray = lines, cellArray = cells, rowSize = lastCell.rowIndex + 1,
            colSize = colSize,
        };
    }

    /// <summary>
    /// Repeats each row as often as its count says, so counts of 2 and 1 give A, A, B. The count is
    /// thus both the chance of a row and the limit of its use.
    /// </summary>
    private static List<T> Get_Pool<T>(SubTable<string, T> p_SubTable, Func<T, int> p_Count) =>
        [.. p_SubTable.tableItem_Dic.Values.SelectMany(row => Enumerable.Repeat(row, p_Count(row)))];

    /// <summary>Takes one entry out of the pool; none when the tables brought too few.</summary>
    private static T? Draw<T>(List<T> p_Pool, long p_Seed, int p_Phase) where T : SubTableItem
    {
        if (p_Pool.Count == 0)
        {
            RulesLog.Error($"The bingo tables bring too few rows of {typeof(T).Name}.");
            return null;
        }
        int index = RandomUtil.Range(p_Seed, 0, p_Pool.Count - 1, p_Phase);
        T row = p_Pool[index];
        // Removal keeps the order of the rest, on which later draws depend.
        p_Pool.RemoveAt(index);
        return row;
    }
}
