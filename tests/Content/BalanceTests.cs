/*
 * Plays days and weeks with a simulated player and holds progress, waiting times, won battles and
 * the pace of the guide within bounds. Each run enters a RulesHost on a clock of its own and then
 * builds a Balance on the same clock with a seed. The private Play collects a week of rows for the
 * tests that read them; the others run through the rows for their effect only and read the
 * player's diary.
 */
using ROzuredura.Authoring;
using Progress = ROzuredura.Server.Progress;

namespace ROzuredura.Tests.Content;

/// <summary>Holds what docs/balance.md promises, with players of different luck.</summary>
[Trait("Category", "Slow")]
public sealed class BalanceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void There_is_always_something_new(int seed)
    {
        BalanceRow[] rows = Play(seed, staysInCampaign: false, mostMinutes: 120);
        Assert.InRange(rows[^1].Stage, 300, 700);
        Assert.InRange(rows[^1].Dragons, 40, 80);

        // Rows without gold for being away have nothing to compare. With 100 for being away, play
        // has to bring more than 400.
        Assert.All(rows.Where(row => row.AwayGold > 0), row => Assert.True(row.PlayGold > 4 * row.AwayGold, $"Being away pays too well on {row.When}."));

        // The other players follow what was measured last: dotnet run --project tools/Content -- measure
        Progress others = Progress.After(7);
        // After(7) fits the seven days that Play runs, so the two numbers belong together. If the
        // others stand at stage 500, this player has to be between 350 and 700.
        Assert.InRange(rows[^1].Stage / others.Stage, 0.7, 1.4);
        Assert.InRange(rows[^1].Strength / others.Strength, 0.3, 3);
        Assert.InRange(rows[^1].Duel / others.Duel, 0.1, 10);
    }

    /// <summary>A mode that is always won is no contest, one that is always lost no pleasure.</summary>
    [Fact]
    public void Every_mode_is_a_contest_for_a_month()
    {
        var clock = new ConsoleSurroundings();
        using RulesHost.Entered host = new RulesHost(clock).Enter();
        var balance = new Balance(clock, GameContentTests.Load("English"), seed: 1);
        foreach (BalanceRow _ in balance.Play(28)) { }

        // The cast cuts to whole days before the division: 13.9 days become 13 and fall in week 1.
        var weeks = balance.Player.Diary.Battles.GroupBy(battle => (battle.Mode, Week: (int)(battle.Time - balance.Player.Player.createdDateTime).TotalDays / 7));
        // Six modes in four weeks. A mode that is not played in some week has no group and would
        // slip past the check below, so the count catches it.
        Assert.Equal(6 * 4, weeks.Count());
        Assert.All(weeks, static week =>
        {
            (double least, double most) = week.Key.Mode == "League" ? (0.4, 0.7) : (0.1, 0.98);
            Assert.InRange(week.Average(static battle => battle.Won / battle.Of), least, most);
        });
    }

    /// <summary>The guide has one task at a time: whoever waits for it has nothing else to look forward to.</summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 1)]
    [InlineData(1, 3)]
    [InlineData(2, 3)]
    public void Every_task_of_the_first_hour_is_soon_done(int seed, int secondsForAMove)
    {
        var clock = new ConsoleSurroundings();
        using RulesHost.Entered host = new RulesHost(clock).Enter();
        var balance = new Balance(clock, GameContentTests.Load("English"), seed, secondsForAMove: secondsForAMove);
        foreach (BalanceRow _ in balance.Play(1)) { }

        double[] minutes = [.. balance.Player.Diary.Entries.Where(static entry => entry.News.StartsWith("quest Tutorial", StringComparison.Ordinal))
            .Select(static entry => entry.PlayedHours * 60)];
        // Pairs each finished task with the next one. After one done at minute 8 the next is due
        // by minute 12, after one at minute 50 by minute 64, and from the first hour on within 60
        // minutes.
        Assert.All(minutes.Zip(minutes.Skip(1)), static task => Assert.InRange(task.Second - task.First, 0, task.First < 10 ? 4 : task.First < 60 ? 14 : 60));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_campaign_alone_is_worth_a_week(int seed)
    {
        BalanceRow[] rows = Play(seed, staysInCampaign: true, mostMinutes: 180);
        Assert.InRange(rows[^1].Stage, 150, 400);
        Assert.InRange(rows[^1].Dragons, 25, 60);
    }

    private static BalanceRow[] Play(int seed, bool staysInCampaign, double mostMinutes)
    {
        var clock = new ConsoleSurroundings();
        using RulesHost.Entered host = new RulesHost(clock).Enter();
        // The rows are drawn into an array while the host is still entered, so that callers can
        // read them after it is disposed.
        BalanceRow[] rows = [.. new Balance(clock, GameContentTests.Load("English"), seed, staysInCampaign).Play(7)];
        Assert.Equal(0, clock.ErrorCount);
        // Rows named after minutes are held to a wait of 2, and the next check holds all rows to
        // the caller's limit.
        Assert.All(rows.Where(row => row.When.StartsWith("minute", StringComparison.Ordinal)), row => Assert.InRange(row.LongestWait, 0, 2));
        Assert.All(rows, row => Assert.InRange(row.LongestWait, 0, mostMinutes));
        return rows;
    }
}
