using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>A game server for the game that runs on this thread, and the way in without a title.</summary>
internal sealed class OwnServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("benchmark").FullName;
    private readonly GameServer _server;

    public OwnServer(TimeProvider clock)
    {
        EncodeSettings keys = EncodeUtil.Settings;
        _server = Task.Run(() => GameServer.Start(new(Path.Combine(_folder, "world.db"), keys) { Clock = clock })).GetAwaiter().GetResult();
    }

    /// <param name="frame">Lets the game go on while an answer is awaited.</param>
    public void LogIn(Action frame)
    {
        ROzureduraConfig.Instance.Use_Server(_server.Address);
        (JMarketPlatform.Instance.dozaPlayerId, JWWW.Instance.PhysicalServerCode) = (1, "KOREA");
        Ask(static done => new JWWW.RequestExecutor_GetServerInfo(null, _ => done()), frame);
        JTableManager.RootTable = GameContent.Load("English");
        JTableManager.IsTableInitProcessDone = true;
        Ask(static done => new JWWW.RequestExecutor_LogIn(_ => done()), frame);
    }

    public static void Ask(Func<Action, object> p_Send, Action frame)
    {
        bool isDone = false;
        p_Send(() => isDone = true);
        while (!isDone) frame();
    }

    public void Dispose()
    {
        Task.Run(() => _server.DisposeAsync().AsTask()).GetAwaiter().GetResult();
        Directory.Delete(_folder, recursive: true);
    }
}
