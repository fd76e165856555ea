/*
 * Checks the arithmetic, copying and XML form of Stat and PairStat. Values fills the first three
 * entries of the array by name and First reads them back by position, so the tests also depend on
 * that order.
 */
namespace ROzuredura.Tests.Rules.Stats;

public class StatTests : RulesTest
{
    [Fact]
    public void Operators_work_on_each_value_and_leave_their_operands()
    {
        Stat a = Values(1, 2, 3), b = Values(4, 5, 6);
        Assert.Equal([5f, 7, 9], First(a + b));
        Assert.Equal([-3f, -3, -3], First(a - b));
        Assert.Equal([4f, 10, 18], First(a * b));
        Assert.Equal([2f, 4, 6], First(2 * a));
        Assert.Equal([0.5f, 1, 1.5f], First(a * 0.5f));
        Assert.Equal([2f, 3, 4], First(1f + a));
        // The operator ^ is a power here: 2 to the 1st, 2nd and 3rd. The next line pins down that
        // 0 to the power of 0 is 1.
        Assert.Equal([2f, 4, 8], First(2 ^ a));
        Assert.Equal([1f, 0, 0], First(0 ^ Values(0, 1, 2)));
        Assert.Equal([1f, 2, 3], First(a));
        // A change made through Stat.One must not show at the next read, or it would spoil later
        // calculations.
        Stat.One.Set_AllValue(5);
        Assert.Equal([1f, 1, 1], First(Stat.One));
    }

    [Fact]
    public void A_copied_bonus_shares_nothing()
    {
        var bonus = new PairStat { addStat = Values(1, 2, 3) };
        var copy = new PairStat(bonus);
        copy.addStat.DamagePerSec = 9;
        // Damage is (1 + 1 - 9) * 2 = -14; the 9 went into the copy and the source still has its
        // 1.
        PairStat sum = (bonus + bonus - copy) * 2;
        Assert.Equal(1, bonus.addStat.DamagePerSec);
        Assert.Equal([-14f, 4, 6], First(sum.addStat));
    }

    [Fact]
    public void In_xml_the_array_and_the_named_values_agree()
    {
        string xml = XmlUtil.Serialize(Values(1, 2, 3), out _);
        Assert.Contains("<statArray><float>1</float>", xml, StringComparison.Ordinal);
        Assert.Contains("<MaxHp>3</MaxHp>", xml, StringComparison.Ordinal);
        Assert.Equal([1f, 2, 3], First(XmlUtil.Deserialize<Stat>(xml, out _)!));
        // Named values alone are enough, and those left out are 0.
        Assert.Equal([0f, 2, 0], First(XmlUtil.Deserialize<Stat>("<Stat><Defense>2</Defense></Stat>", out _)!));

        // An array that is too short is refused as a whole, giving null and an error text; the
        // reported error is then cleared.
        Assert.Null(XmlUtil.Deserialize<Stat>("<Stat><statArray><float>1</float></statArray></Stat>", out string error));
        Assert.NotEqual("", error);
        TakeErrors();
    }

    private static Stat Values(float damage, float defense, float hp) => new() { DamagePerSec = damage, Defense = defense, MaxHp = hp };

    private static IEnumerable<float> First(Stat stat) => stat.statArray.Take(3);
}
