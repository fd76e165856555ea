/*
 * Checks tickets that are charged at set hours of the server's day, not after a span of time. The
 * count adds the charge times passed since the last refresh to the stored amount, and
 * Apply_Refresh stores that and raises the events. Charge hours come from a week table that points
 * to day tables. Most tests compare the count read with the one stored, or with the next charge
 * time.
 */
namespace ROzuredura.Tests.Rules.Player.Assets;

public class AssetOnTimeTests : PlayerTest
{
    private const string Id = "Asset_TestTicket";

    private static readonly DateTime Created = new(2026, 2, 27, 12, 0, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData(0)]
    [InlineData(540)]
    [InlineData(-330)]
    [InlineData(840)]
    public void Every_day_charges_once_at_the_hour_of_the_players_server(int p_UtcOffsetMin)
    {
        Start(t => t.Add(TableFixture.Ticket(Id, 1000)), p_UtcOffsetMin, Created);
        var ticket = Owned<AssetOnTime>(Id);
        var offset = TimeSpan.FromMinutes(p_UtcOffsetMin);
        int resets = 0;
        ticket.OnApplied_CountAdded_ByOnTime += () => resets++;

        // Across the end of February, an hour at a time; stored only now and then.
        for (int hour = 0; hour < 24 * 10; hour++)
        {
            long before = ticket.Count;
            DateTime next = ticket.NextCharge_LocalTime;
            Wait(TimeSpan.FromHours(1));
            DateTime local = Now + offset;
            Assert.Equal(5, next.Hour);
            // The next charge time was read before the wait, so the count must rise in exactly the
            // hour that reaches it.
            Assert.Equal(before + (next <= local ? 1 : 0), ticket.Count);
            if (hour % 50 == 0) Act(() => ticket.Apply_Refresh(Now));
        }
        Assert.Equal(10, ticket.Count);
        // Refreshes come at hours 0, 50, 100, 150 and 200. One that finds several charges raises
        // the event once, so ten charges give at most five events.
        Assert.InRange(resets, 3, 5);
    }

    /// <summary>
    /// A charge time equal to now counts, one equal to the last refresh does not. After the refresh
    /// of 20 February ten or more have passed, yet the count stops at 2 + 3 = 5, which is also the
    /// ticket's time cap.
    /// </summary>
    [Theory]
    [InlineData("2026-03-02T06:00", "2026-03-03T05:00", 3, "2026-03-04T05:00")]
    [InlineData("2026-03-02T05:00", "2026-03-03T04:59", 2, "2026-03-03T05:00")]
    [InlineData("2026-02-20T06:00", "2026-03-03T04:00", 5, "2026-03-03T05:00")]
    [InlineData("2026-02-20T06:00", "2026-03-03T05:00", 5, "2026-03-04T05:00")]
    public void Charge_times_after_the_last_refresh_count_up_to_three_days_back(string p_LastRefresh, string p_Now, long p_Count, string p_NextCharge)
    {
        Start(t => t.Add(TableFixture.Ticket(Id, 5, 2)), 0, Utc(p_LastRefresh));
        var ticket = Owned<AssetOnTime>(Id);
        Assert.Equal(p_Count, ticket.Get_Count(Utc(p_Now), out DateTime next));
        Assert.Equal(Utc(p_NextCharge), next);
    }

    [Fact]
    public void An_interval_charges_several_times_a_day()
    {
        // The day charges at 0, 6, 12 and 18. Between 05:00 and 13:00 lie 6 and 12, so two are
        // added and 18:00 is next.
        Start(
            t => t.Add(TableFixture.Ticket(Id, 10, 0, "Week")).Add("Week", TableFixture.Week("Week", "Day"))
                .Add("Day", new SubTableItem_TimerDay { timerDayId = "Day", startTime = 0, endTime = 18, interval = 6 }),
            0, Utc("2026-03-02T05:00"));
        Assert.Equal(2, Owned<AssetOnTime>(Id).Get_Count(Utc("2026-03-02T13:00"), out DateTime next));
        Assert.Equal(Utc("2026-03-02T18:00"), next);
    }

    [Fact]
    public void Above_the_time_cap_a_charge_is_forfeited_and_nothing_is_taken()
    {
        Start(t => t.Add(TableFixture.Ticket(Id, 5, 8)));
        var ticket = Owned<AssetOnTime>(Id);
        int events = 0;
        ticket.OnApplied_CountChanged += () => events++;
        Wait(TimeSpan.FromDays(1));
        // The stored 8 is above the cap of 5. While the charge is pending the count reads 5; the
        // refresh then drops the charge, keeps the 8 and raises no change event, but still moves
        // the refresh time.
        Assert.Equal(5, ticket.Count);

        Act(() => ticket.Apply_Refresh(Now));

        Assert.Equal((8, 0), (ticket.Count, events));
        Assert.Equal(Now, ticket.LastRefresh_UtcTime);
    }

    [Fact]
    public void A_reset_may_consume_the_charge_that_triggers_it()
    {
        Start(t => t.Add(TableFixture.Ticket(Id)));
        var ticket = Owned<AssetOnTime>(Id);
        // The handler runs inside the refresh. The charge must be in the balance before the event
        // is raised, or consuming from 0 would fail; nor may the refresh put the old count back
        // afterwards.
        ticket.OnApplied_CountAdded_ByOnTime += () => Assert.True(Wallet.Apply_Consume_Asset(Id, 1, out _));

        for (int day = 1; day <= 40; day++)
        {
            Wait(TimeSpan.FromDays(1));
            Act(() => ticket.Apply_Refresh(Now));
            Assert.Equal((0, day), (ticket.Count, ticket.TotalConsumedCount));
        }
    }

    [Fact]
    public void A_week_without_charge_times_ends_the_search()
    {
        Start(t => t.Add(TableFixture.Ticket(Id, 5, 2, "Never")).Add("Never", TableFixture.Week("Never", "")));
        Assert.Equal(2, Owned<AssetOnTime>(Id).Count);
        // With no charge time in any day the search has to give up: it returns MaxValue as the
        // next charge and logs an error, and the count stays as it was.
        Assert.Equal(DateTime.MaxValue, Owned<AssetOnTime>(Id).NextCharge_LocalTime);
        Assert.Single(TakeErrors());
    }

    /// <summary>
    /// Parsing leaves the kind unspecified; SpecifyKind marks the time as UTC without shifting its
    /// hours.
    /// </summary>
    private static DateTime Utc(string p_Text) =>
        DateTime.SpecifyKind(DateTime.Parse(p_Text, System.Globalization.CultureInfo.InvariantCulture), DateTimeKind.Utc);
}
