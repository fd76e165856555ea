/*
 * Carries errors from the log to a panel on the screen. The log handler, which may run on any
 * thread, only stores the text in _captured; EachFrame takes it out and calls Show. The handler is
 * subscribed in debug mode alone, and DisableEvent ends that.
 */
namespace ROzuredura;

/// <summary>Debug mode shows every logged error over the game.</summary>
public sealed partial class JPopErrorLog : JPopPart
{
    public required Text errorLogText;
    public required UiGroup nestedCanvasGroup;
    public required Button closeButton, showLogButton;

    /// <summary>
    /// Stops a handler call that was already under way when DisableEvent unsubscribed.
    /// </summary>
    private bool _enableEvent = true;
    /// <summary>
    /// Holds one message: of two errors between two frames, only the later one is shown.
    /// </summary>
    private string? _captured;

    /// <summary>A message has been shown.</summary>
    public bool IsPopErrorLogShow { get; private set; }

    protected override void WhenCreated()
    {
        closeButton.onClick.AddListener(Close);
        showLogButton.onClick.AddListener(ShowLog);
        nestedCanvasGroup.Node.SetActive(false);
        if (JKernel.DebugMode) Stage.Current.Log.Written += CaptureLogThread;
    }

    protected override void EachFrame()
    {
        // Reads and empties the field in one step, so an error written in between by another
        // thread is not lost.
        if (Interlocked.Exchange(ref _captured, null) is { } text) Show(text);
    }

    protected override void WhenDestroyed()
    {
        DisableEvent();
        base.WhenDestroyed();
    }

    /// <summary>The newest message replaces the last one.</summary>
    public void Show(string p_Text)
    {
        IsPopErrorLogShow = true;
        errorLogText.text = p_Text;
        nestedCanvasGroup.Node.SetActive(true);
        ForceAllow_UI(true);
    }

    public void Close()
    {
        // Nothing to hide or release before the first message.
        if (!IsPopErrorLogShow) return;
        nestedCanvasGroup.Node.SetActive(false);
        ForceAllow_UI(false);
    }

    public void ShowLog()
    {
        Close();
        JReporter.Show();
    }

    /// <summary>For good.</summary>
    public void DisableEvent()
    {
        _enableEvent = false;
        nestedCanvasGroup.Node.SetActive(false);
        Stage.Current.Log.Written -= CaptureLogThread;
    }

    /// <summary>Any thread may log; the panel belongs to the main one.</summary>
    private void CaptureLogThread(LogKind p_Type, string p_Condition)
    {
        // The "or" belongs to the pattern, so _enableEvent guards both kinds.
        if (_enableEvent && p_Type is LogKind.Error or LogKind.Exception) _captured = p_Condition;
    }
}
