/*
 * Tests how far a rush through cleared stages goes and where a run starts after a comeback.
 * Start_Rush puts the farthest clear at stage 20 and sets the pass and bonus abilities; the bonus
 * row's range then decides what share of the bonus is drawn. Get_RushTargetStage only works out
 * the target, and Apply_RushFinish is what moves the draw on.
 */
namespace ROzuredura.Tests.Rules.Modes.Campaign;

public class CampaignRushTests : PlayerTest
{
    private const string World = "Campaign_Neutral";

    private SubPlayerData_Campaign Campaign => Get<SubPlayerData_Campaign>();

    /// <summary>
    /// Stage 20 is the farthest clear, so 21 is the limit: 5 + 3 + 2 gives 10, but 5 + 30 + 2 stops
    /// at 21. A start at 21, or no stages to pass, gives -1.
    /// </summary>
    [Theory]
    [InlineData(5, 3, 2, 10)]
    [InlineData(5, 30, 2, 21)]
    [InlineData(21, 3, 2, -1)]
    [InlineData(5, 0, 0, -1)]
    public void A_rush_gets_as_far_as_its_abilities_but_not_past_the_first_stage_never_cleared(int p_From, int p_Pass, int p_Bonus, int p_Target)
    {
        // A range from 1 to 1 takes the luck out, so the drawn bonus is exactly p_Bonus.
        Start_Rush(p_Pass, p_Bonus, 1, 1);
        Assert.Equal(p_Target, Campaign.Get_RushTargetStage(World, p_From, out int cleared, out int pass, out int bonus, out _));
        // Only the cleared count is cut by the limit; pass and bonus are told in full.
        Assert.Equal((p_Target < 0 ? 0 : p_Target - p_From, p_Pass, p_Bonus), (cleared, pass, bonus));
    }

    [Fact]
    public void The_bonus_is_drawn_anew_after_each_rush_and_not_before()
    {
        Start_Rush(1, 1000, 0, 1);
        List<int> bonuses = [];
        for (int i = 0; i < 20; i++)
        {
            Campaign.Get_RushTargetStage(World, 0, out _, out _, out int bonus, out _);
            Campaign.Get_RushTargetStage(World, 0, out _, out _, out int again, out _);
            Assert.Equal(bonus, again);
            Assert.InRange(bonus, 0, 1000);
            bonuses.Add(bonus);
            Campaign.Apply_RushFinish(World, 0);
        }
        // Twenty draws from 0 to 1000 may repeat by chance, so a few equal ones are allowed.
        Assert.True(bonuses.Distinct().Count() > 15);
    }

    [Fact]
    public void No_rush_through_a_world_never_cleared()
    {
        Start_Rush(5, 0, 0, 1);
        Assert.Equal(-1, Campaign.Get_RushTargetStage("Campaign_Fire", 0, out _, out _, out _, out _));
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// Half of stage 10 is 5, and the flat 2 makes it 7. Half of 300 would be 150, which is held
    /// down to 20.
    /// </summary>
    [Theory]
    [InlineData(10, 50, 0, 5)]
    [InlineData(10, 50, 2, 7)]
    [InlineData(300, 50, 0, 20)]
    public void After_a_comeback_a_run_starts_at_a_share_of_the_stage_left(int p_ComebackStage, int p_Percent, int p_Flat, int p_Start)
    {
        Start_Rush(0, 0, 0, 0);
        var ability = Get<SubPlayerData_Ability>();
        ability.Add_InitialLongFloatValue1(typeof(DataAbility_StartStageJump), SubPlayerData_Ability.NoCategory, p_Percent);
        ability.Add_InitialLongFloatValue2(typeof(DataAbility_StartStageJump), SubPlayerData_Ability.NoCategory, p_Flat);

        Campaign.Apply_NeedWorldSelect(true, p_ComebackStage, Now);
        // Ending the selection keeps the comeback stage and its time, which the assertions then
        // read.
        Campaign.Apply_NeedWorldSelect(false);

        Assert.Equal((p_Start, 0), (Campaign.Get_StartStageIndex(World), Campaign.Get_StartStageIndex("Campaign_Fire")));
        Assert.Equal(Now, Campaign.NeedWorldSelectTime);
    }

    private void Start_Rush(int p_Pass, int p_Bonus, int p_RangeMin, int p_RangeMax)
    {
        Start(t => t.Add("Bonus", new SubTableItem_RushBonusStage { id = "Bonus", weight = 1, rangeMin = p_RangeMin, rangeMax = p_RangeMax }));
        // Set by hand on the current world only, so "Campaign_Fire" stays never cleared for the
        // tests that need such a world.
        Campaign.Get_DataWorldSuccess()!.farthestSuccessStageIndex = 20;
        var ability = Get<SubPlayerData_Ability>();
        ability.Add_InitialLongFloatValue1(typeof(DataAbility_RushPassStage), SubPlayerData_Ability.NoCategory, p_Pass);
        ability.Add_InitialLongFloatValue1(typeof(DataAbility_RushPassStageBonus), SubPlayerData_Ability.NoCategory, p_Bonus);
    }
}
