namespace ROzuredura;

/// <summary>Flies a camera from what one camera sees to what another one sees, and may watch something on the way.</summary>
public sealed class TweenCamera : Component
{
    public required Camera i_SourceCamera, i_TargetCamera;
    public Node? i_LookTarget;
    public bool i_IsLookTarget;
    public float i_Duration = 1;

    /// <summary>Detours along the world's axes, and a swell of the view; none where a curve has fewer than two keys.</summary>
    public Curve? i_WorldXCurve, i_WorldYCurve, i_WorldZCurve, i_FovOffset;
    public float i_XcurveMultiply = 1, i_YcurveMultiply = 1, i_ZcurveMultiply = 1, i_FovOffsetMultiply = 1;
    public Curve i_SpeedCurve = Curve.Linear();
    public bool i_IsAutoPlay;

    private Camera _camera = null!;
    private Vector3 _startPosition;
    private Quaternion _startRotation;
    private double _startTime;
    private float _startFov, _progress;
    private bool _isPlaying;

    protected override void WhenCreated() => _camera = Node.Get<Camera>()!;

    protected override void WhenEnabled()
    {
        if (i_IsAutoPlay && !_isPlaying) Play(uint.MaxValue);
    }

    protected override void EachFrame()
    {
        if (!_isPlaying) return;
        _progress = (float)((Node.Stage.Time.Game - _startTime) / i_Duration);
        float part = i_SpeedCurve.Evaluate(_progress);
        if (part >= 1)
        {
            Take_Pose(i_TargetCamera);
            _isPlaying = false;
            return;
        }
        Vector3 detour = new(
            At(i_WorldXCurve, part) * i_XcurveMultiply, At(i_WorldYCurve, part) * i_YcurveMultiply,
            At(i_WorldZCurve, part) * i_ZcurveMultiply);
        float way = Math.Max(0, part);
        Node.Position = Vector3.Lerp(_startPosition, i_TargetCamera.Node.Position, way) + detour;
        Node.Rotation = Quaternion.Lerp(_startRotation, i_TargetCamera.Node.Rotation, way);
        _camera.FieldOfView = float.Lerp(_startFov, i_TargetCamera.FieldOfView, way) + At(i_FovOffset, part) * i_FovOffsetMultiply;
    }

    /// <summary>Onto the target in the first fifth of the way, and from 70 % on back to the flight's own view.</summary>
    protected override void EachLateFrame()
    {
        if (!i_IsLookTarget || !i_LookTarget.Exists()) return;
        Quaternion look = Turn.Look(i_LookTarget.Position - Node.Position);
        Node.Rotation = _progress switch
        {
            > 0 and < 0.2f => Quaternion.Lerp(Node.Rotation, look, _progress / 0.2f),
            >= 0.2f and < 0.7f => look,
            _ => Quaternion.Lerp(look, Node.Rotation, Math.Clamp((_progress - 0.7f) / 0.3f, 0, 1)),
        };
    }

    /// <summary>All layers leave the camera's own choice as it is.</summary>
    public void Play(uint p_CullingMask)
    {
        Take_Pose(i_SourceCamera);
        (_startPosition, _startRotation, _startFov, _startTime) = (Node.Position, Node.Rotation, _camera.FieldOfView, Node.Stage.Time.Game);
        _isPlaying = true;
        if (p_CullingMask != uint.MaxValue) _camera.LayerMask = p_CullingMask;
    }

    public void Stop() => _isPlaying = false;

    private static float At(Curve? p_Curve, float p_Part) => p_Curve is { Keys.Count: > 1 } ? p_Curve.Evaluate(p_Part) : 0;

    private void Take_Pose(Camera p_Camera)
    {
        Node.Position = p_Camera.Node.Position;
        Node.Rotation = p_Camera.Node.Rotation;
        _camera.FieldOfView = p_Camera.FieldOfView;
    }
}
