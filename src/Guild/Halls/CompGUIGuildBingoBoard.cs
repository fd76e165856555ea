/*
 * Holds the views of the board and finds them by index or by line. Create fills the arrays, and
 * the window then sets the lines and lamps through the methods here, while it refreshes the cells
 * itself.
 */
namespace ROzuredura;

/// <summary>The board as a window of glass. Its views follow the record cell by cell, row by row.</summary>
public sealed partial class CompGUIGuildBingoBoard : Component
{
    public required CompGUIGuildBingoCell[] cellArray;
    public required CompGUIStateGroup[] horizontalLineArray, verticalLineArray;
    public required CompGUIGuildBingoLineBonus[] horizontalBonusArray, verticalBonusArray;

    /// <summary>Below zero for a cell of another board.</summary>
    public int GetIndex(CompGUIGuildBingoCell p_Cell) => Array.IndexOf(cellArray, p_Cell);

    public void SetActiveBingoLine(BingoLineType p_BingoLineType, int p_Index, bool p_IsActive) =>
        Get(p_BingoLineType, horizontalLineArray, verticalLineArray, p_Index)?.Apply(p_IsActive ? "Bingo" : "None");

    /// <summary>
    /// Refresh also writes the score, so a new score has to be set before this call.
    /// </summary>
    public void SetActiveBingoLineBonus(BingoLineType p_BingoLineType, int p_Index, bool p_IsActive)
    {
        if (Get_Bonus(p_BingoLineType, p_Index) is not { } bonus) return;
        bonus.stateType = p_IsActive ? CompGUIGuildBingoLineBonus.StateType.Bingo : CompGUIGuildBingoLineBonus.StateType.None;
        bonus.Refresh();
    }

    public CompGUIGuildBingoLineBonus? Get_Bonus(BingoLineType p_BingoLineType, int p_Index) =>
        Get(p_BingoLineType, horizontalBonusArray, verticalBonusArray, p_Index);

    /// <summary>
    /// Gives null for an index outside the array, such as -1 or 5, and for a type that is neither
    /// row nor column; the callers then do nothing.
    /// </summary>
    private static T? Get<T>(BingoLineType p_BingoLineType, T[] p_Horizontal, T[] p_Vertical, int p_Index) where T : class =>
        (p_BingoLineType switch { BingoLineType.Horizontal => p_Horizontal, BingoLineType.Vertical => p_Vertical, _ => [] }).ElementAtOrDefault(p_Index);
}
