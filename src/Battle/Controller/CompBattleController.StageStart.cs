/*
 * Carries a stage from its first preparation to the moment it plays. CR_Start_Stage runs the
 * registered steps, changes the ground if needed, clears old pools, makes and places the fighters,
 * and only then opens the cover and lets the enemies come. StageStatus goes from InitializingStage
 * through PlayingBeforeFadeIn to Playing, and pauses, input and results depend on it. Server
 * answers are awaited at three points, so that no later step works on old data.
 */
namespace ROzuredura;

public abstract partial class CompBattleController
{
    protected IEnumerator<Wait> CR_Start_Stage(string p_GroundSceneName)
    {
        // From here PauseGame only defers, and the setter locks the interface.
        StageStatus = StageStatusType.InitializingStage;
        JSuddenPopTrigger.Add_DisallowLabel(BlockLabel);
        JAudio.Apply_JAudioSetting();
        if (JWWW.IsWaitingGameServerResponse) yield return Wait.For(JWWW.CR_WaitForResponseEnd());
        Cancel_StageSuccessAndFailCoroutine = false;
        EnableCompActorShadow = UserSettings.useShadow.Value;

        // Walks a copy, so that a step may add or remove steps while it runs.
        foreach (YieldEventHandler step in OnBeforeStartStage_Coroutine.ToArray()) yield return Wait.For(step());
        if (isFirstStage) Invoke_OnInitFirstStage();
        bool isTalking = Check_Show_TalkingScene();
        CompGUITutorialQuest.SetActive(IsShowTutorialQuest && !isTalking);

        if (p_GroundSceneName != groundSceneName) yield return Wait.For(CR_Change_Ground(p_GroundSceneName));
        if (_isCrowdSeen) yield return Wait.NextFrame;
        Invoke_OnSceneInitDone();
        Invoke_OnInitEveryStage();
        if (NeedToClearPreviousResources)
        {
            // Pools go before the unloading, since what they still hold would count as used.
            JPool.Delete_PoolByLabelOnly(JPool.Label_Previous);
            yield return Wait.NextFrame;
            JResources.UnloadUnusedAssets();
            yield return Wait.NextFrame;
        }
        if (JPop.IsFadeOut) yield return Wait.For(CR_Make_Fighters());

        StageStatus = StageStatusType.PlayingBeforeFadeIn;
        // With 300 to place, two rounds of 120 leave 60 for the event below.
        if (_compBattleGoodPartySpawn is { autoSpawn: true, UnplacedCount: > PlacedPerFrame }) yield return Wait.For(CR_Place_Crowd());
        Invoke_OnStagePlayBeforeBeforeFadeIn();
        // The old dragons leave only after the new ones stand, so the field is not seen empty.
        if (_isCrowdSeen) JPool.Send_Away(Label_MyDragon);
        _isCrowdSeen = false;
        if (JWWW.IsWaitingGameServerResponse) yield return Wait.For(JWWW.CR_WaitForResponseEnd());
        foreach (YieldEventHandler step in OnStartStage_Coroutine.ToArray()) yield return Wait.For(step());
        if (JWWW.IsWaitingGameServerResponse) yield return Wait.For(JWWW.CR_WaitForResponseEnd());

        Invoke_OnStagePlayBeforeFadeIn();
        RulesLog.Info($"Play Stage Index:{stageIndex} (Num:{CurrentStageNum})");
        JPop.PopLoadingClose();
        // Settles a pause asked for during the start, which CR_PauseWhenAnswered leaves alone in
        // this status.
        if (IsGamePaused) Take_Pause();
        SetActive_UI(!CompGUIWindowManager.IsScreenOpen, true);
        yield return Wait.NextFrame;
        if (JPop.IsFadeOut) yield return Wait.For(JPop.CR_PopFaderFadeIn(0.1f, 1, 0, -1));

        // With a talk, the enemies wait for Did_Show_TalkingScene.
        if (isTalking) StartSequence(CR_Talk());
        else Invoke_OnStageEvilSpawnStart();
        JSuddenPopTrigger.Remove_DisallowLabel(BlockLabel);
        StageStatus = StageStatusType.Playing;
        stageStartedTime = Now;
        Invoke_OnStagePlayFadeInDone();
        // Ends the span begun in OnPauseApp, in which app pauses are ignored.
        IsUnpausingAppFromOffline = false;
        RulesLog.Warning(
            $"Stage : {CurrentStageNum}    *PoolCount : {JPool.Get_TotalPoolCount()}  PoolObjectCount : {JPool.Get_TotalPoolObjectCount()}");
        Refresh_ScreenSaver();
    }

    /// <summary>
    /// Fades out only if nothing covers the field yet, and returns once the scene is loaded and the
    /// display misses no place.
    /// </summary>
    private IEnumerator<Wait> CR_Change_Ground(string p_GroundSceneName)
    {
        groundSceneName = p_GroundSceneName;
        if (!JPop.IsFadeOut) yield return Wait.For(JPop.CR_PopFaderFadeOut(0.2f, 0, 1, -1));
        Stage stage = Node.Stage;
        stage.LoadScene(p_GroundSceneName);
        yield return Wait.Until(() => !stage.IsLoadingScene);
        Invoke_OnSceneChanged();
        yield return Wait.NextFrame;
        yield return Wait.Until(() => !stage.Display.IsPlaceMissing);
    }

    private void Refresh_ScreenSaver()
    {
        if (EnableScreenSaver)
        {
            JPop.PopScreenSaverSet();
            JPop.PopScreenSaverText(ScreenSaverTitle);
        }
        else
        {
            JPop.PopScreenSaverSet(false);
        }
    }
}
