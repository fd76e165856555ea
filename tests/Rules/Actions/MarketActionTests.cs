/*
 * Tests the places where a player buys or wins things: the secret market, the artifact search and
 * the dragons that were found. Each test walks one offer through its states, from refused to
 * bought to no longer for sale, granting the currency at the point where its lack has been checked
 * or is no longer of interest. Counts are compared before and after, so a refused purchase that
 * still took its price would show.
 */
using ROzuredura.Tests.Rules.Actions.RandomPlay;

namespace ROzuredura.Tests.Rules.Actions;

public class MarketActionTests : PlayerTest
{
    [Fact]
    public void An_offer_of_the_secret_market_is_turned_over_before_it_is_bought_once()
    {
        Start(RichTables.Fill);
        // Takes an offer with a price, since a free one could never report a missing cost.
        long uid = Get<SubPlayerData_SecretMarket>().dataSecretMarketItem_Dic.Values.First(static offer => offer.SubTableItem.costAssetCount > 0).uid;
        // The order of the calls matters: an offer still hidden is refused as such before its
        // price is looked at, and once shown it fails for want of gold.
        Assert.Equal(ActionItem_SecretMarket_BuyItem.FailType.Hide, Buy().failType);
        ActionItem_SecretMarket_ShowItem.Run(Player, Now, uid);
        Assert.NotNull(Buy().notEnoughCost);
        Grant(AssetId.Asset_Gold, 1000);
        Assert.NotEmpty(Buy().addAssets);
        Assert.Equal(ActionItem_SecretMarket_BuyItem.FailType.Sold, Buy().failType);

        ActionItem_SecretMarket_BuyItem Buy() => ActionItem_SecretMarket_BuyItem.Run(Player, Now, uid);
    }

    [Fact]
    public void Artifacts_that_are_left_are_bought_together()
    {
        Start(RichTables.Fill);
        Grant(AssetId.Asset_Gold, 1000);
        var artifacts = Get<SubPlayerData_Artifact>();
        Assert.Equal(ActionResultType.Success, ActionItem_SearchArtifact_Purchase.Run(Player, Now, 0).actionResultType);
        Assert.Equal(ActionItem_SearchArtifact_Purchase.FailType.AlreadyPurchase, ActionItem_SearchArtifact_Purchase.Run(Player, Now, 0).failType);
        // Read after the first artifact was bought and before the rest are, so the price covers
        // only those that are left.
        long gold = CountOf(AssetId.Asset_Gold), price = Get<SubPlayerData_SearchArtifact>().Get_PurchaseAllPriceAsset()!.Count;
        Assert.Equal(ActionResultType.Success, ActionItem_SearchArtifact_PurchaseAll.Run(Player, Now).actionResultType);
        // The sum of 3 includes the artifact that was bought alone.
        Assert.Equal((gold - price, 3), (CountOf(AssetId.Asset_Gold), artifacts.dataArtifact_Dic.Values.Sum(static artifact => artifact.count)));
        Assert.Equal(
            ActionItem_SearchArtifact_PurchaseAll.FailType.AlreadyPurchaseAll,
            ActionItem_SearchArtifact_PurchaseAll.Run(Player, Now).failType);
        Assert.Equal(ActionItem_SearchArtifact_Search.FailType.NotEnoughTicket, ActionItem_SearchArtifact_Search.Run(Player, Now).failType);
    }

    [Fact]
    public void What_was_found_is_bought_or_tamed()
    {
        Start(RichTables.Fill);
        Grant(AssetId.Asset_DragonSearchTicket, 1);
        Grant(AssetId.Asset_Gem, 100);
        // The id star_1 is refused as an Error, while the id taken from the list of finds below is
        // accepted.
        Assert.Equal(ActionResultType.Error, ActionItem_Character_Catch.Run(Player, Now, "star_1").actionResultType);
        string found = Get<SubPlayerData_SearchDragon>().DataTaming_List[0].characterId;
        Assert.Equal(
            (ActionResultType.Success, 80),
            (ActionItem_Character_Catch.Run(Player, Now, found).actionResultType, CountOf(AssetId.Asset_Gem)));
        // Entry 0 was just bought for 20 of the 100 gems. It now counts as tamed, and trying to
        // tame it takes no more gems.
        Assert.Equal(
            (ActionItem_Character_Taming.FailType.AlreadyTamed, 80),
            (ActionItem_Character_Taming.Run(Player, Now, 0).failType, CountOf(AssetId.Asset_Gem)));

        // The condition does the work: it tries up to three times and stops at the first success.
        // Whether the dragon was tamed or the tries ran out, the next attempt has to fail.
        for (int i = 0; i < 3 && !ActionItem_Character_Taming.Run(Player, Now, 1).isTamed; i++) { }
        Assert.Equal(ActionResultType.Fail, ActionItem_Character_Taming.Run(Player, Now, 1).actionResultType);
        // The single search ticket pays for the first search, so the second one fails.
        Assert.Equal(
            [ActionResultType.Success, ActionResultType.Fail],
            Enumerable.Range(0, 2).Select(_ => ActionItem_Character_Search.Run(Player, Now).actionResultType));
        TakeErrors();
    }
}
