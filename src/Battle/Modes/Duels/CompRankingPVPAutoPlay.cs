/*
 * Watches once a second whether the player can be taken from the campaign to a ranked fight.
 * EachFrame passes through a row of conditions, with _goTime as the earliest moment and _isGoing
 * as the lock against a second start. CR_MatchingAndGoRankingPVP then covers and pauses the
 * campaign, finds or resumes a match, waits for the campaign to reach the reserved action, and
 * starts the fight. On success it changes the mode; on failure it gives the campaign back and sets
 * a new _goTime.
 */
namespace ROzuredura;

/// <summary>
/// Leaves the idle campaign for the arena by itself, whenever the player has said so and the league has a fight for him. From there on one fight
/// follows the other until passes or fights run out.
/// </summary>
public sealed class CompRankingPVPAutoPlay : Component, IBattleControllerEvent
{
    private const string Label = "AutoRankingPVP";

    /// <summary>Seconds of rest after each event, so that nobody is torn away from what he does.</summary>
    public float delayOnEnabled = 10, delayOnModeChanged = 10, delayOnPopClosed = 5, delayOnChangeFail = 10;

    /// <summary>Not everybody comes in the first minute of a season.</summary>
    public float delayRangeOnSeasonReset = 600;
    public readonly UpdateInterval interval = new(1);

    private float _delayOnSeasonReset;
    private double _goTime;
    private bool _isGoing;

    public int OrderOfIBattleController => 0;

    private double Now => Node.Stage.Time.Game;

    private static PlayerData Player => JPlayerDataManager.MyPlayerData;

    /// <summary>
    /// Drawn once per component: a draw of 0.5 gives 300 of the 600 seconds, so players spread over
    /// the first ten minutes.
    /// </summary>
    protected override void WhenCreated() => _delayOnSeasonReset = Node.Stage.Random.NextSingle() * delayRangeOnSeasonReset;

    protected override void WhenEnabled()
    {
        (_isGoing, _goTime) = (false, Now + delayOnEnabled);
        CompGameMain.Instance!.OnModeChanged += OnModeChanged;
    }

    /// <summary>
    /// The null check covers a game main that has already gone when this component is disabled.
    /// </summary>
    protected override void WhenDisabled() => CompGameMain.Instance?.OnModeChanged -= OnModeChanged;

    protected override void EachFrame()
    {
        if (!interval.IsOnTime((float)Now) || !UserSettings.useRankingPVPAutoPlay.Value || _isGoing) return;
        if (CompGUIPop.IsActivePop)
        {
            // Moved on at each check that sees a popup, so the five seconds count from about the
            // moment the last one closed.
            _goTime = Now + delayOnPopClosed;
            return;
        }
        if (_goTime >= Now) RulesLog.Warning($"랭킹PVP전환까지 남은 시간 : {_goTime - Now:0.#}");
        // These conditions leave _goTime alone, so the next try comes with the next tick of the
        // interval.
        if (_goTime > Now || CompBattleController.Instance is not { IsPlaying: true, IsGamePaused: false } battle
            || battle is CompBattleController_RankingPVP || JWWW.IsWaitingGameServerResponse) return;
        if (!IsLeagueOpen(JTimer.Get_UTCNow()))
        {
            // A closed league is asked again after ten seconds instead of each second.
            _goTime = Now + delayOnChangeFail;
            return;
        }
        if (battle is not CompBattleController_Campaign { HoldAutoCombine: false, HoldChangeStage: false } campaign) return;
        if (!campaign.ReservedNextUserAction.Can_SetReservedNextAction)
        {
            RulesLog.Warning($"ReservedNextUserAction : {campaign.ReservedNextUserAction.reservedNextUserActionType}");
            return;
        }
        campaign.ReservedNextUserAction.Block_Set(true);
        RulesLog.Warning($"{nameof(CR_MatchingAndGoRankingPVP)}. isGoing = {_isGoing}");
        // Set before the sequence starts, so that no later tick can start a second one beside it.
        _isGoing = true;
        StartSequence(CR_MatchingAndGoRankingPVP(campaign));
    }

    /// <summary>
    /// Comes after each change of mode, the one made here included, and so is also what releases
    /// the lock after a successful trip.
    /// </summary>
    private void OnModeChanged(ModeId p_ModeId) => (_isGoing, _goTime) = (false, Now + delayOnModeChanged);

