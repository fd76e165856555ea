namespace ROzuredura;

/// <summary>A player who has something of everything: for developers' pages, tests and benchmarks.</summary>
public static class RichPlayer
{
    /// <summary>Does with these tables what the start-up does with the server's answers.</summary>
    public static void LogIn(Table p_Table)
    {
        DateTime now = RulesHost.Current.Surroundings.UtcNow;
        JTableManager.RootTable = p_Table;
        JTableManager.IsTableInitProcessDone = true;
        JTimer.Set_UtcFromServer(now, out _);
        JPlayerDataManager.MyPlayerData = PlayerData.Create(7, now, now, 0, 12345, p_Table, "1.0", ROzureduraConfig.Language, "KR", "KOREA", "Google")!;
        JWWW.IsLogInDone = true;
        JPlayerDataManager.IsPlayerDataInitProcessDone = true;
    }
}
