namespace ROzuredura;

/// <summary>Follows the finger, lets named labels hold touches back, and hands out the back key. It steps before all who read it.</summary>
[FrameOrder(-100)]
public sealed partial class JTouchInput : JCoreSingleton<JTouchInput>
{
    public float screenWidth = 720, screenHeight = 1080;

    /// <summary>In reference units.</summary>
    public float dragThreshold = 15;

    /// <summary>In reference units a second.</summary>
    public float stationaryThresholdPerSec = 100;
    public LayerType raycastHitLayer = LayerType.JTouchInput;

    /// <summary>Covers the interface while it may not be touched.</summary>
    public required Node blockUI;

    /// <summary>The eye through which touches reach the world.</summary>
    public Camera? raycastCamera;

    private readonly OrderedDictionary<int, FingerInput> _fingerInputDic = [];
    private readonly List<int> _fingerIdsToDeleteList = [];
    private bool _isSkipThisFrame, _wasPaused;
    private double _lastAnyInputRealTime;

    /// <summary>Pixels in a reference unit.</summary>
    public float GuiScale { get; private set; } = 1;

    public bool IsPointerOverGui { get; private set; }
    public bool PrevIsPointerOverGui { get; private set; }
    public int RayHitLayer { get; set; }
    public JTouchFloor? TouchFloor { get; private set; }

    protected override void OnCreated()
    {
        Stage.Current.Input.Events.Enabled = true;
        Refresh_Resolution();
        _lastAnyInputRealTime = Stage.Current.Time.Real;
        RayHitLayer = (int)raycastHitLayer;
        Refresh_UIInput();
        Stage.Current.App.Paused += Remember_Pause;
        RulesLog.Info($"{TextUtil.RichText(nameof(JTouchInput), p_Bold: true)}  Init Complete");
    }

    protected override void EachFrame()
    {
        Update_BackButton();
        if (_wasPaused) _lastAnyInputRealTime = Node.Stage.Time.Real;
        _wasPaused = false;
        if (_isSkipThisFrame)
        {
            _isSkipThisFrame = false;
            return;
        }
        StageInput input = Node.Stage.Input;
        if (input.HasAny || input.Pointer.IsDown || Node.Stage.App.IsHidden) _lastAnyInputRealTime = Node.Stage.Time.Real;
        IsPointerOverGui = input.Events.Enabled && input.Events.IsPointerOverUi;
        Refresh_Resolution();
        Forget_EndedFingers();
        if (AllowRayInput) Update_Finger(input.Pointer);
        else if (input.Pointer.WasPressed) _fingerInputDic.Clear(); // or it would go on with what the former touch held
    }

    protected override void EachLateFrame() => PrevIsPointerOverGui = IsPointerOverGui;

    protected override void WhenDestroyed()
    {
        Node.Stage.App.Paused -= Remember_Pause;
        base.WhenDestroyed();
    }

    /// <summary>When the player last touched anything, wheel and keys included.</summary>
    public static double LastAnyInputRealTime { get => Instance._lastAnyInputRealTime; set => Instance._lastAnyInputRealTime = value; }

    public bool IsInputDrag => _fingerInputDic.Count > 1 || Get_FirstFingerInput() is { isDragging: true };

    public FingerInput? Get_FirstFingerInput() => _fingerInputDic.Count == 0 ? null : _fingerInputDic.GetAt(0).Value;

    /// <summary>A portrait screen keeps 720 units across, a wider one 1080 units from top to bottom.</summary>
    public void Refresh_Resolution()
    {
        Vector2 screen = Stage.Current.Display.Size;
        float ratio = screen.X / screen.Y;
        GuiScale = screen.X / (ratio >= screenWidth / screenHeight ? ratio * screenHeight : screenWidth);
    }

    /// <summary>How long it lasted is only known in the next frame.</summary>
    private void Remember_Pause(bool p_IsPaused) => _wasPaused = true;

    private void Forget_EndedFingers()
    {
        _fingerIdsToDeleteList.Clear();
        foreach ((int id, FingerInput finger) in _fingerInputDic)
            if (finger.touchPhase is TouchPhase.Ended or TouchPhase.Canceled) _fingerIdsToDeleteList.Add(id);
        foreach (int id in _fingerIdsToDeleteList) _fingerInputDic.Remove(id);
    }

    /// <summary>The left button is finger 0. One that came down while touches were held back begins as soon as they are free.</summary>
    private void Update_Finger(Pointer p_Pointer)
    {
        if (!p_Pointer.IsDown && !p_Pointer.WasReleased)
        {
            _fingerInputDic.Clear();
        }
        else if (!p_Pointer.WasPressed && _fingerInputDic.TryGetValue(0, out FingerInput? finger))
        {
            finger.SetCurrentPoint(p_Pointer.IsDown ? TouchPhase.Moved : TouchPhase.Ended, p_Pointer.Position);
        }
        else if (p_Pointer.IsDown)
        {
            _fingerInputDic[0] = finger = new FingerInput(this, 0);
            finger.SetCurrentPoint(TouchPhase.Began, p_Pointer.Position);
        }
    }
}
