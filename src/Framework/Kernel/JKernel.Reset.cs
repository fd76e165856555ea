namespace ROzuredura;

public sealed partial class JKernel
{
    private bool _isResetting, _isAskingForReset;

    /// <summary>Clears everything and boots again. Nothing more happens while that is under way. Developers are asked first.</summary>
    public static void ResetAll()
    {
        JKernel kernel = Instance!;
        if (kernel._isResetting) return;
        if (DebugMode) kernel.Ask_ForReset();
        else kernel.StartSequence(kernel.CR_ResetAll());
    }

    /// <summary>For those who have given up what a cancelled question would return to.</summary>
    public static void ResetAll_WithoutAsking() => Instance!.StartSequence(Instance.CR_ResetAll());

    /// <summary>Time stands still only while the question is open, however it ends.</summary>
    private void Ask_ForReset()
    {
        if (!_isAskingForReset) StartSequence(CR_AskForReset());
        JPop.PopWindow(
            JTableManager.Get_String(Str_System_ExitGamePopupTitle), JTableManager.Get_String(Str_System_ExitGamePopupMsg),
            JTableManager.Get_String(Str_System_Confirm), () => StartSequence(CR_ResetAll()),
            JTableManager.Get_String(Str_System_Cancel), p_OverPopLoading: true);
    }

    private IEnumerator<Wait> CR_AskForReset()
    {
        StageTime time = Stage.Current.Time;
        float scale = time.Scale;
        time.Scale = 0;
        _isAskingForReset = true;
        yield return Wait.NextFrame;
        while (!JPop.IsNull && JPop.IsPopWindowShow) yield return Wait.NextFrame;
        _isAskingForReset = false;
        if (!_isResetting) time.Scale = scale;
    }

    private IEnumerator<Wait> CR_ResetAll()
    {
        if (_isResetting) yield break;
        _isResetting = true;
        try
        {
            yield return Wait.For(CR_ClearAll());
            yield return Wait.NextFrame;
            GC.Collect();
            yield return Wait.NextFrame;
            yield return Wait.For(CR_Start());
        }
        finally
        {
            _isResetting = false;
        }
    }

    private static IEnumerator<Wait> CR_ClearAll()
    {
        Stage stage = Stage.Current;
        stage.Input.Events.Enabled = false;
        JPop.PopErrorLogDisable();
        stage.Time.Scale = 0;
        yield return Wait.NextFrame;
        yield return Wait.NextFrame;

        JPop.PopWaiting();
        JPop.PopLoadingImmediately();
        JPop.PopScreenSaverSet(false);
        JPop.PopWindowClose();
        // What still stands must not have a frame without managers.
        yield return Wait.EndOfFrame;
        stage.LoadScene(EmptyScene);
        foreach (Node kept in _destroyOnRestGameObject_List.Value)
            if (kept.Exists()) kept.Destroy();
        Clear_Managers();
        // The scene goes at the end of the frame, and its parts still take leave of the player's data.
        yield return Wait.NextFrame;
        JPlayerDataManager.Clear();
        JTableManager.Clear();
    }

    /// <summary>The connection may still need resources while it ends, so those go after it.</summary>
    private static void Clear_Managers()
    {
        Clear<JCurve>();
        Clear<JTimer>();
        Clear<JStepController>();
        Clear<JPool>();
        Clear<JTween>();
        Clear<JTouchInput>();
        Clear<JCamera>();
        Clear<JInGameGUICanvas>();
        Clear<JPop>();
        Clear<JAudio>();
        Clear<JWWW>();
        Clear<JResources>();
        Clear<JLocalNotification>();
        Clear<JSuddenPopTrigger>();
        Clear<JReporter>();
        Clear<JCheater>();
        Clear<JAnalytics>();
        Clear<JMarketPlatform>();
        Clear<JDozaIAP>();
        Clear<JAds>();

        static void Clear<T>() where T : JCoreSingleton<T>
        {
            if (!JCoreSingleton<T>.IsNull) JCoreSingleton<T>.Instance.Clear();
        }
    }
}
