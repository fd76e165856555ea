/*
 * Checks buying, paying with real money and refunds against the shop rows of RichTables. Buy is
 * what the client may do with assets it owns, while Pay is the server granting a purchase that the
 * store reports under a transaction id. Refund names only the item, not the transaction. The
 * expected numbers come straight from the rows "Gold" and "CashGem", so changing those rows
 * changes these tests.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Rules.Actions;

public class ShopActionTests : PlayerTest
{
    private SubPlayerData_Shop Shop => Get<SubPlayerData_Shop>();

    [Fact]
    public void Things_are_sold_while_there_is_stock_and_money()
    {
        Start(RichTables.Fill);
        Assert.Equal(ServerActionItem_Shop_Buy.FailType.NotEnoughCost, Buy("Gold").failType);
        Grant(AssetId.Asset_Gem, 100);
        for (int i = 0; i < 3; i++) Assert.Equal(ActionResultType.Success, Buy("Gold").actionResultType);
        Assert.Equal(ServerActionItem_Shop_Buy.FailType.Stockless, Buy("Gold").failType);
        // Three purchases at 7 gems leave 100 - 21 = 79, and each brings 100 gold. With 79 gems
        // left, the fourth attempt can only have failed for lack of stock.
        Assert.Equal((79, 300), (CountOf(AssetId.Asset_Gem), CountOf(AssetId.Asset_Gold)));
    }

    [Fact]
    public void What_costs_real_money_is_never_sold_by_the_client()
    {
        Start(RichTables.Fill);
        Assert.Equal(ActionResultType.Fail, Buy("CashGem").actionResultType);
        Assert.Equal(0, CountOf(AssetId.Asset_GemCash));
    }

    [Fact]
    public void A_purchase_that_the_store_reports_twice_is_granted_once()
    {
        Start(RichTables.Fill);
        Assert.Equal(ActionResultType.Success, Pay("CashGem", "A").actionResultType);
        // The repeated report answers Success as well, but the transaction id "A" is already
        // known, so nothing is added. Only "B" brings the second 100.
        Assert.Equal(ActionResultType.Success, Pay("CashGem", "A").actionResultType);
        Assert.Equal((100, 1), (CountOf(AssetId.Asset_GemCash), Shop.DataPurchaseInfo_List.Count));
        Pay("CashGem", "B");
        Assert.Equal(200, CountOf(AssetId.Asset_GemCash));
    }

    [Fact]
    public void What_was_paid_is_granted_although_its_sale_is_over()
    {
        Start(RichTables.Fill);
        DataShopItem item = Shop.Get_DataShopItem("CashGem")!;
        (item.overridePeriod, item.overridePeriodType, item.overrideEndUtcTime) = (true, ShopPeriodType.Term, Now.AddDays(-1));
        // Shows first that the sale really is closed, so that the grant below is not just an
        // ordinary purchase.
        Assert.Equal(ServerActionItem_Shop_Buy.FailType.ExcludePeriod, ServerActionItem_Shop_Buy.Check_CanBuy(Player, Now, "CashGem"));
        Assert.Equal((ActionResultType.Success, 100), (Pay("CashGem", "A").actionResultType, CountOf(AssetId.Asset_GemCash)));
    }

    [Fact]
    public void A_refund_takes_back_all_or_nothing()
    {
        Start(RichTables.Fill);
        Pay("CashGem", "A");
        // One spent gem is enough to stop the refund, and the other 99 and the mail with the gold
        // stay untouched. Granting one gem back makes the same refund succeed, and it takes the
        // mail as well.
        Act(() => Wallet.Apply_Consume_Asset(AssetId.Asset_GemCash, 1, out _));
        Assert.Equal(ServerActionItem_Shop_Refund.FailType.NotEnoughAsset, Refund().failType);
        Assert.Equal((99, 1), (CountOf(AssetId.Asset_GemCash), Wallet.Get_AssetList<AssetInboxItem>().Count));

        Grant(AssetId.Asset_GemCash, 1);
        Assert.Equal(ActionResultType.Success, Refund().actionResultType);
        Assert.Equal((0, 0), (CountOf(AssetId.Asset_GemCash), Wallet.Get_AssetList<AssetInboxItem>().Count));
        Assert.Equal(ServerActionItem_Shop_Refund.FailType.AlreadyRefund, Refund().failType);

        Pay("CashGem", "B");
        ActionItem_Asset_InboxReceive.Run(Player, Now, Wallet.Get_AssetList<AssetInboxItem>()[0].Key);
        Assert.Equal(ServerActionItem_Shop_Refund.FailType.TakeInbox, Refund().failType);
        // Eight days is one more than the 7 set as WithdrawalOfSubscriptionDays. The mail is still
        // received at this point, so the answer also shows that the deadline is checked before the
        // inbox.
        Wait(TimeSpan.FromDays(8));
        Assert.Equal(ServerActionItem_Shop_Refund.FailType.ExpiredRefund, Refund().failType);
        TakeErrors();
    }

    private ActionItem_Shop_Buy Buy(string p_ShopItemId) => ActionItem_Shop_Buy.Run(Player, Now, p_ShopItemId, "");

    private ServerActionItem_Shop_Buy Pay(string p_ShopItemId, string p_TransactionId) =>
        ServerActionItem_Shop_Buy.Run(Player, Now, p_ShopItemId, p_TransactionId, false);

    private ServerActionItem_Shop_Refund Refund() => ServerActionItem_Shop_Refund.Run(Player, Now, "CashGem");
}
