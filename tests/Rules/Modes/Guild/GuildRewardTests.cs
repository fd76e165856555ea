/*
 * Checks what a guild member earns: contribution levels, daily pay for playing other modes, and
 * the dot for the guild's shared score. Start_Guild gives three levels for contribution and
 * marathon, both at 100, 200 and 300, and one content row with a limit of two a day. The tests
 * write the guild fields directly and then call the Apply methods, so a dot changes only after its
 * refresh was called.
 */
namespace ROzuredura.Tests.Rules.Modes.Guild;

public class GuildRewardTests : PlayerTest
{
    private const string Content = "DailyBossClear";

    private SubPlayerData_Guild Guild => Get<SubPlayerData_Guild>();

    [Theory]
    [InlineData(1, 50, 400, 3, 150, 400)]
    [InlineData(3, 150, 1000, 3, 300, 150)]
    [InlineData(1, 0, 100, 2, 0, 100)]
    [InlineData(1, 0, 99, 1, 99, 99)]
    public void Contribution_levels_rise_up_to_the_last(int p_Level, long p_Exp, long p_Add, int p_NewLevel, long p_NewExp, long p_Added)
    {
        // Each level's requirement is taken off on the way up. From level 1 with 50, adding 400
        // gives 450; less 100 and 200 this is level 3 with 150.
        Start_Guild();
        (Guild.contributionLevel, Guild.contributionExp) = (p_Level, p_Exp);
        // The amount handed out is what was really taken. At level 3 with 150 of 300, an offer of
        // 1000 fills the level and counts as 150.
        Guild.Apply_Add_ContributionExp(p_Add, out long added);
        Assert.Equal((p_NewLevel, p_NewExp, p_Added), (Guild.contributionLevel, Guild.contributionExp, added));
    }

    [Fact]
    public void Members_are_paid_for_other_modes_up_to_a_daily_limit()
    {
        Start_Guild();
        // Without a guild uid nothing is paid, although the row exists and its limit is untouched.
        Assert.False(Guild.CanGetRewardByContent(Content));
        Guild.uid = 5;
        for (int day = 0; day < 5; day++)
        {
            int rewards = 0;
            // The bound of 10 ends the loop if the daily limit should fail; the row's limit of 2
            // has to stop it earlier.
            for (; rewards < 10 && Guild.CanGetRewardByContent(Content); rewards++)
                Act(() =>
                {
                    // Counting and paying are separate calls. The count uses up the daily limit,
                    // and the test itself grants none of the coins found at the end.
                    Guild.Apply_Add_ContentRewardGetCount(Content, 1);
                    Guild.Apply_Add_RewardByContent(Content, out long exp, out List<Asset> assets);
                    Assert.Equal((10, 4), (exp, ((AssetCountable)assets[0]).Count));
                });
            Assert.Equal(2, rewards);
            Wait(TimeSpan.FromDays(1));
            // Refreshing the mission ticket is what opens the next day's limit; waiting alone does
            // not call it.
            Act(() => Guild.MissionTicket.Apply_Refresh(Now));
        }
        // Five days with two rewards each give 40 coins and 30 points, while the refreshed ticket
        // leaves no mission tickets behind.
        Assert.Equal(
            (5 * 2 * 4, 5 * 2 * 3, 0),
            (CountOf(AssetId.Asset_ContributionCoin), Guild.activityScore_CurrentSeason, CountOf(AssetId.Asset_GuildMissionTicket)));

        // The last refresh has just renewed the limit, so the symbol alone makes the answer false.
        Player.controlSymbolList.Add("STOP_GUILD");
        Assert.False(Guild.CanGetRewardByContent(Content));
    }

    [Fact]
    public void The_marathon_dot_follows_the_guilds_score()
    {
        Start_Guild();
        // 150 points reach the first marathon level at 100 but not the second at 200. One reward
        // is waiting until level 1 is marked as taken.
        Guild.activityScore_CurrentSeason_Guild = 150;
        Guild.Apply_Refresh_MarathonRewardNoti();
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Guild));
        Guild.activityScore_LastGetMarationRewardLevel = 1;
        Guild.Apply_Refresh_MarathonRewardNoti();
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Guild));
    }

    private void Start_Guild() => Start(t =>
    {
        for (int level = 1; level <= 3; level++)
        {
            // Both tables use the level as key; the row type keeps them apart.
            t.Add(level, new SubTableItem_GuildContributionLevelExp { level = level, requiredExp = level * 100 });
            t.Add(level, new SubTableItem_GuildMarathonReward { level = level, requiredActivityScore = level * 100 });
        }
        t.Add(Content, new SubTableItem_GuildRewardByContent
        {
            id = Content, dailyLimit = 2, contributionExp = 10, activityScore = 3, rewardAssetId = AssetId.Asset_ContributionCoin,
            rewardAssetCount = 4,
        });
    });
}
