/*
 * Checks that rewards are paid once, in time and in order: mails, daily and tutorial quests,
 * attendance, goddess levels and the stack bonus. Each test calls Start for a fresh player, mostly
 * with RichTables.Fill, runs actions, and moves the clock with Wait where days matter. Attend,
 * Receive and Take run the action each time they are called, so a second call is a second attempt
 * and not a look at the first result.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Rules.Actions;

public class RewardActionTests : PlayerTest
{
    [Fact]
    public void A_mail_is_received_once_and_in_time()
    {
        Start();
        Act(() =>
        {
            // The amounts differ so that the final count shows which mail was paid.
            Get<SubPlayerData_Inbox>().Apply_Add_Inbox("Str_Mail", [], Value(AssetId.Asset_Gold, 5), 3);
            Get<SubPlayerData_Inbox>().Apply_Add_Inbox("Str_Mail", [], Value(AssetId.Asset_Gold, 7), 3);
        });
        string[] keys = [.. Wallet.Get_AssetList<AssetInboxItem>().Select(static mail => mail.Key)];
        Assert.Equal(ActionResultType.Success, Receive(keys[0]).actionResultType);
        Assert.Equal(ActionResultType.Error, Receive(keys[0]).actionResultType);
        TakeErrors();
        Wait(TimeSpan.FromDays(4));
        // The tuple is evaluated from left to right, so the gold is counted after the late
        // attempt: 5 from the first mail, not 12. A late mail gives Fail, whereas a second receipt
        // gave Error.
        Assert.Equal((ActionResultType.Fail, 5), (Receive(keys[1]).actionResultType, CountOf(AssetId.Asset_Gold)));
    }

    [Fact]
    public void A_daily_quest_pays_once_a_day()
    {
        Start(RichTables.Fill);
        const string id = "DailyQuest_OpenEgg_0_0";
        Assert.Equal(ActionItem_Quest_TakeReward.FailType.NotTermsComplete, Take(id).failType);
        Grant(AssetId.Asset_EggOpenTicket, 1);
        // One egg opened with the one ticket completes the quest. The clock stands still
        // afterwards, so the second Take falls on the same day.
        ActionItem_Character_AddCommon.Run(Player, Now);
        Assert.Equal(ActionResultType.Success, Take(id).actionResultType);
        Assert.Equal(ActionResultType.Fail, Take(id).actionResultType);
    }

    [Fact]
    public void The_last_attendance_of_a_loop_starts_it_again()
    {
        Start(RichTables.Fill);
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        List<bool> lastDays = [];
        for (int day = 0; day < 4; day++)
        {
            Wait(TimeSpan.FromDays(1));
            Assert.Equal(ActionResultType.Success, ActionItem_AttendanceNew_Check.Run(Player, Now).actionResultType);
            Assert.Equal(ActionResultType.Fail, ActionItem_AttendanceNew_Check.Run(Player, Now).actionResultType);
            lastDays.Add(Attend().isLastDayInCycle);
            Assert.Equal(ActionItem_AttendanceNew_TakeReward.FailType.NotChecked, Attend().failType);
        }
        // The true on day 3 shows a loop of three days, and the false on day 4 shows that a new
        // one has begun. The 50 gems are the sum of all four days.
        Assert.Equal([false, false, true, false], lastDays);
        Assert.Equal(50, CountOf(AssetId.Asset_Gem));
    }

    [Fact]
    public void The_guild_counts_a_present_that_is_taken_as_soon_as_the_day_begins()
    {
        Start(t =>
        {
            RichTables.Fill(t);
            // Added on top of the filled tables, with a limit of one a day. If the count of the
            // day before were still in force, the second and third day would add 0 instead of 30.
            t.Add("CheckAttendance", new SubTableItem_GuildRewardByContent { id = "CheckAttendance", dailyLimit = 1, contributionExp = 30 });
        });
        Get<SubPlayerData_Guild>().uid = 5;
        ActionItem_LogIn.Run(Player, Now, Player.uid);
        for (int day = 0; day < 3; day++)
        {
            Wait(TimeSpan.FromDays(1));
            ActionItem_AttendanceNew_Check.Run(Player, Now);
            Assert.Equal(30, Attend().addedGuildContributionExp);
        }
    }

    [Fact]
    public void A_tutorial_step_pays_once_and_opens_the_next()
    {
        Start(RichTables.Fill);
        const string first = "Tutorial_OpenEgg_0_0", second = "Tutorial_CombineDragon_0_1";
        Grant(AssetId.Asset_EggOpenTicketExtra, 2);
        for (int i = 0; i < 2; i++) ActionItem_Character_AddCommon.Run(Player, Now);
        // Two eggs are open, yet the second step stays shut until the first is taken. Afterwards
        // its answer changes from NotOpen to NotTermsComplete, which shows that it has opened.
        Assert.Equal(ActionItem_Quest_TakeReward.FailType.NotOpen, Take(second).failType);
        Assert.NotEmpty(Take(first).rewardAsset_List);
        Assert.Equal(
            (ActionResultType.Fail, ActionItem_Quest_TakeReward.FailType.NotTermsComplete),
            (Take(first).actionResultType, Take(second).failType));
    }

    [Fact]
    public void Rewards_of_the_goddess_come_in_the_order_of_her_levels()
    {
        Start(RichTables.Fill);
        for (int i = 0; i < 5; i++) ActionItem_Campaign_Success.Run(Player, Now, "Campaign_Neutral", i, 100);
        var basic = Get<SubPlayerData_Basic>();
        int next = basic.CurrentRewardLevel;
        for (int level = next; level <= basic.Level; level++)
        {
            Assert.Equal(level, basic.CurrentRewardLevel);
            Assert.NotEmpty(ActionItem_Basic_TakeGoddessLevelReward.Run(Player, Now).addedAssetList);
        }
        Assert.Equal(
            ActionItem_Basic_TakeGoddessLevelReward.FailType.NotEnoughGoddessLevel,
            ActionItem_Basic_TakeGoddessLevelReward.Run(Player, Now).failType);
        // Without this the test would also pass if the loop above had never run.
        Assert.InRange(next, 1, basic.Level);
    }

    [Fact]
    public void A_full_gauge_is_one_draw()
    {
        Start(RichTables.Fill);
        Assert.Equal(ActionItem_StackBonus_PickReward.FailType.NotEnoughStackPoint, Draw().failType);
        Act(() => Get<SubPlayerData_StackBonus>().Apply_Add_Stack("StackBonus", 10));
        Assert.NotEmpty(Draw().addedAssets);
        // The draw runs before the points are read, so the 0 shows that the successful draw used
        // up all 10.
        Assert.Equal((ActionResultType.Fail, 0), (Draw().actionResultType, Get<SubPlayerData_StackBonus>().GetStackPoint("StackBonus")));

        ActionItem_StackBonus_PickReward Draw() => ActionItem_StackBonus_PickReward.Run(Player, Now, "StackBonus");
    }

    private ActionItem_AttendanceNew_TakeReward Attend() => ActionItem_AttendanceNew_TakeReward.Run(Player, Now, "Attendance_Default");

    private ActionItem_Asset_InboxReceive Receive(string p_Key) => ActionItem_Asset_InboxReceive.Run(Player, Now, p_Key);

    private ActionItem_Quest_TakeReward Take(string p_QuestId) => ActionItem_Quest_TakeReward.Run(Player, Now, p_QuestId);
}
