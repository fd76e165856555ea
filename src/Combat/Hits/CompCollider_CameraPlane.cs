namespace ROzuredura;

/// <summary>
/// Projects its sphere onto a plane before the battle's camera, so that two things touch when they overlap on the screen, however far apart they are.
/// It steps after everything that moves and before shots look what they have touched.
/// </summary>
[FrameOrder(50)]
public sealed class CompCollider_CameraPlane : CompCollider
{
    public const float PlaneDistance = 10;

    private bool _isInCamera;

    public override bool IsInValidArea => _isInCamera;

    protected override void WhenEnabled() => _isInCamera = false;

    protected override void WhenDisabled() => _isInCamera = false;

    protected override void EachFrame() => ManaualUpdate();

    public override void ManaualUpdate()
    {
        if (JCamera.CachedMainCamera is not { } camera)
        {
            RulesLog.Error("Camera.main이 없습니다.");
            return;
        }
        Vector3 center = targetTransform.Position, eye = camera.Node.Position, seen = camera.ToViewport(center);
        _isInCamera = seen is { X: > 0 and < 1, Y: > 0 and < 1 };
        Position = camera.ToWorld(new(seen.X, seen.Y), PlaneDistance);
        convertedRadius = radius * Vector3.Distance(eye, Position) / Vector3.Distance(eye, center);
    }
}
