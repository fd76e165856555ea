/*
 * Turns the end of a stage into an action on the player data and leads to the next start.
 * CR_StageSuccess and CR_StageFail take the same path: stop playing, remember the chapter, wait in
 * CR_WaitForStageEnd, run the action, show the result, wait for the holds, despawn and call
 * Start_Stage. If the action is not accepted, Give_Up resets the game instead. Whether the chapter
 * changed decides how much DespawnAll clears.
 */
namespace ROzuredura;

public sealed partial class CompBattleController_Campaign
{
    private const float MessageSeconds = 1.2f;

    protected override IEnumerator<Wait> CR_StageSuccess()
    {
        StageStatus = StageStatusType.StopPlaying;
        // Taken before the action runs, because the action may move the current stage; the later
        // comparison tells whether a new chapter begins.
        SubTableItem_Chapter? finished = Get_Chapter(stageIndex);
        yield return Wait.For(CR_WaitForStageEnd());

        ActionItem_Campaign_Success action = ActionItem_Campaign_Success.Run(
            PlayerData, JTimer.Get_UTCNow(), _subPlayerData_Campaign.CurrentWorldId, _subPlayerData_Campaign.CurrentStageIndex,
            MultipliedStageClearDuration);
        // Only these two results end the sequence here, whereas CR_StageFail gives up on
        // everything but Success.
        if (action.actionResultType is ActionResultType.Error or ActionResultType.WaitingResponse)
        {
            Give_Up();
            yield break;
        }
        bool isSameChapter = finished == Get_Chapter(_subPlayerData_Campaign.CurrentStageIndex);
        bool isFullView = CompBattleGameCamera is { IsOnAllCameras: true };
        if (isFullView && !CompGUIPop.IsActivePop) _compBattleUIResultSuccess_Campaign?.Show(action);
        yield return Wait.GameSeconds(0.15);
        int messageCount = Show_Rewards(action, isFullView ? JPopMessage.SizeType.TwoLine : JPopMessage.SizeType.Mini);
        // The last message needs no waiting time of its own: three messages give 2 * 1.2 = 2.4
        // seconds, one or none gives 0, and the fixed second follows in each case.
        yield return Wait.GameSeconds(Math.Max(0, messageCount - 1) * MessageSeconds);
        yield return Wait.GameSeconds(1);
        _compBattleUIResultSuccess_Campaign?.Hide();

        yield return Wait.Until(() => !HoldChangeStage);
        if (!isSameChapter) yield return Wait.For(Fade_Out(1));
        // Asked again, because a new hold may have come during the fade.
        yield return Wait.Until(() => !HoldChangeStage);
        DespawnAll(!isSameChapter, !isSameChapter);
        Start_Stage();
    }

    protected override IEnumerator<Wait> CR_StageFail()
    {
        StageStatus = StageStatusType.StopPlaying;
        SubTableItem_Chapter? finished = Get_Chapter(stageIndex);
        yield return Wait.For(CR_WaitForStageEnd());

        if (ActionItem_Campaign_Fail.Run(PlayerData, JTimer.Get_UTCNow(), MultipliedStageClearDuration).actionResultType != ActionResultType.Success)
        {
            Give_Up();
            yield break;
        }
        bool isSameChapter = finished == Get_Chapter(_subPlayerData_Campaign.CurrentStageIndex);
        (CompBattleGameCamera as CompBattleGameCamera_SkyAndGround)?.compGroundFieldCamera?.Set_SpeedAnimation(3, 1, CurveType.EaseInOutSine);
        // The large result panel needs the full camera view and no open popup; otherwise a small
        // message tells of the defeat.
        if (CompBattleGameCamera is not { IsOnAllCameras: true } || CompGUIPop.IsActivePop)
            JPop.PopMessage(
                "", JTableManager.Get_StringFormat(Str_BattlePopup_StageFail, CurrentStageNum), JPopMessage.SizeType.Mini, JPopMessage.BgType.Fail);
        else
            _compBattleUIResultFail_Campaign?.Show(
                JTableManager.Get_String(stageFailType == StageFailType.TimeOver ? Str_StageResult_FailTimeOver : Str_StageResult_FailAllDead));
        yield return Wait.GameSeconds(1);
        // A defeat fades out in each case, also within the same chapter, unlike a success.
        yield return Wait.For(JPop.CR_PopFaderFadeOut(0.3f, 0, 1, 2));
        _compBattleUIResultFail_Campaign?.Hide();
        yield return Wait.Until(() => !HoldChangeStage);
        DespawnAll(!isSameChapter, !isSameChapter);
        Start_Stage();
    }

    public void CheckAndRunAction_Macro()
    {
        // Returns when there is no drag component or nothing has been gathered. The seconds are
        // set to zero only after a success, so a refused action leaves them for the next call.
        if (_compBattleDrag is not { MacroSeconds: > 0 } drag) return;
        if (ActionItem_Campaign_AddMacroSeconds.Run(PlayerData, JTimer.Get_UTCNow(), drag.MacroSeconds).actionResultType == ActionResultType.Success)
            drag.MacroSeconds = 0;
    }

    private SubTableItem_Chapter? Get_Chapter(int p_StageIndex) => PlayerData.table.Get_StageTotalInfo(worldId, p_StageIndex)?.chapterSubTableItem;

    /// <summary>No result becomes an action while something holds the stage or an answer is awaited.</summary>
    private IEnumerator<Wait> CR_WaitForStageEnd()
    {
        // The order matters: first the holds, then the answer to earlier actions, and only then
        // the macro seconds, which are an action themselves and so come before the success or fail
        // action.
        yield return Wait.Until(() => !HoldChangeStage);
        SubPlayerData_Action actions = PlayerData.Get_SubPlayerData<SubPlayerData_Action>();
        yield return Wait.Until(() => !actions.IsWaitingResponse);
        CheckAndRunAction_Macro();
    }

    /// <summary>The state no longer agrees with the play: begin again from the server's.</summary>
    private static void Give_Up()
    {
        RulesLog.Error("!");
        JKernel.ResetAll();
    }

    private int Show_Rewards(ActionItem_Campaign_Success p_Action, JPopMessage.SizeType p_SizeType)
    {
        int count = (p_Action.assetMoney_FirstClear != null ? 1 : 0) + (p_Action.assetMoney_Bonus != null ? 1 : 0);
        string bonus = JTableManager.Get_String(Str_BattlePopup_BonusClear);
        if (p_Action is { isFirstClear: true, assetMoney_FirstClear: { } first })
            Show(first, JTableManager.Get_StringFormat(Str_BattlePopup_FirstClear, CurrentStageNum));
        if (p_Action.assetMoney_Bonus is { } extra) Show(extra, bonus);
        if (p_Action.assetMoney_Special is { Count: >= 1 } special)
        {
            count++;
            Show(special, bonus);
        }
        return count;

        // The captured count is read at each call: above one, a message stays 1.2 seconds so that
        // the queue moves on, otherwise 2.
        void Show(AssetMoney p_Asset, string p_Title) =>
            BattleMessage.Show_Asset(p_Asset, p_Title, p_SizeType, count > 1 ? MessageSeconds : 2, p_Queue: true);
    }
}
