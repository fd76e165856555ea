namespace ROzuredura;

/// <summary>Added to the seconds that one unit of the energy takes; usually negative.</summary>
public sealed class DataAbility_AssetEnergyChargeTime : DataAbility_LongFloat
{
    public string AssetEnergyId => Category;

    public override LongFloat Get_InitialValue1() =>
        playerData.table.Get_AssetSubTableItem(AssetEnergyId) is SubTableItem_AssetEnergy energy ? energy.chargeTime : default;
}

/// <summary>Added to the count up to which the energy refills by time.</summary>
public sealed class DataAbility_AssetEnergyMaxCountByTime : DataAbility_LongFloat
{
    public string AssetEnergyId => Category;

    public override LongFloat Get_InitialValue1() =>
        playerData.table.Get_AssetSubTableItem(AssetEnergyId) is SubTableItem_AssetEnergy energy ? energy.maxCountByTime : default(LongFloat);
}
