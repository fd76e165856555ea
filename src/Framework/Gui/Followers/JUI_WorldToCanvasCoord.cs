namespace ROzuredura;

/// <summary>Keeps an element of the interface over an object of the battle.</summary>
public sealed class JUI_WorldToCanvasCoord : Component, IJPoolObjectEventAfterEnable
{
    /// <summary>How much faster than who has left the picture his words follow him.</summary>
    private const float Hurry = 4;

    public Node? targetTransform;
    public Vector3 offset;

    /// <summary>Takes its place once each time it is enabled, and stays there.</summary>
    public bool followOnce;

    /// <summary>What has to be read stays above this height and whole in the picture, as long as that is seen which it follows.</summary>
    public float? lowest;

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
        Vector2 field = canvas.Node.Rect!.Size, place = new Vector2(viewport.X, viewport.Y) * field;
        if (lowest is { } height)
        {
            float half = Math.Min(Node.Rect!.Size.X, field.X) / 2;
            float outside = Math.Min(0, place.X) + Math.Max(0, place.X - field.X);
            place = new(Math.Clamp(place.X, half, field.X - half) + outside * Hurry, Math.Max(place.Y, height));
        }
        Node.Rect!.Position = place;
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
            RulesLog.Error($"There is no canvas for the layer {_inGameGUILayerType}.");
            return;
        }
        if (canvas.camera == null) RulesLog.Warning("WorldCanvas Camera가 없어서 JUI_WorldToCanvasCoord가 작동하지 않습니다.");
        if (canvas == _canvas) return;
        _canvas = canvas;
        Node.SetParent(canvas.Node);
        Node.Rect!.AnchorMin = Node.Rect.AnchorMax = Vector2.Zero;
    }
}
