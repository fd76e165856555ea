/*
 * Recomputes the stat formulas by hand with round coefficients from a small table. The constructor
 * builds that table anew for each test, and the expected values are written as sums and products
 * where that shows their parts.
 */
namespace ROzuredura.Tests.Rules.Stats;

public class StatFormulaTests : RulesTest
{
    private readonly Table _table;

    public StatFormulaTests() => _table = TestTable.Create(
        ("Config", """
            Id                             |Type |Value
            StatRevision                   |float|0.5
            DpsIgnoreArmorCoefficient      |float|0.5
            DpsReinforceAttributeCoefficient|float|2
            PowerAmountDPSCoefficient      |float|10
            PowerAmountDefenseCoefficient  |float|0.5
            DefenseDegreeAttackerLevel     |int  |5
            DefenseRatioLevelConstant      |int  |10
            DefenseRatioBaseConstant       |int  |50
            """),
        ("String", "StrID|English\nStr_Stat_Hp|Health\nStr_Stat_CriticalChance|Critical\nStr_Word_Day|d\nStr_Word_Hour|h\nStr_Word_Second|s"));

    /// <summary>
    /// The ratio applies to the level and the addition comes on top, with the fraction dropped: 10
    /// * 1.25 + 2 = 14.5 gives 14.
    /// </summary>
    [Theory]
    [InlineData(10, 2, 0.25f, 14)]
    [InlineData(10, 0, 0.15f, 11)]
    public void Stat_levels(int level, int add, float ratio, int statLevel) => Assert.Equal(statLevel, Stat.Get_StatLevel(level, add, ratio));

    [Fact]
    public void Stats_and_costs_grow_with_the_level()
    {
        Stat start = new(10), add = new(2), square = new() { Defense = 1 };
        // At level 0 nothing is added to the start values.
        Assert.Equal(start.statArray, Stat.Get_Stat(_table, 0, start, add, square).statArray);
        Stat grown = Stat.Get_Stat(_table, 4, start, add, square);
        // The square stat acts as an exponent of the level: damage has 0, so 4^0 = 1, and defense
        // has 1, so 4^1 = 4. This makes 34 and 82.
        Assert.Equal((10 + 8 + 8 * 1 * 2, 10 + 8 + 8 * 4 * 2), (grown.DamagePerSec, grown.Defense));
        Assert.Equal<LongFloat>(405, Stat.Get_Cost(15, 100, 20, LongFloat.Create(2.5)));
    }

    [Fact]
    public void Power_weighs_damage_and_defense()
    {
        var stat = new Stat
        {
            DamagePerSec = 100, Defense = 100, MaxHp = 600, CriticalChance = 0.5f, CriticalDamage = 3,
            IgnoreDefense = 0.4f, IgnoreDamage = 0.25f, ReinforceAttribute = 0.5f,
        };
        // Criticals turn 100 into 100 * (1 + 0.5 * 2) = 200, ignored armor adds 0.4 * 0.5, and the
        // attribute doubles the result, which makes 480.
        Assert.Equal(200 * 1.2f * 2, stat.Get_TotalDps(_table), 3);
        // 100 / (100 + 5 * 10 + 50) = 0.5 against an attacker of level 5. The damage of 100 thus
        // falls to 50, and 600 health lasts 12.
        Assert.Equal(0.5f, Stat.Get_DamageDecreasingRate(_table, stat, 5));
        Assert.Equal(50, Stat.Get_DecreasedDamage(_table, stat, 5));
        Assert.Equal(12, Stat.Get_KillTime(_table, stat, 5));
        // Ignored damage enters here but not in the kill time: 600 / (0.5 * 0.75) = 1600.
        Assert.Equal(1600, Stat.Get_DefenseDegree(_table, stat, 5));
        Assert.Equal(480 * 10 + 1600 * 0.5f, stat.Get_PowerAmount(_table), 2);
    }

    [Fact]
    public void A_curve_flattens_high_fractions()
    {
        // The first 0.2 counts fully, the next 0.3 by half and the rest by a quarter: 0.6 becomes
        // 0.2 + 0.15 + 0.025 = 0.375.
        var curve = new StatRevisionManager.Revision { itemArray = [new(0.2f, 1), new(0.3f, 0.5f)], restRatio = 0.25f };
        foreach ((float value, float revised) in new[] { (0.1f, 0.1f), (0.2f, 0.2f), (0.4f, 0.3f), (0.6f, 0.375f), (1, 0.475f) })
            Assert.Equal(revised, curve.ToRevisionValue(value), 5);

        var stat = new Stat(0.6f);
        Assert.Equal(stat.statArray, StatRevisionManager.Instance.ToRevisionStat(stat).statArray);
        // The armor curve touches IgnoreDefense alone; the critical chance keeps its 0.6.
        Stat flattened = new StatRevisionManager { ignoreArmorRevision = curve }.ToRevisionStat(stat);
        Assert.Equal((0.6f, curve.ToRevisionValue(0.6f)), (flattened.CriticalChance, flattened.IgnoreDefense));
    }

    [Fact]
    public void A_bonus_reads_as_lines()
    {
        var bonus = new PairStat { addStat = { CriticalChance = 0.05f }, multipleStat = { MaxHp = 0.125f } };
        // The multiplied part comes first as a plain percentage, the added part second with a plus
        // sign. Values that are zero in both parts get no line.
        Assert.Equal(["Health 12.5% 0", "Critical 0 +5%"], Ability.Create(_table, bonus).Select(static line =>
            $"{line.abilityName} {string.Format(null, line.format1, line.value1)} {string.Format(null, line.format2, line.value2)}"));
    }

    [Fact]
    public void What_remains_is_told_in_its_largest_unit()
    {
        // Smaller units are cut off, not rounded, so 2 days and 23 hours read "2d ". A negative
        // span reads as zero seconds.
        Assert.Equal("2d ", new TimeSpan(2, 23, 0, 0).ToRemainTime(_table));
        Assert.Equal("1h ", new TimeSpan(1, 59, 0).ToRemainTime(_table));
        Assert.Equal("59s ", TimeSpan.FromSeconds(59).ToRemainTime(_table));
        Assert.Equal("0s ", TimeSpan.FromSeconds(-5).ToRemainTime(_table));
    }
}
