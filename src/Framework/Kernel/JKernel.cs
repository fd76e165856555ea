/*
 * Starts the client and ends it. On its first frame the kernel creates the config and text tables,
 * registers itself as the instance, keeps its node through scene changes and starts the boot
 * sequence. Pauses and close requests come in through App events, subscribed at creation and
 * released at destruction. Fatal errors go to a popup if JPop exists, otherwise to App.Fail.
 * Quitting with ready managers takes a few frames, so that notifications and pause listeners get
 * their turn.
 */
namespace ROzuredura;

/// <summary>The client's life: it boots, pauses, restarts and ends it. Its object survives everything, with all managers below it.</summary>
public sealed partial class JKernel : Component
{
    public const string JKernelSceneName = "JKernel", JGameStarterSceneName = "JGameStarter", EmptyScene = "EmptyScene";

    private static readonly HostStatic<JKernel?> _instance = new(static () => null);
    /// <summary>
    /// Nodes that a restart destroys. Boot replaces the list, so each run starts with an empty one.
    /// </summary>
    private static readonly HostStatic<List<Node>> _destroyOnRestGameObject_List = new(static () => []);

    private bool _isInitDone;

    private static App App => Stage.Current.App;
    private static Store Store => Stage.Current.Store;

    [Template("Scene/" + JKernelSceneName)]
    private static Node Scene() => new(JKernelSceneName) { new JKernel() };

    [Template("Scene/" + EmptyScene)]
    private static Node Empty() => new(EmptyScene);

    /// <summary>None until the kernel's first frame.</summary>
    public static JKernel? Instance => _instance.Value;

    /// <summary>The title scene has been loaded once. A restart doesn't change it.</summary>
    public static bool IsInitDone => Instance is { _isInitDone: true };

    protected override void WhenCreated()
    {
        // A newer kernel displaces the older one. Instance is then null until the new kernel's
        // first frame.
        if (Instance is { } older)
        {
            older.Node.Destroy();
            _instance.Value = null;
        }
        App.Paused += OnApplicationPause;
        App.CloseAsked += GameQuit;
    }

    protected override void WhenFirstFrame()
    {
        JCoreSingleton.jCoreSingletonParentName = Node.Name;
        // This has to precede the lines below: the text settings, DebugMode and the boot steps
        // read the config's instance.
        ROzureduraConfig.Create();
        JTableManager.TextSettings = ROzureduraConfig.Instance.Create_TextSettings();
        Stage.Current.Log.OnlyErrors = !DebugMode;
        JTableManager.Refresh_LocalTable(false);
        _instance.Value = this;
        if (_isInitDone)
        {
            RulesLog.Error("JKernel이 Awake를 통해서 두번이상 초기화 되려고 시도됨.");
            return;
        }
        DontDestroyOnLoad(Node);
        Stage.Current.Time.TargetRate = UserSettings.targetFrameRate.Value;
        string? dataPath = Store.Files.Path;
        RulesLog.Info($"JKernel : persistentDataPath : {dataPath}");
        // A null path is let through. Only a path that is given but not rooted ends the game,
        // before the boot sequence starts.
        if (dataPath != null && !Path.IsPathRooted(dataPath))
        {
            const string reason = "JKernel : persistentDataPath를 읽을 수 없습니다.";
            RulesLog.Error(reason);
            GameCrash(reason);
            return;
        }
        StartSequence(CR_Start());
    }

    protected override void WhenDestroyed()
    {
        App.Paused -= OnApplicationPause;
        App.CloseAsked -= GameQuit;
        // If a newer kernel has registered by now, the older one must not wipe it out.
        if (Instance == this) _instance.Value = null;
    }

    /// <summary>The object survives scene changes and dies at the next restart.</summary>
    public static void DontDestroyOnLoad(Node p_GameObject)
    {
        Stage.Current.Keep(p_GameObject);
        // Forgets nodes that died in the meantime, so the list doesn't grow with objects long
        // gone.
        _destroyOnRestGameObject_List.Value.RemoveAll(static kept => !kept.Exists());
        _destroyOnRestGameObject_List.Value.Add(p_GameObject);
    }

    /// <summary>Ends the game for a reason that it cannot mend. Outside debug mode it restarts by itself when nobody answers.</summary>
    public static void GameCrash(string p_Reason)
    {
        // Early in the boot, and between clearing and rebuilding in a restart, there is no popup
        // manager to show the reason.
        if (JPop.IsNull)
        {
            App.Fail(p_Reason);
            return;
        }
        // Debug mode shows the raw reason and passes no action for the confirm button. Otherwise
        // the player sees a general text, and confirming restarts the game.
        JPop.PopWindowFatal(
            JTableManager.Get_String(Str_System_PopupTitleConfirm),
            DebugMode ? p_Reason : JTableManager.Get_String(Str_System_Server_Error_RestartGame),
            JTableManager.Get_String(Str_System_Confirm), DebugMode ? null : ResetAll,
            p_LifeTime: 120, p_Label: "GameCrash");
    }

    public static void GameQuitPopWindow() => JPop.PopWindow(
        JTableManager.Get_String(Str_System_ExitGamePopupTitle), JTableManager.Get_String(Str_System_ExitGamePopupMsg),
        JTableManager.Get_String(Str_System_Confirm), GameQuit,
        JTableManager.Get_String(Str_System_Cancel), p_OverPopLoading: true);

    public static void GameQuit()
    {
        // The quit sequence counts frames rather than seconds, so stopped game time doesn't hold
        // it up.
        Stage.Current.Time.Scale = 0;
        if (AreManagersReady) Instance!.StartSequence(Instance.CR_Quit());
        else App.Quit();
    }

    public static void Log_ParentsGameObjects()
    {
        foreach (Node root in Stage.Current.Roots)
            if (root.IsActive) RulesLog.Warning($"JKernel: '{root.Name}'");
    }

    /// <summary>
    /// Leaves the way a pause begins: notifications are refreshed and OnPauseApp listeners receive
    /// true, but IsApplicationPausing stays as it was. The three frames give listeners time to
    /// finish before the program ends.
    /// </summary>
    private IEnumerator<Wait> CR_Quit()
    {
        JLocalNotification.Refresh_LocalNotification();
        EventUtil.TryInvoke(_onPauseApp, true);
        for (int i = 0; i < 3; i++) yield return Wait.NextFrame;
        App.Quit();
    }
}
