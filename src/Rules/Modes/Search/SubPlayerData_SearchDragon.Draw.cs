/*
 * Draws wild dragons and decides taming attempts from stored seeds, which move on by one after
 * each use so that the next draw differs. Apply_Search calls Apply_Find until enough different
 * dragons are found. Apply_Taming then rolls with the seed of the chosen slot, while Apply_Catch
 * succeeds without a roll. Both hand the dragon over through Add_Dragon.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_SearchDragon
{
    /// <summary>
    /// Repeated dragons are not added, so without this cap a table that can yield only one dragon
    /// would keep Apply_Search looping forever.
    /// </summary>
    private const int MaxDrawsPerSearch = 1000;

    public string? Apply_Find()
    {
        List<SubTableItem_Search> rows = [.. _subTable_Search.tableItem_Dic.Values];
        int index = PlayerData.Pick_Index([.. rows.Select(row => row.appearanceWeight)], _searchSeed, 0);
        // Moves on even when the pick failed. Past int.MaxValue the seed wraps around to negative
        // values instead of throwing.
        unchecked { _searchSeed++; }
        if (index >= 0) return rows[index].characterId;
        RulesLog.Error("weightList가 정상적이지 않습니다.");
        return null;
    }

    public void Apply_Search()
    {
        _dataTaming_List = [];
        for (int draws = 0; _dataTaming_List.Count < DragonCountAtSearch; draws++)
        {
            if (draws == MaxDrawsPerSearch || Apply_Find() is not { } characterId)
            {
                RulesLog.Error($"The search table yields only {_dataTaming_List.Count} different dragons.");
                break;
            }
            // A repeat is dropped but has used up a seed step: draws of A, A, B fill the list with
            // A and B and move the seed by three.
            if (Get_DataTaming(characterId) == null) _dataTaming_List.Add(Create_DataTaming(characterId));
        }
        _totalSearchCount++;
        OnApplied_Search?.Invoke();
    }

    /// <summary>One try at the find of a slot: tamed or not, or nothing when the try cannot be made.</summary>
    public bool? Apply_Taming(int p_DataTamingIndex, out int o_EffectIndex)
    {
        o_EffectIndex = 0;
        if (Get_DataTaming(p_DataTamingIndex) is not { } find)
        {
            RulesLog.Error($"DataTaming이 존재하지 않습니다. index : {p_DataTamingIndex}");
            return null;
        }
        // Find and seed are matched by slot, so a find without a seed at the same index cannot be
        // rolled.
        if (p_DataTamingIndex >= _tamingSeed_List.Count)
        {
            RulesLog.Error($"TamingSeed가 존재하지 않습니다. index : {p_DataTamingIndex}");
            return null;
        }
        if (find.remainTamingCount <= 0)
        {
            RulesLog.Error($"길들이기 남은 횟수가 부족합니다. index : {p_DataTamingIndex}");
            return null;
        }
        if (_subTable_Search.Get_Item(find.characterId) is not { } row) return null;

        // The checks above come first, so a null result costs neither a try nor a seed step.
        int seed = _tamingSeed_List[p_DataTamingIndex];
        find.remainTamingCount--;
        LongFloat chance = find.isFirst ? row.firstTamingChance : row.tamingChance;
        // A multipliedValue of 2,500,000 succeeds on rolls up to 2500, because the roll is
        // multiplied by 1000 before the comparison.
        bool isTamed = chance.multipliedValue >= RandomUtil.Range(seed, 1, 10000, 0) * 1000L;
        if (isTamed) Add_Dragon(find);

        // The effect is picked with the same seed as the roll; only then is seed + 1 stored for
        // the next try in this slot.
        o_EffectIndex = Pick_Effect(seed, isTamed);
        _tamingSeed_List[p_DataTamingIndex] = unchecked(seed + 1);
        _totalTamingTryCount++;
        OnApplied_TamingTry?.Invoke(find.characterId);
        if (!isTamed) return false;

        _totalTamingSuccessCount++;
        OnApplied_TamingSuccess?.Invoke(find.characterId);
        return true;
    }

    /// <summary>
    /// Needs the dragon to be among the current finds, and uses up neither a try nor a seed.
    /// </summary>
    public bool Apply_Catch(string p_CharacterId)
    {
        if (Get_ValidDataTaming(p_CharacterId) is not { } find) return false;
        Add_Dragon(find);
        _totalCatchCount++;
        OnApplied_Catch?.Invoke(p_CharacterId);
        return true;
    }

    public bool Apply_SetTamingSeed(int p_Index, int p_Seed)
    {
        if (p_Index < 0)
        {
            RulesLog.Error($"인덱스는 음수일 수 없습니다. p_Index : {p_Index}");
            return false;
        }
        if (p_Index >= _tamingSeed_List.Count)
        {
            RulesLog.Error($"인덱스가 _tamingSeed_List의 범위를 벗어났습니다. p_Index : {p_Index}, ListCount : {_tamingSeed_List.Count}");
            return false;
        }
        _tamingSeed_List[p_Index] = p_Seed;
        return true;
    }

    private void Add_Dragon(DataTaming p_Find)
    {
        p_Find.isTamed = true;
        playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(p_Find.characterId)?.Apply_Add_Count(1, true);
    }

    private int Pick_Effect(int p_Seed, bool p_IsTamed)
    {
        var effects = playerData.table.Get_SubTable<SubTable_SearchDragonTamingEffect>().tableItem_Dic.Values;
        // The result is a position among the effect rows in table order, drawn with the weights
        // that belong to the outcome.
        return PlayerData.Pick_Index([.. effects.Select(effect => p_IsTamed ? effect.weightOnSuccess : effect.weightOnFail)], p_Seed, 0);
    }
}
