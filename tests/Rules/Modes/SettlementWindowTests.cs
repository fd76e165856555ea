/*
 * Checks the twenty minutes around the player's own midnight, from 23:50 up to but not including
 * 00:10, in which the league and the guild boss must both answer that they are closed. Each row
 * starts a player with a UTC offset in minutes and puts one UTC instant to both modes.
 */
namespace ROzuredura.Tests.Rules.Modes;

public class SettlementWindowTests : PlayerTest
{
    [Theory]
    [InlineData(540, "2026-02-28T14:49:59", false)]
    [InlineData(540, "2026-02-28T14:50:00", true)]
    [InlineData(540, "2026-02-28T15:09:59.9999999", true)]
    [InlineData(540, "2026-02-28T15:10:00", false)]
    [InlineData(-330, "2026-01-01T05:19:00", false)]
    [InlineData(-330, "2026-01-01T05:25:00", true)]
    [InlineData(-330, "2026-01-01T05:40:00", false)]
    public void No_rated_battle_starts_around_the_players_midnight(int p_UtcOffsetMin, string p_UtcTime, bool p_IsClosed)
    {
        // Offset 540 puts local midnight at 15:00 UTC, so the window is 14:50 to 15:10; offset
        // -330 puts it at 05:30 UTC, so 05:20 to 05:40.
        Start(p_UtcOffsetMin: p_UtcOffsetMin);
        var league = Get<SubPlayerData_RankingPVP>();
        DateTime time = DateTime.Parse(p_UtcTime, null);

        Assert.Equal(p_IsClosed, league.IsCalcTime(time));
        Assert.Equal(p_IsClosed, new DataGuildBoss().IsCalcTime(Player, time));
        Assert.Equal(TimeSpan.FromMinutes(20), league.Get_CalcEndTime(time, false) - league.Get_CalcStartTime(time, false));
        // With true the start comes back in the player's local time, hence 23:50 for both offsets.
        Assert.Equal(new TimeSpan(23, 50, 0), league.Get_CalcStartTime(time, true).TimeOfDay);
    }
}
