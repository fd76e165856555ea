/*
 * Feeds made-up fights to EvenMatch.Get_Share, which turns a list of past fights into the
 * opponent's power as a share of the player's. One test lets each result flow back into the next
 * share, the other checks that lopsided fights leave the share alone.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

public sealed class EvenMatchTests
{
    /// <param name="p_Strength">How strong, measured by the player, the strongest are whom his dragons can beat.</param>
    [Theory]
    [InlineData(0.6)]
    [InlineData(0.9)]
    [InlineData(1.3)]
    public void After_a_few_fights_half_of_all_are_won_whatever_the_dragons_are_good_at(double p_Strength)
    {
        List<DataBattleRecord> fights = [];
        for (int i = 0; i < 60; i++)
        {
            double share = EvenMatch.Get_Share(fights);
            fights.Add(new()
            {
                goodPlayer = { battlePower = 1_000_000 }, evilPlayer = { battlePower = (long)(1_000_000 * share) }, isWin = share < p_Strength,
            });
        }
        // The first 20 fights are left for settling; of the other 40, between 40% and 60% must be
        // won.
        Assert.InRange(fights.Skip(20).Count(static fight => fight.isWin), 16, 24);
    }

    [Fact]
    public void Fights_against_much_weaker_or_stronger_friends_tell_nothing()
    {
        double before = EvenMatch.Get_Share([]);
        // The opponents have a tenth and ten times the player's power.
        DataBattleRecord easy = new() { goodPlayer = { battlePower = 1000 }, evilPlayer = { battlePower = 100 }, isWin = true };
        DataBattleRecord hopeless = new() { goodPlayer = { battlePower = 1000 }, evilPlayer = { battlePower = 10_000 } };
        Assert.Equal(before, EvenMatch.Get_Share([.. Enumerable.Repeat(easy, 20), .. Enumerable.Repeat(hopeless, 15)]), 3);
    }
}
