/*
 * Leads a fighter through Appearing, Alive, Disappearing and Disappeared. The state itself is kept
 * in the record, partyMember. Assigning AliveStatus runs the matching Enter method at once, and
 * EachFrame then does the work of the present state and moves on when its time is over. Init
 * begins the way, and OnDisappearing_CompBeHittable begins the fall once no living part that
 * counts is left. All times are game time of the stage, read through Now.
 */
namespace ROzuredura;

/// <summary>The way of a fighter from its first step on the field to its last.</summary>
public sealed partial class CompActor
{
    /// <summary>
    /// Must be set before AliveStatus becomes Disappearing, because Enter_Disappearing reads it at
    /// once. Each new life begins with Hit, so only the other reasons need to be set.
    /// </summary>
    public DisappearedReasonType disappearedReasonType;
    public AttackInfo? killedMeAttackInfo;
    public int aliveStatusChangedFrameCount;

    /// <summary>Seconds from the first step on the field until it fights, perhaps gliding in meanwhile.</summary>
    public float aliveDelay;
    public bool useAppearingPositionTween;
    public Vector3 appearingStartedPosition, appearingTargetPosition;

    public float disappearingByHitDuration = 0.5f, disappearingByCombinedDuration = 0.5f;
    public Vector3 disappearingByCombinedTargetPosition;

    private double _appearingStartedTime, _aliveStartedTime, _disappearingStartedTime;
    private Vector3 _disappearingStartedPosition;

    public AliveStatus AliveStatus
    {
        get => partyMember?.aliveStatus ?? AliveStatus.None;
        set
        {
            PartyMember member = partyMember!;
            // A repeated state is only reported: its Enter method runs once more all the same.
            if (member.aliveStatus == value) RulesLog.Warning($"PartyMemberUid:{member.uid}이 이미 {value}상태였는데, 다시 {value}를 적용했습니다.");
            // Stored before the Enter method runs, so that handlers called from there, such as
            // those of OnAlive, already see the new state.
            member.aliveStatus = value;
            aliveStatusChangedFrameCount = Node.Stage.Time.Frame;
            switch (value)
            {
                case AliveStatus.Appearing: Enter_Appearing(member); break;
                case AliveStatus.Alive: Enter_Alive(member); break;
                case AliveStatus.Disappearing: Enter_Disappearing(member); break;
                case AliveStatus.Disappeared: Enter_Disappeared(member); break;
            }
        }
    }

    /// <summary>How much of the time to fall is over.</summary>
    public float DisappearingPart =>
        disappearingByHitDuration <= 0 ? 1 : Math.Clamp((float)(Now - _disappearingStartedTime) / disappearingByHitDuration, 0, 1);

    private double Now => Node.Stage.Time.Game;

    protected override void EachFrame()
    {
        if (partyMember is not { } member) return;
        switch (member.aliveStatus)
        {
            case AliveStatus.Appearing: Step_Appearing(); break;
            case AliveStatus.Alive:
                member.position = Node.Position;
                member.Refresh_DPS();
                member.aliveDuration = (float)(Now - _aliveStartedTime);
                break;
            case AliveStatus.Disappearing:
                member.Refresh_DPS();
                Step_Disappearing();
                break;
            case AliveStatus.Disappeared:
                member.position = Node.Position;
                member.Refresh_DPS();
                break;
        }
    }

    private void Enter_Appearing(PartyMember p_Member)
    {
        // Only the flag is reset; were it left on from an earlier life, Play_Weapon would take the
        // weapons for running and do nothing.
        _isPlayingWeapon = false;
        ForceNoDamage = false;
        IsDefaultLayer = true;
        _appearingStartedTime = Now;
        disappearedReasonType = DisappearedReasonType.Hit;
        killedMeAttackInfo = null;
        p_Member.isSpawned = true;
        p_Member.Refresh_CurrentStat();
        // Ends any protection left from the object's earlier life; Enter_Alive may grant a new
        // one.
        _noDamageEndTime = 0;
        foreach (CompBeHittable part in compBeHittable_List) part.Enter(p_Member);
        compWeaponSlot?.Take(this, p_Member, 1);
        Spawn_Servants(p_Member);
        compDraggable?.Enabled = false;
        // Comes after the parts have received the record, since it adds up their AssignedHp and
        // makes the sum both hp and maxHp.
        Refresh_PartyMemberGameInfo(true);
    }

