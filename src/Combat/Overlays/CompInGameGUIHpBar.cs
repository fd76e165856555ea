/*
 * Keeps a slider in step with a fighter's health and colours it by side. Init sets up a fighter
 * without showing the bar; a later write to Hp moves the slider, shows its node and notes the game
 * time. EachFrame hides that node after _showDuration seconds and then turns its own frame steps
 * off, until a write to Hp or an enabling turns them on again.
 */
namespace ROzuredura;

/// <summary>Shows for a moment after each change how much is left of a fighter.</summary>
public sealed partial class CompInGameGUIHpBar : Component
{
    public Slider? _hpSlider;
    public Image? _hpBg, _hpFill;
    public Color _goodAllyBgColor = Color.Black, _evilAllyBgColor = Color.Black, _neutralAllyBgColor = Color.Black;
    public Color _goodAllyFillColor = Color.Of(0x00FF00), _evilAllyFillColor = Color.Of(0xFF0000), _neutralAllyFillColor = Color.Of(0xFFFF00);
    public bool _useShowDuration = true;
    public float _showDuration = 1;
    public JPoolObject jPoolObject = null!;

    private readonly UpdateInterval _updateInterval = new(0.1f);
    private float _maxHp = 1, _hp = 1;
    private AllyFlagsType _allyType = AllyFlagsType.Good;
    private double _hpSetTime;

    public float MaxHp
    {
        get => _maxHp;
        set
        {
            _maxHp = value;
            _hpSlider?.maxValue = value;
            if (_hpSlider != null && _hpSlider.maxValue != value) RulesLog.Error($"slider max value : {_hpSlider.maxValue}, set value : {value}");
        }
    }

    public float Hp
    {
        get => _hp;
        set
        {
            _hp = value;
            _hpSlider?.value = value;
            // With bars hidden by the configuration, field and slider are up to date by now, but
            // the bar is not shown and no frame steps are asked for.
            if (GameConfig.Instance.hideHpBar) return;
            _hpSetTime = Node.Stage.Time.Game;
            if (_useShowDuration) _hpSlider?.Node.SetActive(true);
            DueSteps = FrameSteps.All;
            if (_hpSlider != null && _hpSlider.value != value) RulesLog.Error($"slider value : {_hpSlider.value}, set value : {value}");
        }
    }

    protected override void WhenAuthored()
    {
        jPoolObject = Node.Get<JPoolObject>()!;
        Apply_Colors();
    }

    protected override void WhenEnabled() => DueSteps = FrameSteps.All;

    protected override void EachFrame()
    {
        // Also reached on the step after the bar was hidden: with nothing left to time, the
        // component stops asking for frames.
        if (!_useShowDuration || _hpSlider is not { Node: { ActiveSelf: true } bar })
        {
            DueSteps = FrameSteps.None;
            return;
        }
        double now = Node.Stage.Time.Game;
        if (_updateInterval.IsOnTime(now) && now >= _hpSetTime + _showDuration) bar.SetActive(false);
    }

    /// <summary>
    /// Writes the fields and not the properties, so the bar does not pop up. A time of 0 makes a
    /// bar that is still showing count as expired once the game time is at least _showDuration.
    /// </summary>
    public void Init(AllyFlagsType p_AllyFlagsType, float p_MaxHp, float p_Hp)
    {
        (_allyType, _hpSetTime, _maxHp, _hp) = (p_AllyFlagsType, 0, p_MaxHp, p_Hp);
        _hpSlider?.maxValue = p_MaxHp;
        _hpSlider?.value = p_Hp;
        Apply_Colors();
    }

    private void Apply_Colors()
    {
        (Color fill, Color back)? colors = _allyType switch
        {
            AllyFlagsType.Good => (_goodAllyFillColor, _goodAllyBgColor),
            AllyFlagsType.Evil => (_evilAllyFillColor, _evilAllyBgColor),
            AllyFlagsType.Neutral => (_neutralAllyFillColor, _neutralAllyBgColor),
            _ => null,
        };
        // An ally type without colours of its own keeps those that the bar already has.
        if (colors is not { } wanted) return;
        _hpFill?.color = wanted.fill;
        _hpBg?.color = wanted.back;
    }
}
