/*
 * Watches the notices that come up over the campaign field: the new level, the boss warning,
 * message strips, bonuses, the guild chat and the advice to go home. The tests call a notice
 * through its part or manager, or raise the event that leads to it, let game time pass and look at
 * the stage. An active node isn't necessarily visible, so LayoutFaults.IsSeen judges what the
 * player sees and LayoutFaults.Meet whether two things overlap. Many waits lie close to the moment
 * a notice changes, so they have to move along with its display times.
 */
using ROzuredura.Engine;

namespace ROzuredura.Tests.Battle.Notices;

public sealed class NoticeTests : CampaignTest
{
    /// <summary>
    /// The order counts: the calendar test expects the first to be seen before the second, as
    /// Tell_Bonuses calls them.
    /// </summary>
    private static readonly string[] _bonuses = ["GUIGuildContributionReward/Panel", "GUIGetStackPoint/Panel"];

    [Fact]
    public void A_new_level_is_celebrated_for_a_while_and_can_be_confirmed()
    {
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        // The confirm button is still hidden at 1.8 seconds and has to take a click at 2.1. After
        // that click the notice has 1.1 seconds to vanish.
        Game.Wait(1.8);
        Assert.Equal($"{Game.PlayerData.Get_SubPlayerData<SubPlayerData_Basic>().Level}", Game.TextOf("GUIPlayerLevelUp/Medal/Level"));
        Assert.False(Game.Find("GUIPlayerLevelUp/Body").Find("Confirm")!.IsActive);
        Game.Wait(0.3);
        Game.Click("GUIPlayerLevelUp/Confirm");
        Game.Wait(1.1);
        Assert.Null(Game.Stage.FindActive("GUIPlayerLevelUp"));

        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        // Left alone, the notice is still there after 4.9 seconds and gone after 6.2.
        Game.Wait(4.9);
        Assert.NotNull(Game.Stage.FindActive("GUIPlayerLevelUp"));
        Game.Wait(1.3);
        Assert.Null(Game.Stage.FindActive("GUIPlayerLevelUp"));
    }

    [Fact]
    public void The_back_key_puts_a_new_level_away_and_only_then_asks_whether_to_quit()
    {
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        Game.Wait(0.5);
        // Half a second is too early for the confirm button, so the back key has to work without
        // it. The first press may only remove the notice; the question about quitting belongs to
        // the second.
        Game.Press(Key.Escape);
        Game.Wait(1.1);
        Assert.Equal((null, false), (Game.Stage.FindActive("GUIPlayerLevelUp"), JPop.IsPopWindowShow));
        Game.Press(Key.Escape);
        Assert.True(JPop.IsPopWindowShow);
    }

    [Fact]
    public void A_new_level_takes_no_touch_from_the_menu()
    {
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        Game.Wait(0.5);
        // The notice is still up, and the click has to pass through it to the button.
        Game.Click("MenuButton");
        Assert.True(Part<CompBattleUIMenu>().IsMenuShow);
    }

    [Fact]
    public void A_new_level_comes_beside_the_victory_that_brought_it()
    {
        Campaign.Node.GetInChildren<CompGUIStageResultSuccess>(true)!.Show();
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        // Both are asked for in the same moment, and both bodies have to be visible together, not
        // one after the other.
        Game.Wait(0.6);
        Assert.True(LayoutFaults.IsSeen(Game.Find("GUIStageClearResult/Body")) && LayoutFaults.IsSeen(Game.Find("GUIPlayerLevelUp/Body")));
    }

    [Fact]
    public void A_new_level_waits_until_a_boss_has_made_his_entrance()
    {
        var entrance = Campaign.Node.GetInChildren<CompGUIBossEntrance>(true)!;
        entrance.Show("Grandfather Clockwork");
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        Game.Wait(1);
        // The request made during the entrance is held back but not dropped: the notice follows
        // within half a second of Hide.
        Assert.Null(Game.Stage.FindActive("GUIPlayerLevelUp"));
        entrance.Hide();
        Game.Wait(0.5);
        Assert.NotNull(Game.Stage.FindActive("GUIPlayerLevelUp"));
    }

