/*
 * Halts and resumes the battle through the time scale and the input blocks, and passes the app's
 * own pauses on to the subclass. PauseGame stops time at once or, while a stage is being made or a
 * server answer is awaited, leaves that and the callback to Take_DeferredPause.
 */
namespace ROzuredura;

public abstract partial class CompBattleController
{
    private Action? _pausedDoneAction;

    public bool IsGamePaused { get; private set; }

    /// <summary>From a resume until its consequences are settled; further pauses and resumes are ignored.</summary>
    public bool IsUnpausingAppFromOffline { get; set; }

    protected abstract void PauseApp();

    protected abstract void UnpauseApp();

    /// <summary>
    /// While a stage is being made or a server answer is awaited the pause waits for the next stage start, and so does its
    /// callback.
    /// </summary>
    public void PauseGame(bool p_IsPause, Action? p_OnPaused = null)
    {
        // The label is the name of the runtime type, so a resume lifts the blocks that a pause of
        // the same controller set.
        string label = GetType().Name;
        if (!p_IsPause)
        {
            if (p_OnPaused != null) RulesLog.Error("Unpausing calls nobody back.");
            IsGamePaused = false;
            Node.Stage.Time.Scale = 1;
            JTouchInput.Remove_DisallowUIInputLabel(label);
            JTouchInput.Remove_DisallowRayInputLabel(label);
            JAudio.Apply_JAudioSetting();
            return;
        }

        if (IsGamePaused) RulesLog.Info("Paused already.");
        // Input is blocked and IsGamePaused is set even if the pause is put off; the time scale
        // and the callback alone wait.
        JTouchInput.Add_DisallowUIInputLabel(label);
        JTouchInput.Add_DisallowRayInputLabel(label);
        IsGamePaused = true;
        if (StageStatus == StageStatusType.InitializingStage || JWWW.IsWaitingGameServerResponse)
        {
            RulesLog.Info("The pause waits for the stage.");
            _pausedDoneAction = p_OnPaused;
            return;
        }
        Node.Stage.Time.Scale = 0;
        _pausedDoneAction = null;
        p_OnPaused?.Invoke();
    }

    /// <summary>
    /// The request is made once the pause has taken hold, and its answer resumes the game before
    /// p_OnDone runs.
    /// </summary>
    public void PauseAndRefreshAction(Action p_OnDone) => PauseGame(true, () => new JWWW.RequestExecutor_RefreshAction(null, _ =>
    {
        PauseGame(false);
        p_OnDone();
    }));

    private void Take_DeferredPause()
    {
        Node.Stage.Time.Scale = 0;
        // Taken out before the call, so that a callback which pauses again can leave a new one.
        Action? onPaused = _pausedDoneAction;
        _pausedDoneAction = null;
        onPaused?.Invoke();
    }

    private void OnPauseApp(bool p_IsPause)
    {
        if (p_IsPause) JPop.PopScreenSaverSet(false);
        else JPop.PopScreenSaverSet();
        Invoke_OnAppPause(p_IsPause);
        if (IsUnpausingAppFromOffline) return;
        RulesLog.Info($"{GetType().Name} {(p_IsPause ? "Pause" : "Unpause")} : {Node.Stage.Time.Real:f2}");
        if (p_IsPause)
        {
            PauseApp();
            return;
        }
        // Stays set when this method returns; until whoever settles the resume clears it, later
        // calls stop at the check above.
        IsUnpausingAppFromOffline = true;
        UnpauseApp();
    }
}
