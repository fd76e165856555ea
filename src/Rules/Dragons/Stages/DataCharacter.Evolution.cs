/*
 * Finds the next stage of a line and decides whether the player can evolve to it. The assets and
 * the copies to pay come from one cost row, chosen by rarity, main attribute and evolution, and
 * IsPossibleEvolutionUp combines the checks on both.
 */
namespace ROzuredura;

public sealed partial class DataCharacter
{
    public bool IsExistNextEvolution() => !string.IsNullOrEmpty(CharSubTableItem.evolutionSetId) && !CharSubTableItem.IsLastIndexInEvolutionSet;

    /// <summary>
    /// Counts positions in the table's rows, not in DataCharacter_List, which can have gaps. The
    /// last index is ruled out first, so adding 1 stays in range.
    /// </summary>
    public DataCharacter? Get_NextEvolution() => !IsExistNextEvolution()
        ? null
        : PlayerData.Get_SubPlayerData<SubPlayerData_Character>()
            .Get_DataCharacter(CharSubTableItem.EvolutionSetSubTableItem!.CharItem_List![CharSubTableItem.IndexInEvolutionSet + 1].id);

    public SubTableItem_EvolutionCost? Get_EvolutionCostSubTableItem() => PlayerData.table.Get_SubTable<SubTable_EvolutionCost>()
        .Get_Item(CharSubTableItem.rarityId, CharSubTableItem.mainAttributeId, CharSubTableItem.evolutionId);

    public bool IsExistEvolutionCost() => Get_EvolutionCostSubTableItem() != null;

    public List<Asset> Get_EvolutionUpCostAsset_List()
    {
        List<Asset> costs = [];
        if (!IsExistNextEvolution() || Get_EvolutionCostSubTableItem() is not { } row) return costs;
        // The two arrays run in parallel; a place without an asset id is skipped.
        for (int i = 0; i < row.assetId_Array.Length; i++)
            if (!string.IsNullOrEmpty(row.assetId_Array[i])) costs.Add(Create_Asset(row.assetId_Array[i]!, row.assetCount_Array[i]));
        return costs;
    }

    /// <summary>The stage whose copies an evolution consumes.</summary>
    public DataCharacter? Get_CostDataCharacter() =>
        Get_EvolutionCostSubTableItem() is { } row ? DataEvolSet.Get_DataCharacter(row.costEvolutionId) : null;

    public bool IsEnoughEvolutionCostChar()
    {
        if (Get_EvolutionCostSubTableItem() is not { } row) return false;
        // The copies are counted on the stage that the row names, which need not be this one.
        if (DataEvolSet.Get_DataCharacter(row.costEvolutionId) is { } stage) return stage.count >= row.costCharacterCount;
        RulesLog.Error($"해당하는 DataCharacter가 존재 하지 않습니다. costEvolutionId : {row.costEvolutionId}");
        return false;
    }

    /// <summary>
    /// Without a cost row the answer is false, so a missing price never counts as free.
    /// </summary>
    public bool IsEnoughEvolutionCostAsset() =>
        IsExistEvolutionCost() && PlayerData.SubPlayerData_Asset.IsEnough_Asset(CachedEvolUpCostAsset_List, out _);

    /// <summary>
    /// The count is checked separately because the consumed copies can belong to another stage.
    /// </summary>
    public bool IsPossibleEvolutionUp(DateTime p_UtcNow) =>
        IsExistNextEvolution() && count > 0 && IsEnoughEvolutionCostAsset() && IsEnoughEvolutionCostChar();

    /// <summary>Whether this is the highest stage of its line with copies.</summary>
    public bool IsLastEvolInHaveCount() => DataEvolSet.DataCharacter_List.FindLast(static stage => stage.count > 0) == this;
}
