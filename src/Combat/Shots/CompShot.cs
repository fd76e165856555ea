/*
 * Carries one pooled projectile from launch back to the pool. CompWeapon.Shoot fills in target and
 * attack, then sets AliveStatus to Alive, which launches it. While it is Alive, EachFrame either
 * lets the bullet ride its satellite or moves it with Fly. Once it is Disappearing, EachLateFrame
 * switches off the effect parts as their delays run out and then despawns the object. The same
 * object flies again later, so OnDespawned has to undo what a flight changed.
 */
namespace ROzuredura;

/// <summary>One projectile. Its object stays where it was fired; only the bullet below it moves.</summary>
public sealed partial class CompShot : Component, IJPoolCreator, IJPoolObjectEvent, IAlive, IJPoolObjectEventOnLifeTimeEnd
{
    public const string JPoolObjectShotTag = "shot";

    private static readonly HostStatic<List<CompShot>> _enabledCompShot_List = new(static () => []);

    /// <summary>
    /// CompWeapon.Shoot sets this, targetAlly and the target before AliveStatus becomes Alive,
    /// because that setter launches at once.
    /// </summary>
    public AttackInfo attackInfo;
    public AllyFlagsType targetAlly;
    public int remainHitCount;

    public readonly HashSet<long> excludedTarget_HashSet = [];
    public Vector3 hitOffset;

    /// <summary>None once the weapon is gone.</summary>
    public CompWeapon? compWeapon;
    public JPoolObject jPoolObject = null!;
    public CompShotBullet compShotBullet = null!;

    private readonly TargetSight _target = new(), _hitTarget = new();
    private readonly List<CompShotCollider> _compShotCollider_List = [];
    private readonly List<CompShotSatellite> _compShotSatellite_List = [];
    private readonly List<JPlayableMono> _playable_List = [];
    private CompCollider? _bulletCollider;
    private AliveStatus _aliveStatus;
    /// <summary>
    /// Moments on the game clock, compared with Now. An _enableCollisionTime of 0 means that no
    /// switching on is pending.
    /// </summary>
    private double _aliveStartedTime, _disappearingStartedTime, _lastHitTime, _enableCollisionTime;

    public event Action<CompShot>? OnDespawn;

    public static List<CompShot> enabledCompShot_List => _enabledCompShot_List.Value;

    public AliveStatus AliveStatus
    {
        get => _aliveStatus;
        set
        {
            _aliveStatus = value;
            // Setting Alive is the launch itself, so whatever the flight needs must be in place
            // before. Disappearing stamps the moment from which the delays of the effect parts
            // count.
            if (value == AliveStatus.Alive) Launch();
            else if (value == AliveStatus.Disappearing) _disappearingStartedTime = Now;
        }
    }

    /// <summary>What it is after.</summary>
    public JTargetTransformAgent? jTargetTransformAgent { get => _target.Agent; set => _target.Set(value); }

    /// <summary>What it hit last.</summary>
    public JTargetTransformAgent? hitJTargetTransformAgent { get => _hitTarget.Agent; private set => _hitTarget.Set(value); }

    private double Now => Node.Stage.Time.Game;

    protected override void WhenAuthored()
    {
        jPoolObject = Node.Get<JPoolObject>()!;
        compWeaponSlot ??= Node.Get<CompWeaponSlot>();
        if (Node.GetInChildren<CompShotBullet>(inactive: true) is { } bullet) compShotBullet = bullet;
        else RulesLog.Error("반드시 하위에 CompShotBullet이 존재해야합니다.");
        _bulletCollider = compShotBullet.Node.GetInChildren<CompCollider>(inactive: true);
        // Inactive children are collected too, so parts that start switched off are still known
        // later.
        Node.GetAllInChildren(_compShotCollider_List, inactive: true);
        Node.GetAllInChildren(_compShotSatellite_List, inactive: true);
        Node.GetAllInChildren(_playable_List, inactive: true);
        foreach (JPlayableMono playable in _playable_List) playable.Leave_StartTo(nameof(CompShot));
        Collect_Pictures();
    }

    protected override void WhenCreated()
    {
        // Needs the list that WhenAuthored has filled.
        foreach (CompShotCollider collider in _compShotCollider_List) collider.onCollision += OnCollision;
    }

