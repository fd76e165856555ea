/*
 * Maps a rarity and an evolution stage to a cost asset and a reward asset, each with a count. The
 * parser keys every row by its Id column and builds one item from it; the table adds a lookup by
 * rarity and evolution for callers that don't hold that Id.
 */
namespace ROzuredura;

public sealed class SubTable_CharacterChange : SubTable<string, SubTableItem_CharacterChange>
{
    /// <summary>
    /// Scans the rows instead of using the key, and gives null when no row matches both values. If
    /// two rows share the pair, the first one tableItem_Dic yields wins.
    /// </summary>
    public SubTableItem_CharacterChange? Get_Item(RarityId p_RarityId, string p_EvolutionId) =>
        tableItem_Dic.Values.FirstOrDefault(x => x.rarityId == p_RarityId && x.evolutionId == p_EvolutionId);
}

public sealed class SubTableItem_CharacterChange : SubTableItem
{
    public string id = "";
    public RarityId rarityId;
    [IdOf<SubTableItem_Evolution>] public string evolutionId = "";
    [IdOf<AssetSubTableItem>] public string costAssetId = "";
    public int costAssetCount;
    [IdOf<AssetSubTableItem>] public string rewardAssetId = "";
    public int rewardAssetCount;
}

public sealed class SubTableParser_CharacterChange : SubTableParser<string, SubTableItem_CharacterChange>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_CharacterChange Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        rarityId = p_Row.Enum<RarityId>("RarityId"),
        evolutionId = p_Row.String("EvolutionId"),
        costAssetId = p_Row.String("CostAssetId"),
        costAssetCount = p_Row.Int("CostAssetCount"),
        rewardAssetId = p_Row.String("RewardAssetId"),
        rewardAssetCount = p_Row.Int("RewardAssetCount"),
    };
}
