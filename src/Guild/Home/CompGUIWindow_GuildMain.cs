/*
 * Holds the guild window's state and answers its buttons. Enter, ReEnter and the closing of the
 * guild editor all lead to Init, which closes the pops, ends a notice edit, writes the season
 * times and asks the server for the guild. The answer arrives in Show_Guild, which sets dataGuild;
 * the handlers for editing, leaving and dissolving do nothing to the guild while that is null. The
 * required members are parts of the tree and are supplied by Template.
 */
namespace ROzuredura;

/// <summary>The guild at home: its members around the fire, the week's track, the notice, and whatever its leaders decide.</summary>
public sealed partial class CompGUIWindow_GuildMain : CompGUIWindow
{
    /// <summary>
    /// The first two receive the same member list from Show_Guild, for the sheet and for the manage
    /// pop; the third gets the applicants, and only when the letters are opened.
    /// </summary>
    public required CompGUIGuildMemberViewGroup compGuildMemberGroup, compGuildMemberManage, compGuildJoinWaitManage;
    /// <summary>
    /// Init hides these by name. A pop added here must be added there too, or it would still stand
    /// open when the player returns.
    /// </summary>
    public required Node memberManagePop, joinWaitPop, newSeasonPopGo, activitySeasonRewardInfoPop, marathonRewardHelpPopGo, officePop;
    public required Text rewardInforBottomMsgText, marathonRewardHelpDesc, nameText, noticeText, guildMemberCountText, guildActivityRankText;
    public required CompGUIGuildDataModifier guildModifierComp;
    public required CompGUIGuildEmblemViewGroup compEmblemGroup;
    public required CompGUIStateGroup compRoleTypeState;
    public required Node noticeTextGo, noticeModifyButtonGroupGo, guildJoinWaitButtonGo;
    public required InputField noticeInputField;
    public required CompGUIGuildMarathonRewardGroup compMarathonReward;
    public required CompGUIUserRankItem playerDetailComp;
    public required GuildCircle circle;

    /// <summary>As the server last told it; none before that.</summary>
    public DataGuild? dataGuild { get; private set; }

    /// <summary>
    /// The values serve as HUD tab indices: 0, 1 and 2 are tabs, and Length, 3, is their count.
    /// </summary>
    public enum TabType_Main { Main, Boss, Rank, Length }

    /// <summary>
    /// Looked up at each use and not kept, so the handlers work with whatever player data is
    /// current; Own follows from it.
    /// </summary>
    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Guild Own => Player.Get_SubPlayerData<SubPlayerData_Guild>();

    protected override void WhenCreated()
    {
        // Closing the editor reloads the whole window. Accepting an applicant only asks for the
        // guild again, because Init would close the waiting list in which the player is still
        // working.
        guildModifierComp.onClosed = Init;
        compGuildJoinWaitManage.onAccepted = CR_Server_SelectDataGuild;
        // Name and emblem come from the player's own data, so that something stands there until
        // the server answers. The notice is not known yet and stays blank.
        if (Own.emblem != null) compEmblemGroup.Init(Own.emblem);
        (nameText.text, noticeText.text) = (Own.name, "");
    }

    public override void OnHudTabSelected(int p_Index)
    {
        // The Main tab needs no branch, as this window is already open.
        if (p_Index == (int)TabType_Main.Boss) CompGUIWindowManager.Instance!.Change_Window(WindowId.GuildBoss, false);
        else if (p_Index == (int)TabType_Main.Rank) CompGUIWindow_GuildRank.Open(CompGUIWindow_GuildRank.TabGroupType.Main);
    }

    public override void Enter() => Init();

    public override void ReEnter() => Init();

    public override void Exit() { }

    public void FromGUI_MemberLeaveButton_OnClick() => Confirm_Known(
        Str_UI_GuildConfirmPopup_SecessionTitle, Str_UI_GuildConfirmPopup_SecessionMsg, Str_UI_GuildConfirmPopup_SecessionButton, CR_Server_MemberLeave);

    public void FromGUI_GuildDissolutionButton_OnClick() => Confirm_Known(
        Str_UI_GuildConfirmPopup_DisbandGuildTitle, Str_UI_GuildConfirmPopup_DisbandGuildMsg, Str_UI_GuildConfirmPopup_DisbandGuildButton,
        CR_Server_GuildDissolution);

    /// <summary>Nobody pays for changes to a guild that he has not seen.</summary>
    public void FromGUI_DataGuildModifyButton_OnClick()
    {
        if (dataGuild == null) return;
        officePop.SetActive(false);
        guildModifierComp.Init(dataGuild);
    }

    public void FromGUI_ManageGuildMemberButton_OnClick()
    {
        officePop.SetActive(false);
        // No request is needed: Show_Guild has already filled the list inside.
        memberManagePop.SetActive(true);
    }

