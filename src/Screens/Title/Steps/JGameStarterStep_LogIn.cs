namespace ROzuredura;

/// <summary>Brings the player's whole state from the game server.</summary>
public sealed class JGameStarterStep_LogIn : JGameStarterStepBase
{
    private const int NewUser = -1;

    [Template(nameof(JGameStarterStep_LogIn))]
    private static Node Template() => new(nameof(JGameStarterStep_LogIn)) { new JGameStarterStep_LogIn() };

    protected override IEnumerator<Wait> CR_Do_Step()
    {
        while (JMarketPlatform.Instance.logInAuthStatus != JMarketPlatform.LogInAuthStatus.Success) yield return Wait.NextFrame;
        _ = new JWWW.RequestExecutor_LogIn(Did_LogIn);
    }

    public void Did_LogIn(LogInResponse p_LogInResponse)
    {
        var login = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Login>();
        Info($"   UID : {JWWW.Instance.Uid}");
        if (login.LocalTime_ConnectionDayDiff == NewUser) Info("   New User!");
        else if (login.LocalTime_ConnectionDayDiff != 0) Info($"   {login.LocalTime_ConnectionDayDiff}일 만에 재로그인");
        Info($"   총 {login.LogInCount}회 LogIn");
        // Only this log-in knows how long the player was away. Whoever closes the game at its title keeps the calendar that welcomes him back.
        if (GameSurroundings.Current.OwnServer != null) _ = new JWWW.RequestExecutor_RefreshAction(null, null, JWWW.Delivery_Option());
        End_Step(JGameStarter.StepStatus.Finished);
    }
}
