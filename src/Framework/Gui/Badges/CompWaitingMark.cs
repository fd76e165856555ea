namespace ROzuredura;

/// <summary>Shows its mark while something waits that no notice of the player's tells of. It looks once a second.</summary>
public sealed class CompWaitingMark : Component
{
    public required Func<bool> isWaiting;
    public required Node mark;

    private readonly UpdateInterval _lookInterval = new(1);

    protected override void WhenEnabled() => Refresh();

    protected override void EachFrame()
    {
        if (_lookInterval.IsOnTime(Stage.Current.Time.Real)) Refresh();
    }

    private void Refresh() => mark.SetActive(isWaiting());
}
