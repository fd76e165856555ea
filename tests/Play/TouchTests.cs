/*
 * Plays 400 random moves for each of three seeds and fails with the report of the first fault.
 */
namespace ROzuredura.Tests.Play;

public sealed class TouchTests
{
    [Theory]
    [Trait("Category", "Slow")]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Nothing_that_a_player_touches_spoils_the_game(int p_Seed)
    {
        using var player = new TouchPlayer(p_Seed);
        string? fault = player.Play(400);
        Assert.True(fault == null, fault);
    }
}
