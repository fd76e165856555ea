/*
 * Covers how a shop item's stock is refilled, when the item may be sold and how long purchases are
 * remembered. Nearly all tests build their rows with Item, hand them to Start as the shop table
 * and then drive time with Wait and Refresh. Resets and restock rules take effect only during a
 * refresh, so a test that moves the clock must refresh before it reads the stock.
 * OnApplied_ResetStock serves to count the resets themselves, which the stock alone would not
 * show.
 */
namespace ROzuredura.Tests.Rules.Modes.Shop;

public class ShopStockTests : PlayerTest
{
    private SubPlayerData_Shop Shop => Get<SubPlayerData_Shop>();

    /// <summary>
    /// Resets fall at 05:00, on Mondays for weekly items and on the 28th for monthly ones. Both
    /// answers exclude the time asked about: at exactly 05:00 on 31 January the next reset is 1
    /// February and the previous one 30 January. Sunday 1 March still belongs to the week that
    /// began on 23 February.
    /// </summary>
    [Theory]
    [InlineData(ShopResetStockType.Daily, "2026-01-31T04:59", "2026-01-31T05:00", "2026-01-30T05:00")]
    [InlineData(ShopResetStockType.Daily, "2026-01-31T05:00", "2026-02-01T05:00", "2026-01-30T05:00")]
    [InlineData(ShopResetStockType.Weekly, "2026-02-28T12:00", "2026-03-02T05:00", "2026-02-23T05:00")]
    [InlineData(ShopResetStockType.Weekly, "2026-03-01T12:00", "2026-03-02T05:00", "2026-02-23T05:00")]
    [InlineData(ShopResetStockType.Monthly, "2026-01-28T04:59", "2026-01-28T05:00", "2025-12-28T05:00")]
    [InlineData(ShopResetStockType.Monthly, "2026-01-28T05:00", "2026-02-28T05:00", "2025-12-28T05:00")]
    public void Stock_resets_at_an_hour_of_the_day_week_or_month(ShopResetStockType p_Type, string p_Time, string p_Next, string p_Previous)
    {
        Start(t => t.Shop(Item("Item", p_Type)));
        DataShopItem item = Shop.Get_DataShopItem("Item")!;
        DateTime time = DateTime.Parse(p_Time, null);
        Assert.Equal(
            (DateTime.Parse(p_Next, null), DateTime.Parse(p_Previous, null)),
            (item.Get_NextStockResetLocalTime(time), item.Get_PrevStockResetLocalTime(time)));
    }

    [Fact]
    public void Over_a_month_the_stock_is_full_again_after_each_reset_and_only_then()
    {
        // 22:00 in the player's zone; the daily reset is at 05:00 there.
        Start(t => t.Shop(Item("Daily", ShopResetStockType.Daily), Item("Weekly", ShopResetStockType.Weekly), Item("Never", ShopResetStockType.None)),
            540, new(2026, 3, 2, 13, 0, 0, DateTimeKind.Utc));
        Dictionary<string, int> resets = new() { ["Daily"] = 0, ["Weekly"] = 0, ["Never"] = 0 };
        // The counters are attached before the first refresh, because that refresh already
        // performs a reset for the daily and weekly items.
        foreach (string id in resets.Keys) Shop.Get_DataShopItem(id)!.OnApplied_ResetStock += () => resets[id]++;

        Refresh();
        // A reset fills the stock to maxStock, 10, while the item without resets keeps the 2 it
        // started with.
        Assert.Equal((10, 10, 2), Stocks());
        // The clock runs for 28 days in hourly steps, from Monday 2 March 22:00 to Monday 30 March
        // 22:00 local time. The weekly item loses one piece each hour, so its 10 are gone well
        // before the next Monday and further removals leave it at 0.
        for (int hour = 0; hour < 28 * 24; hour++)
        {
            Wait(TimeSpan.FromHours(1));
            Refresh();
            Act(() => Shop.Get_DataShopItem("Weekly")!.Apply_Remove_Stock(1));
        }

        // The first refresh gives the 1. After it come 28 mornings at 05:00 and the four Mondays
        // 9, 16, 23 and 30 March.
        Assert.Equal((1 + 28, 1 + 4, 0), (resets["Daily"], resets["Weekly"], resets["Never"]));
        // The last weekly reset was 17 hours ago, long enough for hourly removals to empty the 10
        // pieces again.
        Assert.Equal((10, 0, 2), Stocks());
        (long, long, long) Stocks() => (StockOf("Daily"), StockOf("Weekly"), StockOf("Never"));
        long StockOf(string p_Id) => Shop.Get_DataShopItem(p_Id)!.remainStock;
    }

    [Fact]
    public void Missed_resets_count_as_one()
    {
        Start(t => t.Shop(Item("Daily", ShopResetStockType.Daily)));
        int resets = 0;
        Shop.Get_DataShopItem("Daily")!.OnApplied_ResetStock += () => resets++;
        Refresh();
        Wait(TimeSpan.FromDays(40));
        Refresh();
        Refresh();
        // One reset comes from the first refresh and one stands for all 40 missed days; the third
        // refresh finds nothing due.
        Assert.Equal(2, resets);
    }

