/*
 * Boots the client as a sequence spread over frames: the screen is measured and fixed, the client
 * version compared, the managers made, and only then the starter scene loaded. The first start and
 * a restart both run this sequence. If a manager cannot be made it ends there, with neither the
 * init flag set nor the scene loaded.
 */
namespace ROzuredura;

public sealed partial class JKernel
{
    private static readonly HostStatic<bool> _isNewClientVersion = new(static () => false);

    /// <summary>This run found that another version of the client ran before.</summary>
    public static bool IsNewClientVersion => _isNewClientVersion.Value;

    private IEnumerator<Wait> CR_Start()
    {
        IsApplicationPausing = false;
        yield return Wait.NextFrame;

        Measure_Screen();
        Fix_Resolution();
        yield return Wait.NextFrame;

        Check_ClientVersion();
        // The kernel's own node was entered before this by DontDestroyOnLoad. A fresh list drops
        // it, so the next restart spares the kernel and destroys what is kept from here on.
        _destroyOnRestGameObject_List.Value = [];
        if (!Create_Managers()) yield break;
        yield return Wait.NextFrame;

        RulesLog.Info("JKernel : J Created");
        Log_Device();
        _isInitDone = true;
        Stage.Current.LoadScene(JGameStarterSceneName);
    }

    private static void Check_ClientVersion()
    {
        string current = ROzureduraConfig.Instance.clientVersion;
        if (Store.GetString("ClientVersion", current) == current) return;
        Store.SetString("ClientVersion", current);
        _isNewClientVersion.Value = true;
    }

    /// <summary>Later ones build on earlier ones. The game ends at the first that cannot be made.</summary>
    private static bool Create_Managers()
    {
        if (!(Create<JCurve>() && Create<JTimer>() && Create<JStepController>() && Create<JPool>() && Create<JTween>() && Create<JTouchInput>()
            && Create<JCamera>() && Create<JInGameGUICanvas>() && Create<JResources>() && Create<JPop>() && Create<JAudio>() && Create<JWWW>()
            && Create<JLocalNotification>() && Create<JSuddenPopTrigger>())) return false;

        JSuddenPopTrigger.Add_DisallowLabel(JSuddenPopTrigger.EnterGameNotYet);
        // Debug mode is read once per boot here. The buttons are registered with JCheater, so it
        // has to exist first.
        if (DebugMode)
        {
            if (!(Create<JReporter>() && Create<JCheater>())) return false;
            Add_DebugButtons();
        }
        return Create<JAnalytics>() && Create<JMarketPlatform>() && Create<JDozaIAP>() && Create<JAds>();

        // Success is judged by whether the singleton exists afterwards. For JPool a failure reads
        // "JPool_Prefab is missing."
        static bool Create<T>() where T : JCoreSingleton<T>
        {
            JCoreSingleton<T>.Create();
            if (!JCoreSingleton<T>.IsNull) return true;
            App.Fail($"{typeof(T).Name}_Prefab is missing.");
            return false;
        }
    }
}
