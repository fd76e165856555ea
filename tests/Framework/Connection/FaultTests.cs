namespace ROzuredura.Tests.Framework.Connection;

/// <summary>Whatever happens between the game and its server: the player's actions arrive once, and the game goes on or says why not.</summary>
public sealed class FaultTests : OnlineTest
{
    public FaultTests()
    {
        Online.StartGame();
        Online.Enter();
        Wire.Asked.Clear();
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void Spoiled_answers_are_asked_for_again_without_a_word()
    {
        (string Name, Action Spoil)[] spoils =
        [
            ("refused", Wire.Refuse),
            ("cut early", () => Wire.Cut(0.1)),
            ("cut late", () => Wire.Cut(0.9)),
            ("damaged envelope", () => Wire.Damage(0.2)),
            ("damaged body", () => Wire.Damage(1)),
            ("lost answer", Wire.Lose),
            ("server error", () => Wire.Fail(500)),
            ("starting server", () => Wire.Refuse(GameServerResult.ERROR_Server)),
            ("busy database", () => Wire.Refuse(GameServerResult.ERROR_DB)),
            ("gap in the server's actions", () => Wire.Reply(Success(new ActionItem_Character_AddCommon { serialNumber = 1_000_000 }))),
            ("two in a row", () => { Wire.Cut(0.5); Wire.Refuse(); }),
        ];
        foreach ((string name, Action spoil) in spoils)
        {
            Hatch();
            spoil();
            Online.Flush();
            Assert.True(Wire.SpoilCount == 0 && Actions.actionItemResult_List.Count == 0, name);
            Assert.False(JWWW.IsWaitingGameServerResponse || JWWW.IsBusy || JPop.IsPopWindowShow, name);
        }
        Game.TakeErrors();
        Restart();
        Assert.Equal(spoils.Length, HatchCount);
    }

    [Fact]
    public void The_third_failure_asks_the_player()
    {
        for (int i = 0; i < 3; i++) Wire.Refuse();
        Hatch();
        bool isDone = false;
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => isDone = true);
        Online.Until(() => JPop.IsPopWindowShow);
        Assert.True(JWWW.IsWaitingGameServerResponse && !isDone);
        Game.Click("JPopWindow/Confirm");
        Online.Until(() => isDone);
        Assert.Equal(["RefreshAction FirstTry", .. Enumerable.Repeat("RefreshAction Retry_WWWFail", 3)], Wire.Asked);
        Game.TakeErrors();
    }

