/*
 * Checks how successive connections are turned into play time, days and a string with one
 * character per day. Connect moves the clock and then reports a connection, so the pause before it
 * is what the book judges. Days are cut at midnight of the player's server, not at midnight UTC.
 */
using System.Globalization;

namespace ROzuredura.Tests.Rules.Player.Account;

public class LoginTests : PlayerTest
{
    private SubPlayerData_Login Login => Player.SubPlayerData_Login;

    [Fact]
    public void Only_short_pauses_count_as_time_played()
    {
        Start();
        Connect(TimeSpan.FromSeconds(299));
        // The limit is exclusive: a pause of 300 seconds adds nothing, while 299 and 10 add up to
        // 309.
        Connect(TimeSpan.FromSeconds(300));
        Connect(TimeSpan.FromSeconds(10));
        Assert.Equal(
            (309, 309L, "a", 0),
            (Login.LocalTime_TodayTotalConnectionTime, Login.TotalConnectionTime, Login.LocalTime_ConnectionInfoString, Login.LocalTime_ConnectionDayDiff));
    }

    /// <summary>
    /// Each start is 23:59 on the server: 14:59 UTC plus 540 minutes, or 05:29 UTC less 330
    /// minutes. Two minutes later it is 00:01 there, and the pause, though short, is not credited
    /// to the new day.
    /// </summary>
    [Theory]
    [InlineData(0, "2026-02-28T23:59")]
    [InlineData(540, "2026-02-28T14:59")]
    [InlineData(-330, "2026-03-01T05:29")]
    public void Midnight_of_the_players_server_begins_a_day(int p_UtcOffsetMin, string p_LastMinute)
    {
        Start(p_UtcOffsetMin: p_UtcOffsetMin, p_Created: DateTime.Parse(p_LastMinute, CultureInfo.InvariantCulture));
        int days = 0;
        Login.OnApplied_LocalTimeConnectionNewDay += () => days++;

        Connect(TimeSpan.FromMinutes(2));

        Assert.Equal(
            (1, "aa", 1, 2, 0),
            (days, Login.LocalTime_ConnectionInfoString, Login.LocalTime_ConnectionComboDays, Login.LocalTime_ConnectionTotalDays, Login.LocalTime_TodayTotalConnectionTime));
    }

    [Fact]
    public void Missed_days_break_the_run_and_stay_visible()
    {
        Start();
        Connect(TimeSpan.FromDays(1));
        // 375 pauses of 120 seconds make 12.5 hours, the thirteenth hour begun, hence the letter m
        // and 13 play hours. Three days on, the two days between show as underscores.
        for (int i = 0; i < 25 * 15; i++) Connect(TimeSpan.FromSeconds(120));
        Connect(TimeSpan.FromDays(3));

        Assert.Equal(
            ("am__a", 0, 3),
            (Login.LocalTime_ConnectionInfoString, Login.LocalTime_ConnectionComboDays, Login.LocalTime_ConnectionTotalDays));
        Assert.Equal([1, 13, 0, 0, 1], Login.Decode_ConnectionInfoString().Select(d => d.playHours));
        Assert.Equal(Now.Date.AddDays(-4), Login.Decode_ConnectionInfoString()[0].dateTime.Date);
    }

    /// <summary>
    /// The letter counts hours begun: 3599 seconds are still a, and 7200 start the third hour, c,
    /// in upper case when paid. From 25 hours on it stays y.
    /// </summary>
    [Theory]
    [InlineData(3599, false, "a")]
    [InlineData(7200, true, "C")]
    [InlineData(90000, false, "y")]
    [InlineData(200000, false, "y")]
    public void A_letter_tells_the_hours_of_a_day(int p_Seconds, bool p_Pay, string p_Letter)
    {
        Start();
        Assert.Equal(p_Letter, Login.Make_ConnectionInfoString(p_Seconds, p_Pay));
    }

    private void Connect(TimeSpan p_After)
    {
        Wait(p_After);
        Login.Apply_Connection(Now);
    }
}
