/*
 * Places its node each late frame where the canvas camera sees the target plus the offset. The
 * layer picks the canvas: Refresh_Layer runs on enabling and whenever the layer is set, keeps the
 * canvas and makes the node its child. While canvas, camera or target is missing, the late frame
 * does nothing and the next one tries again.
 */
namespace ROzuredura;

/// <summary>Keeps an element of the interface over an object of the battle.</summary>
public sealed class JUI_WorldToCanvasCoord : Component, IJPoolObjectEventAfterEnable
{
    public Node? targetTransform;
    public Vector3 offset;

    /// <summary>Takes its place once each time it is enabled, and stays there.</summary>
    public bool followOnce;

    private Canvas? _canvas;
    private InGameGUILayerType _inGameGUILayerType = InGameGUILayerType.InGameGUI;
    private bool _enableUpdate;

    public Canvas? Canvas => _canvas;

    public InGameGUILayerType InGameGUILayerType
    {
        get => _inGameGUILayerType;
        set
        {
            _inGameGUILayerType = value;
            Refresh_Layer();
        }
    }

    protected override void WhenCreated() => JCoreSingleton<JInGameGUICanvas>.Create();

    protected override void WhenEnabled()
    {
        _enableUpdate = true;
        Refresh_Layer();
    }

    protected override void EachLateFrame()
    {
        if (!_enableUpdate || _canvas is not { camera: { } camera } canvas || !camera.Exists() || !targetTransform.Exists()) return;
        Vector3 viewport = camera.ToViewport(targetTransform.Position + offset);
        // Viewport parts times the canvas size give the place: 0.5 across a canvas 1000 wide is
        // 500. This counts on the zero anchors set in Refresh_Layer.
        Node.Rect!.Position = new Vector2(viewport.X, viewport.Y) * canvas.Node.Rect!.Size;
        // Cleared only after a real placement, so waiting for a target does not use up the one
        // time.
        if (followOnce) _enableUpdate = false;
    }

    public void Init(Node p_Transform, Vector3 p_Offset, InGameGUILayerType p_InGameGUILayerType)
    {
        targetTransform = p_Transform;
        offset = p_Offset;
        InGameGUILayerType = p_InGameGUILayerType;
    }

    public void OnSpawnedAfterEnable()
    {
        Node.LocalPosition = Vector3.Zero;
        Node.LocalRotation = Quaternion.Identity;
    }

    public void Refresh_Layer()
    {
        if (JInGameGUICanvas.Get_Canvas_ByLayer((int)_inGameGUILayerType) is not { } canvas)
        {
            // The canvases have said why.
            RulesLog.Error("!");
            return;
        }
        if (canvas.camera == null) RulesLog.Warning("WorldCanvas Camera가 없어서 JUI_WorldToCanvasCoord가 작동하지 않습니다.");
        if (canvas == _canvas) return;
        _canvas = canvas;
        Node.SetParent(canvas.Node);
        Node.Rect!.AnchorMin = Node.Rect.AnchorMax = Vector2.Zero;
    }
}
