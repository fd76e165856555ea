/*
 * Joins a GameHost and a GameServer that share one temporary folder and one clock, so that either
 * can be ended and started again over the same data. StartGame comes first, since it creates the
 * host, whose time the server reads, and starts a server if none runs. Enter then logs in, after
 * which Ask and Flush can send requests. Every wait goes through Until, which runs frames until
 * the answer has come.
 */
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Game.Connection;

/// <summary>A device with its data, the game on it, and its game server. Both can be ended and started again.</summary>
public sealed class OnlineGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("online").FullName;
    /// <summary>
    /// Reads Now at each call instead of keeping a host, so it follows the new one after a restart.
    /// It cannot be asked before StartGame, when Game is still null.
    /// </summary>
    private readonly DeviceClock _clock;
    private GameServer? _server;
    private EncodeSettings? _keys;

    public OnlineGame() => _clock = new(() => Now);

    public GameHost Game { get; private set; } = null!;
    public List<string> ServerErrors { get; } = [];

    /// <summary>The server's time runs with the game's.</summary>
    public DateTime Now => Game.DeviceUtcNow;

    private string Address { get; set; } = "";

    /// <summary>Boots the game up to its title.</summary>
    public void StartGame()
    {
        Game = new GameHost(new Store(new TextFolder(Path.Combine(_folder, "device"))));
        Game.Boot();
        // Kept from the first boot, so that a server started later works with the same settings as
        // the first.
        _keys ??= EncodeUtil.Settings;
        if (_server == null) StartServer();
        // Needs the server's address, so the server must be running by now.
        ROzureduraConfig.Instance.serverUrlList = [new("local", Address, Address, Address)];
        JMarketPlatform market = JMarketPlatform.Instance;
        (market.dozaPlayerId, market.dozaPlayerToken, market.countryCode) = (777, "token", "KR");
        JWWW.Instance.PhysicalServerCode = "KOREA";
    }

    /// <summary>As if the process had ended: nothing more is sent or saved.</summary>
    public void KillGame() => Game.Dispose();

    public void StartServer()
    {
        ServerOptions options = new(Path.Combine(_folder, "world.db"), _keys!) { Clock = _clock, CountryCode = "KR", LogError = ServerErrors.Add };
        // A restarted server takes its former port again, so the address already given to the game
        // stays valid. The scheme is added only because Uri needs one to find the port.
        if (Address.Length > 0) options = options with { Port = new Uri($"http://{Address}").Port };
        // Starts on the thread pool, so that blocking the test's thread cannot hold up a
        // continuation that wants to return to it.
        _server = Task.Run(() => GameServer.Start(options)).GetAwaiter().GetResult();
        Address = _server.Address;
    }

    public void KillServer()
    {
        Task.Run(() => _server!.DisposeAsync().AsTask()).GetAwaiter().GetResult();
        // Null tells StartGame to start a new server and Dispose that nothing is left to stop.
        _server = null;
    }

    /// <summary>The log-in.</summary>
    public void Enter()
    {
        Ask<GetServerInfoResponse>(done => new JWWW.RequestExecutor_GetServerInfo(null, done));
        JTableManager.RootTable = GameContent.Load("English");
        JTableManager.IsTableInitProcessDone = true;
        Ask<LogInResponse>(done => new JWWW.RequestExecutor_LogIn(done));
    }

    public void Flush() => Ask<RefreshActionResponse>(static done => new JWWW.RequestExecutor_RefreshAction(null, done));

    public T Ask<T>(Func<Action<T>, object> p_Send)
        where T : class
    {
        T? answer = null;
        // The answer arrives through the callback while Until runs frames; without one Until
        // throws, so the result is never null.
        p_Send(response => answer = response);
        Until(() => answer != null);
        return answer!;
    }

    /// <summary>Answers need real time, so that frames must not run faster.</summary>
    public void Until(Func<bool> condition, double mostSeconds = 60) => Game.Until(
        () =>
        {
            if (condition()) return true;
            Thread.Sleep(1);
            return false;
        },
        mostSeconds);

    /// <summary>
    /// The game goes before its server, and the folder only after both have let go of their files.
    /// The check comes last, so that a server error does not leave the folder behind.
    /// </summary>
    public void Dispose()
    {
        Game.Dispose();
        if (_server != null) KillServer();
        Directory.Delete(_folder, recursive: true);
        Assert.Empty(ServerErrors);
    }

    private sealed class DeviceClock(Func<DateTime> p_Now) : TimeProvider
    {
        /// <summary>
        /// The conversion from DateTime keeps the instant only for a value marked as UTC; an
        /// unmarked one would be read as local time.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => p_Now();
    }
}
