/*
 * Follows the game from its launch to the main scene, and checks what it asks of the server, what
 * it keeps between starts and how it copes with failure. Most tests call StartTitle(), arrange a
 * fault before the title has got far, and then either wait for the tap or use Enter() to go all
 * the way in. KillGame() followed by StartTitle() stands for a new launch on the same device, so
 * what was stored before is found again. Some tests place a single starter step on the stage and
 * hand it answers directly, for cases the server would not readily produce.
 */
using ROzuredura.Engine;
using ROzuredura.Server;
using ROzuredura.Tests.Framework.Connection;
using ROzuredura.Tests.Framework.Platform;

namespace ROzuredura.Tests.Screens.Title;

/// <summary>The way from the launch into the game, with a real game server.</summary>
public sealed class TitleTests : OnlineTest
{
    /// <summary>
    /// The tap sign can be active while the title is still at work, so the waiting panel has to be
    /// gone too.
    /// </summary>
    private bool IsTapAwaited => Game.Stage.FindActive("Tap") != null && !JPop.IsPopWaitingShow;

    private bool IsInGame => Game.Stage.SceneName == JGameStarter.JGameMainSceneName;

    [Fact]
    public void The_second_start_knows_tables_account_and_player()
    {
        Online.StartTitle();
        // Enter() empties the list of pages when it begins, so the pages expected below must be
        // asked for after this second.
        Game.Wait(1);
        Assert.Equal("doza", Game.TextOf("Publisher"));
        Assert.Equal(["getCountryCodeByIp", "GlobalAccount", "GetServerInfo", "GetTable", "LinkOldAccountToDoza", "LogIn", "RefreshAction"], Enter());
        long uid = JWWW.Instance.Uid;

        Online.KillGame();
        Online.StartTitle();
        // The second launch asks for neither GetTable nor LinkOldAccountToDoza, because tables and
        // account were kept. The same uid and a count of two log-ins show that it is the same
        // player.
        Assert.Equal(["getCountryCodeByIp", "GlobalAccount", "GetServerInfo", "LogIn", "RefreshAction"], Enter());
        Assert.Equal((uid, 2L), (JWWW.Instance.Uid, JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Login>().LogInCount));
    }

    [Fact]
    public void Whoever_comes_back_after_long_may_close_the_title_once_more()
    {
        Online.StartTitle();
        Enter();
        // The clock moves once, before both launches. The first one starts the comeback attendance
        // and is killed at the title without a tap, so the second has to find it still started.
        Game.DeviceUtcNow += TimeSpan.FromDays(50);
        for (int start = 0; start < 2; start++)
        {
            Online.KillGame();
            Online.StartTitle();
            // Waits for the requests as well, so that the game is not killed while one is under
            // way.
            Online.Until(() => IsTapAwaited && !JWWW.IsBusy);
            Assert.True(JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_AttendanceNew>().GetDataAttendance("Attendance_ComeBack")!.isStart);
        }
    }

    [Theory]
    [InlineData("other language")]
    [InlineData("lost piece")]
    [InlineData("lost count")]
    [InlineData("lost table")]
    public void Kept_tables_that_do_not_hold_are_fetched_again(string p_Fault)
    {
        Online.StartTitle();
        Enter();
        Online.KillGame();
        Online.StartTitle();
        // The damage is done after the launch but before the title runs on, so this very start
        // meets it.
        Store store = Game.Stage.Store;
        if (p_Fault == "other language") ROzureduraConfig.Set_Language("Korean");
        else if (p_Fault == "lost piece") store.SetString(EncodeUtil.Hash("table1"), store.GetString(EncodeUtil.Hash("table1"))[..^100]);
        else if (p_Fault == "lost count") store.Delete(EncodeUtil.Hash("stringTableSplitCount"));
        else Lose_Table();
        Assert.Contains("GetTable", Enter());
        Assert.Equal(p_Fault == "other language" ? "확인" : "OK", JTableManager.Get_String("Str_System_Confirm"));
        // A change of language is an ordinary reason to fetch and logs nothing. The three kinds of
        // damage must each leave an error.
        Assert.Equal(p_Fault != "other language", Game.TakeErrors().Length > 0);
    }

