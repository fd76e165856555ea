/*
 * Shows the wild dragons stored in the player's search data and runs the search that replaces
 * them. Open sets up the HUD, hides both popups and draws the list. OnResearchButtonClicked starts
 * CR_SearchAction directly, or through the question in Ask. That routine passes SearchGate, runs
 * the action on the player's data and calls Refresh_Character, which draws from the same
 * DataTaming_List.
 */
namespace ROzuredura;

/// <summary>The glade: two wild dragons at a time, and the way to two others.</summary>
public sealed partial class CompGUITab_DragonSearch : Component
{
    public CompGUIHUD.OptionData hudOptionData = new();
    public CompElementGroup itemGroup = null!;
    public Node searchTicket = null!;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;
    private static SubPlayerData_SearchDragon Search => Player.Get_SubPlayerData<SubPlayerData_SearchDragon>();

    protected override void WhenDisabled()
    {
        if (!JPop.IsNull && !JWWW.IsWaitingGameServerResponse) Clear_Noti();
    }

    public void Open()
    {
        CompGUIHUD.Instance.Set_Option(hudOptionData);
        CompGUIHUD.Instance.Refresh();
        popTaming.SetActive(false);
        popCatchConfirm.SetActive(false);
        Refresh_Character();
        searchTicket.Set(Player.SubPlayerData_Asset.Get_Asset(Search.TicketId)!);
        Clear_Noti();
    }

    public void Refresh_Character()
    {
        // Counts across the callbacks, so the first element filled gets position 0 and the next 1.
        int index = 0;
        itemGroup.Fill(Search.DataTaming_List, (element, find) =>
        {
            SubTableItem_Character row = Get_Row(find.characterId);
            element.Set(row);
            element.Set(row.RaritySubTableItem!);
            element.Set<object>(index++);
        });
    }

    /// <summary>Whoever is worth it is not left behind without a question.</summary>
    public void OnResearchButtonClicked()
    {
        List<DataTaming> wild = Search.DataTaming_List.FindAll(static find => !find.isTamed);
        // The uncommon dragon is asked about first, so one with tries left brings up this warning
        // and not the milder question below.
        if (wild.Exists(static find => Get_Row(find.characterId).characterType == CharacterType.Uncommon))
            Ask(Str_System_PopupTitleWarring, Str_TamingMessege_UncommonChange, Str_Word_Confirm);
        else if (wild.Exists(static find => find.remainTamingCount > 0))
            Ask(Str_Word_Confirm, Str_UI_Etc_ResearchForRemainTameChanceMsg, Str_UI_Taming_ButtonReExplore);
        else StartSequence(CR_SearchAction());
    }

    public IEnumerator<Wait> CR_SearchAction()
    {
        // Despite the method's name, true lets the search go on here. Asking before the gate
        // spares a player without tickets the wait.
        if (!ActionItem_Character_Search.Check_NotEnoughSearchCost(Player))
        {
            Refusal.Pop_LargeWithCross(Str_FailMsgSearch_IsNotEnoughDragonTicket);
            yield break;
        }
        // The gate takes at least 0.3 seconds and gets the count from before this search.
        yield return Wait.For(SearchGate.CR_Pass(Search.TotalSearchCount));
        ActionItem_Character_Search action = ActionItem_Character_Search.Run(Player, JTimer.Get_UTCNow());
        // Only Fail has a message; other results short of Success end quietly, with the old list
        // still shown.
        if (action.actionResultType == ActionResultType.Fail) Refusal.Pop_LargeWithCross(Str_FailMsgSearch_IsNotEnoughDragonTicket);
        if (action.actionResultType != ActionResultType.Success) yield break;

        Refresh_Character();
        JPop.PopMessage(JTableManager.Get_String(Str_SearchMsg_Research));
        RarityId[] rarities = [.. Search.DataTaming_List.Select(static find => Get_Row(find.characterId).rarityId)];
        // Legendary outranks Epic when both are found, and with neither the loop does not run.
        int pulses = rarities.Contains(RarityId.Legendary) ? 3 : rarities.Contains(RarityId.Epic) ? 1 : 0;
        for (int i = 0; i < pulses; i++)
        {
            // The pause lies between pulses, so three of them come at about 0, 0.75 and 1.5
            // seconds.
            if (i > 0) yield return Wait.RealSeconds(0.75);
            Vibration.Vibrate();
        }
    }

    private void Ask(string p_TitleId, string p_MessageId, string p_ConfirmId) => JPop.PopWindow(
        JTableManager.Get_String(p_TitleId), JTableManager.Get_String(p_MessageId), JTableManager.Get_String(p_ConfirmId),
        () => StartSequence(CR_SearchAction()), JTableManager.Get_String(Str_Word_Cancel));

    private static void Clear_Noti() => ActionItem_Noti.Run(Player, JTimer.Get_UTCNow(), NotiInfoId.HudTab_Search_Dragon, true, true);

    private static SubTableItem_Character Get_Row(string p_CharacterId) =>
        Player.table.Get_SubTable<SubTable_Character>().Get_Item(p_CharacterId)!;
}
