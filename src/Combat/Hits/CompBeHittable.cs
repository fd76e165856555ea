/*
 * Leads a part through its life. Enter gives it side and hit points as Appearing; when its status
 * is set to Alive the bar comes up, and EachFrame registers it once all its colliders are in view.
 * Death or disabling takes it out of the registry again. Status changes must go through the
 * AliveStatus property, whose setter does the work that belongs to each state.
 */
namespace ROzuredura;

/// <summary>A part of a fighter that can be hit, with hit points of its own.</summary>
public sealed partial class CompBeHittable : Component, IAlive, IJPoolCreator
{
    /// <summary>
    /// Stays -1 as long as the part isn't registered.
    /// </summary>
    public long compBeHittableUid = -1;

    public bool homingTarget = true;

    /// <summary>It stays at 0 hit points for ever.</summary>
    public bool noDeath;

    /// <summary>The fighter dies when all parts that count are dead.</summary>
    public bool isActorHp = true;
    public float hpRatio = 1;
    public float hpBarYOffset = 1;
    public JTargetTransform? jTargetTransform;

    /// <summary>Played at every hit.</summary>
    public JTransNormalTime? hitMaterialEffect;

    /// <summary>A dead part is no longer seen.</summary>
    public bool hideMe;
    public TemplateRef<JPoolObject>? deathEffectJPoolObject;
    public List<CompCollider> compCollider_List = [];

    public CompActor? compActor;
    public AllyFlagsType myAlly;
    public AttackInfo? lastAttackInfo;

    private AliveStatus _aliveStatus;
    private bool _isInEnabledDone;

    public float AssignedHp { get; set; }

    public AliveStatus AliveStatus
    {
        get => _aliveStatus;
        set
        {
            _aliveStatus = value;
            if (value == AliveStatus.Alive) Show_HpBar();
            else if (value == AliveStatus.Disappearing) Enter_Disappearing();
            else if (value == AliveStatus.Disappeared) Hide_HpBar();
        }
    }

    protected override void WhenAuthored()
    {
        jTargetTransform ??= Node.Get<JTargetTransform>();
        compActor ??= Node.GetInParents<CompActor>();
        // Colliders chosen by a template are kept; only an empty list is filled from the children.
        if (compCollider_List.Count == 0) Node.GetAllInChildren(compCollider_List, inactive: true);
        hitMaterialEffect?.Leave_StartTo(nameof(CompBeHittable));
    }

    protected override void WhenEnabled()
    {
        _isInEnabledDone = false;
        compBeHittableUid = -1;
        // EachFrame has to run again until the part is registered, which then switches the steps
        // off.
        DueSteps = FrameSteps.All;
    }

    protected override void WhenDisabled()
    {
        // A part that died has already been removed and carries -1.
        if (compBeHittableUid >= 0) Remove_EnabledCompBeHittable_Dic(this);
        _isInEnabledDone = false;
        jTargetTransform?.Lost();
        // The pool may be gone before the part is.
        if (!JPool.IsNull) Hide_HpBar();
    }

    /// <summary>Nobody is hit before the player has seen him.</summary>
    protected override void EachFrame()
    {
        if (_isInEnabledDone || _aliveStatus != AliveStatus.Alive) return;
        foreach (CompCollider collider in compCollider_List)
            if (!collider.IsInValidArea) return;
        Add_EnabledCompBeHittable_Dic(this);
        _isInEnabledDone = true;
        DueSteps = FrameSteps.None;
    }

    /// <summary>Its fighter takes the field.</summary>
    public void Enter(PartyMember p_PartyMember)
    {
        // Its last death may have switched the node off.
        if (hideMe) Node.SetActive(true);
        myAlly = p_PartyMember.myAlly;
        // With 1000 hit points and a ratio of 0.3 this part gets 300.
        AssignedHp = p_PartyMember.basicStat.MaxHp * hpRatio;
        AliveStatus = AliveStatus.Appearing;
    }

    private void Enter_Disappearing()
    {
        // The fighter is told while the part still has its uid, which the removal resets to -1.
        // Switching off the node comes last, because it sets off WhenDisabled.
        compActor?.OnDisappearing_CompBeHittable(this);
        Remove_EnabledCompBeHittable_Dic(this);
        if (deathEffectJPoolObject is { } effect) JPool.Spawn(effect.Prototype, Node.Position, Node.Rotation, effect.Prototype.Node.LossyScale);
        if (hideMe) Node.SetActive(false);
    }
}
