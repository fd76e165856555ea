namespace ROzuredura;

/// <summary>Is read for some seconds, whatever comes between: something heavier, a screen or another battle. Then it is told.</summary>
internal sealed class BriefNews : Component
{
    private const float Seconds = 8, FadeSeconds = 0.5f;

    private static readonly HostStatic<(string Words, float Seconds)> _read = new(static () => ("", 0));

    public required Text words;
    public required GivesWay way;
    public required UiGroup group;

    protected override void WhenEnabled()
    {
        if (_read.Value.Words != words.text) _read.Value = (words.text, 0);
    }

    protected override void EachFrame()
    {
        float seconds = _read.Value.Seconds;
        if (seconds >= Seconds) way.Enabled = false;
        else if (way.IsSeen && CompBattleController.Instance is { IsPlaying: true }) _read.Value = (words.text, seconds += Node.Stage.Time.RealDelta);
        group.alpha = Math.Clamp(Math.Min(seconds, Seconds - seconds) / FadeSeconds, 0, 1);
    }
}
