/*
 * Keeps running counts of combining, obtaining and spawning dragons. Each Apply method changes its
 * count before raising its event, so listeners read the new total.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_Character
{
    public long UncommonCombineCount => _uncommonCombineCount;

    public long TotalUncommonGetCount => _totalUncommonGetCount;

    public long CommonCombineCount => _commonCombineCount;

    public long CommonSpawnCount => _commonSpawnCount;

    public long Get_CombineCount(string p_CharacterId)
    {
        Check_Dic(p_CharacterId, characterCombineCount_Dic);
        // An id without an entry reads as 0, which lets Apply_CombineCount start from nothing.
        return characterCombineCount_Dic.GetValueOrDefault(p_CharacterId);
    }

    public void Apply_CombineCount(string p_ConsumedId, string p_ObtainedId)
    {
        // Counted under the dragon used up, not the one gained: a stored 4 becomes 5 for
        // p_ConsumedId, while p_ObtainedId only reaches the listeners.
        characterCombineCount_Dic[p_ConsumedId] = Get_CombineCount(p_ConsumedId) + 1;
        OnApplied_CharacterCombined?.Invoke(p_ConsumedId, p_ObtainedId);
    }

    public void Apply_UncommonCombineCount(string p_ObtainedId, long p_AddCount)
    {
        _uncommonCombineCount += p_AddCount;
        // Raised once per call whatever the amount, so a listener that needs the number must read
        // the total.
        OnApplied_UncommonCombineCount?.Invoke(p_ObtainedId);
    }

    public void Apply_TotalUncommonGetCount(long p_AddCount)
    {
        _totalUncommonGetCount += p_AddCount;
        OnApplied_TotalUncommonGetCount?.Invoke();
    }

    public void Apply_CommonCombineCountAdd()
    {
        _commonCombineCount++;
        OnApplied_CommonCombineCount?.Invoke();
    }

    public void Apply_CommonSpawnCountAdd(long p_Count)
    {
        _commonSpawnCount += p_Count;
        OnApplied_CommonSpawnCount?.Invoke();
    }

    public void Check_Dic<TKey, TValue>(TKey p_Key, SerializableDictionary<TKey, TValue> p_Dictionary) where TKey : notnull =>
        Check.ValidKey(p_Key, p_Dictionary);
}
