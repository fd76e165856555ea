/*
 * Runs the server as a separate process and checks how it ends and what survives a kill. The
 * constructor opens a game on the folder to get the keys; Start then launches the server there and
 * returns its address.
 */
using System.Diagnostics;
using ROzuredura.Engine;

namespace ROzuredura.Tests.Server;

/// <summary>The server as the game starts it.</summary>
public sealed class ServerProcessTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server").FullName;
    private readonly EncodeSettings _keys;
    private Process _process = null!;

    public ServerProcessTests()
    {
        using var client = new GameClient(new Store(new TextFolder(_folder)), TimeProvider.System);
        // Read after the client has been made, so that the scripted client speaks with the same
        // keys.
        _keys = EncodeUtil.Settings;
    }

    [Fact]
    public void It_ends_with_the_game()
    {
        Assert.StartsWith("127.0.0.1:", Start(), StringComparison.Ordinal);
        // Closed input is the sign to end, and the process must then leave by itself with code 0.
        _process.StandardInput.Close();
        Assert.True(_process.WaitForExit(TimeSpan.FromSeconds(10)));
        Assert.Equal(0, _process.ExitCode);
    }

    [Fact]
    [Trait("Category", "Slow")]
    public async Task Nothing_acknowledged_is_lost_when_it_is_killed()
    {
        // The fixed seed gives the same delays in each run.
        var chance = new Random(1);
        // With Start as FindServer, a request that meets a dead server launches a new one and is
        // sent again unchanged.
        using var client = new ScriptedClient(Start(), _keys) { UtcNow = DateTime.UtcNow, FindServer = Start };
        await client.LogIn();
        for (int kill = 0; kill < 10; kill++)
        {
            // Kills the server up to 299 milliseconds into the round, while stages are played and
            // flushed.
            Task killer = Task.Delay(chance.Next(300)).ContinueWith(_ => _process.Kill(), TaskScheduler.Default);
            while (!killer.IsCompleted)
            {
                client.Do(client.Player.PlayStage);
                await client.Flush();
            }
            // The kill may have come after the last flush; this one brings a server back before
            // the states are compared.
            await client.Flush();
            await StoredState.AssertSame(client, Path.Combine(_folder, "server/world.db"));
        }
    }

    public void Dispose()
    {
        if (!_process.HasExited) _process.Kill();
        _process.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    private string Start()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Emberhatch.dll"), "server", _folder])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true,
        };
        _process = Process.Start(start)!;
        // Waits for the first line of output, which is the address.
        return _process.StandardOutput.ReadLine()!;
    }
}
