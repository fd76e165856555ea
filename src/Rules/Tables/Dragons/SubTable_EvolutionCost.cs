/*
 * Describes what an evolution costs for a rarity, attribute and target stage: a number of
 * characters at a given stage plus up to three assets. The parser spreads the numbered asset
 * columns into two parallel arrays, and the table finds a row by those three conditions.
 */
namespace ROzuredura;

public sealed class SubTable_EvolutionCost : SubTable<string, SubTableItem_EvolutionCost>
{
    /// <summary>
    /// All three values must match; the result is the first such row, or null if there is none.
    /// </summary>
    public SubTableItem_EvolutionCost? Get_Item(RarityId p_RarityId, string p_AttributeId, string p_EvolutionId) =>
        tableItem_Dic.Values.FirstOrDefault(x => x.rarityId == p_RarityId && x.attributeId == p_AttributeId && x.evolutionId == p_EvolutionId);
}

public sealed class SubTableItem_EvolutionCost : SubTableItem
{
    public string evolutionCostId = "";
    public RarityId rarityId;
    [IdOf<SubTableItem_Attribute>] public string attributeId = "";
    [IdOf<SubTableItem_Evolution>] public string evolutionId = "";
    [IdOf<SubTableItem_Evolution>] public string costEvolutionId = "";
    public int costCharacterCount;
    /// <summary>
    /// Runs parallel to assetCount_Array: slot i of one belongs to slot i of the other. An unused
    /// slot holds null here and 0 there, so positions are kept.
    /// </summary>
    [IdOf<AssetSubTableItem>] public string?[] assetId_Array = [];
    public int[] assetCount_Array = [];
}

public sealed class SubTableParser_EvolutionCost : SubTableParser<string, SubTableItem_EvolutionCost>
{
    /// <summary>
    /// Sets how many AssetId_ and AssetCount_ columns are read, with suffixes 0 to 2.
    /// </summary>
    private const int SlotCount = 3;

    protected override string Get_Key(TableRow p_Row) => p_Row.String("EvolutionCostId");

    protected override SubTableItem_EvolutionCost Create(string p_Key, TableRow p_Row) => new()
    {
        evolutionCostId = p_Key,
        rarityId = p_Row.Enum<RarityId>("RarityId"),
        attributeId = p_Row.String("AttributeId"),
        evolutionId = p_Row.String("EvolutionId"),
        costEvolutionId = p_Row.String("CostEvolutionId"),
        costCharacterCount = p_Row.Int("CostCharacterCount"),
        assetId_Array = [.. Enumerable.Range(0, SlotCount).Select(x => p_Row.String($"AssetId_{x}") is { Length: > 0 } id ? id : null)],
        assetCount_Array = [.. Enumerable.Range(0, SlotCount).Select(x => p_Row.String($"AssetId_{x}") == "" ? 0 : p_Row.Int($"AssetCount_{x}"))],
    };
}
