/*
 * Covers a clock that was once ahead and is put right, and a client whose clock runs ahead of the
 * server's. The first must still let time pass without a jump back; the second must be refused.
 */
namespace ROzuredura.Tests.Server;

/// <summary>The clock of the player's machine is not always right.</summary>
public sealed class PlayerClockTests : ServerTest
{
    [Fact]
    public async Task After_a_clock_that_was_ahead_time_goes_on()
    {
        DateTime real = Now;
        Now += TimeSpan.FromDays(400);
        ScriptedClient client = await Enter();
        Play(client, 3);
        await client.Flush();

        Now = real;
        DateTime before = await LogIn(client);
        Now = real + TimeSpan.FromDays(1);
        Assert.Equal(before + TimeSpan.FromDays(1), await LogIn(client));
        // 500 days lie beyond the 400 that the clock was ahead, so the real time holds again.
        Now = real + TimeSpan.FromDays(500);
        Assert.Equal(Now, await LogIn(client));
    }

    [Fact]
    public async Task Nobody_has_played_tomorrow()
    {
        ScriptedClient client = await Enter();
        DateTime real = Now;
        // Moves this client alone; setting Now would move the server too.
        client.UtcNow += TimeSpan.FromDays(1);
        client.Do(client.Player.PlayStage);
        await client.Flush();
        Assert.Equal((GameServerResult.ERROR_Time, real), (client.Response.gameServerResult, client.Response.serverTime));
    }

    private static async Task<DateTime> LogIn(ScriptedClient client)
    {
        using ScriptedClient again = client.Restart();
        // The answer may move the clock of the client that asks, so a restarted one asks and the
        // first keeps its time for the comparison.
        await again.LogIn();
        Assert.Equal(GameServerResult.SUCCESS, again.Response.gameServerResult);
        // A machine that shows the same time minutes ahead needs no warning.
        Assert.Equal(client.UtcNow, again.Response.serverTime.AddMinutes(-again.Response.serverTimeAddFakeMins));
        return again.Response.serverTime;
    }
}
