/*
 * Offers single steps of the formula that change the damage or defense passed by ref; the caller
 * decides their order.
 */
namespace ROzuredura;

/// <summary>The steps of the damage formula one by one.</summary>
public static class DamageUtil
{
    /// <summary>
    /// The first test is needed because NextSingle can return exactly 0, which a chance of 0 would
    /// otherwise match.
    /// </summary>
    public static bool IsCritical(Stat p_AttackerStat) =>
        p_AttackerStat.CriticalChance > 0 && Stage.Current.Random.NextSingle() <= p_AttackerStat.CriticalChance;

    public static void CriticalDamage(Stat p_AttackerStat, ref float p_Damage) => p_Damage *= p_AttackerStat.CriticalDamage;

    public static void IgnoreDefense(Stat p_AttackerStat, ref float p_Defense) =>
        p_Defense = Math.Max(p_Defense - p_Defense * p_AttackerStat.IgnoreDefense, 0);

    public static void DecreasedDamage(int p_AttackerLevel, float p_Defense, ref float p_Damage) =>
        DecreasedDamage(JTableManager.RootTable!, p_AttackerLevel, p_Defense, ref p_Damage);

    /// <summary>
    /// Turns defense and level into a rate, which the last overload takes off the damage.
    /// </summary>
    public static void DecreasedDamage(Table p_Table, int p_AttackerLevel, float p_Defense, ref float p_Damage) =>
        DecreasedDamage(Stat.Get_DamageDecreasingRate(p_Table, p_Defense, p_AttackerLevel), ref p_Damage);

    public static void DecreasedDamage(float p_Rate, ref float p_Damage) => p_Damage -= p_Damage * p_Rate;

    public static void IgnoreDamage(Stat p_BehitterStat, ref float p_Damage) => p_Damage -= p_Damage * p_BehitterStat.IgnoreDamage;

    public static void AttributeAddDamage(float p_Ratio, Stat p_Stat, ref float p_Damage)
    {
        // A ratio of 0 leaves ReinforceAttribute out as well. A ratio of 0.5 with a reinforcement
        // of 0.1 turns 100 into 160.
        if (p_Ratio != 0) p_Damage += p_Damage * (p_Ratio + p_Stat.ReinforceAttribute);
    }

    public static void MinDamage(ref float p_Damage) => p_Damage = Math.Max(p_Damage, 1);
}
