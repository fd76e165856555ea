/*
 * Pays out one attendance day and moves the board on. Run makes the checks that can end in Error
 * or Fail first, so a refusal leaves the counters as they were. Then it spends one remaining
 * check, advances currentDay, adds the reward and hands the added assets to the steps that follow.
 * The notification refresh and the event come last, when the new state is complete.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the reward of the current day on the single board of old.</summary>
public sealed class ActionItem_Attendance_TakeReward : ContentActionItem
{
    private const int FirstWeek = 7;

    public int day;
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAsset_List = [];

    public enum FailType { NotChecked, AlreadyTakeReward }

    public static ActionItem_Attendance_TakeReward Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_Day) =>
        Start(new ActionItem_Attendance_TakeReward { day = p_Day }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var attendance = Get<SubPlayerData_Attendance>();
        if (!attendance.IsTakableCurrentDay) return Error();
        if (attendance.Get_DayItem(day) is not { } dayItem)
        {
            RulesLog.Error($"해당 Day에 대한 DayItem을 가져오는데 실패하였습니다. day : {day}");
            return Error();
        }
        if (!dayItem.IsTakableReward) return Fail(out failType, FailType.NotChecked);
        if (dayItem.Get_RewardRandomBox() is not { } reward) return Error();

        attendance.remainedCheckedCount--;
        // After the last day the board starts over: with 28 entries in DayItem_Dic, day 27 becomes
        // 28 and day 28 becomes 1.
        attendance.currentDay = attendance.currentDay < attendance.DayItem_Dic.Count ? attendance.currentDay + 1 : 1;
        addedAsset_List = Apply_Add(reward);
        // Needs the list that Apply_Add returned, so it has to come after the reward is added.
        Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAsset_List, false);
        Apply_GuildReward("CheckAttendance");
        Apply_ActionLog(SubPlayerData_Action.Create_ActionLogForAsset(Str_ActionLog_AttendanceReward, addedAsset_List));
        if (attendance.TotalTakeCount == FirstWeek) playerData.Apply_Satisfy_SingularEvent(SingularEventId.firstAttendanceD7Reward);
        attendance.Apply_Refresh_Noti();
        attendance.Invoke_TakeReward(dayItem);
        return Success();
    }
}
