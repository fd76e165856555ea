/*
 * Finds the player's mail by the key of the one passed in, checks that it is still open and marks
 * it as used by the operator.
 */
namespace ROzuredura;

/// <summary>An operator takes a mail back that was not received yet.</summary>
public sealed class ServerActionItem_Asset_InboxRecover : ServerActionItem
{
    public AssetInboxItem? assetInboxItem;
    public string adminId = "";

    public static ServerActionItem_Asset_InboxRecover Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, AssetInboxItem p_AssetInboxItem, string p_AdminId) =>
        Start(new ServerActionItem_Asset_InboxRecover { assetInboxItem = p_AssetInboxItem, adminId = p_AdminId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        // The mail passed in gives only its key and its isUsed flag; the changes go to the one
        // found among the player's assets.
        if (assetInboxItem == null || Assets.Get_Asset<AssetInboxItem>(assetInboxItem.Key) is not { } mail) return Error();
        // One of the two being used is enough to fail. Expiry is judged at the action's time.
        if (assetInboxItem.isUsed || mail.isUsed || mail.IsExpired(actionDateTime)) return Fail();

        playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId.MainMenu_Inbox, mail.Key);
        mail.isUsed = true;
        mail.usedTime = actionDateTime;
        mail.usedType = InboxUsedType.Admin;
        mail.usedBy = adminId;
        mail.stateType = InboxStateType.Recovered;
        // Called once the fields above are set, so that it gets the mail as already closed.
        Get<SubPlayerData_Inbox>().Invoke_ReceiveInbox(mail);
        actionLog = new Log { recoveredMail = new(mail) };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public Mail recoveredMail = new();
    }
}
