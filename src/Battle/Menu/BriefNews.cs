namespace ROzuredura;

/// <summary>Is read for some seconds, however often something heavier comes between, and not again after every other battle.</summary>
internal sealed class BriefNews : Component
{
    private const float Seconds = 8, FadeSeconds = 0.5f;

    private static readonly HostStatic<string?> _told = new(static () => null);

    public required Text words;
    public required GivesWay way;
    public required UiGroup group;

    private string _begun = "";
    private float _readSeconds;

    /// <summary>Whoever looked into a screen meanwhile reads on.</summary>
    protected override void WhenEnabled()
    {
        if (words.text == _told.Value) _readSeconds = Seconds;
        else if (words.text != _begun) _readSeconds = 0;
        _begun = words.text;
    }

    protected override void EachFrame()
    {
        if (_readSeconds >= Seconds)
        {
            _told.Value = words.text;
            way.Enabled = false;
        }
        else if (way.IsSeen && CompBattleController.Instance is { IsPlaying: true })
        {
            _readSeconds += Node.Stage.Time.RealDelta;
        }
        group.alpha = Math.Clamp(Math.Min(_readSeconds, Seconds - _readSeconds) / FadeSeconds, 0, 1);
    }
}
