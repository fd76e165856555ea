/*
 * Gives one reward from an attendance board, for the next day counted but not yet taken. It finds
 * board and row, checks that a reward remains and builds it, and only then moves the counters,
 * gives the assets and writes the history. Taking from the default board also brings a guild
 * reward and a stack bonus.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the reward of a day counted on an attendance board.</summary>
public sealed class ActionItem_AttendanceNew_TakeReward : ContentActionItem
{
    private const string DefaultId = "Attendance_Default";
    private const int FirstWeek = 7;

    public string attendanceId = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAsset_List = [];
    /// <summary>
    /// Filled in on the way to success, so that the caller can tell when a round of the board is
    /// complete.
    /// </summary>
    [XmlIgnore] public bool isLastDayInCycle;

    public enum FailType { NoStart, MaxChecked, NotChecked, AlreadyTakeReward }

    public static ActionItem_AttendanceNew_TakeReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_AttendanceId) =>
        Start(new ActionItem_AttendanceNew_TakeReward { attendanceId = p_AttendanceId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var boards = Get<SubPlayerData_AttendanceNew>();
        if (boards.GetDataAttendance(attendanceId) is not { } board
            || Table.Get_SubTable<SubTable_AttendanceNew>().Get_Item(attendanceId) is not { } row)
            return Error();
        // Needed only near the end, for the milestone, but looked up here because nothing may
        // refuse after the first change.
        if (boards.GetDataAttendance(DefaultId) is not { } defaultBoard) return Error();
        if (!board.isStart) return Fail(out failType, FailType.NoStart);
        if (board.RemainRewardCount <= 0) return Fail(out failType, FailType.NotChecked);
        int takenCount = board.rewardTakeCount, dayCount = row.dayItemList.Count;
        if (dayCount == 0) return Error();
        // The day list is walked round and round: with 7 days and 9 rewards taken, 9 % 7 = 2 picks
        // the third day. An empty list was refused above, as the remainder would divide by zero.
        SubTableItem_AttendanceNew.DayItem day = row.dayItemList[takenCount % dayCount];
        if (Value(day.rewardAssetId, day.rewardAssetCount) is not { } reward) return Error();

        // Uses the count from before this reward: with 7 days, 6 taken means that this is the
        // seventh and last.
        isLastDayInCycle = takenCount % dayCount == dayCount - 1;
        board.rewardTakeCount++;
        board.totalRewardTakeCount++;
        // Follows the days counted, not the rewards taken. It keeps the board out of further
        // checks, while isEnd is not tested above when a reward is taken.
        if (!row.looping && board.checkCount >= row.count) board.isEnd = true;
        addedAsset_List = Apply_Add(reward);
        Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAsset_List, false);
        if (attendanceId == DefaultId)
        {
            Apply_GuildReward("CheckAttendance");
            Apply_StackBonus(StackBonusTermsType.TakeAttendanceReward);
        }
        Apply_ActionLog(SubPlayerData_Action.Create_ActionLogForAsset(Str_ActionLog_AttendanceReward, addedAsset_List));
        // Looks at the default board whichever board paid. Its total already includes this reward,
        // so the seventh one, 6 + 1, satisfies the milestone.
        if (defaultBoard.totalRewardTakeCount >= FirstWeek) playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstAttendanceD7Reward);
        boards.Apply_Refresh_Noti();
        actionLog = new Log { attendanceId = attendanceId, rewardTakeCount = takenCount };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string attendanceId = "";
        public int rewardTakeCount;
    }
}
