/*
 * Handles the part of the ranking window that deals with the two teams, the automatic fights and
 * the tickets. The button methods check or ask first, then call the league, the settings or the
 * ticket action. Refresh_Teams copies the present state of the teams, the fight button and the
 * ticket count into the window, and runs again after a ticket was bought.
 */
namespace ROzuredura;

/// <summary>The two teams, their tickets, and who fights while the player looks away.</summary>
public sealed partial class CompGUIWindow_RankingPVP
{
    /// <summary>
    /// The place in this array is also the index into teams and formationSelectors, so the three
    /// must keep the same order and length.
    /// </summary>
    private static readonly string[] _teamPresetIds = [TeamPresetId.RankingPVP_0, TeamPresetId.RankingPVP_1];

    public void OnTeamEditButtonClicked(string p_TeamPresetId)
    {
        isOpenPopDeckInfo = refreshOnMatching = true;
        LeagueTeams.Edit(ModeId.RankingPVP, p_TeamPresetId, _teamPresetIds);
    }

    /// <summary>Without two full teams nobody could fight.</summary>
    public void OnAutoPlaySwitch(bool p_IsOn)
    {
        // Switching off needs no teams; only switching on asks for the count.
        bool canPlay = !p_IsOn || League.IsEnoughTeamPresetCount();
        if (!canPlay)
        {
            Pop_Fail(JTableManager.Get_String(Str_UI_RankingPvpPopFormation_FailMsgNotenoughDragon));
            // The switch has already moved under the player's finger, so it is put back and
            // redrawn to match the refusal.
            autoPlaySwitch.isOn = false;
            autoPlaySwitch.Refresh();
        }
        // Saved in both cases: a refused request to switch on is stored as false, not left at its
        // former value.
        UserSettings.useRankingPVPAutoPlay.Value = p_IsOn && canPlay;
    }

    public void OnTicketChargeButtonClicked()
    {
        // Can be null; the window then opens without an icon and with an empty price text. Nothing
        // is charged here, as Action_ChargeTicket is only handed over as the answer to Confirm.
        AssetCountable? price = League.Get_TicketChargeCostAsset();
        JPop.PopWindow(
            JTableManager.Get_String(Str_UI_RankingPvp_BuyTitle), JTableManager.Get_StringFormat(Str_UI_RankingPvp_BuyDesc, 1),
            JTableManager.Get_String(Str_Word_Confirm), Action_ChargeTicket, JTableManager.Get_String(Str_Word_Cancel),
            p_SubIcon: price == null ? null : ResourceManager.GetSprite_AssetIcon(price.assetId), p_SubText: price?.StrCountAndUnit ?? "");
    }

    public void Action_ChargeTicket()
    {
        // The result decides what the player sees: success redraws the ticket count, a reached
        // limit gives a refusal, and a missing asset opens the window for it.
        var action = ActionItem_RankingPVP_ChargeTicket.Run(Player, JTimer.Get_UTCNow());
        if (action.actionResultType == ActionResultType.Success)
        {
            JPop.PopMessageRise(JTableManager.Get_String(Str_UI_RankingPvp_SuccessRechargeChallengeTicket), p_BgType: JPopMessage.BgType.Success);
            Refresh_Teams();
        }
        else if (action is { actionResultType: ActionResultType.Fail, failType: ActionItem_RankingPVP_ChargeTicket.FailType.NotEnoughChargeCount })
            Refusal.Pop(Str_UI_RankingPvp_FailIRechargeChallengeTicketLimit);
        else if (action is { actionResultType: ActionResultType.Fail, notEnoughAsset: { } missing })
            CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing);
    }

    private void Refresh_Teams()
    {
        for (int i = 0; i < _teamPresetIds.Length; i++)
        {
            teams[i].Set(LeagueTeams.Get_Preset(_teamPresetIds[i]).CharacterId_List);
            LeagueTeams.Show(formationSelectors[i], ModeId.RankingPVP, _teamPresetIds[i]);
        }
        fightText.text = JTableManager.Get_String(League.isBattle ? Str_UI_League_FightOn : Str_Word_Fight);
        ticketText.text = $"{League.TicketAsset.Count}";
    }

    private static void Pop_Fail(string p_Message, JPopMessage.SizeType p_SizeType = JPopMessage.SizeType.OneLine) =>
        JPop.PopMessage(p_Message, p_SizeType: p_SizeType, p_BgType: JPopMessage.BgType.Fail);
}
