/*
 * Static entry points to the screen saver and the talking scenes. The saver is set up from stored
 * settings or from explicit values, and both ways end in the overload that switches it on or off.
 * Talking scenes are first queued, then played from a given index.
 */
namespace ROzuredura;

/// <summary>Screen saver and talking scenes.</summary>
public sealed partial class JPop
{
    public const string ScreenSaverOnKey = "ScreenSaverOn", ScreenSaverTimeIndexKey = "ScreenSaverTimeIndex";

    /// <summary>
    /// Index 2 stands for 5 minutes, which reaches the saver as 300 seconds.
    /// </summary>
    private const int DefaultScreenSaverIndex = 2;

    public static ReadOnlySpan<int> ScreenSaverMinuteArray => [1, 3, 5, 7, 10];

    /// <summary>
    /// The stored number as it is, perhaps out of range; PopScreenSaverSet() checks it before use.
    /// </summary>
    public static int Get_PlayerPrefs_ScreenSaverMinuteIndex => Stage.Current.Store.GetInt(ScreenSaverTimeIndexKey, DefaultScreenSaverIndex);

    public static bool IsPopScreenSaverShow => Instance.jPopScreenSaver.IsShow;

    public static void PopScreenSaverShow() => Instance.jPopScreenSaver.Show();

    /// <summary>Idle time counts from the moment the saver is switched on.</summary>
    public static void PopScreenSaverSet(bool p_Bool, float p_OnTime_Secs = -1)
    {
        JPopScreenSaver saver = Instance.jPopScreenSaver;
        if (!p_Bool)
        {
            saver.Off();
            return;
        }
        // Skipped when the saver is already on, so applying settings again does not restart the
        // idle time.
        if (!saver.IsOn) JTouchInput.LastAnyInputRealTime = Stage.Current.Time.Real;
        saver.On();
        // -1 keeps the time set before.
        if (p_OnTime_Secs != -1) saver.Set_OnSecs(p_OnTime_Secs);
    }

    /// <summary>As the player's settings say.</summary>
    public static void PopScreenSaverSet()
    {
        int index = Get_PlayerPrefs_ScreenSaverMinuteIndex;
        if (index < 0 || index >= ScreenSaverMinuteArray.Length) index = DefaultScreenSaverIndex;
        // A saver now showing counts as on, so applying the settings cannot close it. Without a
        // stored choice it is on.
        PopScreenSaverSet(IsPopScreenSaverShow || Stage.Current.Store.GetInt(ScreenSaverOnKey, 1) == 1, ScreenSaverMinuteArray[index] * 60);
    }

    public static void PopScreenSaverText(string p_Message) => Instance.jPopScreenSaver.Set_Text(p_Message);

    public static void PopScreenSaverEventAdd(Action<bool> p_Action)
    {
        // Removing first keeps a handler that is added twice from being called twice; removing an
        // absent one does nothing.
        Instance.jPopScreenSaver.OnShow -= p_Action;
        Instance.jPopScreenSaver.OnShow += p_Action;
    }

    public static void PopScreenSaverEventRemove(Action<bool> p_Action) => Instance.jPopScreenSaver.OnShow -= p_Action;

    /// <summary>Queues one scene of a script.</summary>
    public static void PopTalkingSceneAdd(JPopTalkingScene.PopTalkingSceneItemInfo p_Info) => Instance.jPopTalkingScene.Add(p_Info);

    /// <summary>Plays what was queued.</summary>
    public static void PopTalkingSceneShow(Action? p_ActionWhenDone = null, int p_Index = 0)
    {
        JPopTalkingScene scene = Instance.jPopTalkingScene;
        if (scene.IsShow)
        {
            RulesLog.Warning($"{nameof(JPop)} : 이미 토킹씬이 플레이중이라 강제로 중지했습니다!");
            scene.Close();
        }
        // Stored after the Close above, so the new callback is not yet in place while the running
        // scene is being closed.
        scene.actionWhenDone = p_ActionWhenDone;
        scene.Show(p_Index);
    }

    public static void PopTalkingSceneClose() => Instance.jPopTalkingScene.Close();

    public static bool IsPopTalkingSceneShow => Instance.jPopTalkingScene.IsShow;
}
