namespace ROzuredura;

/// <summary>Shows its mark while something waits that no notice of the player's tells of. It looks once a second.</summary>
public sealed class CompWaitingMark : Component
{
    public required Func<bool> isWaiting;
    public required Node mark;

    private readonly UpdateInterval _lookInterval = new(1);
    private JNoti? _beside;

    /// <summary>One dot is enough.</summary>
    private bool IsNoticeShown => _beside?.go_List.Exists(static sign => sign.ActiveSelf) == true;

    protected override void WhenCreated() => _beside = Node.Parent!.GetInChildren<JNoti>(inactive: true);

    protected override void WhenEnabled() => Refresh();

    protected override void EachFrame()
    {
        if (_lookInterval.IsOnTime(Stage.Current.Time.Real)) Refresh();
    }

    private void Refresh() => mark.SetActive(!IsNoticeShown && isWaiting());
}
