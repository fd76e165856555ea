using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>Budget: 200 actions sent, run again by the server, stored and answered in 30 ms.</summary>
[ShortRunJob]
public class ConnectionBenchmarks : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("benchmark").FullName;
    private GameClient _client = null!;
    private GameServer _server = null!;

    [GlobalSetup]
    public void Setup()
    {
        _client = new(new Store(new TextFolder(_folder)), TimeProvider.System);
        EncodeSettings keys = EncodeUtil.Settings;
        _server = Task.Run(() => GameServer.Start(new(Path.Combine(_folder, "world.db"), keys))).GetAwaiter().GetResult();
        _client.Boot();
        Until(static () => JKernel.IsInitDone);
        _client.Stage.LoadScene(JKernel.EmptyScene);
        ROzureduraConfig.Instance.Use_Server(_server.Address);
        (JMarketPlatform.Instance.dozaPlayerId, JWWW.Instance.PhysicalServerCode) = (1, "KOREA");
        Ask(static done => new JWWW.RequestExecutor_GetServerInfo(null, _ => done()));
        JTableManager.RootTable = GameContent.Load("English");
        Ask(static done => new JWWW.RequestExecutor_LogIn(_ => done()));
    }

    [IterationSetup]
    public void Play()
    {
        for (int i = 0; i < 200; i++) ActionItem_Asset_EnergyRefreshAll.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow(true));
    }

    [Benchmark]
    public void Flush_200_actions() => Ask(static done => new JWWW.RequestExecutor_RefreshAction(null, _ => done()));

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        Task.Run(() => _server.DisposeAsync().AsTask()).GetAwaiter().GetResult();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    private void Ask(Func<Action, object> p_Send)
    {
        bool isDone = false;
        p_Send(() => isDone = true);
        Until(() => isDone);
    }

    private void Until(Func<bool> p_Condition)
    {
        while (!p_Condition()) _client.Stage.Frame(0.001);
    }
}
