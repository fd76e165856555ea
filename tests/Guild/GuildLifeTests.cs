/*
 * Plays guild life on a running client: joining, founding, letters, the ranking and the halls with
 * their battles. Each test calls Start first, which ends with the campaign battle running. Tests
 * about the halls then call Join, which asks the server directly, and mostly Open_Halls, which
 * waits for the board. After an action Online.Until runs the game until the awaited state is there
 * and IsQuiet holds, and Answer agrees to the question that came up. Time moves only by hand,
 * through Pass or the device clock, so changes of day can be tested at once.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Guild;

/// <summary>Guilds as a player meets them: every step is a touch, and the game server answers.</summary>
public sealed class GuildLifeTests : OnlineTest
{
    private static SubPlayerData_Guild Own => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>();

    private static CompGUIWindowManager Windows => CompGUIWindowManager.Instance!;

    /// <summary>
    /// Also false while no battle controller exists, as between two scenes. Waits that end with it
    /// therefore end with no waiting sign shown and a battle that is there and not paused.
    /// </summary>
    private static bool IsQuiet => !JPop.IsPopWaitingShow && CompBattleController.Instance is { IsGamePaused: false };

    [Fact]
    public void Who_knocks_at_an_open_door_sits_at_the_fire()
    {
        Start();
        Windows.Change_Window(WindowId.GuildJoin, true);
        var join = (CompGUIWindow_GuildJoin)Windows.CurrentWindow!;
        Online.Until(() => join.openViewGroupComp.rankInfoList.Count > 0 && IsQuiet);
        // Return on the empty field must show the caption for missing input and not start a
        // search.
        join.findInputField.Focus();
        Game.Press(Key.Return);
        Assert.Equal("Input Not Exist", join.findCaptionStateGroupComp.SelectedId);

        // Fewer than ten members means that a place is free. The record is read before the knock,
        // so the title later shows one member more: 7 here becomes "(8/10)".
        NetDataGuild wanted = join.openViewGroupComp.rankInfoList.Select(static info => info.netDataGuild).First(static guild => guild.memberCount < 10);
        join.findInputField.text = wanted.name;
        Game.Click("GuildJoin/Search");
        Online.Until(() => Game.Stage.FindActive("FoundGuild") != null && IsQuiet);
        Game.Wait(0.4);
        Game.Click("FoundGuild/Knock");
        Answer();
        Online.Until(() => Windows.CurrentWindow is CompGUIWindow_GuildMain { dataGuild: not null } && IsQuiet);
        // The first Answer agreed to the knock; this one closes the message that greets the new
        // member.
        Answer();
        Assert.Equal((wanted.name, $"({wanted.memberCount + 1}/10)"), (Game.TextOf("GuildMain/Title"), Game.TextOf("GuildMain/Members/Words")));

        // The chat must exist before the button is pressed. Opening it leaves the guild window,
        // and closing it brings that window back with its data loaded anew, hence the wait.
        CompGUIChat.Create();
        Game.Click("GuildMain/Chat");
        Assert.Equal(WindowId.Empty, Windows.currentWindowId);
        CompGUIChat.Instance!.closeButton.onClick.Invoke();
        Online.Until(() => Windows.CurrentWindow is CompGUIWindow_GuildMain { dataGuild: not null } && IsQuiet);

        Game.Click("GuildMain/Office");
        // A plain member may leave but is not offered to dissolve the guild.
        Assert.Null(Game.Stage.FindActive("Dissolve"));
        Game.Click("GuildOffice/Leave");
        Answer();
        Online.Until(() => Windows.currentWindowId == WindowId.Empty && IsQuiet);
        Assert.Equal((false, false), (Own.IsJoinGuild, Own.isReleaseGuild));
    }

    [Fact]
    public void An_owner_answers_letters_and_hands_the_guild_over()
    {
        Start();
        RichPlayer.Fill(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow());
        Windows.Change_Window(WindowId.GuildJoin, true);
        var join = (CompGUIWindow_GuildJoin)Windows.CurrentWindow!;
        Online.Until(() => join.openViewGroupComp.rankInfoList.Count > 0 && IsQuiet);
        Game.Click("Column/Found");
        Game.Click("GuildEditor/Close");
        // Closing the editor hides only the editor; the join window behind it stays the current
        // one.
        Assert.Equal((join, false), (Windows.CurrentWindow, join.dataModifierComp.Node.ActiveSelf));
        Game.Click("Column/Found");
        // A name of nothing but signs must not found a guild. Create answers with a message, which
        // Answer closes, and the player is still without one.
        join.dataModifierComp.nameInputField.text = "!!";
        join.dataModifierComp.nameInputField.onEndEdit.Invoke("!!");
        Game.Click("GuildEditor/Create");
        Answer();
        Assert.False(Own.IsJoinGuild);
        join.dataModifierComp.nameInputField.Focus();
        // Twelve letters are too long. The next name loses its "!" and becomes "Lamplight" with
        // nine, which is accepted and is the name checked after founding.
        Game.Stage.Input.Push(InputRecord.Typed("Lamplighters"));
        Game.Press(Key.Return);
        Assert.Equal("Length Error", join.dataModifierComp.nameCaptionStateGroup.SelectedId);
        join.dataModifierComp.nameInputField.onEndEdit.Invoke("Lamp!light");
        Game.Click("GuildEditor/Wait");
        Game.Click("GuildEditor/Create");
        Answer();
        Online.Until(() => Windows.CurrentWindow is CompGUIWindow_GuildMain { dataGuild: not null } && IsQuiet);
        Answer();
        Assert.Equal(("Lamplight", GuildRoleType.Owner, false), (Own.name, Own.roleType, Own.refreshState_IsForce));

        var founded = (CompGUIWindow_GuildMain)Windows.CurrentWindow!;
        founded.FromGUI_DataGuildModifyButton_OnClick();
        // The end of editing is raised by hand, as the field would do it, and must come before the
        // button that sends the text. Afterwards the own guild data is marked for a forced
        // refresh, which it was not right after founding.
        founded.guildModifierComp.introductionInputField.onEndEdit.Invoke("We keep the lamps.");
        founded.guildModifierComp.FromGUI_IntroductionModifyButton_OnClick();
        Answer();
        Online.Until(() => founded.dataGuild!.introduction == "We keep the lamps." && IsQuiet);
        Assert.True(Own.refreshState_IsForce);

        Windows.Close_Window();
        // The clock jumps while the app is paused, so the client meets the 16 hours on its return,
        // as after a night in the background. The wait then lasts until the battle plays again and
        // the loading sign is gone.
        Game.Stage.App.SetPaused(true);
        Game.DeviceUtcNow += TimeSpan.FromHours(16);
        Game.Stage.App.SetPaused(false);
        Online.Until(() => CompBattleController.Instance is { IsPlaying: true } && !JPop.IsPopLoadingShow && IsQuiet);
        Windows.Change_Window(WindowId.GuildMain, true);
        var home = (CompGUIWindow_GuildMain)Windows.CurrentWindow!;
        Online.Until(() => home.dataGuild != null && IsQuiet);
        // A window that came up on the return would lie over the guild page and take the next
        // touch.
        JPop.PopWindowClose();
        Game.Click("GuildMain/Letters");
        Online.Until(() => home.joinWaitPop.ActiveSelf && IsQuiet);
        Game.Wait(0.4);
        // The number is kept because the list shrinks with each answer. At least two letters are
        // needed, one to refuse and one to accept.
        int letters = home.compGuildJoinWaitManage.netDataGuildMembers.Count;
        Assert.InRange(letters, 2, 4);
        Game.Click("JoinWait/Refuse");
        Online.Until(() => home.compGuildJoinWaitManage.netDataGuildMembers.Count == letters - 1 && IsQuiet);
        // Accepting asks for a confirmation, while refusing above goes through at once.
        Game.Click("JoinWait/Accept");
        Answer();
        Online.Until(() => home.compGuildJoinWaitManage.netDataGuildMembers.Count == letters - 2 && IsQuiet);

        // Entering again loads the members anew: the owner and the one just accepted make two.
        home.ReEnter();
        Online.Until(() => home.compGuildMemberManage.netDataGuildMembers.Count == 2 && IsQuiet);
        home.FromGUI_ManageGuildMemberButton_OnClick();
        Game.Wait(0.4);
        // Nobody is ticked yet, so agreeing brings only a rising message and the role stays as it
        // is.
        Game.Click("MemberManage/Delegate");
        Answer();
        Assert.True(JPop.IsPopMessageRiseShow);
        long me = JPlayerDataManager.MyPlayerData.uid;
        // The rows hold the player too, so the other member is found by a different uid. His row
        // must be ticked before Delegate can hand the guild to him.
        Node other = home.compGuildMemberManage.memberItemGroup.Get_Element_List<CompGUIGuildMemberViewItem>(false).Find(item => item.playerUid != me)!.Node;
        Game.Click(other.Find("Check")!);
        Game.Click("MemberManage/Delegate");
        Answer();
        // The former owner goes on as Admin, which is known only once the server has answered.
        Online.Until(() => Own.roleType == GuildRoleType.Admin && IsQuiet);
        Answer();
        Assert.Null(Game.Stage.FindActive("Write"));
    }

    [Fact]
    public void A_ranking_that_cannot_be_read_keeps_no_battle_waiting()
    {
        Start();
        // The reply reports success but carries a document that is no ranking, so reading it fails
        // after the request itself went well.
        Wire.Reply(Success(), "<Other />");
        Windows.Change_Window(WindowId.GuildRank, true);
        // SpoilCount at zero tells that the prepared reply has been used. IsQuiet then proves that
        // the failure left neither a waiting sign nor a paused battle behind.
        Online.Until(() => Wire.SpoilCount == 0 && IsQuiet);
        // The failure has to be logged, and taking the lines keeps them from failing the test at
        // its end.
        Assert.NotEmpty(Game.TakeErrors());
    }

    [Fact]
    public void A_new_season_is_told_until_it_is_confirmed()
    {
        Start();
        Join();
        // Set by hand, so that no season has to end for the message to appear.
        Own.activityScore_IsNew = true;
        Windows.Change_Window(WindowId.GuildMain, true);
        var home = (CompGUIWindow_GuildMain)Windows.CurrentWindow!;
        Online.Until(() => home.newSeasonPopGo.ActiveSelf && IsQuiet);
        // Escape closes the message and not the window behind it. It confirms nothing: the message
        // is back after ReEnter, and only its Close button clears the flag.
        Game.Press(Key.Escape);
        Assert.Equal((home, false), (Windows.CurrentWindow, home.newSeasonPopGo.ActiveSelf));

        home.ReEnter();
        Online.Until(() => home.newSeasonPopGo.ActiveSelf && IsQuiet);
        Game.Click("NewSeason/Close");
        Assert.False(home.newSeasonPopGo.ActiveSelf || Own.activityScore_IsNew);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hall_is_fought_for_and_stays_as_it_was_left(bool wins)
    {
        Start();
        Join();
        CompGUIWindow_GuildBoss halls = Open_Halls();
        // The index is kept and not the view, so the same hall can be looked up again after the
        // battle.
        int cell = Array.FindIndex(halls.bingoBoard.cellArray, static view => view.stateType == CompGUIGuildBingoCell.StateType.Challengeable);
        Game.Click(halls.bingoBoard.cellArray[cell].Node.Find("Call")!);
        Game.Wait(0.4);
        Game.Click("HallTeam/Fight");
        // Without a team Fight only raises a message. The second press, after Send_Team, starts
        // the battle.
        Assert.True(JPop.IsPopMessageRiseShow);
        Send_Team();
        Game.Click("HallTeam/Fight");
        Online.Until(() => CompBattleController.Instance is CompBattleController_GuildBoss { IsPlaying: true });

        var battle = (CompBattleController_GuildBoss)CompBattleController.Instance!;
        // A win takes five rounds, each with its own clock that begins at 60 seconds. The round
        // text and the enabled clock show that the enemies are there to be killed. For a loss the
        // condition is false at once and the loop is skipped.
        for (int round = 1; wins && round <= 5; round++)
        {
            Online.Until(() => battle.roundText.text == $"{round}" && battle.compRemainTime.Enabled);
            // Rounding to three digits forgives tiny errors of floating point, so 60.0001 still
            // passes as 60.
            Assert.InRange(Math.Round(battle.RemainingTime, 3), 59, 60);
            CompBattleController.Kill_Ally(AllyFlagsType.Evil);
        }
        if (!wins)
        {
            Online.Until(() => battle.compRemainTime.Enabled);
            // Moving the start back leaves half a second: with a limit of 60 the stage seems to
            // have begun 59.5 seconds earlier. The clock must be running first, or the start would
            // not yet be that of this stage.
            battle.stageStartedTime -= battle.stageTimeLimit - 0.5;
        }
        Online.Until(() => Game.Stage.FindActive("Result") != null && !JPop.IsPopWaitingShow);
        Game.Wait(1.5);
        // Time goes on behind the result, and the counter must rest at 0 and not go below it.
        if (!wins) Assert.Equal("0", battle.compRemainTime.remainTimeText!.text);
        Game.Click("Result/Confirm");
        // The campaign takes over again, and the very same window object comes back on top of it.
        Online.Until(() => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true } && Windows.CurrentWindow == halls && IsQuiet);
        // The ticket is spent either way. A win leaves all five phases and Check, a loss leaves
        // phase 0 and None.
        Assert.Equal((0, wins ? 5 : 0, wins ? CompGUIGuildBingoCell.StateType.Check : CompGUIGuildBingoCell.StateType.None),
            (Own.dataBoss.ticketCount, halls.bingoBoard.cellArray[cell].clearPhase, halls.bingoBoard.cellArray[cell].stateType));
    }

    [Fact]
    public void A_new_day_closes_what_was_told_of_yesterdays_hall()
    {
        Start();
        Join();
        CompGUIWindow_GuildBoss halls = Open_Halls();
        halls.OnCellDetailButtonClicked(halls.bingoBoard.cellArray[7]);
        Assert.True(halls.cellDetail.Node.IsActive);

        string today = halls.SelectedBingoInfo.dataBingo.seasonId;
        Pass(TimeSpan.FromHours(8));
        // The new day may show itself in two ways, by another season in the open tab or by a move
        // to the tab of the previous season. Either one ends the wait.
        Online.Until(() => (halls.SelectedBingoInfo.dataBingo.seasonId != today || halls.tabType == CompGUIWindow_GuildBoss.TabType.prevSeason) && IsQuiet);
        Assert.False(halls.cellDetail.Node.IsActive);
    }

    [Fact]
    public void Far_from_Korea_the_halls_too_begin_their_day_at_the_players_midnight()
    {
        Start("EUROPE");
        Join();
        // Sets the server's local time to 20:00 of the same day. When it is later already, the
        // span is negative and the clock goes back.
        Pass(TimeSpan.FromHours(20) - JTimer.Get_ServerLocalNow().TimeOfDay);
        CompGUIWindow_GuildBoss halls = Open_Halls();

        // From 20:00 this leads to 00:11 of the next day in the player's region, so a day that
        // turned at another region's midnight would be noticed.
        Pass(TimeSpan.FromMinutes(4 * 60 + 11));
        Online.Until(() => halls.tabType == CompGUIWindow_GuildBoss.TabType.prevSeason && IsQuiet);
        // The turn of the day left the previous season open. The current one must bear the new
        // local date.
        halls.OnTabSelected((int)CompGUIWindow_GuildBoss.TabType.currSeason);
        Assert.Equal($"{JTimer.Get_ServerLocalNow():yyyy-MM-dd}", halls.SelectedBingoInfo.dataBingo.seasonId);
    }

    [Fact]
    public void Nobody_is_left_at_the_door_of_a_hall_that_has_closed()
    {
        Start();
        Join();
        CompGUIWindow_GuildBoss halls = Open_Halls();
        Game.Click(halls.bingoBoard.cellArray.First(static view => view.stateType == CompGUIGuildBingoCell.StateType.Challengeable).Node.Find("Call")!);
        Game.Wait(0.4);
        Assert.NotNull(Game.Stage.FindActive("HallTeam"));

        // Almost six hours later the cover lies over the halls, and the team window opened before
        // must have gone with them.
        Pass(TimeSpan.FromMinutes(355));
        Online.Until(() => halls.coverCalcTime.IsActive);
        Assert.Null(Game.Stage.FindActive("HallTeam"));
    }

    [Fact]
    public void A_developer_tries_the_halls_without_fighting()
    {
        Start();
        Join();
        // The cheater has to exist before the window opens, because the window brings the "Guild
        // halls" buttons and takes them away when it closes, as the last check shows.
        JCoreSingleton<JCheater>.Create();
        CompGUIWindow_GuildBoss halls = Open_Halls();
        string today = halls.SelectedBingoInfo.dataBingo.seasonId;
        JCheater.Press("Guild halls", "CreateBingoInOrder");
        JCheater.Press("Guild halls", "CreateBingoInOrder");
        // Two presses lead one day past the first board: from "2026-03-02" to "2026-03-03". The
        // new board has no score yet.
        Assert.Equal(DateTime.Parse(today, null).Date.AddDays(1), DateTime.Parse(halls.SelectedBingoInfo.dataBingo.seasonId, null).Date);
        Assert.Equal(0, halls.SelectedBingoInfo.TotalScore);

        // A full row cleared to phase 5 turns its five cells to Bingo and earns the line score.
        // Putting a cell back into battle breaks the line, and the score falls to 0.
        JCheater.Press("Guild halls", "ClearCell Horizontal 5");
        Assert.Equal(5, halls.bingoBoard.cellArray.Count(static cell => cell is { stateType: CompGUIGuildBingoCell.StateType.Bingo, clearPhase: 5 }));
        Assert.True(halls.SelectedBingoInfo.bingoScore > 0);
        JCheater.Press("Guild halls", "SetDataCell InBattle");
        Assert.Equal(0, halls.SelectedBingoInfo.bingoScore);

        Game.Press(Key.C);
        Assert.True(Own.dataBoss.canChallengeManyTimes);
        Windows.Close_Window();
        Assert.False(JCheater.ContainsCategory("Guild halls"));
    }

    /// <summary>Four dragons that the server knows too.</summary>
    private void Send_Team()
    {
        // Fill comes first, since the team is chosen from dragons the player owns. DistinctBy
        // keeps one dragon of each evolution set, and Take gives four at most. The wait is part of
        // the job: callers ask for the fight right afterwards, and the server must know the team
        // by then.
        PlayerData player = JPlayerDataManager.MyPlayerData;
        RichPlayer.Fill(player, JTimer.Get_UTCNow());
        ActionItem_Character_SaveTeam.Run(player, JTimer.Get_UTCNow(), TeamPresetId.GuildBoss, [
            .. player.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter_List(CharacterType.Uncommon).Where(static dragon => dragon.count > 0).DistinctBy(static dragon => dragon.DataEvolSet)
                .Take(4).Select(static dragon => dragon.characterId),
        ]);
        Game.Wait(2.5);
    }

    private void Join()
    {
        // Joins without the windows, by the same two requests: one for the list and one for the
        // chosen guild. Four to nine members leave a place free and give the player company.
        GuildJoinResponse list = Online.Ask<GuildJoinResponse>(static done =>
            new JWWW.RequestExecutor_GuildJoin(new() { actionType = GuildJoinRequest.ActionType.SelectNetDataGuildList }, done));
        NetDataGuild guild = GuildUtil.Get_Guilds(list.openNetDataGuildBinaryList, "").First(static guild => guild.memberCount is > 3 and < 10);
        Online.Ask<GuildJoinResponse>(done => new JWWW.RequestExecutor_GuildJoin(
            new() { actionType = GuildJoinRequest.ActionType.GuildJoin, dataGuild = guild.ConvertToDataGuild() }, done));
    }

    private CompGUIWindow_GuildBoss Open_Halls()
    {
        Windows.Change_Window(WindowId.GuildBoss, true);
        var halls = (CompGUIWindow_GuildBoss)Windows.CurrentWindow!;
        // The window is there at once but its board comes from the server, so callers may use the
        // cells only after this wait.
        Online.Until(() => halls.SelectedBingoInfo.IsThere && IsQuiet);
        return halls;
    }

    /// <summary>Presses the button that agrees, and lets the window go.</summary>
    private void Answer()
    {
        // The waits give the window time to open before the touch and to close after it, so that
        // it does not take the next one.
        Game.Wait(0.4);
        Game.Click("JPopWindow/Confirm");
        Game.Wait(0.4);
    }

    private void Pass(TimeSpan time)
    {
        // Device and server clock move together. With the device alone, the server time that the
        // client keeps would not follow.
        Game.DeviceUtcNow += time;
        JTimer.Set_UtcFromServer(Game.DeviceUtcNow, out _, p_Force: true);
    }

    private void Start(string region = "KOREA")
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        // The region must be set after StartGame and before Enter, because entering already talks
        // to the chosen server. The talking scene is closed last, so that it does not cover the
        // windows the tests open.
        JWWW.Instance.PhysicalServerCode = region;
        Online.Enter();
        Game.Stage.LoadScene(JGameStarter.JGameMainSceneName);
        Online.Until(() => CompBattleController.Instance is { IsPlaying: true } && !JPop.IsPopLoadingShow && IsQuiet);
        JPop.PopTalkingSceneClose();
    }
}
