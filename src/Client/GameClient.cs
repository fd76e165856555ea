using ROzuredura.Engine;

namespace ROzuredura;

/// <summary>One running client: a stage, the rules on it, and the clock of its device. It belongs to the thread that made it.</summary>
public sealed class GameClient : IDisposable
{
    /// <summary>Beside the settings. The game's own server reads it too.</summary>
    public const string KeysFile = "keys.xml";

    private readonly RulesHost.Entered _entered;

    public GameClient(Store p_Store, TimeProvider p_DeviceClock)
    {
        Stage = new Stage(new TemplateCatalog(
            typeof(CompActor).Assembly, typeof(CompBattleController).Assembly, typeof(CompGUIWindow_GuildMain).Assembly,
            typeof(CompGUIWindow_Empty).Assembly, typeof(CompBattleCheat).Assembly, typeof(JKernel).Assembly)) { Store = p_Store };
        Stage.Authored += DataEventListeners.Add_Missing;
        Stage.Authored += CompBattleCheat.Add_Missing;
        _entered = new RulesHost(new GameSurroundings(Stage, p_DeviceClock)).Enter();
        EncodeUtil.Settings = Load_Keys(p_Store.Files);
    }

    public Stage Stage { get; }

    /// <summary>From then on every frame of the stage moves the game.</summary>
    /// <param name="p_OwnServer">The game server that came with it, if it has one.</param>
    public void Boot(IOwnServer? p_OwnServer = null)
    {
        GameSurroundings.Current.OwnServer = p_OwnServer;
        Stage.Templates.Find($"Scene/{JKernel.JKernelSceneName}")!.Create();
    }

    /// <summary>A text for whoever cannot even start the game, in the machine's language.</summary>
    public static string Get_Words(string p_StringId, params object?[] p_Args)
    {
        using var client = new GameClient(new Store(new TextFolder()), TimeProvider.System);
        ROzureduraConfig.Create();
        JTableManager.TextSettings = ROzureduraConfig.Instance.Create_TextSettings();
        return JTableManager.Get_StringFormat(p_StringId, p_Args);
    }

    public void Dispose()
    {
        Stage.Dispose();
        _entered.Dispose();
    }

    /// <summary>New keys are made only where there are none: they would make everything stored unreadable.</summary>
    private static EncodeSettings Load_Keys(TextFolder p_Files)
    {
        if (p_Files.Load(KeysFile) is { } text)
            return EncodeSettings.Read(text, out _) ?? throw new InvalidDataException($"""
                The file {KeysFile} in {p_Files.Path} is damaged. Without it nothing that was saved can be read.
                Put back a copy of the file, or move the whole folder away to begin a new game.
                """);
        EncodeSettings created = EncodeSettings.Create();
        p_Files.Save(KeysFile, created.Write());
        return created;
    }
}
