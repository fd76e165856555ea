/*
 * Checks the artifact search, which turns table rows into priced offers that can be bought one by
 * one or all together. Offers writes one row per tuple, and Start already runs the first search.
 * The first test then buys step by step and follows the price of the rest; the second gives a box
 * that holds no artifact and checks that the search stops.
 */
namespace ROzuredura.Tests.Rules.Modes.Search;

public class SearchArtifactTests : PlayerTest
{
    private SubPlayerData_SearchArtifact Search => Get<SubPlayerData_SearchArtifact>();

    [Fact]
    public void Buying_all_charges_the_lowered_price_of_what_is_left()
    {
        Start(t => Offers(t, ("Artifact", 15, false), ("Artifact", 100, true), ("Artifact", 20, false)));
        Assert.Equal((3, 1, true), (Search.SellItem_List.Count, Search.TotalSearchCount, Search.CanSearch()));
        Assert.Equal([15L, 100L, 20L], Search.SellItem_List.Select(item => item.Get_PriceAsset(false)!.Count));
        // With a discount of 0.3 the prices are 10.5, 70 and 14, and fractions are dropped, so 15
        // becomes 10.
        Assert.Equal([10L, 70L, 14L], Search.SellItem_List.Select(item => item.Get_PriceAsset(true)!.Count));
        // The offer at 100 is free when all are bought, so the sum has 10 and 14 but not its
        // lowered 70.
        Assert.Equal(10 + 14, Search.Get_PurchaseAllPriceAsset()!.Count);

        Assert.True(Search.Apply_ConfirmPurchase(2));
        // A second purchase of the same offer and an index behind the last one are both refused,
        // each with an error.
        Assert.False(Search.Apply_ConfirmPurchase(2));
        Assert.False(Search.Apply_ConfirmPurchase(3));
        Assert.Equal(2, TakeErrors().Length);
        Assert.Equal(10, Search.Get_PurchaseAllPriceAsset()!.Count);
        Assert.True(Search.Apply_ConfirmPurchase(0));
        // With just the free offer left the price is 0, but it still names the coin instead of
        // being null.
        Assert.Equal((AssetId.Asset_HonorCoin, 0), (Search.Get_PurchaseAllPriceAsset()!.assetId, Search.Get_PurchaseAllPriceAsset()!.Count));

        int bought = 0;
        Search.OnApplied_Purchase += _ => bought++;
        Assert.True(Search.Apply_ConfirmPurchaseAll());
        // Only the free offer was still open, so buying all raises a single purchase event; the
        // two bought before are not reported again.
        Assert.Equal((1, false), (bought, Search.IsExistEnablePurchaseSellItem()));
    }

    [Fact]
    public void A_box_without_exactly_one_artifact_ends_the_search()
    {
        Start(t => Offers(t, ("Artifact", 15, false), ("Gold", 1, false), ("Artifact", 20, false)));
        Assert.Equal(["유물 탐색 랜덤 박스로 뽑히는 Asset의 타입은 AssetArtifact 이어야 합니다. index : 1"], TakeErrors());
        // The first offer stays in the list, the gold at index 1 breaks the search off before the
        // third row, and the broken search is not counted.
        Assert.Equal((1, 0, false), (Search.SellItem_List.Count, Search.TotalSearchCount, Search.CanSearch()));
    }

    private static void Offers(TableFixture p_Tables, params (string Box, int Price, bool FreeOnAll)[] p_Offers)
    {
        // The artifact row is what makes Asset_Sword count as an artifact; the box named Gold pays
        // plain gold and so serves as the bad case.
        p_Tables.Config(ConfigId.SearchArtifactAllbuyDiscount, 0.3).Reward("Gold", (AssetId.Asset_Gold, 1)).Reward("Artifact", ("Asset_Sword", 1))
            .Add(new SubTableItem_AssetArtifact { assetId = "Asset_Sword", artifactId = "Sword" });
        // Position in the argument list becomes the row's key and index, so the tests can address
        // offers by their order there.
        for (int i = 0; i < p_Offers.Length; i++)
            p_Tables.Add(i, new SubTableItem_SearchArtifact
            {
                index = i, randomBoxId = p_Offers[i].Box, priceAssetId = AssetId.Asset_HonorCoin, priceAssetCount = p_Offers[i].Price,
                freeOnAllPurchase = p_Offers[i].FreeOnAll,
            });
    }
}
