/*
 * Keeps the open or closed state of one content and checks it again when the level or the comeback
 * count changes. Contract_PlayerData must come first, then Contract to find the row, then
 * Contract_Event to subscribe. For each source the unlock check is subscribed before the noti
 * refresh, so the refresh already reads the new isUnlock.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>One feature that opens with the account's level and comebacks. While it is closed, the red dots that lead to it stay out.</summary>
public sealed class DataContent
{
    public string contentId = "";
    public bool isUnlock;
    /// <summary>
    /// Looked up again from contentId by Contract instead of being stored. Without a row both lock
    /// checks answer false, so Evaluate opens the content.
    /// </summary>
    [XmlIgnore] public SubTableItem_ContentUnlock? SubTableItem;
    private PlayerData _playerData = null!;

    public event Action? OnApplied_Unlock;

    public bool IsLock => !isUnlock;
    public string DisableKey => contentId;

    private SubPlayerData_Basic Basic => _playerData.Get_SubPlayerData<SubPlayerData_Basic>();
    private SubPlayerData_Campaign Campaign => _playerData.Get_SubPlayerData<SubPlayerData_Campaign>();

    public void Contract_PlayerData(PlayerData p_PlayerData) => _playerData = p_PlayerData;

    public void Contract() => SubTableItem = _playerData.table.Get_SubTable<SubTable_ContentUnlock>().Get_Item(contentId);

    public void Contract_Event()
    {
        Basic.OnApplied_Level += Apply_CheckAndInvoke_ContentUnlock;
        Basic.OnApplied_Level += Apply_Refresh_DisableNoti;
        Campaign.OnApplied_ComebackCount += Apply_CheckAndInvoke_ContentUnlock;
        Campaign.OnApplied_ComebackCount += Apply_Refresh_DisableNoti;
    }

    /// <summary>A content that the tables no longer know asks for nothing.</summary>
    public bool IsLockByGoddessLevel() => SubTableItem?.IsLockByGoddessLevel(Basic.Level) ?? false;

    public bool IsLockByComebackCount() => SubTableItem?.IsLockByComebackCount(Campaign.ComebackCount) ?? false;

    public void Apply_CheckAndInvoke_ContentUnlock()
    {
        // Events can only open a content, so OnApplied_Unlock fires at the change and not on later
        // level-ups. Closing again is possible only through Evaluate called directly.
        if (isUnlock) return;
        Evaluate();
        if (isUnlock) Invoke_Unlock();
    }

    public void Apply_Refresh_DisableNoti()
    {
        // Each content adds and removes only its own key. Without a row the loop is empty.
        foreach (string notiInfoId in SubTableItem?.disableNotiInfoId_List ?? [])
        {
            if (isUnlock) _playerData.SubPlayerData_Noti.Apply_RemoveDisableKey(notiInfoId, DisableKey);
            else _playerData.SubPlayerData_Noti.Apply_AddDisableKey(notiInfoId, DisableKey);
        }
    }

    public void Invoke_Unlock() => OnApplied_Unlock?.Invoke();

    internal void Evaluate() => isUnlock = !IsLockByGoddessLevel() && !IsLockByComebackCount();
}
