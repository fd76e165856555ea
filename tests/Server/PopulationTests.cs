/*
 * Checks that the crowd of bots gives believable rankings and opponents. Stages are tested at
 * three ages of the world; strength is tested against the progress expected of a player after some
 * days.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

public sealed class PopulationTests : RulesTest
{
    private readonly DateTime _start = new(2026, 3, 2);

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    [InlineData(365)]
    public void Rankings_have_no_crowd_on_top(int days)
    {
        DateTime now = _start.AddDays(days);
        int[] stages = [.. new Population(_start, new BotNames("English")).Get_All(now).Select(bot => bot.Get_StageIndex(now)).OrderDescending()];

        Assert.InRange(stages[0], 2000, 4000);
        // Twenty of the best hundred may share a stage with another, no more.
        Assert.InRange(stages[..100].Distinct().Count(), 80, 100);
        Assert.InRange(stages[Population.Count / 2], 150, 1000);
    }

    /// <summary>A friendly fight is open, and a better duel moves up.</summary>
    [Fact]
    public void Whoever_has_come_as_far_is_about_as_strong()
    {
        DateTime now = _start.AddDays(30);
        foreach (int day in new[] { 3, 7, 14, 21 })
        {
            Progress own = Progress.After(day);
            // Equals are bots less than a tenth of the player's own stage away.
            Bot[] equals = [.. new Population(_start, new BotNames("English")).Get_All(now)
                .Where(bot => Math.Abs(bot.Get_StageIndex(now) - own.Stage) < own.Stage / 10)];
            // Assert.All passes on an empty list, so there must be somebody to compare.
            Assert.NotEmpty(equals);
            // Power may lie between 0.3 and 3 times the player's own.
            Assert.All(equals, bot => Assert.InRange(bot.Get_Power(now) / own.Strength, 0.3, 3));
            Assert.All(equals, bot => Assert.InRange(bot.Get_Duel(now) / own.Duel, 0.2, 5));
        }
    }
}
