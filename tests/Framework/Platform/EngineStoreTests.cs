/*
 * Drives JOrbelIAP_Old directly, first with a purchase that cannot be written to disk and then
 * with a check that lacks a receipt. Both tests collect the callback's answer in _heard and
 * compare it with one expected failure. The constructor starts the game and enters it first, as
 * both calls run in a live session.
 */
using ROzuredura.Tests.Framework.Connection;

namespace ROzuredura.Tests.Framework.Platform;

/// <summary>The device's own store, past the platform.</summary>
public sealed class EngineStoreTests : OnlineTest
{
    private const string Item = "shop_item_gem_1";

    private readonly List<string> _heard = [];

    public EngineStoreTests()
    {
        Online.StartGame();
        Online.Enter();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Developers_see_that_the_store_has_complained(bool isForDevelopers)
    {
        ROzureduraConfig.Instance.debugModeOnMobile = isForDevelopers;
        string blocked = Path.Combine(Online.DataFolder, "store.dat.new");
        // A folder standing at this path keeps a file of that name from being written, so the
        // purchase ends in ProductUnavailable.
        Directory.CreateDirectory(blocked);
        new JOrbelIAP_Old().Purchase($"qyx.android.{Item}", (receipt, failure) => _heard.Add(receipt ?? $"{failure}"));
        Directory.Delete(blocked);
        Game.TakeErrors();
        Assert.Equal(isForDevelopers, JPop.IsPopWindowShow);
        Assert.Equal([$"{PurchaseFailResultType.Fail_IAPSystem_ProductUnavailable}"], _heard);
    }

    [Fact]
    public void Without_a_receipt_the_server_is_not_asked()
    {
        new JOrbelIAP_Old().Verify(new(Item, $"qyx.android.{Item}", ""), verdict => _heard.Add($"{verdict.Failure}"));
        Assert.Equal([$"{PurchaseFailResultType.Fail_JOrbelIAP_NoReceipt}"], _heard);
        Assert.Single(Game.TakeErrors());
    }
}
