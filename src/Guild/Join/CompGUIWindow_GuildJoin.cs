/*
 * Runs the screen for a player outside a guild: it lists guilds, finds one by name, asks to join
 * or takes that back, and founds a new one. Enter and ReEnter both go through Init, which closes
 * the pops, clears the search and asks the server for the lists. Clicks arrive in the FromGUI
 * methods, which check what can be checked here, ask for confirmation where something is to be
 * changed, and then call a CR_Server method. The guild data lives in the items and the editor; the
 * window holds only references to them.
 */
using static ROzuredura.GuildJoinRequest;

namespace ROzuredura;

/// <summary>For who has no guild: look around, ask to join, or found one.</summary>
public sealed partial class CompGUIWindow_GuildJoin : CompGUIWindow
{
    private const string CaptionOff = "Caption Off";

    public required CompGUIGuildDataModifier dataModifierComp;
    public required CompGUIGuildDataDetail guildInfoDetailPop;
    public required InputField findInputField;
    public required CompGUIStateGroup findCaptionStateGroupComp, viewListTabStateGroupComp;
    public required CompGUIGuildDataViewItem findGuildDataViewItemComp;
    public required Node findGuildPop;
    public required CompGUITabGroup compGUITabGroup;
    public required CompGUIGuildDataViewGroup recommandViewGroupComp, openViewGroupComp, waitViewGroupComp;

    /// <summary>
    /// Indexed by tab, so the order has to be that of the tabs in Template: 0 recommended, 1 open,
    /// 2 asked.
    /// </summary>
    private static readonly string[] _lists = [GuildUtil.StrRecommand, GuildUtil.StrOpen, GuildUtil.StrWait];

    /// <summary>
    /// Values are compared with the index of the HUD tab, so their order counts. Rank is 1, and
    /// Length is the number of real tabs, 2.
    /// </summary>
    public enum TabType_Join { Join, Rank, Length }

    /// <summary>
    /// Looked up at each use and not kept, so a replaced player data object is picked up.
    /// </summary>
    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_Guild Own => Player.Get_SubPlayerData<SubPlayerData_Guild>();

    protected override void WhenCreated() => compGUITabGroup.OnSelect.Add(FromGUI_ListTabSelected);

    public override void OnHudTabSelected(int p_Index)
    {
        // The join tab, index 0, needs no step because this window is already its page.
        if (p_Index == (int)TabType_Join.Rank) CompGUIWindow_GuildRank.Open(CompGUIWindow_GuildRank.TabGroupType.Join);
    }

    public override void Enter() => Init();

    public override void ReEnter() => Init();

    public override void Exit() { }

    public void FromGUI_FindButtonClicked()
    {
        // Empty text shows the caption and sends nothing. The caption stays until a search finds a
        // guild or Init runs.
        if (findInputField.text == "") findCaptionStateGroupComp.Apply("Input Not Exist");
        else CR_Server_SearchGuild(findInputField.text);
    }

    public void FromGUI_GuildInfoDetailButton_OnClick(CompGUIGuildDataViewItem p_Item)
    {
        guildInfoDetailPop.Init(p_Item.netDataGuild);
        guildInfoDetailPop.Node.SetActive(true);
    }

    public void FromGUI_JoinButton_OnClicked(NetDataGuild p_Guild)
    {
        // The first reason that fits wins: the guild's state, then the lock, then the member
        // limit. A locked guild with 30 of 30 members is thus refused as locked, not as full. An
        // empty string means there is nothing against it.
        string refusal = p_Guild.stateType != GuildStateType.Normal ? Str_UI_Guild_PopConfirmSignUpFailMsg
            : p_Guild.joinType == GuildJoinType.Lock ? Str_UI_Guild_PopConfirmNoWantSignUpGuildFailMsg
            : p_Guild.memberCount >= p_Guild.memberMaxCount ? Str_UI_Guild_PopConfirmAlreadyGuildMemberFullMsg : "";
        if (refusal != "") GuildUtil.Notice(refusal, Str_UI_Guild_PopConfirmSignUpFailTitle);
        else GuildUtil.Confirm(
            Str_UI_GuildConfirmPopup_RequestSignUpTitle, Str_UI_GuildConfirmPopup_RequestSignUpMsg, Str_UI_GuildConfirmPopup_RequestSignUpButton,
            () => CR_Server_GuildJoin(p_Guild), p_Guild.name);
    }

    public void FromGUI_JoinCancelButton_OnClicked(NetDataGuild p_Guild) => GuildUtil.Confirm(
        Str_System_PopupTitleNotice, Str_UI_Guild_PopSelectCancelSignUpRequestMsg, Str_Word_Confirm, () => CR_Server_GuildJoinCancel(p_Guild));

    public void FromGUI_CreateButtonClicked()
    {
        AssetCountable price = Own.GetFoundingCostAsset()!;
        // The price is checked before the editor opens, so nobody fills in a guild he cannot pay
        // for. Init gets null because there is no guild yet to edit.
        if (Player.SubPlayerData_Asset.IsEnough_Asset(price, out Asset? missing)) dataModifierComp.Init(null);
        else CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing ?? price);
    }

    /// <summary>What is left of the name without its odd letters has to be a name still.</summary>
    public void FromGUI_InfoModifierModifyButtonClicked()
    {
        // CheckValue comes first, so the name is cleaned only when the other check has passed. A
        // null from Get_CleanName ends in the same notice, and below this point name is set.
        if (!dataModifierComp.newDataGuild.CheckValue() || dataModifierComp.Get_CleanName() is not { } name)
        {
            GuildUtil.Notice(Str_UI_Guild_PopConfirmHaveWrongInforMsg);
            return;
        }
        // A false ends the step here, before the name is taken or a confirmation opens.
        if (!dataModifierComp.Do_ChangeGuildName(name)) return;
        // Has to come before the confirmation, because CR_Server_FoundingGuild sends the editor's
        // own newDataGuild and not this local name.
        dataModifierComp.Take_Name(name);
        dataModifierComp.ApplyNameCaption(CompGUIGuildDataModifier.CaptionOff);
        GuildUtil.Confirm(
            Str_UI_GuildConfirmPopup_CreateGuildTitle, Str_UI_GuildConfirmPopup_CreateGuildMsg, Str_UI_GuildConfirmPopup_CreateGuildButton,
            CR_Server_FoundingGuild);
    }

    private void Init()
    {
        // The window can be entered again with a pop still open from the last visit, such as a
        // found guild or a half-filled editor.
        foreach (Node pop in new[] { dataModifierComp.Node, guildInfoDetailPop.Node, findGuildPop }) pop.SetActive(false);
        findInputField.text = "";
        findCaptionStateGroupComp.Apply(CaptionOff);
        compGUITabGroup.Select_Tab(0, true);
        // The player is told first, and the lists are requested from the notice's callback, after
        // the action has run. Until then the lists keep what they had. Without the flag the
        // request goes out at once.
        if (Own.isReleaseGuild)
            GuildUtil.Notice(Str_UI_GuildConfirmPopup_GuildForceExitMsg, Str_Word_Confirm, () =>
            {
                ActionItem_Guild_SetIsReleaseGuild.Run(Player, JTimer.Get_UTCNow());
                CR_Server_GetGuildList();
            });
        else CR_Server_GetGuildList();
    }

    /// <summary>
    /// Needs an index from 0 to 2; a fourth tab without an entry in _lists would throw here.
    /// </summary>
    private void FromGUI_ListTabSelected(int p_Index) => viewListTabStateGroupComp.Apply(_lists[p_Index]);
}
