/*
 * Handles what a guild's leader does with members and with those asking to join: handing over,
 * sending off, accepting and refusing. A click opens a confirmation in most cases, then a Request
 * method sends a GuildActionRequest and its continuation runs once the answer is accepted. Handing
 * over and sending off leave for the guild's main window, while accepting and refusing take the
 * people out of the shown list through Forget. The methods share checkedMembers, the uids that are
 * ticked.
 */
using static ROzuredura.GuildActionRequest;

namespace ROzuredura;

/// <summary>Who leads a guild hands it over, sends members off, and answers those at the door.</summary>
public sealed partial class CompGUIGuildMemberViewGroup
{
    /// <summary>
    /// The choice of members is checked after the confirmation, in Request_DelegateOwner.
    /// </summary>
    public void FromGUI_DelegateOwnerButton_OnClick() => GuildUtil.Confirm(
        Str_UI_GuildConfirmPopup_DelegateTitle, Str_UI_GuildConfirmPopup_DelegateMsg, Str_UI_GuildConfirmPopup_DelegateButton, Request_DelegateOwner);

    public void FromGUI_ReleaseMemberButton_OnClick() => GuildUtil.Confirm(
        Str_UI_GuildConfirmPopup_RemoveTitle, Str_UI_GuildConfirmPopup_RemoveMsg, Str_UI_GuildConfirmPopup_RemoveButton, Request_ReleaseMember,
        checkedMembers.Count);

    public void FromGUI_JoinRefuseAllButton_OnClick()
    {
        // Checked before the confirmation here, unlike handing over and sending off, because
        // Request_JoinRefuse does not check for an empty list.
        if (checkedMembers.Count == 0) Refusal.Pop_Plain(Str_UI_Guild_PopConfirmNeedSelectPlayerMsg);
        else GuildUtil.Confirm(
            Str_UI_GuildConfirmPopup_RefuseAllTitle, Str_UI_GuildConfirmPopup_RefuseAlMsg, Str_UI_GuildConfirmPopup_RefuseAlButton,
            () => Request_JoinRefuse([.. checkedMembers], () => Node.SetActive(false)), checkedMembers.Count);
    }

    public void FromGUI_JoinAcceptButton_OnClick(CompGUIGuildMemberViewItem p_Item) => GuildUtil.Confirm(
        Str_UI_GuildConfirmPopup_AcceptTitle, Str_UI_GuildConfirmPopup_AcceptMsg, Str_UI_GuildConfirmPopup_AcceptButton, () => Request(
            new() { actionType = ActionType.JoinAccept, netDataGuildMember = p_Item.netDataGuildMember, dataGuild = { uid = Own.uid } }, () =>
            {
                GuildUtil.Praise(Str_UI_Guild_SimpleMsgSuccessAcceptGuildSignRequestMsg);
                // Removes the person from the list before onAccepted runs, so a listener finds the
                // list already up to date.
                Forget([p_Item.playerUid]);
                onAccepted?.Invoke();
            }));

    /// <summary>
    /// Refusing one person goes out without a confirmation; refusing all those ticked asks first.
    /// </summary>
    public void FromGUI_JoinRefuseButton_OnClick(CompGUIGuildMemberViewItem p_Item) => Request_JoinRefuse([p_Item.playerUid]);

    private void Request_DelegateOwner()
    {
        // Two ticks or more are refused here, and none or the player himself in Is_OthersChecked.
        // So exactly one other member is left when checkedMembers[0] is read.
        if (checkedMembers.Count > 1) Refusal.Pop_Plain(Str_UI_GuildPopMemberManage_FailMsgDelegateOnlyOne);
        else if (Is_OthersChecked())
            Request(new() { actionType = ActionType.DelegateOwner, netDataGuildMember = { playerUid = checkedMembers[0] } }, static () =>
            {
                GuildUtil.Notice(Str_UI_GuildPopMemberManage_DelegateComplete);
                CompGUIWindowManager.Instance!.Change_Window(WindowId.GuildMain, false);
            });
    }

    private void Request_ReleaseMember()
    {
        if (!Is_OthersChecked()) return;
        // Taken now because the answer comes later, when the ticks may have changed. The notice
        // then names the number that was sent.
        int count = checkedMembers.Count;
        // The uids are copied into the request, so later ticks do not alter it. The forced refresh
        // is left out, as the player's own membership stays as it is.
        Request(new() { actionType = ActionType.ReleaseMember, playerUids = [.. checkedMembers], dataGuild = { uid = _uid } }, () =>
        {
            GuildUtil.Notice(Str_UI_Guild_PopConfirmReleaseComplateMsg, Str_UI_Guild_ReleaseComplateTitle, null, count);
            CompGUIWindowManager.Instance!.Change_Window(WindowId.GuildMain, false);
        }, p_IsForced: false);
    }

    /// <summary>
    /// p_Uids is used again in the answer by Forget, so it must not be checkedMembers itself: that
    /// list would be searched while it is being emptied. The callers pass a new list.
    /// </summary>
    private void Request_JoinRefuse(List<long> p_Uids, Action? p_Then = null) => Request(
        new() { actionType = ActionType.JoinRefuse, playerUids = p_Uids, dataGuild = { uid = Own.uid } }, () =>
        {
            GuildUtil.Praise(Str_UI_Guild_SimpleMsgInforDeclineGuildSignRequestMsg);
            Forget(p_Uids);
            p_Then?.Invoke();
        });

    /// <summary>Nobody can hand the guild to himself, or send himself off.</summary>
    private bool Is_OthersChecked()
    {
        bool isMe = checkedMembers.Contains(Player.uid);
        if (checkedMembers.Count > 0 && !isMe) return true;
        // With the player among those ticked he is told so, even if others are ticked too;
        // otherwise the list was empty and he is asked to choose.
        Refusal.Pop_Plain(isMe ? Str_UI_Guild_PopConfirmYouNotSelectedMsg : Str_UI_Guild_PopConfirmNeedSelectPlayerMsg);
        return false;
    }

    /// <summary>They have got their answer.</summary>
    private void Forget(List<long> p_Uids)
    {
        // The member and his tick go together. A tick left behind would keep counting and be sent
        // with the next request, though nobody sees it.
        netDataGuildMembers.RemoveAll(member => p_Uids.Contains(member.playerUid));
        checkedMembers.RemoveAll(p_Uids.Contains);
        Show_Members();
    }

    private static void Request(GuildActionRequest p_Request, Action p_Then, bool p_IsForced = true)
    {
        GuildUtil.Ask<GuildActionResponse>(
            done =>
            {
                // Set before the request is made, so it holds even when the server then says no.
                if (p_IsForced) ActionItem_Guild_SetRefreshState_IsForce.Run(Player, JTimer.Get_UTCNow());
                return new JWWW.RequestExecutor_GuildAction(p_Request, done).Answered;
            }, answer =>
            {
                // p_Then is left out unless ShowMessageBox returns true, so after a refused
                // request the list and the ticks stay as they were.
                if (GuildUtil.ShowMessageBox(answer.resultType, $"{nameof(CompGUIGuildMemberViewGroup)}.Response_{p_Request.actionType}() ")) p_Then();
            }, 0);
    }
}