    public void FromGUI_NoticeModifyButton_OnClick()
    {
        if (dataGuild == null) return;
        // Filled anew from the stored notice each time, so a draft given up with Undo does not
        // come back.
        noticeInputField.text = dataGuild.notice;
        SetActiveNoticeModify(true);
        // Comes last, since the field is inactive until the line above has shown it.
        noticeInputField.Focus();
    }

    public void FromGUI_NoticeModifyApplyButton_OnClick()
    {
        // An unchanged text is not sent, and the field stays open. The comparison is exact, so
        // "Fire" to "fire" counts as a change. The pen opens the field only with dataGuild set, on
        // which the unchecked access rests.
        if (noticeInputField.text == dataGuild!.notice) GuildUtil.Notice(Str_UI_Guild_SimpleMsgFailNotChangeInputMsg);
        else CR_Server_NoticeModify(noticeInputField.text);
    }

    public void FromGUI_NoticeModifyUndoButton_OnClick() => SetActiveNoticeModify(false);

    public void FromGUI_GuildJoinWaitButton_OnClick() => CR_Server_SelectJoinWaitList();

    public void FromGUI_NewSeasonPopConfirm()
    {
        ActionItem_Guild_ConfirmNewSeason.Run(Player, JTimer.Get_UTCNow());
        newSeasonPopGo.SetActive(false);
    }

    /// <summary>
    /// Shared by the circle, the sheet and both lists. The card is built from the record at hand
    /// without asking the server, and a member without a team preset gets an empty row of
    /// characters.
    /// </summary>
    public void FromGUI_PlayerDetailButton_OnClick(NetDataGuildMember p_Member)
    {
        playerDetailComp.Node.SetActive(true);
        playerDetailComp.Set(new CompGUIUserRankItem.Data
        {
            userName = p_Member.playerName, level = p_Member.playerLevel, goddessClothId = p_Member.goddessClothId,
            challengeGrade = CompGUIUserRankItem.Data.Get_ChallengeGrade(p_Member.playerLevel), guildName = p_Member.guildName,
            guildContributionLevel = p_Member.contributionLevel, dataGuildEmblem = p_Member.guildEmblem,
            charArray = [.. (p_Member.netDataTeamPreset?.netDataCharacter_List ?? []).Select(
                static dragon => new CompGUIUserRankItem.Data.Character(dragon.characterId, dragon.awakeningLevel))],
        });
    }

    private void Init()
    {
        JPop.PopWaiting(p_BgAlpha: 1, p_Immediately: true);
        // All of this precedes the request, because the answer may open the new season pop, and
        // hiding it afterwards would swallow the message.
        foreach (Node pop in new[] { memberManagePop, joinWaitPop, newSeasonPopGo, activitySeasonRewardInfoPop, marathonRewardHelpPopGo, officePop, playerDetailComp.Node, guildModifierComp.Node })
            pop.SetActive(false);
        SetActiveNoticeModify(false);
        ShowRemainingSeasonTime();
        CR_Server_SelectDataGuild();
    }

    /// <summary>
    /// Text and input are never shown together. The text's node holds the pen as well, so an edit
    /// cannot be started twice.
    /// </summary>
    private void SetActiveNoticeModify(bool p_IsModify)
    {
        noticeInputField.Node.SetActive(p_IsModify);
        noticeModifyButtonGroupGo.SetActive(p_IsModify);
        noticeTextGo.SetActive(!p_IsModify);
    }

    private void ShowRemainingSeasonTime()
    {
        // Worked out once for each Init and not counted down here; the display stays as it is
        // until the window is entered again.
        compMarathonReward.currentSeasonRemainTimeText.text =
            (GuildSeason.Get_LocalTime(true) - JTimer.Get_ServerLocalNow()).ToRemainTime(JTableManager.RootTable!).Trim();
        string start = GuildSeason.Get_StartWords();
        marathonRewardHelpDesc.text = JTableManager.Get_StringFormat(Str_UI_Guild_LegionSeasonTip, start);
        rewardInforBottomMsgText.text = JTableManager.Get_StringFormat(Str_UI_Guild_SeasonRankingRewardResetTimeInfor, start);
    }

    private void Confirm_Known(string p_TitleId, string p_StrId, string p_ButtonId, Action p_OnConfirm)
    {
        // Without guild data the question is not even asked, only logged. The dissolution request
        // depends on this, as it sends dataGuild unchecked.
        if (dataGuild == null) RulesLog.Error($"{nameof(CompGUIWindow_GuildMain)} dataGuild is null");
        else GuildUtil.Confirm(p_TitleId, p_StrId, p_ButtonId, p_OnConfirm);
    }
}
