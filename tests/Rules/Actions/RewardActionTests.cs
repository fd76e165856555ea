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
            Get<SubPlayerData_Inbox>().Apply_Add_Inbox("Str_Mail", [], Value(AssetId.Asset_Gold, 5), 3);
            Get<SubPlayerData_Inbox>().Apply_Add_Inbox("Str_Mail", [], Value(AssetId.Asset_Gold, 7), 3);
        });
        string[] keys = [.. Wallet.Get_AssetList<AssetInboxItem>().Select(static mail => mail.Key)];
        Assert.Equal(ActionResultType.Success, Receive(keys[0]).actionResultType);
        Assert.Equal(ActionResultType.Error, Receive(keys[0]).actionResultType);
        TakeErrors();
        Wait(TimeSpan.FromDays(4));
        Assert.Equal((ActionResultType.Fail, 5), (Receive(keys[1]).actionResultType, CountOf(AssetId.Asset_Gold)));
    }

    [Fact]
    public void A_daily_quest_pays_once_a_day()
    {
        Start(RichTables.Fill);
        const string id = "DailyQuest_OpenEgg_0_0";
        Assert.Equal(ActionItem_Quest_TakeReward.FailType.NotTermsComplete, Take(id).failType);
        Grant(AssetId.Asset_EggOpenTicket, 1);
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
        Assert.Equal([false, false, true, false], lastDays);
        Assert.Equal(50, CountOf(AssetId.Asset_Gem));
    }

    private ActionItem_AttendanceNew_TakeReward Attend() => ActionItem_AttendanceNew_TakeReward.Run(Player, Now, "Attendance_Default");

    private ActionItem_Asset_InboxReceive Receive(string p_Key) => ActionItem_Asset_InboxReceive.Run(Player, Now, p_Key);

    private ActionItem_Quest_TakeReward Take(string p_QuestId) => ActionItem_Quest_TakeReward.Run(Player, Now, p_QuestId);
}
