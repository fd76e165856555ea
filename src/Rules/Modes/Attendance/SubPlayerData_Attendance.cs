/*
 * Keeps the player's state on the single attendance board and offers each day as an
 * AttendanceDayItem. The items hold no progress of their own: they read currentDay and the waiting
 * count from this object, so they stay current as those change. Contract_Data must run before days
 * are looked up, because it builds the lookup from the table.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The single attendance board that came before <see cref="SubPlayerData_AttendanceNew"/>.</summary>
public sealed class SubPlayerData_Attendance : SubPlayerData
{
    /// <summary>
    /// Checked days whose reward is still waiting. With 10 checks in all and 3 waiting,
    /// TotalTakeCount is 7.
    /// </summary>
    public long remainedCheckedCount;
    public int currentDay;
    public long totalCheckCount;

    public event Action? OnApplied_Check;
    public event Action<AttendanceDayItem>? OnApplied_TakeReward;

    private Dictionary<int, AttendanceDayItem> _dayItem_Dic = [];

    public string TicketId => playerData.table.Get_ConfigString(ConfigId.AssetAttendanceTicketId);
    /// <summary>
    /// Kept out of the saved XML, since XmlSerializer rejects dictionaries and the items can be
    /// rebuilt from the table.
    /// </summary>
    [XmlIgnore] public Dictionary<int, AttendanceDayItem> DayItem_Dic => _dayItem_Dic;
    public bool IsAllRewardTaked => remainedCheckedCount == 0;
    public bool IsTakableCurrentDay => remainedCheckedCount > 0;
    public long TotalTakeCount => totalCheckCount - remainedCheckedCount;

    public override void SetInitialData() => currentDay = 1;

    public override void Contract_Data() => Refresh_DayItemDic();

    public AssetOnTime? Get_AssetTicket() => playerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(TicketId);

    public AttendanceDayItem? Get_DayItem(int p_Day) => _dayItem_Dic.GetValueOrDefault(p_Day);

    /// <summary>
    /// Replaces the whole dictionary, so a reference fetched earlier keeps the old items. Two rows
    /// with the same day make ToDictionary throw.
    /// </summary>
    public void Refresh_DayItemDic() =>
        _dayItem_Dic = playerData.table.Get_SubTable<SubTable_Attendance>().tableItem_Dic.Values
            .ToDictionary(row => row.day, row => new AttendanceDayItem(row, this));

    public void Apply_Refresh_Noti() =>
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_Attendance, "TakableReward", IsTakableCurrentDay);

    /// <summary>
    /// Only raises the event. The counts must already be updated when it is called, as handlers may
    /// read them.
    /// </summary>
    public void Invoke_Check() => OnApplied_Check?.Invoke();

    public void Invoke_TakeReward(AttendanceDayItem p_DayItem) => OnApplied_TakeReward?.Invoke(p_DayItem);
}
