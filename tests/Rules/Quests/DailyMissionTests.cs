/*
 * Checks that daily missions can be done and paid once a day and start afresh on the next. The
 * reset hangs on DailyQuestTicket: a day has to pass with Wait, and then Apply_Refresh inside an
 * action charges the ticket and resets the missions.
 */
namespace ROzuredura.Tests.Rules.Quests;

public class DailyMissionTests : QuestTest
{
    [Fact]
    public void Every_day_the_missions_can_be_done_once()
    {
        Start_Quests(Mission("Boxes", "GetTreasureBox"), Mission("Comebacks", "Comeback"));
        int resets = 0, complete = 0;
        Quests.OnApplied_DailyQuestReset += () => resets++;
        Quests.OnApplied_TermsComplete += _ => complete++;
        for (int day = 1; day <= 7; day++)
        {
            OpenBoxes(5);
            // Five boxes count only as 2: counting stops at the goal.
            Assert.Equal((2, true, true), (Quest("Boxes").Count, Quest("Boxes").IsTermsComplete, IsLit(NotiInfoId.MainMenu_DailyQuest)));
            // Rewards are taken on even days only, so both a paid and an unpaid mission are seen
            // going through the reset.
            if (day % 2 == 0)
            {
                Act(() => Assert.Single(Quest("Boxes").Apply_Take_Reward()!));
                // A second claim on the same day pays nothing, returns null and leaves one error.
                Act(() => Assert.Null(Quest("Boxes").Apply_Take_Reward()));
                Assert.Equal(["이미 완료된 일일 미션 입니다."], TakeErrors());
                Assert.Equal((true, false), (Quest("Boxes").IsComplete, IsLit(NotiInfoId.MainMenu_DailyQuest)));
            }

            Wait(TimeSpan.FromDays(1));
            Act(() => Quests.DailyQuestTicket.Apply_Refresh(Now));

            // One reset and one completion per day: the Comebacks mission is not completed by
            // boxes, and the reset clears the dot even if the reward was left.
            Assert.Equal(
                (day, day, 0, false, false),
                (resets, complete, Quest("Boxes").Count, Quest("Boxes").IsComplete, IsLit(NotiInfoId.MainMenu_DailyQuest)));
        }
        // Paid on days 2, 4 and 6, which gives 3 gems; the rewards left on odd days are not made
        // up. The reset uses up the ticket.
        Assert.Equal((3, 0), (CountOf(AssetId.Asset_Gem), Quests.DailyQuestTicket.Count));
    }

    [Fact]
    public void Charges_of_several_days_reset_once()
    {
        Start_Quests(Mission("Boxes", "GetTreasureBox"));
        int resets = 0;
        Quests.OnApplied_DailyQuestReset += () => resets++;
        Wait(TimeSpan.FromDays(5));
        Act(() => Quests.DailyQuestTicket.Apply_Refresh(Now));
        // Five days pass before a single refresh, and they are worth one reset, not five.
        Assert.Equal(1, resets);
    }

    private static SubTableItem_Quest Mission(string p_Id, string p_Terms) => new()
    {
        questId = p_Id, questType = QuestType.DailyQuest, questCountingType = QuestCountingType.Temporary, termsName = p_Terms,
    };
}
