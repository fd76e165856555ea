/*
 * Works out what one cloth gives and what it costs at a given level. Only the id and level are
 * stored; Contract fetches the table row by id, and the calculations read that row, so it has to
 * run first. Bonuses are nothing at level 0, the first value at level 1 and a fixed addition for
 * each level above. The level is a parameter, so callers can also ask about levels the cloth has
 * not reached.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class DataGoddessCloth
{
    public string id = "";
    public int level;

    private PlayerData _playerData = null!;

    public DataGoddessCloth()
    {
    }

    public DataGoddessCloth(SubTableItem_GoddessCloth p_SubTableItem)
    {
        id = p_SubTableItem.id;
        level = p_SubTableItem.firstLevel;
    }

    [XmlIgnore] public SubTableItem_GoddessCloth SubTableItem { get; private set; } = null!;

    public void Contract(PlayerData p_PlayerData)
    {
        _playerData = p_PlayerData;
        // The id must have a row in the table, since the calculations use the row without a null
        // test.
        SubTableItem = p_PlayerData.table.Get_SubTable<SubTable_GoddessCloth>().Get_Item(id)!;
    }

    public int Get_HoldRushPassStage(int p_Level) =>
        p_Level == 0 ? 0 : SubTableItem.holdFirstRushPassStage + SubTableItem.holdAddRushPassStage * (p_Level - 1);

    public int Get_EquipRushPassStage(int p_Level) =>
        p_Level == 0 ? 0 : SubTableItem.equipFirstRushPassStage + SubTableItem.equipAddRushPassStage * (p_Level - 1);

    public PairStat Get_HoldPairStat(int p_Level) =>
        Get_PairStat(p_Level, SubTableItem.HoldPairStatTableItem, SubTableItem.HoldAddPairStatTableItem);

    public PairStat Get_EquipPairStat(int p_Level) =>
        Get_PairStat(p_Level, SubTableItem.EquipPairStatTableItem, SubTableItem.EquipAddPairStatTableItem);

    /// <summary>
    /// Meant for level 1 and up. With a first value of 100 and an addition of 20, level 3 costs
    /// 140.
    /// </summary>
    public int Get_NormalCostValue(int p_Level) =>
        SubTableItem.normalCostAssetFirstValue + SubTableItem.normalCostAssetAddValue * (p_Level - 1);

    public int Get_SpecialCostValue(int p_Level)
    {
        // With an interval of 5, levels 5 and 10 cost the first value and the first value plus one
        // addition, and the levels between cost 0. Testing for 0 first avoids a division by zero,
        // and the lower bound keeps out level 0, which the remainder alone would let through.
        int interval = SubTableItem.specialCostInterval;
        return interval == 0 || p_Level < interval || p_Level % interval != 0
            ? 0
            : SubTableItem.specialCostAssetFirstValue + SubTableItem.specialCostAssetAddValue * (p_Level / interval - 1);
    }

    /// <summary>The price of the step from this level to the next.</summary>
    public List<Asset> Get_CostAsset_List(int p_Level)
    {
        // Level 0 means the cloth is still to be unlocked, which has its own asset and price and
        // no special cost.
        if (p_Level == 0) return [Create_Cost(SubTableItem.unlockCostAssetId, SubTableItem.unlockCostAssetValue)];
        List<Asset> costs = [Create_Cost(SubTableItem.normalCostAssetId, Get_NormalCostValue(p_Level))];
        int special = Get_SpecialCostValue(p_Level);
        if (special > 0 && !string.IsNullOrEmpty(SubTableItem.specialCostAssetId)) costs.Add(Create_Cost(SubTableItem.specialCostAssetId, special));
        return costs;
    }

    /// <summary>
    /// Both rows are needed: if either is missing the result is an empty stat, even at level 1.
    /// </summary>
    private static PairStat Get_PairStat(int p_Level, SubTableItem_PairStat? p_First, SubTableItem_PairStat? p_Add) =>
        p_Level == 0 || p_First == null || p_Add == null ? new PairStat() : p_First.PairStat + p_Add.PairStat * (float)(p_Level - 1);

    private AssetCountable Create_Cost(string p_AssetId, int p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, _playerData)!;
}
