/*
 * Run moves unused mails past their expiry from Normal to Expired and removes their inbox
 * notification. The mails themselves stay in stock, as deletion is the work of
 * ActionItem_Asset_InboxDelete.
 */
namespace ROzuredura;

/// <summary>Marks the mails that can no longer be received.</summary>
public sealed class ActionItem_Asset_InboxExpire : ClientActionItem
{
    public static ActionItem_Asset_InboxExpire Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_Asset_InboxExpire(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var log = new Log();
        foreach (AssetInboxItem mail in Assets.Get_AssetList<AssetInboxItem>())
        {
            // The check for Normal makes the run repeatable: a mail that is marked already is
            // neither handled nor logged again.
            if (mail.isUsed || mail.stateType != InboxStateType.Normal || !mail.IsExpired(actionDateTime)) continue;
            playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId.MainMenu_Inbox, mail.Key);
            mail.stateType = InboxStateType.Expired;
            log.expiredMailList.Add(new(mail));
        }
        actionLog = log;
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public List<Mail> expiredMailList = [];
    }
}
