/*
 * Sets how far dragons can be levelled at each goddess level, and what reward a level gives. One
 * method goes from goddess level to dragon cap; another goes backwards, walking the rows until a
 * cap exceeds the dragon's level. Both rely on the same switch to pick the cap column, so a new
 * character type or rarity is added in one place.
 */
namespace ROzuredura;

public sealed class SubTable_GoddessLevel : SubTable<int, SubTableItem_GoddessLevel>
{
    /// <summary>
    /// Falls back to a cap of 1 when the goddess level has no row.
    /// </summary>
    public int Get_CharacterLimitLevel(int p_GoddessLevel, CharacterType p_CharacterType, RarityId p_RarityId) =>
        Get_Item(p_GoddessLevel) is { } item ? Get_CharacterLimitLevel(item, p_CharacterType, p_RarityId) : 1;

    /// <summary>
    /// Common dragons share one cap whatever their rarity; uncommon ones have a column per rarity.
    /// </summary>
    public int Get_CharacterLimitLevel(SubTableItem_GoddessLevel p_SubTableItem, CharacterType p_CharacterType, RarityId p_RarityId)
    {
        switch (p_CharacterType, p_RarityId)
        {
            case (CharacterType.Common, _): return p_SubTableItem.commonDragonLimitLevel;
            case (CharacterType.Uncommon, RarityId.Rare): return p_SubTableItem.uncommonRareDragonLimitLevel;
            case (CharacterType.Uncommon, RarityId.Epic): return p_SubTableItem.uncommonEpicDragonLimitLevel;
            case (CharacterType.Uncommon, RarityId.Legendary): return p_SubTableItem.uncommonLegendaryDragonLimitLevel;
            case (CharacterType.Uncommon, RarityId.Chronicle): return p_SubTableItem.uncommonChronicleDragonLimitLevel;
            // Reached for uncommon dragons with a rarity not listed above, such as None; it logs
            // an error and returns the cap 1. This arm must stay below the specific rarities,
            // since it matches them all.
            case (CharacterType.Uncommon, _): RulesLog.Error($"기능이 구현되지 않은 타입입니다. RarityId : {p_RarityId}"); return 1;
            default: RulesLog.Error($"기능이 구현되지 않은 타입입니다. p_CharacterType : {p_CharacterType}"); return 1;
        }
    }

    /// <summary>The goddess level needed to raise a dragon past a level; the last one when no cap is higher.</summary>
    public int Get_NeedGoddessLevel(int p_CharacterLevel, CharacterType p_CharacterType, RarityId p_RarityId)
    {
        // Remains 0 only when the table has no rows.
        int goddessLevel = 0;
        foreach (SubTableItem_GoddessLevel item in tableItem_Dic.Values)
        {
            // Assigned before the test so that the last row's level is left over when no cap is
            // high enough.
            goddessLevel = item.goddessLevel;
            // The comparison is strict because a dragon at its cap can't go further. With caps 10,
            // 20 and 30 at goddess levels 1, 2 and 3, a dragon at level 20 needs level 3. Rows
            // must ascend for this to be the lowest level.
            if (Get_CharacterLimitLevel(item, p_CharacterType, p_RarityId) > p_CharacterLevel) break;
        }
        return goddessLevel;
    }
}

public sealed class SubTableItem_GoddessLevel : SubTableItem
{
    public int goddessLevel;
    public int stageIndex;
    public int commonDragonLimitLevel;
    public int uncommonRareDragonLimitLevel;
    public int uncommonEpicDragonLimitLevel;
    public int uncommonLegendaryDragonLimitLevel;
    public int uncommonChronicleDragonLimitLevel;
    [IdOf<SubTableItem_RandomBox>] public string rewardRandomBoxId = "";
    public int rewardMultiply;

    /// <summary>
    /// One-based form of the zero-based stageIndex: index 0 gives stage 1.
    /// </summary>
    public int StageNum => stageIndex + 1;
}

public sealed class SubTableParser_GoddessLevel : SubTableParser<int, SubTableItem_GoddessLevel>
{
    protected override int Get_Key(TableRow p_Row) => p_Row.Int("goddessLevel");

    protected override SubTableItem_GoddessLevel Create(int p_Key, TableRow p_Row) => new()
    {
        goddessLevel = p_Key,
        stageIndex = p_Row.Int("stageIndex"),
        commonDragonLimitLevel = p_Row.Int("CommonDragonLimitLevel"),
        uncommonRareDragonLimitLevel = p_Row.Int("UncommonRareDragonLimitLevel"),
        uncommonEpicDragonLimitLevel = p_Row.Int("UncommonEpicDragonLimitLevel"),
        uncommonLegendaryDragonLimitLevel = p_Row.Int("UncommonLegendaryDragonLimitLevel"),
        uncommonChronicleDragonLimitLevel = p_Row.Int("UncommonChronicleDragonLimitLevel"),
        rewardRandomBoxId = p_Row.String("RewardRandomBoxId"),
        rewardMultiply = p_Row.Int("RewardMultiply"),
    };
}
