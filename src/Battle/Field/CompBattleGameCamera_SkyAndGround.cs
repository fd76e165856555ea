/*
 * Runs the two camera rigs of a battle from the controller's events. Awake creates the sky rig and
 * hands its cameras to the GUI and the touch input; a scene change finds the ground rig among the
 * new scene's roots and links it to the sky rig; the fade-in decides whether the ground travels.
 * Set_AllCameras switches both rigs and remembers the state in IsOnAllCameras. CameraCornerCoords
 * is worked out on awake, on a resize and at each stage's start, and limits where a dragged actor
 * may go.
 */
namespace ROzuredura;

/// <summary>One rig looks at the fighters, another one travels along the scenery behind them.</summary>
public sealed class CompBattleGameCamera_SkyAndGround : CompBattleGameCamera,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnSceneChanged, IBattleControllerEvent_OnInitEveryStage,
    IBattleControllerEvent_OnStagePlayBeforeFadeIn, IBattleControllerEvent_OnCombinedDragon, IBattleControllerEvent_OnScreenResized,
    IBattleControllerEvent_OnWindowShowStateChanged, IBattleControllerEvent_OnStageToRush, IBattleControllerEvent_OnStageToComeback
{
    private const float MaxX = 10;

    public CompGroundFieldCamera? compGroundFieldCamera;
    public CompSkyFieldCamera? compSkyFieldCamera;
    public bool isSceneChanged;

    /// <summary>A contest stays where its stands are.</summary>
    public bool isTravelling = true;

    public Vector3 tilt = BattleView.Tilt;

    /// <summary>What is seen of the field: lower left, lower right, upper right, upper left.</summary>
    public Vector3[] CameraCornerCoords { get; private set; } = [];

    protected override void WhenDestroyed()
    {
        // JPop may be gone already when the battle is torn down, so it is asked before the handler
        // is taken off.
        if (!JPop.IsNull) JPop.PopScreenSaverEventRemove(OnScreenSaverShow);
        // The sky rig was created here and is destroyed here. The ground rig came with the scene,
        // so only the reference is dropped.
        compSkyFieldCamera?.Node.Destroy();
        (compSkyFieldCamera, compGroundFieldCamera) = (null, null);
    }

    void IBattleControllerEvent_OnAwake.Run()
    {
        // Without the prefab the sky rig stays null and IsOnAllCameras stays false; the later
        // events then pass over the sky rig.
        if (JResources.Load(ResourceManager.GetPrefabPath_CompSkyFieldCamera()) is not { } template) return;
        CompSkyFieldCamera sky = compSkyFieldCamera = template.Create(Node).Get<CompSkyFieldCamera>()!;
        // Has to come before the corners are calculated, as they depend on where this camera
        // looks.
        sky.mainCamera.Node.LocalRotation = Turn.FromDegrees(tilt);
        JCamera.CachedMainCamera = sky.mainCamera;
        JInGameGUICanvas.CachedInGameGUICamera = sky.inGameGUICamera;
        JInGameGUICanvas.CachedInGameGUI2Camera = sky.inGameGUI2Camera;
        JTouchInput.Instance.raycastCamera = sky.mainCamera;
        Calc_CameraCornerCoords(sky);
        IsOnAllCameras = true;
    }

    void IBattleControllerEvent_OnScreenResized.Run()
    {
        if (compSkyFieldCamera is { } sky) Calc_CameraCornerCoords(sky);
    }

    void IBattleControllerEvent_OnSceneChanged.Run()
    {
        isSceneChanged = true;
        // Cleared first, because the search below keeps what it has: with ??= the first rig found
        // wins and the remaining roots are not searched.
        compGroundFieldCamera = null;
        foreach (Node root in Stage.Current.Roots) compGroundFieldCamera ??= root.GetInChildren<CompGroundFieldCamera>();
        // Turns the parent, so the camera's own local rotation is left as the scene has it.
        compGroundFieldCamera?.mainCamera.Node.Parent!.LocalRotation = Turn.FromDegrees(tilt);
        compSkyFieldCamera?.compGroundFieldCamera = compGroundFieldCamera;
        compSkyFieldCamera?.Sync_AllCamerasFov();
        // The new scene's cameras know nothing of a window that covers the battle, so the
        // remembered state is applied to them.
        if (!IsOnAllCameras) Set_AllCameras(false);
    }

    /// <summary>Egg, chest and team look for their places on the field now: they need the camera where it will be.</summary>
    void IBattleControllerEvent_OnInitEveryStage.Run()
    {
        if (compSkyFieldCamera is not { } sky) return;
        // The mover is stopped before the corners are read; otherwise they would belong to a view
        // on its way.
        sky.Stop_Mover();
        Calc_CameraCornerCoords(sky);
    }

    void IBattleControllerEvent_OnStagePlayBeforeFadeIn.Run()
    {
        compSkyFieldCamera?.Stop_Mover();
        // Read at each fade-in, so a changed shadow setting takes effect with the next stage. Null
        // means no shadow floor.
        compSkyFieldCamera?.mainCamera.ShadowFloor = UserSettings.useShadow.Value ? compSkyFieldCamera.skyFieldY : null;
        // The flag is used up here: the first fade-in after a scene change calls Play, later
        // stages in the same scene only take back the speed that Hurry has set.
        if (!isTravelling) compGroundFieldCamera?.Stop();
        else if (isSceneChanged) compGroundFieldCamera?.Play();
        else compGroundFieldCamera?.Revert_Speed();
        isSceneChanged = false;
        JPop.PopScreenSaverEventAdd(OnScreenSaverShow);
        OnScreenSaverShow(JPop.IsPopScreenSaverShow); // it may also have gone while the stage was made
    }

    void IBattleControllerEvent_OnCombinedDragon.Run(long p_ActorUid) => compSkyFieldCamera?.Shake(UserSettings.cameraShakeAmount.Value * 0.5f);

    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsShow) => Set_AllCameras(!p_IsShow);

    void IBattleControllerEvent_OnStageToRush.Run() => Hurry(150, 5, 10);

    void IBattleControllerEvent_OnStageToComeback.Run() => Hurry(200, 2.5f, 5);

    public override void Show_InGameOverCover(float p_Duration) => compSkyFieldCamera?.Show_InGameOverCover(p_Duration);

    public override void Hide_InGameOverCover(float p_Duration) => compSkyFieldCamera?.Hide_InGameOverCover(p_Duration);

    public void Set_AllCameras(bool p_IsOn)
    {
        if (compSkyFieldCamera is not { } sky)
        {
            RulesLog.Warning("compSkyFieldCamera == null");
            return;
        }
        // Remembered before the ground rig is looked at, so that a rig which arrives with a later
        // scene can still be switched off.
        IsOnAllCameras = p_IsOn;
        foreach (Camera camera in sky.allCameras) camera.Enabled = p_IsOn;
        if (!compGroundFieldCamera.Exists()) return;
        compGroundFieldCamera.mainCamera.Enabled = p_IsOn;
        foreach (Camera camera in compGroundFieldCamera.subCamera) camera.Enabled = p_IsOn;
    }

    /// <summary>The far sides are tested first, so that somebody dropped beyond them may land outside the view.</summary>
    public override void Set_CompDraggablePositionInScreen(
        CompDraggable? p_CompDraggable, Vector3 p_NewPos, float p_TopMargin, float p_BottomMargin, float p_XMargin, bool p_Immediately)
    {
        if (p_CompDraggable == null)
        {
            RulesLog.Warning("p_CompDraggable == null");
            return;
        }
        // Needs the four corners, which exist only after awake has built the sky rig. Index 0 is
        // lower left, index 2 upper right.
        float bottom = CameraCornerCoords[0].Z, top = CameraCornerCoords[2].Z, x = p_NewPos.X, z = p_NewPos.Z;
        if (z < bottom + p_BottomMargin) z = bottom + p_BottomMargin;
        else if (z > top - p_TopMargin) z = top - p_TopMargin;
        // The view widens with depth, so the half width is interpolated between the near and the
        // far edge. With bottom -4, top 6, half widths 3 and 5 and z = 1, part is about 0.5 and
        // half is 4 less the margin. The small addend below the line keeps the division from zero
        // when both edges meet.
        float part = Math.Clamp((z - bottom + 0.0015f) / (top - bottom + 0.001f), 0, 1);
        float half = float.Lerp(-CameraCornerCoords[0].X, CameraCornerCoords[2].X, part) - p_XMargin;
        // With half = 3.5, an x of 7 becomes 3.5, but an x of 12 becomes 10.
        x = x < -MaxX ? -MaxX : x > MaxX ? MaxX : x < -half ? -half : x > half ? half : x;
        p_CompDraggable.Set_MoveTarget(new(x, p_NewPos.Y, z), p_Immediately);
    }

    /// <summary>A shake narrows the view for a moment, but not the field.</summary>
    private void Calc_CameraCornerCoords(CompSkyFieldCamera p_Sky)
    {
        // The corners are read from the live camera, so it gets the shaker's base field of view
        // for the call and its own one back afterwards.
        float seen = p_Sky.mainCamera.FieldOfView;
        p_Sky.mainCamera.FieldOfView = p_Sky.cameraShaker.baseFov;
        // A point lies on this plane when its Y equals skyFieldY, hence the minus sign.
        CameraCornerCoords = CameraUtil.Get_CameraFrustum_ByPlane(p_Sky.mainCamera, new Plane(Vector3.UnitY, -p_Sky.skyFieldY), 1, 1);
        p_Sky.mainCamera.FieldOfView = seen;
    }

    /// <summary>
    /// The ground's speeding up and the sky camera's move have durations of their own: in a rush
    /// the ground takes 5 to reach 150, while the mover runs for 10.
    /// </summary>
    private void Hurry(float p_Speed, float p_SpeedUpDuration, float p_MoverDuration)
    {
        compGroundFieldCamera?.Set_SpeedAnimation(p_Speed, p_SpeedUpDuration, CurveType.EaseInSine);
        compSkyFieldCamera?.Play_Mover(p_MoverDuration);
    }

    private void OnScreenSaverShow(bool p_IsShow)
    {
        // Outside a working stage the screen saver changes nothing. When it goes, the cameras stay
        // off as long as a screen is open, since that still covers the battle.
        if (CompBattleController.Instance is { IsStageWorking: true })
            Set_AllCameras(!p_IsShow && !CompGUIWindowManager.IsScreenOpen);
    }
}
