/*
 * Tests how skill levels feed a dragon's stats, its team's power, the level-up notice and the
 * price. The constructor puts claw (10%) on fire_1, roar (20%, for the whole team) on fire_2 and
 * wave (50%) on water_1 before the player is created. Levels and teams then change inside Act, and
 * the tests read the results back from the stages and teams. With no skill levelled, fire_1 and
 * water_1 deal 110 damage and fire_2 deals 210.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class SkillTests : DragonTest
{
    public SkillTests() => Start(t => t
        .Skill("fire_1", Skill("claw", 10))
        .Skill("fire_2", Skill("roar", 20, p_IsTeamSkill: true))
        .Skill("water_1", Skill("wave", 50)));

    private DataSkill Claw => Stage("fire_1").Get_DataSkill(0);

    [Fact]
    public void A_skill_works_for_its_stage_and_the_later_ones()
    {
        Act(() => Claw.Apply_Level_Up(1));
        Act(() => Stage("fire_2").Get_DataSkill(0).Apply_Level_Up(1));
        // Percentages are added before they multiply: fire_2 gets 10% + 20% = 1.3, not 1.1 × 1.2 =
        // 1.32. The skill of fire_2 does not reach back to fire_1.
        Assert.Equal(
            [110 * 1.1f, 210 * 1.3f, 310 * 1.3f],
            new[] { "fire_1", "fire_2", "fire_3" }.Select(id => Stage(id).Get_StatForMode().DamagePerSec),
            Near);
        Assert.Equal([1, 2, 2], new[] { "fire_1", "fire_2", "fire_3" }.Select(id => Stage(id).Get_TotalSkillLevel()));
    }

    [Fact]
    public void A_team_skill_also_raises_the_other_members()
    {
        Act(() => Stage("fire_2").Get_DataSkill(0).Apply_Level_Up(1));
        Act(() => Team(TeamPresetId.Campaign).Apply_Set(["fire_2", "water_1"]));
        Assert.Equal([210 * 1.2f, 110 * 1.2f], new[] { "fire_2", "water_1" }.Select(id => Stage(id).Get_StatForMode().DamagePerSec), Near);
        // The WorldBoss team has no fire_2, so roar does not count there and water_1 keeps its
        // plain 110.
        Assert.Equal(110f, Stage("water_1").Get_Stat(TeamPresetId.WorldBoss).DamagePerSec);

        int heard = 0;
        Stage("water_1").OnTotalStatChangedEvent += () => heard++;
        Act(() => Stage("fire_2").Get_DataSkill(0).Apply_Level_Up(1));
        Assert.Equal(1, heard);
    }

    [Fact]
    public void A_team_is_as_strong_as_its_own_skills_make_it_whichever_team_is_looked_at()
    {
        Act(() => Stage("fire_2").Get_DataSkill(0).Apply_Level_Up(1));
        Act(() => Team(TeamPresetId.Campaign).Apply_Set(["fire_2", "water_1"]));
        float power = Team(TeamPresetId.Campaign).Get_TotalPowerAmount();
        Act(() => Team(TeamPresetId.WorldBoss).Apply_Set(["water_1"]));
        float alone = Team(TeamPresetId.WorldBoss).Get_TotalPowerAmount();

        // Only the window's selection changes here, so both powers must come out as before.
        Characters.CurrentDataTeamPresetIdFromWindow = TeamPresetId.WorldBoss;
        Assert.Equal((power, alone), (Team(TeamPresetId.Campaign).Get_TotalPowerAmount(), Team(TeamPresetId.WorldBoss).Get_TotalPowerAmount()));
        Assert.True(Stage("water_1").Get_Stat(TeamPresetId.Campaign).Get_PowerAmount(Player.table) > alone);
    }

    [Fact]
    public void It_can_level_up_while_a_stage_is_held_the_cap_allows_it_and_points_suffice()
    {
        List<string> events = [];
        Claw.OnApplied_EnableLevelUp += () => events.Add("On");
        Claw.OnApplied_DisableLevelUp += () => events.Add("Off");
        Act(() => Team(TeamPresetId.Campaign).Apply_Set(["fire_3"]));

        Grant(TableFixture.SkillPoint, 6);
        // Six points cover the first price of 5, but with no stage held nothing is announced.
        Assert.Empty(events);
        Hold("fire_3");
        Assert.True(IsNotiOn("Character_EnableUpgrade_fire_3"));
        // Leaves 4 points, one short of the price, which gives the first "Off".
        Act(() => Wallet.Apply_Consume_Asset(TableFixture.SkillPoint, 2, out _));
        Grant(TableFixture.SkillPoint, 100);
        Act(() => Stage("fire_3").Apply_Remove_Count(1));
        Assert.Equal(["On", "Off", "On", "Off"], events);
        Assert.False(IsNotiOn("Character_EnableUpgrade_fire_3"));

        Hold("fire_1");
        Assert.True(Claw.isEnableLevelUp);
        Act(() => Claw.Apply_Level_Up(1));
        // The cap follows the stages held now: fire_3 is gone, so fire_1 sets it to 1, and 99
        // spare points do not help.
        Assert.Equal((1, true, false), (Claw.LimitLevel, Claw.IsLimitLevel, Claw.isEnableLevelUp));
        Hold("fire_2");
        Assert.Equal((3, true), (Claw.LimitLevel, Claw.isEnableLevelUp));
    }

    [Fact]
    public void Its_price_is_paid_in_the_points_of_its_attribute()
    {
        Assert.Equal([5, 7, 9], new[] { 0, 1, 2 }.Select(i => Claw.Get_LevelUpCost(i)));
        Assert.Equal(21, Claw.Get_LevelUpCost(0, 3));
        Assert.Equal((TableFixture.SkillPoint, 5L), (Claw.Get_LevelUpCostAsset().assetId, Claw.Get_LevelUpCostAsset().Count));
    }

    private static bool Near(float p_A, float p_B) => Math.Abs(p_A - p_B) < 0.01f;
}
