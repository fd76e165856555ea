/*
 * Watches the current team's power and tells changes in a toast. Setting DataTeamPreset subscribes
 * to one preset and takes its power as the baseline; OnStatChanged then records the new power and
 * opens a time window, and EachLateFrame shows the toast and closes the window. A change of world
 * brings in that world's preset. Create makes the one instance, which is kept across scene loads.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Tells the player what has made the campaign's team stronger or weaker.</summary>
public sealed class CompGUITeamStatChangeDetector : Component
{
    private const float ToastSeconds = 2;

    private static readonly HostStatic<CompGUITeamStatChangeDetector?> _instance = new(static () => null);

    /// <summary>Changes within this time are measured against the power before the first of them.</summary>
    public float refreshDuration = 1;
    public string nameRichFormat = "<color=#B4B4B4><size=20>{0}</size></color>", valueRichFormat = "<color=#FFFFFF><size=24>{0}</size></color>";
    public string addRichFormat = "<color=#00FF76><size=20>({0})</size></color>", minusRichFormat = "<color=#00FF76><size=20>({0})</size></color>";

    private SubPlayerData_Campaign _subPlayerData_Campaign = null!;
    private DataTeamPreset? _dataTeamPreset;
    /// <summary>
    /// The baseline and the latest power. They are equal when there is nothing to tell.
    /// </summary>
    private float _prevTeamPowerAmount, _nextTeamPowerAmount;
    private bool _isPlay, _isPop;
    /// <summary>
    /// The window ends in game time, the toast in real time; the two are not comparable.
    /// </summary>
    private double _endTime, _toldUntil;

    /// <summary>
    /// The component is enabled only while nobody is in the set. The callback runs after the
    /// property is assigned, hence the null-forgiving mark.
    /// </summary>
    public CompGUITeamStatChangeDetector() => Silence = new(() => Enabled = Silence!.IsEmpty);

    /// <summary>
    /// A destroyed instance counts as none, so Create can make another.
    /// </summary>
    public static CompGUITeamStatChangeDetector? Instance => _instance.Value.Exists() ? _instance.Value : null;

    /// <summary>Who wants nothing told yet, because it would give away how a taming or a combine ends.</summary>
    public LabelSet Silence { get; }

    /// <summary>Somebody else's words stand where the power is told.</summary>
    private bool IsAnswering => !_isPop && JPop.IsPopMessageRiseShow && Node.Stage.Time.Real >= _toldUntil;

    public DataTeamPreset? DataTeamPreset
    {
        get => _dataTeamPreset;
        set
        {
            // Leaves the old preset first, so that only the watched team reports. Setting null is
            // therefore enough to unsubscribe.
            _dataTeamPreset?.OnStatChanged -= OnStatChanged;
            _dataTeamPreset = value;
            if (value == null) return;
            value.OnStatChanged += OnStatChanged;
            // Both start equal, so switching teams is not told as a gain or loss.
            _prevTeamPowerAmount = _nextTeamPowerAmount = value.Get_TotalPowerAmount();
        }
    }

    [Template("TeamStatChangeDetector_Prefab")]
    private static Node Template() => new("TeamStatChangeDetector")
    {
        new CompGUITeamStatChangeDetector
        {
            nameRichFormat = "<color=#FFFFFF><size=20>{0}</size></color>", addRichFormat = " <color=#FFF3A0><size=20>({0})</size></color>",
            minusRichFormat = " <color=#FFD0C0><size=20>({0})</size></color>"
        },
    };

    public static void Create()
    {
        if (Instance == null) _instance.Value = JResources.Load("TeamStatChangeDetector_Prefab")?.Create().Get<CompGUITeamStatChangeDetector>();
    }

    protected override void WhenCreated()
    {
        JKernel.DontDestroyOnLoad(Node);
        _subPlayerData_Campaign = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Campaign>();
        _subPlayerData_Campaign.OnApplied_CurrentWorld += Watch_CurrentTeam;
        Watch_CurrentTeam();
    }

    /// <summary>An answer to the player is read first.</summary>
    protected override void EachLateFrame()
    {
        // While another message is read the window cannot close either, so the change is kept. If
        // its time has run out by then, it is told and closed in the same frame.
        if (!_isPlay || IsAnswering) return;
        if (!_isPop)
        {
            _isPop = true;
            Pop();
        }
        if (Node.Stage.Time.Game <= _endTime) return;
        _isPlay = false;
        _prevTeamPowerAmount = _nextTeamPowerAmount;
    }

    protected override void WhenDestroyed()
    {
        DataTeamPreset = null;
        _subPlayerData_Campaign.OnApplied_CurrentWorld -= Watch_CurrentTeam;
    }

    private void Watch_CurrentTeam() =>
        DataTeamPreset = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().CurrentDataTeamPresetFromMode;

    private void OnStatChanged()
    {
        // From 1000 to 1100 tells +100. A drop to 1050 within the window is still measured from
        // 1000 and tells +50; a return to 1000 leaves nothing to tell. This line must run before
        // the latest power is overwritten.
        if (!_isPlay) _prevTeamPowerAmount = _nextTeamPowerAmount;
        _nextTeamPowerAmount = _dataTeamPreset!.Get_TotalPowerAmount();
        _isPlay = _nextTeamPowerAmount != _prevTeamPowerAmount;
        _isPop = false;
        _endTime = Node.Stage.Time.Game + refreshDuration;
    }

    private void Pop()
    {
        _toldUntil = Node.Stage.Time.Real + ToastSeconds;
        float change = _nextTeamPowerAmount - _prevTeamPowerAmount;
        string name = Format(nameRichFormat, JTableManager.Get_String(Str_UI_DragonList_TeamPowerAmount));
        string value = Format(valueRichFormat, $"{_nextTeamPowerAmount:n0}");
        // A negative number brings its own minus; only the plus has to be added.
        string difference = Format(change < 0 ? minusRichFormat : addRichFormat, change > 0 ? $"+{change:n0}" : $"{change:n0}");
        JPopMessage.BgType look = change > 0 ? JPopMessage.BgType.Success : change < 0 ? JPopMessage.BgType.Fail : JPopMessage.BgType.Info;
        JPop.PopMessageRise($"{name} {value}{difference}", p_SizeType: JPopMessage.SizeType.OneLineNoMove, p_BgType: look, p_LifeTime: ToastSeconds);
    }

    private static string Format(string p_Format, string p_Text) => string.Format(CultureInfo.CurrentCulture, p_Format, p_Text);
}
