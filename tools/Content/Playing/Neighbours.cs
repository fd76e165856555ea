/*
 * Runs the game server inside the process, so that a headless player can deal with it directly.
 * The constructor builds one world on an in-memory store and one session around the given player.
 * Look and Ask let the world pass its time before anything else, and Clock feeds that world the
 * simulated time.
 */
using ROzuredura.Server;

namespace ROzuredura.Authoring;

/// <summary>Everybody else in the player's world: the game server, asked without a wire.</summary>
internal sealed class Neighbours
{
    private const string InMemory = ":memory:";

    private readonly Session _session;

    public Neighbours(ConsoleSurroundings clock, PlayerData player)
    {
        // Has to come first, because the next line hands these settings to the world.
        EncodeUtil.Settings = EncodeSettings.Create();
        var world = new GameWorld(new(InMemory, EncodeUtil.Settings) { Clock = new Clock(clock) });
        _session = new(world, new() { userlanguage = "English" }, "")
        {
            Account = new(player.uid, nameof(PhysicalServer.PhysicalServerType.KOREA), 0, "", "", "", player.createdDateTime, player.createdDateTime, null, 0),
            PlayerData = player,
        };
    }

    /// <summary>What the server does whenever a player shows up.</summary>
    public void Look(bool isLogIn)
    {
        _session.World.Pass_Time();
        Upkeep.Run(_session, isLogIn);
    }

    public TResponse Ask<TRequest, TResponse>(TRequest request) where TRequest : class where TResponse : class
    {
        _session.World.Pass_Time();
        // The page is found by the type name without its last seven letters, so FooRequest asks
        // the page "Foo".
        Page page = Page.Find(typeof(TRequest).Name[..^"Request".Length])!;
        return XmlUtil.Deserialize<TResponse>(page.Answer(_session, XmlUtil.Serialize(request, out _)), out _)!;
    }

    private sealed class Clock(ConsoleSurroundings surroundings) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(surroundings.UtcNow);
    }
}
