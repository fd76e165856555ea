/*
 * Drives the tutorial quest bar by changing quest data and then reading the bar's texts, its state
 * and the guide arrow. The constructor picks group 0, adds an egg button as a goal for the arrow
 * and only then switches the bar on. Begin sets the progress within group 0 and refreshes, while
 * Hatch runs the real action that raises the count of the first task. Waits give the bar time to
 * move before it is read or tapped.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Screens.Quests;

public sealed class TutorialQuestTests : GameTest
{
    /// <summary>
    /// Stands in the scene as the goal with the label EggButton, so the arrow has something to
    /// point at without a whole hatching screen.
    /// </summary>
    private readonly Node _egg = new("Canvas", RectShape.Fill())
    {
        new Canvas(),
        new Node("Egg", RectShape.Of(50, 50)) { new Image(), new JGameObject_GuideArrowTarget { label = "EggButton" } },
    };
    private readonly SubPlayerData_Quest _quests;

    public TutorialQuestTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
        _quests = Game.PlayerData.Get_SubPlayerData<SubPlayerData_Quest>();
        _quests.currentTutorialGroupIndex = 0;
        Game.Stage.Add(_egg);
        CompGUITutorialQuest.SetActive(true);
        Game.Wait(0.5);
    }

    private static CompGUITutorialQuest Bar => CompGUITutorialQuest.Instance;

    [Fact]
    public void It_tells_the_next_task_and_points_the_way()
    {
        Begin(0);
        Assert.Equal(("Hatch eggs (0/2)", "0%"), (Game.TextOf("GUITutorialQuest/Goal"), Game.TextOf("GUITutorialQuest/Percent")));
        Assert.NotNull(Game.Stage.FindActive("Pointer"));
        Hatch();
        // One of two eggs is 1 / 2, so the text says 50% and the bar is filled to 0.5.
        Assert.Equal(
            ("Hatch eggs (1/2)", "50%", 0.5f),
            (Game.TextOf("GUITutorialQuest/Goal"), Game.TextOf("GUITutorialQuest/Percent"), Bar.progressBarImage.fillAmount));
    }

    /// <summary>The count is the step that was won last, and begins at -1.</summary>
    [Fact]
    public void Whoever_has_won_no_lair_yet_begins_at_nothing()
    {
        QuestInfo_Tutorial lair = _quests.TutorialInfo_Dic.Values.SelectMany(static group => group.Values)
            .First(static quest => quest.TermsName == "ClearDailyBoss");
        // Group and progress are both set from the quest that was found, because the bar takes its
        // current task from the two together.
        _quests.currentTutorialGroupIndex = lair.GroupIndex;
        _quests.Get_DataTutorial(lair.GroupIndex)!.progress = lair.Progress;
        Bar.Refresh();
        Assert.Equal(
            ("Beat step 2 of a boss lair (0/1)", "0%"), (Game.TextOf("GUITutorialQuest/Goal"), Game.TextOf("GUITutorialQuest/Percent")));
    }

    /// <summary>
    /// The second case taps the words lying on the button, which have to pass the tap on to the
    /// button itself.
    /// </summary>
    [Theory]
    [InlineData("Claim")]
    [InlineData("Claim/Words")]
    public void A_done_task_is_paid_and_the_next_one_follows(string tapped)
    {
        Begin(0);
        Hatch();
        // After one egg of two the reward is not yet a goal for the arrow; the second egg makes it
        // one.
        Assert.Null(JGameObject_Label.Find<JGameObject_GuideArrowTarget>("QuestReward"));
        Hatch();
        Assert.NotNull(JGameObject_Label.Find<JGameObject_GuideArrowTarget>("QuestReward"));
        string first = Bar.CurrentTutorialInfo!.QuestId;
        Game.Click($"GUITutorialQuest/{tapped}");
        Game.Wait(0.5);
        Assert.Equal("Oriel's thanks", Game.TextOf("CompGUIJPopWindowItem_Reward/Header"));
        Assert.NotEqual(first, Bar.CurrentTutorialInfo!.QuestId);
        Game.Click("CompGUIJPopWindowItem_Reward/Confirm");
    }

    [Fact]
    public void It_makes_room_after_a_while_and_comes_back_for_news()
    {
        Begin(3);
        // The shorter delay needs the Refresh after it, as Begin has already refreshed with the
        // old one. Waiting 1.6 seconds then leaves 0.6 beyond the delay.
        Bar.toAlphaDelay = 1;
        Bar.Refresh();
        Game.Wait(1.6);
        Assert.True(Bar.IsAlpha);
        Assert.Null(Game.Stage.FindActive("Pointer"));
        Bar.OnGoddessLevelChanged();
        Assert.False(Bar.IsAlpha);
        // This wait is shorter than the delay of 1 second, so it is the tap on Fold and not the
        // passing of time that makes the bar step back.
        Game.Wait(0.4);
        Game.Click("GUITutorialQuest/Fold");
        Assert.True(Bar.IsAlpha);
    }

    [Fact]
    public void Whoever_taps_too_often_as_it_comes_keeps_the_arrow()
    {
        Begin(0);
        CompGUITutorialQuest.SetActive(false);
        CompGUITutorialQuest.SetActive(true);
        // Three taps, each 0.6 seconds after the last, must neither fade the bar nor take away its
        // arrow.
        for (int i = 0; i < 3; i++)
        {
            Game.Wait(0.6);
            Game.Click("GUITutorialQuest/Bar");
            Assert.False(Bar.IsAlpha);
        }
        Assert.NotNull(Game.Stage.FindActive("Pointer"));
    }

    [Fact]
    public void It_stays_away_until_nothing_forbids_it()
    {
        Begin(0);
        // The first node forbids only the bar and lets the arrow stay; the second, with its
        // default, forbids both.
        Node first = new("First") { new CompTutorialQuestDisallow { disallowGuideArrow = false } };
        Node second = new("Second") { new CompTutorialQuestDisallow() };
        Game.Stage.Add(first);
        Game.Wait(0.5);
        Assert.Equal((false, true), (Bar.IsShow, Bar.IsShowGuideArrow));
        Game.Stage.Add(second);
        first.Destroy();
        Game.Wait(0.5);
        Assert.Equal((false, false), (Bar.IsShow, Bar.IsShowGuideArrow));
        // Switching a forbidding node off is enough to lift its ban; it need not be destroyed.
        second.SetActive(false);
        Game.Wait(0.5);
        Assert.Equal((true, true), (Bar.IsShow, Bar.IsShowGuideArrow));
    }

    [Fact]
    public void Without_a_task_there_is_no_bar()
    {
        // The count is one past the last group index, so no task is found.
        _quests.currentTutorialGroupIndex = _quests.DataTutorial_Dic.Count;
        Bar.Refresh();
        Game.Wait(0.5);
        Assert.Null(Game.Stage.FindActive("Bar"));
        // Has no check after it: the click on a bar without a task must simply not throw.
        Bar.OnCompleteButtonClicked();
    }

    private void Hatch() =>
        Assert.Equal(ActionResultType.Success, ActionItem_Character_AddCommon.Run(Game.PlayerData, Game.DeviceUtcNow).actionResultType);

    private void Begin(int p_Progress)
    {
        _quests.Get_DataTutorial(0)!.progress = p_Progress;
        Bar.Refresh();
        Game.Wait(0.7);
    }
}
