namespace ROzuredura.Server;

/// <summary>Everything behind the web server. One request at a time gets in.</summary>
internal sealed class GameWorld : IDisposable
{
    private readonly Lock _gate = new();
    private readonly ServerSurroundings _surroundings;
    private readonly RulesHost _host;

    public GameWorld(ServerOptions p_Options)
    {
        Options = p_Options;
        _surroundings = new ServerSurroundings(p_Options.Clock, p_Options.LogError);
        _host = new RulesHost(_surroundings);
        Tables = new GameTables(new ServerSurroundings(p_Options.Clock, p_Options.LogError));
        Database = new Database(p_Options.DatabasePath);
        Accounts = new AccountStore(Database);
        Players = new PlayerStore(Database, Tables);
        Answers = new AnswerStore(Database);
        using var entered = _host.Enter();
        EncodeUtil.Settings = p_Options.Keys;
    }

    public ServerOptions Options { get; }
    public GameTables Tables { get; }
    public Database Database { get; }
    public AccountStore Accounts { get; }
    public PlayerStore Players { get; }
    public AnswerStore Answers { get; }

    public DateTime UtcNow => _surroundings.UtcNow;
    public List<string> Errors => _surroundings.Errors;

    /// <summary>None for what is no request of a client.</summary>
    public PackedAnswer? Answer(PostedRequest p_Posted)
    {
        lock (_gate)
        using (_host.Enter())
        {
            _surroundings.Begin_Request();
            return Exchange.Open(this, p_Posted)?.Run();
        }
    }

    public void Dispose()
    {
        lock (_gate) Database.Dispose();
    }
}
