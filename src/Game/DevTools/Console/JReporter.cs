/*
 * Keeps the latest log lines and draws them, with a battle summary, while its canvas is active.
 * Take receives lines from the log on any thread and only fills the queue; EachFrame later turns
 * queue and battle into rows. The queue and the news flag are shared between the two, and the lock
 * on the queue guards their changes.
 */
using System.Text.RegularExpressions;

namespace ROzuredura;

/// <summary>The log viewer of debug mode: the last lines, and above them how fast the game runs and how the battle goes. A touched dragon goes home.</summary>
public sealed partial class JReporter : JCoreSingleton<JReporter>
{
    private const int MostLines = 200, LongestLine = 600, MostDragons = 6;

    public required Node canvas;
    public required Text statusText;
    public required CompElementGroup lineGroup, memberGroup;

    private readonly Queue<(LogKind Kind, string Text)> _lines = new();
    private readonly UpdateInterval _interval = new(0.5f);
    /// <summary>
    /// Set by Take and cleared by Show_Lines, so the rows are filled again only after something was
    /// logged.
    /// </summary>
    private bool _hasNews;

    /// <summary>
    /// Listening starts at creation and does not depend on the canvas, so lines logged while it is
    /// hidden are there when it opens.
    /// </summary>
    protected override void OnCreated() => Stage.Current.Log.Written += Take;

    protected override void EachFrame()
    {
        // A hidden canvas ends the test first, so the interval is not even asked then.
        if (!canvas.ActiveSelf || !_interval.IsOnTime(Node.Stage.Time.Real)) return;
        Show_Battle();
        if (_hasNews) Show_Lines();
    }

    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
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
        // Tags go before the length is measured, so markup does not use up the 600 characters; the
        // narrow no-break space becomes a plain one.
        string plain = Tags().Replace(p_Text, "").Replace('\u202F', ' ');
        lock (_lines)
        {
            // At 200 lines the oldest makes room, which keeps the queue from growing further.
            if (_lines.Count == MostLines) _lines.Dequeue();
            _lines.Enqueue((p_Kind, plain.Length > LongestLine ? $"{plain.AsSpan(0, LongestLine)} …" : plain));
            _hasNews = true;
        }
    }

    private void Show_Battle()
    {
        // There may be no battle: the summary is then empty and the group is filled from an empty
        // list.
        CompBattleStatistics? battle = CompBattleStatistics.Instance;
        battle?.Refresh_Members();
        statusText.text = battle?.Get_Summary() ?? "";
        memberGroup.Fill(
            [.. (battle?.partyMemberStatisticsInfo_List ?? []).OrderByDescending(static info => info.triedDPS).Take(MostDragons)], static (row, info) =>
            {
                row.Get<Text>()!.text = $"{info}";
                Button button = row.Get<Button>()!;
                // Without this, a row filled a second time would also act on the info it showed
                // before.
                button.onClick.ClearListeners();
                button.onClick.AddListener(() => info.alive = false);
            });
    }

    /// <summary>The newest line comes first.</summary>
    private void Show_Lines()
    {
        (LogKind Kind, string Text)[] lines;
        // Copy and flag change under one lock: a line logged meanwhile is either in the copy or
        // sets the flag again afterwards. The rows are then filled from the copy, outside the
        // lock.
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

    [GeneratedRegex("</?(b|i|size|color)(=[^>]*)?>")]
    private static partial Regex Tags();
}