    private bool IsLeagueOpen(DateTime p_UtcNow)
    {
        // The end of the running period less one day is taken as the last reset. If it ends at
        // midnight tonight, the reset was last midnight, and with a drawn delay of 300 seconds the
        // league counts as closed until 00:05.
        DateTime lastReset = Player.Get_SubPlayerData<SubPlayerData_RankingPVP>().Get_CalcEndTime(p_UtcNow, false).AddDays(-1);
        bool isJustReset = p_UtcNow >= lastReset && p_UtcNow < lastReset.AddSeconds(_delayOnSeasonReset);
        return !isJustReset && RankingPVPMatch.CanFight(p_UtcNow);
    }

    /// <summary>Whatever happens on the way, the campaign ends as free as it was.</summary>
    private IEnumerator<Wait> CR_MatchingAndGoRankingPVP(CompBattleController_Campaign p_Campaign)
    {
        Log("랭킹피브이피로 이동 시작");
        // Held from here until the fight has been started or refused, so that the stage does not
        // end during the waits.
        p_Campaign.AddHoldSuccessAndFailStage(Label);
        bool isDark = false, isPaused = false, isReserved = false;
        JPop.PopWaiting(() => isDark = true, "", 1);
        yield return Wait.Until(() => isDark || !JPop.IsPopWaitingShow); // whoever looks away just now comes back without the cover
        Log("Dim 처리 완료");
        p_Campaign.PauseGame(true, () => isPaused = true);
        yield return Wait.Until(() => isPaused);
        Log("일시정지 처리 완료");

        RankingPVPMatch match = new();
        // A fight that was already begun is taken up again instead of looking for a new opponent.
        if (Player.Get_SubPlayerData<SubPlayerData_RankingPVP>().isBattle) match.Resume();
        else
        {
            yield return Wait.For(match.CR_Find());
            Log_Opponent(match);
        }

        p_Campaign.ReservedNextUserAction.Clear_ReservedNextAction();
        p_Campaign.ReservedNextUserAction.Set_ReservedNextAction(ReservedNextActionType.GoRankingPVPMode, () => isReserved = true);
        // The campaign decides when the reserved action runs; nothing is started on the player's
        // data before it has called back.
        yield return Wait.Until(() => isReserved);
        Log("ReservedNextUserAction 실행 완료");

        // An incomplete match is not started at all and goes the same way as a refused start.
        bool isStarted = match.IsComplete && Start(match);
        Log("스타트 액션 실행 완료");
        _isGoing = false;
        p_Campaign.RemoveHoldSuccessAndFailStage(Label);
        // Takes back cover, pause and reservation. The lock and the hold were already released
        // above, for both outcomes.
        if (!isStarted)
        {
            Log("스타트 액션 실패로 이동 취소.");
            JPop.PopWaitingClose();
            p_Campaign.PauseGame(false);
            p_Campaign.ReservedNextUserAction.Clear_ReservedNextAction();
            _goTime = Now + delayOnChangeFail;
            yield break;
        }
        // Locked again for the wait on the server, since EachFrame goes on running until the mode
        // has changed.
        _isGoing = true;
        Log("RefreshAction 시작");
        CompGUIWindowManager.Instance!.Close_Window();
        p_Campaign.Leave_Covered();
        // The start has to be answered by the server before the mode that relies on it is loaded.
        yield return new JWWW.RequestExecutor_RefreshAction(null, null).Answered;
        Log("RefreshAction 종료");
        Log("RankingPVP로 모드 체인지");
        CompGameMain.Instance!.Change_Mode(ModeId.RankingPVP, WindowId.Empty);
    }

    private static bool Start(RankingPVPMatch p_Match)
    {
        ActionItem_RankingPVP_Start action = p_Match.Start();
        switch (action.actionResultType)
        {
            case ActionResultType.Success: return true;
            case ActionResultType.Fail: Log($"StartAction 실패. {action.failType}"); break;
            case ActionResultType.Error: RulesLog.Error($"{Label} -> StartAction 에러. {action.actionResultType}"); break;
            default: Log($"StartAction 실패. {action.actionResultType}"); break;
        }
        return false;
    }

    /// <summary>
    /// Writes to the log and decides nothing; whether the trip goes on depends on IsComplete and on
    /// Start.
    /// </summary>
    private static void Log_Opponent(RankingPVPMatch p_Match)
    {
        if (p_Match.resultType == GetRankingPVPDeckResponse.GetRankingPVPDeckResponseType.Success) Log("매칭으로 적 덱정보 가져옴.");
        else RulesLog.Error($"{Label} -> 매칭 실패. {p_Match.resultType}");
        if (p_Match.evilNetDataPVPDeck == null) RulesLog.Error($"{Label} -> 매칭으로 적 덱정보 가져오지 못함.");
    }

    private static void Log(string p_Step) => RulesLog.Info($"{Label} -> {p_Step}");
}
