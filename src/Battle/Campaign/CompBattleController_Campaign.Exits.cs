/*
 * Takes the player out of the campaign into another mode. Go books the exit, or refuses while no
 * booking is possible, and Leave carries it out under the loading screen: it saves positions, runs
 * the start action of the mode, stops the stage and changes mode once the server has answered. If
 * the start action does not succeed, Stay brings the campaign back. Leave_Covered offers the
 * leaving steps alone to a caller that changes the mode itself.
 */
namespace ROzuredura;

/// <summary>The ways into the other modes. Each is booked and taken when the stage allows it.</summary>
public sealed partial class CompBattleController_Campaign
{
    /// <summary>
    /// The start action is passed as a function, so it runs on leaving and with the time of that
    /// moment, not with that of the booking.
    /// </summary>
    public void GoDailyBossMode(string p_WorldId, int p_StageIndex) => Go(ReservedNextActionType.GoBossMode, ModeId.DailyBoss,
        () => ActionItem_DailyBoss_Start.Run(PlayerData, JTimer.Get_UTCNow(), p_WorldId, p_StageIndex));

    public void GoDealBossMode(string p_WorldId) => Go(ReservedNextActionType.GoDealBossMode, ModeId.DealBoss,
        () => ActionItem_DealBoss_Start.Run(PlayerData, JTimer.Get_UTCNow(), p_WorldId));

    /// <summary>
    /// Here the stage is stopped only after the start action has succeeded, so a failed start can
    /// leave it still playing.
    /// </summary>
    public void GoJourneyMode(string p_JourneyDungeonId) => Go(ReservedNextActionType.GoJourneyMode, ModeId.Journey,
        () => ActionItem_Journey_Start.Run(PlayerData, JTimer.Get_UTCNow(), p_JourneyDungeonId), p_StopAfterStart: true);

    public void GoFriendlyPVPMode() => Go(ReservedNextActionType.GoJourneyMode, ModeId.FriendlyPVP);

    /// <summary>
    /// Has no start action, so Leave goes directly on to the change of mode.
    /// </summary>
    public void GoRankingPVPMode() => Go(ReservedNextActionType.GoRankingPVPMode, ModeId.RankingPVP);

    public void GoGuildBossMode() => Go(ReservedNextActionType.GoGuildBossMode, ModeId.GuildBoss);

    /// <summary>Its window has asked and started already.</summary>
    public void GoWorldBossMode() =>
        ReservedNextUserAction.Set_ReservedNextAction(ReservedNextActionType.GoWorldBossMode, () => Leave(ModeId.WorldBoss, null, false));

    private void Go(ReservedNextActionType p_Type, ModeId p_ModeId, Func<ActionItem>? p_Start = null, bool p_StopAfterStart = false)
    {
        // Asked before booking, so that the refusal can name the action that stands in the way.
        if (!ReservedNextUserAction.Can_SetReservedNextAction)
        {
            RulesLog.Info($"{p_Type} is refused by {ReservedNextUserAction.reservedNextUserActionType}.");
            Refusal.Pop(Str_FailMsgDailyBoss_StartChallenge, ReservedNextUserAction.ReservedMessage);
            return;
        }
        ReservedNextUserAction.Set_ReservedNextAction(p_Type, () => Leave(p_ModeId, p_Start, p_StopAfterStart));
    }

    private void Leave(ModeId p_ModeId, Func<ActionItem>? p_Start, bool p_StopAfterStart) => JPop.PopLoading(() =>
    {
        CompGUIWindowManager.Instance?.Close_Window();
        CompGUIPop.CloseAll(); // They ask the campaign to wait for their answers.
        // Saved before StopPlaying in either order of steps.
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        if (!p_StopAfterStart) StopPlaying();
        // Without a start action the result is null, which does not match the pattern, so leaving
        // goes on. Any result other than Success turns back.
        if (p_Start?.Invoke() is { actionResultType: not ActionResultType.Success })
        {
            Stay();
            return;
        }
        if (p_StopAfterStart) StopPlaying();
        Cancel_StageSuccessAndFailCoroutine = true;
        Off_AutoHandPlayOnQuit();
        // Three steps wait for one another: the pause, the answer to the refresh request, and only
        // then the change of mode.
        PauseGame(true, () => new JWWW.RequestExecutor_RefreshAction(null, _ => CompGameMain.Instance!.Change_Mode(p_ModeId, WindowId.Empty)));
    });

    /// <summary>For who has covered the screen himself and changes the mode next.</summary>
    public void Leave_Covered()
    {
        _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
        StopPlaying();
        Cancel_StageSuccessAndFailCoroutine = true;
        Off_AutoHandPlayOnQuit();
    }

    /// <summary>The other mode did not open: the campaign goes on as if nobody had asked.</summary>
    public void Stay()
    {
        JPop.PopLoadingClose();
        Refusal.Pop(Str_FailMsg_PleaseAgainTry);
        // A booking left behind would stand in the way of the next one.
        ReservedNextUserAction.Clear_ReservedNextAction();
        if (IsGamePaused) PauseGame(false);
        // Takes back what Leave and Leave_Covered set, so that the end of a stage is handled
        // again.
        Cancel_StageSuccessAndFailCoroutine = false;
        // A stage that is still playing or awaits its result goes on by itself. One that was
        // stopped is cleared and started afresh.
        if (IsPlaying || IsResultPending) return;
        DespawnAll(true, false);
        Start_Stage();
    }
}
