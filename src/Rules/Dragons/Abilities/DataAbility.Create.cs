/*
 * Turns a table row into an ability object by matching a class name built from abilityTypeName.
 * The new object has only its group type set and stays at level 0. Player data and the table row
 * must still be attached through the Contract methods before its category or values can be read.
 */
namespace ROzuredura;

public abstract partial class DataAbility
{
    /// <summary>A locked ability of the kind that the row names, or none when there is no such kind.</summary>
    public static DataAbility? Create(AbilityGroupType p_GroupType, SubTableItem_Ability p_SubTableItem_Ability)
    {
        string name = $"{nameof(DataAbility)}_{p_SubTableItem_Ability.abilityTypeName}";
        // A row with AutoOpenEgg gives DataAbility_AutoOpenEgg, and the match is case-sensitive. A
        // new ability class needs a case here as well as an XmlInclude on DataAbility, or its rows
        // yield null.
        DataAbility? ability = name switch
        {
            nameof(DataAbility_BuffStat) => new DataAbility_BuffStat(),
            nameof(DataAbility_AssetEnergyChargeTime) => new DataAbility_AssetEnergyChargeTime(),
            nameof(DataAbility_AssetEnergyMaxCountByTime) => new DataAbility_AssetEnergyMaxCountByTime(),
            nameof(DataAbility_AutoCombineTime) => new DataAbility_AutoCombineTime(),
            nameof(DataAbility_AutoOpenEgg) => new DataAbility_AutoOpenEgg(),
            nameof(DataAbility_CombineJumpChance) => new DataAbility_CombineJumpChance(),
            nameof(DataAbility_CommonDragonCapacity) => new DataAbility_CommonDragonCapacity(),
            nameof(DataAbility_OfflineEfficiency) => new DataAbility_OfflineEfficiency(),
            nameof(DataAbility_OfflineMarch) => new DataAbility_OfflineMarch(),
            nameof(DataAbility_OpenEggJumpChance) => new DataAbility_OpenEggJumpChance(),
            nameof(DataAbility_RushPassStage) => new DataAbility_RushPassStage(),
            nameof(DataAbility_RushPassStageBonus) => new DataAbility_RushPassStageBonus(),
            nameof(DataAbility_StartStageJump) => new DataAbility_StartStageJump(),
            nameof(DataAbility_StartStageJump2) => new DataAbility_StartStageJump2(),
            nameof(DataAbility_UncommonDragonCapacity) => new DataAbility_UncommonDragonCapacity(),
            _ => null,
        };
        // An unknown name is logged but does not throw, so callers have to handle null.
        if (ability == null) RulesLog.Error($"해당 AbilityType이 존재하지 않습니다. TypeName : {typeof(DataAbility).Namespace}.{name}");
        else ability.abilityGroupType = p_GroupType;
        return ability;
    }
}
