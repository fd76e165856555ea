/*
 * Handles the player's two arena teams: editing them, letting them fight automatically, buying
 * tickets and redrawing the lower bar. The preset ids, the character groups in teams and the
 * formationSelectors are matched by index, so their order has to agree.
 */
namespace ROzuredura;

/// <summary>The two teams, their tickets, and who fights while the player looks away.</summary>
public sealed partial class CompGUIWindow_RankingPVP
{
    private static readonly string[] _teamPresetIds = [TeamPresetId.RankingPVP_0, TeamPresetId.RankingPVP_1];

    public void OnTeamEditButtonClicked(string p_TeamPresetId)
    {
        // Enter reads isOpenPopDeckInfo to show the deck pop again when the player comes back from
        // editing.
        isOpenPopDeckInfo = refreshOnMatching = true;
        LeagueTeams.Edit(ModeId.RankingPVP, p_TeamPresetId, _teamPresetIds);
    }

    /// <summary>Without two full teams nobody could fight.</summary>
    public void OnAutoPlaySwitch(bool p_IsOn)
    {
        // Switching off needs no teams; switching on does.
        bool canPlay = !p_IsOn || League.IsEnoughTeamPresetCount();
        if (!canPlay)
        {
            Refusal.Pop_Large(Str_UI_RankingPvpPopFormation_FailMsgNotenoughDragon);
            // The switch is put back to agree with the setting stored below, which Refresh later
            // copies into it.
            autoPlaySwitch.isOn = false;
            autoPlaySwitch.Refresh();
        }
        // Turning on with a team missing gives true and false, so false is stored.
        UserSettings.useRankingPVPAutoPlay.Value = p_IsOn && canPlay;
    }

    /// <summary>
    /// Buys nothing yet: the purchase itself is Action_ChargeTicket, handed over as the last
    /// argument.
    /// </summary>
    public void OnTicketChargeButtonClicked() => TicketPurchase.Ask(
        League.TicketAsset, League.Get_TicketChargeCostAsset(), Str_UI_RankingPvp_BuyTitle, Str_UI_RankingPvp_BuyDesc,
        Str_UI_RankingPvp_FailIRechargeChallengeTicketLimit, Action_ChargeTicket);

    public void Action_ChargeTicket()
    {
        // Settle turns the action's result into a message, and the bar is redrawn if it reports
        // success.
        if (TicketPurchase.Settle(
            ActionItem_RankingPVP_ChargeTicket.Run(Player, JTimer.Get_UTCNow()), Str_UI_RankingPvp_SuccessRechargeChallengeTicket,
            Str_UI_RankingPvp_FailIRechargeChallengeTicketLimit)) Refresh_Teams();
    }

    private void Refresh_Teams()
    {
        // Needs the finished template, because Bar fills teams while it builds.
        for (int i = 0; i < _teamPresetIds.Length; i++)
        {
            teams[i].Set(LeagueTeams.Get_Preset(_teamPresetIds[i]).CharacterId_List);
            LeagueTeams.Show(formationSelectors[i], ModeId.RankingPVP, _teamPresetIds[i]);
        }
        fightText.text = JTableManager.Get_String(League.isBattle ? Str_UI_League_FightOn : Str_Word_Fight);
    }
}
