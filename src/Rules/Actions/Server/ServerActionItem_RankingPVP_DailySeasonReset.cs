/*
 * Switches the player's ranked league data to a new daily season. The finished season and its two
 * rank indexes are stored as the previous ones, the new season becomes the current one, and the
 * battle state starts over. The notice is refreshed once all of that is in place.
 */
namespace ROzuredura;

/// <summary>A new daily season of the ranked league begins.</summary>
public sealed class ServerActionItem_RankingPVP_DailySeasonReset : ServerActionItem
{
    public int prevDailySeasonRankIndex;
    public int prevDailySeasonRookieRankIndex;
    public DataRankingPVPSeason prevDataSeason;
    public DataRankingPVPSeason newDataSeason;
    public bool isNewEnter;

    public static ServerActionItem_RankingPVP_DailySeasonReset Run(
        PlayerData p_PlayerData, DateTime p_ActionDateTime, int p_PrevDailySeasonRankIndex, int p_PrevDailySeasonRookieRankIndex,
        DataRankingPVPSeason p_PrevDataSeason, DataRankingPVPSeason p_NewDataSeason, bool p_IsNewEnter) =>
        Start(
            new ServerActionItem_RankingPVP_DailySeasonReset
            {
                prevDailySeasonRankIndex = p_PrevDailySeasonRankIndex,
                prevDailySeasonRookieRankIndex = p_PrevDailySeasonRookieRankIndex,
                prevDataSeason = p_PrevDataSeason,
                newDataSeason = p_NewDataSeason,
                isNewEnter = p_IsNewEnter,
            },
            p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var league = Get<SubPlayerData_RankingPVP>();
        league.prevDailySeasonRankIndex = prevDailySeasonRankIndex;
        league.prevDailySeasonRookieRankIndex = prevDailySeasonRookieRankIndex;
        // Comes from the caller and not from league.currDailySeason, so the order of this line and
        // the next does not matter.
        league.prevDailySeason = prevDataSeason;
        league.currDailySeason = newDataSeason;
        // A battle still marked as running does not carry over, and neither does the count below:
        // 5 battles in the old season become 0.
        league.isBattle = false;
        // This flag and the next go up on each reset, while isNewEnter follows the caller.
        league.isNewDailySeason = true;
        league.isNewDailySeasonChanged = true;
        league.isNewEnter = isNewEnter;
        league.battleCount = 0;
        league.Apply_Refresh_Noti();
        // Built from the action's own fields, so it holds the values that the caller passed.
        actionLog = new Log
        {
            prevDailySeasonRankIndex = prevDailySeasonRankIndex,
            prevDailySeasonRookieRankIndex = prevDailySeasonRookieRankIndex,
            prevDataSeason = prevDataSeason,
            newDataSeason = newDataSeason,
            isNewEnter = isNewEnter,
        };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public int prevDailySeasonRankIndex;
        public int prevDailySeasonRookieRankIndex;
        public DataRankingPVPSeason prevDataSeason;
        public DataRankingPVPSeason newDataSeason;
        public bool isNewEnter;
    }
}
