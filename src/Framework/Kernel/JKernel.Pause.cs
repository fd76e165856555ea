namespace ROzuredura;

/// <summary>Pause means that the device sleeps; a minimised game goes on. One resume is also reported when the program starts.</summary>
public sealed partial class JKernel
{
    private readonly LabelSet _disallowOnApplicationPause = new();
    private Action<bool>? _onPauseApp;
    private int _unpauseCount;

    /// <summary>While any label is held, pauses and resumes go unnoticed: for outside screens that the game opened itself.</summary>
    public static LabelSet DisallowOnApplicationPause => Instance!._disallowOnApplicationPause;

    public static bool AllowOnApplicationPause => DisallowOnApplicationPause.IsEmpty;

    /// <summary>True when the program pauses, false when it goes on.</summary>
    public static event Action<bool> OnPauseApp
    {
        add => Instance!._onPauseApp += value;
        remove => Instance!._onPauseApp -= value;
    }

    public bool IsApplicationPausing { get; private set; }

    public DateTime ApplicationPausedTime { get; private set; }

    public static void Add_DisallowOnApplicationPauseLabel(string p_Label) => DisallowOnApplicationPause.Add(p_Label);

    public static void Remove_DisallowOnApplicationPauseLabel(string p_Label) => DisallowOnApplicationPause.Remove(p_Label);

    public static void ClearAll_DisallowOnApplicationPauseLabel() => DisallowOnApplicationPause.Clear();

    internal void OnApplicationPause(bool p_IsPause)
    {
        if (!_disallowOnApplicationPause.IsEmpty)
        {
            // The game's clock stood still while the device slept, and the server would no longer believe it.
            if (!p_IsPause && AreManagersReady) JTimer.Go_On();
            return;
        }
        if (p_IsPause) Pause();
        else Resume();
    }

    private void Pause()
    {
        if (!AreManagersReady)
        {
            IsApplicationPausing = true;
            return;
        }
        if (JWWW.IsStoppedOnServerClosed)
        {
            RulesLog.Info("IsStoppedOnServerClosed상태에서 앱이 정지됩니다.");
        }
        else if (IsApplicationPausing)
        {
            RulesLog.Error("Pause상태로 가야하는데, IsApplicationPausing이 이미 true로 되어있었습니다.");
        }
        else
        {
            RulesLog.Info($"Pause : {Stage.Current.Time.Real:f2}");
            IsApplicationPausing = true;
            ApplicationPausedTime = JTimer.Get_UTCNow();
            EventUtil.TryInvoke(_onPauseApp, true);
        }
        JLocalNotification.Refresh_LocalNotification();
    }

    private void Resume()
    {
        if (_unpauseCount++ == 0)
        {
            RulesLog.Info("앱 시작!");
            return;
        }
        RulesLog.Info($" 언포즈된 횟수 : {_unpauseCount}");
        if (!AreManagersReady)
        {
            IsApplicationPausing = false;
            return;
        }
        JTimer.Go_On();
        if (!App.IsHidden) JLocalNotification.ClearAll_LocalNotification();
        if (JWWW.IsStoppedOnServerClosed)
        {
            RulesLog.Info("Pause상태에서 돌아왔지만, IsStoppedOnServerClosed이어서 처음부터 다시 시작합니다.");
            ResetAll();
        }
        else if (IsApplicationPausing)
        {
            RulesLog.Info($"Resume : {Stage.Current.Time.Real:f2}");
            IsApplicationPausing = false;
            EventUtil.TryInvoke(_onPauseApp, false);
        }
        else
        {
            RulesLog.Info("Pause상태에서 돌아왔지만, IsApplicationPausing이 false로 되어있었습니다.");
        }
    }

    /// <summary>The first frames, and those of a restart, have neither connection nor notifications.</summary>
    private static bool AreManagersReady => !JWWW.IsNull && !JLocalNotification.IsNull;
}
