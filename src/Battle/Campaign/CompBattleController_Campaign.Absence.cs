namespace ROzuredura;

/// <summary>
/// The player looks away: after a moment the stage goes on, after a while the time is settled, and where neither is safe the
/// client begins again.
/// </summary>
public sealed partial class CompBattleController_Campaign
{
    private const double ShortAbsenceSeconds = 120;

    private StageStatusType _stageStatusOnPaused;
    private DateTime _dateTimeOnPaused;

    private static DateTime DeviceUtcNow => GameSurroundings.Current.DeviceUtcNow;

    protected override void PauseApp()
    {
        _dateTimeOnPaused = DeviceUtcNow;
        Node.Stage.Time.Scale = 0;
        RulesLog.Info($"PauseApp {StageStatus}");
        bool isAwaited = JWWW.IsWaitingGameServerResponse, isCutOff = isAwaited || JWWW.IsBusy;
        _stageStatusOnPaused = isCutOff ? StageStatusType.None : StageStatus;
        if (isCutOff)
        {
            JWWW.StopAll();
            RulesLog.Info("A request was cut off.");
        }
        // What was played is in that request already. A mere question, as the guild's talk asks all the time, took nothing along.
        if (isAwaited) return;
        if (IsPlaying) _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        OnStartStage_Coroutine.Remove(CR_RefreshAction_OnStartStage_ByInterval);
        if (!Node.Stage.App.IsEditor || ROzureduraConfig.Instance.sendActionWhenStopOnEditor)
            new JWWW.RequestExecutor_RefreshAction(null, null, JWWW.Option(OptionType.Wait_Response, false, OptionType.Request_ServerAction, false));
    }

    protected override void UnpauseApp()
    {
        double away = (DeviceUtcNow - _dateTimeOnPaused).TotalSeconds;
        RulesLog.Info($"UnpauseApp {_stageStatusOnPaused}");
        Node.Stage.Time.Scale = 0;
        CompGUIWindowManager.Instance?.Close_Window();
        JPop.PopWindowClose();
        JPop.PopFaderFadeOutImmediately();
        JPop.PopLoadingImmediately();
        JPop.PopWaiting();
        ReservedNextUserAction.Clear_ReservedNextAction();
        OnStartStage_Coroutine.Remove(CR_RefreshAction_OnStartStage_ByInterval);
        ClearAll_HoldChangeStageLabel();
        ClearAll_HoldAutoCombineLabel();
        JTouchInput.ClearAll_DisallowUIInputLabel();
        JTouchInput.ClearAll_DisallowRayInputLabel();
        JTouchInput.ClearAll_ForceAllowUIInputLabel();

        if (IsGamePaused || _stageStatusOnPaused is StageStatusType.None or StageStatusType.InitializingStage)
        {
            RulesLog.Info("The absence began at an unsafe moment.");
            _stageStatusOnPaused = StageStatusType.None;
            StopSequences();
            Uncover();
            JKernel.ResetAll();
        }
        else if (away < (Node.Stage.App.IsEditor ? 0 : ShortAbsenceSeconds))
        {
            Go_On();
            IsUnpausingAppFromOffline = false;
        }
        else
        {
            StopSequences();
            if (_isShowOn) Clear_Show();
            DespawnAll(true, false);
            // Until then the device's clock rules, which may be wrong: after an action in the future every other one is refused.
            new JWWW.RequestExecutor_GetServerTime(null, _ => Settle_Absence(), new() { [OptionType.Block_Run_Action] = true });
        }
    }

    private void Settle_Absence()
    {
        // The server's time is as old as its way here was long, and energies were refreshed meanwhile.
        JTimer.Fix_UtcNow_LargerThanLastActionTime(out _);
        JTimer.Clear_Cache();
        ActionItem_Asset_EnergyRefreshAll.Run(PlayerData, JTimer.Get_UTCNow());
        ActionItem_Shop_RefreshAll.Run(PlayerData, JTimer.Get_UTCNow());
        ActionItem_Campaign_OfflineReward action = ActionItem_Campaign_OfflineReward.Run(PlayerData, JTimer.Get_UTCNow());
        cached_ActionItem_Campaign_OfflineReward = null;
        if (action.actionResultType is ActionResultType.Error or ActionResultType.WaitingResponse)
        {
            RulesLog.Error("The time away could not be settled.");
            Uncover();
            JKernel.ResetAll();
            return;
        }
        if (action.campaign_OfflineReward_ResultInfo.getOfflineReward) cached_ActionItem_Campaign_OfflineReward = action;
        else RulesLog.Info($"No reward for {action.campaign_OfflineReward_ResultInfo.trimElapseTimeSec} s.");
        new JWWW.RequestExecutor_RefreshAction(null, _ =>
        {
            Go_On();
            Start_Stage();
        });
    }

    private void Go_On()
    {
        Node.Stage.Time.Scale = 1;
        Uncover();
        JPop.PopFaderFadeInImmediately();
    }

    private static void Uncover()
    {
        JPop.PopWaitingClose();
        JPop.PopLoadingClose();
    }
}
