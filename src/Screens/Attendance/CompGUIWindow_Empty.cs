namespace ROzuredura;

/// <summary>The plain battle. While nothing covers it, it looks whether a new day has begun and brings the calendar.</summary>
public sealed class CompGUIWindow_Empty : CompGUIWindow
{
    private readonly UpdateInterval _attendanceCheckInterval = new(1);

    [Template("GUI/Prefab/GUIWindow_Empty_Prefab")]
    private static Node Template() => new("Empty", RectShape.Fill()) { new CompGUIWindow_Empty() };

    protected override void EachFrame()
    {
        if (_attendanceCheckInterval.IsOnTime(Stage.Current.Time.Real) && IsAttendanceDue()) Check_Attendance();
    }

    public override void Enter() { }

    public override void Exit() { }

    private static bool IsAttendanceDue()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        return !JWWW.IsWaitingGameServerResponse
            && CompGUIAttendanceNew.enableInstance == null
            && player.Get_SubPlayerData<SubPlayerData_AttendanceNew>().TicketAsset?.Count >= 1
            && player.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorialGroup(0);
    }

    private static void Check_Attendance()
    {
        if (ActionItem_AttendanceNew_Check.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow()).actionResultType != ActionResultType.Success)
            return;
        JSuddenPopTrigger.Add(nameof(CompGUIAttendanceNew), static () =>
        {
            // The player may have opened it himself while the queue was held.
            if (CompGUIAttendanceNew.enableInstance == null) CompGUIAttendanceNew.Create();
        });
    }
}
