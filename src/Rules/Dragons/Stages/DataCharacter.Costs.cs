/*
 * Works out what a stage's levels, experience steps and change cost, and what changing or
 * refunding it returns. The price of a single level is the base: the range version adds such
 * prices up, and the step version takes a third of one.
 */
namespace ROzuredura;

public sealed partial class DataCharacter
{
    /// <summary>
    /// From this level on a level costs condensed mana as well as gold.
    /// </summary>
    private const int CondensedManaLevel = 1000;

    public int Get_CostLevel() => Stat.Get_CostLevel(Level, CharSubTableItem.addCostLevel);

    public List<Asset> Get_LevelUpCostAsset_List() => Get_LevelUpCostAsset_List(Level);

    public List<Asset> Get_LevelUpCostAsset_List(int p_CharLevel)
    {
        SubTableItem_Stat row = CharSubTableItem.StatSubTableItem!;
        // Gold is priced at the level that Stat.Get_CostLevel derives with addCostLevel, while the
        // threshold and the mana price use the plain level.
        long gold = row.Get_Cost(Stat.Get_CostLevel(p_CharLevel, CharSubTableItem.addCostLevel));
        if (p_CharLevel < CondensedManaLevel) return [Create_Asset(AssetId.Asset_Gold, gold)];
        return
        [
            Create_Asset(AssetId.Asset_Gold, gold * PlayerData.table.Get_ConfigInt(ConfigId.LevelUpCostGoldMultiplyOver1000)),
            Create_Asset(AssetId.Asset_CondensedMana, row.Get_Cost2(p_CharLevel)),
        ];
    }

    /// <summary>The price of all levels from the first one up to, but not including, the last one.</summary>
    public List<Asset> Get_LevelUpCostAsset_List(int p_StartLevel, int p_EndLevel)
    {
        List<Asset> costs = [];
        // From 998 to 1001 this collects gold for 998, 999 and 1000, but mana for 1000 only.
        for (int i = p_StartLevel; i < p_EndLevel; i++) costs.AddRange(Get_LevelUpCostAsset_List(i));
        return [.. AssetExtension.Merge(costs, false)];
    }

    public List<Asset> Get_ExpStepUpCostAsset_List() => Get_ExpStepUpCostAsset_List(Level);

    /// <summary>A third of the level's price; large prices are rounded down to tens.</summary>
    public List<Asset> Get_ExpStepUpCostAsset_List(int p_Level)
    {
        List<Asset> costs = Get_LevelUpCostAsset_List(p_Level);
        foreach (AssetCountable cost in costs.OfType<AssetCountable>())
        {
            long step = cost.Count / 3;
            // A price of 2000 gives 666. A price of 3100 gives 1033, rounded down to 1030, so
            // three steps cost 3090 in total.
            cost.Apply_Set(cost.Count < 3000 ? step : step / 10 * 10);
        }
        return costs;
    }

    /// <summary>
    /// Null either when no change row fits the rarity and evolution or when the row names no cost
    /// asset.
    /// </summary>
    public AssetCountable? Get_ChangeCostAsset() =>
        Get_ChangeSubTableItem() is { } row && !string.IsNullOrEmpty(row.costAssetId) ? Create_Asset(row.costAssetId, row.costAssetCount) : null;

    public AssetCountable? Get_ChangeRewardAsset() =>
        Get_ChangeSubTableItem() is { } row ? Create_Asset(row.rewardAssetId, row.rewardAssetCount) : null;

    public AssetCountable Get_TotalRefundCostAsset()
    {
        SubTableItem_Rarity rarity = CharSubTableItem.RaritySubTableItem!;
        return Create_Asset(rarity.totalRefundCostAssetId, rarity.totalRefundCostAssetCount);
    }

    private SubTableItem_CharacterChange? Get_ChangeSubTableItem() =>
        PlayerData.table.Get_SubTable<SubTable_CharacterChange>().Get_Item(CharSubTableItem.rarityId, CharSubTableItem.evolutionId);

    private AssetCountable Create_Asset(string p_AssetId, long p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, PlayerData)!;
}
