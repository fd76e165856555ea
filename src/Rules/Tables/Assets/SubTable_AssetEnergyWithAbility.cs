/*
 * Defines energy assets with the same columns as SubTable_AssetEnergy but a different AssetType.
 */
namespace ROzuredura;

public sealed class SubTable_AssetEnergyWithAbility : SubTable_AssetEnergy;

public sealed class SubTableItem_AssetEnergyWithAbility : SubTableItem_AssetEnergy
{
    public override Type AssetType => typeof(AssetEnergyWithAbility);
}

/// <summary>
/// Typed on the base item, because the table inherits its item type from SubTable_AssetEnergy.
/// </summary>
public sealed class SubTableParser_AssetEnergyWithAbility : SubTableParser<string, SubTableItem_AssetEnergy>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetEnergy Create(string p_Key, TableRow p_Row)
    {
        // The derived class must be created here, since it alone makes AssetType report
        // AssetEnergyWithAbility.
        var item = new SubTableItem_AssetEnergyWithAbility { assetId = p_Key };
        SubTableParser_AssetEnergy.Read_Columns(item, p_Row);
        return item;
    }
}
