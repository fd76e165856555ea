/*
 * Numbers the slots of Stat.statArray; Length must stay last, because its value, 8, is the array
 * size.
 */
namespace ROzuredura;

public enum StatType
{
    Damage,
    Defense,
    Hp,
    CriticalChance,
    CriticalDamage,
    IgnoreArmor,
    IgnoreDamage,
    ReinforceAttribute,
    Length,
}
