/*
 * Turns the first finger's input into picking, dragging, holding and dropping dragons. EachFrame
 * sends the finger to Touch_Field while _selectedCompActorUid is -1 and to Touch_Dragon otherwise;
 * Begin makes the selection and Clear_Selected ends it. Move passes the wanted position to the
 * camera, and Drop looks for a partner and only raises OnCompActorOverlapedByDrag, so the
 * combining is up to the listeners. Battle events clear or renew the selection when windows or
 * stages change. The OnAwake handler has to come first, because it fetches the controller and the
 * camera the rest works with.
 */
namespace ROzuredura;

/// <summary>One finger moves the own dragons: pick, drag, hold for a closer look, let go on an equal one to combine.</summary>
public sealed partial class CompBattleDrag : Component,
    IBattleControllerEvent_OnAwake, IBattleControllerEvent_OnBeforeStageDespawnAll, IBattleControllerEvent_OnStagePlayBeforeFadeIn,
    IBattleControllerEvent_OnWindowShowStateChanged, IBattleControllerEvent_OnCompActorDeath, IBattleControllerEvent_OnCompActorDespawn,
    IBattleControllerEvent_OnStageToRush, IBattleControllerEvent_OnStageToComeback
{
    private const float FocusModeActiveDelay = 1, HoldSeconds = 0.8f;

    /// <summary>In canvas units. A shorter way may be the trembling of a hand.</summary>
    private const float LeastDrag = 70;

    /// <summary>Darkens the field while a living dragon is held still.</summary>
    public bool isDarkOnHold;
    public float topMargin = 0.5f, bottomMargin = 0.5f, xMargin = 0.5f;

    private CompBattleController _compBattleController = null!;
    private CompBattleGameCamera_SkyAndGround _compBattleGameCamera = null!;
    private long _selectedCompActorUid = -1, _prevSelectedCompActorUid = -1;
    private string _selectedCharacterId = "", _prevSelectedCharacterId = "";
    private float _selectedCompDraggable_AccumTime;
    private bool _selectedCompActor_InvokeHoldEvent_Done;
    private Vector3 _selectedPosOffset;
    /// <summary>
    /// Negative until BottomMargin has worked it out.
    /// </summary>
    private float _calcBottomMargin = -1;

    /// <summary>
    /// The dragged dragon's uid comes first, then its partner's.
    /// </summary>
    public event Action<long, long>? OnCompActorOverlapedByDrag;
    public event Action<long>? OnCompActorHold, OnCompActorUnHold;

    public int OrderOfIBattleController => 100;
    public long SelectedCompActorUid => _selectedCompActorUid;

    public float BottomMargin
    {
        get
        {
            if (JKernel.IsOriginalScreenSameWithSafeArea) return bottomMargin;
            // Worked out once and then kept, so later changes of bottomMargin or the safe area do
            // not reach it. A margin of 0.5, a safe area that begins at 60 and a screen height of
            // 2400 give 0.5 + 60 / 2400 * 35 = 1.375.
            if (_calcBottomMargin < 0) _calcBottomMargin = bottomMargin + JKernel.ScreenSafeArea.y / JKernel.OriginalScreenHeight * 35;
            return _calcBottomMargin;
        }
    }

    void IBattleControllerEvent_OnAwake.Run()
    {
        _compBattleController = Node.Get<CompBattleController>()!;
        _compBattleGameCamera = Node.Get<CompBattleGameCamera_SkyAndGround>()!;
        string label = _compBattleController.GetType().Name;
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameCombinedTarget(), 1, p_Label: label);
        JPool.Create_Pool(ResourceManager.GetPrefabPath_GUIInGameDragonDetail(), 1, p_Label: label);
    }

    void IBattleControllerEvent_OnBeforeStageDespawnAll.Run() => Clear_Selected();

    void IBattleControllerEvent_OnWindowShowStateChanged.Run(bool p_IsWindowShow) => Clear_Selected();

    void IBattleControllerEvent_OnCompActorDeath.Run(long p_CompActorUid)
    {
        // Only the cover goes; the selection stays. Touch_Dragon does not bring the cover back,
        // since it asks for a living dragon.
        if (p_CompActorUid == _selectedCompActorUid) _compBattleGameCamera.Hide_InGameOverCover(FocusModeActiveDelay);
    }

    void IBattleControllerEvent_OnStageToRush.Run() => Return_ToDefaultLayer();

    void IBattleControllerEvent_OnStageToComeback.Run() => Return_ToDefaultLayer();

    /// <summary>A finger that stays down through a stage change keeps a dragon of the same kind.</summary>
    void IBattleControllerEvent_OnStagePlayBeforeFadeIn.Run()
    {
        _compBattleGameCamera.Hide_InGameOverCover(0);
        if (JTouchInput.Instance.Get_FirstFingerInput() is not { touchPhase: TouchPhase.Moved or TouchPhase.Stationary } finger) return;
        // Clear_Selected saved the kind when it ran before the old stage was despawned, so the
        // search goes by kind and not by uid.
        if (CompActor.Find_ClosestCompActor(_prevSelectedCharacterId, finger.currentRayhitPosition, -1) is not { } uid
            || CompActor.Get_CompActor(uid)?.compDraggable is not { } draggable)
            return;
        draggable.Enabled = true;
        Select_CompDraggable(draggable, finger.currentRayhitPosition);
        // Replaces the gap that Select_CompDraggable has just stored, so it must come after it.
        // The dragon found may stand far from the finger, and with zero it is led to the finger
        // itself.
        _selectedPosOffset = Vector3.Zero;
    }

    protected override void EachFrame()
    {
        if (_blocked_ByAbusingMacro)
        {
            // Brings the waiting cover back if something else has closed it. The return below
            // keeps all drag input out as long as the block lasts.
            if (!JPop.IsPopWaitingShow) JPop.PopWaiting();
            return;
        }
        if (CompBattleController.Instance is not { IsStageWorking: true }) return;
        Check_Macro();
        if (JTouchInput.Instance.Get_FirstFingerInput() is not { } finger)
        {
            // A finger can be gone without an Ended phase having been seen here. The dragon is
            // then let go without Drop, so nothing is combined.
            if (_selectedCompActorUid != -1) Clear_Selected();
        }
        else if (_selectedCompActorUid == -1)
        {
            Touch_Field(finger);
        }
        else
        {
            Touch_Dragon(finger, CompActor.Get_CompActor(_selectedCompActorUid));
        }
    }

    private void Touch_Field(FingerInput p_Finger)
    {
        // An empty drag has to pass through Began, Moved and Ended in this order. Begin sets the
        // first step, and only for a touch that picked nothing and is not on the interface.
        switch (p_Finger.touchPhase)
        {
            case TouchPhase.Began:
                Begin(p_Finger.currentRayhitPosition);
                break;
            case TouchPhase.Moved when _emptyDragPhase == TouchPhase.Began:
                _emptyDragPhase = TouchPhase.Moved;
                break;
            // Measured straight from the start to the end of the touch: a wide circle that ends 20
            // units from its start does not count.
            case TouchPhase.Ended when _emptyDragPhase == TouchPhase.Moved
                && Vector2.Distance(p_Finger.beganMatrixPoint, p_Finger.currentMatrixPoint) > LeastDrag:
                _emptyDragPhaseCount++;
                break;
        }
    }

    /// <summary>A touch on the interface is not meant for whoever stands behind it. Egg and chest stand on the field themselves.</summary>
    private bool IsOnInterface => JTouchInput.Instance.IsPointerOverGui
        && (Node.Stage.Input.Events.Hovered?.GetInParents<Button>() is not { } button
            || (button != Node.Get<CompBattleEggSpawn>()?.eggSpawnButton && button != Node.Get<CompBattleTreasureBox>()?.treasureBoxOpenButton));

    private void Begin(Vector3 p_Position)
    {
        if (IsOnInterface)
        {
            // With Canceled, the later Moved and Ended of this touch fail their conditions in
            // Touch_Field, so a swipe over a window is not counted as an empty drag.
            _emptyDragPhase = TouchPhase.Canceled;
            return;
        }
        if (Pick(p_Position, out bool isRefused) is { } draggable)
        {
            Select_CompDraggable(draggable, p_Position);
            _emptyDragPhase = TouchPhase.Canceled;
            Restart_RefusalWindow(0);
            return;
        }
        _emptyDragPhase = TouchPhase.Began;
        if (isRefused) Count_Refusal();
    }

    /// <summary>
    /// The actor is null if the selected uid no longer leads to one. Moving and dropping are then
    /// passed over, while Ended still clears the selection.
    /// </summary>
    private void Touch_Dragon(FingerInput p_Finger, CompActor? p_CompActor)
    {
        switch (p_Finger.touchPhase)
        {
            case TouchPhase.Stationary:
                // Only rest adds up, and Moved sets it back to 0: half a second of rest, a small
                // move and another half second make no hold.
                _selectedCompDraggable_AccumTime += Node.Stage.Time.Delta;
                Move(p_CompActor, p_Finger);
                if (isDarkOnHold && p_CompActor?.AliveStatus == AliveStatus.Alive) _compBattleGameCamera.Show_InGameOverCover(FocusModeActiveDelay);
                // The flag lets a hold fire once for each rest; UnHold takes it back on the next
                // move.
                if (!_selectedCompActor_InvokeHoldEvent_Done && _selectedCompDraggable_AccumTime > HoldSeconds) Hold(p_CompActor);
                break;
            case TouchPhase.Moved:
                _selectedCompDraggable_AccumTime = 0;
                UnHold();
                _compBattleGameCamera.Hide_InGameOverCover(FocusModeActiveDelay);
                Move(p_CompActor, p_Finger);
                break;
            case TouchPhase.Ended:
                Move(p_CompActor, p_Finger);
                // Stopped before Drop, which measures the distance to a partner from where the
                // dragon stands.
                p_CompActor?.compDraggable?.Stop_MoveToTarget();
                if (p_CompActor?.PartyMember?.subTableItem.characterType == CharacterType.Common) Drop(p_CompActor);
                // Comes after Drop, which needs _selectedCompActorUid both to leave the dragon
                // itself out of the search and to name it in the event.
                Clear_Selected();
                break;
        }
    }

    private void Move(CompActor? p_CompActor, FingerInput p_Finger)
    {
        if (p_CompActor?.PartyMember is not { } member) return;
        _compBattleGameCamera.Set_CompDraggablePositionInScreen(
            p_CompActor.compDraggable, p_Finger.currentRayhitPosition + _selectedPosOffset, topMargin, BottomMargin, xMargin,
            member.subTableItem.characterType == CharacterType.Common);
    }

    private void Hold(CompActor? p_CompActor)
    {
        _selectedCompActor_InvokeHoldEvent_Done = true;
        OnCompActorHold?.Invoke(_selectedCompActorUid);
        // The event goes out with the uid alone, but the panel needs the actor it is to follow.
        if (p_CompActor != null) Show_Detail(p_CompActor);
    }

    private void UnHold()
    {
        // Without a hold before it there is nothing to end, so OnCompActorUnHold is raised only
        // after a Hold.
        if (!_selectedCompActor_InvokeHoldEvent_Done) return;
        _selectedCompActor_InvokeHoldEvent_Done = false;
        OnCompActorUnHold?.Invoke(_selectedCompActorUid);
    }

    private void Drop(CompActor p_CompActor)
    {
        string id = p_CompActor.PartyMember!.characterId;
        long partner = Find(id);
        // DragonCommon09 and DragonCommon10 also accept each other, but only if no equal one is in
        // reach. For a dropped 10 with a 09 at distance 0.3 and another 10 at 0.6, both within the
        // radius, the other 10 is taken.
        if (partner == -1 && id == CharacterId.DragonCommon10) partner = Find(CharacterId.DragonCommon09);
        else if (partner == -1 && id == CharacterId.DragonCommon09) partner = Find(CharacterId.DragonCommon10);
        if (partner != -1) OnCompActorOverlapedByDrag?.Invoke(_selectedCompActorUid, partner);

        // A dragon without a draggable searches with radius 0 and so finds nobody.
        long Find(string p_CharacterId) => Find_CommonCompActor_InDistance(
            p_CharacterId, p_CompActor.Node.Position, p_CompActor.compDraggable?.radius ?? 0, _selectedCompActorUid);
    }

    /// <summary>
    /// Looks through all enabled dragons of the player, because a released one keeps its changed
    /// layer and Clear_Selected remembers only the last uid.
    /// </summary>
    private void Return_ToDefaultLayer()
    {
        foreach (CompActor actor in CompActor.enabledCompActor_Dic.Values)
            if (actor.PartyMember?.myAlly == AllyFlagsType.Good && !actor.IsDefaultLayer) actor.IsDefaultLayer = true;
        Clear_Selected();
    }
}
