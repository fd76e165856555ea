/*
 * Starts, at log-in, the attendance boards that are active in the table, have neither started nor
 * ended, and whose terms hold. Run passes a new action to the shared Start, which stamps it and
 * executes the body; the body then refreshes the red dots and satisfies one milestone. The terms
 * are measured from actionDateTime, not from a clock, so a replay decides the same.
 */
namespace ROzuredura;

/// <summary>Follows every log-in: attendance boards begin whose conditions hold now.</summary>
public sealed class ActionItem_LogIn : ClientActionItem
{
    private const int ComeBackDays = 44, NewUserDays = 30;

    public long uid;

    public static ActionItem_LogIn Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, long p_Uid) =>
        Start(new ActionItem_LogIn { uid = p_Uid }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var boards = Get<SubPlayerData_AttendanceNew>();
        foreach (SubTableItem_AttendanceNew row in Table.Get_SubTable<SubTable_AttendanceNew>().tableItem_Dic.Values)
            if (row.active && boards.GetDataAttendance(row.id) is { isStart: false, isEnd: false } board && IsSatisfied(row.termsType))
                board.Apply_Start();
        boards.Apply_Refresh_Noti();
        Get<SubPlayerData_Content>().Apply_Refresh_DisableNoti();
        playerData.Apply_Satisfy_SingularEvent(SingularEventId.dozaNU);
        DebugInActionItem($"LogInCount : {playerData.SubPlayerData_Login.LogInCount}");
        return Success();
    }

    /// <summary>
    /// Days is the whole part of the span. An absence of 44 days 23 hours gives 44, and 44 &gt; 44
    /// is false, so a comeback needs 45 full days; an account aged 29 days 23 hours still counts as
    /// new. Other terms hold at once.
    /// </summary>
    private bool IsSatisfied(AttendanceTermsType p_TermsType) => p_TermsType switch
    {
        AttendanceTermsType.ComeBackUser => (actionDateTime - playerData.SubPlayerData_Login.UtcTime_PrevConnectionDateTime).Days > ComeBackDays,
        AttendanceTermsType.NewUser => (actionDateTime - playerData.createdDateTime).Days < NewUserDays,
        _ => true,
    };
}
