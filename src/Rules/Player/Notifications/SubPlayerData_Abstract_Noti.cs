/*
 * Keeps the dots by id and the links between them. A link is written on both ends, because IsOn
 * searches down through the children while InvokeAction reports up through the parents. Stored
 * dots must pass through Contract_Data before their keys are read or changed, since that fills the
 * key sets and gives each dot its way back to this tree.
 */
namespace ROzuredura;

/// <summary>The tree of red dots. Other parts light a dot by adding a key, the reason, and put it out by removing it.</summary>
public abstract partial class SubPlayerData_Abstract_Noti : SubPlayerData
{
    public SortedSerializableDictionary<string, NotiInfo> notiInfo_Dic = [];

    public override void Contract_Data()
    {
        foreach (NotiInfo info in notiInfo_Dic.Values) info.Contract(this);
    }

    public bool Get_NotiInfo_IsOn(string p_NotiInfoId) => Get_NotiInfo(p_NotiInfoId) is { IsOn: true };

    /// <summary>
    /// Logs an error for an unknown id. Has_NotiInfo asks the same without logging.
    /// </summary>
    public NotiInfo? Get_NotiInfo(string p_NotiInfoId)
    {
        if (notiInfo_Dic.TryGetValue(p_NotiInfoId, out NotiInfo? info)) return info;
        RulesLog.Error($"NotiInfo가 없습니다. {p_NotiInfoId}");
        return null;
    }

    public bool Has_NotiInfo(string p_NotiInfoId) => notiInfo_Dic.ContainsKey(p_NotiInfoId);

    /// <summary>
    /// The listener sits on the dot itself and is not called on subscribing, so the present state
    /// must be read separately. With an unknown id nothing is subscribed.
    /// </summary>
    public void Add_Event(string p_NotiInfoId, Action<bool> p_Action) => Get_NotiInfo(p_NotiInfoId)?.action += p_Action;

    public void Remove_Event(string p_NotiInfoId, Action<bool> p_Action) => Get_NotiInfo(p_NotiInfoId)?.action -= p_Action;

    public bool Apply_Create(string p_NotiInfoId)
    {
        if (Has_NotiInfo(p_NotiInfoId)) return false;
        var info = new NotiInfo { id = p_NotiInfoId };
        // A dot made after Contract_Data ran would otherwise have no tree to look up its parents
        // and children in.
        info.Contract(this);
        notiInfo_Dic.Add(p_NotiInfoId, info);
        return true;
    }

    public bool Apply_Destroy(string p_NotiInfoId)
    {
        if (!notiInfo_Dic.TryGetValue(p_NotiInfoId, out NotiInfo? info)) return false;
        // Both ends of each link must go, or neighbours would keep an id that leads nowhere. The
        // children themselves stay as dots, and no listener is told.
        foreach (string parentId in info.parentsNotiInfoId_List)
        {
            if (Get_Linked(parentId, "__parentNotiInfoId") is not { } parent) return false;
            parent.childrenNotiInfoId_List.Remove(p_NotiInfoId);
        }
        foreach (string childId in info.childrenNotiInfoId_List)
        {
            if (Get_Linked(childId, "__childNotiInfoId") is not { } child) return false;
            child.parentsNotiInfoId_List.Remove(p_NotiInfoId);
        }
        return notiInfo_Dic.Remove(p_NotiInfoId);
    }

    /// <summary>Hangs dots under another. The links must never form a circle.</summary>
    public bool Apply_AddChildren(string p_ParentNotiInfoId, params string[] p_ChildrenNotiInfoId)
    {
        if (Get_NotiInfo(p_ParentNotiInfoId) is not { } parent) return false;
        foreach (string childId in p_ChildrenNotiInfoId)
        {
            // Children named before an unknown one stay linked, those after it are not reached.
            if (Get_NotiInfo(childId) is not { } child) return false;
            // Checked on each side, so linking again after a load adds nothing twice.
            if (!child.parentsNotiInfoId_List.Contains(p_ParentNotiInfoId)) child.parentsNotiInfoId_List.Add(p_ParentNotiInfoId);
            if (!parent.childrenNotiInfoId_List.Contains(childId)) parent.childrenNotiInfoId_List.Add(childId);
        }
        return true;
    }

    private NotiInfo? Get_Linked(string p_NotiInfoId, string p_Role)
    {
        if (notiInfo_Dic.TryGetValue(p_NotiInfoId, out NotiInfo? info)) return info;
        RulesLog.Error($"{p_Role}가 없습니다. {p_NotiInfoId}");
        return null;
    }
}
