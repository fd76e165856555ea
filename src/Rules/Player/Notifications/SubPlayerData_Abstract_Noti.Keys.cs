/*
 * Changes the keys and disable keys of dots and reports the result up the tree. The single-dot
 * methods go through Change, which finds the dot, edits it and calls InvokeAction; the subtree
 * methods go through ClearTree and ClearChildren, which call each other down to the leaves. Each
 * key lives twice, in a list that is stored and in a set that IsOn reads, and the helpers at the
 * end keep both equal.
 */
namespace ROzuredura;

public abstract partial class SubPlayerData_Abstract_Noti
{
    /// <summary>
    /// True means that the dot exists, not that a key was new.
    /// </summary>
    public bool Apply_AddKey(string p_NotiInfoId, params string[] p_Keys) => Change(p_NotiInfoId, i => Add(i.key_List, i.key_HashSet, p_Keys));

    public bool Apply_RemoveKey(string p_NotiInfoId, params string[] p_Keys) => Change(p_NotiInfoId, i => Remove(i.key_List, i.key_HashSet, p_Keys));

    public bool Apply_ClearKey(string p_NotiInfoId) => Change(p_NotiInfoId, ClearKey);

    public bool Apply_ClearKeyIncludeChildren(string p_NotiInfoId) => ClearTree(p_NotiInfoId, ClearKey);

    /// <summary>
    /// The dot's own keys stay, so it can still be lit afterwards.
    /// </summary>
    public bool Apply_ClearKeyOnlyInChildren(string p_NotiInfoId) => ClearChildren(p_NotiInfoId, ClearKey);

    /// <summary>
    /// One disable key keeps the dot dark whatever else it holds, and a parent then sees it as off.
    /// The ordinary keys are kept, so removing the last disable key lets them light it again.
    /// </summary>
    public bool Apply_AddDisableKey(string p_NotiInfoId, params string[] p_Keys) =>
        Change(p_NotiInfoId, i => Add(i.disableKey_List, i.disableKey_HashSet, p_Keys));

    public bool Apply_RemoveDisableKey(string p_NotiInfoId, params string[] p_Keys) =>
        Change(p_NotiInfoId, i => Remove(i.disableKey_List, i.disableKey_HashSet, p_Keys));

    public bool Apply_ClearDisableKey(string p_NotiInfoId) => Change(p_NotiInfoId, ClearDisableKey);

    public bool Apply_ClearDisableKeyIncludeChildren(string p_NotiInfoId) => ClearTree(p_NotiInfoId, ClearDisableKey);

    public bool Apply_ClearDisableKeyOnlyInChildren(string p_NotiInfoId) => ClearChildren(p_NotiInfoId, ClearDisableKey);

    /// <summary>Changes a dot and tells it and everything above it, also when nothing turned out different.</summary>
    private bool Change(string p_NotiInfoId, Action<NotiInfo> p_Change)
    {
        if (Get_NotiInfo(p_NotiInfoId) is not { } info) return false;
        p_Change(info);
        info.InvokeAction();
        return true;
    }

    private bool ClearTree(string p_NotiInfoId, Action<NotiInfo> p_Clear)
    {
        if (Get_NotiInfo(p_NotiInfoId) is not { } info) return false;
        // Cleared before the children, because each child reports upwards and would otherwise find
        // this dot still lit by its old keys.
        p_Clear(info);
        if (!ClearChildren(p_NotiInfoId, p_Clear)) return false;
        // A dot without children gets its only report here.
        info.InvokeAction();
        return true;
    }

    /// <summary>
    /// Stops at the first child that has no dot. A dot without children counts as success.
    /// </summary>
    private bool ClearChildren(string p_NotiInfoId, Action<NotiInfo> p_Clear) =>
        Get_NotiInfo(p_NotiInfoId) is { } info && info.childrenNotiInfoId_List.TrueForAll(c => ClearTree(c, p_Clear));

    private static void ClearKey(NotiInfo p_Info)
    {
        p_Info.key_List.Clear();
        p_Info.key_HashSet.Clear();
    }

    private static void ClearDisableKey(NotiInfo p_Info)
    {
        p_Info.disableKey_List.Clear();
        p_Info.disableKey_HashSet.Clear();
    }

    private static void Add(List<string> p_List, HashSet<string> p_Set, string[] p_Keys)
    {
        // The set decides whether a key is new, so adding the same one twice leaves a single list
        // entry and one removal is enough.
        foreach (string key in p_Keys)
            if (p_Set.Add(key)) p_List.Add(key);
    }

    private static void Remove(List<string> p_List, HashSet<string> p_Set, string[] p_Keys)
    {
        foreach (string key in p_Keys)
            if (p_Set.Remove(key)) p_List.Remove(key);
    }
}
