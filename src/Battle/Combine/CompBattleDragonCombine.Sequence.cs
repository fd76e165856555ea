/*
 * Carries one combine from the last check to the new dragon on the field. _CR_Combine lets the
 * combine rules decide first and touches the two parents only after Success. Take_Away then marks
 * both and drops them from their party, CR_Celebrate plays the cinematic of an uncommon result,
 * and only after that is the new dragon added, shown and announced through OnCombinedDragon.
 */
namespace ROzuredura;

public sealed partial class CompBattleDragonCombine
{
    public IEnumerator<Wait> _CR_Combine(
        CompActor p_CompActor1, CompActor p_CompActor2, string p_Message, float p_DisappearingByCombinedDuration, bool p_SpawnPositionRandom)
    {
        // An iterator body starts running only when the sequence is first advanced, so the
        // caller's check may be out of date by now. Passing it also guarantees that both
        // PartyMember values used below are not null.
        if (!_Check_ForCombine(p_CompActor1, p_CompActor2)) yield break;
        string key = $"{JTimer.Get_UTCNow():O}{p_CompActor1.compActorUid}{p_CompActor2.compActorUid}";
        // Disposed on each way out: at the end, at each yield break, and when the sequence is
        // stopped halfway.
        using var hold = new CombineHold(_compBattleController_Campaign, key);

        // Neither dragon has been touched yet, so a refused combine can simply leave and both stay
        // on the field.
        ActionItem_Character_Combine action = ActionItem_Character_Combine.Run(
            PlayerData, JTimer.Get_UTCNow(), _compBattleController_Campaign.worldId, p_CompActor1.PartyMember!.characterId,
            p_CompActor2.PartyMember!.characterId);
        if (action.actionResultType != ActionResultType.Success)
        {
            RulesLog.Warning($"Combine {action.actionResultType}");
            _compBattleController_Campaign.ClearAll_HoldChangeStageLabel();
            _compBattleController_Campaign.ClearAll_HoldAutoCombineLabel();
            yield break;
        }
        if (action.getAsset is { } asset) BattleMessage.Show_Asset(asset, asset.AssetName, JPopMessage.SizeType.TwoLine);

        Vector3 position = (p_CompActor1.Node.Position + p_CompActor2.Node.Position) / 2;
        // The random landing replaces the midpoint in the plane but keeps its height.
        if (p_SpawnPositionRandom)
            position = BattleField.Choose_Landing(Node.Stage.Random, spawnCenter, spawnRandomRangeX, spawnRandomRangeZ, position.Y);
        // There is no yield between the check above and these two calls, so no second combine can
        // claim the same dragons: once marked Combined, they fail Is_Free.
        Take_Away(p_CompActor1, position, p_DisappearingByCombinedDuration);
        Take_Away(p_CompActor2, position, p_DisappearingByCombinedDuration);

        if (action.addCharacterType is ActionItem_Character_Combine.ResultAddCharacterType.Uncommon
            or ActionItem_Character_Combine.ResultAddCharacterType.Uncommon_Special1
            or ActionItem_Character_Combine.ResultAddCharacterType.Uncommon_Special2)
            yield return Wait.For(CR_Celebrate(action));
        // With 0 seconds and no cinematic, the new dragon is added in the same step that takes its
        // parents away.
        if (p_DisappearingByCombinedDuration > 0) yield return Wait.GameSeconds(p_DisappearingByCombinedDuration);
        if (PlayerData.Get_SubPlayerData<SubPlayerData_Quest>().IsCompleteTutorialGroup(0))
            CompGUIWindowManager.Instance?.PopGetStackPoint(action.stackPointChangeInfoDic);

        EnterBattleCharacterInfo info = action.enterBattleInfo;
        CompActor? added = _compBattleController_Campaign.Add_NewGoodAllyCharacter(
            info.dataCharacter, position, info.toBeEnteredIntoBattle, info.isNewChar, true, 0, false, true);
        // The rules have already gone through here, so a null actor costs only the effect, the
        // sound, the words and the event.
        if (added == null) yield break;
        added.Show_CombineEffect();
        JAudio.Play(dragonCombineSound);
        if (action.isJump)
            Say(added, JTableManager.Get_String(Str_UI_Etc_DragonTextDoubleEvolution), 1.5f, CompInGameGUIMessage.ColorType.Success, 3);
        // Drawn at offset -1 while the double evolution text sits at 1.5, so both can be read
        // together.
        if (p_Message.Length > 0) Say(added, p_Message, -1, CompInGameGUIMessage.ColorType.Normal, 1.5f);
        OnCombinedDragon?.Invoke(added.compActorUid);
    }