    [Fact]
    public void A_restock_rule_charges_once_in_a_cycle_when_its_condition_holds()
    {
        Start(t =>
        {
            // The item starts with no stock and no reset of its own, so whatever it holds later
            // was put there by the rule.
            SubTableItem_ShopItem sold = Item("Sold", ShopResetStockType.None);
            sold.isEvent = true;
            sold.stock = 0;
            t.Shop(sold, Item("Other", ShopResetStockType.None))
                .Add(
                    "Bought",
                    new SubTableItem_RestrictionShopItem { id = "Bought", shopItemId = "Other", totalBuyCount = new() { isTrue = true, value = 1 } })
                .Add("Rule", new SubTableItem_ShopItemCharge
                {
                    id = "Rule", shopItemId = "Sold", restrictionId = "Bought", chargeStock = 3, useOverridePeriod = true, day = 1, hour = 12,
                    repeatDateTime = new() { repeatDateType = RepeatDateType.Weekly, dayOfWeek = 1, timeOfDay = 5 },
                });
        });
        DataShopItem item = Shop.Get_DataShopItem("Sold")!;
        Refresh();
        // Nobody has bought "Other" yet, so the rule's condition fails and the refresh adds
        // nothing.
        Assert.Equal(0, item.remainStock);

        Act(() => Shop.Get_DataShopItem("Other")!.Apply_Buy());
        DateTime charged = Now;
        Refresh();
        // A second refresh in the same weekly cycle must not charge again, or the stock would be 6
        // here instead of 3.
        Refresh();

        // The rule's period of 1 day and 12 hours replaces the item's own and runs from the
        // charge, which gives 36 hours. The last instant is still sellable.
        Assert.Equal((3, ShopPeriodType.Term, charged.AddHours(36)), (item.remainStock, item.PeriodType, item.EndUtcTime));
        Assert.Equal((true, false), (item.IsSellable(charged.AddHours(36)), item.IsSellable(charged.AddHours(37))));
        Assert.True(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_ShopPeriod));
        Wait(TimeSpan.FromDays(2));
        Refresh();
        Assert.False(Player.SubPlayerData_Noti.Get_NotiInfo_IsOn(NotiInfoId.MainMenu_ShopPeriod));
        // Seven days have now passed since the charge. Any seven days contain one Monday 05:00, so
        // a new cycle has begun: 3 more pieces are added to the 3 unsold ones and the sale opens
        // again.
        Wait(TimeSpan.FromDays(5));
        Refresh();
        Assert.Equal((6, true), (item.remainStock, item.IsSellable(Now)));
    }

    [Fact]
    public void An_item_can_ask_for_a_level_and_earlier_purchases()
    {
        Start(t =>
        {
            // The item needs level 3, two purchases in its group and one purchase of "First"; all
            // of these must hold together.
            SubTableItem_ShopItem item = Item("Item", ShopResetStockType.None);
            (item.playerLevel, item.shopItemRestrictionId) = (3, "After");
            t.Shop(item, Item("First", ShopResetStockType.None), Item("Second", ShopResetStockType.None))
                .Add("After", new SubTableItem_ShopItemRestriction
                {
                    id = "After", shopItemGroupId_List = ["Group"], shopItemGroupBuyCount_List = [2],
                    shopItemId_List = ["First"], shopItemBuyCount_List = [1],
                });
        });
        DataShopItem asked = Shop.Get_DataShopItem("Item")!;
        Player.level = 3;
        Buy("Second");
        Buy("Second");
        // Two purchases of "Second" satisfy the group count, but "First" has not been bought.
        Assert.False(asked.IsSellable(Now));
        Buy("First");
        Assert.True(asked.IsSellable(Now));
        // The level is checked on every question, so losing it closes the item again although the
        // purchases remain.
        Player.level = 2;
        Assert.False(asked.IsSellable(Now));
        Assert.Equal((3, 3), (Shop.Get_ShopItemGroup("Group")!.TotalBuyCount, Shop.totalBuyCount));
    }

    [Theory]
    [InlineData(0, 5)]
    [InlineData(2, 2)]
    public void Newer_tables_leave_a_stock_alone_unless_there_was_none(int p_Stock, int p_Expected)
    {
        // A row with stock 0 starts as unlimited. Turning it into a limited one with 5 gives the
        // player 5, whereas a player who already has 2 limited pieces keeps those 2.
        SubTableItem_ShopItem row = Item("Item", ShopResetStockType.None);
        (row.isLimitedStock, row.stock) = (p_Stock > 0, p_Stock);
        Start(t => t.Shop(row));
        (row.isLimitedStock, row.stock) = (true, 5);
        // The row was changed in place, and the player's table holds the same object, so this call
        // sees the new values.
        Shop.AddDataFromTable(Player.table);
        Assert.Equal(p_Expected, Shop.Get_DataShopItem("Item")!.remainStock);
    }

    [Fact]
    public void Purchases_are_forgotten_after_the_days_for_which_they_are_kept()
    {
        Start(t => t.Shop());
        // After 30 days "Edge" is exactly 30 days old and stays, while "Old" is one tick past the
        // limit and is dropped by the refresh.
        Shop.Apply_Add_DataPurchaseInfo(new() { shopItemId = "Old", purchaseUtcTime = Now.AddTicks(-1) });
        Shop.Apply_Add_DataPurchaseInfo(new() { shopItemId = "Edge", purchaseUtcTime = Now });
        Wait(TimeSpan.FromDays(30));
        Refresh();
        Assert.Equal(["Edge"], Shop.DataPurchaseInfo_List.Select(info => info.shopItemId));
    }

    private void Refresh() => Act(Shop.Apply_Refresh_All);

    private void Buy(string p_Id) => Act(() => Shop.Get_DataShopItem(p_Id)!.Apply_Buy());

    /// <summary>
    /// The starting stock of 2 differs from the maximum of 10, so a test can tell a reset item from
    /// an untouched one.
    /// </summary>
    private static SubTableItem_ShopItem Item(string p_Id, ShopResetStockType p_ResetType) => new()
    {
        shopItemId = p_Id, shopItemGroupId = "Group", isLimitedStock = true, stock = 2, maxStock = 10, resetStockType = p_ResetType,
        resetStockDayOfMonth = 28, resetStockDayOfWeek = 1, resetStockTimeOfDay = 5,
    };
}
