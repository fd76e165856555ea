/*
 * Answers questions about a line without changing it: its caps and progress, the stages held, its
 * servant slots and its skills. Results are worked out on each call from the line's fields, its
 * table row and DataCharacter_List, so nothing here needs a refresh after a change. Several
 * lookups rely on that list being in evolution order, taking the first match as the lowest stage
 * and the last as the highest. Table and player lookups go through playerData, which must be
 * contracted first.
 */
namespace ROzuredura;

public sealed partial class DataEvolutionSet
{
    public int MaxLevel => SubTableItem.maxLevel;

    /// <summary>The cap that the player's goddess level allows.</summary>
    public int LimitLevel => playerData.Get_SubPlayerData<SubPlayerData_Basic>().Get_CharacterLimitLevel(CharacterType, RarityId);

    public bool IsMaxLevel => level >= MaxLevel;

    public bool IsLimitLevel => level >= LimitLevel;

    public int MaxExpStep => 3;

    /// <summary>
    /// Levels start at 1, so level 3 with expStep 2 gives 2 + 3 * 2 = 8.
    /// </summary>
    public int TotalExpStep => expStep + MaxExpStep * (level - 1);

    public int MaxTotalExpStep => MaxExpStep * (MaxLevel - 1);

    // A line has no stage only while the tables are wrong. Then it counts as a common dragon of no attribute instead of stopping the game.
    public CharacterType CharacterType => majorDataCharacter?.CharSubTableItem.characterType ?? default;

    public RarityId RarityId => majorDataCharacter?.CharSubTableItem.rarityId ?? default;

    public string AttributeId => majorDataCharacter?.CharSubTableItem.mainAttributeId ?? "";

    public bool HasCharacter => DataCharacter_List.Exists(static stage => stage.count > 0);

    public bool EverHave => DataCharacter_List.Exists(static stage => stage.everHave);

    public bool HasMaster => !string.IsNullOrEmpty(masterId);

    public bool HasServant => Array.Exists(dataServantSlot_Array, static slot => slot.IsEquiped);

    /// <summary>
    /// Indexes the array directly, so the slot must exist; Get_DataServantSlot is the lookup that
    /// checks the range.
    /// </summary>
    public DataServantSlot LeftDataServantSlot => dataServantSlot_Array[0];

    public DataServantSlot RightDataServantSlot => dataServantSlot_Array[1];

    public int OpenedServantSlotCount => dataServantSlot_Array.Count(static slot => slot.isOpen);

    public bool IsMaxAwakeningLevel => awakeningLevel >= SubTableItem.awakeningMaxLevel;

    /// <summary>
    /// Only the first awakeningLevel entries count: 4, 0, -1 passes at level 2 and fails at level
    /// 3. At level 0 it is true.
    /// </summary>
    public bool IsAwakeningSkillAllSelected => !awakeningSKillIndexList.Take(awakeningLevel).Contains(-1);

    public bool IsExistHadChar() => EverHave;

    public DataServantSlot? Get_DataServantSlot(int p_Index)
    {
        if (p_Index >= 0 && p_Index < dataServantSlot_Array.Length) return dataServantSlot_Array[p_Index];
        RulesLog.Error($"인덱스가 dataServantSlot_Array의 범위를 벗어났습니다. p_Index : {p_Index}, dataServantSlot_Array.Length : {dataServantSlot_Array.Length}");
        return null;
    }

    /// <summary>The highest stage held, or the first one when none is.</summary>
    public DataCharacter? Get_BestDataCharacter() => Get_HighestHeldStage() ?? DataCharacter_List.FirstOrDefault();

    public DataCharacter? Get_DataCharacter(string p_EvolutionId) =>
        DataCharacter_List.Find(stage => stage.CharSubTableItem.EvolutionSubTableItem?.evolutionId == p_EvolutionId);

    public DataHoldEffect? Get_FirstDataHoldEffect() => DataCharacter_List.FirstOrDefault()?.dataHoldEffect;

    public DataHoldEffect? Get_CurrentEnabledDataHoldEffect() => Get_HighestHeldStage()?.dataHoldEffect;

    /// <summary>
    /// DefaultIfEmpty makes a line without stages give DateTime.MinValue, where Max alone would
    /// throw.
    /// </summary>
    public DateTime Get_LatestAddedTime() => DataCharacter_List.Select(static stage => stage.latestAddedTime).DefaultIfEmpty().Max();

    /// <summary>The stars of the first stage that opens one more slot; 0 when none does.</summary>
    public int Get_NeedStarForNextServantSlot()
    {
        // With one slot open, this finds the first stage whose servantSlotCount is 2 or more. A
        // stage without an evolution row compares as false and is passed over.
        int opened = OpenedServantSlotCount;
        return DataCharacter_List.Find(
            stage => stage.CharSubTableItem.EvolutionSubTableItem?.servantSlotCount > opened)?.CharSubTableItem.starCount ?? 0;
    }

    public List<DataSkill> Get_DataSkill_List() => [.. DataCharacter_List.SelectMany(static stage => stage.dataSkill_List)];

    public int Get_TotalSkillLevel() => Get_DataSkill_List().Sum(static skill => skill.Level);

    /// <summary>
    /// Also true for a line without skills, since TrueForAll accepts an empty list.
    /// </summary>
    public bool IsMaxLevelAllSkill() => Get_DataSkill_List().TrueForAll(static skill => skill.IsMaxLevel);

    public int Get_GoddessLevelForLevelLimitRelease() =>
        playerData.table.Get_SubTable<SubTable_GoddessLevel>().Get_NeedGoddessLevel(level, CharacterType, RarityId);

    public float Get_BestPowerAmount() => Get_BestDataCharacter()?.Get_StatForWindow().Get_PowerAmount(playerData.table) ?? 0;

    /// <summary>
    /// Held means copies now, not everHave, so a stage whose last copy was used up no longer
    /// counts.
    /// </summary>
    private DataCharacter? Get_HighestHeldStage() => DataCharacter_List.FindLast(static stage => stage.count > 0);
}
