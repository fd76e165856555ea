/*
 * Buys shop items with receipts and with gems, and checks the answer, the gem count and the stored
 * state. The tests go through Buy, which sends a purchase with Play, so the client also runs what
 * the server did for it.
 */
namespace ROzuredura.Tests.Server;

public sealed class PurchaseTests : ServerTest
{
    /// <summary>
    /// The first is bought with a receipt, the second is paid for in gems.
    /// </summary>
    private const string Gems = "shop_item_gem_1", Gold = "shop_item_gold_3";

    [Fact]
    public async Task A_receipt_of_the_store_counts_once()
    {
        ScriptedClient client = await Enter();
        string receipt = client.Do(() => new StoreReceipt($"qyx.android.{Gems}", "transaction 1").ToString());
        long gems = client.Player.CountOf(AssetId.Asset_Gem);

        PurchaseDozaResponse answer = await Buy(client, Gems, receipt);
        Assert.True(answer.success);
        // The answer names the asset as GemCash, while the player's count of Asset_Gem is what
        // rises by 100.
        Assert.Equal(AssetId.Asset_GemCash, Assert.Single(answer.serverActionItem_Shop_Buy!.sellAssets!).assetId);
        Assert.Equal(gems + 100, client.Player.CountOf(AssetId.Asset_Gem));
        await AssertSameState(client);

        // The store asks again: it has not heard that all went well.
        await RestartServer();
        // The repeated receipt is answered with success, even after a restart, but the count stays
        // at 100 above the start.
        Assert.True((await Buy(client, Gems, receipt)).success);
        Assert.Equal(gems + 100, client.Player.CountOf(AssetId.Asset_Gem));
        await AssertSameState(client);

        string another = client.Do(() => new StoreReceipt($"qyx.android.{Gems}", "transaction 2").ToString());
        // A new transaction does not help while the item may not be bought again; the same receipt
        // passes after seven days and a refresh of the shop.
        Assert.False((await Buy(client, Gems, another)).success);
        Now += TimeSpan.FromDays(7);
        client.Do(() => ActionItem_Shop_RefreshAll.Run(client.PlayerData, client.UtcNow));
        Assert.True((await Buy(client, Gems, another)).success);

        ScriptedClient other = await Enter(888);
        // A receipt that one player has used is an error for another, not a repeated success.
        Assert.Equal(PurchaseFailResultType.Fail_Server_ReceiptError, (await Buy(other, Gems, receipt)).purchaseFailResultType);
    }

    [Theory]
    [InlineData("")]
    [InlineData("qyx.android.shop_item_gem_1|2|0000")]
    [InlineData("free gems, please")]
    public async Task Other_receipts_buy_nothing(string receipt)
    {
        ScriptedClient client = await Enter();
        PurchaseDozaResponse answer = await Buy(client, Gems, receipt);
        Assert.Equal((false, PurchaseFailResultType.Fail_Server_ReceiptError), (answer.success, answer.purchaseFailResultType));
        // A refused receipt must leave no trace in the stored state either.
        await AssertSameState(client);
    }

    [Fact]
    public async Task What_costs_gems_takes_gems()
    {
        ScriptedClient client = await Enter();
        long gems = client.Player.CountOf(AssetId.Asset_Gem);
        Assert.True((await Buy(client, Gold)).success);
        Assert.True((await Buy(client, Gold)).success);
        // Two purchases take 300 gems together; the third is refused for the product, not for a
        // receipt.
        Assert.Equal(gems - 300, client.Player.CountOf(AssetId.Asset_Gem));
        Assert.Equal(PurchaseFailResultType.Fail_Server_ProductError, (await Buy(client, Gold)).purchaseFailResultType);
        await AssertSameState(client);
    }

    /// <summary>
    /// Without a receipt the product id stays empty; with one it is the item behind the store's
    /// prefix, such as qyx.android.shop_item_gem_1.
    /// </summary>
    private static Task<PurchaseDozaResponse> Buy(ScriptedClient client, string item, string receipt = "") =>
        client.Play<PurchaseDozaRequest, PurchaseDozaResponse>(
            "PurchaseDoza", new() { definitionId = item, productId = receipt == "" ? "" : $"qyx.android.{item}", bypassInfo = receipt });
}
