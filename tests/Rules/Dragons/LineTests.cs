/*
 * Exercises one dragon line: experience steps, servant slots, the power a servant lends, awakening
 * skills and refunds. Most tests use the Fire line with stages fire_1 to fire_3, and Water as its
 * servant. Some fields, such as levels, are set directly to prepare a state, while the operations
 * under test run inside Act.
 */
namespace ROzuredura.Tests.Rules.Dragons;

public class LineTests : DragonTest
{
    /// <summary>
    /// Three steps make one level and the rest is kept: level 3 with 1 step plus 6 makes 7 steps,
    /// so two levels and 1 step over. At the maximum the surplus is dropped and the event reports
    /// only the steps used, 1 of 5 from level 9. Adding 0 still reports "Steps 0".
    /// </summary>
    [Theory]
    [InlineData(5, 2, 1, 6, 0, "Steps 1, Levels 1")]
    [InlineData(5, 0, 1, 5, 1, "Steps 1")]
    [InlineData(3, 1, 6, 5, 1, "Steps 6, Levels 2")]
    [InlineData(9, 2, 5, 10, 0, "Steps 1, Levels 1, Max")]
    [InlineData(10, 0, 5, 10, 0, "")]
    [InlineData(4, 1, 0, 4, 1, "Steps 0")]
    public void Three_steps_make_a_level(int p_Level, int p_Step, int p_Add, int p_NewLevel, int p_NewStep, string p_Events)
    {
        Start(t => t.Add("Fire", new SubTableItem_EvolutionSet { evolutionSetId = "Fire", maxLevel = 10 }));
        DataEvolutionSet line = Line("Fire");
        (line.level, line.expStep) = (p_Level, p_Step);
        List<string> events = [];
        line.OnApplied_ExpStepChanged += n => events.Add($"Steps {n}");
        line.OnApplied_LevelChanged += n => events.Add($"Levels {n}");
        line.OnApplied_MaxLevel += () => events.Add("Max");

        Act(() => line.Apply_ExpStepUp(p_Add));
        Assert.Equal((p_NewLevel, p_NewStep, p_NewLevel - p_Level), (line.level, line.expStep, (int)line.totalLevelUpCount));
        Assert.Equal(p_Events, string.Join(", ", events));
    }

    [Fact]
    public void Servant_slots_open_with_the_best_stage_and_stay_open()
    {
        Start();
        Hold("fire_1");
        // The second number is the star needed for the next slot, and 0 means that no slot is left
        // to open.
        Assert.Equal((0, 2), (Line("Fire").OpenedServantSlotCount, Line("Fire").Get_NeedStarForNextServantSlot()));
        Hold("fire_3");
        Assert.Equal((2, 0), (Line("Fire").OpenedServantSlotCount, Line("Fire").Get_NeedStarForNextServantSlot()));
        // Losing the stage that opened the slots must not close them again.
        Act(() => Stage("fire_3").Apply_Remove_Count(1));
        Assert.Equal(2, Line("Fire").OpenedServantSlotCount);
    }

    [Fact]
    public void A_closed_slot_that_changes_sides_asks_for_the_same_star()
    {
        Start();
        Hold("fire_2");
        // Read before the swap, from the slot that fire_2 leaves closed. After the swap the left
        // slot must be closed and show this same star.
        string star = Line("Fire").dataServantSlot_Array[1].NeedStarSpriteName;
        Act(() => Line("Fire").Apply_Swap_ServantSlot());
        Assert.Equal((false, star), (Line("Fire").LeftDataServantSlot.isOpen, Line("Fire").LeftDataServantSlot.NeedStarSpriteName));
    }

