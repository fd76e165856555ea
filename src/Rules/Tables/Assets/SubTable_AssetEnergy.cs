/*
 * Defines energy assets with their count limits, charging speed and refresh times. Create makes
 * the item and leaves the reading to Read_Columns, which SubTableParser_AssetEnergyWithAbility
 * calls as well, so a column added there reaches both kinds of energy.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public class SubTable_AssetEnergy : SubTable<string, SubTableItem_AssetEnergy>;

/// <summary>
/// XmlSerializer needs this to handle the derived item where the base type is declared; without it,
/// serializing such an item throws.
/// </summary>
[XmlInclude(typeof(SubTableItem_AssetEnergyWithAbility))]
public class SubTableItem_AssetEnergy : AssetSubTableItem
{
    public string? assetType;
    public int initialCount;
    public int maxCount;
    public int maxCountByTime;
    public bool chargeTimeMode;
    public LongFloat chargeTime;
    public LongFloat chargePerSecond;
    public bool canBoostDebuff;
    public int monitoringInterval;
    public int chargeLimitTimeFromLastRefresh;
    public int forceRefreshTime;

    public override Type AssetType => typeof(AssetEnergy);
    public override bool IsInitialData => true;

    /// <summary>
    /// Zero or less switches the limit off, so an entry without one needs no separate flag.
    /// UseForceRefresh follows the same rule.
    /// </summary>
    public bool UseChargeLimitTimeFromLastRefresh => chargeLimitTimeFromLastRefresh > 0;
    public bool UseForceRefresh => forceRefreshTime > 0;
}

public sealed class SubTableParser_AssetEnergy : SubTableParser<string, SubTableItem_AssetEnergy>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("AssetId");

    protected override SubTableItem_AssetEnergy Create(string p_Key, TableRow p_Row)
    {
        var item = new SubTableItem_AssetEnergy { assetId = p_Key };
        Read_Columns(item, p_Row);
        return item;
    }

    /// <summary>
    /// Takes an item that already exists, so that the caller decides which class it has.
    /// </summary>
    internal static void Read_Columns(SubTableItem_AssetEnergy p_Item, TableRow p_Row)
    {
        p_Item.Read_AssetColumns(p_Row);
        p_Item.initialCount = p_Row.Int("InitialCount");
        p_Item.maxCount = p_Row.Int("MaxCount");
        p_Item.maxCountByTime = p_Row.Int("MaxCountByTime");
        // Looks at the raw text, because the number alone could not tell a written 0 from an empty
        // cell: "0" turns the mode on with a chargeTime of 0.
        p_Item.chargeTimeMode = p_Row.String("ChargeTime") != "";
        p_Item.chargeTime = p_Row.LongFloat("ChargeTime");
        p_Item.chargePerSecond = p_Row.LongFloat("ChargePerSecond");
        p_Item.canBoostDebuff = p_Row.Bool("CanBoostDebuff");
        p_Item.monitoringInterval = p_Row.Int("MonitoringInterval");
        p_Item.chargeLimitTimeFromLastRefresh = p_Row.Int("ChargeLimitTimeFromLastRefresh");
        p_Item.forceRefreshTime = p_Row.Int("ForceRefreshTime");
    }
}
