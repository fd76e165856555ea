/*
 * Reports a key that a dictionary lacks by logging it; nothing is thrown, so the caller runs on.
 */
namespace ROzuredura;

public static class Check
{
    public static bool Check_ParamCount_for_StringFormat(string p_String, int p_ParamCount) => true;

    public static void ValidKey<TKey, TValue>(TKey p_Key, IReadOnlyDictionary<TKey, TValue> p_Dic)
    {
        if (!p_Dic.ContainsKey(p_Key)) RulesLog.Error($"해당 키가 존재하지 않습니다. key : {p_Key}");
    }
}
