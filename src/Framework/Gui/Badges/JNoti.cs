/*
 * Turns a set of nodes on while any followed notice is on. WhenEnabled subscribes to each id and
 * WhenDisabled unsubscribes; between them the NotiInfoId setter swaps the main id. A change leads
 * to Refresh, which asks about all ids again.
 */
namespace ROzuredura;

/// <summary>The red dot: shown while any of the player's notices that it follows is on.</summary>
public sealed class JNoti : Component
{
    public string notiInfoId = "";
    public List<string> additinalNotiInfoIdList = [];
    public List<Node> go_List = [];

    /// <summary>
    /// Subscribing and unsubscribing both walk this list, so it must hold the same ids at both
    /// times. While enabled, change the main id through NotiInfoId, not the field.
    /// </summary>
    public List<string> TotalNotiInfoIdList => notiInfoId == "" ? [.. additinalNotiInfoIdList] : [notiInfoId, .. additinalNotiInfoIdList];

    private static SubPlayerData_Abstract_Noti Noti => JPlayerDataManager.MyPlayerData.SubPlayerData_Noti!;

    public string NotiInfoId
    {
        get => notiInfoId;
        set
        {
            if (!Check_LogIn()) return;
            // The old id must be released before it is overwritten, or its handler would stay.
            if (notiInfoId != "") Noti.Remove_Event(notiInfoId, OnNotiChanged);
            notiInfoId = value;
            // When not running the id is only stored; WhenEnabled subscribes to it later.
            if (!IsRunning) return;
            if (notiInfoId != "") Noti.Add_Event(notiInfoId, OnNotiChanged);
            Refresh();
        }
    }

    protected override void WhenEnabled()
    {
        if (!Check_LogIn()) return;
        foreach (string id in TotalNotiInfoIdList) Noti.Add_Event(id, OnNotiChanged);
        Refresh();
    }

    protected override void WhenDisabled()
    {
        // IsNull is asked first, so that without a JWWW the login check and its error message are
        // skipped.
        if (JWWW.IsNull || !Check_LogIn()) return;
        foreach (string id in TotalNotiInfoIdList) Noti.Remove_Event(id, OnNotiChanged);
        Show(false);
    }

    public void Refresh() => Show(TotalNotiInfoIdList.Exists(Noti.Get_NotiInfo_IsOn));

    /// <summary>
    /// The flag speaks for one id only, and another may still be on, so all are asked again.
    /// </summary>
    private void OnNotiChanged(bool p_IsActive) => Refresh();

    private void Show(bool p_IsOn)
    {
        foreach (Node go in go_List) go.SetActive(p_IsOn);
    }

    private static bool Check_LogIn()
    {
        if (JWWW.IsLogInDone) return true;
        RulesLog.Error("로그인후에만 사용할 수 있습니다.");
        return false;
    }
}
