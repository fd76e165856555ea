/*
 * Exercises the wallet's grants, charges, affordability checks and merging, and pins what each
 * reports back. A test first builds a player with Start, optionally replacing the gold row with
 * its own cap and starting count, and then makes its changes inside Act. Results are read from
 * three places: the live asset, the change list handed to the caller, and the assetChangeDataDic
 * of the action that Act returns. TakeErrors collects the errors that a refusal is expected to
 * leave.
 */
namespace ROzuredura.Tests.Rules.Player.Assets;

public class WalletTests : PlayerTest
{
    [Fact]
    public void A_grant_tells_its_caller_and_the_action_what_changed()
    {
        // Gold has a cap of 100 and starts at 90, so the second grant below runs into the cap.
        Start(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 90)));
        List<AssetChangeInfo> changes = [];

        TestAction action = Act(() =>
        {
            Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 4, out _);
            Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 30, out changes);
            Assert.True(Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 5, out _));
        });

        // The first grant gives 90 + 4 = 94. The second asks for 30 but only 6 fit below 100, and
        // the caller is told 6, not 30.
        Assert.Equal((94L, 6L, 100L), (Count(changes[0].prevAsset), Count(changes[0].addedAsset), Count(changes[0].currAsset)));
        AssetChangeData balance = action.assetChangeDataDic[AssetId.Asset_Gold];
        // The action keeps one entry per asset and folds all three steps into it: 4 + 6 - 5 = 5 on
        // top of the 90 it began with.
        Assert.Equal((90, 5, 95), (balance.prevCount, balance.addedCount, balance.CurrCount));
        // The added total is 4 + 6 = 10: the part of a grant cut off by the cap is not counted,
        // and neither is the starting 90.
        Assert.Equal((95, 10, 5), Totals(AssetId.Asset_Gold));
    }

    [Fact]
    public void Gems_spend_the_free_and_the_paid_ones_first()
    {
        Start();
        Grant(AssetId.Asset_GemFree, 3);
        Grant(AssetId.Asset_GemCash, 4);
        Grant(AssetId.Asset_Gem, 10);

        TestAction action = Act(() => Assert.True(Wallet.Apply_Consume_Asset(AssetId.Asset_Gem, 5, out _)));

        // The gem count is the sum of three stores, 10 + 3 + 4 = 17. A charge of 5 takes the 3
        // free ones and then 2 paid ones, and the action lists the sum as well as both parts.
        // Sorting keeps the check independent of dictionary order.
        Assert.Equal(
            [(AssetId.Asset_Gem, 17, -5), (AssetId.Asset_GemCash, 4, -2), (AssetId.Asset_GemFree, 3, -3)],
            action.assetChangeDataDic.Values.Select(c => (c.assetId, c.prevCount, c.addedCount)).Order());
        // CountWithoutColony leaves out the free and paid stores, so it shows that the 10 plain
        // gems were not touched.
        Assert.Equal(10, Owned<AssetMoney>(AssetId.Asset_Gem).CountWithoutColony);
        // 12 is all that remains: 2 paid and 10 plain gems.
        Act(() => Assert.True(Wallet.Apply_Consume_Asset(AssetId.Asset_Gem, 12, out _)));
        Assert.Equal(0, CountOf(AssetId.Asset_Gem));
    }

    [Fact]
    public void A_refused_charge_changes_nothing()
    {
        Start();
        Grant(AssetId.Asset_Gold, 5);
        int events = 0;
        // Subscribed after the grant, so only the charge could raise the counter.
        Owned<AssetMoney>(AssetId.Asset_Gold).OnApplied_CountChanged += () => events++;

        TestAction action = Act(() => Assert.False(Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 7, out _)));

        Assert.Single(TakeErrors());
        Assert.Empty(action.assetChangeDataDic);
        Assert.Equal((5, 0), (CountOf(AssetId.Asset_Gold), events));
    }

    [Fact]
    public void Without_an_action_nothing_can_be_granted_or_charged()
    {
        Start(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 90)));
        // Called outside Act on purpose: with no running action the grant returns an empty list
        // and the charge returns false, each leaving one error.
        Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 1, out List<AssetChangeInfo> changes);
        Assert.Empty(changes);
        Assert.False(Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 1, out _));
        Assert.Equal(90, CountOf(AssetId.Asset_Gold));
        Assert.Equal(2, TakeErrors().Length);
    }

    [Fact]
    public void What_is_missing_is_told_in_the_asset_that_lacks()
    {
        Start();
        Grant(AssetId.Asset_Gold, 3);
        Asset[] price = [Value(AssetId.Asset_Gold, 2), Value(AssetId.Asset_Gold, 5), Value(AssetId.Asset_Gem, 1)];

        Assert.False(Wallet.IsEnough_Asset(price, out Asset? missing));
        // The missing 2 is 5 - 3. The entry of 2 is covered by the 3 owned, and the entry of 5 is
        // measured against the same 3. Gold is named because it is the first entry that lacks.
        Assert.Equal((AssetId.Asset_Gold, 2L), (missing!.assetId, Count(missing)));
        Assert.True(Wallet.IsEnough_Asset(AssetId.Asset_Gold));
        Assert.False(Wallet.IsEnough_Asset("Asset_Unknown"));
        Assert.Single(TakeErrors());
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(30, true)]
    public void An_amount_beyond_the_cap_is_found_before_it_is_lost(long p_Count, bool p_IsOver)
    {
        Start(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 80)));
        // 80 + 20 lands exactly on the cap of 100 and is not over, while 80 + 30 = 110 is. The
        // call only looks ahead and grants nothing.
        Assert.Equal(p_IsOver, Wallet.IsOverMaxCount([Value(AssetId.Asset_Gold, p_Count)], out var over));
        Assert.Equal(p_IsOver ? 1 : 0, over.Count);
    }

    [Fact]
    public void Every_mail_gets_a_number_of_its_own_and_leaves_the_index_when_it_is_gone()
    {
        Start();
        // A mail takes the current counter value as its suffix and then moves it on: 41 and 42 are
        // used, and 43 is left for the next.
        Wallet.uncountableAssetUidCounter = 41;
        AssetInboxItem first = null!, second = null!;
        Act(() =>
        {
            first = Get<SubPlayerData_Inbox>().Apply_Add_Inbox("", null, Value(AssetId.Asset_Gold, 1), 30);
            second = Get<SubPlayerData_Inbox>().Apply_Add_Inbox("", null, Value(AssetId.Asset_Gold, 2), 30);
        });
        Assert.Equal(("Inbox_Default_41", "Inbox_Default_42", 43), (first.Key, second.Key, Wallet.uncountableAssetUidCounter));

        // A mail is an asset too, so consuming it through the wallet must remove it from both the
        // typed list and the lookup by key.
        Act(() => Assert.True(Wallet.Apply_Consume_Asset(first, out _)));

        Assert.Equal([second], Wallet.Get_AssetList<AssetInboxItem>());
        Assert.Null(Wallet.Get_Asset(first.Key));
    }

    [Fact]
    public void An_add_brings_a_count_above_its_cap_down_to_it()
    {
        // The starting count of 120 already lies above the cap of 100.
        Start(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 120)));
        TestAction action = Act(() => Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 5, out _));
        // The add of 5 is lost and the count is cut to 100, so a grant can report a negative
        // change: 100 - 120 = -20.
        Assert.Equal(-20, action.assetChangeDataDic[AssetId.Asset_Gold].addedCount);
    }

    [Fact]
    public void Merging_folds_equal_ids_in_the_order_of_first_appearance()
    {
        Start();
        Asset[] rewards =
        [
            Value(AssetId.Asset_Gold, 100), Value(AssetId.Asset_Gem, 5), Value(AssetId.Asset_Gold, 50),
            Value(AssetId.Asset_DragonSoul, 0),
        ];

        // Gold becomes 100 + 50 = 150 and keeps its first place. Passing true drops the entry with
        // count 0, and passing false keeps it, which makes three.
        Assert.Equal([(AssetId.Asset_Gold, 150L), (AssetId.Asset_Gem, 5L)], rewards.Merge(true).Select(a => (a.assetId, Count(a))));
        Assert.Equal(3, rewards.Merge(false).Count());
        // Still 100, so the sum is built in another object and the caller's rewards are left as
        // they were.
        Assert.Equal(100, Count(rewards[0]));
    }

    /// <summary>
    /// Throws on null or on an asset that is not countable, which fails the test at the spot.
    /// </summary>
    private static long Count(Asset? p_Asset) => ((AssetCountable)p_Asset!).Count;

    private (long, long, long) Totals(string p_AssetId)
    {
        var asset = Owned<AssetCountable>(p_AssetId);
        return (asset.Count, asset.TotalAddedCount, asset.TotalConsumedCount);
    }
}
