/*
 * Prices the growth of a line and works out what a reset gives back. Level prices come from
 * majorDataCharacter. Evolution is counted back to first-stage copies by multiplying the copies
 * that each step costs, and the assets of the steps are scaled in the same way. The refund methods
 * apply this to the held stages and paid awakenings, and add up servant levels and skills. They
 * return amounts and leave paying out to the caller.
 */
namespace ROzuredura;

public sealed partial class DataEvolutionSet
{
    public List<Asset> Get_LevelUpCost(int p_Level) => majorDataCharacter.Get_LevelUpCostAsset_List(p_Level);

    public List<Asset> Get_ExpUpCost() => Get_ExpUpCost(level);

    public List<Asset> Get_ExpUpCost(int p_Level) => majorDataCharacter.Get_ExpStepUpCostAsset_List(p_Level);

    public List<Asset> Get_TotalLevelUpCost(int p_FromLevel, int p_ToLevel) => majorDataCharacter.Get_LevelUpCostAsset_List(p_FromLevel, p_ToLevel);

    /// <summary>How many copies of the first stage make one copy of the stage at this position.</summary>
    public int Get_EvolutionUnitCharCount(int p_CharIndex) => Get_EvolutionUnitCharCount(0, p_CharIndex);

    /// <summary>The assets spent on the way from first-stage copies to one copy of the stage at this position.</summary>
    public List<Asset> Get_EvolutionCostAssetsUntil(int p_CharIndex)
    {
        List<Asset> costs = [];
        // Step i is done once for each copy of stage i + 1 that is needed. If the second step
        // costs 4 copies, one copy at position 2 takes the first step 4 times and the second step
        // once.
        for (int i = 0; i < p_CharIndex; i++)
            costs.AddRange(Multiply(DataCharacter_List[i].Get_EvolutionUpCostAsset_List(), Get_EvolutionUnitCharCount(i + 1, p_CharIndex)));
        return Merge(costs);
    }

    public int Get_RefundableUnitCharCount()
    {
        int count = 0;
        // Starts at 1 because first-stage copies were not evolved. If each step costs 3 copies,
        // two copies at position 2 count as 18.
        for (int i = 1; i < DataCharacter_List.Count; i++)
            if (DataCharacter_List[i].count > 0) count += Get_EvolutionUnitCharCount(i) * DataCharacter_List[i].count;
        return count;
    }

    /// <summary>
    /// Awakening is paid in copies of the stage named by the row, so each payment is turned into
    /// first-stage copies.
    /// </summary>
    public int Get_RefundableUnitCharCountByAwakening() =>
        Get_PaidAwakening_List().Sum(row => Get_EvolutionUnitCharCount(row.evolutionIndex) * row.charCount);

    public List<Asset> Get_RefundableEvolutionAssets()
    {
        List<Asset> assets = [];
        for (int i = 1; i < DataCharacter_List.Count; i++)
            if (DataCharacter_List[i].count > 0) assets.AddRange(Multiply(Get_EvolutionCostAssetsUntil(i), DataCharacter_List[i].count));
        return Merge(assets);
    }

    public List<Asset> Get_RefundableAwakeningLevelUpCost() =>
        Merge(Get_PaidAwakening_List().SelectMany(row => Multiply(Get_EvolutionCostAssetsUntil(row.evolutionIndex), row.charCount)));

    /// <summary>
    /// Slots with no cost to return give null, which OfType drops.
    /// </summary>
    public List<Asset> Get_RefundableServantLevelUpCost() =>
        Merge(dataServantSlot_Array.Select(static slot => slot.Get_LevelUpCostAssetFromZero(slot.level)).OfType<Asset>());

    /// <summary>
    /// The costs are summed as long, so a large total over many skills does not overflow an int.
    /// </summary>
    public AssetMoney Get_TotalInvestedEnhanceStone() =>
        Create_EnhanceStone(Get_DataSkill_List().Sum(static skill => (long)skill.Get_LevelUpCost(0, skill.Level)));

    /// <summary>
    /// The ratio is applied once to the sum, not skill by skill.
    /// </summary>
    public AssetMoney Get_RefundableEnhanceAsset() =>
        Create_EnhanceStone(Get_TotalInvestedEnhanceStone().Count * majorDataCharacter.EnhanceStoneRefundRatio);

    private static List<Asset> Merge(IEnumerable<Asset> p_Assets) => [.. AssetExtension.Merge(p_Assets, false)];

    private static List<Asset> Multiply(List<Asset> p_Assets, int p_Value)
    {
        // Changes the list that was passed in and returns the same list, so that calls can be
        // chained.
        AssetExtension.Multiply(p_Assets, p_Value);
        return p_Assets;
    }

    private int Get_EvolutionUnitCharCount(int p_FromIndex, int p_ToIndex)
    {
        int count = 1;
        // Equal positions give 1, since a copy stands for itself. A step without a cost row counts
        // as one copy.
        for (int i = p_FromIndex; i < p_ToIndex; i++) count *= DataCharacter_List[i].Get_EvolutionCostSubTableItem()?.costCharacterCount ?? 1;
        return count;
    }

    private IEnumerable<SubTableItem_AwakeningLevelCost> Get_PaidAwakening_List()
    {
        SubTable_AwakeningLevelCost costs = playerData.table.Get_SubTable<SubTable_AwakeningLevelCost>();
        // Row i holds the price of going from level i to i + 1, so awakening level 3 has paid rows
        // 0, 1 and 2. Missing rows are skipped.
        for (int i = 0; i < awakeningLevel; i++)
            if (costs.Get_Item(i) is { } row) yield return row;
    }

    /// <summary>
    /// The kind of stone follows the main attribute of the line's major stage, so that attribute's
    /// row must exist.
    /// </summary>
    private AssetMoney Create_EnhanceStone(long p_Count) =>
        AssetCountable.Create_Asset<AssetMoney>(
            majorDataCharacter.CharSubTableItem.MainAttributeSubTableItem!.skillPointAssetId,
            p_Count, playerData)!;
}
