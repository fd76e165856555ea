/*
 * Defines the bonuses for combining, hatching and dragon capacity as separate classes, so that
 * each is looked up by type. The automatic intervals and the capacities take their initial value
 * from the config table, while the jump chances keep that of the base class. The current and
 * maximum values come from the level formula of DataAbility.
 */
namespace ROzuredura;

/// <summary>Seconds between two automatic combines.</summary>
public sealed class DataAbility_AutoCombineTime : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigLongFloat(ConfigId.AutoCombineInitialValue);
}

/// <summary>Seconds between two automatic egg openings.</summary>
public sealed class DataAbility_AutoOpenEgg : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigLongFloat(ConfigId.AutoOpenEggInitialValue);
}

/// <summary>Chance in percent that a combine skips a grade.</summary>
public sealed class DataAbility_CombineJumpChance : DataAbility_LongFloat
{
    /// <summary>
    /// While the ability is locked, at level 0, this is the default LongFloat.
    /// </summary>
    public LongFloat Get_Chance() => Get_Value1();

    public LongFloat Get_MaxChance() => Get_MaxValue1();
}

/// <summary>Chance in percent that a hatched dragon skips a grade.</summary>
public sealed class DataAbility_OpenEggJumpChance : DataAbility_LongFloat
{
    public LongFloat Get_Chance() => Get_Value1();

    public LongFloat Get_MaxChance() => Get_MaxValue1();
}

/// <summary>
/// Common and uncommon capacities have separate classes and config entries, so a change to one
/// leaves the other alone.
/// </summary>
public sealed class DataAbility_CommonDragonCapacity : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigInt(ConfigId.DragonCommonInitialCapacity);

    public LongFloat Get_Capacity() => Get_Value1();

    public LongFloat Get_MaxCapacity() => Get_MaxValue1();
}

public sealed class DataAbility_UncommonDragonCapacity : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigInt(ConfigId.DragonUncommonInitialCapacity);

    public LongFloat Get_Capacity() => Get_Value1();

    public LongFloat Get_MaxCapacity() => Get_MaxValue1();
}