    private void Step_Appearing()
    {
        // Begun at 10 with a delay of 1.5, the fighter glides until 11.5 and then lives. With no
        // delay it arrives at the first step.
        double end = _appearingStartedTime + aliveDelay;
        bool hasArrived = Now >= end;
        if (useAppearingPositionTween)
            Node.Position = hasArrived
                ? appearingTargetPosition
                : Glide(CurveType.EaseOutSine, _appearingStartedTime, end, appearingStartedPosition, appearingTargetPosition);
        if (hasArrived) AliveStatus = AliveStatus.Alive;
    }

    private void Enter_Alive(PartyMember p_Member)
    {
        _aliveStartedTime = Now;
        p_Member.position = Node.Position;
        // The object is pooled, so the way in and the delay are cleared here, lest the next life
        // inherit them.
        appearingStartedPosition = appearingTargetPosition = Vector3.Zero;
        aliveDelay = 0;
        foreach (CompBeHittable part in compBeHittable_List) part.AliveStatus = AliveStatus.Alive;
        compDraggable?.Enabled = p_Member.isUser;
        if (useAliveNoDamage) Set_NoDamage(aliveNoDamageDuration);
        // The handlers are taken off before they are called: each hears of one arrival only, and
        // one added during the call is kept for the next.
        Action<long>? onAlive = OnAlive;
        OnAlive = null;
        onAlive?.Invoke(compActorUid);
    }

    private void Enter_Disappearing(PartyMember p_Member)
    {
        _disappearingStartedTime = Now;
        _disappearingStartedPosition = Node.Position;
        // Only a Common fighter can still be dragged while it falls, if it could be before.
        if (p_Member.subTableItem.characterType != CharacterType.Common) compDraggable?.Enabled = false;
        Stop_Weapon();
        // The effect reads killedMeAttackInfo, which OnDisappearing_CompBeHittable fills before it
        // changes the state.
        if (disappearedReasonType == DisappearedReasonType.Hit) Show_DeathEffect();
    }

    private void Step_Disappearing()
    {
        double now = Now;
        // Only Combined and Hit end by time. A fighter that leaves as Evolved or Extracted stays
        // in this state until AliveStatus is assigned by a caller.
        if (disappearedReasonType == DisappearedReasonType.Combined)
        {
            double end = _disappearingStartedTime + disappearingByCombinedDuration;
            Node.Position = now < end
                ? Glide(CurveType.EaseInExpo, _disappearingStartedTime, end, _disappearingStartedPosition, disappearingByCombinedTargetPosition)
                : disappearingByCombinedTargetPosition;
            if (now >= end) AliveStatus = AliveStatus.Disappeared;
        }
        else if (disappearedReasonType == DisappearedReasonType.Hit && now >= _disappearingStartedTime + disappearingByHitDuration)
        {
            AliveStatus = AliveStatus.Disappeared;
        }
    }

    /// <summary>A dragon that fell to a hit stays where it is, unseen, until its stage is over; all others go back to their pool.</summary>
    private void Enter_Disappeared(PartyMember p_Member)
    {
        foreach (CompBeHittable part in compBeHittable_List)
        {
            part.AliveStatus = AliveStatus.Disappeared;
            part.jTargetTransform?.Lost();
        }
        // The handlers of OnDeath may give this object back to the pool. If its id has changed
        // afterwards, it belongs to another spawn, and going on would strip or despawn the wrong
        // fighter.
        long spawnId = _jPoolObject.id;
        bool isFallen = disappearedReasonType == DisappearedReasonType.Hit;
        if (isFallen) OnDeath?.Invoke(compActorUid);
        if (_jPoolObject.id != spawnId) return;
        (OnDeath, OnBeHit) = (null, null);
        // A Monster killed by a hit is despawned, and so is a Common fighter that was combined; a
        // Common fighter killed by a hit goes on below as a ghost.
        if (!isFallen || p_Member.subTableItem.characterType is CharacterType.Monster or CharacterType.Boss)
        {
            JPool.Despawn(spawnId);
            return;
        }
        Show_MainModel(false);
        Show_ServantModel(false);
        animator?.Speed = 0.3f;
        // The player may move the ghost; EachFrame keeps writing its position into the record.
        if (p_Member.isUser) compDraggable?.Enabled = true;
    }

    private Vector3 Glide(CurveType p_CurveType, double p_Start, double p_End, Vector3 p_From, Vector3 p_To) =>
        Vector3.Lerp(p_From, p_To, JCurve.Get_EvaluatedValue(p_CurveType, p_Start, p_End, Now));
}
