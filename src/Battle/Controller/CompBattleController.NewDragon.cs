/*
 * Brings a dragon gained in the middle of a battle onto the field. Add_NewGoodAllyCharacter makes
 * a pool for it and spawns it, then either Enter_Battle puts it into the good party or Go_ToInven
 * lets it be seen and sends it to the storage corner, where it is despawned. The popup runs apart
 * from both: the id waits in a static list until CR_Introduce finds the field uncovered.
 * Introduce_Unmet takes up the ids that an earlier battle left in that list.
 */
namespace ROzuredura;

/// <summary>A dragon that the player has just gained: it joins the fight, or shows itself and goes to rest when the team is full.</summary>
public abstract partial class CompBattleController
{
    private const float BackZ = -12, NewcomerNoDamageSeconds = 15;

    /// <summary>Whom the player is still to meet. He may go into another mode first, which ends this battle.</summary>
    private static readonly HostStatic<List<string>> _unmet_List = new(static () => []);

    /// <summary>
    /// Gives null when nothing could be spawned; then no party has changed and no popup is due. An
    /// actor returned with p_IsEnterBattle false is already on its way to storage and will be
    /// despawned, so it should not be kept.
    /// </summary>
    public CompActor? Add_NewGoodAllyCharacter(
        DataCharacter p_DataCharacter, Vector3 p_SpawnPosition, bool p_IsEnterBattle, bool p_IsNewChar, bool p_ShowPopAlways_forUncommon,
        float p_SetAliveDelay, bool p_ShowFromBack, bool p_ShowPopupIfPossible)
    {
        PartyMember member = PartyMember.Create(p_DataCharacter);
        member.myAlly = AllyFlagsType.Good;
        member.enemyAlly = AllyFlagsType.Evil;
        member.isUser = true;
        // The pool has to be there before Spawn. Its label is the one by which DespawnAll relabels
        // or spares the player's dragons.
        Create_Pool(member, 1, Label_MyDragon);
        if (Spawn(member, p_SpawnPosition, Quaternion.Identity) is not { } actor) return null;

        bool isUncommon = member.subTableItem.characterType == CharacterType.Uncommon;
        if (p_IsEnterBattle) Enter_Battle(actor, member, p_SpawnPosition, p_SetAliveDelay, p_ShowFromBack, isUncommon);
        else Go_ToInven(actor, p_SpawnPosition, p_ShowFromBack);
        // p_ShowPopupIfPossible can only forbid. A dragon never owned before is introduced
        // whatever its type; one that is known needs to be uncommon and to have
        // p_ShowPopAlways_forUncommon set.
        if (p_ShowPopupIfPossible && (p_IsNewChar || (isUncommon && p_ShowPopAlways_forUncommon)))
        {
            // Listed before the sequence starts, so that the id outlasts this controller if the
            // battle ends while the field is still covered.
            _unmet_List.Value.Add(p_DataCharacter.characterId);
            StartSequence(CR_Introduce(p_DataCharacter.characterId));
        }
        return actor;
    }

    /// <summary>The game may have begun anew since, for somebody who never had them.</summary>
    protected void Introduce_Unmet()
    {
        var dragons = PlayerData.Get_SubPlayerData<SubPlayerData_Character>();
        // Ids that the present player data does not show as ever owned are dropped without a
        // popup.
        _unmet_List.Value.RemoveAll(id => dragons.Get_DataCharacter(id) is not { everHave: true });
        // Walks a copy, because CR_Introduce takes ids out of the list, and a list changed while
        // it is enumerated throws.
        foreach (string id in _unmet_List.Value.ToArray()) StartSequence(CR_Introduce(id));
    }

    /// <summary>Unless it would take the place of a question for whose answer the battle waits, or of whatever the player is doing.</summary>
    private static IEnumerator<Wait> CR_Introduce(string p_CharacterId)
    {
        while (FieldSight.IsCovered) yield return Wait.NextFrame;
        // Taken out before the popup is made, so that a later battle doesn't introduce the same
        // dragon again. One entry goes per sequence, which keeps an id listed twice in step with
        // its two sequences.
        _unmet_List.Value.Remove(p_CharacterId);
        CompGUIJPopWindowItem_GetCharacter.Create(p_CharacterId, JTableManager.Get_String(Str_UI_Etc_GetNewDragon));
    }

