namespace ROzuredura;

public abstract partial class CompBattleController
{
    private Action? _pausedDoneAction;
    private bool _isPauseDeferred;

    public bool IsGamePaused { get; private set; }

    /// <summary>Nothing may begin that would cover the question.</summary>
    internal bool IsAsking { get; set; }

    /// <summary>From a resume until its consequences are settled; further pauses and resumes are ignored.</summary>
    public bool IsUnpausingAppFromOffline { get; set; }

    protected abstract void PauseApp();

    protected abstract void UnpauseApp();

    /// <summary>
    /// Time goes on, and the callback waits, until the stage that is being made stands or the awaited server answer is there.
    /// </summary>
    public void PauseGame(bool p_IsPause, Action? p_OnPaused = null)
    {
        string label = GetType().Name;
        if (!p_IsPause)
        {
            if (p_OnPaused != null) RulesLog.Error("Unpausing calls nobody back.");
            IsGamePaused = _isPauseDeferred = IsAsking = false;
            _pausedDoneAction = null;
            Node.Stage.Time.Scale = 1;
            JTouchInput.Remove_DisallowUIInputLabel(label);
            JTouchInput.Remove_DisallowRayInputLabel(label);
            JAudio.Apply_JAudioSetting();
            return;
        }

        if (IsGamePaused) RulesLog.Info("Paused already.");
        JTouchInput.Add_DisallowUIInputLabel(label);
        JTouchInput.Add_DisallowRayInputLabel(label);
        IsGamePaused = true;
        if (StageStatus == StageStatusType.InitializingStage || JWWW.IsWaitingGameServerResponse)
        {
            RulesLog.Info("The pause waits.");
            _pausedDoneAction += p_OnPaused;
            if (_isPauseDeferred) return;
            _isPauseDeferred = true;
            StartSequence(CR_PauseWhenAnswered());
            return;
        }
        _pausedDoneAction = p_OnPaused;
        Take_Pause();
    }

    /// <summary>The battle stands still for a question, whose every answer calls what it is given. Without an answer it goes on, too.</summary>
    public void Pause_ToAsk(Action<Action> p_Ask) => PauseGame(true, () => StartSequence(CR_Ask(p_Ask)));

    public void PauseAndRefreshAction(Action p_OnDone) => PauseGame(true, () => new JWWW.RequestExecutor_RefreshAction(null, _ =>
    {
        PauseGame(false);
        p_OnDone();
    }));

    private IEnumerator<Wait> CR_Ask(Action<Action> p_Ask)
    {
        bool isAnswered = false;
        IsAsking = true;
        yield return Wait.For(JPop.CR_Ask(() => p_Ask(Go_On)));
        if (!isAnswered) Go_On();

        void Go_On()
        {
            isAnswered = true;
            PauseGame(false);
        }
    }

    /// <summary>A stage start takes the pause itself, once its cover is open.</summary>
    private IEnumerator<Wait> CR_PauseWhenAnswered()
    {
        while (_isPauseDeferred)
        {
            if (!JWWW.IsWaitingGameServerResponse && StageStatus is not (StageStatusType.InitializingStage or StageStatusType.PlayingBeforeFadeIn))
                Take_Pause();
            else
                yield return Wait.NextFrame;
        }
    }

    private void Take_Pause()
    {
        _isPauseDeferred = false;
        Node.Stage.Time.Scale = 0;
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
        IsUnpausingAppFromOffline = true;
        UnpauseApp();
    }
}
