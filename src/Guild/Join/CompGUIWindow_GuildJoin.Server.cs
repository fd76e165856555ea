/*
 * Sends the join screen's requests to the server and turns the answers into lists, pops and window
 * changes. Each CR_Server method fills a GuildJoinRequest and hands it to Ask with a continuation,
 * which runs when GuildUtil.ShowMessageBox returns true for the answer's result. Show_Guilds also
 * renews joinWaitGuildUidList, the state that the flags and the detail pop read to choose between
 * joining and taking back.
 */
using static ROzuredura.GuildJoinRequest;

namespace ROzuredura;

public sealed partial class CompGUIWindow_GuildJoin
{
    private void CR_Server_GetGuildList() =>
        Ask(new() { actionType = ActionType.SelectNetDataGuildList }, nameof(CR_Server_GetGuildList), Show_Guilds);

    /// <summary>Until the next answer the player's copy knows whom he has asked.</summary>
    internal void Show_Guilds(GuildJoinResponse p_Response)
    {
        List<NetDataGuild> waiting = GuildUtil.Get_Guilds(p_Response.waitNetDataGuildBinaryList, nameof(Show_Guilds));
        // Has to be set before the lists are filled, because an item's Init looks its uid up here
        // through Get_JoinState. Filled the other way round, a guild just asked would still show
        // the join button.
        Own.joinWaitGuildUidList = [.. waiting.Select(static guild => guild.uid)];
        // The true drops locked guilds from the view, yet their uids stay in joinWaitGuildUidList.
        // A guild that was asked and then locked therefore still counts as asked wherever else it
        // is shown.
        waitViewGroupComp.Init(waiting.Select(static guild => new GuildRankInfo(guild)), true);
        Fill(recommandViewGroupComp, p_Response.recommandNetDataGuildBinaryList);
        Fill(openViewGroupComp, p_Response.openNetDataGuildBinaryList);

        static void Fill(CompGUIGuildDataViewGroup p_List, List<byte[]> p_Binaries) =>
            p_List.Init(GuildUtil.Get_Guilds(p_Binaries, nameof(Show_Guilds)).Select(static guild => new GuildRankInfo(guild)), true);
    }

    private void CR_Server_SearchGuild(string p_Name) => Ask(
        new() { actionType = ActionType.SelectNetDataGuildByName, dataGuild = { name = p_Name } }, nameof(CR_Server_SearchGuild), answer =>
        {
            // When no guild can be read from the answer nothing changes: the pop stays as it was,
            // and so does the caption.
            if (GuildUtil.ConvertBinaryToData<NetDataGuild>(answer.netDataGuildBinary, nameof(CR_Server_SearchGuild)) is not { } guild) return;
            // The zeros stand for score and rank. A flag has no text for either, so they are not
            // seen.
            findGuildDataViewItemComp.Init(guild, 0, 0);
            findCaptionStateGroupComp.Apply(CaptionOff);
            findGuildPop.SetActive(true);
        });

    private void CR_Server_GuildJoin(NetDataGuild p_Guild) => Ask(
        new()
        {
            actionType = ActionType.GuildJoin, dataGuild = p_Guild.ConvertToDataGuild(), netDataGuildMember = Own.Create_NetDataGuildMember(),
        },
        nameof(CR_Server_GuildJoin), _ =>
        {
            // The type comes from the copy of the guild that was clicked, not from the answer.
            // With Wait the player has only asked and stays outside, so the join window follows;
            // with Open he is a member at once and goes to the guild's main window. Lock has no
            // branch, since FromGUI_JoinButton_OnClicked turns it away first.
            if (p_Guild.joinType == GuildJoinType.Wait)
            {
                GuildUtil.Notice(Str_UI_Guild_SimpleMsgSuccessSignUpRequestCompleteMsg);
                Change(WindowId.GuildJoin);
            }
            else if (p_Guild.joinType == GuildJoinType.Open)
            {
                GuildUtil.Notice(Str_UI_Guild_PopConfirmSignUpCompleteMsg);
                Change(WindowId.GuildMain);
            }
        }, p_IsMembership: true);

    private void CR_Server_GuildJoinCancel(NetDataGuild p_Guild) => Ask(
        new() { actionType = ActionType.JoinWaitCancel, dataGuild = { uid = p_Guild.uid } }, nameof(CR_Server_GuildJoinCancel), static _ =>
        {
            GuildUtil.Praise(Str_UI_Guild_SimpleMsgInforCancelSignUpRequestCompleteMsg);
            Change(WindowId.GuildJoin);
        });

    private void CR_Server_FoundingGuild() => Ask(
        new()
        {
            actionType = ActionType.GuildFounding, dataGuild = dataModifierComp.newDataGuild, netDataGuildMember = Own.Create_NetDataGuildMember(),
        },
        nameof(CR_Server_FoundingGuild), _ =>
        {
            // The editor is closed here in the answer, so when the founding is refused it stays
            // open with what was typed.
            dataModifierComp.Node.SetActive(false);
            GuildUtil.Notice(Str_UI_Guild_PopConfirmGuildCreateComplateMsg, Str_UI_Guild_PopConfirmGuildCreateComplateTitle);
            Change(WindowId.GuildMain);
        }, p_IsMembership: true);

    /// <summary>What changes the player's membership asks the server to tell him anew, too.</summary>
    private static void Ask(GuildJoinRequest p_Request, string p_Step, Action<GuildJoinResponse> p_Then, bool p_IsMembership = false)
    {
        GuildUtil.Ask<GuildJoinResponse>(
            done =>
            {
                // Runs when GuildUtil.Ask calls this delegate, before the request is made, so the
                // mark is set whether or not the server then agrees.
                if (p_IsMembership) ActionItem_Guild_SetRefreshState_IsForce.Run(Player, JTimer.Get_UTCNow());
                return new JWWW.RequestExecutor_GuildJoin(p_Request, done).Answered;
            }, answer =>
            {
                if (GuildUtil.ShowMessageBox(answer.resultType, $"{nameof(CompGUIWindow_GuildJoin)}.{p_Step}() ")) p_Then(answer);
            });
    }

    private static void Change(WindowId p_WindowId) => CompGUIWindowManager.Instance!.Change_Window(p_WindowId, false);
}