    private void Enter_Battle(CompActor p_CompActor, PartyMember p_Member, Vector3 p_Position, float p_AliveDelay, bool p_FromBack, bool p_IsUncommon)
    {
        p_Member.position = p_Position;
        Ally good = Get_Ally(AllyFlagsType.Good)!;
        // DespawnAll empties the party lists, so there may be no party yet. Newcomers join the
        // first one.
        if (good.party_List.Count == 0) good.party_List.Add(new Party());
        good.party_List[0].partyMember_List.Add(p_Member);

        if (p_FromBack)
        {
            if (p_AliveDelay == 0) RulesLog.Error("A dragon that walks in from the back needs an alive delay.");
            p_CompActor.useAppearingPositionTween = true;
            // Keeps the column and changes only the depth: a place at (4, 0, 3) is walked to from
            // (4, 0, -12).
            p_CompActor.appearingStartedPosition = new(p_Position.X, 0, BackZ);
            p_CompActor.appearingTargetPosition = p_Position;
            p_CompActor.Node.Position = p_CompActor.appearingStartedPosition;
            p_CompActor.ShowEffect_Reward(true);
        }
        if (p_FromBack || p_IsUncommon)
        {
            p_CompActor.useAliveNoDamage = true;
            p_CompActor.aliveNoDamageDuration = NewcomerNoDamageSeconds;
        }
        p_CompActor.aliveDelay = p_AliveDelay;
        // Raised last, so that listeners find the dragon in its party with its position, delay and
        // protection set.
        Invoke_OnCompActorSpawned(p_CompActor);
        Invoke_OnGetNewDragonInBattle(p_CompActor.compActorUid);
    }

    private void Go_ToInven(CompActor p_CompActor, Vector3 p_Position, bool p_FromBack)
    {
        Vector3 start = p_FromBack ? new(p_Position.X, 0, BackZ) : p_Position;
        p_CompActor.Node.Position = start;
        p_CompActor.compDraggable?.Enabled = false;
        p_CompActor.aliveDelay = float.PositiveInfinity; // it only passes by: nobody hits or drags it
        p_CompActor.ShowEffect_Reward(true);
        // Whatever walks the enabled actors, such as Stop_AllWeapon, now passes it over. It was
        // put into no party either.
        CompActor.Remove_EnabledCompActor_Dic(p_CompActor);
        StartSequence(CR_CompActorToInven_BecauseTeamIsFull(p_CompActor, start, p_Position, p_FromBack));
    }

    /// <summary>
    /// With p_FromBack there are two legs, three seconds to the given place and two to the corner;
    /// otherwise only the second.
    /// </summary>
    private IEnumerator<Wait> CR_CompActorToInven_BecauseTeamIsFull(CompActor p_CompActor, Vector3 p_Start, Vector3 p_Position, bool p_FromBack)
    {
        JPoolObject pooled = p_CompActor.Node.Get<JPoolObject>()!;
        // A pooled object can be handed out again under another id. The id kept here lets the
        // later steps touch this spawn only.
        long spawnId = pooled.id;
        JPoolObject? message = CompInGameGUIMessage.Create(
            JTableManager.Get_String(Str_UI_Etc_GetNewDragonStorage), p_CompActor.Node, new(0, 0, -1), InGameGUILayerType.InGameGUI,
            CompInGameGUIMessage.ColorType.Normal, -1);
        long messageId = message?.id ?? -1;

        if (p_FromBack) yield return Wait.For(CR_Move(pooled, spawnId, p_Start, p_Position, 3, CurveType.EaseOutSine));
        // Starts from where the dragon really is, since the first leg may stop just short of its
        // target. If the object is gone its node is not read, and CR_Move ends at once.
        yield return Wait.For(
            CR_Move(pooled, spawnId, pooled.Exists() ? pooled.Node.Position : p_Position, Get_StorageCorner(), 2, CurveType.EaseInCubic));
        JPool.Despawn(messageId);
        JPool.Despawn(spawnId);
    }

    /// <summary>
    /// Follows game time, so a pause holds the dragon where it is. Ends early when the object is
    /// gone or serves another spawn.
    /// </summary>
    private static IEnumerator<Wait> CR_Move(
        JPoolObject p_Pooled, long p_SpawnId, Vector3 p_From, Vector3 p_To, float p_Seconds, CurveType p_CurveType)
    {
        Stage stage = Stage.Current;
        double start = stage.Time.Game;
        while (stage.Time.Game < start + p_Seconds && p_Pooled.Exists() && p_Pooled.id == p_SpawnId)
        {
            p_Pooled.Node.Position = Vector3.Lerp(p_From, p_To, JCurve.Get_EvaluatedValue(p_CurveType, start, start + p_Seconds, stage.Time.Game));
            yield return Wait.NextFrame;
        }
    }

    private static Vector3 Get_StorageCorner()
    {
        if (JCamera.CachedMainCamera is not { } camera) return default;
        // Cuts the camera's view with the ground at height 0 and goes 1.5 beyond the first corner
        // on both axes.
        return CameraUtil.Get_CameraFrustum_ByPlane(camera, new Plane(Vector3.UnitY, 0), 1, 1)[0] + new Vector3(-1.5f, 0, -1.5f);
    }
}