    /// <summary>A moment that was cut off at once comes again, one that was seen doesn't.</summary>
    [Theory]
    [InlineData(0.2, true)]
    [InlineData(1, false)]
    public void A_new_level_is_told_once(double p_Seconds, bool p_ComesAgain)
    {
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        Game.Wait(p_Seconds);
        Game.Open(WindowId.Lab0);
        Game.Wait(1);
        // Over the open window neither row may show the notice. They differ only once it is
        // closed: after 0.2 seconds on screen the level is told again, after a full second it
        // counts as seen.
        Assert.Null(Game.Stage.FindActive("GUIPlayerLevelUp"));
        CompGUIWindowManager.Instance!.Close_Window();
        Game.Wait(1);
        Assert.Equal(p_ComesAgain, Game.Stage.FindActive("GUIPlayerLevelUp") != null);
    }

    [Fact]
    public void Nothing_from_the_field_lies_over_what_the_guild_says()
    {
        // The guild is set before the chat is created, so that the chat finds it from the start.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().uid = 7;
        CompGUIChat.Create();
        CompGUIChat.Instance!.ToggleSetActiveChatGo(true);
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        BattleMessage.Show_Asset(
            AssetCountable.Create_Asset<AssetMoney>(AssetId.Asset_Gold, 922, Game.PlayerData)!, "", JPopMessage.SizeType.TwoLine);
        Game.Wait(1);
        // The full chat holds the new level back altogether, while the gold strip may show as long
        // as it doesn't touch the chat.
        Assert.Null(Game.Stage.FindActive("GUIPlayerLevelUp"));
        // The items are stored in the order of SizeType, so the enum value serves as the index.
        Assert.False(LayoutFaults.Meet(JPop.Instance.jPopMessageRise.jPopMessageItem_List[(int)JPopMessage.SizeType.TwoLine].Node, CompGUIChat.Instance.fullChatGo));
        CompGUIChat.Instance.ToggleSetActiveChatGo(false);
        Game.Wait(3);
        Assert.NotNull(Game.Stage.FindActive("GUIPlayerLevelUp"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_guild_is_silent_while_the_field_is_still_unless_the_player_talks_to_it(bool p_IsTalking)
    {
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().uid = 7;
        CompGUIChat.Create();
        CompGUIChat chat = CompGUIChat.Instance!;
        chat.ToggleSetActiveChatGo(p_IsTalking);
        // The using covers only this one check, so the stillness is over before the next line.
        // With p_IsTalking false the pair goes from (false, false) to (false, true): the small
        // chat hides and returns. With true the full chat stays open throughout.
        using (new BattleStillness(Campaign, nameof(NoticeTests))) Assert.Equal((p_IsTalking, false), (chat.fullChatGo.ActiveSelf, chat.miniChatGo.ActiveSelf));
        Assert.Equal((p_IsTalking, !p_IsTalking), (chat.fullChatGo.ActiveSelf, chat.miniChatGo.ActiveSelf));
    }

    [Fact]
    public void Whatever_is_told_at_once_is_seen_one_after_the_other()
    {
        // Nobody should fall during the long watch, since the end of a fight would bring notices
        // of its own.
        CompBeHittable.noDeathCheat = true;
        // The boss warning is one of the names that must be seen, so it has to be there before the
        // rest is called.
        Game.Until(() => Game.FindIfAny("WorldBoss/Warning") != null);
        var victory = Campaign.Node.GetInChildren<CompGUIStageResultSuccess>(true)!;
        Part<CompBattleUILevelInfo>().Show_LevelUpMessage();
        Part<CompBattleUIEggDebuffMessage>().Show();
        // Switched on directly, without the failures that would normally lead to it.
        Part<CompBattleUIRecommendComeback>().recommendComebackGo.SetActive(true);
        JPop.PopMessage("Tap the egg.", p_SizeType: JPopMessage.SizeType.TwoLine, p_LifeTime: 3, p_Queue: true);
        victory.Show();
        Tell_Bonuses();
        string[] names =
        [
            "WorldBoss/Warning", "GUIStageClearResult/Body", "GUIPlayerLevelUp/Body", "EggDebuffMessage", "RecommendComeback", "StageInfo/StagePlate",
            .. _bonuses,
        ];
        // Watches for 22 seconds. The victory is put away after 2 and the advice to go home after
        // 8, so that whatever waits for their place still gets its turn.
        Assert_ToldApart(names, 220, i =>
        {
            if (i == 20) victory.Hide();
            if (i == 80) Game.Click("RecommendComeback/Close");
        });
    }

    /// <summary>Of the strips one was asked for; the screen closes while they are still told.</summary>
    [Fact]
    public void Over_a_screen_and_after_it_nothing_lies_on_what_a_bonus_has_filled()
    {
        CompBeHittable.noDeathCheat = true;
        Game.Open(WindowId.Lab0);
        Tell_Bonuses();
        Game.Frame();
        JPop.PopMessage("Tap the egg.", p_SizeType: JPopMessage.SizeType.TwoLine, p_LifeTime: 3, p_Queue: true);
        // Watches for 15 seconds: a second strip comes after one second, and the window closes
        // after six, which leaves nine over the bare field.
        Assert_ToldApart([.. _bonuses, "StageInfo/StagePlate"], 150, i =>
        {
            if (i == 10) JPop.PopMessageRise("Team power", p_SizeType: JPopMessage.SizeType.OneLineNoMove);
            if (i == 60) CompGUIWindowManager.Instance!.Close_Window();
        });
    }

    [Fact]
    public void The_thanks_of_the_guild_are_seen_over_a_screen_and_beside_a_notice_on_the_field()
    {
        CompGUIWindowManager.Instance!.PopGetGuildContributionReward(1, 0, 30, [], false);
        JPop.PopMessage("Tap the egg.", p_SizeType: JPopMessage.SizeType.TwoLine, p_LifeTime: 3, p_Queue: true);
        Game.Wait(0.5);
        Assert.True(LayoutFaults.IsSeen(Game.Find("GUIGuildContributionReward/Panel")));
        Assert.False(LayoutFaults.Meet(Game.Find("JPopMessage/Message"), Game.Find("GUIGuildContributionReward/Panel")));
        // The window opens half a second into the thanks, which have to stay visible on top of it.
        Game.Open(WindowId.Lab0);
        Game.Wait(0.5);
        Assert.True(LayoutFaults.IsSeen(Game.Find("GUIGuildContributionReward/Panel")));
    }

    [Fact]
    public void Thanks_and_gauge_wait_until_the_calendar_has_been_read()
    {
        Node calendar = CompGUIAttendanceNew.Create()!;
        Tell_Bonuses();
        // Six seconds are longer than the thanks stay up once they are seen. If their time ran
        // while they were hidden, nothing would be left to show after the calendar.
        for (int i = 0; i < 10; i++)
        {
            Game.Wait(0.6);
            // A bonus may exist already, as long as it can't be seen.
            Assert.DoesNotContain(_bonuses, name => Game.FindIfAny(name) is { } note && LayoutFaults.IsSeen(note));
        }
        calendar.Destroy();
        Game.Wait(0.5);
        // From here the bonuses take turns: the thanks are visible at 0.5 seconds and gone by 4.5,
        // when the gauge has taken over, and by 7.5 that is gone too.
        Assert.True(LayoutFaults.IsSeen(Game.Find(_bonuses[0])));
        Assert.Null(Game.FindIfAny(_bonuses[1]));
        Game.Wait(4);
        Assert.Null(Game.FindIfAny(_bonuses[0]));
        Assert.True(LayoutFaults.IsSeen(Game.Find(_bonuses[1])));
        Game.Wait(3);
        Assert.Null(Game.FindIfAny(_bonuses[1]));
    }

    /// <summary>In an upright window and in a low one; with and without a task, which may be folded.</summary>
    [Theory]
    [InlineData(1280, false, false)]
    [InlineData(1280, true, true)]
    [InlineData(1280, true, false)]
    [InlineData(1080, true, false)]
    public void Nothing_lies_on_the_last_words_of_the_guild(float p_Height, bool p_HasTask, bool p_IsFolded)
    {
        // The window gets its size first, so that everything created below is laid out for it.
        Game.Stage.Display.Size = new(720, p_Height);
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().uid = 7;
        // The task is set in the data only; Refresh then brings the bar into line with it.
        if (p_HasTask) Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().currentTutorialGroupIndex = 0;
        CompGUITutorialQuest.Instance.Refresh();
        Game.Wait(2);
        if (p_IsFolded) CompGUITutorialQuest.Instance.OnActiveButtonClicked();
        CompGUIChat.Create();
        IChatClientListener guild = CompGUIChat.Instance!;
        // Senders and messages belong together by position. The first message is long, so that the
        // lines differ in height.
        guild.OnGetMessages("", ["Maro", "Tilia", "Maro"], ["It has already eaten the sleeve of my coat, and now it looks at the other one.", "Hm.", "Mine wants boots."]);
        CompGUIChat.Instance!.ToggleSetActiveChatGo(false);
        Game.Wait(1);

        Node[] lines = [.. CompGUIChat.Instance.miniChatListTf.Children];
        // Three lines have to lie in the small chat before overlaps are looked for. Without this
        // an empty chat would pass, because Assert.All accepts an empty list.
        Assert.Equal(3, lines.Count(static line => LayoutFaults.Meet(line, CompGUIChat.Instance!.miniChatGo)));
        // With a task the lines are held against its bar, without one against the boss warning.
        Node[] others =
        [
            Game.Find("SpawnEnergy"), Game.Find("BattleController_Campaign/Rush"), Game.Find("MenuButton"),
            Game.Find(p_HasTask ? "GUITutorialQuest/Bar" : "WorldBoss/Warning")
        ];
        foreach (Node other in others) Assert.All(lines, line => Assert.False(LayoutFaults.Meet(line, other), $"{other}"));
    }

    [Fact]
    public void What_the_player_meets_for_the_first_time_is_explained_once()
    {
        CompBeHittable.noDeathCheat = true;
        JPop.PopWindow("A gift", "For you", "OK");
        Meet_Dreams();
        // The explanation is due, but the open gift window holds it back. It has to come once that
        // is closed.
        Assert.False(JPop.IsPopMessageShow);
        JPop.PopWindowCloseByCancel();
        Game.Until(static () => JPop.IsPopMessageShow, 9); // the world boss has come, too
        Assert.Equal(JTableManager.Get_String("Str_FirstWord_Dreams"), Game.TextOf("JPopMessage/Words"));
        Game.Until(static () => !JPop.IsPopMessageShow, 7);
        // The second meeting must stay silent, even though the first explanation has already left
        // the screen.
        Meet_Dreams();
        Game.Wait(0.2);
        Assert.False(JPop.IsPopMessageShow);

        void Meet_Dreams()
        {
            // Goes through the player's assets and not through the notice, so the test also covers
            // the way from a gain to its explanation.
            Game.PlayerData.SubPlayerData_Asset.Apply_Add_Asset(AssetId.Asset_DragonSoul, 1, out _);
            Game.Frame();
        }
    }

    [Theory]
    [InlineData("DebuffStep1", "The nest is worn")]
    [InlineData("DebuffStep2", "The nest is drowsy")]
    public void A_worn_nest_explains_itself_until_it_is_fresh(string p_Tag, string p_Title)
    {
        AssetEnergy egg = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetEnergy>(AssetId.Asset_Egg)!;
        Assert.Null(Game.Stage.FindActive("EggDebuffMessage"));
        // No time passes between here and the end of the test, so the message has to follow the
        // energy's state at once, both when the debuff begins and when it is lifted.
        egg.Apply_Debuff(2, Game.DeviceUtcNow, 3600, p_Tag);
        Assert.Equal(p_Title, Game.TextOf("EggDebuffMessage/Header"));
        Game.Click("EggDebuffMessage/Close");
        Assert.Null(Game.Stage.FindActive("EggDebuffMessage"));
        // Called up again after the player closed it, so that its disappearance below is due to
        // the debuff ending.
        Part<CompBattleUIEggDebuffMessage>().Show();
        egg.Apply_DebuffOff();
        Assert.Null(Game.Stage.FindActive("EggDebuffMessage"));
    }

    /// <summary>
    /// The advice needs a failure at or below the stage of an earlier one: 120 then 118 counts, 120
    /// then 125 is progress, and 120 alone isn't enough. In 120, 125, 119 the last one brings it.
    /// Failing twice at 98 stays silent, because that stage is too low.
    /// </summary>
    [Theory]
    [InlineData(true, 120, 118)]
    [InlineData(true, 120, 120)]
    [InlineData(false, 120, 125)]
    [InlineData(false, 98, 98)]
    [InlineData(false, 120)]
    [InlineData(true, 120, 125, 119)]
    public void Failing_twice_at_the_same_place_recommends_the_way_home(bool p_IsShown, params int[] p_FailedStages)
    {
        Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_ComebackTicket)!.Apply_Set(1);
        Fail(p_FailedStages);
        // Failures are only collected when they happen; whether to show the advice is decided when
        // the next stage is set up.
        Campaign.Invoke_OnInitEveryStage();
        Assert.Equal(p_IsShown, Game.Stage.FindActive("RecommendComeback") != null);
    }

    [Fact]
    public void Without_a_ticket_home_nothing_is_recommended_but_the_failure_is_kept()
    {
        AssetCountable ticket = Game.PlayerData.SubPlayerData_Asset.Get_Asset<AssetCountable>(AssetId.Asset_ComebackTicket)!;
        ticket.Apply_Set(0);
        Fail(120, 120);
        Campaign.Invoke_OnInitEveryStage();
        Assert.Null(Game.Stage.FindActive("RecommendComeback"));
        ticket.Apply_Set(1);
        // A single failure never brings the advice, as the row with 120 alone shows. It appears
        // here because the two failures without a ticket were remembered and 119 lies below them.
        Fail(119);
        Campaign.Invoke_OnInitEveryStage();
        Assert.NotNull(Game.Stage.FindActive("RecommendComeback"));

        Game.Click("MenuButton");
        // With the menu open the advice stays, but its Comeback child has to be hidden. The
        // conditional only gives a failure a readable text: null passes, the string doesn't.
        Assert.Null(Game.Stage.FindActive("RecommendComeback")!.Children.Single(static child => child.Name == "Comeback").IsActive ? "a second way home" : null);
        Game.Click("MenuButton");
        Game.Click("RecommendComeback/Close");
        Assert.Null(Game.Stage.FindActive("RecommendComeback"));
    }

    private static void Tell_Bonuses()
    {
        CompGUIWindowManager.Instance!.PopGetGuildContributionReward(1, 0, 30, [], false);
        CompGUIWindowManager.Instance!.PopGetStackPointForSpecialDragonEvent(0, 20);
    }

    /// <summary>In so many tenths of a second all of them and a strip are seen, and never two on one another.</summary>
    private void Assert_ToldApart(string[] p_Names, int p_Tenths, Action<int> p_Do)
    {
        // Collects each name seen at least once, for the check at the end.
        HashSet<string> told = [];
        for (int i = 0; i < p_Tenths; i++)
        {
            // Runs before the wait, so step 20 acts after exactly two seconds.
            p_Do(i);
            Game.Wait(0.1);
            // All items of both message kinds share the name "Strip", since it doesn't matter
            // which of them is used.
            IEnumerable<(string Name, Node? Node)> strips = new[] { JPop.Instance.jPopMessage, JPop.Instance.jPopMessageRise }
                .SelectMany(static strip => strip.jPopMessageItem_List).Select(static item => ("Strip", (Node?)item.Node));
            (string Name, Node Node)[] seen =
            [
                .. p_Names.Select(name => (name, Game.FindIfAny(name))).Concat(strips).Where(static it => it.Item2 != null && LayoutFaults.IsSeen(it.Item2))!
            ];
            told.UnionWith(seen.Select(static it => it.Name));
            // Pairs are told apart by node and not by name, so two strips lying on one another are
            // caught as well.
            foreach ((string name, Node node) in seen)
            foreach ((string other, Node otherNode) in seen)
                Assert.False(node != otherNode && LayoutFaults.Meet(node, otherNode), $"{name} and {other} after {i}");
        }
        // Each name has to have been seen, otherwise a notice that never came would pass as one
        // that overlaps nothing. Names must not repeat in p_Names, because the set holds each only
        // once.
        Assert.Equal(p_Names.Append("Strip").Order(), told.Order());
    }

    /// <summary>
    /// Raises the failures in the given order without a fight; the order decides whether a later
    /// one counts as a step back.
    /// </summary>
    private void Fail(params int[] p_Stages)
    {
        foreach (int stage in p_Stages) Campaign.Invoke_OnStageFail(stage);
    }
}