    [Fact]
    public void Tables_that_were_fetched_anew_stay_after_a_restart()
    {
        Online.StartTitle();
        Enter();
        Online.KillGame();
        Online.StartTitle();
        ROzureduraConfig.Set_Language("Korean");
        Enter();
        // Starts the game again from within, without killing it, so the tables have to come from
        // what the first Korean start stored.
        JKernel.ResetAll_WithoutAsking();
        // Leaving the main scene comes first, so that Enter() waits for the new title.
        Online.Until(() => !IsInGame);
        Assert.DoesNotContain("GetTable", Enter());
        Assert.Equal("확인", JTableManager.Get_String("Str_System_Confirm"));
    }

    [Fact]
    public void Who_loses_his_platform_identity_keeps_his_game()
    {
        Online.StartTitle();
        Enter();
        (long uid, long identity) = (JWWW.Instance.Uid, JMarketPlatform.Instance.dozaPlayerId);
        // Damaged only once, before the loop. The first start reports an error and takes a new
        // identity, the second must keep the uid without any error.
        PersistentDataPath.Save_Text("doza.dat", "damaged", false);
        for (int start = 0; start < 2; start++)
        {
            Online.KillGame();
            Online.StartTitle();
            Enter();
            Assert.Equal((uid, false), (JWWW.Instance.Uid, JMarketPlatform.Instance.dozaPlayerId == identity));
            Assert.Equal(start == 0, Game.TakeErrors().Length > 0);
        }
    }

    [Fact]
    public void The_title_speaks_the_language_of_the_game_and_not_of_the_server()
    {
        Online.StartTitle();
        Online.Until(() => IsTapAwaited);
        // The country is Korea while the words are English, which shows that the one does not
        // decide the other.
        Assert.Equal(("KR", "Where little dragons hatch"), (JMarketPlatform.Instance.countryCode, Game.TextOf("Ribbon/Words")));
    }

    [Fact]
    public void Without_a_tap_the_game_begins_by_itself_once()
    {
        Online.StartTitle();
        Online.Until(() => IsTapAwaited);
        // Held from here on because the title is gone by the time its text is read.
        Text info = JGameStarter.Instance!.infoText;
        // After 118 seconds nothing may have begun yet. The start that follows comes without any
        // tap.
        Game.Wait(118);
        Assert.False(JPop.IsPopLoadingShow);
        Online.Until(() => JPop.IsPopLoadingShow);
        // Comes after the game has begun by itself, and must not run the last steps a second time.
        JGameStarter.Instance.OnButtonClicked();
        Online.Until(() => IsInGame);
        // Splitting at the name of the step gives two pieces only if it occurs exactly once.
        Assert.Equal(2, info.text.Split(nameof(JGameStarterStep_AfterLogIn)).Length);
    }

    [Fact]
    public void A_tap_counts_only_once_the_title_asks_for_it()
    {
        Online.StartTitle();
        Online.Until(() => Game.Stage.FindActive("Title") != null && JPop.IsPopWaitingShow);
        // Pressed and released in separate frames, while the title is still waiting. The five
        // seconds below show that this early tap is not remembered.
        Game.Stage.Input.Push(InputRecord.Pressed(new(100, 100)));
        Game.Frame();
        Game.Stage.Input.Push(InputRecord.Released(new(100, 100)));
        Online.Until(() => IsTapAwaited);
        Game.Wait(5);
        Assert.True(IsTapAwaited);
    }

    [Fact]
    public void A_platform_that_fails_is_asked_again_and_again()
    {
        Online.StartTitle();
        // Takes the place of the platform before the steps get to run, so that it receives their
        // calls from the first one on.
        ScriptedPlugin platform = ScriptedPlugin.Install(Game.Stage);
        var failures = new Dictionary<string, int>
        {
            ["AuthV4.setup"] = 2, ["AuthV4Helper.signIn"] = 1, ["AuthV4.showSignIn"] = 3, ["IAPV4.marketConnect"] = 1,
        };
        // Each call lowers the count of its operation and fails while the result is not negative.
        // A count of 2 goes to 1, 0 and -1, so two calls fail and the third succeeds. Operations
        // without a count start at zero and succeed at once.
        platform.Later = operation => operation == "IAPV4.getProductInfo" ? null : (failures[operation] = failures.GetValueOrDefault(operation) - 1) >= 0
            ? $"\"resultAPI\":{ScriptedPlugin.Failed}"
            : """ "resultAPI":{},"playerInfo":{"playerId":5,"playerToken":"t","did":"d"} """;
        Online.Until(() => IsTapAwaited, mostSeconds: 90);
        // Two failures mean three requests and so two pauses. The pauses grow by three seconds
        // each time, as the sign-in with its three failures shows.
        Assert.Equal([1, 4], Pauses("setup"));
        Assert.Equal([1, 4, 7], Pauses("showSignIn"));
        Assert.Equal([1], Pauses("marketConnect"));
        Assert.Equal(5, JMarketPlatform.Instance.dozaPlayerId);
        Assert.True(JKernel.AllowOnApplicationPause);

        double[] Pauses(string method)
        {
            // Includes the quotes around the name, so that a longer method name containing it is
            // not counted.
            string name = $"\"method\":\"{method}\"";
            double[] times = [.. platform.Requests.Where(request => request.Text.Contains(name, StringComparison.Ordinal)).Select(static request => request.Time)];
            // Pairs each time with the next one and rounds to whole seconds, so that the length of
            // a frame does not matter. A single request gives no pauses.
            return [.. times.Zip(times.Skip(1), static (before, after) => Math.Round(after - before))];
        }
    }

