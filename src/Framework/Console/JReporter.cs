/*
 * Collects log lines as they are written and lists them while the viewer is open. Take cleans and
 * queues a line on the thread that logs; Show and EachFrame turn the queue into rows through
 * Show_Lines. Both sides change _lines and _hasNews only inside the lock on _lines.
 */
using System.Text.RegularExpressions;

namespace ROzuredura;

/// <summary>The log viewer of debug mode: the last lines, and above them whatever others have to tell.</summary>
public sealed partial class JReporter : JCoreSingleton<JReporter>
{
    private const int MostLines = 200, LongestLine = 600;

    public required Node canvas;
    public required Text statusText;
    public required CompElementGroup lineGroup, memberGroup;

    /// <summary>Twice a second while the log is open: whoever has something to tell above the lines.</summary>
    public Action<JReporter>? whenRefreshed;

    private readonly Queue<(LogKind Kind, string Text)> _lines = new();
    private readonly UpdateInterval _interval = new(0.5f);
    private bool _hasNews;

    protected override void OnCreated() => Stage.Current.Log.Written += Take;

    protected override void EachFrame()
    {
        // While the canvas is hidden no rows are made, though Take goes on queueing. That is why
        // Show fills the rows itself at once.
        if (!canvas.ActiveSelf || !_interval.IsOnTime(Node.Stage.Time.Real)) return;
        whenRefreshed?.Invoke(this);
        if (_hasNews) Show_Lines();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        // Undoes the subscription of OnCreated, which would otherwise keep the destroyed viewer
        // taking lines.
        Stage.Current.Log.Written -= Take;
    }

    public static void Show()
    {
        if (!JCheater.IsNull) JCheater.DoHide();
        Instance.canvas.SetActive(true);
        Instance.Show_Lines();
    }

    public static void Hide() => Instance.canvas.SetActive(false);

    /// <summary>On whatever thread somebody logs.</summary>
    private void Take(LogKind p_Kind, string p_Text)
    {
        // Tags go first, so LongestLine counts only what is shown and cuts no tag in half. This
        // runs outside the lock to keep other threads from waiting for it.
        string plain = Tags().Replace(p_Text, "").Replace('\u202F', ' ');
        lock (_lines)
        {
            // At 200 lines the oldest leaves before the new one enters, so the queue stays within
            // MostLines.
            if (_lines.Count == MostLines) _lines.Dequeue();
            _lines.Enqueue((p_Kind, plain.Length > LongestLine ? $"{plain.AsSpan(0, LongestLine)} …" : plain));
            _hasNews = true;
        }
    }

    /// <summary>The newest line comes first.</summary>
    private void Show_Lines()
    {
        (LogKind Kind, string Text)[] lines;
        // Copy and flag share one lock: a line that comes later sets the flag again and is shown
        // at the next refresh.
        lock (_lines) (lines, _hasNews) = ([.. _lines.Reverse()], false);
        lineGroup.Fill(lines, static (row, line) =>
        {
            Text text = row.Get<Text>()!;
            text.text = line.Text;
            text.color = line.Kind switch
            {
                LogKind.Error or LogKind.Exception or LogKind.Assert => Color.Of(0xFF9C8A),
                LogKind.Warning => Color.Of(0xFFE08A),
                _ => Color.Of(0xD8D4EC),
            };
        });
    }

    /// <summary>
    /// Takes out "&lt;size=20&gt;" and "&lt;/b&gt;", but leaves "&lt;u&gt;" and "&lt;br&gt;" as
    /// they are.
    /// </summary>
    [GeneratedRegex("</?(b|i|size|color)(=[^>]*)?>")]
    private static partial Regex Tags();
}
