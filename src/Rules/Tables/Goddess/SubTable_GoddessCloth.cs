/*
 * Describes the goddess's clothes: level range, stats for holding and for equipping, unlock and
 * level costs, and display assets. The parser copies one row into one item keyed by Id and
 * resolves nothing. Names and pair stats are looked up through the table whenever their properties
 * are read, so those properties need the string and PairStat data to be loaded by then.
 */
namespace ROzuredura;

public sealed class SubTable_GoddessCloth : SubTable<string, SubTableItem_GoddessCloth>;

public sealed class SubTableItem_GoddessCloth : SubTableItem
{
    public string id = "";
    public GoddessClothType clothType;
    public int firstLevel;
    public int maxLevel;
    /// <summary>
    /// The hold group and the equip group have the same shape: a first and an add stage value, then
    /// a first and an add pair stat id. A column added to one group probably needs its twin in the
    /// other.
    /// </summary>
    public int holdFirstRushPassStage;
    public int holdAddRushPassStage;
    [IdOf<SubTableItem_PairStat>] public string holdFirstPairStatId = "";
    [IdOf<SubTableItem_PairStat>] public string holdAddPairStatId = "";
    public int equipFirstRushPassStage;
    public int equipAddRushPassStage;
    [IdOf<SubTableItem_PairStat>] public string equipFirstPairStatId = "";
    [IdOf<SubTableItem_PairStat>] public string equipAddPairStatId = "";
    /// <summary>
    /// The unlock cost is a single asset and amount, while the normal and special costs below each
    /// have a first value and an add value.
    /// </summary>
    [IdOf<AssetSubTableItem>] public string unlockCostAssetId = "";
    public int unlockCostAssetValue;
    [IdOf<AssetSubTableItem>] public string normalCostAssetId = "";
    public int normalCostAssetFirstValue;
    public int normalCostAssetAddValue;
    /// <summary>
    /// Belongs to the special cost group only; the normal cost has no interval.
    /// </summary>
    public int specialCostInterval;
    [IdOf<AssetSubTableItem>] public string specialCostAssetId = "";
    public int specialCostAssetFirstValue;
    public int specialCostAssetAddValue;
    public string strId_Name = "";
    public string iconSpriteName = "";
    public string prefabPath = "";
    public string boostPrefabPath = "";

    public string StrName => table.Get_String(strId_Name);
    /// <summary>
    /// Returns the item for holdFirstPairStatId, although the property name leaves out First;
    /// HoldAddPairStatTableItem covers the add id. The equip pair follows the same pattern. Each
    /// read does a fresh lookup, so keep the result in a local when it is needed repeatedly.
    /// </summary>
    public SubTableItem_PairStat? HoldPairStatTableItem => table.Get_SubTable<SubTable_PairStat>().Get_Item(holdFirstPairStatId);
    public SubTableItem_PairStat? HoldAddPairStatTableItem => table.Get_SubTable<SubTable_PairStat>().Get_Item(holdAddPairStatId);
    public SubTableItem_PairStat? EquipPairStatTableItem => table.Get_SubTable<SubTable_PairStat>().Get_Item(equipFirstPairStatId);
    public SubTableItem_PairStat? EquipAddPairStatTableItem => table.Get_SubTable<SubTable_PairStat>().Get_Item(equipAddPairStatId);
}

public sealed class SubTableParser_GoddessCloth : SubTableParser<string, SubTableItem_GoddessCloth>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    /// <summary>
    /// Column names are plain strings matched at run time, so renaming a column in the data without
    /// changing it here is not caught by the compiler.
    /// </summary>
    protected override SubTableItem_GoddessCloth Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        clothType = p_Row.Enum<GoddessClothType>("ClothType"),
        firstLevel = p_Row.Int("FirstLevel"),
        maxLevel = p_Row.Int("MaxLevel"),
        holdFirstRushPassStage = p_Row.Int("HoldFirstRushPassStage"),
        holdAddRushPassStage = p_Row.Int("HoldAddRushPassStage"),
        holdFirstPairStatId = p_Row.String("HoldFirstPairStatId"),
        holdAddPairStatId = p_Row.String("HoldAddPairStatId"),
        equipFirstRushPassStage = p_Row.Int("EquipFirstRushPassStage"),
        equipAddRushPassStage = p_Row.Int("EquipAddRushPassStage"),
        equipFirstPairStatId = p_Row.String("EquipFirstPairStatId"),
        equipAddPairStatId = p_Row.String("EquipAddPairStatId"),
        unlockCostAssetId = p_Row.String("UnlockCostAssetId"),
        unlockCostAssetValue = p_Row.Int("UnlockCostAssetValue"),
        normalCostAssetId = p_Row.String("NormalCostAssetId"),
        normalCostAssetFirstValue = p_Row.Int("NormalCostAssetFirstValue"),
        normalCostAssetAddValue = p_Row.Int("normalCostAssetAddValue"),
        specialCostInterval = p_Row.Int("SpecialCostInterval"),
        specialCostAssetId = p_Row.String("SpecialCostAssetId"),
        specialCostAssetFirstValue = p_Row.Int("SpecialCostAssetFirstValue"),
        specialCostAssetAddValue = p_Row.Int("SpecialCostAssetAddValue"),
        strId_Name = p_Row.String("StrId_Name"),
        iconSpriteName = p_Row.String("IconSpriteName"),
        prefabPath = p_Row.String("PrefabPath"),
        boostPrefabPath = p_Row.String("BoostPrefabPath"),
    };
}

/// <summary>
/// Parsed from the ClothType column, so the member names have to match the text used in the data.
/// </summary>
public enum GoddessClothType { Normal, Special }