    [Fact]
    public void A_lost_connection_waits_behind_a_question_that_nothing_may_cover()
    {
        Game.Wait(0.5);
        for (int i = 0; i < 3; i++) Wire.Refuse();
        bool isAnswered = false, isDone = false;
        JPop.PopWindow("", "", "", null, "", () => isAnswered = true, p_CanNotBeClosedByOtherPopWindow: true);
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => isDone = true);
        Online.Until(() => Wire.SpoilCount == 0);
        Game.Wait(10);
        Assert.False(isDone);
        Game.Click("JPopWindow/Sub");
        Online.Until(() => isDone);
        Game.Wait(0.5);
        Assert.Equal((true, false), (isAnswered, JPop.IsPopWaitingShow));
        Assert.All(Game.TakeErrors(), static error => Assert.Contains("FAIL!", error, StringComparison.Ordinal));
    }

    [Fact]
    public void A_list_that_cannot_be_read_costs_only_itself()
    {
        Wire.Reply(Success(), "<Other />");
        _ = new JWWW.RequestExecutor_GetHallOfFame(null, static _ => Assert.Fail("Nothing was read."));
        Online.Until(static () => !JWWW.IsBusy);
        Game.Wait(1);
        Assert.Equal((1, false, false), (Game.Stage.Time.Scale, JPop.IsPopWindowShow, JPop.IsPopWaitingShow));
        Assert.NotEmpty(Game.TakeErrors());
    }

    [Fact]
    public void One_answer_of_the_player_helps_all_requests_that_ask_him()
    {
        for (int i = 0; i < 6; i++) Wire.Refuse();
        int doneCount = 0;
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => doneCount++);
        _ = new JWWW.RequestExecutor_GetServerTime(null, _ => doneCount++);
        Online.Until(() => Wire.SpoilCount == 0 && JPop.IsPopWindowShow);
        Game.Wait(1);
        Game.Click("JPopWindow/Confirm");
        Online.Until(() => doneCount == 2, mostSeconds: 5);
        Game.TakeErrors();
    }

    [Fact]
    public void Only_questions_overtake_a_request_with_actions()
    {
        Wire.IsSilent = true;
        _ = new JWWW.RequestExecutor_RefreshAction();
        _ = new JWWW.RequestExecutor_GuildRank();
        _ = new JWWW.RequestExecutor_GetServerTime();
        Game.Wait(5);
        Assert.Equal(["GetServerTime FirstTry", "RefreshAction FirstTry"], Wire.Asked.Order());
        Wire.IsSilent = false;
        Online.Until(static () => !JWWW.IsBusy);
        Assert.Equal("GuildRank FirstTry", Wire.Asked.Last());
        Game.TakeErrors();
    }

    [Fact]
    public void A_request_that_is_minutes_old_starts_the_game_again()
    {
        Wire.IsSilent = true;
        _ = new JWWW.RequestExecutor_RefreshAction();
        JWWW former = JWWW.Instance;
        Game.Frame();
        Game.Frame(261);
        Game.Until(() => !JWWW.IsNull && JWWW.Instance != former);
    }

    [Fact]
    public void A_full_disk_keeps_no_action_from_the_server()
    {
        string blocked = Path.Combine(Online.DataFolder, JWWW.SendActionRequest_Filename + ".new");
        Directory.CreateDirectory(blocked);
        Hatch();
        Online.Flush();
        Assert.Empty(Actions.actionItemResult_List);
        Assert.Single(Game.TakeErrors());
        Directory.Delete(blocked);
    }

    /// <summary>What cannot be written must not take the place of the actions that were saved before.</summary>
    [Fact]
    public void Actions_that_cannot_be_put_into_words_are_told_and_spoil_nothing()
    {
        PersistentDataPath.Save_Text(JWWW.SendActionRequest_Filename, "saved", false);
        Actions.actionItemResult_List.Add(new ActionItem_Artifact_LevelUp { artifactId = "\u0001" });
        _ = new JWWW.RequestExecutor_RefreshAction();
        Game.Wait(1);
        Assert.True(JPop.IsPopWindowShow && !JPop.IsPopWaitingShow && Wire.Asked.IsEmpty);
        Assert.Equal("saved", PersistentDataPath.Load_Text(JWWW.SendActionRequest_Filename, false));
        Game.TakeErrors();
    }

    [Fact]
    [Trait("Category", "Slow")]
    public void Patience_grows_with_every_attempt_and_ends_in_a_question()
    {
        Wire.IsSilent = true;
        Hatch();
        bool isDone = false;
        double start = Game.Stage.Time.Real;
        _ = new JWWW.RequestExecutor_RefreshAction(null, _ => isDone = true);
        Game.Until(() => JPop.IsPopWindowShow, mostSeconds: 90);
        Assert.Equal(10 + 25 + 40, Game.Stage.Time.Real - start, tolerance: 0.5);

        Wire.IsSilent = false;
        Online.Until(() => isDone, mostSeconds: 90);
        Assert.Equal("RefreshAction Retry_TimeOut", Wire.Asked.Last());
        Restart();
        Assert.Equal(1, HatchCount);
    }

    [Fact]
    public void The_game_is_held_until_the_server_can_be_reached()
    {
        GetServerInfoResponse server = JWWW.Instance.GetServerInfoResponse!;
        JWWW.Instance.GetServerInfoResponse = new() { url_GameServer = "127.0.0.1:1" };
        bool isReached = false;
        JWWW.Ping(() => isReached = true);
        Online.Until(() => JPop.IsPopWindowShow);
        Assert.True(JWWW.IsWaitingGameServerResponse);
        JWWW.Instance.GetServerInfoResponse = server;
        JWWW.StopAll();
        Online.Until(() => isReached);
        Assert.False(JWWW.IsWaitingGameServerResponse);
    }

    [Fact]
    public void Faults_are_reported_once_and_only_a_few_a_day()
    {
        for (int i = 0; i < 8; i++) JWWW.SendError("Test", $"{i / 2}");
        for (int i = 0; i < 8; i++) JWWW.SendError("Test", $"{i}");
        Online.Until(() => !JWWW.IsBusy);
        Assert.Equal(Enumerable.Repeat("ClientError FirstTry", 6), Wire.Asked);
        Game.DeviceUtcNow += TimeSpan.FromHours(25);
        JWWW.SendError("Test", "0");
        Online.Until(() => Online.ServerErrors.Count == 7);
        Online.ServerErrors.Clear();
    }

    private void Restart()
    {
        Online.KillGame();
        Online.StartGame();
        Online.Enter();
    }
}
