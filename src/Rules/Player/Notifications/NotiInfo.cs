using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>A red dot. It is lit by a key of its own or by a lit child, unless a disable key suppresses it.</summary>
public sealed class NotiInfo
{
    public string id = "";
    public List<string> childrenNotiInfoId_List = [];
    public List<string> parentsNotiInfoId_List = [];
    public List<string> key_List = [];
    public List<string> disableKey_List = [];

    [XmlIgnore] public HashSet<string> key_HashSet = [];
    [XmlIgnore] public HashSet<string> disableKey_HashSet = [];
    private SubPlayerData_Abstract_Noti _subPlayerData_Noti = null!;

    /// <summary>Called with the new state whenever this dot or one below it may have changed.</summary>
    public event Action<bool>? action;

    public bool IsOn
    {
        get
        {
            if (disableKey_HashSet.Count > 0) return false;
            if (key_HashSet.Count > 0) return true;
            foreach (string child in childrenNotiInfoId_List)
                if (_subPlayerData_Noti.notiInfo_Dic.TryGetValue(child, out NotiInfo? info) && info.IsOn) return true;
            return false;
        }
    }

    public void Contract(SubPlayerData_Abstract_Noti p_SubPlayerData_Noti)
    {
        _subPlayerData_Noti = p_SubPlayerData_Noti;
        key_HashSet = [.. key_List];
        disableKey_HashSet = [.. disableKey_List];
    }

    public void InvokeAction()
    {
        action?.Invoke(IsOn);
        foreach (string parent in parentsNotiInfoId_List)
        {
            if (_subPlayerData_Noti.Get_NotiInfo(parent) is not { } info) return;
            info.InvokeAction();
        }
    }
}