    [Fact]
    public void A_store_that_never_names_the_player_starts_the_game_again()
    {
        Online.StartTitle();
        ScriptedPlugin platform = ScriptedPlugin.Install(Game.Stage);
        platform.Later = static operation => operation == "ProviderGoogle.getGooglePlayerId"
            ? $"\"resultAPI\":{ScriptedPlugin.Failed}"
            : """ "resultAPI":{},"playerInfo":{"playerId":5,"providerInfoData":[{"providerType":3,"providerUserId":"g"}]} """;
        // Kept for comparison, since the new start shows itself by this instance disappearing or
        // being replaced.
        JWWW former = JWWW.Instance;
        Online.Until(() => JWWW.IsNull || JWWW.Instance != former);
        Game.Frames(5);
        // Six requests in all: the first and five repeats, after which the game gives up and
        // begins anew.
        Assert.Equal(6, platform.Requests.Count(static request => request.Text.Contains("getGooglePlayerId", StringComparison.Ordinal)));
    }

    [Fact]
    public void Players_go_where_they_played_last_and_blocked_ones_nowhere()
    {
        Online.StartTitle();
        Enter();
        Online.KillGame();
        Online.StartTitle();
        Online.Until(() => IsTapAwaited);
        // A step of its own, added once the title has finished, so that its answers can be given
        // by hand without disturbing the real sequence.
        var step = new JGameStarterStep_GlobalAccount();
        Game.Stage.Add(new Node("Step") { step });
        long uid = JWWW.Instance.Uid;

        // The latest log-in decides, here day 5 over day 4. The uid is unchanged too, so the
        // actions not yet sent are kept.
        Assert.Equal(("KOREA", true, true), Try(false, Played("KOREA", uid, 5), Played("EUROPE", 2, 4)));
        // Now Asia is the latest, with another uid, and the stored actions must not follow the
        // player there.
        Assert.Equal(("ASIA", false, true), Try(false, Played("KOREA", uid, 4), Played("ASIA", 3, 5), Played("EUROPE", 2, 3)));
        // The server still changes from Asia back to Korea, but a blocked player's step stays
        // unfinished and a window tells him why.
        Assert.Equal(("KOREA", false, false), Try(true, Played("KOREA", uid, 5)));
        Game.Frame();
        Assert.Equal(JTableManager.Get_String("Str_System_AbnormalPlayTitle"), Game.TextOf("JPopWindow/Header"));

        (string Server, bool KeepsActions, bool GoesOn) Try(bool isBlocked, params NetDataGlobalAccount[] accounts)
        {
            // File and status are put back for each try, as the one before may have deleted the
            // file and finished the step.
            PersistentDataPath.Save_Text(JWWW.SendActionRequest_Filename, "actions", false);
            step.status = JGameStarter.StepStatus.Processing;
            step.Did_GlobalAccount(new() { isExistInExtraInfoDB = isBlocked, isBlocked = isBlocked, netDataGlobalAccount_List = [.. accounts] });
            bool keepsActions = PersistentDataPath.FileExists(JWWW.SendActionRequest_Filename);
            return (JWWW.Instance.PhysicalServerCode, keepsActions, step.status == JGameStarter.StepStatus.Finished);
        }

        static NetDataGlobalAccount Played(string server, long uid, int day) =>
            new() { serverCode = server, uid = uid, lastLogInUTCDateTime = new(2026, 1, day) };
    }

