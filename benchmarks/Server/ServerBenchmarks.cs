/*
 * Runs the server as a process of its own and times its start and stop, a new player's log-in and
 * the delivery of 200 actions. Setup starts one server and logs in one client, which the last two
 * benchmarks build on. Their iteration setups do the preparation outside the measured time: one
 * makes a newcomer, the other plays until enough actions wait.
 */
using System.Diagnostics;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using ROzuredura.Engine;
using ROzuredura.Tests.Server;

namespace ROzuredura.Benchmarks.Server;

#pragma warning disable CA1001 // The clients hold nothing that outlives the process.
/// <summary>
/// The game's own server as its player meets it. Budgets: a second until it is
/// ready, a second for the first log-in, 30 ms for 200 actions.
/// </summary>
[SimpleJob(RunStrategy.Monitoring, launchCount: 1, warmupCount: 2, iterationCount: 15)]
public class ServerBenchmarks
{
    private const int ActionCount = 200;

    private readonly string _folder = Directory.CreateTempSubdirectory("server").FullName;
    private EncodeSettings _keys = null!;
    private Process _server = null!;
    private ScriptedClient _client = null!, _newcomer = null!;
    private long _lastPlatformId = 1000;

    [GlobalSetup]
    public void Setup()
    {
        // This client is opened only for its keys and closed again before the server starts on the
        // same folder. The scripted client then uses these keys.
        using (new GameClient(new Store(new TextFolder(_folder)), TimeProvider.System)) _keys = EncodeUtil.Settings;
        _server = Start(out string address);
        _client = new ScriptedClient(address, _keys);
        _client.LogIn().GetAwaiter().GetResult();
    }

    [GlobalCleanup]
    public void Cleanup()
    {
        // Stop returns only when the process has ended, so it no longer holds files in the folder
        // that is deleted next.
        Stop(_server);
        Directory.Delete(_folder, recursive: true);
    }

    [Benchmark]
    public void Start_and_stop() => Stop(Start(out _));

    [IterationSetup(Target = nameof(Log_in_a_new_player))]
    public void Find_newcomer()
    {
        _newcomer = _client.Restart();
        // Counts up before use, so the first newcomer is 1001 and each iteration logs in under an
        // id not used before.
        _newcomer.PlatformId = ++_lastPlatformId;
    }

    [Benchmark]
    public void Log_in_a_new_player() => _newcomer.LogIn().GetAwaiter().GetResult();

    [IterationSetup(Target = nameof(Deliver_200_actions))]
    public void Play()
    {
        // Played in whole stages, so the count may end somewhat above 200.
        List<ActionItem> actions = _client.PlayerData.SubPlayerData_Action.actionItemResult_List;
        while (actions.Count < ActionCount) _client.Do(_client.Player.PlayStage);
    }

    [Benchmark]
    public void Deliver_200_actions() => _client.Flush().GetAwaiter().GetResult();

    private static void Stop(Process p_Server)
    {
        // The end of its input tells the server to stop, which is why Start redirects it.
        p_Server.StandardInput.Close();
        p_Server.WaitForExit();
        p_Server.Dispose();
    }

    private Process Start(out string o_Address)
    {
        Process server = Process.Start(
            new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Emberhatch.dll"), "server", _folder]) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        // The first line the server writes is its address. Reading it blocks until the server has
        // got that far, so Start returns only then.
        o_Address = server.StandardOutput.ReadLine()!;
        return server;
    }
}
