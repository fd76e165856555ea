/*
 * Keeps the clothes and the summed bonuses they give. The totals are not saved: Refresh_Abilities
 * rebuilds them from the levels and the worn cloth, and nothing updates them when those fields
 * change. Contract_Data gives each cloth its table row before the first refresh, because the sums
 * read those rows.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The goddess's wardrobe: every cloth held adds its hold bonus, the worn one its equip bonus too.</summary>
public sealed class SubPlayerData_GoddessCloth : SubPlayerData
{
    public SerializableDictionary<string, DataGoddessCloth> dataCloth_Dic = [];
    public string dressedClothId = "";

    [XmlIgnore] public int TotalRushPassStage { get; private set; }

    [XmlIgnore] public PairStat TotalPairStat { get; private set; } = new();

    public DataGoddessCloth? DressedDataCloth => Get_DataCloth(dressedClothId);

    public override void SetInitialData()
    {
        // The first cloth in the table is the one worn at the start.
        dressedClothId = playerData.table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Keys.FirstOrDefault("");
        AddDataFromTable(playerData.table);
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        // A cloth already present keeps its level; new rows come in at their first level.
        foreach (SubTableItem_GoddessCloth row in p_Table.Get_SubTable<SubTable_GoddessCloth>().tableItem_Dic.Values)
            if (!dataCloth_Dic.ContainsKey(row.id)) dataCloth_Dic.Add(row.id, new DataGoddessCloth(row));
        return true;
    }

    public override void Contract_Data()
    {
        foreach (DataGoddessCloth cloth in dataCloth_Dic.Values) cloth.Contract(playerData);
        Refresh_Abilities();
    }

    public DataGoddessCloth? Get_DataCloth(string p_Id) => dataCloth_Dic.TryGetValue(p_Id, out DataGoddessCloth? cloth) ? cloth : null;

    /// <summary>Actions call this after they changed a level or the worn cloth.</summary>
    public void Refresh_Abilities()
    {
        // Starting from zero lets this run any number of times without adding the same bonus
        // twice.
        TotalRushPassStage = 0;
        TotalPairStat = new PairStat();
        foreach (DataGoddessCloth cloth in dataCloth_Dic.Values)
        {
            // Clothes at level 0 give nothing, so they need no filter here.
            TotalRushPassStage += cloth.Get_HoldRushPassStage(cloth.level);
            TotalPairStat += cloth.Get_HoldPairStat(cloth.level);
        }
        // With no worn cloth found, the totals stay at the hold bonuses. Otherwise the worn cloth
        // counts twice, once in the loop and once for its equip bonus.
        if (DressedDataCloth is not { } dressed) return;
        TotalRushPassStage += dressed.Get_EquipRushPassStage(dressed.level);
        TotalPairStat += dressed.Get_EquipPairStat(dressed.level);
    }
}
