/*
 * Turns levels and table constants into stats and costs, and stats into measures of strength.
 * Get_PowerAmount weighs Get_TotalDps against Get_DefenseDegree, which in turn rests on
 * Get_DamageDecreasingRate. The coefficients are read from the config table on every call, so
 * nothing is cached here.
 */
namespace ROzuredura;

public partial class Stat
{
    /// <summary>
    /// The ratio works on p_Level alone and is rounded down: level 15 with 2 extra levels and ratio
    /// 0.1 gives 15 + 2 + 1 = 18.
    /// </summary>
    public static int Get_StatLevel(int p_Level, int p_AddStatLevel, float p_AddStatLevelRatio) =>
        p_Level + p_AddStatLevel + (int)MathF.Floor(p_Level * p_AddStatLevelRatio);

    public static int Get_CostLevel(int p_Level, int p_AddCostLevel) => p_Level + p_AddCostLevel;

    public static Stat Get_Stat(Table p_Table, int p_StatLevel, Stat p_BaseStat, Stat p_AddStat, Stat p_SquareStat)
    {
        float revision = p_Table.Get_ConfigLongFloat(ConfigId.StatRevision);
        Stat growth = p_AddStat * (float)p_StatLevel;
        // The ^ is Stat's power operator and binds weaker than * and +, so its parentheses are
        // needed. With base 100, add 5, square 0.5, revision 0.01 and level 10, growth is 50 and
        // the result is 100 + 50 + 50 × (3.162 × 0.1), about 165.8.
        return p_BaseStat + growth + growth * ((p_StatLevel ^ p_SquareStat) * (revision * p_StatLevel));
    }

    /// <summary>
    /// The squared level is divided by 100 in whole numbers before the revision applies: level 25
    /// gives 6, and levels below 10 get nothing from this term.
    /// </summary>
    public static LongFloat Get_Cost(int p_CostLevel, long p_BaseCost, long p_AddCost, LongFloat p_CostRevision) =>
        (LongFloat)p_BaseCost + p_CostLevel * p_CostLevel / 100 * p_CostRevision + (LongFloat)p_AddCost * p_CostLevel;

    public static float Get_TotalDps(Table p_Table, Stat p_Stat)
    {
        float ignoreArmor = p_Table.Get_ConfigLongFloat(ConfigId.DpsIgnoreArmorCoefficient);
        float reinforceAttribute = p_Table.Get_ConfigLongFloat(ConfigId.DpsReinforceAttributeCoefficient);
        // Averages normal and critical hits by chance, with CriticalDamage as the full multiplier
        // of a critical hit: 100 damage, chance 0.2 and multiplier 2 give 80 + 40 = 120. The two
        // other bonuses then scale that average.
        return (p_Stat.DamagePerSec * (1 - p_Stat.CriticalChance) + p_Stat.CriticalDamage * (p_Stat.DamagePerSec * p_Stat.CriticalChance))
            * (p_Stat.IgnoreDefense * ignoreArmor + 1) * (p_Stat.ReinforceAttribute * reinforceAttribute + 1);
    }

    public float Get_TotalDps(Table p_Table) => Get_TotalDps(p_Table, this);

    /// <summary>The one number that says how strong a dragon or a team is.</summary>
    public static float Get_PowerAmount(Table p_Table, Stat p_Stat)
    {
        float dps = p_Table.Get_ConfigLongFloat(ConfigId.PowerAmountDPSCoefficient);
        float defense = p_Table.Get_ConfigLongFloat(ConfigId.PowerAmountDefenseCoefficient);
        // The attacker level comes from the config, so power depends on the stat and the table,
        // not on a particular opponent.
        return Get_TotalDps(p_Table, p_Stat) * dps
            + Get_DefenseDegree(p_Table, p_Stat, p_Table.Get_ConfigInt(ConfigId.DefenseDegreeAttackerLevel)) * defense;
    }

    public float Get_PowerAmount(Table p_Table) => Get_PowerAmount(p_Table, this);

    /// <summary>The share of an attacker's damage that the defense takes away.</summary>
    public static float Get_DamageDecreasingRate(Table p_Table, float p_Defense, int p_AttackerLevel)
    {
        int levelConstant = p_Table.Get_ConfigInt(ConfigId.DefenseRatioLevelConstant);
        int baseConstant = p_Table.Get_ConfigInt(ConfigId.DefenseRatioBaseConstant);
        // For positive constants the rate climbs towards 1 without reaching it. Defense 100
        // against level 10, with constants 5 and 50, gives 100 / (50 + 100 + 50) = 0.5.
        return p_Defense / ((float)(p_AttackerLevel * levelConstant) + p_Defense + baseConstant);
    }

    public static float Get_DamageDecreasingRate(Table p_Table, Stat p_Stat, int p_AttackerLevel) =>
        Get_DamageDecreasingRate(p_Table, p_Stat.Defense, p_AttackerLevel);

    public static float Get_DecreasedDamage(float p_DamageDecreasingRate, Stat p_Stat) =>
        p_Stat.DamagePerSec - p_Stat.DamagePerSec * p_DamageDecreasingRate;

    public static float Get_DecreasedDamage(Table p_Table, Stat p_Stat, int p_AttackerLevel) =>
        Get_DecreasedDamage(Get_DamageDecreasingRate(p_Table, p_Stat, p_AttackerLevel), p_Stat);

    public static float Get_KillTime(float p_Damage, Stat p_Stat) => p_Stat.MaxHp / p_Damage;

    public static float Get_KillTime(Table p_Table, Stat p_Stat, int p_AttackerLevel) =>
        Get_KillTime(Get_DecreasedDamage(p_Table, p_Stat, p_AttackerLevel), p_Stat);

    /// <summary>Hit points as they feel to an attacker.</summary>
    public static float Get_DefenseDegree(float p_DamageDecreasingRate, Stat p_Stat) =>
        p_Stat.MaxHp / (1 - p_DamageDecreasingRate) / (1 - p_Stat.IgnoreDamage);

    /// <summary>
    /// The two reductions stack by division: 1000 hit points at rate 0.5 and IgnoreDamage 0.2 count
    /// as 1000 / 0.5 / 0.8 = 2500. IgnoreDamage must stay below 1 for the result to mean anything.
    /// </summary>
    public static float Get_DefenseDegree(Table p_Table, Stat p_Stat, int p_AttackerLevel) =>
        Get_DefenseDegree(Get_DamageDecreasingRate(p_Table, p_Stat, p_AttackerLevel), p_Stat);
}
