/*
 * Keeps the weapons that split one attacker's damage and passes play, stop, particle alpha and
 * movement on to them. Take stores the attacker and calls Init, which spawns a pooled CompWeapon
 * for an entry and links it in entry.compWeapon; Play and Stop reach the weapons through that
 * link, so they have to come after Init. The link is empty again once the weapon despawns or the
 * slot itself goes back to its pool. Weapons report the end of their attacks here, and a slot that
 * stands alone despawns itself when the last one has reported.
 */
namespace ROzuredura;

/// <summary>
/// Weapons that share the damage of one attacker. It sits on a fighter, on a servant, on a shot, or stands alone where a shot
/// has hit.
/// </summary>
public sealed partial class CompWeaponSlot : JPlayableMono, IJPoolCreator, IJPoolObjectEvent
{
    public CompActor? compActor;
    public PartyMember? partyMember;
    public float assignedDamageRatioMultiplier = 1;
    public float assignedDamageRatio;
    public List<WeaponSlot> weaponSlot_List = [];
    public DamageCreateType damageCreateType;
    public int servantIndex;
    public JTargetTransformFollower? jTargetTransformFollower;

    /// <summary>All that was hit on the way to this slot.</summary>
    public readonly HashSet<long> excludedTarget_HashSet = [];

    private readonly TargetSight _inheritedTarget = new(), _inheritedHitTarget = new();
    private readonly Action<CompWeapon> _forgetWeapon, _onWeaponEndAllAttack;
    private JPoolObject? _weaponSlotJPoolObject;
    private float _particleAlphaMultiply = 1;
    private bool _isStandAlone;

    public CompWeaponSlot() => (_forgetWeapon, _onWeaponEndAllAttack) = (Forget_Weapon, OnWeaponEndAllAttack);

    /// <summary>What the shot that left this slot behind was after.</summary>
    public JTargetTransformAgent? inheritedJTargetTransformAgent { get => _inheritedTarget.Agent; set => _inheritedTarget.Set(value); }

    /// <summary>What that shot hit last.</summary>
    public JTargetTransformAgent? inheritedHitJTargetTransformAgent { get => _inheritedHitTarget.Agent; set => _inheritedHitTarget.Set(value); }

    public double LastShotTime { get; internal set; }

    public float ParticleAlphaMultiply
    {
        get => _particleAlphaMultiply;
        set
        {
            // Kept as well as passed on, because Init hands this field to weapons that are spawned
            // later. An entry without a weapon is logged and the loop goes on to the next.
            _particleAlphaMultiply = value;
            for (int i = 0; i < weaponSlot_List.Count; i++)
            {
                if (weaponSlot_List[i].compWeapon is { } weapon) weapon.particleAlphaMultiply = value;
                else RulesLog.Error($"{Node.Name} Slot{i}에 compWeapon이 null입니다.");
            }
        }
    }

    protected override void WhenAuthored()
    {
        base.WhenAuthored();
        _weaponSlotJPoolObject = Node.GetInParents<JPoolObject>();
        jTargetTransformFollower ??= Node.Get<JTargetTransformFollower>();
        jTargetTransformFollower?.Leave_StepsTo(nameof(CompWeaponSlot));
        foreach (WeaponSlot entry in weaponSlot_List)
        {
            // An entry with no place of its own hangs on the slot's node. Init relies on this
            // being filled in.
            entry.jTargetTransform ??= Node.Get<JTargetTransform>();
            if (entry.jTargetTransform == null) RulesLog.Error("JTargetTransform을 붙여주세요!");
        }
        // Init multiplies the attacker's ratio by each share, so the shares must add up to 1 for
        // the weapons together to deal the whole. Shares of 0.5, 0.3 and 0.2 pass; 0.5 and 0.4 are
        // logged. An empty list is let through, as its sum of 0 would fail.
        if (weaponSlot_List.Count > 0 && MathF.Abs(weaponSlot_List.Sum(static entry => entry.damageRatio) - 1) > 0.001f)
            RulesLog.Error("WeaponSlot의 DamageRatio의 총합이 1이 되도록 설정해야합니다.");
    }

    /// <summary>
    /// Decides whether the end of the weapons may despawn the pooled object. WhenAuthored looks for
    /// that object up the parents too, so on a fighter or a shot it could be the carrier's own.
    /// </summary>
    protected override void WhenCreated() => _isStandAlone = Node.Get<CompActor>() == null && Node.Get<CompShot>() == null;

    /// <summary>Nothing moves by itself: whoever carries something goes first.</summary>
    protected override void EachFrame()
    {
        jTargetTransformFollower?.ManualUpdate();
        foreach (WeaponSlot entry in weaponSlot_List) entry.compWeapon?.jTargetTransformFollower?.ManualUpdate();
    }

    public void Create_Pool()
    {
        foreach (WeaponSlot entry in weaponSlot_List) JPool.Create_Pool(entry.weaponJPoolObject.Prototype, 1);
    }

    public override void Play()
    {
        base.Play();
        // The flags are cleared in a pass of their own. A weapon that ends inside its Play would
        // otherwise meet flags left over from the last round and could despawn the slot too early.
        foreach (WeaponSlot entry in weaponSlot_List) entry.isFinished = false;
        foreach (WeaponSlot entry in weaponSlot_List) entry.compWeapon?.Play();
    }

    public override void Stop()
    {
        base.Stop();
        foreach (WeaponSlot entry in weaponSlot_List) entry.compWeapon?.Stop();
    }

    public void Stop_WeaponsOf(CompBeHittable p_CompBeHittable)
    {
        foreach (WeaponSlot entry in weaponSlot_List)
            if (entry.compBeHittable == p_CompBeHittable) entry.compWeapon?.Stop();
    }

    public void OnSpawnedBeforeEnable() { }

    public void OnDespawned()
    {
        _inheritedTarget.Forget();
        _inheritedHitTarget.Forget();
        excludedTarget_HashSet.Clear();
        foreach (WeaponSlot entry in weaponSlot_List)
        {
            CompWeapon? weapon = entry.compWeapon;
            // The link is cut before the weapon is told, so a call that comes back here meanwhile
            // finds the entry empty.
            entry.compWeapon = null;
            weapon?.OnLostCompweaponSlot();
        }
    }

    /// <summary>The attacker is gone.</summary>
    public void Let_Go() => (compActor, partyMember) = (null, null);

    /// <summary>A slot that stands alone goes when all its weapons are through.</summary>
    public void OnWeaponEndAllAttack(CompWeapon p_CompWeapon)
    {
        if (!_isStandAlone) return;
        // The flags add up over several calls: with two weapons the first report marks one entry
        // and the slot stays, and the second completes the set. A pooled object with a lifetime of
        // its own is not despawned here.
        foreach (WeaponSlot entry in weaponSlot_List) entry.isFinished |= entry.compWeapon == p_CompWeapon;
        if (_weaponSlotJPoolObject is { hasLifeTime: false } pooled && weaponSlot_List.TrueForAll(static entry => entry.isFinished))
            JPool.Despawn(pooled.id);
    }

    private void Forget_Weapon(CompWeapon p_CompWeapon)
    {
        foreach (WeaponSlot entry in weaponSlot_List)
            if (entry.compWeapon == p_CompWeapon) entry.compWeapon = null;
    }
}
