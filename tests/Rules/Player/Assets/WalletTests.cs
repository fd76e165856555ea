namespace ROzuredura.Tests.Rules.Player.Assets;

public class WalletTests
{
    [Fact]
    public void A_grant_tells_its_caller_and_the_action_what_changed()
    {
        using var game = new PlayerFixture(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 90)));
        List<AssetChangeInfo> changes = [];

        TestAction action = game.Act(() =>
        {
            game.Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 4, out _);
            game.Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 30, out changes);
            Assert.True(game.Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 5, out _));
        });

        Assert.Equal((94L, 6L, 100L), (Count(changes[0].prevAsset), Count(changes[0].addedAsset), Count(changes[0].currAsset)));
        AssetChangeData balance = action.assetChangeDataDic[AssetId.Asset_Gold];
        Assert.Equal((90, 5, 95), (balance.prevCount, balance.addedCount, balance.CurrCount));
        Assert.Equal((95, 10, 5), Totals(game, AssetId.Asset_Gold));
    }

    [Fact]
    public void Gems_spend_the_free_and_the_paid_ones_first()
    {
        using var game = new PlayerFixture();
        game.Grant(AssetId.Asset_GemFree, 3);
        game.Grant(AssetId.Asset_GemCash, 4);
        game.Grant(AssetId.Asset_Gem, 10);

        TestAction action = game.Act(() => Assert.True(game.Wallet.Apply_Consume_Asset(AssetId.Asset_Gem, 5, out _)));

        Assert.Equal(
            [(AssetId.Asset_Gem, 17, -5), (AssetId.Asset_GemCash, 4, -2), (AssetId.Asset_GemFree, 3, -3)],
            action.assetChangeDataDic.Values.Select(c => (c.assetId, c.prevCount, c.addedCount)).Order());
        Assert.Equal(10, game.Asset<AssetMoney>(AssetId.Asset_Gem).CountWithoutColony);
        game.Act(() => Assert.True(game.Wallet.Apply_Consume_Asset(AssetId.Asset_Gem, 12, out _)));
        Assert.Equal(0, game.Asset<AssetMoney>(AssetId.Asset_Gem).Count);
    }

    [Fact]
    public void A_refused_charge_changes_nothing()
    {
        using var game = new PlayerFixture();
        game.Grant(AssetId.Asset_Gold, 5);
        int events = 0;
        game.Asset<AssetMoney>(AssetId.Asset_Gold).OnApplied_CountChanged += () => events++;

        TestAction action = game.Act(() => Assert.False(game.Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 7, out _)));

        Assert.Empty(action.assetChangeDataDic);
        Assert.Equal((5, 0), (game.Asset<AssetMoney>(AssetId.Asset_Gold).Count, events));
    }

    [Fact]
    public void Without_an_action_nothing_can_be_granted_or_charged()
    {
        using var game = new PlayerFixture(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 90)));
        game.Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 1, out List<AssetChangeInfo> changes);
        Assert.Empty(changes);
        Assert.False(game.Wallet.Apply_Consume_Asset(AssetId.Asset_Gold, 1, out _));
        Assert.Equal(90, game.Asset<AssetMoney>(AssetId.Asset_Gold).Count);
    }

    [Fact]
    public void What_is_missing_is_told_in_the_asset_that_lacks()
    {
        using var game = new PlayerFixture();
        game.Grant(AssetId.Asset_Gold, 3);
        Asset[] price = [Value(game, AssetId.Asset_Gold, 2), Value(game, AssetId.Asset_Gold, 5), Value(game, AssetId.Asset_Gem, 1)];

        Assert.False(game.Wallet.IsEnough_Asset(price, out Asset? missing));
        Assert.Equal((AssetId.Asset_Gold, 2L), (missing!.assetId, Count(missing)));
        Assert.True(game.Wallet.IsEnough_Asset(AssetId.Asset_Gold));
        Assert.False(game.Wallet.IsEnough_Asset("Asset_Unknown"));
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(30, true)]
    public void An_amount_beyond_the_cap_is_found_before_it_is_lost(long p_Count, bool p_IsOver)
    {
        using var game = new PlayerFixture(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 80)));
        Assert.Equal(p_IsOver, game.Wallet.IsOverMaxCount([Value(game, AssetId.Asset_Gold, p_Count)], out var over));
        Assert.Equal(p_IsOver ? 1 : 0, over.Count);
    }

    [Fact]
    public void Every_mail_gets_a_number_of_its_own_and_leaves_the_index_when_it_is_gone()
    {
        using var game = new PlayerFixture();
        game.Wallet.uncountableAssetUidCounter = 41;
        AssetInboxItem first = null!, second = null!;
        game.Act(() =>
        {
            first = game.Get<SubPlayerData_Inbox>().Apply_Add_Inbox("", null, Value(game, AssetId.Asset_Gold, 1), 30);
            second = game.Get<SubPlayerData_Inbox>().Apply_Add_Inbox("", null, Value(game, AssetId.Asset_Gold, 2), 30);
        });
        Assert.Equal(("Inbox_Default_41", "Inbox_Default_42", 43), (first.Key, second.Key, game.Wallet.uncountableAssetUidCounter));

        game.Act(() => Assert.True(game.Wallet.Apply_Consume_Asset(first, out _)));

        Assert.Equal([second], game.Wallet.Get_AssetList<AssetInboxItem>());
        Assert.Null(game.Wallet.Get_Asset(first.Key));
    }

    [Fact]
    public void An_add_brings_a_count_above_its_cap_down_to_it()
    {
        using var game = new PlayerFixture(t => t.Add(TableFixture.Money(AssetId.Asset_Gold, 100, 120)));
        TestAction action = game.Act(() => game.Wallet.Apply_Add_Asset(AssetId.Asset_Gold, 5, out _));
        Assert.Equal(-20, action.assetChangeDataDic[AssetId.Asset_Gold].addedCount);
    }

    [Fact]
    public void Merging_folds_equal_ids_in_the_order_of_first_appearance()
    {
        using var game = new PlayerFixture();
        Asset[] rewards = [Value(game, AssetId.Asset_Gold, 100), Value(game, AssetId.Asset_Gem, 5), Value(game, AssetId.Asset_Gold, 50), Value(game, AssetId.Asset_DragonSoul, 0)];

        Assert.Equal([(AssetId.Asset_Gold, 150L), (AssetId.Asset_Gem, 5L)], rewards.Merge(true).Select(a => (a.assetId, Count(a))));
        Assert.Equal(3, rewards.Merge(false).Count());
        Assert.Equal(100, Count(rewards[0]));
    }

    private static AssetCountable Value(PlayerFixture p_Game, string p_AssetId, long p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, p_Game.Player)!;

    private static long Count(Asset? p_Asset) => ((AssetCountable)p_Asset!).Count;

    private static (long, long, long) Totals(PlayerFixture p_Game, string p_AssetId)
    {
        var asset = p_Game.Asset<AssetCountable>(p_AssetId);
        return (asset.Count, asset.TotalAddedCount, asset.TotalConsumedCount);
    }
}
