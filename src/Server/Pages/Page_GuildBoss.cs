/*
 * Brings the guild's board up to date on each request, then shows it or starts or ends the
 * player's battle on a cell. The season's battle_List is the shared state: Start adds an entry
 * that reserves the cell, and End closes it or takes it out again. An entry whose endUtcTime is
 * still default is a battle under way.
 */
using static ROzuredura.GuildBossRequest;
using static ROzuredura.GuildBossResponse;

namespace ROzuredura.Server;

/// <summary>The guild's boss board, on which every member takes one cell a day.</summary>
internal sealed class Page_GuildBoss : Page<GuildBossRequest, GuildBossResponse>
{
    protected override GuildBossResponse Answer(Session p_Session, GuildBossRequest p_Request)
    {
        GuildRecord record = p_Session.PlayerWorld.guild;
        if (record.guild is not { } guild) return Result(ResultType.Fail_IsNotJoin);
        // Must come before the board is created, so that the board is drawn from the season as Run
        // leaves it.
        GuildBoard.Run(p_Session, record.boss, guild, p_Session.World.UtcNow);
        p_Session.Keep_World();
        NetDataGuildBingo board = GuildBoard.Create(p_Session, record.boss);
        if (p_Request.actionType == ActionType.GetBossBingo) return Show(p_Session, record, guild, board);
        // Guards the cell index for starting and ending alike: on a board of 9 cells, 0 to 8 pass.
        if (p_Request.targetIndex < 0 || p_Request.targetIndex >= board.cellArray.Length) return Result(ResultType.Error);

        // Finds only the player's open battle. A finished one has an end time and is passed over,
        // so ending twice gives Fail_YouDidNotStart.
        GuildBossSeason.Battle? own = record.boss.battle_List.Find(battle => battle.uid == p_Session.Account.Uid && battle.endUtcTime == default);
        return Result(
            p_Request.actionType == ActionType.BossBattleStart
                ? Start(p_Session, record.boss, p_Request.targetIndex, own)
                : End(p_Session, record.boss, board, p_Request, own));
    }

    /// <summary>
    /// A guild that is missing from the boss ranking gets rank 0, as the search yields -1.
    /// </summary>
    private static GuildBossResponse Show(Session p_Session, GuildRecord p_Record, DataGuild p_Guild, NetDataGuildBingo p_Board) => new()
    {
        resultType = ResultType.Success,
        bingoBinary_Curr = Packed.Create(p_Board),
        bingoBinary_Prev = p_Record.prevBoss.seasonId == "" ? null : Packed.Create(GuildBoard.Create(p_Session, p_Record.prevBoss)),
        bossRank = 1 + GuildRanking.Get_Boss(p_Session).FindIndex(entry => entry.Guild.uid == p_Guild.uid),
    };

    /// <summary>His own cell a player may enter again: the battle before may have been cut short.</summary>
    private static ResultType Start(Session p_Session, GuildBossSeason p_Season, int p_CellIndex, GuildBossSeason.Battle? p_Own)
    {
        // canChallengeManyTimes waives both conditions. Otherwise the player needs at least one
        // ticket, and IsCalcTime must be false.
        DataGuildBoss boss = p_Session.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().dataBoss;
        if (!boss.canChallengeManyTimes && (boss.ticketCount <= 0 || boss.IsCalcTime(p_Session.PlayerData, p_Session.World.UtcNow)))
            return ResultType.Fail_AlreadyClear;
        // One open battle per player: with cell 4 open, a start on 7 is refused, while a start on
        // 4 only renews the start time.
        if (p_Own != null && p_Own.cellIndex != p_CellIndex) return ResultType.Fail_YouAlreadyUsedAnotherCell;
        if (p_Own == null)
        {
            // An entry on the cell blocks it in either state; its end time merely decides which
            // failure is told.
            GuildBossSeason.Battle? other = p_Season.battle_List.Find(battle => battle.cellIndex == p_CellIndex);
            if (other != null)
                return other.endUtcTime == default ? ResultType.Fail_IsAlreadyUsedCellByAnother : ResultType.Fail_ThisCellIsAlreadyClearCell;
            p_Season.battle_List.Add(p_Own = new() { cellIndex = p_CellIndex, uid = p_Session.Account.Uid });
        }
        p_Own.startUtcTime = p_Session.World.UtcNow;
        return ResultType.Success;
    }

    /// <summary>
    /// The action runs before the battle is closed. If it fails, the entry stays open and
    /// unchanged, and the player can send the end again.
    /// </summary>
    private static ResultType End(
        Session p_Session, GuildBossSeason p_Season, NetDataGuildBingo p_Board, GuildBossRequest p_Request,
        GuildBossSeason.Battle? p_Own)
    {
        if (p_Own == null) return ResultType.Fail_YouDidNotStart;
        if (p_Own.cellIndex != p_Request.targetIndex) return ResultType.Fail_IsNotYours;
        p_Board.GetRowColIndex(p_Own.cellIndex, out int row, out int column);
        if (ServerActionItem_Guild_Boss_End.Run(p_Session.PlayerData, p_Session.ActionTime, row, column).actionResultType != ActionResultType.Success)
            return ResultType.Fail_AlreadyClear;

        p_Own.endUtcTime = p_Session.World.UtcNow;
        // The phase comes from the client and is held within the cell's range. With a maxPhase of
        // 3, 5 counts as 3 and -1 as 0, and 0 frees the cell below.
        p_Own.clearPhase = Math.Clamp(p_Request.clearPhase, 0, p_Board.cellArray[p_Own.cellIndex].maxPhase);
        // Where nothing was won others may try.
        if (p_Own.clearPhase == 0) p_Season.battle_List.Remove(p_Own);
        return ResultType.Success;
    }

    private static GuildBossResponse Result(ResultType p_Type) => new() { resultType = p_Type };
}
