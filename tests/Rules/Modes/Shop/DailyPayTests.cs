/*
 * Exercises a shop item that pays one gem on purchase and then daily at 09:00 local time over
 * three days. Each test starts a player at a chosen local hour, buys through the same two steps,
 * moves the clock with Wait and refreshes the shop, because later payouts happen only in a
 * refresh. The tests then compare the gem count, the mailbox or the start and end times that the
 * payout entry keeps.
 */
namespace ROzuredura.Tests.Rules.Modes.Shop;

public class DailyPayTests : PlayerTest
{
    private const int Offset = 540;

    private SubPlayerData_Shop Shop => Get<SubPlayerData_Shop>();
    private DataDailyPay Pay => Shop.Get_DataShopItem("Monthly")!.dataDailyPay_List[0];
    private long Gems => CountOf(AssetId.Asset_Gem);

    /// <summary>
    /// Bought at 10:00, after that day's 09:00, the item pays 1 gem at once and 2 on later
    /// mornings. Bought at 08:00 it still has 3 mornings ahead, the first an hour away, so it ends
    /// at 1 + 3 = 4.
    /// </summary>
    [Theory]
    [InlineData(10, 3, 2)]
    [InlineData(8, 4, 3)]
    public void A_purchase_pays_at_once_and_then_once_a_day(int p_LocalHour, int p_Payouts, int p_RemainingDays)
    {
        Start_At(p_LocalHour);
        Buy();
        Assert.Equal((1, p_RemainingDays), (Gems, Pay.Get_RemainDailyPayDayCount(Player.SubPlayerData_Action.LastActionRun_LocalTime)));
        // These are 960 steps of 15 minutes and 1 second, a little over ten days. The extra second
        // moves the refreshes off the exact quarter hours, and the days after the last payout show
        // that nothing more is paid.
        for (int i = 0; i < 10 * 24 * 4; i++)
        {
            Wait(TimeSpan.FromMinutes(15) + TimeSpan.FromSeconds(1));
            Act(Shop.Apply_Refresh_All);
        }
        Assert.Equal(p_Payouts, Gems);
        Assert.Equal(0, Pay.Get_RemainDailyPayDayCount(Player.SubPlayerData_Action.LastActionRun_LocalTime));
    }

    [Fact]
    public void Days_without_a_refresh_are_not_paid_later()
    {
        Start_At(10);
        Buy();
        // Two mornings pass without a refresh. The first refresh afterwards pays a single gem and
        // the second none, so the total is 1 + 1 = 2.
        Wait(TimeSpan.FromDays(2));
        Act(Shop.Apply_Refresh_All);
        Act(Shop.Apply_Refresh_All);
        Assert.Equal(2, Gems);
    }

    [Fact]
    public void Buying_again_extends_running_days_and_restarts_ended_ones()
    {
        Start_At(10);
        Buy();
        // Both times are taken after the first purchase, so they describe a plain three-day period
        // for the later comparisons.
        DateTime start = Pay.startUtcTime, end = Pay.endUtcTime;
        Buy();
        Assert.Equal((start, end.AddDays(3)), (Pay.startUtcTime, Pay.endUtcTime));
        // The extended period is over after 20 days. The new purchase therefore begins afresh, and
        // its end is the first end plus 20 days, without the 3 days added in between.
        Wait(TimeSpan.FromDays(20));
        Buy();
        Assert.Equal((start.AddDays(20), end.AddDays(20)), (Pay.startUtcTime, Pay.endUtcTime));
    }

    [Fact]
    public void Payouts_can_arrive_by_mail()
    {
        Start_At(10, p_IsSendInbox: true);
        Buy();
        AssetInboxItem mail = Assert.Single(Get<SubPlayerData_Inbox>().AssetInboxItem_List);
        // The gem stays in the mail, so the player's own count is still 0.
        Assert.Equal((0, 1, Now.AddDays(30)), (Gems, ((AssetCountable)mail.asset!).Count, mail.expireTime));
    }

    [Fact]
    public void A_payout_that_a_newer_table_adds_runs_like_the_first()
    {
        Start_At(10);
        Buy();
        SubTableItem_ShopItem newer = Item(false);
        newer.dailyPayInfo_List.Add(new() { dayCount = 3, timeOfDay = 9, assetId = AssetId.Asset_Gold, assetCount = 5 });
        Assert.True(Shop.AddDataFromTable(new TableFixture().Shop(newer).Link()));
        DataDailyPay added = Shop.Get_DataShopItem("Monthly")!.dataDailyPay_List[1];
        // The added entry takes over the running period of the first one, but its last payout time
        // is still DateTime.MinValue because it has not paid yet.
        Assert.Equal((Pay.startUtcTime, Pay.endUtcTime, DateTime.MinValue), (added.startUtcTime, added.endUtcTime, added.lastUtcTime));
    }

    /// <summary>
    /// The hour is local, so the offset is subtracted to get UTC: 10:00 on 27 February becomes
    /// 01:00 UTC, and 08:00 becomes 23:00 UTC on the 26th.
    /// </summary>
    private void Start_At(int p_LocalHour, bool p_IsSendInbox = false) => Start(
        t => t.Shop(Item(p_IsSendInbox)),
        Offset, new DateTime(2026, 2, 27, p_LocalHour, 0, 0, DateTimeKind.Utc).AddMinutes(-Offset));

    /// <summary>The steps that a purchase takes for every payout of its item.</summary>
    private void Buy() => Act(() =>
    {
        // The days come first, since the check that follows asks whether a payout is due within
        // them.
        Pay.Apply_AddPayDays();
        if (Pay.IsPossibleDailyPay(Player.SubPlayerData_Action.LastActionRun_LocalTime)) Pay.Apply_DailyPay();
    });

    private static SubTableItem_ShopItem Item(bool p_IsSendInbox) => new()
    {
        shopItemId = "Monthly", shopItemGroupId = "Group",
        dailyPayInfo_List = [new() { dayCount = 3, timeOfDay = 9, isSendInbox = p_IsSendInbox, assetId = AssetId.Asset_Gem, assetCount = 1 }],
    };
}
