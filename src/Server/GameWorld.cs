using Microsoft.Data.Sqlite;

namespace ROzuredura.Server;

/// <summary>Everything behind the web server. One request at a time gets in.</summary>
internal sealed class GameWorld : IDisposable
{
    private readonly Lock _gate = new();
    private readonly ServerSurroundings _surroundings;
    private readonly RulesHost _host;
    private readonly SaveCopy _copy;
    private readonly Dictionary<string, BotNames> _botNames_Dic = [];

    public GameWorld(ServerOptions p_Options)
    {
        Options = p_Options;
        _surroundings = new ServerSurroundings(p_Options.Clock, p_Options.LogError);
        _host = new RulesHost(_surroundings);
        Tables = new GameTables(new ServerSurroundings(p_Options.Clock, p_Options.LogError));
        using var entered = _host.Enter();
        EncodeUtil.Settings = p_Options.Keys;
        _copy = new SaveCopy(p_Options.DatabasePath);
        Database = _copy.Open();
        Accounts = new AccountStore(Database);
        Answers = new AnswerStore(Database);
        Players = new PlayerStore(Database, Answers, Tables);
        Worlds = new WorldStore(Database);
        Purchases = new PurchaseStore(Database);
        Orders = new OrderStore(Database);
        Notices = ROzuredura.Server.Notices.Load();
    }

    public ServerOptions Options { get; }
    public GameTables Tables { get; }
    public Database Database { get; }
    public AccountStore Accounts { get; }
    public PlayerStore Players { get; }
    public AnswerStore Answers { get; }
    public WorldStore Worlds { get; }
    public PurchaseStore Purchases { get; }
    public OrderStore Orders { get; }
    public ILookup<string, NetDataNotice> Notices { get; }

    /// <summary>What the players' texts were in at their log-in. A newly chosen language waits for the next one.</summary>
    public Dictionary<long, string> Languages { get; } = [];

    public DateTime UtcNow => _surroundings.UtcNow;

    /// <summary>What the player's time is ahead of the machine's while his request is answered.</summary>
    public long MinutesAhead { get => _surroundings.MinutesAhead; set => _surroundings.MinutesAhead = value; }

    public List<string> Errors => _surroundings.Errors;

    /// <summary>How the other players are called. They speak the player's language, so they have names in it.</summary>
    public BotNames Get_BotNames(string p_Language)
    {
        if (!_botNames_Dic.TryGetValue(p_Language, out BotNames? names)) _botNames_Dic.Add(p_Language, names = new(p_Language));
        return names;
    }

    /// <summary>Time stands still from one request to the next. Whoever asks without one lets it pass by himself.</summary>
    public void Pass_Time() => _surroundings.Begin_Request();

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

    /// <summary>What is wrong with the order; empty when it was taken.</summary>
    public string Order(string p_Order)
    {
        lock (_gate)
        using (_host.Enter()) return ROzuredura.Server.Orders.Take(this, p_Order);
    }

    /// <summary>For the moments in which nobody waits. What finds no room on the disk is tried again at the next request.</summary>
    public void Tidy()
    {
        lock (_gate)
        using (_host.Enter())
        {
            try
            {
                Players.Save_Pending();
            }
            catch (SqliteException error)
            {
                RulesLog.Error($"The players are not saved yet. {error.Message}");
            }
        }
    }

    public void Dispose()
    {
        Tidy();
        using (_host.Enter()) Renew_Copy();
        Database.Dispose();
    }

    private void Renew_Copy()
    {
        try
        {
            _copy.Renew(Database);
        }
        catch (DamagedSaveException error)
        {
            // The next start offers the former copy.
            RulesLog.Error(error.Message);
        }
    }
}
