namespace ROzuredura;

/// <summary>Fades while something heavier is in its place, and comes back afterwards.</summary>
public sealed class GivesWay : TakesPlace
{
    private const float FadeSeconds = 0.2f;

    private readonly UiGroup _group = new();

    /// <summary>Also asked by who has not come yet.</summary>
    public bool IsFree => !Meets(weight + 1);

    protected override void WhenCreated() => Node.Add(_group);

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        IsSeen = IsFree;
        _group.alpha = IsSeen ? 1 : 0;
    }

    protected override void EachLateFrame()
    {
        IsSeen = IsFree;
        _group.touches = IsSeen;
        _group.alpha = Math.Clamp(_group.alpha + (IsSeen ? 1 : -1) * Node.Stage.Time.RealDelta / FadeSeconds, 0, 1);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        (_group.alpha, _group.touches) = (1, true);
    }
}
