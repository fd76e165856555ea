/*
 * Plays the taming of wild dragons against a connected server. While a try runs, the HUD is
 * hidden, touch input is locked and the watch over the team's power is off, and the tests check
 * that each of these comes back however the try ends. IsCurtainUp and IsPowerWatched read two of
 * these states, while Search and Nest give the player data behind the screen. Answers take time,
 * so tests wait for a visible sign of them before they go on.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Screens.Search;

/// <summary>Wild dragons, met with a server in reach.</summary>
public sealed class GladeTests : OnlineTest
{
    public GladeTests()
    {
        Online.IsForDevelopers = true;
        Online.StartGame();
        Online.Enter();
        // IsPowerWatched reads the Instance of this detector, so it has to exist before a test
        // asks.
        CompGUITeamStatChangeDetector.Create();
        Game.Wait(1);
    }

    private static SubPlayerData_SearchDragon Search => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_SearchDragon>();
    private static SubPlayerData_Character Nest => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();
    private static bool IsCurtainUp => !CompGUIHUD.Instance.ActiveView;
    private static bool IsPowerWatched => CompGUITeamStatChangeDetector.Instance!.Enabled;

    [Fact]
    public void A_panel_over_the_glade_is_closed_when_one_comes_back()
    {
        Game.Open(WindowId.Search);
        Game.Click("Odds");
        Assert.NotNull(Game.Stage.FindActive("Chances"));
        CompGUIHUD.Instance.OnBackButtonClicked();
        Game.Open(WindowId.Search);
        Assert.Null(Game.Stage.FindActive("Chances"));
    }

    [Fact]
    public void What_waits_in_the_guild_is_not_told_at_the_tabs_of_the_search()
    {
        Game.PlayerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.HudTab_GuildBossPlayble, "Test");
        Game.Open(WindowId.GuildPvp);
        // The button at place 1 serves both windows, so the same dot must light up for the guild
        // and go dark for the search.
        Node dot = CompGUIHUD.Instance.TabGroup.Get_TabButton(1).Node.Find("Dot")!;
        Assert.True(dot.IsActive);
        Game.Open(WindowId.Search);
        Assert.False(dot.IsActive);
    }

    [Fact]
    public void The_first_wild_dragon_comes_along_after_a_moment_of_suspense()
    {
        Game.Open(WindowId.Search);
        string id = Search.DataTaming_List[0].characterId;
        Game.Click("Wild/Tame");
        // Read right after the tap, before any answer: the HUD is gone, input is locked and the
        // power is not watched.
        Assert.Equal((true, false, false), (IsCurtainUp, JTouchInput.AllowUIInput, IsPowerWatched));
        Assert.True(Game.Find("Taming/Try").IsActive);

        Online.Until(() => JPop.IsPopWindowShow);
        // With the result on the screen, input and watch are back, but the HUD still waits.
        Assert.Equal((1, true, true), (Nest.Get_DataCharacter(id)!.count, JTouchInput.AllowUIInput, IsPowerWatched));
        Game.Wait(1);
        Game.Click("Anywhere");
        Game.Wait(0.5);
        // Closing the reward window does not end the scene; only Success/Close brings the HUD
        // back.
        Assert.True(IsCurtainUp);
        Game.Click("Success/Close");
        Assert.False(IsCurtainUp);
        Assert.True(Game.Find("Wild/Tamed").IsActive);
    }

    [Fact]
    public void Who_turns_away_may_be_asked_again_until_the_tries_are_spent()
    {
        // A chance of 0 in every row makes each try fail, whatever is rolled.
        foreach (SubTableItem_Search row in JTableManager.RootTable!.Get_SubTable<SubTable_Search>().tableItem_Dic.Values) row.firstTamingChance = 0;
        Game.Open(WindowId.Search);
        Game.Click("Wild/Tame");
        // The first try is already made when the loop begins and leaves 2. Two taps on Again lead
        // to 1 and 0, which makes three tries in all.
        for (int left = 2; left >= 0; left--)
        {
            // Input is locked during a try, so its return tells that the result is there and Again
            // can be tapped.
            Online.Until(static () => JTouchInput.AllowUIInput);
            Assert.Equal(left, Search.DataTaming_List[0].remainTamingCount);
            if (left > 0) Game.Click("Fail/Again");
        }
        Assert.Throws<InvalidOperationException>(() => Game.Find("Fail/Again"));
        Game.Press(Key.Escape);
        Assert.False(IsCurtainUp);
        Assert.True(Game.Find("Wild/Tired").IsActive);
        Game.TakeErrors();
    }

    [Fact]
    public void Leaving_in_the_midst_of_it_gives_everything_back()
    {
        Game.Open(WindowId.Search);
        Game.Click("Wild/Tame");
        // Closes the window while the try is still running, so its usual end never gets to unlock
        // anything.
        CompGUIWindowManager.Instance!.Close_Window();
        Game.Frame();
        Assert.Equal((true, true), (JTouchInput.AllowUIInput, IsPowerWatched));
        Game.Open(WindowId.Search);
        Assert.False(IsCurtainUp);

        Online.Until(static () => !JPop.IsPopWaitingShow);
        // Goes to the second wild dragon by its place, as the first has been tried already and
        // both use the same names.
        Game.Click(Game.Find("Wild").Parent!.Children[1].Find("Offers")!.Find("Tame")!);
        // Resets the game in the middle of a second try, and the starter scene must still be
        // reached.
        JKernel.ResetAll();
        Game.Until(() => Game.Stage.SceneName == JKernel.JGameStarterSceneName);
    }

    [Fact]
    public void Dreams_win_over_whoever_likes_them()
    {
        Game.Open(WindowId.Search);
        string id = Search.DataTaming_List[0].characterId;
        Game.Click("Wild/Invite");
        Game.Wait(0.4);
        Game.Click("CatchConfirm/Catch");
        // Without enough souls there is only a message. The question stays open, so the same
        // button works once souls have been given.
        Assert.True(JPop.Instance.jPopMessageRise.IsShow);
        Assert.Equal(0, Nest.Get_DataCharacter(id)!.count);

        Give(AssetId.Asset_DragonSoul, 30);
        Game.Click("CatchConfirm/Catch");
        Assert.Equal((1, true, true), (Nest.Get_DataCharacter(id)!.count, Search.DataTaming_List[0].isTamed, JPop.IsPopWindowShow));
    }

    [Fact]
    public void A_map_leads_to_two_others_and_nobody_special_is_left_without_a_question()
    {
        Game.Open(WindowId.Search);
        // Copies the finds, because the list itself will hold others after the search.
        DataTaming[] first = [.. Search.DataTaming_List];
        Game.Click("Onward/Search");
        Game.Wait(0.5);
        Game.Press(Key.Return);
        Game.Wait(0.5);
        Assert.Equal("No Expedition Maps left.", JPop.Instance.jPopMessage.jPopMessageItem_List.Find(static item => item.Node.IsActive)!.message!.text);

        Give(Search.TicketId, 2);
        Game.Click("Onward/Search");
        Game.Wait(0.5);
        Assert.True(JPop.IsPopWindowShow);
        // Escape declines the question about leaving untamed dragons behind, which must not cost a
        // map.
        Game.Press(Key.Escape);
        Game.Wait(0.5);
        // Once all are tamed nothing would be lost, so this search has to start without a
        // question.
        foreach (DataTaming find in first) find.isTamed = true;
        Game.Click("Onward/Search");
        Online.Until(() => Search.TotalSearchCount == 1);
        Game.Frames(2);
        Assert.DoesNotContain(Search.DataTaming_List[0], first);
        // Two maps were given and only the search that went through used one.
        Assert.Equal("1", Game.TextOf("Ticket/Count"));
        Assert.Equal(2, Game.Find("Wild").Parent!.Children.Count(static wild => wild.IsActive));
    }

    private static void Give(string p_AssetId, int p_Count) =>
        CheatActionItem_AssetCountable_Add.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(), p_AssetId, p_Count);
}
