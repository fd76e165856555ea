/*
 * Tests the daily boss: how steps open and records are kept, which box a step pays, and how
 * tickets drive the red dot and their own price. Start_Boss shortens the Fire and Water bosses,
 * and Win plays one step from start to success, so a test reads as a list of wins and their
 * results. Step indexes count from 0, so a boss of two steps has the steps 0 and 1.
 */
namespace ROzuredura.Tests.Rules.Modes.Bosses;

public class DailyBossTests : PlayerTest
{
    private const string World = "DailyBoss_Water";

    private SubPlayerData_DailyBoss DailyBoss => Get<SubPlayerData_DailyBoss>();

    [Fact]
    public void Beating_the_highest_open_step_opens_the_next_up_to_the_last()
    {
        Start_Boss(2);
        Assert.Equal((true, false), Win(0, 100));
        Assert.Equal(1, DailyBoss.Get_StepIndex(AttributeId.Water));
        // 90 beats the 100 of the first clear, but an equal 90 on the next line is no record.
        Assert.Equal((false, true), Win(0, 90));
        Assert.Equal((false, false), Win(0, 90));
        Assert.Equal(1, DailyBoss.Get_StepIndex(AttributeId.Water));

        Assert.Equal((true, false), Win(1, 50));

        // Step 1 is the last of two, so the open step stays at 1 while CurrentStep moves on to 2.
        Assert.Equal((1, 2), (DailyBoss.Get_StepIndex(AttributeId.Water), DailyBoss.CurrentStep));
        Assert.Equal((true, false), (DailyBoss.Contains_StageClearInfo(World, 1), DailyBoss.Contains_StageClearInfo(World, 2)));
        // The best duration on step 0 was 90, which reads as 9 seconds: durations are stored in
        // tenths.
        Assert.Equal(9, DailyBoss.Get_StageClearInfo(World, 0).Get_ClearTimeAsSeconds());
        // Each of the four wins entered the world once, repeated steps included.
        Assert.Equal((4, 4), (DailyBoss.Get_DailyBossWorldEnterCount(World), DailyBoss.Get_TotalDailyBossWorldEnterCount()));
        Assert.Equal(0, DailyBoss.Get_StepIndex(AttributeId.Fire));
    }

    [Fact]
    public void A_step_that_does_not_exist_cannot_be_started()
    {
        Start_Boss(2);
        Assert.False(DailyBoss.Apply_Start(World, 20));
        // A refused start leaves the state of a new player, with the neutral world as the current
        // one.
        Assert.Equal((false, "DailyBoss_Neutral"), (DailyBoss._isStartedDailyBoss, DailyBoss._currentWorldId));
        TakeErrors();
    }

    [Fact]
    public void A_step_pays_its_own_box()
    {
        // Box ids are built from the attribute and the step index, and the box that is only shown
        // ends in "_S". The amounts 5 and 6 differ so that a mix-up of the two would be seen.
        Start_Boss(2, t => t.Reward("R_DB_Water_1", (AssetId.Asset_WaterEssence, 5)).Reward("R_DB_Water_1_S", (AssetId.Asset_WaterEssence, 6)));
        Act(() => DailyBoss.Apply_Take_Reward(World, 1));
        Assert.Equal(5, CountOf(AssetId.Asset_WaterEssence));
        Assert.Equal(6, ((AssetCountable)DailyBoss.Get_StepShowRewardAsset_List(AttributeId.Water, 1)[0]).Count);
    }

    [Fact]
    public void The_red_dot_follows_the_tickets()
    {
        Start();
        int told = 0;
        DailyBoss.OnApplied_TicketCountChanged += () => told++;
        Grant(AssetId.Asset_DailyBossTicket, 1);
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_Playable));

        Act(() => Wallet.Apply_Consume_Asset(AssetId.Asset_DailyBossTicket, 1, out _));

        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_DailyBoss));
        // The grant and the spending each raised the event once.
        Assert.Equal(2, told);
    }

    /// <summary>
    /// The refill gives 5 and the prices are 10, 20 and 50. With 5 left none was bought, so the
    /// first price holds; with 3 left two were bought, which gives the third. With 0 left the count
    /// runs past the list and the last price stays, and with 6, above the maximum, the first one
    /// does.
    /// </summary>
    [Theory]
    [InlineData(5, 10)]
    [InlineData(3, 50)]
    [InlineData(0, 50)]
    [InlineData(6, 10)]
    public void Each_ticket_bought_since_the_refill_makes_the_next_dearer(int p_Remaining, int p_Price)
    {
        Start(t => t.ChargeCost("ChargeCost_DailyBossTicket", 10, 20, 50)
            .Add(new SubTableItem_AssetOnTime
            {
                assetId = AssetId.Asset_DailyBossRemainChargeCount, initialCount = p_Remaining, maxCount = 5, maxCountByTime = 5, chargeCount = 5,
                timerWeekId = "EveryDay",
            }));
        Assert.Equal((AssetId.Asset_Gem, p_Price), (DailyBoss.Get_TicketChargeCostAsset()!.assetId, DailyBoss.Get_TicketChargeCostAsset()!.Count));
    }

    /// <summary>
    /// p_Tables runs last, so a test can still replace the rows set here.
    /// </summary>
    private void Start_Boss(int p_MaxStepCount, Action<TableFixture>? p_Tables = null) => Start(t =>
    {
        foreach (string attribute in new[] { AttributeId.Fire, AttributeId.Water })
            t.Add(attribute, new SubTableItem_DailyBossAttribute
            {
                attributeId = attribute, worldId = $"DailyBoss_{attribute}", maxStepCount = p_MaxStepCount,
            });
        p_Tables?.Invoke(t);
    });

    /// <summary>
    /// The result names the first clear before the record, the reverse of the out parameters of
    /// Apply_Success. A first clear does not count as a new record.
    /// </summary>
    private (bool First, bool NewRecord) Win(int p_StageIndex, short p_Duration)
    {
        Assert.True(DailyBoss.Apply_Start(World, p_StageIndex));
        Assert.True(DailyBoss.Apply_Success(p_Duration, out bool isNewRecord, out bool isFirstClear));
        return (isFirstClear, isNewRecord);
    }
}
