namespace ROzuredura;

/// <summary>Comes up when a wait gets long. Most answers are there before anybody could have seen it.</summary>
public sealed class WaitingSign : Component
{
    private const float Patience = 0.4f, FadeTime = 0.2f;

    public required UiGroup group;

    private double _start;

    protected override void WhenEnabled()
    {
        _start = Stage.Current.Time.Real;
        group.alpha = 0;
    }

    protected override void EachFrame() => group.alpha = Math.Clamp((float)(Stage.Current.Time.Real - _start - Patience) / FadeTime, 0, 1);
}
