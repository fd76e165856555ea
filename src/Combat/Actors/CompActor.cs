/*
 * Holds the nodes, components and events of a fighter and carries its object through the pool.
 * WhenAuthored collects what belongs to it, and OnSpawnedBeforeEnable enters it in the registry
 * and resets its look. Init then binds a PartyMember and starts the appearing, which arms the
 * fighter and brings its servants. OnDespawned takes this back, so that the object can serve
 * another fighter.
 */
namespace ROzuredura;

/// <summary>A fighter on the field. It binds the fighter's record to what is seen, shot and hit, and leads it through its life.</summary>
public sealed partial class CompActor : Component, IJPoolCreator, IAlive, IJPoolObjectEvent
{
    public long compActorUid = -1;

    public Node? mainModel, subModel, shadow;
    public Node? effect_Reward, effect_Comeback, effect_Rush;

    /// <summary>The body's movements, and how a boss changes its way of fighting.</summary>
    public Animator? animator, patternAnimator;
    public PartyMember? partyMember;
    public JTargetTransform? jTargetTransform;
    public JTargetTransformFollower? jTargetTransformFollower;
    public TemplateRef<JPoolObject>? combineEffectJPoolObject, deathEffectJPoolObject;
    public CompWeaponSlot? compWeaponSlot;
    public List<CompBeHittable> compBeHittable_List = [];
    public CompDraggable? compDraggable;
    public Node?[] servantTransform_Array = new Node?[2];

    /// <summary>As long as the fighter's servant slots; none stands for an empty one.</summary>
    public ServantInfo?[] servantInfo_Array = [];

    /// <summary>It stood here in the stage before: nobody sees it come.</summary>
    public bool isStaying;

    private JPoolObject _jPoolObject = null!;

    public enum DisappearedReasonType { Hit, Combined, Evolved, Extracted }

    public sealed record ServantInfo(Servant servant, CompWeaponSlot compWeaponSlot, long poolObjectId);

    /// <summary>
    /// Subscriptions last for one life at most: a despawn clears all four events, OnAlive is
    /// emptied when it fires, and OnDeath and OnBeHit end with Disappeared. Subscribe again after
    /// each spawn.
    /// </summary>
    public event Action<long>? OnDeath;
    public event Action<long>? OnAlive;
    public event Action<long>? OnBeHit;
    public event Action<CompActor>? OnDespawn;

    public PartyMember? PartyMember => partyMember;

    protected override void WhenAuthored()
    {
        _jPoolObject = Node.Get<JPoolObject>()!;
        // What is already assigned is kept; the search only fills the gaps.
        compWeaponSlot ??= Node.Get<CompWeaponSlot>();
        jTargetTransform ??= Node.Get<JTargetTransform>();
        jTargetTransformFollower ??= Node.Get<JTargetTransformFollower>();
        compDraggable ??= Node.Get<CompDraggable>();
        effect_Reward ??= Node.Find("Reward");
        effect_Comeback ??= Node.Find("Comeback");
        effect_Rush ??= Node.Find("Rush");
        for (int i = 0; i < servantTransform_Array.Length; i++) servantTransform_Array[i] ??= Node.Find($"ServantPosition{i}");
        // Parts are gathered only if none were listed, and inactive ones are included, since they
        // too may count for the hit points.
        if (compBeHittable_List.Count == 0) Node.GetAllInChildren(compBeHittable_List, inactive: true);
        compWeaponSlot?.Leave_StartTo(nameof(CompActor));
        jTargetTransformFollower?.Leave_StartTo(nameof(CompActor));
    }

    /// <summary>
    /// Covers an object destroyed while still on the field, which would otherwise stay in the
    /// registry.
    /// </summary>
    protected override void WhenDestroyed() => Remove_EnabledCompActor_Dic(this);

    /// <summary>The fighter enters the field.</summary>
    public void Init(PartyMember? p_PartyMember)
    {
        // Nothing has been changed yet at this point, so the fighter keeps its former record and
        // state.
        if (p_PartyMember == null)
        {
            RulesLog.Error("partyMember는 null일 수 없습니다.");
            return;
        }
        partyMember = p_PartyMember;
        p_PartyMember.CompActor = this;
        // Must come last: the setter writes into the record, and Enter_Appearing gives this
        // fighter and its record to the parts, weapons and servants.
        AliveStatus = AliveStatus.Appearing;
    }

    public void Create_Pool()
    {
        if (combineEffectJPoolObject != null) JPool.Create_Pool(combineEffectJPoolObject.Prototype, 1);
        if (deathEffectJPoolObject != null) JPool.Create_Pool(deathEffectJPoolObject.Prototype, 1);
    }

    public void OnSpawnedBeforeEnable()
    {
        // The uid is given here, before Init, so it is already valid when the first state is
        // entered.
        Add_EnabledCompActor_Dic(this);
        isSelected = isStaying = false;
        Show_MainModel(true);
        ShowEffect_Reward(false);
        ShowEffect_Comeback(false);
        ShowEffect_Rush(false);
        animator?.Speed = 1;
    }

    public void OnDespawned()
    {
        // Called first, while the uid still names this fighter in the registry; afterwards it is
        // -1.
        OnDespawn?.Invoke(this);
        Remove_EnabledCompActor_Dic(this);
        // Written straight into the record, because the setter of AliveStatus needs a record and
        // None has no Enter method.
        partyMember?.aliveStatus = AliveStatus.None;
        aliveDelay = 0;
        useAppearingPositionTween = useAliveNoDamage = false;
        (OnDeath, OnAlive, OnBeHit, OnDespawn) = (null, null, null, null);
        compWeaponSlot?.Let_Go();
        // Layer and alpha are restored while servantInfo_Array is still filled, because both reach
        // the servants through it. Done later, the servants would go back to their pool faded or
        // on the wrong layer.
        IsDefaultLayer = true;
        Show_ServantModel(true);
        foreach (ServantInfo? info in servantInfo_Array)
        {
            if (info == null) continue;
            info.compWeaponSlot.Let_Go();
            // The servants are pooled objects of their own and do not return with the fighter; the
            // id kept by Spawn_Servants names the spawn to give back.
            JPool.Despawn(info.poolObjectId);
        }
        servantInfo_Array = [];
    }
}
