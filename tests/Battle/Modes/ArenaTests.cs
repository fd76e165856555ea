/*
 * Plays ranked matches and friendly duels against a game server, from the search for an opponent
 * to the record that remains. The constructor starts the game, enters, fills the player's data,
 * chooses teams and goes home, and each test carries on from there. A ranked fight runs through
 * Open_Arena, Start_Match, Beat_All and Close_Result in that order, and Win joins the last two.
 * Several tests kill the game and start it again, so that what they read afterwards is what
 * outlived the running game.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Battle.Modes;

/// <summary>The arena as a player meets it: every step is a touch, and the game server finds the opponents.</summary>
public sealed class ArenaTests : OnlineTest
{
    /// <summary>
    /// The order matters: player data can be filled only after entering, the teams are chosen from
    /// the dragons filled in, and the changes are flushed before the scene is loaded.
    /// </summary>
    public ArenaTests()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        Online.Enter();
        RichPlayer.Fill(Game.PlayerData, JTimer.Get_UTCNow());
        ArenaPages.Choose_Teams(Game.PlayerData);
        Online.Flush();
        Go_Home();
    }

    /// <summary>
    /// Looked up anew on each use, so it still gives the current record after the game was killed
    /// and started again.
    /// </summary>
    private SubPlayerData_RankingPVP League => Game.PlayerData.Get_SubPlayerData<SubPlayerData_RankingPVP>();

    /// <summary>
    /// True only when the campaign plays unpaused and neither the loading nor the waiting sign is
    /// up. The tests therefore also use it to wait until a request behind a window is finished.
    /// </summary>
    private static bool IsHome => CompBattleController.Instance is CompBattleController_Campaign { IsPlaying: true, IsGamePaused: false }
        && !JPop.IsPopLoadingShow && !JPop.IsPopWaitingShow;

    [Fact]
    public void A_fight_is_found_won_and_paid()
    {
        Open_Arena();
        Assert.Contains(Arena.userRankItemDataArray, static row => row.isMe);
        Start_Match();
        Win();
        Assert.Equal(WindowId.RankingPVP, CompGUIWindowManager.Instance!.currentWindowId);
        Assert.Equal((1, 0, false), (League.currDailySeason.winCount, League.currDailySeason.loseCount, League.isBattle));
        Online.Until(static () => IsHome);
        Game.Click("Doors/Fights");
        Game.Wait(0.4);
        Game.Click("Records/Fight");
        Game.Wait(0.4);
        Assert.Contains(League.dataBattleRecord_List[0].evilPlayer.nickName, Game.TextOf("User/Title"), StringComparison.Ordinal);
    }

    [Fact]
    public void After_a_night_everybody_finds_himself_in_his_own_league()
    {
        Open_Arena();
        // The player does not stand in the league of this tab, so his row disappears; that gives
        // the return to his own league something to prove.
        Arena.tabGroup.OnTabClicked((int)CompGUIWindow_RankingPVP.TabType.Top);
        Online.Until(static () => IsHome);
        Assert.DoesNotContain(Arena.userRankItemDataArray, static row => row.isMe);
        // The new day is declared by hand and the result asked for at once, so the test need not
        // wait for a night.
        League.isNewDailySeason = true;
        Arena.CheckAndOpenSeasonResult();
        Game.Wait(0.4);
        Game.Click("Rise/Confirm");
        Online.Until(static () => IsHome);
        Assert.Contains(Arena.userRankItemDataArray, static row => row.isMe);
    }

    /// <summary>The server knows of no season before the first.</summary>
    [Fact]
    public void Without_an_answer_nobody_stands_in_a_league_that_is_not_his()
    {
        Open_Arena();
        League.prevDailySeason = League.currDailySeason;
        Arena.ActivePopPrevSeasonInfo();
        Online.Until(static () => IsHome);
        var lastSeason = Arena.popPrevSeasonInfo.Get<CompGUIPrevSeasonInfo>()!;
        // The rows are filled in beforehand, so an empty list at the end shows that they were
        // removed and not merely never loaded.
        lastSeason.userRankItemDataArray = Arena.userRankItemDataArray;
        lastSeason.tabGroup.OnTabClicked((int)CompGUIPrevSeasonInfo.TabType.Top);
        Online.Until(static () => IsHome);
        Assert.Empty(lastSeason.userRankItemDataArray);
    }

    [Fact]
    public void A_defeat_asks_for_revenge()
    {
        Open_Arena();
        Start_Match();
        // The name is kept before the defeat, to be compared with the opponent of the revenge.
        string winner = League.evilNetDataPVPDeck!.userBasic!.nickname;
        Beat_All(AllyFlagsType.Good);
        Close_Result();
        Online.Until(static () => IsHome);
        Game.Click("Doors/Fights");
        Game.Wait(0.4);
        Game.Click("Records/Revenge");
        // Being home is not enough here: the deck has to be open too, as it shows that the
        // opponent was found.
        Online.Until(static () => IsHome && Stage.Current.FindActive("Deck") != null);
        Assert.Equal((WindowId.FriendlyPVP, winner), (CompGUIWindowManager.Instance!.currentWindowId,
            Game.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().opponentNetDataPVPDeck!.userBasic!.nickname));
    }

    [Fact]
    public void Who_leaves_in_the_middle_finds_the_same_opponent_waiting()
    {
        Open_Arena();
        Start_Match();
        string opponent = League.evilNetDataPVPDeck!.userBasic!.nickname;
        // Flushed before the kill, so that the start of the match is not lost with the game.
        Online.Flush();
        Online.KillGame();

        Online.StartGame();
        Online.Enter();
        Go_Home();
        Open_Arena();
        Assert.Equal(JTableManager.Get_String(StringId.Str_UI_League_FightOn), Game.TextOf("Teams/Fight/Words"));
        // One touch goes straight back into the fight; the deck that Start_Match confirms does not
        // come up again.
        Game.Click("Teams/Fight/Face");
        Online.Until(static () => CompBattleController.Instance is CompBattleController_RankingPVP { IsPlaying: true });
        Assert.Equal(opponent, League.evilNetDataPVPDeck!.userBasic!.nickname);
        Win();
        // The interrupted fight and its continuation leave one record between them.
        Assert.Single(League.dataBattleRecord_List);
    }

    [Fact]
    public void Who_closes_the_game_over_the_result_has_fought()
    {
        Open_Arena();
        Start_Match();
        Beat_All(AllyFlagsType.Good);
        // The result must be visible and no action may be left in the list, so the defeat is
        // settled before the game is killed, although nobody confirmed it.
        Online.Until(static () => Stage.Current.FindActive("Result") != null && Actions.actionItemResult_List.Count == 0);
        Online.KillGame();

        Online.StartGame();
        Online.Enter();
        Assert.Equal((1, false), (League.currDailySeason.loseCount, League.isBattle));
    }

    /// <summary>
    /// The value names what the player last saw: nothing of the result, the result itself, or the
    /// loading sign after confirming it. Only the first leaves no record.
    /// </summary>
    [Theory]
    [InlineData("", 0)]
    [InlineData("Result", 1)]
    [InlineData("JPopLoading", 1)]
    public void Whoever_has_seen_the_result_of_a_duel_keeps_it(string seen, int fights)
    {
        Game.Open(WindowId.FriendlyPVP);
        Online.Until(static () => IsHome);
        Start_Duel();
        if (seen != "")
        {
            // The guild's talk keeps the connection busy all the while.
            while (Stage.Current.FindActive("Result") == null)
            {
                // Repeated each frame because a duel has rounds, and a new opponent may stand
                // there after the last one fell.
                CompBattleController.Kill_Ally(AllyFlagsType.Evil);
                _ = new JWWW.RequestExecutor_GuildTalk(new() { time = JTimer.Get_UTCNow() });
                Game.Frame();
            }
            if (seen != "Result") Game.Click("Result/Confirm");
            Online.Until(() => Stage.Current.FindActive(seen) != null);
        }
        // Nothing is flushed before this kill, so the record must have been kept without the
        // test's help.
        Online.KillGame();

        Online.StartGame();
        Online.Enter();
        Assert.Equal(fights, Game.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().dataBattleRecord_List.Count);
    }

    [Fact]
    public void Left_alone_the_dragons_fight_until_their_passes_are_spent()
    {
        // Two passes allow exactly two fights, which the loop below counts.
        League.TicketAsset.Apply_Set(2);
        UserSettings.useRankingPVPAutoPlay.Value = true;
        Game.Wait(20);
        // An open pop holds the dragons back: after twenty seconds with automatic play on, they
        // are still at home.
        Assert.True(CompGUIPop.IsActivePop && IsHome);
        CompGUIPop.DeactiveAll();
        for (int fight = 1; fight <= 2; fight++)
        {
            Online.Until(() => CompBattleController.Instance is CompBattleController_RankingPVP { stateType: CompBattleController_Rounds.StateType.InBattle }, 120);
            // The count is read before the current fight is decided, so it is 0 in the first fight
            // and 1 in the second.
            Assert.Equal(fight - 1, League.currDailySeason.ChallengeCount);
            Beat_All(AllyFlagsType.Good);
        }
        Online.Until(static () => IsHome, 120);
        // Long enough for a third fight to begin if the spent passes did not prevent it.
        Game.Wait(25);
        Assert.True(IsHome);
        var campaign = (CompBattleController_Campaign)CompBattleController.Instance!;
        // The campaign has to be handed back unheld and ready for new reserved actions, with both
        // defeats counted.
        Assert.Equal((false, true, 2), (campaign.IsHoldSuccessAndFailStage, campaign.ReservedNextUserAction.Can_SetReservedNextAction, League.currDailySeason.loseCount));
    }

    [Fact]
    public void Whoever_looks_away_while_the_dragons_set_out_for_the_arena_finds_them_there()
    {
        Game.Wait(20);
        CompGUIPop.DeactiveAll();
        UserSettings.useRankingPVPAutoPlay.Value = true;
        // Catches the moment when the campaign already refuses other actions but the arena has not
        // yet replaced it.
        Online.Until(static () => CompBattleController.Instance is CompBattleController_Campaign { ReservedNextUserAction.isBlocked: true }, 60);
        // The app sleeps while the device clock moves on a minute, so on waking the departure is
        // suddenly much older than the frames played.
        Game.Stage.App.SetPaused(true);
        Game.DeviceUtcNow += TimeSpan.FromSeconds(60);
        Game.Stage.App.SetPaused(false);
        Online.Until(static () => CompBattleController.Instance is CompBattleController_RankingPVP, 60);
    }

    [Fact]
    public void A_friend_is_met_for_nothing_but_the_story()
    {
        Game.Open(WindowId.FriendlyPVP);
        Online.Until(static () => IsHome);
        // No name has been typed, so the search answers with a message. Return in the empty field
        // has to do the same.
        Game.Click("FriendlyPVP/FindName");
        Online.Until(static () => IsHome);
        Assert.True(JPop.IsPopMessageShow);
        Online.Until(static () => !JPop.IsPopMessageShow);
        Game.Click("FriendlyPVP/Name");
        Game.Press(Key.Return);
        Online.Until(static () => IsHome);
        Assert.True(JPop.IsPopMessageShow);

        List<string> team = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataTeamPreset(TeamPresetId.FriendlyPVP_0)!.CharacterId_List;
        // An empty team is saved so that the window must ask for dragons; the former team is put
        // back before the duel.
        Save_Team([]);
        Online.Flush();
        ((CompGUIWindow_FriendlyPVP)CompGUIWindowManager.Instance!.CurrentWindow!).Refresh();
        Assert.Equal("You need two teams of three dragons.", Game.TextOf("Search/Welcome"));
        Save_Team(team);
        Start_Duel();
        Beat_All(AllyFlagsType.Evil);
        Online.Until(static () => Stage.Current.FindActive("Result") != null);
        Game.Wait(1);
        Game.Click("Result/Confirm");
        Online.Until(static () => IsHome);
        Assert.Equal((WindowId.FriendlyPVP, true),
            (CompGUIWindowManager.Instance!.currentWindowId, Game.PlayerData.Get_SubPlayerData<SubPlayerData_FriendlyPVP>().dataBattleRecord_List.Single().isWin));
    }

    private void Save_Team(List<string> dragons) =>
        ActionItem_Character_SaveTeam.Run(Game.PlayerData, JTimer.Get_UTCNow(), TeamPresetId.FriendlyPVP_0, dragons);

    /// <summary>
    /// Usable only while the arena is the current window, because the cast throws for another kind.
    /// </summary>
    private static CompGUIWindow_RankingPVP Arena => (CompGUIWindow_RankingPVP)CompGUIWindowManager.Instance!.CurrentWindow!;

    private void Go_Home()
    {
        Stage.Current.LoadScene("GameMain");
        Online.Until(static () => IsHome);
    }

    /// <summary>
    /// Waits for the rows of the league as well as for home, since the window can stand before its
    /// list is filled. If a new season has begun, its result lies over the arena and is confirmed
    /// first.
    /// </summary>
    private void Open_Arena()
    {
        Game.Open(WindowId.RankingPVP);
        Online.Until(static () => IsHome && Arena.userRankItemDataArray.Length > 0);
        if (!League.isNewDailySeason) return;
        Game.Wait(0.4);
        Game.Click("Rise/Confirm");
    }

    /// <summary>
    /// Needs the arena open with nothing lying over it. The first touch brings up the deck and the
    /// second sets out.
    /// </summary>
    private void Start_Match()
    {
        Game.Click("Teams/Fight/Face");
        Game.Wait(0.5);
        Game.Click("Deck/Fight");
        Online.Until(static () => CompBattleController.Instance is CompBattleController_RankingPVP { IsPlaying: true });
    }

    /// <summary>
    /// Needs the friendly window open. It waits for the first round to be in battle, not just for
    /// the mode, so that the caller can strike at once.
    /// </summary>
    private void Start_Duel()
    {
        Game.Wait(0.5);
        Game.Click("FriendlyPVP/FindEqual");
        Online.Until(static () => IsHome && Stage.Current.FindActive("Deck") != null);
        Game.Wait(0.5);
        Game.Click("Deck/Fight");
        Online.Until(static () => CompBattleController.Instance is CompBattleController_FriendlyPVP { stateType: CompBattleController_Rounds.StateType.InBattle });
    }

    private void Win()
    {
        Beat_All(AllyFlagsType.Evil);
        Close_Result();
        Online.Until(static () => CompBattleController.Instance is CompBattleController_Campaign && IsHome);
    }

    /// <summary>
    /// Strikes the given side down in each round until the match is ending; between rounds it only
    /// waits. Good as the side means a defeat for the player, Evil a victory.
    /// </summary>
    private void Beat_All(AllyFlagsType side)
    {
        var match = (CompBattleController_Rounds)CompBattleController.Instance!;
        while (match.stateType != CompBattleController_Rounds.StateType.Ending)
        {
            if (match.stateType == CompBattleController_Rounds.StateType.InBattle) CompBattleController.Kill_Ally(side);
            Game.Wait(0.5);
        }
    }

    /// <summary>
    /// Waits before the touch so that the result can finish appearing, and afterwards so that it
    /// can leave.
    /// </summary>
    private void Close_Result()
    {
        Online.Until(static () => Stage.Current.FindActive("Result") != null);
        Game.Wait(3);
        Game.Click("Result/Confirm");
        Game.Wait(4.5);
    }
}
