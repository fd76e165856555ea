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

        Assert.All(rows.Where(row => row.AwayGold > 0), row => Assert.True(row.PlayGold > 4 * row.AwayGold, $"Being away pays too well on {row.When}."));

        // The other players follow what was measured last: dotnet run --project tools/Content -- measure
        Progress others = Progress.After(7);
        Assert.InRange(rows[^1].Stage / others.Stage, 0.7, 1.4);
        Assert.InRange(rows[^1].Strength / others.Strength, 0.3, 3);
        Assert.InRange(rows[^1].Duel / others.Duel, 0.1, 10);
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
        BalanceRow[] rows = [.. new Balance(clock, GameContentTests.Load("English"), seed, staysInCampaign).Play(7)];
        Assert.Equal(0, clock.ErrorCount);
        Assert.All(rows.Where(row => row.When.StartsWith("minute", StringComparison.Ordinal)), row => Assert.InRange(row.LongestWait, 0, 2));
        Assert.All(rows, row => Assert.InRange(row.LongestWait, 0, mostMinutes));
        return rows;
    }
}