    protected override void EachFrame()
    {
        if (_aliveStatus != AliveStatus.Alive) return;
        double now = Now;
        // Colliders come on once, in the first frame after the set moment; the 0 written below
        // keeps later frames from switching them on again.
        if (_enableCollisionTime != 0 && now > _enableCollisionTime)
        {
            Enable_Colliders(true);
            _enableCollisionTime = 0;
        }
        if (!noHoming) Refresh_Target(now);
        // With a launch at 10 and a delay of 0.5 the bullet rides until 10.5. Fly then starts with
        // 0.5 seconds already elapsed, not with 0, because its time counts from the launch.
        bool isRiding = compShotBullet.isfollowing && now < _aliveStartedTime + delay_EndFollowSatellite;
        if (!isRiding)
        {
            Fly((float)(now - _aliveStartedTime));
            // From here the satellite no longer places the bullet; otherwise CompShotBullet would
            // overwrite what Fly has done.
            compShotBullet.isfollowing = false;
        }
        // Written last, so that code earlier in the next frame can still compare with this one.
        _prevHasJTargetTransformAgent = jTargetTransformAgent != null;
    }

    /// <summary>The tail of a shot that has hit.</summary>
    protected override void EachLateFrame()
    {
        if (_aliveStatus != AliveStatus.Disappearing) return;
        bool isAnyOn = false;
        foreach (ShotEffectInfo info in shotEffectInfo_List)
        {
            if (info.isOff) continue;
            isAnyOn = true;
            if (Now < _disappearingStartedTime + info.offDelay) continue;
            info.go.SetActive(false);
            info.isOff = true;
        }
        // A part switched off in this pass still counts as on, so the despawn follows one frame
        // later. With delays of 0.5 and 2 after a hit at 10, the parts go at 10.5 and 12 and the
        // shot in the next frame. Without parts it goes in the first late frame.
        if (!isAnyOn) JPool.Despawn(jPoolObject.id);
    }

    protected override void WhenDestroyed() => enabledCompShot_List.Remove(this);

    /// <summary>
    /// Empties the list only; the shots themselves stay where they are.
    /// </summary>
    public static void Clear_EnabledCompShot_Dic() => enabledCompShot_List.Clear();

    /// <summary>Clears the field of shots, their effects and the weapons they left.</summary>
    public static void DespawnAll_ShotTag() => JPool.Despawn_All_ByTag(JPoolObjectShotTag);

    public void OnWeaponDespawned() => compWeapon = null;

    public void OnSpawnedBeforeEnable() => enabledCompShot_List.Add(this);

    public void OnDespawned()
    {
        _aliveStatus = AliveStatus.Disappeared;
        enabledCompShot_List.Remove(this);
        _target.Forget();
        _hitTarget.Forget();
        excludedTarget_HashSet.Clear();
        // The root stayed at the muzzle while the bullet flew off, so the bullet is brought back
        // to it for the next flight.
        compShotBullet.Node.Position = Node.Position;
        compShotBullet.Node.LocalRotation = Quaternion.Identity;
        foreach (ShotEffectInfo info in shotEffectInfo_List)
        {
            // Undoes EachLateFrame, or the next flight would start with its effect parts hidden.
            info.go.SetActive(true);
            info.isOff = false;
        }
        // The handlers are taken out before they are called, so the next flight starts without
        // them. CompWeapon therefore subscribes anew for each shot.
        Action<CompShot>? onDespawn = OnDespawn;
        OnDespawn = null;
        onDespawn?.Invoke(this);
    }

    public void Create_Pool()
    {
        Create_Pool(creation_EffectJPoolObject, 5);
        Create_Pool(criticalHit_EffectJPoolObject, 5);
        Create_Pool(deathByHit_EffectJPoolObject, 5);
        Create_Pool(deathByHit_WeaponSlotJPoolObject, 1);
        Create_Pool(penetrateHit_EffectJPoolObject, 5);
        Create_Pool(penetrateHit_WeaponSlotJPoolObject, 1);
        Create_Pool(deathByLifeTime_EffectJPoolObject, 5);
        Create_Pool(deathByLifeTime_WeaponSlotJPoolObject, 1);
    }

    private static void Create_Pool(TemplateRef<JPoolObject>? p_Template, int p_Count)
    {
        // The effects and weapons are optional; one that isn't set gets no pool.
        if (p_Template != null) JPool.Create_Pool(p_Template.Prototype, p_Count);
    }
}
