namespace ROzuredura.Tests.Framework.Connection;

/// <summary>Answers after which the game cannot go on as it was. The player reads why, and it starts anew.</summary>
public sealed class RefusalTests : OnlineTest
{
    public RefusalTests()
    {
        Online.StartGame();
        Online.Enter();
    }

    /// <summary>What the server has not taken stays on the device, unless it was these actions, or this game, that it refused.</summary>
    [Theory]
    [InlineData(GameServerResult.ERROR_Session, "Str_System_Server_Error_Title", false)]
    [InlineData(GameServerResult.ERROR_Time, "Str_System_Server_Error_Title", false)]
    [InlineData(GameServerResult.ERROR_ClientAction, "Str_System_Server_Error_Title", false)]
    [InlineData(GameServerResult.ERROR_TableVersion, "Str_System_NewDataMsgTitle", false)]
    [InlineData(GameServerResult.ERROR_TableMigration, "Str_System_ErrorMigrationTitle", false)]
    [InlineData(GameServerResult.ERROR_ClientVersion, "Str_System_NewVersionMsgTitle", false)]
    [InlineData(GameServerResult.SUCCESS, "Str_System_SeverCheckMsgTitle", true)]
    [InlineData(GameServerResult.NONE, "Str_System_Server_Error_Title", true)]
    public void A_refusal_is_explained_and_leads_to_a_new_start(GameServerResult result, string titleId, bool keepsActions)
    {
        if (result == GameServerResult.NONE) Wire.Fail(503);
        else Wire.Refuse(result, result == GameServerResult.SUCCESS ? ServerStatus.CLOSE : ServerStatus.OPEN);
        Hatch();
        _ = new JWWW.RequestExecutor_RefreshAction();
        Online.Until(() => JPop.IsPopWindowShow);
        Assert.Equal(JTableManager.Get_String(titleId), Game.TextOf("JPopWindow/Header"));
        Assert.Equal(keepsActions, PersistentDataPath.FileExists(JWWW.SendActionRequest_Filename));
        JPop.PopWindow("Other", "", "OK", static () => { });
        Game.Frame();
        JWWW former = JWWW.Instance;
        Game.Click("JPopWindow/Confirm");
        Game.Until(() => !JWWW.IsNull && JWWW.Instance != former && Game.Stage.SceneName == JKernel.JGameStarterSceneName);
        Game.TakeErrors();
        Assert.Equal(keepsActions, PersistentDataPath.FileExists(JWWW.SendActionRequest_Filename));
    }

    [Theory]
    [InlineData("other player", "Str_System_Server_Error_Data")]
    [InlineData("other time", "Str_System_TimeGapPleaseCheckTime")]
    public void A_success_that_cannot_be_meant_for_this_game_stops_it(string fault, string messageId)
    {
        CommonResponse response = Success();
        if (fault == "other player") response.uid++;
        else response.serverTime += TimeSpan.FromMinutes(6);
        Wire.Reply(response);
        _ = new JWWW.RequestExecutor_RefreshAction();
        Online.Until(static () => JPop.IsPopWindowShow);
        Assert.StartsWith(JTableManager.Get_String(messageId), Game.TextOf("JPopWindow/Message"), StringComparison.Ordinal);
        Assert.Equal(0, Game.Stage.Time.Scale);
    }

    [Theory]
    [InlineData("<LogInResponse><playerDataXml>damaged</playerDataXml></LogInResponse>")]
    [InlineData("<Other />")]
    public void A_player_who_cannot_be_read_does_not_play(string answer)
    {
        PlayerData former = JPlayerDataManager.MyPlayerData;
        Wire.Reply(Success(), answer);
        bool isDone = false;
        _ = new JWWW.RequestExecutor_LogIn(_ => isDone = true);
        Online.Until(static () => JPop.IsPopWindowShow);
        Game.Wait(1);
        Assert.Equal((false, former, 0f), (isDone, JPlayerDataManager.MyPlayerData, Game.Stage.Time.Scale));
        Game.TakeErrors();
    }
}
