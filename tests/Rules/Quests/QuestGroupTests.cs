/*
 * Checks how tutorial and recapture quests, which belong to numbered groups, open one after
 * another and light the menu. A test builds its rows with Row and hands them to Start_Quests, then
 * moves the player's state on through OpenBoxes and Take. Taking a reward is what advances a
 * group, so the order of these calls is the subject of the tests. Refuse covers the rejected path
 * and returns the reported errors.
 */
namespace ROzuredura.Tests.Rules.Quests;

public class QuestGroupTests : QuestTest
{
    [Fact]
    public void Tutorial_steps_follow_each_other_and_their_events_come_in_order()
    {
        // Two steps in group 0 and one in group 1, so the last step of a group and the last of all
        // are different moments.
        Start_Quests(Row(QuestType.Tutorial, 0, 0), Row(QuestType.Tutorial, 0, 1), Row(QuestType.Tutorial, 1, 0));
        List<string> told = [];
        Quests.OnApplied_TutorialGroupComplete += group => told.Add($"group {group}");
        Quests.OnApplied_TutorialAllComplete += () => told.Add("all");
        Quests.OnApplied_RewardTaked += quest => told.Add($"reward {quest.QuestId}");
        Quests.OnApplied_TutorialRewardTaked += quest => told.Add($"tutorial {quest.QuestId}");

        Assert.Equal((true, false, false), (Quest("Tutorial_0_0").IsOpen, Quest("Tutorial_0_1").IsOpen, Quest("Tutorial_1_0").IsOpen));
        Assert.Equal(["열리지 않은 튜토리얼 입니다."], Refuse("Tutorial_0_1"));
        OpenBoxes(1);
        Take("Tutorial_0_0");
        OpenBoxes(2);
        // The finished step and the current one are read together: three boxes were opened in
        // total, two of them after 0_0 was taken, and both counts stand at 2.
        Assert.Equal((2, 2), (Quest("Tutorial_0_0").Count, Quest("Tutorial_0_1").Count));
        Assert.Equal(["이미 완료된 튜토리얼 입니다."], Refuse("Tutorial_0_0"));
        Take("Tutorial_0_1");
        // Group 0 is complete once its second step is taken, while the tutorial as a whole still
        // waits for group 1.
        Assert.Equal((true, false), (Quests.IsCompleteTutorialGroup(0), Quests.IsCompleteTutorial()));
        Take("Tutorial_1_0");

        // A step that ends a group announces the group before its own reward: "group 0" precedes
        // "reward Tutorial_0_1", and the very last step adds "all" between the two. A listener
        // must not expect the reward event first.
        Assert.Equal(
            [
                "reward Tutorial_0_0", "tutorial Tutorial_0_0", "group 0", "reward Tutorial_0_1", "tutorial Tutorial_0_1",
                "group 1", "all", "reward Tutorial_1_0", "tutorial Tutorial_1_0",
            ],
            told);
        Assert.True(Quests.IsCompleteTutorial());
        Assert.Null(Quests.Get_CurrentTutorialInfo());
        // Three rewards of one gem; the two refused attempts paid nothing.
        Assert.Equal(3, CountOf(AssetId.Asset_Gem));
    }

    [Fact]
    public void A_recapture_group_waits_for_its_own_reward()
    {
        // No box is opened in this test, so what moves the groups forward is the taking of
        // rewards.
        Start_Quests(Row(QuestType.Recapture, 0, 0), Row(QuestType.Recapture, 0, 1), Row(QuestType.Recapture, 1, 0));
        Take("Recapture_0_0");
        Assert.Equal((false, "Recapture_0_1"), (Quests.IsTakableRecaptureGroupReward(), Quests.Get_CurrentRecaptureInfo()!.QuestId));
        Take("Recapture_0_1");
        // After the last step the current quest stays at 0_1 and the menu stays lit, because the
        // group's own reward is still open; group 1 remains closed until then.
        Assert.Equal(
            (true, true, "Recapture_0_1"),
            (Quests.IsTakableRecaptureGroupReward(), IsLit(NotiInfoId.MainMenu_RecaptureMission), Quests.Get_CurrentRecaptureInfo()!.QuestId));
        Assert.False(Quest("Recapture_1_0").IsOpen);

        TakeGroup(0);
        Assert.Equal(("Recapture_1_0", false), (Quests.Get_CurrentRecaptureInfo()!.QuestId, Quests.IsTakableRecaptureGroupReward()));
        Take("Recapture_1_0");
        TakeGroup(1);
        // Behind the last group the index is 2 and points at no quest, yet the current quest
        // remains the last one, 1_0.
        Assert.Equal(
            ("Recapture_1_0", true, false),
            (Quests.Get_CurrentRecaptureInfo()!.QuestId, Quests.IsRecaptureAllClear, Quests.IsTakableRecaptureGroupReward()));

        // Writes both halves of the state that a taken group reward leaves: the flag in the
        // group's record and the index of the next group.
        void TakeGroup(int p_GroupIndex) =>
            (Quests.Get_DataRecapture(p_GroupIndex)!.isTakeReward, Quests.currentRecaptureGroupIndex) = (true, p_GroupIndex + 1);
    }

