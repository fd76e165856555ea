namespace ROzuredura;

/// <summary>Flies an object of the world to the place on the screen where an element of the interface is seen, then tells of its arrival.</summary>
public sealed class CompTween_WorldPositon_Canvas : Component
{
    /// <summary>World units a second.</summary>
    public float i_Speed = 1;

    /// <summary>Over the part of the way from 0 to 1: what is taken off x and put onto y, and how much of the way is done.</summary>
    public Curve i_PosXCurve = new(), i_PosYCurve = new(), i_SpeedCurve = Curve.Linear();

    /// <summary>Of a flight to something that is no element of the interface.</summary>
    public float lifeTime = 1;
    public bool isMovingTarget;
    public Camera? targetCamera, myCamera;

    private Action? _onArriveDelegate;
    private bool _isInitDone;
    private double _startTime;
    private Vector3 _startPosition, _targetViewportPosition;
    private Node? _targetTransform;

    public enum TransformType { TRANSFORM, RECT_TRANSFORM }

    public TransformType MyTransformType { get; private set; }
    public TransformType TargetTransformType { get; private set; }

    private static double Now => Stage.Current.Time.Game;

    protected override void EachFrame()
    {
        if (!_isInitDone) return;
        if (MyTransformType == TransformType.TRANSFORM && TargetTransformType == TransformType.RECT_TRANSFORM && myCamera.Exists())
        {
            if (isMovingTarget) Read_Target();
            float part = i_SpeedCurve.Evaluate((float)(Now - _startTime) / lifeTime);
            Vector3 place = Vector3.Lerp(_startPosition, Get_TargetPlace(), part);
            Node.Position = place + new Vector3(-i_PosXCurve.Evaluate(part), i_PosYCurve.Evaluate(part), 0);
        }
        if (Now <= _startTime + lifeTime) return;
        _isInitDone = false;
        _onArriveDelegate?.Invoke();
    }

    public void Init(Node p_TargetTransform, Camera p_MyCamera, Camera p_TargetCamera, Action? p_OnArrive, bool p_IsMovingTarget)
    {
        Set_Camera(p_MyCamera, p_TargetCamera);
        (_startTime, _startPosition, _onArriveDelegate, isMovingTarget) = (Now, Node.Position, p_OnArrive, p_IsMovingTarget);
        _targetTransform = p_TargetTransform;
        MyTransformType = Get_Type(Node);
        TargetTransformType = Get_Type(p_TargetTransform);
        if (TargetTransformType == TransformType.RECT_TRANSFORM)
        {
            Read_Target();
            lifeTime = Vector3.Distance(_startPosition, Get_TargetPlace()) / i_Speed;
        }
        _isInitDone = true;
    }

    public void Set_Camera(Camera p_MyCamera, Camera p_TargetCamera) => (myCamera, targetCamera) = (p_MyCamera, p_TargetCamera);

    private static TransformType Get_Type(Node p_Node) => p_Node.Rect == null ? TransformType.TRANSFORM : TransformType.RECT_TRANSFORM;

    private void Read_Target()
    {
        if (_targetTransform.Exists()) _targetViewportPosition = targetCamera!.ToViewport(_targetTransform.Position);
    }

    private Vector3 Get_TargetPlace() => myCamera!.ToWorld(new(_targetViewportPosition.X, _targetViewportPosition.Y), _targetViewportPosition.Z);
}
