/*
 * Moves a camera along the way between two points and controls its pace. Play puts the rig back to
 * zero and starts the mover at startNormalizedTime. Set_SpeedAnimation only notes start, end,
 * duration and curve, and EachFrame then hands the blended speed to the mover until the time is
 * up. Revert_Speed ends such a blend and returns to cameraSpeed.
 */
namespace ROzuredura;

/// <summary>Travels along the scenery, so that the party seems to march.</summary>
public sealed partial class CompGroundFieldCamera : JPlayableMono
{
    public required Camera mainCamera;
    public List<Camera> subCamera = [];
    public required Node cameraShaker;
    public required JTrans_PositionTwoPoints cameraMover;

    /// <summary>The pace of an ordinary march.</summary>
    public float cameraSpeed = 3;

    /// <summary>Where on the way a stage begins.</summary>
    public float startNormalizedTime;

    private bool _isSpeedAnimation;
    private float _startedSpeed_ForAnimation, _speedAnimationDuration, _endSpeed_ForAnimatoin;
    private double _startedTime_ForAnimation;
    private CurveType _curveType_ForAnimatoin;

    protected override void WhenCreated() => Set_PositionZero();

    protected override void EachFrame()
    {
        if (!_isSpeedAnimation) return;
        double now = Node.Stage.Time.Game, end = _startedTime_ForAnimation + _speedAnimationDuration;
        // The first frame past the end clears the flag and sets the end speed itself, whatever the
        // curve gave last.
        _isSpeedAnimation = now <= end;
        Set_Speed(_isSpeedAnimation
            ? float.Lerp(
                _startedSpeed_ForAnimation, _endSpeed_ForAnimatoin,
                JCurve.Get_EvaluatedValue(_curveType_ForAnimatoin, _startedTime_ForAnimation, end, now))
            : _endSpeed_ForAnimatoin);
    }

    public override void Play()
    {
        Set_PositionZero();
        base.Play();
        cameraMover.PlayAt_NormalizedTime(startNormalizedTime);
    }

    public override void Stop()
    {
        base.Stop();
        cameraMover.Stop();
    }

    public void Pause()
    {
        if (cameraMover.IsPlaying) cameraMover.Pause();
    }

    public void Resume()
    {
        if (!cameraMover.IsPlaying) cameraMover.Resume();
    }

    /// <summary>
    /// While an animation runs, a speed set here lasts only until the next EachFrame.
    /// </summary>
    public void Set_Speed(float p_Speed) => cameraMover.Set_Speed(p_Speed);

    public void Revert_Speed()
    {
        // Without this, EachFrame would overwrite the speed again.
        _isSpeedAnimation = false;
        Set_Speed(cameraSpeed);
    }

    /// <summary>
    /// Starts from the mover's present speed, so an animation that interrupts another goes on
    /// without a jump.
    /// </summary>
    public void Set_SpeedAnimation(float p_EndSpeed, float p_Duration, CurveType p_CurveType)
    {
        (_startedSpeed_ForAnimation, _startedTime_ForAnimation) = (cameraMover.speed, Node.Stage.Time.Game);
        (_endSpeed_ForAnimatoin, _speedAnimationDuration, _curveType_ForAnimatoin) = (p_EndSpeed, p_Duration, p_CurveType);
        _isSpeedAnimation = true;
    }

    /// <summary>
    /// The cameras lose only their local offset; height and tilt lie on a parent node in the
    /// template and stay.
    /// </summary>
    private void Set_PositionZero()
    {
        Node.Position = cameraShaker.Position = Vector3.Zero;
        foreach (Camera camera in (IEnumerable<Camera>)[mainCamera, .. subCamera])
            (camera.Node.LocalPosition, camera.Node.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
