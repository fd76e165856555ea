namespace ROzuredura;

/// <summary>Fires shots in bursts.</summary>
public sealed partial class CompWeapon : JPlayableMono, IJPoolCreator, IJPoolObjectEvent
{
    public JAudio.JAudioClip? jAudioClip;
    public TemplateRef<CompShot>? compShotPrefab;
    public int compShotPoolCount = 10;
    public JTargetTransformFollower? jTargetTransformFollower;

    public MinMaxRandom shootStartDelay;
    public bool isLooping = true;

    /// <summary>Bursts until the weapon is through, unless it loops.</summary>
    public int attackCount = 1;

    /// <summary>From the start of one burst to the start of the next.</summary>
    public MinMaxRandom attackInterval;
    public List<ShootInfo> shootInfo_List = [];

    /// <summary>What one shot is worth in seconds of damage, so that a weapon does the same damage however often it fires.</summary>
    public float damageRatioPerShot;
    public float assignedDamageRatio;
    public float particleAlphaMultiply = 1;
    public CompWeaponSlot? compWeaponSlot;
    public Action<CompWeapon>? onDespawned, onFinished;

    private readonly List<CompShot> _flyingShot_List = [];
    private readonly Action<CompShot> _forgetShot;
    private JPoolObject _jPoolObject = null!;
    private double _nextAttackStartTime;
    private int _currentAttackCount;

    public CompWeapon() => _forgetShot = shot => _flyingShot_List.Remove(shot);

    /// <summary>The burst begun last was the final one.</summary>
    public bool isLastAttack { get; private set; }

    public bool IsShooting { get; private set; }

    public JPoolObject? CompShotJPoolObject => compShotPrefab?.Prototype.jPoolObject;

    public bool IsEndAllShoot => shootInfo_List.TrueForAll(static info => info.isShooted);

    public bool IsFinished => isLastAttack && IsEndAllShoot;

    protected override void WhenAuthored()
    {
        Leave_StartTo(nameof(CompWeapon));
        _jPoolObject = Node.Get<JPoolObject>()!;
        jTargetTransformFollower ??= Node.Get<JTargetTransformFollower>();
        jTargetTransformFollower?.Leave_StepsTo(nameof(CompWeapon));
        damageRatioPerShot = attackInterval.AverageValue / Math.Max(1, shootInfo_List.Count);
    }

    protected override void EachFrame()
    {
        if (!IsShooting || shootInfo_List.Count == 0) return;
        double now = CurrentTime;
        Begin_DueBursts(now);
        foreach (ShootInfo info in shootInfo_List)
            if (!info.isShooted && info.shootTime <= now) Fire(info);
        if (!IsFinished) return;
        onFinished?.Invoke(this);
        Stop();
    }

    public override void Play()
    {
        base.Play();
        isLastAttack = false;
        IsShooting = true;
        _nextAttackStartTime = CurrentTime + shootStartDelay.Value;
        foreach (ShootInfo info in shootInfo_List) info.shootTime = _nextAttackStartTime + info.delay;
        _currentAttackCount = 0;
    }

    public override void Stop()
    {
        base.Stop();
        IsShooting = false;
    }

    public void Create_Pool()
    {
        if (CompShotJPoolObject is { } shot) JPool.Create_Pool(shot, compShotPoolCount);
    }

    public void OnSpawnedBeforeEnable() { }

    public void OnDespawned()
    {
        onDespawned?.Invoke(this);
        foreach (CompShot shot in _flyingShot_List) shot.OnWeaponDespawned();
        _flyingShot_List.Clear();
        (onDespawned, onFinished) = (null, null);
    }

    /// <summary>Without a slot it fires no more. One with a life time stays until that is over.</summary>
    public void OnLostCompweaponSlot()
    {
        compWeaponSlot = null;
        if (!_jPoolObject.hasLifeTime) JPool.Despawn(_jPoolObject.id);
    }

    /// <summary>After a long frame every missed burst fires. One that loops without an interval begins a burst in each frame.</summary>
    private void Begin_DueBursts(double p_Now)
    {
        while (!isLastAttack && p_Now >= _nextAttackStartTime)
        {
            foreach (ShootInfo info in shootInfo_List)
            {
                if (_currentAttackCount > 0 && !info.isShooted) Fire(info);
                info.isShooted = false;
                info.shootTime = _nextAttackStartTime + info.delay;
            }
            _currentAttackCount++;
            isLastAttack = !isLooping && _currentAttackCount >= attackCount;
            float interval = attackInterval.Value;
            _nextAttackStartTime += interval;
            if (isLooping && interval <= 0) break;
        }
    }

    private void Fire(ShootInfo p_ShootInfo)
    {
        p_ShootInfo.isShooted = true;
        Shoot(p_ShootInfo);
    }
}
