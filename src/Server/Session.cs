namespace ROzuredura.Server;

/// <summary>What a page knows of its caller.</summary>
internal sealed class Session(GameWorld p_World, CommonRequest p_Request, string p_Host)
{
    private PlayerWorld? _playerWorld;
    private Population? _population;

    public GameWorld World { get; } = p_World;
    public CommonRequest Request { get; } = p_Request;

    /// <summary>The name under which the client reaches the server.</summary>
    public string Host { get; } = p_Host;

    /// <summary>None on pages that anybody may ask.</summary>
    public Account Account { get; set; } = null!;

    /// <summary>The server's copy of the player's state; where there is an account.</summary>
    public PlayerData PlayerData { get; set; } = null!;

    /// <summary>The world around the player. Whoever changes it calls <see cref="Keep_World"/>.</summary>
    public PlayerWorld PlayerWorld => _playerWorld ??= World.Worlds.Load(Account.Uid);

    public Population Population => _population ??= new(PlayerData.createdDateTime, World.Get_BotNames(Language));

    public bool HasChangedWorld { get; private set; }

    /// <summary>In which the server speaks to the player.</summary>
    public string Language => World.Languages.GetValueOrDefault(Account.Uid, Request.userlanguage) == "Korean" ? "Korean" : "English";

    /// <summary>Where the player's days begin and end.</summary>
    public DateTime LocalNow => TimeUtil.ToLocalTime(ActionTime, PlayerData.CreatedServerUtcOffset);

    /// <summary>How far the player's own clock is ahead of world time. The server stands beside him, so it has the same clock.</summary>
    public TimeSpan OwnUtcOffset => World.Options.Clock.LocalTimeZone.GetUtcOffset(World.UtcNow);

    /// <summary>For actions of the server: never before the player's last one.</summary>
    public DateTime ActionTime
    {
        get
        {
            DateTime last = PlayerData.SubPlayerData_Action.lastActionRun_UtcTime;
            return World.UtcNow > last ? World.UtcNow : last;
        }
    }

    public void Keep_World() => HasChangedWorld = true;
}
