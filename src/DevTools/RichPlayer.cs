namespace ROzuredura;

/// <summary>A player who has something of everything: for developers' pages, tests and benchmarks.</summary>
public static class RichPlayer
{
    // Full stores of these would play by themselves.
    private static readonly string[] _battleEnergies =
    [
        AssetId.Asset_Egg, AssetId.Asset_Rush, AssetId.Asset_AutoHandPlay, AssetId.Asset_AutoHandPlayCash,
    ];

    /// <summary>Does with these tables what the start-up does with the server's answers.</summary>
    public static void LogIn(Table p_Table, bool p_IsNewcomer = false)
    {
        DateTime now = RulesHost.Current.Surroundings.UtcNow;
        JTableManager.RootTable = p_Table;
        JTableManager.IsTableInitProcessDone = true;
        JTimer.Set_UtcFromServer(now, out _);
        PlayerData player = PlayerData.Create(7, now, now, 0, 12345, p_Table, "1.0", ROzureduraConfig.Language, "KR", "KOREA", "Google")!;
        if (!p_IsNewcomer)
        {
            Fill(player, now);
            Begin_Calendars(player, now);
        }
        JPlayerDataManager.MyPlayerData = player;
        JWWW.IsLogInDone = true;
        JPlayerDataManager.IsPlayerDataInitProcessDone = true;
    }

    /// <summary>By actions alone, so that a server for developers follows.</summary>
    public static void Fill(PlayerData p_Player, DateTime p_Now)
    {
        CheatActionItem_Content_UnlockAll.Run(p_Player, p_Now);
        CheatActionItem_Tutorial_Complete.Run(p_Player, p_Now);
        CheatActionItem_Campaign_StageSuccess.Run(p_Player, p_Now, 163, 90);
        foreach (AssetMoney money in p_Player.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetMoney>())
            CheatActionItem_AssetCountable_Add.Run(p_Player, p_Now, money.assetId, 12480);
        foreach (AssetEnergy ticket in p_Player.SubPlayerData_Asset.Get_AssetList_IncludeSubClass<AssetEnergy>())
            if (!_battleEnergies.Contains(ticket.assetId)) CheatActionItem_AssetCountable_Add.Run(p_Player, p_Now, ticket.assetId, 3);
        Fill_Nests(p_Player, p_Now);
        CheatActionItem_Artifact_GetAll.Run(p_Player, p_Now, 3);
        for (int i = 0; i < 5; i++) CheatActionItem_Inbox_Add.Run(p_Player, p_Now);
    }

    private static void Begin_Calendars(PlayerData p_Player, DateTime p_Now)
    {
        foreach (DataAttendance board in p_Player.Get_SubPlayerData<SubPlayerData_AttendanceNew>().dataAttendanceDic.Values) board.Apply_Start();
        ActionItem_AttendanceNew_Check.Run(p_Player, p_Now);
    }

    /// <summary>Some dragons of every line, most of them grown, and one line of three still unknown.</summary>
    private static void Fill_Nests(PlayerData p_Player, DateTime p_Now)
    {
        List<SubTableItem_Character> dragons = p_Player.table.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon);
        for (int i = 0; i < dragons.Count; i++)
        {
            if (i % 3 == 2) continue;
            CheatActionItem_Character_Add.Run(p_Player, p_Now, "Campaign_Neutral", dragons[i].id);
            CheatActionItem_Character_LevelUp.Run(p_Player, p_Now, dragons[i].id, i * 7 % 40);
        }
    }
}
