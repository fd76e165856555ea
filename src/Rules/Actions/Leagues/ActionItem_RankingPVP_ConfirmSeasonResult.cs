/*
 * Clears the league's mark for a new daily season and then refreshes its notification, in this
 * order, so that the refresh sees the cleared mark. Running it again leaves the mark cleared.
 */
namespace ROzuredura;

/// <summary>The player has seen how the last season ended.</summary>
public sealed class ActionItem_RankingPVP_ConfirmSeasonResult : ClientActionItem
{
    public string teamPresetId = "";

    public static ActionItem_RankingPVP_ConfirmSeasonResult Run(PlayerData p_PlayerData, DateTime p_ActionDateTime) =>
        Start(new ActionItem_RankingPVP_ConfirmSeasonResult(), p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var league = Get<SubPlayerData_RankingPVP>();
        league.isNewDailySeason = false;
        league.Apply_Refresh_Noti();
        return Success();
    }
}
