/*
 * Turns the attendance tickets that the player holds into checked days. The whole ticket count is
 * consumed at once and added in full to the boards that Get_Running selects, and to the total over
 * the boards. Rewards are not given here; ActionItem_AttendanceNew_TakeReward hands them out
 * later, one day per action.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Counts the days that the player came, on every attendance board that runs.</summary>
public sealed class ActionItem_AttendanceNew_Check : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughTicket }

    public static ActionItem_AttendanceNew_Check Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_AttendanceNew_Check(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var boards = Get<SubPlayerData_AttendanceNew>();
        if (boards.TicketAsset is not { } ticket)
        {
            RulesLog.Error("출석 티켓 애셋이 존재하지 않습니다.");
            return Error();
        }
        int days = (int)ticket.Count;
        if (days <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        List<(DataAttendance Data, SubTableItem_AttendanceNew Row)> running = Get_Running(boards);
        // One running board whose season differs from its table row stops the whole check, before
        // the tickets are consumed.
        if (running.Exists(static board => board.Data.season != board.Row.season)) return Error();

        // Tickets are consumed and totalled even if no board is running.
        Assets.Apply_Consume_Asset(ticket.assetId, days, out _);
        boards.totalCheckCount += days;
        var log = new Log();
        foreach ((DataAttendance board, SubTableItem_AttendanceNew row) in running)
        {
            // Logged before the board changes: with 3 tickets and a checkCount of 2 the entry says
            // start 2, add 3, and the board then stands at 5.
            log.checkInfoList.Add(new() { attendanceId = row.id, startCheckCount = board.checkCount, addCheckCount = days });
            board.checkCount += days;
            board.totalCheckCount += days;
        }
        boards.Apply_Refresh_Noti();
        actionLog = log;
        return Success();
    }

    /// <summary>
    /// A board runs when its row is active, it has started and not ended, and it either loops or is
    /// still below the row's count. A board whose id has no row is passed over.
    /// </summary>
    private List<(DataAttendance, SubTableItem_AttendanceNew)> Get_Running(SubPlayerData_AttendanceNew p_Boards)
    {
        SubTable_AttendanceNew rows = Table.Get_SubTable<SubTable_AttendanceNew>();
        List<(DataAttendance, SubTableItem_AttendanceNew)> running = [];
        foreach ((string id, DataAttendance board) in p_Boards.dataAttendanceDic)
            if (rows.TryGet_Item(id) is { active: true } row
                && board is { isStart: true, isEnd: false }
                && (row.looping || board.checkCount < row.count))
                running.Add((board, row));
        return running;
    }

    public sealed class Log : ActionLog
    {
        public List<CheckInfo> checkInfoList = [];
    }

    public sealed class CheckInfo
    {
        public string attendanceId = "";
        public int startCheckCount;
        public int addCheckCount;
    }
}
