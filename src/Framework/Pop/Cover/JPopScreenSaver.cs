/*
 * Watches for idle time and covers the game with sleeping dragons, a text and a slider. EachFrame
 * calls Show once the last input is old enough; while shown it runs Step instead, which drives the
 * slider hint, the waking test and the wandering mover. Show and Close are a pair guarded by
 * IsShow: they take and release the ray hold, change the frame rate and raise OnShow. IsOn and
 * _onSecs govern just the automatic start, so Show also works while the saver is off.
 */
namespace ROzuredura;

/// <summary>Saves power and the screen while nobody plays. Sliding the slider to its end wakes the game.</summary>
public sealed partial class JPopScreenSaver : JPopPart
{
    private const float MoverInterval = 10, MoverMovingDuration = 0.5f, WakingValue = 0.9f, HintSwing = 0.15f;
    private const int SleepingFrameRate = 30, TriedTargets = 5, MovesUntilCenter = 3, MostSleepers = 3;

    public required Text messageText;

    /// <summary>Some of the player's own dragons.</summary>
    public required ModelView[] sleepers;
    public required UiGroup nestedCanvasGroup;
    public required Slider slider;

    /// <summary>Wanders, so that nothing burns in.</summary>
    public required Node mover;
    public float randomRangeXMin, randomRangeXMax, randomRangeYMin, randomRangeYMax;

    /// <summary>
    /// Idle seconds before it shows; 0 or less keeps it from showing by itself.
    /// </summary>
    private float _onSecs = 180;
    private double _lastMoverTime, _startedTime_MoverMoving;
    private Vector2 _moverMovingStart, _moverMovingTarget;
    private int _moveMovingCount;
    private bool _isMoverMoving;

    public event Action<bool>? OnShow;

    /// <summary>It may show by itself.</summary>
    public bool IsOn { get; private set; }

    public bool IsShow { get; private set; }

    /// <summary>
    /// EachFrame must go on running to notice idleness, so the nested group is switched off and not
    /// this component.
    /// </summary>
    protected override void WhenCreated() => nestedCanvasGroup.Node.SetActive(false);

    protected override void EachFrame()
    {
        double now = Stage.Current.Time.Real;
        if (IsShow) Step(now);
        else if (IsOn && _onSecs > 0 && now > JTouchInput.LastAnyInputRealTime + _onSecs) Show();
    }

    public void On() => IsOn = true;

    public void Off()
    {
        IsOn = false;
        Close();
    }

    public void Set_OnSecs(float p_Seconds) => _onSecs = p_Seconds;

    public void Set_Text(string p_Message) => messageText.text = p_Message;

    public void Show()
    {
        RulesLog.Info("JPopScreenSaver Show");
        // A repeated call leaves here, so one Hold_Ray(true) is matched by one Hold_Ray(false) in
        // Close.
        if (IsShow) return;
        Hold_Ray(true);
        IsShow = true;
        _lastMoverTime = Stage.Current.Time.Real;
        _moveMovingCount = 0;
        _isMoverMoving = false;
        mover.Rect!.Position = _moverMovingTarget = Vector2.Zero;
        Lay_Down();
        nestedCanvasGroup.Node.SetActive(true);
        slider.value = 0;
        Stage.Current.Time.TargetRate = SleepingFrameRate;
        EventUtil.TryInvoke(OnShow, true);
    }

    public void Close()
    {
        RulesLog.Info("JPopScreenSaver Close");
        if (!IsShow) return;
        Hold_Ray(false);
        nestedCanvasGroup.Node.SetActive(false);
        IsShow = false;
        Stage.Current.Time.TargetRate = UserSettings.targetFrameRate.Value;
        EventUtil.TryInvoke(OnShow, false);
    }

    private void Lay_Down()
    {
        List<string> names = [.. Get_Team().Select(static dragon => dragon.CharSubTableItem.modelResourceName).Take(sleepers.Length)];
        for (int i = 0; i < sleepers.Length; i++)
        {
            // Sleepers beyond the team get an empty name, so none keeps the model of an earlier
            // showing.
            sleepers[i].modelName = i < names.Count ? names[i] : "";
            sleepers[i].Play("sleep");
        }
    }

    /// <summary>The heroes first, then the best of the others.</summary>
    private static IEnumerable<DataCharacter> Get_Team()
    {
        if (!JPlayerDataManager.IsPlayerDataInitProcessDone) return [];
        var characters = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // A dragon owned 5 times comes 3 times, one owned twice comes 2 times. AsEnumerable picks
        // the LINQ Reverse, which leaves the list itself in its order.
        return (characters.CurrentDataTeamPresetFromMode?.Get_DataCharacter_List() ?? [])
            .Concat(characters.Get_DataCharacter_List(CharacterType.Common).AsEnumerable().Reverse()
                .SelectMany(static dragon => Enumerable.Repeat(dragon, (int)Math.Min(dragon.count, MostSleepers))));
    }

    private void Step(double p_Now)
    {
        // Untouched, the slider swings between 0 and 0.15, far below the waking value. Letting go
        // early drops it back, so it has to pass 0.9 while still held. A press also stops a move
        // under way.
        if (Stage.Current.Input.Pointer.IsDown) _isMoverMoving = false;
        else slider.value = MathF.Abs((float)Math.Sin(p_Now)) * HintSwing;

        if (slider.value > WakingValue)
        {
            Close();
            return;
        }
        if (p_Now > _lastMoverTime + MoverInterval) Begin_Move(p_Now);
        else if (_isMoverMoving) Move(p_Now);
    }

    private void Begin_Move(double p_Now)
    {
        _lastMoverTime = _startedTime_MoverMoving = p_Now;
        _moverMovingStart = mover.Rect!.Position;
        // Moves 3, 6, 9 and so on return to the middle. _moverMovingStart must be set before this,
        // as Find_FarTarget measures from it.
        _moverMovingTarget = ++_moveMovingCount % MovesUntilCenter == 0 ? Vector2.Zero : Find_FarTarget();
        _isMoverMoving = true;
    }

    private Vector2 Find_FarTarget()
    {
        Random random = Stage.Current.Random;
        // Starts at distance 0, so the mover stays put if no try lies farther away.
        Vector2 farthest = _moverMovingStart;
        for (int i = 0; i < TriedTargets; i++)
        {
            Vector2 target = new(
                float.Lerp(randomRangeXMin, randomRangeXMax, random.NextSingle()),
                float.Lerp(randomRangeYMin, randomRangeYMax, random.NextSingle()));
            if (Vector2.DistanceSquared(target, _moverMovingStart) > Vector2.DistanceSquared(farthest, _moverMovingStart)) farthest = target;
        }
        return farthest;
    }

    private void Move(double p_Now)
    {
        double end = _startedTime_MoverMoving + MoverMovingDuration;
        _isMoverMoving = p_Now <= end;
        // The first frame past the end uses 1, so the mover lands exactly on its target however
        // late that frame comes.
        float part = _isMoverMoving ? JCurve.Get_EvaluatedValue(CurveType.EaseInOutSine, _startedTime_MoverMoving, end, p_Now) : 1;
        mover.Rect!.Position = Vector2.Lerp(_moverMovingStart, _moverMovingTarget, part);
    }
}
