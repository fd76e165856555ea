/*
 * Drives the cameras over the field: the shake, the move away and the fading of a cover. The
 * public methods mostly start or stop something, while EachLateFrame copies the shaken field of
 * view to the other cameras and carries the cover's alpha on. A linked CompGroundFieldCamera gets
 * the same field of view, so that ground and fighters stay together.
 */
namespace ROzuredura;

/// <summary>Looks down at the field where the fighters are.</summary>
public sealed partial class CompSkyFieldCamera : Component
{
    public required Camera mainCamera, inGameGUICamera, inGameGUI2Camera;

    /// <summary>They see what the main camera sees, on other layers.</summary>
    public List<Camera> subCamera = [];
    public required JTrans_CameraFov cameraShaker;

    /// <summary>Carries the cameras away when the party hurries on.</summary>
    public required JTransNormalTimeTwoPts cameraMover;
    public required JTrans_Rotation cameraRotation;
    public required UiGroup inGameOverCover;

    /// <summary>The height of the field.</summary>
    public float skyFieldY;
    public CompGroundFieldCamera? compGroundFieldCamera;
    public List<Camera> allCameras = [];

    private float _transDisappearEffect_OriginalDuration;
    private bool _wasShaking, _isShowing_InGameOverCover, _isCoverFading;
    private double _inGameOverCoverStartedTime;
    private float _inGameOverCover_Duration, _inGameOverCover_StartAlpha;

    protected override void WhenAuthored() => allCameras = [mainCamera, .. subCamera];

    /// <summary>
    /// Has to be noted before Play_Mover writes over the authored duration.
    /// </summary>
    protected override void WhenCreated() => _transDisappearEffect_OriginalDuration = cameraMover.duration;

    protected override void EachLateFrame()
    {
        // The shaker is given the main camera alone. One more sync after it stops passes on its
        // last value, or the other cameras could keep an older angle.
        if (cameraShaker.IsPlaying || _wasShaking) Sync_AllCamerasFov();
        _wasShaking = cameraShaker.IsPlaying;
        if (!_isCoverFading) return;
        // After 0.25 of 0.5 seconds the part is 0.5, which brings a cover from alpha 0 to 0.5. A
        // part above 1 ends the fade, and Math.Min keeps alpha from passing its goal.
        float part = (float)(Node.Stage.Time.Game - _inGameOverCoverStartedTime) / _inGameOverCover_Duration;
        _isCoverFading = part <= 1;
        inGameOverCover.alpha = float.Lerp(_inGameOverCover_StartAlpha, _isShowing_InGameOverCover ? 1 : 0, Math.Min(part, 1));
    }

    public void Show_InGameOverCover(float p_Duration)
    {
        // A cover that is shown or on its way is left alone, so repeated calls do not start the
        // fade anew.
        if (!_isShowing_InGameOverCover) Fade_Cover(true, p_Duration);
    }

    /// <summary>Without a duration it is gone at once.</summary>
    public void Hide_InGameOverCover(float p_Duration)
    {
        // Zero is handled apart, because a fade divides by its duration. This branch also cuts off
        // a fade that is still running.
        if (p_Duration == 0) (_isShowing_InGameOverCover, _isCoverFading, inGameOverCover.alpha) = (false, false, 0);
        else if (_isShowing_InGameOverCover) Fade_Cover(false, p_Duration);
    }

    public void Shake(float p_Multiply)
    {
        cameraShaker.multiply = p_Multiply;
        cameraShaker.Play();
    }

    public void Sync_AllCamerasFov()
    {
        float angle = mainCamera.FieldOfView;
        foreach (Camera camera in subCamera) camera.FieldOfView = angle;
        if (!compGroundFieldCamera.Exists()) return;
        compGroundFieldCamera.mainCamera.FieldOfView = angle;
        foreach (Camera camera in compGroundFieldCamera.subCamera) camera.FieldOfView = angle;
    }

    public void Play_Mover(float p_Duration)
    {
        // An authored duration of -1 is kept, and p_Duration is then ignored.
        cameraMover.duration = _transDisappearEffect_OriginalDuration == -1 ? -1 : p_Duration;
        cameraMover.Play();
        cameraRotation.Play();
    }

    public void Stop_Mover()
    {
        cameraMover.StopAt_NormalizedTime(0);
        cameraRotation.StopAt_NormalizedTime(0);
    }

    /// <summary>A fade goes on from wherever the one before it was.</summary>
    private void Fade_Cover(bool p_IsShowing, float p_Duration)
    {
        (_isShowing_InGameOverCover, _isCoverFading) = (p_IsShowing, true);
        (_inGameOverCoverStartedTime, _inGameOverCover_Duration, _inGameOverCover_StartAlpha) =
            (Node.Stage.Time.Game, p_Duration, inGameOverCover.alpha);
    }
}