    [Fact]
    public void A_device_that_the_server_knows_becomes_a_testers_until_it_does_not()
    {
        Online.StartTitle();
        Online.Until(() => IsTapAwaited);
        var step = new JGameStarterStep_GlobalAccount();
        Game.Stage.Add(new Node("Step") { step });
        // The answer carries the string of this very device, which is what makes it a tester's.
        step.Did_GlobalAccount(new() { isExistInExtraInfoDB = true, test = JMarketPlatform.Instance.TestString });
        Assert.True(JKernel.IsTester && step.status == JGameStarter.StepStatus.Finished);
        JPop.PopWindowClose();
        // An answer without that string takes the rank away again, once the list that appears has
        // been confirmed.
        step.Did_GlobalAccount(new());
        Game.Click("JPopSelectionList/Confirm");
        Assert.False(JKernel.IsTester);
    }

    [Fact]
    public void A_country_that_nobody_can_tell_is_asked_for_again()
    {
        Online.StartTitle();
        Online.Until(() => IsTapAwaited);
        var step = new JGameStarterStep_Doza_GetCountry();
        Game.Stage.Add(new Node("Step") { step });
        ROzureduraConfig config = ROzureduraConfig.Instance;
        string service = config.countryServiceUrl;
        config.countryServiceUrl = "http://127.0.0.1:1";
        // The title has already found the country, so it is emptied to show that the step fills it
        // in.
        JMarketPlatform.Instance.countryCode = "";
        step.Start_Step();
        Game.Wait(5);
        Assert.Equal(JGameStarter.StepStatus.Processing, step.status);
        // Only the address is put back and the step is not started again, so it can finish only by
        // asking anew on its own.
        config.countryServiceUrl = service;
        Game.Until(() => step.status == JGameStarter.StepStatus.Finished, mostSeconds: 5);
        Assert.Equal("KR", JMarketPlatform.Instance.countryCode);
    }