    [Fact]
    public void A_servant_lends_its_power_to_the_master()
    {
        Start();
        Hold("fire_2");
        Hold("water_1");
        // 110 damage; 1100 hit points behind 55 defense against level 10 feel like 1705, and half of them count.
        Assert.Equal(962.5f, Line("Water").Get_BestPowerAmount());
        DataServantSlot slot = Line("Fire").LeftDataServantSlot;
        int heard = 0;
        Stage("fire_2").OnTotalStatChangedEvent += () => heard++;
        // The bond has two ends and both must be set: the slot learns its servant and the servant
        // line its master.
        Act(() =>
        {
            slot.Apply_Bind(Line("Water"));
            Line("Water").Apply_Set_Master(Line("Fire"));
        });
        Assert.NotEqual(0, heard);
        // The servant lends a tenth of its power, 962.5, so 96.25 is added to the master's own
        // 210.
        Assert.Equal(210 + 96.25f, Stage("fire_2").Get_StatForMode().DamagePerSec);
        Assert.Equal((58f, 1100f), (slot.Get_StatForServant().DamagePerSec, slot.Get_StatForServant().MaxHp));

        // Slot level 1 multiplies the lent power by 1.5, and the next read of the stat already
        // counts it. Asking for level 9 gives the same 1.5.
        slot.level = 1;
        Assert.Equal(210 + 96.25f * 1.5f, Stage("fire_2").Get_StatForMode().DamagePerSec);
        Assert.Equal(1.5f, slot.Get_Multiply(9));
        Assert.Equal((AttributeId.ToAssetId(AttributeId.Fire), 20L), (slot.Get_LevelUpCostAsset()!.assetId, slot.Get_LevelUpCostAsset()!.Count));
        // The next level costs 20 and the first two together 30, so the first cost 10. For level 5
        // there is no total, only null.
        Assert.Equal(30, slot.Get_LevelUpCostAssetFromZero(2)!.Count);
        Assert.Null(slot.Get_LevelUpCostAssetFromZero(5));

        heard = 0;
        // A step gained by the servant must notify the master's stage, as its stat depends on the
        // servant. How often it fires is left open.
        Act(() => Line("Water").Apply_ExpStepUp(1));
        Assert.NotEqual(0, heard);
        Act(() => Line("Fire").Apply_Clear_Servant(Line("Water")));
        Assert.Equal(210f, Stage("fire_2").Get_StatForMode().DamagePerSec);
    }

    [Fact]
    public void Awakening_adds_the_skills_chosen()
    {
        Start();
        DataEvolutionSet line = Line("Fire");
        // The choices alone change nothing: damage stays at 110 until awakeningLevel is 1. Then
        // the first choice adds a quarter, and the 7 in the second entry adds nothing yet.
        line.awakeningSKillIndexList[0] = 0;
        line.awakeningSKillIndexList[1] = 7;
        Assert.Equal(110f, Stage("fire_1").Get_StatForMode().DamagePerSec);
        line.awakeningLevel = 1;
        Assert.Equal(110 * 1.25f, Stage("fire_1").Get_StatForMode().DamagePerSec);
        Assert.True(line.IsAwakeningSkillAllSelected);
    }

    [Fact]
    public void A_refund_counts_back_to_the_first_stage()
    {
        Start(t => t.Skill("fire_1", Skill("claw", 10)));
        DataEvolutionSet line = Line("Fire");
        Hold("fire_1", 9);
        Hold("fire_2", 2);
        Hold("fire_3");
        line.awakeningLevel = 2;
        Act(() => Stage("fire_1").dataSkill_List[0].Apply_Level_Up(3));

        // Counted in first-stage dragons, one fire_2 stands for 3 and one fire_3 for 12.
        Assert.Equal([1, 3, 12], new[] { 0, 1, 2 }.Select(line.Get_EvolutionUnitCharCount));
        // Two fire_2 and one fire_3 give 18. The 9 copies of fire_1 are left out, being at the
        // first stage already.
        Assert.Equal(2 * 3 + 12, line.Get_RefundableUnitCharCount());
        Assert.Equal(3 * (1 + 2), line.Get_RefundableUnitCharCountByAwakening());
        // Each fire_2 gives back 1000. The fire_3 gives back 5000 for itself and 1000 for each of
        // the 4 fire_2 it stands for, 11000 in all.
        Assert.Equal(2 * 1000 + (4 * 1000 + 5000), Gold(line.Get_RefundableEvolutionAssets()));
        Assert.Equal(3 * 1000, Gold(line.Get_RefundableAwakeningLevelUpCost()));
        // The three skill levels cost 5, 7 and 9, so 21 stones went in, but only 16 come back.
        Assert.Equal(5 + 7 + 9, line.Get_TotalInvestedEnhanceStone().Count);
        Assert.Equal(16, line.Get_RefundableEnhanceAsset().Count);
    }

    /// <summary>
    /// Fails unless the refund is a single asset of the AssetMoney kind, so the amounts must
    /// already be merged into one.
    /// </summary>
    private static long Gold(List<Asset> p_Assets) => ((AssetMoney)Assert.Single(p_Assets)).Count;
}
