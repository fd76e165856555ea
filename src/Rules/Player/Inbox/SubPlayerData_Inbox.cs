/*
 * Puts a mail into the wallet and takes it out again, keeping the inbox dot in step. Both paths
 * follow one order: the asset changes first, then the mail's Key is added to or removed from
 * MainMenu_Inbox, and last the event is raised, so a listener finds wallet and dot already
 * updated. Receiving a mail and clearing expired ones are merely announced here, through the two
 * Invoke methods.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Where mails are added and deleted. They lie in the wallet like every other asset.</summary>
public sealed class SubPlayerData_Inbox : SubPlayerData
{
    public event Action<AssetInboxItem>? OnApplied_AddInbox;
    public event Action<AssetInboxItem>? OnApplied_ReceiveInbox;
    public event Action<AssetInboxItem>? OnApplied_DeleteInbox;
    public event Action? OnApplied_DeleteExpiredInboxList;

    [XmlIgnore] public List<AssetInboxItem> AssetInboxItem_List => playerData.SubPlayerData_Asset.Get_AssetList<AssetInboxItem>();

    public override void SetInitialData() { }

    public override void Contract_Data() { }

    /// <summary>Sends the player a mail that can be received for a number of days.</summary>
    public AssetInboxItem Apply_Add_Inbox(string p_TitleStrId, string[]? p_TitleStrFormatParamArray, Asset p_Asset, int p_Days)
    {
        // The mail is dated by the last action that ran, not by the system clock, and the expiry
        // is counted from that same moment.
        DateTime created = playerData.SubPlayerData_Action.lastActionRun_UtcTime;
        return Apply_Add_Inbox(p_TitleStrId, p_TitleStrFormatParamArray, p_Asset, created, created.AddDaysForAction(p_Days));
    }

    public AssetInboxItem Apply_Add_Inbox(
        string p_TitleStrId, string[]? p_TitleStrFormatParamArray, Asset p_Asset, DateTime p_CreateTime,
        DateTime p_ExpireTime)
    {
        var mail = AssetInboxItem.CreateDefault(
            playerData, InboxSenderType.Me, 0, null, p_TitleStrId, p_TitleStrFormatParamArray, p_Asset, p_CreateTime, p_ExpireTime, "");
        Apply_Add_Inbox(mail);
        return mail;
    }

    public void Apply_Add_Inbox(AssetInboxItem p_AssetInboxItem)
    {
        playerData.SubPlayerData_Asset.Apply_Add_Asset(p_AssetInboxItem, out _);
        // Each mail lights the dot under its own Key. With two mails in the box, deleting one
        // leaves the other's key, so the dot stays lit.
        playerData.SubPlayerData_Noti.Apply_AddKey(NotiInfoId.MainMenu_Inbox, p_AssetInboxItem.Key);
        OnApplied_AddInbox?.Invoke(p_AssetInboxItem);
    }

    public void Apply_Delete_Inbox(AssetInboxItem p_AssetInboxItem)
    {
        playerData.SubPlayerData_Asset.Apply_Consume_Asset(p_AssetInboxItem, out _);
        playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId.MainMenu_Inbox, p_AssetInboxItem.Key);
        OnApplied_DeleteInbox?.Invoke(p_AssetInboxItem);
    }

    /// <summary>
    /// FindAll builds a new list, so mails may be deleted while the caller walks the result.
    /// </summary>
    public List<AssetInboxItem> Get_UseableAssetInboxItem_List(DateTime p_UtcTime) =>
        AssetInboxItem_List.FindAll(m => !m.isUsed && !m.IsExpired(p_UtcTime));

    /// <summary>
    /// Does not look at isUsed, so a used mail past its time counts too.
    /// </summary>
    public bool IsExist_ExpiredInbox(DateTime p_UtcTime) => AssetInboxItem_List.Exists(m => m.IsExpired(p_UtcTime));

    public void Invoke_ReceiveInbox(AssetInboxItem p_AssetInboxItem) => OnApplied_ReceiveInbox?.Invoke(p_AssetInboxItem);

    public void Invoke_OnDeleteExpiredInboxList() => OnApplied_DeleteExpiredInboxList?.Invoke();
}
