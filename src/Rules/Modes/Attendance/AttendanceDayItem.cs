namespace ROzuredura;

/// <summary>One day of the single board, as the player sees it now.</summary>
public sealed class AttendanceDayItem(SubTableItem_Attendance p_SubTableItem, SubPlayerData_Attendance p_Attendance)
{
    public int Day => p_SubTableItem.day;
    public bool IsTakedReward => Day < p_Attendance.currentDay;
    public bool IsCurrentDay => Day == p_Attendance.currentDay;
    public bool IsTakableReward => IsCurrentDay && p_Attendance.IsTakableCurrentDay;

    public AssetRandomBox? Get_RewardRandomBox() =>
        AssetCountable.Create_Asset<AssetRandomBox>(p_SubTableItem.rewardRandomBoxId, 1, p_Attendance.playerData);
}
