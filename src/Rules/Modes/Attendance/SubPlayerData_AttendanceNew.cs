/*
 * Keeps one DataAttendance for each attendance board, keyed by the id of its table row.
 * AddDataFromTable brings the stored boards in line with the table, both for a new player and when
 * the table has changed. The cycle methods turn running counts into positions on the board, and
 * Apply_Refresh_Noti tells the main menu whether a reward is waiting.
 */
namespace ROzuredura;

/// <summary>The attendance boards, each with its own season, players and length.</summary>
public sealed class SubPlayerData_AttendanceNew : SubPlayerData
{
    public SortedSerializableDictionary<string, DataAttendance> dataAttendanceDic = [];
    public long totalCheckCount;

    public string TicketId => playerData.table.Get_ConfigString(ConfigId.AssetAttendanceTicketId);
    public AssetOnTime? TicketAsset => playerData.SubPlayerData_Asset.Get_Asset<AssetOnTime>(TicketId);

    public override void SetInitialData() => AddDataFromTable(playerData.table);

    /// <summary>A board whose season has risen starts again at the next login; its counts stay until then.</summary>
    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_AttendanceNew row in p_Table.Get_SubTable<SubTable_AttendanceNew>().tableItem_Dic.Values)
        {
            // A new board takes the row's season at once, so the season check below leaves it
            // alone.
            if (!dataAttendanceDic.TryGetValue(row.id, out DataAttendance? attendance))
                dataAttendanceDic.Add(row.id, attendance = new() { season = row.season });
            // Only a higher season restarts a board. Stored season 2 against row season 3 goes on,
            // while 3 against 3 keeps its progress.
            if (attendance.season >= row.season) continue;
            attendance.season = row.season;
            // Clearing isStart is enough to stop the notification. The counts are zeroed later by
            // DataAttendance.Apply_Start.
            attendance.isStart = false;
            attendance.isEnd = false;
        }
        return true;
    }

    public override void Contract_Data() { }

    public DataAttendance? GetDataAttendance(string p_Id) => dataAttendanceDic.Get_Valid(p_Id, "dataAttendanceDic에 해당 키가 존재하지 않습니다. key : ");

    /// <summary>
    /// The count runs on over several rounds and the remainder gives the place in the current one:
    /// 9 taken on a board of 7 days gives 2, and 7 gives 0. The board needs at least one day, or
    /// the division throws.
    /// </summary>
    public int GetRewardCountInCycle(DataAttendance p_DataAttendance, SubTableItem_AttendanceNew p_SubTableItem) =>
        p_DataAttendance.rewardTakeCount % p_SubTableItem.dayItemList.Count;

    public int GetCheckCountInCycle(DataAttendance p_DataAttendance, SubTableItem_AttendanceNew p_SubTableItem) =>
        p_DataAttendance.checkCount % p_SubTableItem.dayItemList.Count;

    public bool IsRewardTakableDay(int p_DayIndex, DataAttendance p_DataAttendance, SubTableItem_AttendanceNew p_SubTableItem) =>
        p_DayIndex < GetRewardCountInCycle(p_DataAttendance, p_SubTableItem);

    public bool IsCheckDay(int p_DayIndex, DataAttendance p_DataAttendance, SubTableItem_AttendanceNew p_SubTableItem) =>
        p_DayIndex == GetCheckCountInCycle(p_DataAttendance, p_SubTableItem);

    /// <summary>Counts stay on boards whose season has risen and on those taken down, but nothing can be taken there.</summary>
    public void Apply_Refresh_Noti()
    {
        var rows = playerData.table.Get_SubTable<SubTable_AttendanceNew>();
        // The row is looked up again because a stored board can outlive its row, and a missing row
        // fails the pattern just as an inactive one does.
        bool isTakable = dataAttendanceDic.Any(board =>
            board.Value is { isStart: true, RemainRewardCount: > 0 } && rows.TryGet_Item(board.Key) is { active: true });
        playerData.SubPlayerData_Noti.Apply_SetKey(NotiInfoId.MainMenu_Attendance, "TakableReward", isTakable);
    }
}
