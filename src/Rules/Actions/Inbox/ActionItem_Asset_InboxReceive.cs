/*
 * Run gives the player the content of one mail and marks the mail as received. The mail must
 * exist, be unused, be in time and hold an asset; these checks come before any change. Afterwards
 * the notification goes, the inbox tells its listeners, and the added assets are offered to the
 * campaign team.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>Takes the asset out of a mail.</summary>
public sealed class ActionItem_Asset_InboxReceive : ClientActionItem
{
    public string inboxItemKey = "";
    [XmlIgnore] public FailType failType;
    [XmlIgnore] public List<Asset> addedAsset_List = [];
    [XmlIgnore] public List<EnterBattleCharacterInfo> enterBattleCharacterInfoList = [];

    public enum FailType { Expired }

    public static ActionItem_Asset_InboxReceive Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_InboxItemKey) =>
        Start(new ActionItem_Asset_InboxReceive { inboxItemKey = p_InboxItemKey }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        AssetInboxItem? mail = Assets.Get_Asset<AssetInboxItem>(inboxItemKey);
        // Matches a missing mail as well as a used one; the message below tells them apart.
        if (mail is not { isUsed: false })
        {
            RulesLog.Error(mail == null ? $"해당 키에 대한 AssetInboxItem이 없습니다. inboxItemKey : {inboxItemKey}" : "이미 받은 우편입니다.");
            return Error();
        }
        // Goes by the time and not by stateType, so a late mail is refused even before
        // ActionItem_Asset_InboxExpire has marked it.
        if (mail.IsExpired(actionDateTime)) return Fail(out failType, FailType.Expired);
        if (mail.asset == null)
        {
            RulesLog.Error($"우편에 애셋이 존재하지 않습니다. inboxItemKey : {inboxItemKey}");
            return Error();
        }
        addedAsset_List = Apply_Add(mail.asset);
        // This flag is what refuses a second receipt, and usedTime starts the wait until
        // ActionItem_Asset_InboxDelete removes the mail.
        mail.isUsed = true;
        mail.usedType = InboxUsedType.My;
        mail.usedTime = actionDateTime;
        mail.usedBy = "";
        mail.stateType = InboxStateType.Received;
        playerData.SubPlayerData_Noti.Apply_RemoveKey(NotiInfoId.MainMenu_Inbox, inboxItemKey);
        Get<SubPlayerData_Inbox>().Invoke_ReceiveInbox(mail);
        // Needs the list of what was really added, so it has to follow Apply_Add.
        enterBattleCharacterInfoList = Characters.Apply_AddMemberToCampaignTeam_FromAsset(addedAsset_List, false);
        // Built last, when the mail already carries its used time and its received state.
        actionLog = new Log { receivedMail = new(mail) };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public Mail receivedMail = new();
    }
}