    /// <summary>An uncommon dragon comes out of a cinematic, and only once the server can be reached: it is worth too much to be lost.</summary>
    private IEnumerator<Wait> CR_Celebrate(ActionItem_Character_Combine p_Action)
    {
        bool isReached = false;
        // Sent before the cinematic so that the answer can arrive while it plays; the wait at the
        // end then lasts only for what is left.
        JWWW.Ping(() => isReached = true);
        _compBattleController_Campaign.Reserve_Subscript_CR_RefreshAction_OnStartStage_ByIntervalOrActionCount();
        using var stillness = new BattleStillness(_compBattleController_Campaign, nameof(CompBattleDragonCombine));
        // Without a path or a loadable resource the cinematic is skipped, and the reward window
        // and the wait for the ping still follow.
        if (Pick_EffectPath(p_Action) is { } path && JResources.Load(path) is { } cinematic) yield return Wait.For(CR_Play(cinematic.Create()));
        if (p_Action.addedGuildContributionExp >= 1)
        {
            CompGUIWindowManager.Instance?.PopGetGuildContributionReward(
                p_Action.prevGuildContributionLevel, p_Action.prevGuildContributionExp, p_Action.addedGuildContributionExp,
                p_Action.addedGuildRewardAssets ?? [], p_Action.isCoinEvent);
        }
        JTouchInput.Remove_DisallowRayInputLabel(nameof(CompBattleDragonCombine));
        yield return Wait.Until(() => isReached);
    }

    /// <summary>Two may be born at once; each cinematic goes with its own.</summary>
    private static IEnumerator<Wait> CR_Play(Node p_Cinematic)
    {
        // The finally block also runs when the sequence is stopped in mid-cinematic, so the node
        // does not stay on the screen.
        try
        {
            bool isOver = false;
            p_Cinematic.GetInChildren<CompEventListener>(true)?.onReact.AddListener(() => isOver = true);
            // Also ends when something else destroys the cinematic, which could then no longer
            // report its end.
            yield return Wait.Until(() => isOver || !p_Cinematic.Exists());
        }
        finally
        {
            if (p_Cinematic.Exists()) p_Cinematic.Destroy();
        }
    }

    /// <summary>
    /// Finds the group by the new dragon's tag, then one of its entries by weight, using the seed
    /// and phase of the action. Gives null for a missing group, an empty group or an empty path.
    /// </summary>
    private string? Pick_EffectPath(ActionItem_Character_Combine p_Action)
    {
        string? tag = p_Action.addedCharacter?.DataEvolSet.SubTableItem.tag;
        if (Array.Find(comebineEffectGroups, group => group.tag == tag) is not { weightAndEffectPathArray: { Length: > 0 } entries }) return null;
        int index = PlayerData.Pick_Index([.. entries.Select(static entry => entry.weight)], p_Action.effectSeed, p_Action.effectPhase);
        return entries[index].resourcePath is { Length: > 0 } path ? path : null;
    }

    private void Take_Away(CompActor p_CompActor, Vector3 p_Position, float p_Seconds)
    {
        // Reason, target and duration are filled in before the status changes, so whatever reacts
        // to Disappearing finds them ready.
        p_CompActor.disappearedReasonType = CompActor.DisappearedReasonType.Combined;
        p_CompActor.disappearingByCombinedTargetPosition = p_Position;
        p_CompActor.disappearingByCombinedDuration = p_Seconds;
        PartyMember member = p_CompActor.PartyMember!;
        // Any other status is left as it is, but the member leaves the party all the same.
        if (p_CompActor.AliveStatus is AliveStatus.Alive or AliveStatus.Disappearing or AliveStatus.Disappeared)
            p_CompActor.AliveStatus = AliveStatus.Disappearing;
        _compBattleController_Campaign.Remove_GoodAllyPartyMember(member);
    }

    private static void Say(CompActor p_CompActor, string p_Text, float p_Offset, CompInGameGUIMessage.ColorType p_ColorType, float p_Seconds) =>
        CompInGameGUIMessage.Create(p_Text, p_CompActor.Node, new(0, 0, p_Offset), InGameGUILayerType.InGameGUI, p_ColorType, p_Seconds);
}
