namespace ROzuredura.Tests.Rules;

/// <summary>A new player with a clock that the test moves. Everything between creation and disposal runs in the player's own host.</summary>
public sealed class PlayerFixture : IDisposable
{
    public const int Seed = 12345;

    private readonly RulesHost.Entered _entered;

    public PlayerFixture(Action<TableFixture>? p_Tables = null, int p_UtcOffsetMin = 0, DateTime? p_Created = null)
    {
        if (p_Created != null) Surroundings.UtcNow = p_Created.Value;
        _entered = new RulesHost(Surroundings).Enter();
        var tables = new TableFixture();
        p_Tables?.Invoke(tables);
        Player = PlayerData.Create(7, Now, Now, p_UtcOffsetMin, Seed, tables.Link(), "1.0", "English", "KR", "KOREA", "Google")!;
    }

    public TestSurroundings Surroundings { get; } = new();
    public PlayerData Player { get; }
    public DateTime Now => Surroundings.UtcNow;
    public SubPlayerData_Asset Wallet => Player.SubPlayerData_Asset;

    public T Get<T>() where T : SubPlayerData => Player.Get_SubPlayerData<T>();

    public T Asset<T>(string p_AssetId) where T : Asset => Wallet.Get_Asset<T>(p_AssetId)!;

    /// <summary>Moves the clock into another frame.</summary>
    public void Wait(TimeSpan p_Time)
    {
        Surroundings.UtcNow += p_Time;
        Surroundings.Frame++;
    }

    /// <summary>Runs the body as a succeeding action at the time of the clock.</summary>
    public TestAction Act(Action p_Body) => TestAction.Run(Player, Now, p_Body);

    public void Grant(string p_AssetId, int p_Count) => Act(() => Wallet.Apply_Add_Asset(p_AssetId, p_Count, out _));

    public void Dispose() => _entered.Dispose();
}

public sealed class TestAction : ActionItem
{
    private Action _body = static () => { };

    public static TestAction Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, Action p_Body) =>
        Start(new TestAction { _body = p_Body }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        _body();
        return Success();
    }
}
