/*
 * Measures how long an OwnServer takes to answer a request carrying 200 actions. The client boots
 * and logs in once; while it waits for the login or an answer, Frame is handed over to keep its
 * stage running.
 */
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;

namespace ROzuredura.Benchmarks.Game;

/// <summary>Budget: 200 actions sent, run again by the server, stored and answered in 30 ms.</summary>
[ShortRunJob]
public class ConnectionBenchmarks : IDisposable
{
    private GameClient _client = null!;
    private OwnServer _server = null!;

    [GlobalSetup]
    public void Setup()
    {
        _client = new(new Store(new TextFolder()), TimeProvider.System);
        _client.Boot();
        while (!JKernel.IsInitDone) Frame();
        _client.Stage.LoadScene(JKernel.EmptyScene);
        _server = new(TimeProvider.System);
        _server.LogIn(Frame);
    }

    /// <summary>
    /// With a setup for each iteration, BenchmarkDotNet by default calls the benchmark once in
    /// each, so every flush gets 200 new actions, made outside the measured time.
    /// </summary>
    [IterationSetup]
    public void Play()
    {
        for (int i = 0; i < 200; i++) ActionItem_Asset_EnergyRefreshAll.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(true));
    }

    [Benchmark]
    public void Flush_200_actions() => OwnServer.Ask(static done => new JWWW.RequestExecutor_RefreshAction(null, _ => done()), Frame);

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        _server.Dispose();
        GC.SuppressFinalize(this);
    }

    private void Frame() => _client.Stage.Frame(0.001);
}
