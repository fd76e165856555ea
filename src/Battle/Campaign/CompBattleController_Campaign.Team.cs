/*
 * Answers changes of the team while the stage runs. Binding, unbinding, swapping slots and saving
 * the campaign team reserve a restart, which the frame loop plays through CR_StageRestart.
 * Extraction and evolution need no restart: Take_Off removes the dragon at once, and an evolved
 * one is queued to enter again at the position Take_Off returned. The handlers are attached and
 * detached together with the controller.
 */
namespace ROzuredura;

/// <summary>The team changes while it fights: who left goes, who evolved comes back new, everything else begins the stage again.</summary>
public sealed partial class CompBattleController_Campaign
{
    /// <summary>
    /// Nothing restarts within this call; the result tells whether the reservation was taken.
    /// </summary>
    public bool Try_StageRestart() =>
        ReservedNextUserAction.Set_ReservedNextAction(ReservedNextActionType.Restart, () => StartSequence(CR_StageRestart()));

    /// <summary>
    /// Drops the result so that the method fits the settings' change events, which take a handler
    /// without one.
    /// </summary>
    public void _Try_StageRestart() => Try_StageRestart();

    private void OnDragonBind(ActionItem_Character_Bind p_Action) => Try_StageRestart();

    private void OnDragonUnbind(ActionItem_Character_Unbind p_Action) => Try_StageRestart();

    private void OnDragonServantSlotSwapped(ActionItem_Character_SwapServantSlot p_Action) => Try_StageRestart();

    private void OnDataTeamSaved(ModeId p_ModeId, string p_TeamPresetId)
    {
        if (p_ModeId == ModeId.Campaign) Try_StageRestart();
    }

    /// <summary>The removed dragons are listed by team.</summary>
    private void OnCompActorExtracted(ActionItem_Character_Extraction p_Action)
    {
        if (!p_Action.worldIdAndRemovedCharId_Dic.TryGetValue(TeamPresetId.Campaign, out List<string>? removed)) return;
        foreach (string id in removed)
            if (Take_Off(id, CompActor.DisappearedReasonType.Extracted) == null) RulesLog.Error($"The extracted dragon is not on the field. {id}");
    }

    private void OnCompActorEvolved(ActionItem_Character_EvolutionUp p_Action)
    {
        // Null means that the dragon was neither on the field nor waiting to enter, so there is no
        // place for a successor.
        if (Take_Off(p_Action.charId, CompActor.DisappearedReasonType.Evolved) is not { } position)
        {
            RulesLog.Info($"The evolved dragon is not in the team. {p_Action.charId}");
            return;
        }
        _compBattleGoodPartySpawn!.Add_EnterBattleCharacterInfo_For_ShowFromBack(
        [
            new()
            {
                dateTime = JTimer.Get_UTCNow(),
                dataCharacter = p_Action.createdDataCharacter!,
                showPopupIfPossible = false,
                spawnPosition = position,
                toBeEnteredIntoBattle = true,
                isNewChar = p_Action.isNewChar,
            },
        ]);
    }

    /// <summary>From the field, or from among those who are still to walk in.</summary>
    private Vector3? Take_Off(string p_CharacterId, CompActor.DisappearedReasonType p_Reason)
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (actor.PartyMember is not { myAlly: AllyFlagsType.Good } member || member.characterId != p_CharacterId) continue;
            // Position and reason are settled before the status changes, so that whoever reacts to
            // the disappearance finds the reason already set.
            Vector3 position = actor.Node.Position;
            actor.disappearedReasonType = p_Reason;
            actor.AliveStatus = AliveStatus.Disappeared;
            Remove_GoodAllyPartyMember(member);
            // Leaving at once matters: the lines above may change the dictionary, and another step
            // of the loop over it could then throw.
            return position;
        }
        return _compBattleGoodPartySpawn!.Call_Off(p_CharacterId);
    }

    private IEnumerator<Wait> CR_StageRestart()
    {
        // A success or fail sequence under way must not go on beside the restart, since both end
        // in Start_Stage.
        Cancel_StageSuccessAndFailCoroutine = true;
        StopPlaying();
        CompShot.DespawnAll_ShotTag();
        yield return Wait.Until(() => !HoldChangeStage);
        StageStatus = StageStatusType.InitializingStage;
        JPop.PopMessage(JTableManager.Get_String(Str_BattlePopup_StageRestart), p_SizeType: JPopMessage.SizeType.Mini);
        JPop.PopWaiting();
        yield return Wait.For(Fade_Out(0));
        // The holds are asked a second time, because one may have been added while the screen went
        // dark.
        yield return Wait.Until(() => !HoldChangeStage);
        DespawnAll(true, false);
        JPop.PopWaitingClose();
        Start_Stage();
    }
}
