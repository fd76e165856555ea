/*
 * Shows a score counting up from 0 beside the one before. Play_Count writes the previous score and
 * the difference at once and arms the count; EachLateFrame waits out the delay, raises the number
 * evenly and, when it has arrived, switches on the cheer if the old score was passed.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Counts up to what was reached, beside what it is measured by.</summary>
public abstract partial class CompGUIScoreCount : Component
{
    public required Text currScoreText, prevScoreText, deltaScoreText;
    public Color deltaScoreBelowColor = Color.Of(0xFF9A8A), deltaScoreOverColor = Color.Of(0xA8F070), deltaScoreSameColor = Color.White;

    /// <summary>In seconds.</summary>
    public float delay = 0.6f, duration = 1;

    /// <summary>Appears when the number has passed the one before.</summary>
    public Node? cheer;

    private bool _isPlaying, _isRecord;
    private double _startedTime;
    private long _endScore;

    protected void Play_Count(long p_PrevScore, long p_CurrScore)
    {
        (_isPlaying, _startedTime, _endScore) = (true, Node.Stage.Time.Game + delay, p_CurrScore);
        currScoreText.text = "0";
        prevScoreText.text = p_PrevScore.ToString("n0", CultureInfo.CurrentCulture);
        long delta = p_CurrScore - p_PrevScore;
        _isRecord = delta > 0;
        cheer?.SetActive(false);
        // A loss brings its own minus, so just a gain is given a sign: after 1000, a score of 1200
        // shows (+200), 900 shows (-100) and 1000 shows (0).
        deltaScoreText.text = $"({(delta > 0 ? "+" : "")}{delta.ToString("n0", CultureInfo.CurrentCulture)})";
        deltaScoreText.color = delta < 0 ? deltaScoreBelowColor : delta > 0 ? deltaScoreOverColor : deltaScoreSameColor;
    }

    protected override void EachLateFrame()
    {
        if (!_isPlaying || Node.Stage.Time.Game < _startedTime) return;
        float part = (float)(Node.Stage.Time.Game - _startedTime) / duration;
        _isPlaying = part < 1;
        // The last step writes the score itself and not the product: a float holds about seven
        // digits, and a large score would end up rounded.
        currScoreText.text = (_isPlaying ? (long)(_endScore * part) : _endScore).ToString("n0", CultureInfo.CurrentCulture);
        if (!_isPlaying && _isRecord) cheer?.SetActive(true);
    }
}
