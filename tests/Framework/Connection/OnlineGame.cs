using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Connection;

/// <summary>A device with its data, the game on it, and its game server. Both can be ended and started again.</summary>
public sealed class OnlineGame : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("online").FullName;
    private readonly DeviceClock _clock;
    private GameServer? _server;
    private EncodeSettings? _keys;

    public OnlineGame()
    {
        _clock = new(() => Now);
        Wire = Task.Run(() => Wire.Start(() => _server?.Address, () => _keys!)).GetAwaiter().GetResult();
    }

    public GameHost Game { get; private set; } = null!;
    public List<string> ServerErrors { get; } = [];

    /// <summary>The next server that starts lets its players cheat.</summary>
    public bool IsForDevelopers { get; set; }

    /// <summary>What lies between the game and its server.</summary>
    public Wire Wire { get; }

    /// <summary>The server's time runs with the game's.</summary>
    public DateTime Now => Game.DeviceUtcNow;

    public string DataFolder => Path.Combine(_folder, "device");

    /// <summary>Boots the game up to its title.</summary>
    public void StartGame()
    {
        Boot(hasTitle: false);
        ROzureduraConfig.Instance.Use_Server(Wire.Address);
        JMarketPlatform market = JMarketPlatform.Instance;
        (market.dozaPlayerId, market.dozaPlayerToken, market.countryCode) = (777, "token", "KR");
        JWWW.Instance.PhysicalServerCode = "KOREA";
    }

    /// <summary>Boots the game as a player does, with logos, title and all steps.</summary>
    /// <param name="hasMain">Without it nothing comes after the title.</param>
    public void StartTitle(bool hasMain = false, IOwnServer? ownServer = null)
    {
        Boot(hasTitle: true, ownServer);
        if (!hasMain) Game.Stage.Templates.Add($"Scene/{JGameStarter.JGameMainSceneName}", static () => new("GameMain"));
    }

    /// <summary>As if the process had ended: nothing more is sent or saved.</summary>
    public void KillGame() => Game.Dispose();

    public void StartServer()
    {
        ServerOptions options = new(Path.Combine(_folder, "world.db"), _keys!)
        {
            Clock = _clock, CountryCode = "KR", LogError = ServerErrors.Add, IsForDevelopers = IsForDevelopers,
        };
        _server = Task.Run(() => GameServer.Start(options)).GetAwaiter().GetResult();
    }

    public void KillServer()
    {
        Task.Run(() => _server!.DisposeAsync().AsTask()).GetAwaiter().GetResult();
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
        p_Send(response => answer = response);
        Until(() => answer != null);
        return answer!;
    }

    public void Until(Func<bool> condition, double mostSeconds = 60) => Game.Until(condition, mostSeconds);

    public void Dispose()
    {
        Game.Dispose();
        Task.Run(() => Wire.DisposeAsync().AsTask()).GetAwaiter().GetResult();
        if (_server != null) KillServer();
        Directory.Delete(_folder, recursive: true);
        Assert.Empty(ServerErrors);
    }

    private void Boot(bool hasTitle, IOwnServer? ownServer = null)
    {
        DateTime? former = Game?.DeviceUtcNow;
        Game = new GameHost(new Store(new TextFolder(DataFolder)), hasTitle) { IsAnswerDue = () => Game!.Stage.OpenCalls > Wire.SilentCount };
        if (former is { } now) Game.DeviceUtcNow = now;
        _keys ??= EncodeUtil.Settings;
        if (_server == null) StartServer();
        Game.Boot(ownServer ?? new OwnServer(Wire.Address));
    }

    private sealed record OwnServer(string Address) : IOwnServer
    {
        public string? Failure => null;
        public string Folder => "";
    }

    private sealed class DeviceClock(Func<DateTime> p_Now) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => p_Now();
    }
}
