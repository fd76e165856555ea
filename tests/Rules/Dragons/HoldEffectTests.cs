/*
 * Checks the bonuses that held dragon stages give to dragon lines, and the text describing them.
 * The constructor gives three stages a hold effect each: 10% on fire_1, 20% plus 1,500 for
 * Uncommon on fire_2, and 40% for Water on water_1. The first test holds and removes stages and
 * reads the resulting percentage per line.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class HoldEffectTests : DragonTest
{
    public HoldEffectTests() => Start(t =>
    {
        t.Text("Str_Stat_Damage", "Damage")
            .Text("Str_Word_Increase", "up")
            .Text("Str_Attribute_AllName", "All")
            .Text("Str_DragonType_Uncommon", "Rare");
        t.Text("Percent", "{0}%").Text("Amount", "{0:n0}");
        HoldEffect("fire_1", 10, 0, "");
        HoldEffect("fire_2", 20, 1500, "Uncommon");
        HoldEffect("water_1", 40, 0, "", AttributeId.Water);

        // The stage id doubles as the effect id, which links the character to its row.
        void HoldEffect(string p_StageId, int p_Value1, int p_Value2, string p_Type, string p_Attribute = "")
        {
            t.Character(p_StageId).holdEffectId = p_StageId;
            var row = new SubTableItem_HoldEffect { holdEffectId = p_StageId, strId_Value1UnitFormat = "Percent", strId_Value2UnitFormat = "Amount" };
            t.Add(p_StageId, TableFixture.Buff(row, StatType.Damage, p_Value1, p_Value2, p_Type, p_Attribute));
        }
    });

    [Fact]
    public void The_best_stage_of_every_line_raises_all_lines_that_match()
    {
        Hold("fire_1");
        Hold("water_1");
        // Fire has 10% from fire_1, and Water has that plus its own 40%.
        Assert.Equal((0.1f, 0.5f), (Bonus("Fire"), Bonus("Water")));
        Hold("fire_2");
        // Only the best stage of a line counts, so the 20% of fire_2 replaces the 10% instead of
        // adding to it: 0.2 and 0.6, not 0.3 and 0.7.
        Assert.Equal((0.2f, 0.6f), (Bonus("Fire"), Bonus("Water")));
        Act(() => Stage("fire_2").Apply_Remove_Count(1));
        Act(() => Stage("water_1").Apply_Remove_Count(1));
        // With fire_2 gone, the effect of fire_1 must come back into force, and the 40% disappears
        // along with water_1.
        Assert.Equal((0.1f, 0.1f), (Bonus("Fire"), Bonus("Water")));
        Assert.Equal(0.1f, Bonus(CharacterId.DragonCommon00));
    }

    [Theory]
    [InlineData("fire_1", "All Damage 10% up")]
    [InlineData("fire_2", "Rare All Damage 20% + 1,500 up")]
    [InlineData("water_1", "Water Damage 40% up")]
    public void It_says_what_it_does(string p_StageId, string p_Text) => Assert.Equal(p_Text, Stage(p_StageId).dataHoldEffect!.Get_StrDesc());

    private float Bonus(string p_LineId) => Line(p_LineId).holdEffectPairStat.multipleStat.DamagePerSec;
}
