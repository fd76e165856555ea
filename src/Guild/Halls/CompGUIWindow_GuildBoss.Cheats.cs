/*
 * Changes the boards held in memory and draws them anew. Add_Cheats registers the commands under
 * one label, and Remove_Cheats takes them away by the same label. Commands for a hall or line go
 * through At_Hall, which finds row and column; the changed record then passes through
 * Show_Changed.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>
/// For developers: other days' boards, and halls that fall without a fight. The server knows nothing of it, and the next visit brings the true
/// board.
/// </summary>
public sealed partial class CompGUIWindow_GuildBoss
{
    private const string CheatLabel = nameof(CompGUIWindow_GuildBoss), CheatCategory = "Guild halls";

    /// <summary>
    /// Days ahead of today for the next board; it grows with each call of CreateBingoInOrder.
    /// </summary>
    private int _addDays;

    /// <summary>Every hall may be fought for, as often as one likes.</summary>
    public bool CheatMode
    {
        get => Boss.canChallengeManyTimes;
        set
        {
            // The action asks whether a ticket is needed, hence the negation. The getter reads the
            // flag in Boss, not a copy kept here.
            CheatActionItem_Guild_IsNeedTicket.Run(Player, JTimer.Get_UTCNow(), !value);
            Refresh();
        }
    }

    /// <summary>Day after day, from today on.</summary>
    public void CreateBingoInOrder()
    {
        // Counts up after use: the first call gives yesterday and today, the second today and
        // tomorrow.
        DateTime day = JTimer.Get_UTCNow().AddDays(_addDays++);
        CreateBingo(day.AddDays(-1).ToString("s", CultureInfo.InvariantCulture), day.ToString("s", CultureInfo.InvariantCulture));
    }

    public void CreateBingo(string p_PrevSeasonId, string p_CurrSeasonId)
    {
        _prevBingoInfo = new(NetDataGuildBingo.CreateBingo(p_PrevSeasonId, Player.table));
        _currBingoInfo = new(NetDataGuildBingo.CreateBingo(p_CurrSeasonId, Player.table));
        Refresh();
    }

    public void SetDataCell(int p_RowIndex, int p_ColIndex, NetDataGuildBingo.CellStateType p_State, DateTime p_StartDateTime)
    {
        NetDataGuildBingo board = SelectedBingoInfo.dataBingo;
        // By reference, so that the assignment lands in the board's own array.
        ref NetDataGuildBingo.Cell cell = ref board.cellArray[board.GetIndex(p_RowIndex, p_ColIndex)];
        (cell.state, cell.startUtcTime) = (p_State, p_StartDateTime);
        Show_Changed(board);
    }

    public void ClearCell(BingoLineType p_BingoLineType, int p_Index, int p_Phase)
    {
        NetDataGuildBingo board = SelectedBingoInfo.dataBingo;
        for (int i = 0; i < board.cellArray.Length; i++)
        {
            board.GetRowColIndex(i, out int row, out int column);
            // Any type but Horizontal is taken as a column. On a board of five by five, row 2
            // means the cells 10 to 14. Only state and phase change; fighter and start time stay.
            if ((p_BingoLineType == BingoLineType.Horizontal ? row : column) != p_Index) continue;
            (board.cellArray[i].state, board.cellArray[i].clearPhase) = (NetDataGuildBingo.CellStateType.Clear, p_Phase);
        }
        Show_Changed(board);
    }

    /// <summary>
    /// BingoInfo works out its scores once, when it is made, so a changed record needs a new one.
    /// It replaces the board of the open tab.
    /// </summary>
    private void Show_Changed(NetDataGuildBingo p_Board)
    {
        if (tabType == TabType.currSeason) _currBingoInfo = new(p_Board);
        else _prevBingoInfo = new(p_Board);
        Refresh();
    }

    /// <summary>Halls and lines are those of the hall that was looked at last.</summary>
    private void Add_Cheats()
    {
        if (JCheater.IsNull) return;
        // Logs the value just assigned, not one read back from Boss.
        Add("CheatMode", () => JCheater.Log($"CheatMode = {CheatMode = !CheatMode}"), Key.C);
        Add("CreateBingoInOrder", CreateBingoInOrder);
        // Each command keeps its own state, but row, column and start time are found only when it
        // is called.
        foreach (NetDataGuildBingo.CellStateType state in Enum.GetValues<NetDataGuildBingo.CellStateType>())
            Add($"SetDataCell {state}", () => At_Hall((row, column) => SetDataCell(row, column, state, JTimer.Get_UTCNow())));
        foreach (int phase in new[] { 1, 5 })
        {
            Add($"ClearCell Horizontal {phase}", () => At_Hall((row, _) => ClearCell(BingoLineType.Horizontal, row, phase)));
            Add($"ClearCell Vertical {phase}", () => At_Hall((_, column) => ClearCell(BingoLineType.Vertical, column, phase)));
        }
    }

    private static void Add(string p_Name, Action p_Action, Key p_Key = Key.None) =>
        JCheater.Add(CheatLabel, CheatCategory, p_Name, p_Action, p_KeyCode: p_Key);

    private void At_Hall(Action<int, int> p_Then)
    {
        if (!SelectedBingoInfo.IsThere) return;
        // Before any hall has been looked at, the first one is taken.
        SelectedBingoInfo.dataBingo.GetRowColIndex(_detailCell == null ? 0 : bingoBoard.GetIndex(_detailCell), out int row, out int column);
        p_Then(row, column);
    }

    private static void Remove_Cheats()
    {
        if (!JCheater.IsNull) JCheater.Remove(CheatLabel);
    }
}
