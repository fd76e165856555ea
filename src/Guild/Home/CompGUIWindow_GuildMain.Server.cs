/*
 * Carries the guild window's talk with the server. Each CR_Server_ method builds a request and
 * sends it through Ask, directly or by way of Leave, and the continuation runs only when
 * GuildUtil.ShowMessageBox accepts the result. Show_Guild is the largest continuation: it decodes
 * the guild, keeps it in dataGuild and fills the window. The notice and dissolution requests read
 * dataGuild afterwards, so they need an earlier successful load.
 */
using static ROzuredura.GuildActionRequest;

namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildMain
{
    private void CR_Server_SelectDataGuild() => Ask(new() { actionType = ActionType.SelectDataGuild, dataGuild = { uid = Own.uid } }, Show_Guild);

    internal void Show_Guild(GuildActionResponse p_Response)
    {
        string caller = $"{nameof(CompGUIWindow_GuildMain)}.{nameof(Show_Guild)}() ";
        // The field is overwritten before the check, so a failed conversion leaves it null, and
        // the handlers that test it refuse until a later answer can be decoded.
        dataGuild = GuildUtil.ConvertBinaryToData<DataGuild>(p_Response.dataGuildBinary, caller);
        if (dataGuild is not { } guild) return;
        compEmblemGroup.Init(guild.emblem);
        (nameText.text, noticeText.text) = (guild.name, guild.notice);
        guildActivityRankText.text = JTableManager.Get_StringFormat(Str_Word_Rank, p_Response.guildActivityRank);

        // The emblem, name, notice and rank are already drawn here. A damaged member record stops
        // the rest, so circle, lists, role buttons and count keep what they showed before.
        if (Get_Members(p_Response, caller) is not { } members) return;
        long score = Own.activityScore_CurrentSeason_Guild;
        // Sorting a bool descending puts true first, and the sort is stable: the player leads and
        // the others keep the server's order. Sit gives the first entry the nearest seat.
        circle.Sit([.. members.OrderByDescending(static member => member.playerUid == Player.uid)]);
        compMarathonReward.Init(score, guild.uid);
        compGuildMemberGroup.Init(members, guild.uid, score);
        compGuildMemberManage.Init(members, guild.uid, score);
        ChangeCompRoleTypeState(Own.roleType, guild.joinType);
        guildMemberCountText.text = $"({members.Count}/{guild.memberMaxCount})";
        newSeasonPopGo.SetActive(Own.activityScore_IsNew);
        if (Own.isNewOwner)
            GuildUtil.Notice(Str_UI_GuildConfirmPopup_GuildForceDelegateMsg, Str_Word_Confirm,
                static () => ActionItem_Guild_SetIsNewOwner.Run(Player, JTimer.Get_UTCNow()));
        CompGUIChat.Instance?.Reconnect();
    }

    /// <summary>Where everybody may come in, nobody knocks at the master's door.</summary>
    private void ChangeCompRoleTypeState(GuildRoleType p_RoleType, GuildJoinType p_JoinType)
    {
        // Apply goes first, since the Owner state covers the letters button as well; run
        // afterwards, it could undo the hiding.
        compRoleTypeState.Apply($"{p_RoleType}");
        if (p_RoleType == GuildRoleType.Owner && p_JoinType == GuildJoinType.Open) guildJoinWaitButtonGo.SetActive(false);
    }

    private void CR_Server_SelectJoinWaitList() => Ask(new() { actionType = ActionType.SelectJoinWaitList, dataGuild = { uid = Own.uid } }, answer =>
    {
        // The pop opens only once every applicant could be decoded, so damaged data never shows a
        // partial list.
        if (Get_Members(answer, $"{nameof(CompGUIWindow_GuildMain)}.{nameof(CR_Server_SelectJoinWaitList)}() ") is not { } applicants) return;
        joinWaitPop.SetActive(true);
        compGuildJoinWaitManage.Init(applicants, Own.uid, Own.activityScore_CurrentSeason_Guild);
    });

    private void CR_Server_MemberLeave() => Leave(
        new() { actionType = ActionType.MemberLeave, dataGuild = { uid = Own.uid } }, Str_UI_Guild_PopConfirmGuildWithdrawalCompleteMsg,
        Str_UI_Guild_PopConfirmGuildWithdrawalCompleteTitle);

    /// <summary>
    /// The unchecked dataGuild relies on Confirm_Known, which offers the confirmation only while it
    /// is set.
    /// </summary>
    private void CR_Server_GuildDissolution() => Leave(
        new() { actionType = ActionType.GuildDissolution, dataGuild = dataGuild!, netDataGuildMember = Own.Create_NetDataGuildMember() },
        Str_UI_Guild_PopConfirmGuildDisbandCompleteMsg, Str_UI_Guild_PopConfirmGuildDisbandCompleteTitle);

    private void CR_Server_NoticeModify(string p_Notice) => Ask(
        new() { actionType = ActionType.NoticeModify, dataGuild = { uid = dataGuild!.uid, notice = p_Notice } }, _ =>
        {
            GuildUtil.Praise(Str_UI_Guild_SimpleMsgSuccessChangeCompleteMsg);
            // Changed only after the server has agreed. The stored notice is what the next edit
            // starts from and what Apply compares against, so it must move together with the
            // visible text.
            dataGuild.notice = noticeText.text = p_Notice;
            SetActiveNoticeModify(false);
        });

    /// <summary>Who leaves by his own will knows it: nobody has to tell him later.</summary>
    private void Leave(GuildActionRequest p_Request, string p_StrId, string p_TitleId)
    {
        // Runs before the request leaves, so unlike the steps below it does not wait for the
        // server's consent.
        ActionItem_Guild_SetRefreshState_IsForce.Run(Player, JTimer.Get_UTCNow());
        Ask(p_Request, _ =>
        {
            if (Own.isReleaseGuild) ActionItem_Guild_SetIsReleaseGuild.Run(Player, JTimer.Get_UTCNow());
            // From here the handlers that test dataGuild refuse. A rejected request never gets
            // this far and leaves data, chat and window as they were.
            dataGuild = null;
            GuildUtil.Notice(p_StrId, p_TitleId);
            CompGUIChat.Instance?.Disconnect();
            CompGUIWindowManager.Instance!.Close_Window();
        });
    }

    /// <summary>
    /// The caller's name is rebuilt from the action type: NoticeModify gives
    /// "CompGUIWindow_GuildMain.CR_Server_NoticeModify() ". A new request method should therefore
    /// be named after its ActionType. When the result is not accepted, p_Then is dropped without a
    /// call.
    /// </summary>
    private static void Ask(GuildActionRequest p_Request, Action<GuildActionResponse> p_Then) => GuildUtil.Ask<GuildActionResponse>(
        done => new JWWW.RequestExecutor_GuildAction(p_Request, done).Answered, answer =>
        {
            if (GuildUtil.ShowMessageBox(answer.resultType, $"{nameof(CompGUIWindow_GuildMain)}.CR_Server_{p_Request.actionType}() ")) p_Then(answer);
        });

    /// <summary>All of them, or none when a record is damaged.</summary>
    private static List<NetDataGuildMember>? Get_Members(GuildActionResponse p_Response, string p_Caller)
    {
        // No records give an empty list, which callers treat as success; only null means failure.
        List<NetDataGuildMember> members = [];
        foreach (byte[] binary in p_Response.netDataGuildMemberBinaryList)
        {
            if (GuildUtil.ConvertBinaryToData<NetDataGuildMember>(binary, p_Caller) is not { } member) return null;
            members.Add(member);
        }
        return members;
    }
}
