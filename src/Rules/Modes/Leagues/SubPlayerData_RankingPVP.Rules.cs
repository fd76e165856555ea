/*
 * Holds the rules for the points of a battle and for the settlement window of the ranked league.
 * Top and Middle leagues give fixed points for a win or a loss, while Bottom scales them with the
 * opponent's battle power.
 */
namespace ROzuredura;

public sealed partial class SubPlayerData_RankingPVP
{
    public static int CalcWinPoint(Table p_Table, bool p_IsWin, RankingPVPLeagueType p_LeagueType, long p_EvilBattleAmount)
    {
        switch (p_LeagueType)
        {
            case RankingPVPLeagueType.Top:
                return p_Table.Get_ConfigInt(p_IsWin ? ConfigId.RankingPVPWinPointLeagueTopWin : ConfigId.RankingPVPWinPointLeagueTopLose);
            case RankingPVPLeagueType.Middle:
                return p_Table.Get_ConfigInt(p_IsWin ? ConfigId.RankingPVPWinPointLeagueMiddleWin : ConfigId.RankingPVPWinPointLeagueMiddleLose);
            case RankingPVPLeagueType.Bottom:
                int divisor = p_Table.Get_ConfigInt(ConfigId.RankingPVPWinPointLeagueBottomFactorDefault);
                LongFloat factor = p_Table.Get_ConfigLongFloat(
                    p_IsWin ? ConfigId.RankingPVPWinPointLeagueBottomFactorWin : ConfigId.RankingPVPWinPointLeagueBottomFactorLose);
                // The whole-number division comes first and drops the remainder: a power of 2999
                // with a divisor of 1000 gives 2, and a factor of 1.5 makes that 3.
                int point = (int)((divisor == 0 ? 0 : p_EvilBattleAmount / divisor) * factor);
                // The minimum is applied last, so it wins should it exceed the maximum. It also
                // lifts the 0 that comes from a zero divisor.
                return Math.Max(
                    Math.Min(point, p_Table.Get_ConfigInt(ConfigId.RankingPVPWinPointLeagueBottomMax)),
                    p_Table.Get_ConfigInt(ConfigId.RankingPVPWinPointLeagueBottomMin));
            default:
                return 0;
        }
    }

    public DateTime Get_CalcStartTime(DateTime p_UtcTime, bool p_ToLocal) =>
        To_CallerTime(SettlementWindow.Get_StartUtcTime(playerData, p_UtcTime), p_ToLocal);

    public DateTime Get_CalcEndTime(DateTime p_UtcTime, bool p_ToLocal) =>
        To_CallerTime(SettlementWindow.Get_EndUtcTime(playerData, p_UtcTime), p_ToLocal);

    public bool IsCalcTime(DateTime p_UtcTime) => SettlementWindow.Contains(playerData, p_UtcTime);

    /// <summary>
    /// The window is worked out in UTC, and only the result is moved to the player's server offset.
    /// </summary>
    private DateTime To_CallerTime(DateTime p_UtcTime, bool p_ToLocal) =>
        p_ToLocal ? TimeUtil.ToLocalTime(p_UtcTime, playerData.CreatedServerUtcOffset) : p_UtcTime;
}
