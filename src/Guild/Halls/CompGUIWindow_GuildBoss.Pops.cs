/*
 * Fills the small windows over the board: the detail of a hall, the player who holds it, and the
 * tip about the counting. The detail comes first, for it remembers the hall in _detailCell, from
 * which ActivePopUserInfo reads.
 */
using State = ROzuredura.CompGUIGuildBingoCell.StateType;

namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildBoss
{
    /// <summary>The same hall again closes it.</summary>
    public void OnCellDetailButtonClicked(CompGUIGuildBingoCell p_Cell)
    {
        // Has to be asked before _detailCell is overwritten, or every hall would seem to be the
        // one already open.
        bool isOpen = cellDetail.Node.ActiveSelf && _detailCell == p_Cell;
        _detailCell = p_Cell;
        cellDetail.Node.SetActive(!isOpen);
        if (isOpen || !SelectedBingoInfo.IsThere) return;
        NetDataGuildBingo.Cell cell = SelectedBingoInfo.dataBingo.cellArray[bingoBoard.GetIndex(p_Cell)];
        // A cell at (66, -408) gives (20, -516): X is held at 20 and the detail goes below. One at
        // (278, -514) gives (178, -348), above it.
        cellDetail.Node.Rect!.Position = Get_DetailPlace(p_Cell.Node.Rect!.Position);
        (cellDetail.stateName, cellDetail.nickname) = (GetStateName(p_Cell.stateType), cell.userBasic?.nickname ?? "");
        (cellDetail.clearPhase, cellDetail.multiply) = (cell.clearPhase, cell.multiply);
        cellDetail.Refresh();
    }

    /// <summary>Nobody is shown for a hall that nobody holds.</summary>
    public void ActivePopUserInfo()
    {
        // Needs a hall chosen before, since its index is used unchecked.
        NetDataGuildBingo.Cell cell = SelectedBingoInfo.dataBingo.cellArray[bingoBoard.GetIndex(_detailCell!)];
        if (cell.userBasic == null) return;
        popUserInfo.Node.SetActive(true);
        popUserInfo.Set(CompGUIUserRankItem.Data.Create(cell.userBasic, cell.teamPreset?.netDataCharacter_List));
    }

    public void ActivePopTip()
    {
        DateTime start = TimeUtil.ToLocalTime(Boss.Get_CalcStartUtcTime(Player, JTimer.Get_UTCNow()), Player.CreatedServerUtcOffset);
        popTip.Find("Desc")!.Get<Text>()!.text = JTableManager.Get_StringFormat(Str_UI_GuildBoss_BingoTip, $"{start.Hour}:{start.Minute}");
        popTip.SetActive(true);
    }

    /// <summary>
    /// Goes by the state shown, not the one recorded: a fight whose thirty minutes have run out
    /// reads as quiet.
    /// </summary>
    private static string GetStateName(State p_State) => p_State switch
    {
        State.Challenging => JTableManager.Get_String(Str_UI_GuildBoss_Challenging),
        State.Check or State.Bingo => JTableManager.Get_String(Str_UI_GuildBoss_Check),
        _ => JTableManager.Get_String(Str_UI_GuildBoss_Quiet),
    };

    /// <summary>Above the hall, or below the first row.</summary>
    private static Vector2 Get_DetailPlace(Vector2 p_Cell) =>
        new(Math.Clamp(p_Cell.X - 100, 20, 400), p_Cell.Y > -500 ? p_Cell.Y - 108 : p_Cell.Y + 166);
}
