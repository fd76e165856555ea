/*
 * Run goes through the mails in stock, deletes those whose deletion time has come and logs them.
 * Listeners are told once, after the loop, and only if something was deleted.
 */
namespace ROzuredura;

/// <summary>Throws away mails that were received or expired long enough ago.</summary>
public sealed class ActionItem_Asset_InboxDelete : ClientActionItem
{
    public static ActionItem_Asset_InboxDelete Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_InboxDelete(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var inbox = Get<SubPlayerData_Inbox>();
        var log = new Log();
        foreach (AssetInboxItem mail in Assets.Get_AssetList<AssetInboxItem>())
        {
            // A mail whose time is exactly now is deleted as well.
            if (Get_DeletionTime(mail) > actionDateTime) continue;
            inbox.Apply_Delete_Inbox(mail);
            log.deletedMailList.Add(new(mail));
        }
        if (log.deletedMailList.Count > 0) inbox.Invoke_OnDeleteExpiredInboxList();
        actionLog = log;
        return Success();
    }

    /// <summary>
    /// The days count from the use of a mail, or from its expiry if it was not used. If both day
    /// counts add up to 10, a mail used on the 1st is due on the 11th.
    /// </summary>
    private static DateTime Get_DeletionTime(AssetInboxItem p_Mail) =>
        (p_Mail.isUsed ? p_Mail.usedTime : p_Mail.expireTime)
            .AddDaysForAction(AssetInboxItem.defaultDaysUntilDeletion + p_Mail.additionalDaysUntilDeletion);

    public sealed class Log : ActionLog
    {
        public List<Mail> deletedMailList = [];
    }
}
