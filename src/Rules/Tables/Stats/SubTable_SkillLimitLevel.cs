/*
 * Holds the highest skill level for each rarity and evolution.
 */
namespace ROzuredura;

public sealed class SubTable_SkillLimitLevel : SubTable<RarityId, SubTableItem_SkillLimitLevel>
{
    /// <summary>
    /// Gives 0 instead of failing when the rarity has no row or the index is outside the array:
    /// with five levels, index 4 is the last and 5 gives 0.
    /// </summary>
    public int Get_SkillLimitLevel(RarityId p_RarityId, int p_EvolutionIndex) =>
        Get_Item(p_RarityId)?.levelArray.ElementAtOrDefault(p_EvolutionIndex) ?? 0;
}

public sealed class SubTableItem_SkillLimitLevel : SubTableItem
{
    public RarityId rarityId;
    public int[] levelArray = [];
}

public sealed class SubTableParser_SkillLimitLevel : SubTableParser<RarityId, SubTableItem_SkillLimitLevel>
{
    protected override RarityId Get_Key(TableRow p_Row) => p_Row.Enum<RarityId>("RarityId");

    protected override SubTableItem_SkillLimitLevel Create(RarityId p_Key, TableRow p_Row) => new()
    {
        rarityId = p_Key,
        levelArray = p_Row.IntArray("Evol_{0}", 5),
    };
}
