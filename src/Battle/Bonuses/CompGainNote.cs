namespace ROzuredura;

/// <summary>
/// Tells of something earned: one after the other, each to its end, and where no strip comes. It waits until the player has read what is
/// open; only the reward that ends a battle of its own leaves it room.
/// </summary>
internal sealed class CompGainNote : Component
{
    /// <summary>How far below the upper edge it stands: above the faces of a screen, and on the field beneath the bar of a boss.</summary>
    private const float InScreen = 82, OnField = 214;

    /// <summary>For less nobody begins again.</summary>
    private const double LeastSeconds = 0.5;

    private static readonly HostStatic<List<CompGainNote>> _line = new(static () => []);

    public required Node panel;
    public required float seconds;

    private readonly GivesWay _way = new() { weight = Weight.Bonus };
    private double _toldSeconds;

    public bool IsSeen => panel.ActiveSelf;

    private static bool IsOverReward => JPop.IsPopWindowShow && CompBattleController.Instance is CompBattleController_Mode;

    protected override void WhenCreated()
    {
        panel.SetActive(false);
        Animator motion = Kit.PopMotion();
        motion.StateOnEnable = "Show";
        panel.With(new UiGroup(), motion, _way);
    }

    protected override void WhenEnabled() => _line.Value.Add(this);

    protected override void EachFrame()
    {
        bool isOverScreen = CompGUIWindowManager.IsScreenOpen;
        panel.Rect!.Position = new(0, -(isOverScreen || IsOverReward ? InScreen : OnField));
        _way.weight = isOverScreen ? Weight.BonusOverScreen : Weight.Bonus;
        _way.Enabled = !IsOverReward;
        panel.SetActive(_line.Value[0] == this && !JPop.IsPopLoadingShow && Has_Room());
        if (IsSeen) _toldSeconds += Node.Stage.Time.RealDelta;
        if (_toldSeconds >= seconds - (IsSeen ? 0 : LeastSeconds)) Node.Destroy();
    }

    protected override void WhenDisabled() => _line.Value.Remove(this);

    public void Begin_Again() => _toldSeconds = 0;

    private bool Has_Room() => IsOverReward || (!CompGUIPop.IsActivePop && !TakesPlace.IsAny(Weight.Reading) && _way.IsFree);
}
