/*
 * Follows one artifact, Ring, through gaining copies, levelling, spending copies and passing its
 * bonus to dragon lines. The constructor starts a player with Ring and its cost rows, and since
 * xUnit builds a new instance for each test, every test begins without copies. Changes go through
 * Act, and the red dot and bonuses are read afterwards.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class ArtifactTests : DragonTest
{
    private DataArtifact Ring => Get<SubPlayerData_Artifact>().Get_DataArtifact("Ring")!;

    /// <summary>
    /// Going up from level 1 takes 4 copies and gold. The only cost row is for level 1, which
    /// leaves level 2 to the fallback checked below.
    /// </summary>
    public ArtifactTests() => Start(t => t
        .Artifact("Ring", 2, r => TableFixture.Buff(r, StatType.Damage, 10, p_Type: "Uncommon", p_MaxLevel: 3))
        .Add(
            1,
            new SubTableItem_ArtifactCost { level = 1, costCount = 4, costAssetId = AssetId.Asset_Gold, costAssetCountArray = [100, 200, 300, 400, 500, 600] })
        .Add(2, new SubTableItem_ArtifactPrice { starCount = 2, extractionAssetId = AssetId.Asset_AncientJewel, extractionAssetCount = 5 }));

    [Fact]
    public void The_first_copies_unlock_the_artifact_and_still_count()
    {
        Act(() => Assert.False(Ring.Apply_Add(0)));
        Assert.False(Ring.Has);
        Act(() => Ring.Apply_Add(3));
        // Unlocking uses up no copy, so all 3 remain counted at level 1. The price is 200, the
        // second entry of the cost array, for an artifact set up with 2 stars. Three copies are
        // short of the 4 needed, so the dot stays off.
        Assert.Equal((1, 3), (Ring.Level, Ring.count));
        Assert.Equal(200, ((AssetCountable)Ring.Get_LevelUpCostAsset()!).Count);
        Assert.False(IsNotiOn("EnableUpgrade_Ring"));
    }

    [Fact]
    public void The_red_dot_follows_the_copies_up_to_the_highest_level()
    {
        Act(() => Ring.Apply_Add(5));
        Assert.True(IsNotiOn("EnableUpgrade_Ring"));
        // Removing 4 of 5 leaves one copy, too few for level 1. At level 2, which has no cost row,
        // one copy and no asset are enough, so the dot returns. At level 3, the maximum, it goes
        // out for good.
        Act(() => Ring.Apply_Remove(4));
        Assert.False(IsNotiOn("EnableUpgrade_Ring"));

        Act(() => Ring.Apply_Level_Up(1));
        Assert.Equal((1, (Asset?)null), (Ring.Get_LevelUpCostCount(), Ring.Get_LevelUpCostAsset()));
        Assert.True(IsNotiOn("EnableUpgrade_Ring"));
        Act(() => Ring.Apply_Level_Up(1));
        Assert.True(Ring.IsMaxLevel);
        Assert.False(IsNotiOn("EnableUpgrade_Ring"));
    }

    [Fact]
    public void Only_held_copies_can_be_spent()
    {
        Act(() => Ring.Apply_Add(4));
        // Four copies at 5 jewels each.
        Assert.Equal(20, Ring.Get_TotalExtractionAsset()!.Count);
        // A removal larger than the stock is refused whole and logs one error. The 4 copies are
        // still there for the next call, and spending them all keeps the level at 1.
        Act(() => Assert.False(Ring.Apply_Remove(5)));
        Assert.Single(TakeErrors());
        Act(() => Assert.True(Ring.Apply_Remove(4)));
        Assert.Equal((1, 0), (Ring.Level, Ring.count));
    }

    [Fact]
    public void Its_bonus_reaches_the_lines_that_match()
    {
        Act(() => Ring.Apply_Add(1));
        Assert.Equal(0.1f, Line("Fire").artifactPairStat.multipleStat.DamagePerSec);
        Assert.Equal(0f, Line(CharacterId.DragonCommon00).artifactPairStat.multipleStat.DamagePerSec);
        Assert.Equal(Characters.Get_ArtifactPairStat(Line("Fire")).multipleStat.statArray, Line("Fire").artifactPairStat.multipleStat.statArray);
    }
}
