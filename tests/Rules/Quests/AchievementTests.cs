/*
 * Checks achievements that go through several steps with a rising goal, for both ways of counting.
 * OpenBoxes drives the count, Apply_Take_Reward moves to the next step, and the red dot and
 * OnApplied_TermsComplete must follow.
 */
namespace ROzuredura.Tests.Rules.Quests;

public class AchievementTests : QuestTest
{
    [Theory]
    [InlineData(QuestCountingType.Temporary, 12, 15 + 20)]
    [InlineData(QuestCountingType.Accumulate, 12, 8)]
    public void Each_step_asks_for_more(QuestCountingType p_CountingType, int p_First, int p_Rest)
    {
        Start_Quests(Row(p_CountingType));
        int complete = 0;
        Quests.OnApplied_TermsComplete += _ => complete++;
        var quest = (QuestInfo_Achievement)Quest("Boxes");

        OpenBoxes(p_First);
        Assert.True(IsLit(NotiInfoId.MainMenu_Achievement));
        Act(() => quest.Apply_Take_Reward());
        Assert.Equal((2, 15, false, false), (quest.CurrentStep, quest.TermsCount, quest.IsTermsComplete, IsLit(NotiInfoId.MainMenu_Achievement)));
        for (int opened = 0; opened < p_Rest; opened++)
        {
            // One box at a time, so that each reward is taken as soon as its goal is met.
            OpenBoxes(1);
            if (quest.IsTermsComplete) Act(() => quest.Apply_Take_Reward());
        }

        // After the third and last step CurrentStep stands at 4, one past maxStep, with one gem
        // and one completion event per step.
        Assert.Equal((4, true, 3, 3), (quest.CurrentStep, quest.IsComplete, complete, CountOf(AssetId.Asset_Gem)));
        Assert.False(IsLit(NotiInfoId.MainMenu_Achievement));
    }

    [Fact]
    public void A_state_past_the_next_goal_stays_complete_without_being_told_again()
    {
        Start_Quests(Row(QuestCountingType.Accumulate));
        int complete = 0;
        Quests.OnApplied_TermsComplete += _ => complete++;
        OpenBoxes(40);
        Act(() => Quest("Boxes").Apply_Take_Reward());
        // 40 boxes also cover the second goal of 15. The quest is complete again right after the
        // claim and the dot stays lit, but the event is not raised a second time.
        Assert.Equal((true, 1, true), (Quest("Boxes").IsTermsComplete, complete, IsLit(NotiInfoId.MainMenu_Achievement)));
    }

    /// <summary>
    /// The goal of step n is 10 + 5 × (n - 1).
    /// </summary>
    private static SubTableItem_Quest Row(QuestCountingType p_CountingType) => new()
    {
        questId = "Boxes", questType = QuestType.Achievement, questCountingType = p_CountingType, termsCount = 10,
        termsCountAddPerStep = 5, maxStep = 3,
    };
}
