/*
 * Makes a round on the field. CR_NextRound clears away the last one, brings in the current team of
 * each side through SpawnParty, shows the banner, and then releases first the weapons and after
 * them the AI. Places come from Get_Slots, which reads them off a formation prefab. Which team
 * comes is decided by teamPresetIndex in AllyInfo, so that must be raised before a round is made;
 * stateType tells the rest of the class how far the round has come.
 */
namespace ROzuredura;

/// <summary>How the teams of a round come onto the field.</summary>
public abstract partial class CompBattleController_Rounds
{
    private const float EntranceWay = 10;

    private IEnumerator<Wait> CR_NextRound()
    {
        // A sequence that gets its turn after the end has begun must not overwrite Ending or spawn
        // anybody.
        if (stateType == StateType.Ending) yield break;
        stateType = StateType.ReadyRound;
        Clear_Field();
        // Round 1 means that both indexes are still 0, so the opening banner comes once in a
        // fight.
        if (RoundNum == 1)
        {
            yield return Wait.Until(static () => !JPop.IsPopLoadingShow);
            startInfoGo.SetActive(true);
            yield return Wait.GameSeconds(firstStartDelay);
            startInfoGo.SetActive(false);
        }
        foreach (AllyFlagsType side in (ReadOnlySpan<AllyFlagsType>)[AllyFlagsType.Good, AllyFlagsType.Evil])
        {
            Get_AllyInfo(side)!.Refresh_Point();
            SpawnParty(side, Get_AllyInfo(side)!.teamPresetIndex, side == AllyFlagsType.Good ? -EntranceWay : EntranceWay);
        }
        SetHpBar();
        roundInfoGo.Show(RoundNum, Get_Team(AllyFlagsType.Good), Get_Team(AllyFlagsType.Evil));
        yield return Wait.GameSeconds(roundStartDelay);
        roundInfoGo.Node.SetActive(false);
        // With the default delays this comes 2 seconds after the teams, and the AI another half
        // second later. InBattle is set last, so whoever asks for it does not take a half-made
        // round for a running one.
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values) actor.Play_Weapon();
        yield return Wait.GameSeconds(aiDelay);
        Set_ActiveAllCompAI(true);
        stateType = StateType.InBattle;
    }

    /// <summary>The fallen leave, and whoever lives holds his fire.</summary>
    private static void Clear_Field()
    {
        // Walks a copy, because despawning may take actors out of the dictionary during the loop.
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values.ToArray())
        {
            if (actor.AliveStatus != AliveStatus.Alive) JPool.Despawn(actor.Node.Get<JPoolObject>()!.id);
            else actor.Stop_Weapon();
        }
        CompShot.DespawnAll_ShotTag();
        Set_ActiveAllCompAI(false);
    }

    /// <summary>
    /// Valid while teamPresetIndex is below the number of teams; once a side has lost its last
    /// team, the index points past the list.
    /// </summary>
    private Party Get_Team(AllyFlagsType p_Side) => Get_Ally(p_Side)!.party_List[Get_AllyInfo(p_Side)!.teamPresetIndex];

    private void SetHpBar()
    {
        _compBattleUIPartyHpBar?.goodParty = Get_Team(AllyFlagsType.Good);
        _compBattleUIPartyHpBar?.evilParty = Get_Team(AllyFlagsType.Evil);
    }

    /// <summary>New fighters glide in from behind their place; survivors line up again.</summary>
    private void SpawnParty(AllyFlagsType p_Side, int p_TeamIndex, float p_ZOffset)
    {
        AllyInfo info = Get_AllyInfo(p_Side)!;
        List<PartyMember> members = Get_Ally(p_Side)!.party_List[p_TeamIndex].partyMember_List;
        (Vector3 Place, Quaternion Turn)[] slots = Get_Slots(info, info.formationId_List[p_TeamIndex], members.Count);
        // Members beyond the number of slots are not placed, and without slots nobody is.
        for (int i = 0; i < members.Count && i < slots.Length; i++)
        {
            (Vector3 place, Quaternion turn) = slots[i];
            if (!members[i].isSpawned)
            {
                // For a place at z = -4 on the good side, the fighter starts at -14 and glides to
                // -4; on the evil side a place at 4 is reached from 14.
                Vector3 start = place + new Vector3(0, 0, p_ZOffset);
                if (Spawn(members[i], start, turn) is not { } actor) continue;
                (actor.useAppearingPositionTween, actor.aliveDelay) = (true, spawnDuration);
                (actor.appearingStartedPosition, actor.appearingTargetPosition) = (start, place);
            }
            else if (members[i].aliveStatus == AliveStatus.Alive)
            {
                // Survivors move from where they stand now. A member who was spawned and has died
                // matches neither branch, so he does not come back in a later round.
                StartSequence(CR_Move(members[i].CompActor!.Node, members[i].CompActor!.Node.Position, place, spawnDuration));
            }
        }
    }

    /// <summary>A team that never chose, or chose what this version does not know, stands in the first formation of its size.</summary>
    private static (Vector3, Quaternion)[] Get_Slots(AllyInfo p_Info, string p_FormationId, int p_Count)
    {
        SubTable_Formation formations = PlayerData.table.Get_SubTable<SubTable_Formation>();
        if ((formations.TryGet_Item(p_FormationId) ?? formations.Get_FirstItem(p_Count)) is not { } row
            || JResources.Load($"Formation/{row.resourceId}_Prefab") is not { } template) return [];
        // The formation is created just to be measured: it is put at the side's position and
        // rotation before its children are read, and destroyed afterwards.
        Node formation = template.Create();
        (formation.Position, formation.Rotation) = (p_Info.formationPos, p_Info.formationRot);
        (Vector3, Quaternion)[] slots = [.. formation.Children.Select(static slot => (slot.Position, slot.Rotation))];
        formation.Destroy();
        return slots;
    }

    private IEnumerator<Wait> CR_Move(Node p_Node, Vector3 p_Start, Vector3 p_End, float p_Duration)
    {
        for (double start = Now; p_Node.Exists();)
        {
            // Capped at 1, so the last step lands exactly on the target even when a frame
            // overshoots: 1.02 seconds of 1 still give 1. The loop also ends when the node is
            // gone.
            float part = Math.Min(1, (float)(Now - start) / p_Duration);
            p_Node.Position = Vector3.Lerp(p_Start, p_End, part);
            if (part >= 1) yield break;
            yield return Wait.NextFrame;
        }
    }
}
