/*
 * Tests one dragon stage: its stat by level and step, its level and step prices, its copies and
 * its evolution. The tests build on the "Stat" row of the table fixture, with damage 100 + 10 per
 * stat level and a base price of 100 gold, and some change rows in the Start callback, before the
 * tables are linked. Prices are compared as text through the helper at the end.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class StageTests : DragonTest
{
    /// <summary>
    /// A level is worth 10 damage, so from 110 the first step adds 2 and the second brings the sum
    /// to 5. fire_2 starts 10 stat levels higher: 100 + 10 × 11 = 210.
    /// </summary>
    [Theory]
    [InlineData("fire_1", 1, 0, 110f)]
    [InlineData("fire_1", 1, 1, 112f)]
    [InlineData("fire_1", 1, 2, 115f)]
    [InlineData("fire_1", 20, 0, 300f)]
    [InlineData("fire_2", 1, 0, 210f)]
    public void The_steps_of_a_level_raise_the_stat_by_a_fifth_and_then_to_half_way(string p_Stage, int p_Level, int p_Step, float p_Damage)
    {
        Start();
        (Line("Fire").level, Line("Fire").expStep) = (p_Level, p_Step);
        Assert.Equal(p_Damage, Stage(p_Stage).Get_StatForMode().DamagePerSec);
    }

    [Fact]
    public void The_table_row_can_shift_the_stat_level()
    {
        Start(t => (t.Character("fire_1").addStatLevel, t.Character("fire_1").addStatLevelRatio) = (5, 0.25f));
        // The ratio's share is cut to a whole number: 15 × 0.25 = 3.75 counts as 3. At level 1 it
        // is 0, so the book stat below uses stat level 1 + 5 = 6.
        Assert.Equal(15 + 5 + 3, Stage("fire_1").Get_StatLevel(15));
        Assert.Equal(100 + 10 * 6, Stage("fire_1").Get_BookStat().DamagePerSec);
    }

    /// <summary>
    /// From level 1000 on the gold price is doubled, hence the jump from 59990 to 120200. A step
    /// costs a third of each asset, cut down: 260 / 3 gives 86 and 7 mana give 2.
    /// </summary>
    [Theory]
    [InlineData(15, "Asset_Gold 260", "Asset_Gold 86")]
    [InlineData(999, "Asset_Gold 59990", "Asset_Gold 19990")]
    [InlineData(1000, "Asset_Gold 120200, Asset_CondensedMana 7", "Asset_Gold 40060, Asset_CondensedMana 2")]
    [InlineData(1250, "Asset_Gold 181450, Asset_CondensedMana 11", "Asset_Gold 60480, Asset_CondensedMana 3")]
    public void Levels_cost_gold_and_from_1000_on_mana(int p_Level, string p_LevelCost, string p_StepCost)
    {
        Start();
        Assert.Equal(p_LevelCost, Text(Stage("fire_1").Get_LevelUpCostAsset_List(p_Level)));
        Assert.Equal(p_StepCost, Text(Stage("fire_1").Get_ExpStepUpCostAsset_List(p_Level)));
    }

    [Theory]
    [InlineData(2999, 999)]
    [InlineData(3000, 1000)]
    [InlineData(3005, 1000)]
    [InlineData(3031, 1010)]
    public void A_step_costs_a_third_and_large_prices_round_down_to_tens(int p_LevelCost, int p_StepCost)
    {
        // Replaces the fixture's row of the same id. Without addCost the level price is just the
        // base cost. A third of 3005 is 1001, which becomes 1000, while 999 is below 1000 and
        // stays exact.
        Start(t => t.Add("Stat", new SubTableItem_Stat { statId = "Stat", baseCost = p_LevelCost }));
        Assert.Equal($"Asset_Gold {p_StepCost}", Text(Stage("fire_1").Get_ExpStepUpCostAsset_List(1)));
    }

    [Fact]
    public void Several_levels_cost_their_sum()
    {
        Start();
        // The end level is excluded: levels 1, 2 and 3 cost 110 + 120 + 130. Equal ends give an
        // empty list.
        Assert.Equal("Asset_Gold 360", Text(Stage("fire_1").Get_LevelUpCostAsset_List(1, 4)));
        Assert.Empty(Stage("fire_1").Get_LevelUpCostAsset_List(4, 4));
    }

    [Fact]
    public void Copies_come_and_go_and_a_dragon_once_held_is_remembered()
    {
        Start();
        DataCharacter stage = Stage("fire_1");
        List<string> events = [];
        stage.OnApplied_FirstGet += id => events.Add($"First {id}");
        stage.OnApplied_CountChanged += () => events.Add("Changed");
        stage.OnApplied_CountAdded += n => events.Add($"Added {n}");
        stage.OnApplied_CountRemoved += n => events.Add($"Removed {n}");

        Hold("fire_1", 2);
        Act(() => stage.Apply_Add_Count(1, false));
        Assert.Equal(["First fire_1", "Changed", "Added 2", "Changed", "Added 1"], events);
        // The copy added with false raises count to 3 but leaves totalAddedCount at 2.
        Assert.Equal((3, 2L, Now), (stage.count, stage.totalAddedCount, stage.latestAddedTime));
        Assert.True(IsNotiOn("Character_New_fire_1"));
        // Three copies are enough for this notice, although the player has no gold yet.
        Assert.True(IsNotiOn("Character_EnoughCharForEvol_fire_1"));

        events.Clear();
        // Asking for more copies than are held removes none: the call returns false, logs one
        // error and raises no event.
        Act(() => Assert.False(stage.Apply_Remove_Count(4)));
        Assert.Single(TakeErrors());
        Assert.Empty(events);
        Act(() => Assert.True(stage.Apply_Remove_Count(3)));
        Assert.Equal(["Changed", "Removed 3"], events);
        Assert.True(stage.everHave);
        Assert.False(IsNotiOn("Character_EnoughCharForEvol_fire_1"));
    }

    [Fact]
    public void Evolution_needs_copies_and_assets()
    {
        Start();
        Assert.Equal(["fire_2", "fire_3", null], new[] { "fire_1", "fire_2", "fire_3" }.Select(id => Stage(id).Get_NextEvolution()?.characterId));
        Hold("fire_1", 3);
        // The three copies are there, but the 1000 gold is still missing.
        Assert.False(Stage("fire_1").IsPossibleEvolutionUp(Now));
        int changes = 0;
        Stage("fire_1").OnApplied_EvolUpCostAssetInPlayerCountChanged += () => changes++;
        Grant(AssetId.Asset_Gold, 1000);
        Assert.Equal(1, changes);
        Assert.True(Stage("fire_1").IsPossibleEvolutionUp(Now));

        Act(() => Assert.Equal("fire_2", Characters.Apply_EvolutionUp_Character("fire_1")!.characterId));
        Assert.True(Stage("fire_2").IsLastEvolInHaveCount());
        // fire_3 is the last stage of its line, so the call returns null and logs an error.
        Act(() => Assert.Null(Characters.Apply_EvolutionUp_Character("fire_3")));
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// Casts each asset to AssetCountable, so an asset of another kind throws here. An empty list
    /// gives an empty text.
    /// </summary>
    private static string Text(IEnumerable<Asset> p_Assets) => string.Join(", ", p_Assets.Select(x => $"{x.assetId} {((AssetCountable)x).Count}"));
}
