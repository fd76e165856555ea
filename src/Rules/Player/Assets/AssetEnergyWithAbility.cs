namespace ROzuredura;

/// <summary>An energy whose pace and ceiling the player's abilities change.</summary>
public sealed class AssetEnergyWithAbility : AssetEnergy
{
    private static readonly LongFloat ShortestChargeTime = new() { multipliedValue = 1 };

    public override LongFloat ChargePerSecond
    {
        get
        {
            RulesLog.Error("아직 구현하지 않았습니다!");
            return base.ChargePerSecond;
        }
    }

    public override LongFloat ChargeTime
    {
        get
        {
            if (!ChargeTimeMode) RulesLog.Error("ChargeTimeMode가 아닌데, ChargeTime을 참조하려 하고 있습니다.");
            LongFloat time = base.ChargeTime + Get_AbilityValue<DataAbility_AssetEnergyChargeTime>();
            if (time != 0 || Abilities.Get_DataAbility_List<DataAbility_AssetEnergyChargeTime>(assetId).Count == 0) return time;
            RulesLog.Error($"ChargeTime은 0이 될 수 없습니다. 대신 최소값을 할당합니다. assetId : {assetId}");
            return ShortestChargeTime;
        }
    }

    public override int MaxCountByTime => Get_AbilityValue<DataAbility_AssetEnergyMaxCountByTime>() + base.MaxCountByTime;

    private SubPlayerData_Ability Abilities => playerData.Get_SubPlayerData<SubPlayerData_Ability>();

    /// <summary>What the abilities of that kind add for this energy, without the initial value that the registry counts in.</summary>
    private LongFloat Get_AbilityValue<T>() where T : DataAbility_LongFloat =>
        Abilities.Get_Value1<T>(assetId) - Abilities.Get_InitialLongFloatValue1<T>(assetId);
}
