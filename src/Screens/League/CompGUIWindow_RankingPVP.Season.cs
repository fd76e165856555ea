/*
 * Carries the window over from one daily season to the next. EachFrame and CR_Enter call
 * CheckAndOpenSeasonResult, which opens the result pop while League reports a new season.
 * Confirming runs the player action, reports the finished season, closes the pop and reselects the
 * player's tab if the list no longer fits. The clock texts and the pop about the previous season
 * are here too.
 */
namespace ROzuredura;

/// <summary>What happens at midnight.</summary>
public sealed partial class CompGUIWindow_RankingPVP
{
    public static string Get_CalcStartTimeStr() => ClockText.Hours24_Of_Utc(League.Get_CalcStartTime(JTimer.Get_UTCNow(), false));

    public static string Get_CalcEndTimeStr() => ClockText.Hours24_Of_Utc(League.Get_CalcEndTime(JTimer.Get_UTCNow(), false));

    public void CheckAndOpenSeasonResult()
    {
        // The arguments pair the finished season with the running one, so both must still be in
        // League when the pop opens.
        if (League.isNewDailySeason)
            ActivePopSeasonResult(League.isNewEnter, League.prevDailySeasonRankIndex, League.prevDailySeason.leagueId, League.currDailySeason.leagueId);
    }

    /// <summary>Smaller numbers are the better leagues.</summary>
    public void ActivePopSeasonResult(bool p_IsNew, int p_PrevRankIndex, string p_PrevLeagueId, string p_NextLeagueId)
    {
        popLeagueResult.SetActive(true);
        // Going from league index 2 to 1 gives -1, a promotion; from 0 to 1 gives 1, a demotion. A
        // new entrant is sorted out before this counts, and equal ids mean staying.
        int way = LeagueRows.Find(p_NextLeagueId).index - LeagueRows.Find(p_PrevLeagueId).index;
        popLeagueResult.Get<CompGUIStateGroup>()!.Apply(p_IsNew ? "New" : p_NextLeagueId == p_PrevLeagueId ? "Stay" : way < 0 ? "Promotion" : "Demotion");
        List<CompGUILeagueResult> results = [];
        popLeagueResult.GetAllInChildren(results);
        // The rank index starts at 0, so 1 is added to show the first as place 1.
        foreach (CompGUILeagueResult result in results) result.Set(p_PrevRankIndex + 1, p_PrevLeagueId, p_NextLeagueId);
    }

    public void ConfirmSeasonResult()
    {
        // The action runs before the pop closes. EachFrame holds back its check while the pop is
        // open, and would open it again afterwards if League still reported a new season.
        ActionItem_RankingPVP_ConfirmSeasonResult.Run(Player, JTimer.Get_UTCNow());
        JAnalytics.RankingPVPFinishSeason(League.prevDailySeason.leagueId, League.prevDailySeason.winCount, League.prevDailySeason.loseCount);
        popLeagueResult.SetActive(false);
        Show_NewNeighbours();
    }

    /// <summary>The list may be that of yesterday, or of the league that was left.</summary>
    private void Show_NewNeighbours()
    {
        DataRankingPVPSeason season = League.currDailySeason;
        // Starts no fetch itself, unlike CR_Enter, which passes false and then runs
        // CR_Server_Ranker. The new rows have to come through OnTabSelected, the tab group's
        // listener.
        if (_listedSeasonId != season.seasonId || ShownLeague.id != season.leagueId) tabGroup.Select_Tab(LeagueRows.Find(season.leagueId).index, true);
    }

    public void ActivePopPrevSeasonInfo()
    {
        // Without a previous season id there is nothing to show, so a message takes the pop's
        // place.
        if (!string.IsNullOrEmpty(League.prevDailySeason.seasonId)) popPrevSeasonInfo.SetActive(true);
        else JPop.PopMessageRise(JTableManager.Get_String(Str_UI_RankingPvp_FailMsgCantnotParticipation));
    }
}
