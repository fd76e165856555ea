/*
 * Gives each test a temporary folder with a server on it and takes both away afterwards. Enter
 * connects a client and logs it in, Play lets it play, and AssertSameState compares it with the
 * database. Server and connected clients follow one time, set through Now. Logged server errors
 * are gathered and fail the test at its end unless it has taken them.
 */
using ROzuredura.Server;

namespace ROzuredura.Tests.Server;

/// <summary>A game server with a database of its own, a clock that the test moves, and clients that speak to it over HTTP.</summary>
public abstract class ServerTest : IAsyncLifetime
{
    private readonly string _folder = Directory.CreateTempSubdirectory("server").FullName;
    private readonly MovedClock _clock = new();
    private readonly List<ScriptedClient> _clients = [];
    private readonly List<string> _serverErrors = [];
    private GameServer _server = null!;

    protected EncodeSettings Keys { get; } = EncodeSettings.Create();
    protected string DatabasePath => Path.Combine(_folder, "world.db");
    protected string Address => _server.Address;
    /// <summary>
    /// Built anew at each call, but with the same keys, clock and error list, so a restarted server
    /// carries on where the last one stopped.
    /// </summary>
    protected ServerOptions Options => new(DatabasePath, Keys) { Clock = _clock, CountryCode = "KR", LogError = _serverErrors.Add };

    /// <summary>Of the player's computer, which is the server's too.</summary>
    protected TimeSpan UtcOffset { set => _clock.UtcOffset = value; }

    protected DateTime Now
    {
        get => _clock.UtcNow;
        // Moves the server and the clients made by Connect. Those made by Restart are not in the
        // list and keep their own time.
        set
        {
            _clock.UtcNow = value;
            foreach (ScriptedClient client in _clients) client.UtcNow = value;
        }
    }

    public async Task InitializeAsync() => _server = await GameServer.Start(Options);

    public async Task DisposeAsync()
    {
        // The server goes first: it uses the folder, and errors logged while it closes still count
        // below.
        await _server.DisposeAsync();
        foreach (ScriptedClient client in _clients) client.Dispose();
        Directory.Delete(_folder, recursive: true);
        // Comes last, so that a failure here leaves no folder behind.
        Assert.Empty(_serverErrors);
    }

    /// <summary>Plays some stages with all that belongs to them; the server's time passes too.</summary>
    protected void Play(ScriptedClient client, int stages)
    {
        client.Do(() =>
        {
            for (int i = 0; i < stages; i++) client.Player.PlayStage();
            client.Player.RunErrands();
        });
        // Playing moves the client's clock; the server and the other clients are brought to the
        // same time.
        Now = client.UtcNow;
    }

    protected async Task RestartServer(ServerOptions? options = null)
    {
        // The old server lets go of the database before the next one opens it.
        await _server.DisposeAsync();
        _server = await GameServer.Start(options ?? Options);
        // The new server may have another address.
        foreach (ScriptedClient client in _clients) client.Address = Address;
    }

    protected string Order(string order) => _server.Order(order);

    /// <summary>
    /// Returns how many errors were logged and forgets them, for tests that expect some.
    /// </summary>
    protected int TakeServerErrors()
    {
        int count = _serverErrors.Count;
        _serverErrors.Clear();
        return count;
    }

    /// <summary>
    /// Does not log in; a test that needs a player uses Enter.
    /// </summary>
    protected ScriptedClient Connect(long platformId = 777)
    {
        var client = new ScriptedClient(Address, Keys) { UtcNow = Now, PlatformId = platformId };
        _clients.Add(client);
        return client;
    }

    protected async Task<ScriptedClient> Enter(long platformId = 777, string language = "English")
    {
        ScriptedClient client = Connect(platformId);
        client.Language = language;
        await client.LogIn();
        Assert.Equal(GameServerResult.SUCCESS, client.Response.gameServerResult);
        return client;
    }

    protected Task AssertSameState(ScriptedClient client) => StoredState.AssertSame(client, DatabasePath);

    /// <summary>A record of another player, as answers carry it.</summary>
    protected static T Open<T>(ScriptedClient client, byte[] record) =>
        client.Do(() => XmlUtil.Deserialize<T>(EncodeUtil.Decompress(record), out _)!);

    private sealed class MovedClock : TimeProvider
    {
        /// <summary>
        /// Stands still until it is set. It begins at 01:00 UTC, which is 10:00 by the default
        /// offset.
        /// </summary>
        public DateTime UtcNow { get; set; } = new(2026, 3, 2, 1, 0, 0, DateTimeKind.Utc);

        public TimeSpan UtcOffset { get; set; } = TimeSpan.FromHours(9);

        /// <summary>
        /// Created at each call, so a changed offset counts at once.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.CreateCustomTimeZone("Here", UtcOffset, "Here", "Here");

        /// <summary>
        /// The conversion takes a time of unspecified kind as the machine's local time, so UtcNow
        /// has to be set with times of the UTC kind.
        /// </summary>
        public override DateTimeOffset GetUtcNow() => UtcNow;
    }
}
