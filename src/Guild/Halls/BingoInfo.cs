using State = ROzuredura.CompGUIGuildBingoCell.StateType;

namespace ROzuredura;

/// <summary>The board of one day, what it brings, and what the player may do on it.</summary>
public sealed class BingoInfo(NetDataGuildBingo p_Bingo)
{
    /// <summary>So long a hall waits for whoever fights there.</summary>
    private static readonly TimeSpan _held = TimeSpan.FromMinutes(30);

    public NetDataGuildBingo dataBingo => p_Bingo;

    /// <summary>What the board can bring; never zero, for the bars end there.</summary>
    public long maxScore { get; } = string.IsNullOrEmpty(p_Bingo.seasonId) ? 100 : p_Bingo.GetMaxRewardScore();

    /// <summary>Of won halls, and of full lines.</summary>
    public long checkScore { get; } = p_Bingo.GetCellScore();
    public long bingoScore { get; } = p_Bingo.GetLineScore();

    public long TotalScore => checkScore + bingoScore;
    public bool IsThere => !string.IsNullOrEmpty(p_Bingo.seasonId);

    public SubTableItem_GuildBingoReward? GetRewardItem(Table p_Table) => p_Table.Get_SubTable<SubTable_GuildBingoReward>().Get_Item(TotalScore);

    /// <summary>Where the player has fought, or fights; below zero while he has not.</summary>
    public int GetIndex(long p_PlayerUid) => Array.FindIndex(p_Bingo.cellArray ?? [], cell => cell.userBasic?.uid == p_PlayerUid);

    /// <param name="p_CanFight">There is a ticket left, and nobody is counting.</param>
    /// <param name="p_IsFree">A developer may fight anywhere and always.</param>
    public State[] Get_States(long p_PlayerUid, DateTime p_UtcNow, bool p_IsToday, bool p_CanFight, bool p_IsFree)
    {
        int own = GetIndex(p_PlayerUid);
        bool isHeld = own >= 0 && p_UtcNow < p_Bingo.cellArray[own].startUtcTime + _held;
        var states = new State[p_Bingo.cellArray?.Length ?? 0];
        for (int i = 0; i < states.Length; i++)
        {
            NetDataGuildBingo.Cell cell = p_Bingo.cellArray![i];
            State state = cell.state switch
            {
                NetDataGuildBingo.CellStateType.Clear => State.Check,
                NetDataGuildBingo.CellStateType.InBattle when i != own && p_UtcNow < cell.startUtcTime + _held => State.Challenging,
                _ => State.Challengeable,
            };
            if (state == State.Challengeable && ((isHeld && i != own) || !p_CanFight)) state = State.None;
            if (p_IsFree && (state == State.None || (state == State.Challenging && cell.userBasic?.uid == p_PlayerUid))) state = State.Challengeable;
            if (!p_IsToday && state is State.Challengeable or State.Challenging) state = State.None;
            states[i] = Is_OnFullLine(i) ? State.Bingo : state;
        }
        return states;
    }

    private bool Is_OnFullLine(int p_Index)
    {
        p_Bingo.GetRowColIndex(p_Index, out int row, out int column);
        return p_Bingo.IsLineClear(BingoLineType.Horizontal, row) || p_Bingo.IsLineClear(BingoLineType.Vertical, column);
    }
}
