namespace ROzuredura;

/// <summary>One running client: a stage, the rules on it, and the clock of its device. It belongs to the thread that made it.</summary>
public sealed class GameClient : IDisposable
{
    private readonly RulesHost.Entered _entered;

    public GameClient(Store p_Store, TimeProvider p_DeviceClock, EncodeSettings p_EncodeSettings)
    {
        Stage = new Stage(new TemplateCatalog(typeof(GameClient).Assembly)) { Store = p_Store };
        _entered = new RulesHost(new GameSurroundings(Stage, p_DeviceClock)).Enter();
        EncodeUtil.Settings = p_EncodeSettings;
    }

    public Stage Stage { get; }

    /// <summary>From then on every frame of the stage moves the game.</summary>
    public void Boot() => Stage.Templates.Find($"Scene/{JKernel.JKernelSceneName}")!.Create();

    public void Dispose()
    {
        Stage.Dispose();
        _entered.Dispose();
    }
}
