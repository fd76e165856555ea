/*
 * Holds the board of cells and scoring lines, finds cells by row and column, and adds up the
 * points. It is a struct around arrays: a copy of the board shares its cells and lines with the
 * first, while GetCell hands out a copy whose changes do not reach the board. A board that was
 * never filled has null arrays, which the score methods and ToString treat as empty.
 */
namespace ROzuredura;

/// <summary>The guild boss bingo board of one season.</summary>
public partial struct NetDataGuildBingo
{
    /// <summary>
    /// Normal is the zero value, so the cells of a freshly drawn board start in it without being
    /// set.
    /// </summary>
    public enum CellStateType { Normal, InBattle, Clear }

    public string seasonId;
    public Line[] lineArray;

    /// <summary>Row by row.</summary>
    public Cell[] cellArray;

    public int rowSize;
    public int colSize;

    public struct Line
    {
        public BingoLineType type;

        /// <summary>The row of a horizontal line, the column of a vertical one.</summary>
        public int index;

        public int score;

        public readonly override string ToString() => $"type: {type}, index: {index}, score: {score}";
    }

    public struct Cell
    {
        public string worldId;
        public int maxPhase;
        public int multiply;
        public bool isSpecialStage;

        /// <summary>Who fights or has cleared the cell.</summary>
        public NetDataUserBasic? userBasic;

        public NetDataTeamPreset? teamPreset;
        public CellStateType state;
        public DateTime startUtcTime;
        public DateTime endUtcTime;
        public int clearPhase;

        public readonly override string ToString() =>
            $"worldId: {worldId}, phase: {clearPhase}/{maxPhase}, multiply: {multiply}, isSpecialStage: {isSpecialStage}, state: {state}, user: {userBasic?.uid}, {startUtcTime:u} - {endUtcTime:u}";
    }

    /// <summary>
    /// With three columns, row 1 and column 2 give 5. Nothing checks the range: column 3 of row 0
    /// gives 3, which is the first cell of row 1.
    /// </summary>
    public readonly int GetIndex(int p_RowIndex, int p_ColIndex) => p_RowIndex * colSize + p_ColIndex;

    /// <summary>
    /// The reverse of GetIndex: 5 gives row 1 and column 2. A board with colSize 0 throws.
    /// </summary>
    public readonly void GetRowColIndex(int p_Index, out int o_RowIndex, out int o_ColIndex) =>
        (o_RowIndex, o_ColIndex) = Math.DivRem(p_Index, colSize);

    public readonly Cell GetCell(int p_RowIndex, int p_ColIndex) => cellArray[GetIndex(p_RowIndex, p_ColIndex)];

    /// <summary>A line without cells counts as clear.</summary>
    public readonly bool IsLineClear(BingoLineType p_LineType, int p_LineIndex)
    {
        foreach (int cell in GetCells(p_LineType, p_LineIndex) ?? [])
            if (cellArray[cell].state != CellStateType.Clear) return false;
        return true;
    }

    /// <summary>The cells of a line of <see cref="lineArray"/>; none for a line of no known type.</summary>
    public readonly int[]? GetThisLineCells(int p_LineIndex) => GetCells(lineArray[p_LineIndex].type, lineArray[p_LineIndex].index);

    /// <summary>
    /// Counts the phase that was cleared, not the highest one: phase 3 with multiply 2 gives 6.
    /// Cells still in battle add nothing.
    /// </summary>
    public readonly long GetCellScore()
    {
        long score = 0;
        foreach (Cell cell in cellArray ?? [])
            if (cell.state == CellStateType.Clear) score += cell.clearPhase * cell.multiply;
        return score;
    }

    /// <summary>
    /// Line points come on top of those for the cells, and a cell counts towards both its row and
    /// its column.
    /// </summary>
    public readonly long GetLineScore()
    {
        long score = 0;
        foreach (Line line in lineArray ?? [])
            if (IsLineClear(line.type, line.index)) score += line.score;
        return score;
    }

    public readonly long GetScore() => GetCellScore() + GetLineScore();

    /// <summary>
    /// What the board is worth with every cell cleared at its last phase and every line complete,
    /// whatever the present state. GetScore reaches it only then.
    /// </summary>
    public readonly long GetMaxRewardScore()
    {
        long score = 0;
        foreach (Cell cell in cellArray ?? []) score += cell.maxPhase * cell.multiply;
        foreach (Line line in lineArray ?? []) score += line.score;
        return score;
    }

    public readonly override string ToString() =>
        $"seasonId: {seasonId}, {rowSize} x {colSize}\n{string.Join('\n', cellArray ?? [])}\n{string.Join('\n', lineArray ?? [])}";

    private readonly int[]? GetCells(BingoLineType p_LineType, int p_LineIndex)
    {
        (int first, int step, int count) = (p_LineIndex, colSize, rowSize);
        if (p_LineType == BingoLineType.Horizontal) (first, step, count) = (p_LineIndex * colSize, 1, colSize);
        else if (p_LineType != BingoLineType.Vertical) return null;
        int[] cells = new int[count];
        for (int i = 0; i < count; i++) cells[i] = first + i * step;
        return cells;
    }
}
