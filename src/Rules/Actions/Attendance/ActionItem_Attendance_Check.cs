/*
 * Turns the held attendance tickets into checked days on the single board. The whole count is
 * consumed and added both to the days remaining and to the total, so 3 tickets raise both by 3. A
 * missing ticket asset is an error, an empty one a plain failure.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Counts the days that the player came, on the single board of old.</summary>
public sealed class ActionItem_Attendance_Check : ClientActionItem
{
    [XmlIgnore] public FailType failType;

    public enum FailType { NotEnoughTicket }

    public static ActionItem_Attendance_Check Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Attendance_Check(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var attendance = Get<SubPlayerData_Attendance>();
        if (attendance.Get_AssetTicket() is not { } ticket)
        {
            RulesLog.Error("출석 티켓 애셋이 존재하지 않습니다.");
            return Error();
        }
        long days = ticket.Count;
        if (days <= 0) return Fail(out failType, FailType.NotEnoughTicket);
        Assets.Apply_Consume_Asset(ticket.assetId, days, out _);
        attendance.remainedCheckedCount += days;
        attendance.totalCheckCount += days;
        attendance.Apply_Refresh_Noti();
        // Comes after the counters and the red dot are up to date, but while this action is still
        // running, so an action started from it would be refused by Init_Run.
        attendance.Invoke_Check();
        return Success();
    }
}
