namespace ROzuredura;

/// <summary>When the actions of play go to the server: never in the middle of a stage, and not too often.</summary>
public sealed partial class CompBattleController_Campaign
{
    private const float AutoRefreshActionInterval = 270;
    private const int ActionCountLimit = 200;

    private bool _isAdded_ToThisStage;

    public void Update_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount()
    {
        if (_isAdded_ToThisStage || JWWW.IsWaitingGameServerResponse) return;
        if (ROzureduraConfig.Instance.refreshActionEveryStageOnEditor)
        {
            Reserve_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount();
            return;
        }
        double now = Node.Stage.Time.Real;
        if (now < JWWW.LastResponseRealtime + PlayerData.table.Get_ConfigInt(ConfigId.RefreshActionMinLimit)) return;
        double deadline = JWWW.LastResponseRealtime + AutoRefreshActionInterval - PlayerData.table.Get_ConfigInt(ConfigId.CampaignMode_TimeLimit);
        int count = PlayerData.Get_SubPlayerData<SubPlayerData_Action>().actionItemResult_List.Count;
        if (count <= ActionCountLimit && now <= deadline) return;
        RulesLog.Info(now > deadline ? $"RefreshAction by time. {now:f2} > {deadline:f2}" : $"RefreshAction by count. {count}");
        Reserve_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount();
    }

    public void Reserve_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount()
    {
        _isAdded_ToThisStage = true;
        // Developers' pages play without a server.
        if (!JWWW.Instance.IsServerInfoInitDone) return;
        OnStartStage_Coroutine.Remove(CR_RefreshAction_OnStartStage_ByInterval);
        OnStartStage_Coroutine.Add(CR_RefreshAction_OnStartStage_ByInterval);
    }

    /// <summary>
    /// The game's own server is a process away, so every stage start brings it what was played. Whatever ends the game, at most one stage
    /// is missing.
    /// </summary>
    private void Deliver_Actions()
    {
        if (GameSurroundings.Current.OwnServer == null || JWWW.Instance.IsExclusiveChannelBusy) return;
        if (OnStartStage_Coroutine.Contains(CR_RefreshAction_OnStartStage_ByInterval)) return;
        _ = new JWWW.RequestExecutor_RefreshAction(null, null, JWWW.Delivery_Option());
    }

    /// <summary>The stage does not begin before the server has answered.</summary>
    public IEnumerator<Wait> CR_RefreshAction_OnStartStage_ByInterval()
    {
        yield return Wait.Until(() => !JWWW.IsWaitingGameServerResponse);
        RulesLog.Info("RefreshActionInterval");
        bool isDone = false;
        new JWWW.RequestExecutor_RefreshAction(null, _ => isDone = true);
        yield return Wait.Until(() => isDone);
        OnStartStage_Coroutine.Remove(CR_RefreshAction_OnStartStage_ByInterval);
    }
}
