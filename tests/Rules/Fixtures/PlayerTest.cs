namespace ROzuredura.Tests.Rules;

/// <summary>Tests on a new player with a clock that the test moves.</summary>
public abstract class PlayerTest : RulesTest
{
    protected const int Seed = 12345;

    protected PlayerData Player { get; private set; } = null!;
    protected DateTime Now => Surroundings.UtcNow;
    protected SubPlayerData_Asset Wallet => Player.SubPlayerData_Asset;

    /// <summary>Creates the player from the smallest tables and what the test adds to them.</summary>
    protected void Start(Action<TableFixture>? p_Tables = null, int p_UtcOffsetMin = 0, DateTime? p_Created = null)
    {
        if (p_Created != null) Surroundings.UtcNow = p_Created.Value;
        var tables = new TableFixture();
        p_Tables?.Invoke(tables);
        Player = PlayerData.Create(7, Now, Now, p_UtcOffsetMin, Seed, tables.Link(), "1.0", "English", "KR", "KOREA", "Google")!;
    }

    protected T Get<T>() where T : SubPlayerData => Player.Get_SubPlayerData<T>();

    protected T Owned<T>(string p_AssetId) where T : Asset => Wallet.Get_Asset<T>(p_AssetId)!;

    protected long CountOf(string p_AssetId) => Owned<AssetCountable>(p_AssetId).Count;

    protected AssetCountable Value(string p_AssetId, long p_Count) => AssetCountable.Create_Asset(p_AssetId, p_Count, Player)!;

    /// <summary>Moves the clock into another frame.</summary>
    protected void Wait(TimeSpan p_Time)
    {
        Surroundings.UtcNow += p_Time;
        Surroundings.Frame++;
    }

    /// <summary>Runs the body as a succeeding action at the time of the clock.</summary>
    protected TestAction Act(Action p_Body) => TestAction.Run(Player, Now, p_Body);

    protected void Grant(string p_AssetId, int p_Count) => Act(() => Wallet.Apply_Add_Asset(p_AssetId, p_Count, out _));
}