    [Fact]
    public void A_goal_that_is_reached_early_lights_up_in_its_turn()
    {
        // The first quest needs five boxes, the later two accumulate while they wait. Four boxes
        // are enough for the second goal but must not light the menu before its turn; the fifth
        // lights the first quest, and taking that leaves the second lit.
        SubTableItem_Quest first = Row(QuestType.Recapture, 0, 0), second = Row(QuestType.Recapture, 0, 1), nextGroup = Row(QuestType.Recapture, 1, 0);
        first.termsCount = 5;
        second.questCountingType = nextGroup.questCountingType = QuestCountingType.Accumulate;
        Start_Quests(first, second, nextGroup);
        OpenBoxes(4);
        Assert.False(IsLit(NotiInfoId.MainMenu_RecaptureMission));
        OpenBoxes(1);
        Assert.True(IsLit(NotiInfoId.MainMenu_RecaptureMission));
        Take("Recapture_0_0");
        Assert.True(IsLit(NotiInfoId.MainMenu_RecaptureMission));
    }

    [Fact]
    public void A_goal_that_is_reached_below_its_level_lights_up_with_that_level()
    {
        SubTableItem_Quest quest = Row(QuestType.Recapture, 0, 0);
        (quest.questCountingType, quest.openGoddessLevel) = (QuestCountingType.Accumulate, 2);
        Start_Quests(quest);
        // Level 2 needs stage 5, so the quest stays dark until the farthest stage is set and the
        // level refreshed, though its boxes were counted before.
        Player.table.Get_SubTable<SubTable_GoddessLevel>().tableItem_Dic.Add(2, new() { goddessLevel = 2, stageIndex = 5 });
        OpenBoxes(2);
        Assert.False(IsLit(NotiInfoId.MainMenu_RecaptureMission));
        Campaign._farthestSuccessStageIndex_ForAllWorld = 5;
        Assert.True(Get<SubPlayerData_Basic>().Apply_Refresh_LevelUp());
        Assert.True(IsLit(NotiInfoId.MainMenu_RecaptureMission));
    }

    [Fact]
    public void Progress_survives_the_way_to_the_client_and_newer_tables()
    {
        Start_Quests(Row(QuestType.Tutorial, 0, 0), Row(QuestType.Tutorial, 0, 1));
        OpenBoxes(1);
        Take("Tutorial_0_0");
        // A round trip through XML, after which the copy meets a table it has not seen: the new
        // achievement starts at step 1, and the tutorial progress and box count stay.
        SubPlayerData_Quest copy = XmlUtil.Deserialize<SubPlayerData_Quest>(XmlUtil.Serialize(Quests, out _, false), out string error)!;
        Assert.Equal("", error);
        copy.AddDataFromTable(new TableFixture().Add("New", new SubTableItem_Quest { questId = "New", questType = QuestType.Achievement }).Link());
        Assert.Equal(
            (1, 1, 1),
            (copy.Get_DataTutorial(0)!.progress, copy.Get_DataCount("Tutorial_0_0")!.count, copy.Get_DataAchievement("New")!.step));
    }

    private void Take(string p_QuestId) => Act(() => Assert.NotNull(Quest(p_QuestId).Apply_Take_Reward()));

    /// <summary>
    /// The attempt must give null, and the errors are fetched afterwards, which also empties them
    /// for the next check.
    /// </summary>
    private string[] Refuse(string p_QuestId)
    {
        Act(() => Assert.Null(Quest(p_QuestId).Apply_Take_Reward()));
        return TakeErrors();
    }

    /// <summary>
    /// Builds ids such as Tutorial_0_1, by which the tests find quests. The condition name is left
    /// for Start_Quests to fill in.
    /// </summary>
    private static SubTableItem_Quest Row(QuestType p_Type, int p_Group, int p_Progress) => new()
    {
        questId = $"{p_Type}_{p_Group}_{p_Progress}", questType = p_Type, groupIndex = p_Group, progress = p_Progress,
        questCountingType = QuestCountingType.Temporary,
    };
}
