namespace ROzuredura;

/// <summary>A wheel of things that the player spins by dragging. It comes to rest with one of them in front, and a press chooses that one.</summary>
public sealed partial class JUI_DragWheelButton : Component
{
    /// <summary>Canvas units a frame below which a free spin ends.</summary>
    private const float SwipeStopMagnetThreshould = 5;
    private const float HomingDuration = 0.5f, SlowDownRate = 5;

    /// <summary>It turns about x, its things lying one above the other; otherwise about y.</summary>
    public bool vertical;
    public float rotationPerCanvasUnit = 0.2f;
    public required Canvas canvasForDrag;
    public required JUI_DragEvent jUI_DragEvent;
    public required JUI_ButtonEvent jUI_ButtonEvent;
    public required Node wheelCenter;
    public float distanceFromCenter = 3;
    public Curve homingCurve = Curve.Smooth();
    public List<ItemInfo> itemInfo_List = [];
    public DragWheelStatus dragWheelStatus;
    public int selectedIndex;

    private Vector2 _startedDragPosition;
    private Quaternion _startedRotation = Quaternion.Identity, _homingStartedRotation, _homingTargetRotation;
    private float _prevCoord, _velocity;
    private bool _inverseDirection;
    private double _homingStartedTime;
    private ManualTurn _manualTurn;

    public event Action<int, string>? OnButtonClicked;
    public event Action<PointerEvent>? OnBeginDrag, OnDrag, OnEndDrag;
    public event Action? OnEndHoming;

    public enum DragWheelStatus { NONE, MANUAL_ROTATE, DRAG, SWIPE, HOMING }

    /// <summary>One thing on the wheel, with objects and texts that only its owner knows.</summary>
    public sealed class ItemInfo
    {
        public string id = "";
        public required Node itemGo;
        public Node? itemGo_sub1, itemGo_sub2;
        public Text? itemText, itemText_sub1, itemText_sub2;
        public List<Node> particleParent_List = [];

        /// <summary>How the wheel stands when this is in front.</summary>
        public Quaternion rotation;
        public List<ParticleSystem> particleSystem_List = [];
    }

    private readonly record struct ManualTurn(double StartedTime, float Duration, float FromAngle, float ToAngle, Curve? Curve);

    private double Now => Node.Stage.Time.Game;

    protected override void WhenAuthored()
    {
        for (int i = 0; i < itemInfo_List.Count; i++)
        {
            ItemInfo item = itemInfo_List[i];
            item.rotation = Turned(360f / itemInfo_List.Count * i);
            item.itemGo.LocalPosition = Vector3.Transform(new(0, 0, -distanceFromCenter), Quaternion.Inverse(item.rotation));
            foreach (Node parent in item.particleParent_List) parent.GetAllInChildren(item.particleSystem_List, inactive: true);
        }
    }

    protected override void WhenCreated()
    {
        jUI_ButtonEvent.Node.Get<Button>()!.onClick.Add(Click);
        jUI_ButtonEvent.onPointerDown += Begin_Press;
        jUI_ButtonEvent.onPointerUp += End_Press;
        jUI_DragEvent.onBeginDrag += Begin_Drag;
        jUI_DragEvent.onDrag += Drag;
        jUI_DragEvent.onEndDrag += End_Drag;
    }

    protected override void WhenEnabled()
    {
        selectedIndex = 0;
        wheelCenter.LocalRotation = Quaternion.Identity;
        Emit_OnlySelected();
    }

    protected override void EachFrame()
    {
        if (dragWheelStatus == DragWheelStatus.MANUAL_ROTATE)
        {
            Turn_Manually();
            return;
        }
        Update_Press();
        if (dragWheelStatus == DragWheelStatus.HOMING) Home();
        else if (dragWheelStatus == DragWheelStatus.SWIPE) Swipe();
    }

    /// <summary>Turns the wheel from one angle to another; then it homes as after a drag.</summary>
    public void Rotate(float p_FromAngle, float p_ToAngle, float p_Duration, Curve? p_ManualRotateAnimationCurve)
    {
        RulesLog.Info("Manual 회전 모드");
        dragWheelStatus = DragWheelStatus.MANUAL_ROTATE;
        _manualTurn = new(Now, p_Duration, p_FromAngle, p_ToAngle, p_ManualRotateAnimationCurve);
        wheelCenter.LocalRotation = _startedRotation * Turned(p_FromAngle);
    }

    /// <summary>Brings somebody beside the front to the front, as a touch there asks.</summary>
    public void Turn_By(int p_Places)
    {
        if (dragWheelStatus != DragWheelStatus.NONE) return;
        float place = 360f / itemInfo_List.Count, from = place * selectedIndex;
        _startedRotation = Quaternion.Identity;
        Rotate(from, from + place * p_Places, HomingDuration, homingCurve);
        selectedIndex = (selectedIndex + p_Places + itemInfo_List.Count) % itemInfo_List.Count;
        Emit_OnlySelected();
    }

    private void Click()
    {
        string id = itemInfo_List[selectedIndex].id;
        RulesLog.Info($"{id} Go!!");
        OnButtonClicked?.Invoke(selectedIndex, id);
    }

    private void Emit_OnlySelected()
    {
        for (int i = 0; i < itemInfo_List.Count; i++)
        foreach (ParticleSystem particles in itemInfo_List[i].particleSystem_List)
        {
            if (i == selectedIndex) particles.Play(withChildren: false);
            else particles.Stop(withChildren: false);
        }
    }

    private Quaternion Turned(float p_Degrees) => Turn.FromDegrees(vertical ? new(p_Degrees, 0, 0) : new(0, p_Degrees, 0));
}
