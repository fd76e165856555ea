/*
 * Plays the campaign's menu panel by touch and checks its entries, badges, gauges and marks. The
 * constructor logs a rich player in, creates the campaign controller and waits until it plays;
 * xUnit builds a new instance for each test, so each one starts with the panel closed. Most tests
 * then click MenuButton and wait a moment for the panel before they look at it. Player data is
 * often changed directly, and a wait of a little over a second gives the display time to follow.
 * Begin_Stage speaks to the menu alone, past the campaign's events.
 */
using System.Numerics;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Battle;

public sealed class MainMenuTests : GameTest
{
    private readonly CompBattleController_Campaign _campaign;
    private readonly CompBattleDrag _drag;
    private readonly CompBattleUIMenu _menu;

    public MainMenuTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        // The two windows are registered under the paths of their prefabs before anything can open
        // them, so the panel's entries have something plain to lead to.
        foreach (WindowId id in new[] { WindowId.Search, WindowId.RankingPVP })
            Game.Stage.Templates.Add($"GUI/Prefab/GUIWindow_{id}_Prefab", () => new($"{id}Window", RectShape.Fill()) { new PlainWindow() });
        Game.Open(WindowId.Empty);
        _campaign = JResources.Load(
            ResourceManager.GetPrefabPath_BattleController($"{ModeId.Campaign}"))!.Create().Get<CompBattleController_Campaign>()!;
        (_drag, _menu) = (_campaign.Node.Get<CompBattleDrag>()!, _campaign.Node.Get<CompBattleUIMenu>()!);
        Game.Until(() => _campaign.IsPlaying);
    }

    [Fact]
    public void The_panel_opens_what_exists_and_steps_aside()
    {
        // Shows that the panel starts closed, so the click below opens it and does not close it.
        Assert.Null(Game.Stage.FindActive("MenuPanel"));
        Game.Click("MenuButton");
        Game.Wait(0.3);
        Assert.False(CompGUITutorialQuest.Instance.IsActiveQuestBar);
        Assert.False(Game.Find("Rush").Children[0].IsActive);
        Assert.Null(Game.Find("MenuPanel").Find("GuildPvp"));

        Game.Click("MenuPanel/Search");
        Assert.Equal(WindowId.Search, CompGUIWindowManager.Instance!.currentWindowId);
        Game.Wait(0.3);
        // Opening a window closes the panel, and the quest bar that had made room for it comes
        // back.
        Assert.Null(Game.Stage.FindActive("MenuPanel"));
        Assert.True(CompGUITutorialQuest.Instance.IsActiveQuestBar);
    }

    [Fact]
    public void The_way_back_from_the_panel_is_shown_while_it_is_open_and_the_task_is_done()
    {
        // Puts the guide back to its first task with no progress, so that the task is surely
        // unfinished when the panel opens.
        SubPlayerData_Quest quests = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        (quests.currentTutorialGroupIndex, quests.Get_DataTutorial(0)!.progress) = (0, 0);
        Game.Click("MenuButton");
        Game.Wait(0.3);
        Assert.False(Leads_Back());
        // Adds common dragons until the task is complete. Each addition has to succeed, so a
        // refused one ends the test instead of leaving the loop without end.
        while (!quests.Get_CurrentTutorialInfo()!.IsTermsComplete)
            Assert.Equal(ActionResultType.Success, ActionItem_Character_AddCommon.Run(Game.PlayerData, Game.DeviceUtcNow).actionResultType);
        Assert.True(Leads_Back());
        Game.Press(Key.Escape);
        Game.Wait(0.3);
        Assert.False(Leads_Back());

        // A missing list counts as false, and a target that exists but cannot be reached does not
        // lead back either.
        static bool Leads_Back() =>
            JGameObject_Label.Find_List<JGameObject_GuideArrowTarget>(Kit.WayBackLabel)?.Exists(static target => target.IsReachable) == true;
    }

    [Fact]
    public void The_guide_hides_nothing_that_the_panel_tells()
    {
        Game.Click("MenuButton");
        Game.Wait(0.3);
        Node[] told = [Game.Find("MenuPanel/Eggs"), Game.Find("MenuPanel/StackBonuses")];
        // The children are copied first, so the loop does not depend on the list staying unchanged
        // while frames pass.
        foreach (Node entry in Game.Find("MenuPanel/Entries").Children.ToArray())
        {
            // The target's name is built from the entry's node name: an entry called Search is
            // pointed at as MainMenu_Search.
            JPop.PopGuideArrow($"MainMenu_{entry.Name}");
            JPop.PopGuideArrowShow(true);
            Game.Wait(0.7);
            Assert.DoesNotContain(told, part => LayoutFaults.Meet(Game.Find("Pointer/Arrow"), part));
        }
    }

    [Fact]
    public void What_a_gauge_is_for_is_told_until_the_next_touch()
    {
        Open();
        Game.Click("Question");
        Assert.True(Is_Told());
        Game.Click("Question");
        Assert.False(Is_Told());
        Game.Click("Question");
        // A drag over no distance is a plain touch elsewhere in the panel, and that also ends the
        // explanation.
        Game.Drag("MenuPanel/Eggs", default);
        Assert.False(Is_Told());
        // Here the explanation is left open while Escape closes the panel; it must not be there
        // when the panel opens again.
        Game.Click("Question");
        Game.Press(Key.Escape);
        Game.Wait(0.3);
        Open();
        Assert.False(Is_Told());

        void Open()
        {
            Game.Click("MenuButton");
            Game.Wait(0.3);
        }

        // Needs the panel open, since StackBonuses must be active. A missing Tip counts as not
        // told.
        bool Is_Told() => Game.Stage.FindActive("StackBonuses")!.Find("Tip")?.IsActive == true;
    }

    /// <summary>The task of the guide lifts the guild's talk to where the chest stands.</summary>
    [Fact]
    public void Nothing_on_the_field_takes_touches_from_its_buttons()
    {
        SubPlayerData_Quest quests = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        quests.currentTutorialGroupIndex = 2;
        CompGUITutorialQuest.Instance.Refresh();
        // The guild is set before the chat is created, so that the chat comes up for a player who
        // belongs to one.
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Guild>().uid = 7;
        CompGUIChat.Create();
        CompGUIChat.Instance!.ToggleSetActiveChatGo(false);
        Game.Wait(1);
        Assert.Empty(Game.Stage.Roots.SelectMany(LayoutFaults.StolenTouches));
    }

    /// <summary>Common dragons evolve on the field; only their own page speaks of it.</summary>
    [Fact]
    public void Whatever_the_rules_announce_is_seen_from_the_field()
    {
        Game.Click("MenuButton");
        Game.Wait(0.3);
        SubPlayerData_Abstract_Noti notices = Game.PlayerData.SubPlayerData_Noti;
        // The ids are copied into an array, so clearing and adding keys below cannot disturb the
        // loops over them.
        string[] ids = [.. notices.notiInfo_Dic.Keys.Where(static id => !id.StartsWith("Character_EnoughCharForEvol_dragon_common", StringComparison.Ordinal))];
        foreach (string id in ids) notices.Apply_ClearKey(id);
        List<JNoti> badges = [];
        _campaign.Node.GetAllInChildren(badges);
        // With the kept notices cleared no badge may be lit. One that stayed on would let each
        // check below pass without meaning anything.
        Assert.False(IsAnySeen());
        // Each notice is raised alone and withdrawn again, so a lit badge can only come from the
        // id being tested.
        Assert.All(ids, id =>
        {
            notices.Apply_AddKey(id, "Test");
            Assert.True(IsAnySeen());
            notices.Apply_RemoveKey(id, "Test");
        });

        bool IsAnySeen() => badges.Exists(static badge => badge.go_List.Exists(static sign => sign.IsActive));
    }

    [Fact]
    public void The_camp_tells_of_a_full_gauge_and_of_the_gift_that_the_calendar_still_keeps()
    {
        // Old notices are cleared so that the dot starts dark and only the gauge can light it.
        foreach (string id in Game.PlayerData.SubPlayerData_Noti.notiInfo_Dic.Keys) Game.PlayerData.SubPlayerData_Noti.Apply_ClearKey(id);
        Node dot = Game.Find("MenuButton").Find("Waiting")!.Find("Dot")!;
        Game.Wait(1.1);
        Assert.False(dot.IsActive);

        var bonuses = Game.PlayerData.Get_SubPlayerData<SubPlayerData_StackBonus>();
        bonuses.Apply_Add_Stack(CompGUIStackBonus.EventDragon, 100);
        Game.Wait(1.1);
        Assert.True(dot.IsActive);
        Game.Click("MenuButton");
        Game.Wait(1.1);
        Assert.True(Game.Find("ChargeBox").Find("Waiting")!.Find("Dot")!.IsActive);
        // One stack less and the gauge is no longer full, so its entry goes dark while the panel
        // is still open.
        bonuses.Apply_Add_Stack(CompGUIStackBonus.EventDragon, -1);
        Game.Wait(1.1);
        Assert.False(Game.Find("ChargeBox").Find("Waiting")!.Find("Dot")!.IsActive);
        // A second click closes the panel, after which the dot on the button itself has to be dark
        // as well.
        Game.Click("MenuButton");
        Game.Wait(1.1);
        Assert.False(dot.IsActive);
    }

    [Fact]
    public void The_league_turns_its_mark_while_it_plays_by_itself()
    {
        Game.Click("MenuButton");
        Game.Wait(0.3);
        Assert.Null(Game.Stage.FindActive("AutoMark"));
        UserSettings.useRankingPVPAutoPlay.Value = true;
        Node mark = Game.Find("RankingPVP/AutoMark");
        Quaternion before = mark.LocalRotation;
        Game.Wait(0.2);
        Assert.NotEqual(before, mark.LocalRotation);
    }

    [Fact]
    public void A_rush_needs_its_horn_and_breath()
    {
        Game.Click("Rush/Body");
        Assert.True(Game.Find("Rush/Lock").IsActive);
        // Owning two horns is not enough: the click below still reserves nothing.
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_Rush, 2);
        Game.Click("Rush/Body");
        Assert.False(_campaign.ReservedNextUserAction.HasAction);

        // A rush also needs room for its horns, a learned pass over stages and a record far enough
        // ahead; only with these three does the same click reserve an action.
        Learn<DataAbility_AssetEnergyMaxCountByTime>(AssetId.Asset_Rush);
        Learn<DataAbility_RushPassStage>();
        Game.PlayerData.Get_SubPlayerData<SubPlayerData_Campaign>().Get_DataWorldSuccess(_campaign.worldId)!.farthestSuccessStageIndex += 50;
        Game.Wait(1.1);
        Assert.Equal("2", Game.TextOf("Rush/Have"));
        Game.Click("Rush/Body");
        Assert.True(_campaign.ReservedNextUserAction.HasAction);
    }

    [Fact]
    public void Paid_hands_come_before_those_that_were_given()
    {
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_AutoHandPlay, 600);
        Game.Wait(1.1);
        Assert.Null(Game.Stage.FindActive("PaidHands"));
        // The amount is in seconds: 3 * 86400 makes three days. A little of it may have run off by
        // the time it is read, so the text may say 2d or 3d.
        CheatActionItem_AssetCountable_Add.Run(Game.PlayerData, Game.DeviceUtcNow, AssetId.Asset_AutoHandPlayCash, 3 * 86400);
        Game.Wait(1.1);
        Assert.Null(Game.Stage.FindActive("Hands"));
        Assert.Matches("^[23]d$", Game.TextOf("PaidHands/Time"));
    }

    [Theory]
    [InlineData(5, false)]
    [InlineData(6, true)]
    public void Only_a_crowd_of_uncommon_dragons_can_be_told_to_stay(int p_Count, bool p_IsOffered)
    {
        // The wish to hold the dragons is on in both cases, so only their number decides: five are
        // too few, six are enough.
        UserSettings.useBlockDragUncommon.Value = true;
        // The parties are replaced, so the count is exactly the one given.
        _campaign.Get_Ally(AllyFlagsType.Good)!.party_List.Clear();
        DataCharacter dragon = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Character>()
            .Get_DataCharacter(JTableManager.RootTable!.Get_SubTable<SubTable_Character>().Get_ItemList(CharacterType.Uncommon)[0].id)!;
        _campaign.Get_Ally(AllyFlagsType.Good)!.party_List.Add(
            new() { partyMember_List = [.. Enumerable.Range(0, p_Count).Select(_ => PartyMember.Create(dragon))] });
        Begin_Stage();
        // With five dragons the button is missing and the block stays off in spite of the setting.
        Assert.Equal((p_IsOffered, p_IsOffered), (Game.Stage.FindActive("BlockDrag") != null, _drag.blockDragUncommon));
        if (!p_IsOffered) return;
        Game.Click("BlockDrag");
        Assert.False(_drag.blockDragUncommon);
    }

    private void Begin_Stage() => Tell<IBattleControllerEvent_OnInitEveryStage>(static listener => listener.Run());

    /// <summary>
    /// The cast goes by way of object because C# allows no direct one from a class to a type
    /// parameter. It throws if the menu does not implement the interface.
    /// </summary>
    private void Tell<T>(Action<T> p_Call) where T : class, IBattleControllerEvent => p_Call((T)(object)_menu);

    /// <summary>
    /// Raises each ability of the type and category by one level. If there is none, nothing happens
    /// and nothing is reported.
    /// </summary>
    private void Learn<T>(string p_Category = "") where T : DataAbility
    {
        foreach (T ability in Game.PlayerData.Get_SubPlayerData<SubPlayerData_Ability>().Get_DataAbility_List<T>(p_Category))
            ability.Apply_LevelUp(1);
    }

    private sealed class PlainWindow : CompGUIWindow
    {
        public override void Enter() { }

        public override void Exit() { }
    }
}
