/*
 * Checks how the goddess's clothes add up to stage and stat bonuses and what each level costs. The
 * constructor starts a player with two clothes built from the same numbers: Armor at level 0,
 * which is the one worn, and Robe at level 1. Tests then read totals from the wardrobe.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class GoddessClothTests : DragonTest
{
    private SubPlayerData_GoddessCloth Wardrobe => Get<SubPlayerData_GoddessCloth>();

    public GoddessClothTests() => Start(t => t
        .Pair("First", p_Multiple: new() { DamagePerSec = 0.5f })
        .Pair("Add", p_Multiple: new() { DamagePerSec = 0.25f })
        .Add("Armor", Cloth("Armor", p_FirstLevel: 0))
        .Add("Robe", Cloth("Robe", p_FirstLevel: 1)));

    [Fact]
    public void Every_cloth_held_counts_and_the_worn_one_counts_twice()
    {
        Assert.Equal("Armor", Wardrobe.dressedClothId);
        // Armor is worn but still at level 0, so it adds nothing. The 2 and the 0.5 come from Robe
        // alone.
        Assert.Equal(2, Wardrobe.TotalRushPassStage);
        Assert.Equal(0.5f, Wardrobe.TotalPairStat.multipleStat.DamagePerSec);

        Wardrobe.Get_DataCloth("Armor")!.level = 3;
        // The level was set directly, so the totals must be refreshed. Armor at level 3 gives 2 +
        // 2 × 1 = 4 for being held and 10 + 2 × 1 = 12 for being worn, on top of Robe's 2. The
        // stat bonus grows likewise to 2.5, which multiplies 110 by 3.5.
        Wardrobe.Refresh_Abilities();
        Assert.Equal(2 + 4 + 12, Wardrobe.TotalRushPassStage);
        Assert.Equal(0.5f + 1f + 1f, Wardrobe.TotalPairStat.multipleStat.DamagePerSec);
        Assert.Equal(110 * 3.5f, Stage("fire_1").Get_StatForMode().DamagePerSec);
    }

    /// <summary>
    /// Level 0 asks for the unlock price. After that gold is 100 + 10 × (level - 1), and each
    /// multiple of 5 adds jewels, 1 the first time and 2 more each time after: level 15 is the
    /// third, so 1 + 2 × 2 = 5.
    /// </summary>
    [Theory]
    [InlineData(0, "Asset_Gem 50")]
    [InlineData(1, "Asset_Gold 100")]
    [InlineData(4, "Asset_Gold 130")]
    [InlineData(5, "Asset_Gold 140, Asset_AncientJewel 1")]
    [InlineData(15, "Asset_Gold 240, Asset_AncientJewel 5")]
    public void Every_fifth_level_costs_extra(int p_Level, string p_Cost) =>
        Assert.Equal(
            p_Cost,
            string.Join(", ", Wardrobe.Get_DataCloth("Robe")!.Get_CostAsset_List(p_Level).Select(x => $"{x.assetId} {((AssetCountable)x).Count}")));

    private static SubTableItem_GoddessCloth Cloth(string p_Id, int p_FirstLevel) => new()
    {
        id = p_Id, firstLevel = p_FirstLevel, maxLevel = 20,
        holdFirstRushPassStage = 2, holdAddRushPassStage = 1, holdFirstPairStatId = "First", holdAddPairStatId = "Add",
        equipFirstRushPassStage = 10, equipAddRushPassStage = 1, equipFirstPairStatId = "First", equipAddPairStatId = "Add",
        unlockCostAssetId = AssetId.Asset_Gem, unlockCostAssetValue = 50,
        normalCostAssetId = AssetId.Asset_Gold, normalCostAssetFirstValue = 100, normalCostAssetAddValue = 10,
        specialCostInterval = 5, specialCostAssetId = AssetId.Asset_AncientJewel, specialCostAssetFirstValue = 1, specialCostAssetAddValue = 2,
    };
}
