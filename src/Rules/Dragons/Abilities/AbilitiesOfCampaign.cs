/*
 * Gives each campaign bonus a class of its own, which is the key under which AbilityGroup files
 * it. The named getters pass on the level formula of DataAbility. Where Get_InitialValue1 is
 * overridden it reads a config entry, whatever the level.
 */
namespace ROzuredura;

public sealed class DataAbility_OfflineEfficiency : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigInt(ConfigId.OfflineEfficiencyInitialValue);

    public LongFloat Get_OfflineEfficiency() => Get_Value1();

    public LongFloat Get_MaxOfflineEfficiency() => Get_MaxValue1();
}

public sealed class DataAbility_OfflineMarch : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigInt(ConfigId.OfflineMarchInitialValue);

    public LongFloat Get_Speed() => Get_Value1();

    public LongFloat Get_MaxSpeed() => Get_MaxValue1();
}

public sealed class DataAbility_RushPassStage : DataAbility_LongFloat
{
    public override LongFloat Get_InitialValue1() => playerData.table.Get_ConfigInt(ConfigId.RushPassStageInitialValue);

    public LongFloat Get_PassStageCount() => Get_Value1();

    public LongFloat Get_MaxPassStageCount() => Get_MaxValue1();
}

/// <summary>
/// Unlike DataAbility_RushPassStage, this has no config entry of its own and keeps the initial
/// value of the base class.
/// </summary>
public sealed class DataAbility_RushPassStageBonus : DataAbility_LongFloat
{
    public LongFloat Get_PassStageCount() => Get_Value1();

    public LongFloat Get_MaxPassStageCount() => Get_MaxValue1();
}

/// <summary>Percent of the comeback stage, and whole stages, by which a campaign world starts further on.</summary>
public sealed class DataAbility_StartStageJump : DataAbility_LongFloat;

/// <summary>
/// Filed under its own type, so a lookup for DataAbility_StartStageJump does not return it.
/// </summary>
public sealed class DataAbility_StartStageJump2 : DataAbility_LongFloat;
