/*
 * Checks the arithmetic of DamageManager with small tables of its own, so that the expected
 * numbers can be worked out by hand. The constructor fills the tables, then takes the shared
 * manager and gives it an attacker of level 10 and a damage of 100. Each test sets stats and
 * attributes on the manager, calls Calc_Damage and reads the result from its fields.
 */
using ROzuredura.Engine;
using ROzuredura.Tests.Rules;

namespace ROzuredura.Tests.Combat;

public sealed class DamageTests : GameTest
{
    private readonly DamageManager _manager;

    public DamageTests()
    {
        Game.LogIn(static tables =>
        {
            tables.Config(ConfigId.DefenseRatioLevelConstant, 5).Config(ConfigId.DefenseRatioBaseConstant, 100);
            // The position in an array stands for the attribute of the one who is hit: Neutral,
            // Fire, Water, Tree. Fire against Tree thus adds 0.2.
            foreach ((string id, double[] ratios) in new[] { (AttributeId.Neutral, new double[] { 0, 0, 0, 0 }), (AttributeId.Fire, [0, 0, -0.5, 0.2]), (AttributeId.Water, [0, 0.5, 0, 0]), (AttributeId.Tree, [0, -0.25, 0, 0]) })
                tables.Add(id, new SubTableItem_Attribute { attributeId = id, attributeAddDamage_Array = [.. ratios.Select(LongFloat.Create)] });
        });
        _manager = DamageManager.Instance;
        // One actor plays both parts, since the numbers that matter are set on the manager itself.
        var actor = new CompActor();
        _ = new Node("Actor") { actor };
        (_manager.attacker, _manager.behitter, _manager.attackerLevel, _manager.damage) = (actor, actor, 10, 100);
    }

    /// <summary>
    /// With level 10 the defense constant is 100 + 5 * 10 = 150, so a defense of 50 leaves 150 /
    /// 200 of 100, or 75. Fire against Tree with 0.1 reinforcement makes 75 * 1.3 = 97.5, and
    /// ignoring 0.1 of that gives 87.75. Ignoring more than the whole defense adds nothing, and
    /// damage does not fall below 1.
    /// </summary>
    [Theory]
    [InlineData(50, 0, 0.1f, 0.1f, AttributeId.Fire, AttributeId.Tree, 87.75f)]
    [InlineData(50, 0, 0, 0, AttributeId.Fire, AttributeId.Water, 37.5f)]
    [InlineData(50, 0, 0, 0, AttributeId.Tree, AttributeId.Fire, 56.25f)]
    [InlineData(50, 1.5f, 0, 0, AttributeId.Neutral, AttributeId.Neutral, 100)]
    [InlineData(0, 0, 0, 1.2f, AttributeId.Neutral, AttributeId.Neutral, 1)]
    public void Damage_is_taken_off_step_by_step(
        float p_Defense, float p_IgnoreDefense, float p_Reinforce, float p_IgnoreDamage, string p_Attacker,
        string p_Behitter, float p_Expected)
    {
        _manager.attackerStat = new() { IgnoreDefense = p_IgnoreDefense, ReinforceAttribute = p_Reinforce };
        // The 9 must have no effect, because reinforcement counts for the attacker alone.
        _manager.behitterStat = new() { Defense = p_Defense, IgnoreDamage = p_IgnoreDamage, ReinforceAttribute = 9 };
        (_manager.attackerAttributeId, _manager.behitterAttributeId) = (p_Attacker, p_Behitter);
        _manager.Calc_Damage();
        Assert.Equal(p_Expected, _manager.finalDamage, 0.001f);
        Assert.False(_manager.isCritical);
    }

    [Fact]
    public void Criticals_multiply()
    {
        // A chance above 1 makes the critical certain, so 100 * 2.5 is expected without any luck.
        _manager.attackerStat = new() { CriticalChance = 1.1f, CriticalDamage = 2.5f };
        _manager.attackerAttributeId = AttributeId.Neutral;
        _manager.behitterAttributeId = AttributeId.Neutral;
        _manager.Calc_Damage();
        Assert.True(_manager.isCritical);
        Assert.Equal(250, _manager.finalDamage);
    }
}
