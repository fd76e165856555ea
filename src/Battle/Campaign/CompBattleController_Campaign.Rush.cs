/*
 * Carries the team over many stages in one go. Rush only checks and reserves; the frame loop later
 * plays the reservation, which starts CR_RushEffect. That coroutine runs the action first, so the
 * new stage is settled in the player data before anything is shown, then plays sound and effects,
 * and at last clears the field behind a loading screen and calls Start_Stage. Begin_Show takes
 * away UI and input, and End_Show must follow on each way out to give the input back.
 */
namespace ROzuredura;

/// <summary>One charge carries the team over many stages at once.</summary>
public sealed partial class CompBattleController_Campaign
{
    public JAudio.JAudioClip rushStart_JAudioClip = new() { name = "Roar" };
    public JAudio.JAudioClip rushLoop_JAudioClip = new() { name = "Whoosh", loop = true, volumeMultiply = 0.5f };
    public JAudio.JAudioClip rushBGM_JAudioClip = new() { name = "Boss", audioType = JAudio.AudioType.BGM, loop = true };

    private bool _isShowOn;

    public void Rush()
    {
        if (!ReservedNextUserAction.Can_SetReservedNextAction)
        {
            Refusal.Pop(Str_BattlePopup_FailRushMaxStageMsgTitleFormat, ReservedNextUserAction.ReservedMessage);
            return;
        }
        string world = _subPlayerData_Campaign.CurrentWorldId;
        int next = _subPlayerData_Campaign.CurrentStageIndex + 1;
        bool hasNext = next <= _subPlayerData_Campaign.Get_LastStageIndex(world);
        // A world without a success record counts as new as well: null does not match the inner
        // pattern, so the negation is true.
        bool isNew = _subPlayerData_Campaign.Get_DataWorldSuccess(world) is not { IsNeverCleared: false };
        // Minus one means that no stage can be reached by a rush from here.
        if (hasNext && !isNew && _subPlayerData_Campaign.Get_RushTargetStage(world, next, out _, out _, out _, out _) != -1)
        {
            ReservedNextUserAction.Set_ReservedNextAction(ReservedNextActionType.Rush, () => StartSequence(CR_RushEffect()));
            return;
        }
        // The message gets two lines if the world still has a next stage, and one line at its last
        // stage.
        Refusal.Pop_PlainWithTitle(
            Str_BattlePopup_FailRushMaxStageMsgTitle, Str_BattlePopup_FailRushMaxStageMsg,
            hasNext ? JPopMessage.SizeType.TwoLine : JPopMessage.SizeType.OneLine);
    }

    public IEnumerator<Wait> CR_RushEffect()
    {
        Begin_Show();
        ActionItem_Campaign_Rush action = ActionItem_Campaign_Rush.Run(PlayerData, JTimer.Get_UTCNow());
        if (action.actionResultType != ActionResultType.Success)
        {
            // The show has begun but nothing was gained: input is given back and the current stage
            // starts again.
            RulesLog.Error("!");
            End_Show();
            DespawnAll(true, false);
            Start_Stage();
            yield break;
        }
        RulesLog.Info($"Rush {action.startStageIndex + 1} +{action.passStageCount} +{action.bonusStageCount} -> {action.finalSuccessStageIndex + 1}");
        // The index counts from zero: a final success of 41 is logged as 42, and the stage to play
        // next has index 42.
        stageIndex = action.finalSuccessStageIndex + 1;
        _compBattleEvilPartySpawn!.Clear();
        Kill_Ally(AllyFlagsType.Evil);
        JAudio.Play(rushStart_JAudioClip);
        JAudio.Play(rushLoop_JAudioClip);
        JAudio.Play(rushBGM_JAudioClip);
        yield return Wait.NextFrame;

        foreach (CompActor actor in Own_Actors()) actor.ShowEffect_Rush(true);
        Invoke_OnStageToRush();
        _compBattleUIRush?.Show(action);
        Show_RushEffect(true);
        yield return Wait.GameSeconds(3);
        CompShot.DespawnAll_ShotTag();
        yield return Wait.GameSeconds(7.5);

        StageStatus = StageStatusType.InitializingStage;
        yield return Wait.NextFrame;
        _compBattleUIRush?.Hide();
        JPop.PopLoading(() =>
        {
            // Positions are saved before DespawnAll, while the actors still stand on the field.
            _compBattleGoodPartySpawn!.Run_ActionItem_Character_SavePosition();
            Clear_Show();
            DespawnAll(true, false);
            Start_Stage();
        }, JTableManager.Get_String(Str_UI_Etc_StageMove_Ing));
    }

    private static IEnumerable<CompActor> Own_Actors()
    {
        // The copy is needed because this iterator is lazy: the caller works on each actor between
        // two steps, and a change to the dictionary then would break the enumeration.
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values.ToArray())
        {
            if (actor.PartyMember?.myAlly != AllyFlagsType.Good) continue;
            actor.Show_MainModel(true);
            actor.Show_ServantModel(true);
            yield return actor;
        }
    }

    /// <summary>From here the field belongs to the show.</summary>
    private void Begin_Show()
    {
        _isShowOn = true;
        Cancel_StageSuccessAndFailCoroutine = true;
        StopPlaying();
        CompGUITutorialQuest.SetActive(false);
        SetActive_UI(false, true);
        CompGUIChat.Instance?.AllOffChatGo();
        // End_Show removes both labels under the same type name; with another name the input would
        // stay blocked.
        JTouchInput.Add_DisallowRayInputLabel(GetType().Name);
        JTouchInput.Add_DisallowUIInputLabel(GetType().Name);
    }

    private void Clear_Show()
    {
        JAudio.Stop_BGM();
        JAudio.Stop_Effect();
        Show_RushEffect(false);
        End_Show();
    }

    private void End_Show()
    {
        _isShowOn = false;
        CompGUIChat.Instance?.ToggleSetActiveChatGo(false);
        JTouchInput.Remove_DisallowRayInputLabel(GetType().Name);
        JTouchInput.Remove_DisallowUIInputLabel(GetType().Name);
    }
}
