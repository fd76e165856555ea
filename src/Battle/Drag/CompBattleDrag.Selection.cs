/*
 * Keeps what belongs to the dragon in hand: its selection fields, the markers over its twins and
 * the detail panel of a hold. Select_CompDraggable fills the fields and Clear_Selected empties
 * them, after copying uid and kind to the _prev fields for the next selection or the next stage.
 * Markers and panel come from JPool and are remembered by id, since the id is what gives them
 * back.
 */
namespace ROzuredura;

public sealed partial class CompBattleDrag
{
    /// <summary>Shown over every dragon that the dragged one can be combined with.</summary>
    private readonly List<(long actorUid, long id)> _jpoCombinedTarget_List = [];
    /// <summary>
    /// Is -1 while no panel is out.
    /// </summary>
    private long _jpoDragonDetailId = -1;

    /// <summary>The nearest of that kind, or of any kind without an id, that stands and was not taken yet.</summary>
    public static long Find_CommonCompActor_InDistance(string p_CharacterId, Vector3 p_FromPosition, float p_InDistance, long p_ExcludeCompActorUid)
    {
        long found = -1;
        // Starts at the search distance and is compared strictly: with 1.5, a dragon at 1.4 is
        // found and one at exactly 1.5 is not. A distance of 0 finds nobody, and the result is
        // then -1.
        float least = p_InDistance;
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
        {
            if (actor.compActorUid == p_ExcludeCompActorUid || actor.AliveStatus == AliveStatus.Appearing) continue;
            if (actor.disappearedReasonType == CompActor.DisappearedReasonType.Combined) continue;
            if (p_CharacterId.Length > 0 && actor.PartyMember?.characterId != p_CharacterId) continue;
            float distance = Vector3.Distance(actor.Node.Position, p_FromPosition);
            if (distance < least) (found, least) = (actor.compActorUid, distance);
        }
        return found;
    }

    public void Select_CompDraggable(CompDraggable p_CompDraggable, Vector3 p_RayHitPosition)
    {
        p_CompDraggable.isDragging = true;
        CompActor? actor = p_CompDraggable.Node.Get<CompActor>();
        // Clear_Selected does not put a released dragon back on the default layer. That happens
        // here, once a different one is taken up, or in Return_ToDefaultLayer.
        if (_prevSelectedCompActorUid != -1 && _prevSelectedCompActorUid != actor?.compActorUid)
            CompActor.Get_CompActor(_prevSelectedCompActorUid)?.IsDefaultLayer = true;
        if (actor?.PartyMember is not { } member) return;
        actor.IsDefaultLayer = false;
        actor.isSelected = true;
        _selectedCompActorUid = actor.compActorUid;
        _selectedCharacterId = member.characterId;
        _selectedCompDraggable_AccumTime = 0;
        _selectedCompActor_InvokeHoldEvent_Done = false;
        // The gap between dragon and touch, which Move adds again so that the dragon does not jump
        // to the finger. A dragon at x 2 touched at x 1.5 keeps 0.5.
        _selectedPosOffset = p_CompDraggable.Node.Position - p_RayHitPosition;
        if (actor.AliveStatus == AliveStatus.Alive) _compBattleGameCamera.Show_InGameOverCover(FocusModeActiveDelay);
        // Show_Markers only adds to the list, so the markers of an earlier selection have to go
        // first.
        Hide_Markers();
        if (member.subTableItem.characterType == CharacterType.Common) Show_Markers(member.characterId);
        RulesLog.Info($"{nameof(CompBattleDrag)} {_selectedCharacterId}");
    }

    public void Clear_Selected()
    {
        JPool.Despawn(_jpoDragonDetailId);
        _jpoDragonDetailId = -1;
        // A second call in a row copies the emptied fields, so the former uid and kind last only
        // until the next call.
        _prevSelectedCompActorUid = _selectedCompActorUid;
        if (CompActor.Get_CompActor(_selectedCompActorUid) is { } actor)
        {
            actor.compDraggable?.isDragging = false;
            actor.isSelected = false;
            // Has to run before the uid and the hold flag are reset: it checks the flag and hands
            // the uid to its listeners.
            UnHold();
        }
        _selectedCompActorUid = -1;
        _prevSelectedCharacterId = _selectedCharacterId;
        _selectedCharacterId = "";
        _selectedPosOffset = Vector3.Zero;
        _selectedCompActor_InvokeHoldEvent_Done = false;
        _selectedCompDraggable_AccumTime = 0;
        Hide_Markers();
        _compBattleGameCamera.Hide_InGameOverCover(FocusModeActiveDelay);
    }

    private void Show_Markers(string p_CharacterId)
    {
        foreach (long uid in CompActor.Find_CompActor(p_CharacterId, _selectedCompActorUid))
        {
            // If the pool gives nothing, the remaining twins go without a marker. Those already
            // listed are still returned by Hide_Markers.
            if (JPool.Spawn(ResourceManager.GetPoolName_GUIInGameCombinedTarget(), Vector3.Zero, Quaternion.Identity, Vector3.One) is not { } marker)
                return;
            marker.Node.Get<JUI_WorldToCanvasCoord>()?.Init(CompActor.Get_CompActor(uid)!.Node, Vector3.Zero, InGameGUILayerType.InGameGUI2);
            _jpoCombinedTarget_List.Add((uid, marker.id));
        }
    }

    /// <summary>Helping hands may take a twin away.</summary>
    void IBattleControllerEvent_OnCompActorDespawn.Run(CompActor p_CompActor)
    {
        // The list holds at most the twins of the dragon in hand, so for other dragons the index
        // is -1 and nothing happens.
        int index = _jpoCombinedTarget_List.FindIndex(marker => marker.actorUid == p_CompActor.compActorUid);
        if (index < 0) return;
        JPool.Despawn(_jpoCombinedTarget_List[index].id);
        _jpoCombinedTarget_List.RemoveAt(index);
    }

    private void Hide_Markers()
    {
        foreach ((_, long id) in _jpoCombinedTarget_List) JPool.Despawn(id);
        _jpoCombinedTarget_List.Clear();
    }

    private void Show_Detail(CompActor p_CompActor)
    {
        // UnHold leaves the panel open and only Clear_Selected removes it. A second hold of the
        // same dragon therefore finds it still there and spawns no other.
        if (_jpoDragonDetailId != -1) return;
        if (JPool.Spawn(ResourceManager.GetPoolName_GUIInGameDragonDetail(), Vector3.Zero, Quaternion.Identity, Vector3.One) is not { } detail)
            return;
        detail.Node.Get<JUI_WorldToCanvasCoord>()?.Init(p_CompActor.Node, Vector3.Zero, InGameGUILayerType.InGameGUI2);
        detail.Node.Get<CompInGameGUIDragonDetail>()?.Init(p_CompActor);
        _jpoDragonDetailId = detail.id;
    }
}