    [Fact]
    public void An_account_that_contradicts_the_servers_goes_no_further()
    {
        Online.StartTitle();
        Online.Until(() => IsTapAwaited);
        var step = new JGameStarterStep_LinkOldAccountToDoza();
        Game.Stage.Add(new Node("Step") { step });
        // Goes through all results, so one added later is expected to let the player pass unless
        // it is listed as abnormal below.
        foreach (LinkResultType result in Enum.GetValues<LinkResultType>())
        {
            step.status = JGameStarter.StepStatus.Processing;
            step.Did_LinkOldAccountToDoza(new() { result = result });
            bool isAbnormal = result is LinkResultType.Fail_Abnormal_savedUIDIsNotExistInDB or LinkResultType.Fail_Abnormal_savedUIDPasswordHashError;
            Assert.Equal((!isAbnormal, isAbnormal), (step.status == JGameStarter.StepStatus.Finished, JPop.IsPopWindowShow));
            // Closed in each round, or a window from an abnormal result would be taken for one of
            // the next.
            JPop.PopWindowClose();
        }
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void Testers_choose_where_they_play(bool isInEditor, int questionCount)
    {
        Online.StartTitle();
        EncodeSettings keys = EncodeUtil.Settings;
        // Set after the launch but before the title runs on. The stored mark is encoded with the
        // local keys, while the editor needs no mark.
        if (isInEditor) Game.Stage.App.IsEditor = true;
        else Game.Stage.Store.SetString(EncodeUtil.Hash("isTester"), EncodeUtil.Encode("true", keys.localPassword, keys.localPhase, true));
        // A tester on a device confirms three lists, in the editor only one. Too small a number
        // leaves the title waiting for an answer.
        for (int i = 0; i < questionCount; i++)
        {
            Online.Until(() => Game.Stage.FindActive("Confirm") != null);
            Game.Click("JPopSelectionList/Confirm");
        }
        Online.Until(() => IsTapAwaited);
        Assert.Equal("KOREA", JWWW.Instance.PhysicalServerCode);
        Assert.Equal(isInEditor, JMarketPlatform.Instance.dozaDid == $"OrbelEditor_{JMarketPlatform.Instance.dozaPlayerId}");
    }

    [Theory]
    [InlineData("at once")]
    [InlineData("on the title")]
    [InlineData("in the game")]
    public void Without_a_server_the_game_says_why_and_ends(string lost)
    {
        // Without an address the server is missing from the beginning. In the other two cases it
        // works until the wire refuses.
        var server = new LosingServer { Address = lost == "at once" ? null : Wire.Address };
        Online.StartTitle(ownServer: server);
        if (lost == "on the title") Online.Until(() => IsTapAwaited);
        if (lost == "in the game") Enter();
        // The reason is set before the connection breaks, so that it is there when the game asks
        // for it.
        server.Failure = "No server today.";
        Wire.Refuse();
        // Makes the game talk to the server right away, as it would otherwise notice the loss only
        // at its next request.
        if (lost == "in the game") _ = new JWWW.RequestExecutor_RefreshAction();
        Online.Until(static () => JPop.IsPopWindowShow);
        Assert.Equal("No server today.", Game.TakeErrors().Last());
        Assert.Contains(server.Folder, Game.TextOf("JPopWindow/Message"), StringComparison.Ordinal);
        Game.Click("JPopWindow/Confirm");
        Game.Until(() => Game.Stage.App.IsQuitting);
    }

    [Fact]
    public void Whoever_has_a_damaged_save_may_go_on_with_its_copy()
    {
        // No address but the time of a copy, so the title has to offer that copy before it can go
        // on.
        var server = new LosingServer { CopyTime = new DateTime(2026, 3, 1, 18, 30, 0) };
        Online.StartTitle(ownServer: server);
        Online.Until(static () => JPop.IsPopWindowShow);
        Assert.Contains("Mar 1, 2026, 6:30 PM", Game.TextOf("JPopWindow/Message"), StringComparison.Ordinal);
        // Has to be set before the confirmation, because Use_Copy() takes the address from here.
        server.AddressOfCopy = Wire.Address;
        Game.Click("JPopWindow/Confirm");
        Enter();
    }

    [Fact]
    public void The_shop_changes_at_its_hours_while_the_game_runs()
    {
        Online.StartTitle();
        Enter();
        List<ActionItem> actions = JPlayerDataManager.MyPlayerData.SubPlayerData_Action.actionItemResult_List;
        // Forgets the actions run during the log-in, which could include a refresh of their own.
        actions.Clear();
        // One frame for each hour, 24 times 3600 seconds, so a whole day passes and each hour at
        // which the shop changes is crossed.
        for (int hour = 0; hour < 24; hour++) Game.Frame(3600);
        Assert.Contains(actions, static action => action is ActionItem_Shop_RefreshAll);
    }

    /// <summary>Taps when asked to. The pages that were asked for on the way.</summary>
    private string[] Enter()
    {
        // Cleared first, so the result holds only the pages asked for from here to the main scene,
        // in their order and without what follows the first space.
        Wire.Asked.Clear();
        Online.Until(() => IsTapAwaited);
        Assert.True(JGameStarter.Instance!.titleLogoDefault.IsActive);
        Game.Click("Tap");
        Online.Until(() => IsInGame);
        return [.. Wire.Asked.Select(static asked => asked.Split(' ')[0])];
    }

    /// <summary>As if an older game had kept them, which did not know it yet.</summary>
    private static void Lose_Table()
    {
        string version = TableCache.Version;
        Table older = GameContent.Create_Table(version);
        older.subTable_Dic.Remove(nameof(SubTable_Attribute));
        // Version, language and texts stay as they were, so the missing table is the only thing
        // wrong. Something must have been stored by an earlier start, or Load() has nothing to
        // give.
        TableCache.Save(Table.Encode(XmlUtil.Serialize(older, out _), version), TableCache.Load()!.Value.Texts, version, TableCache.Language);
    }

    /// <summary>
    /// Plays a server run by the player himself, whose address, reason for failing and copy each
    /// test sets as it needs.
    /// </summary>
    private sealed class LosingServer : IOwnServer
    {
        public string? Address { get; set; }
        public string? Failure { get; set; }
        public string Folder => "/home/player/server";
        public DateTime? CopyTime { get; set; }
        public string? AddressOfCopy { get; set; }

        /// <summary>
        /// The copy takes over as the server and its time is cleared, so that it is not offered
        /// again. Without AddressOfCopy the server would stay without an address.
        /// </summary>
        public void Use_Copy() => (Address, CopyTime) = (AddressOfCopy, null);
    }
}
