namespace ROzuredura;

public sealed partial class CompShot
{
    /// <summary>Units a second; the curve multiplies it over the seconds of the flight.</summary>
    public float speed = 1;
    public bool useSpeedMultiplyCurve;
    public Curve speedMultiplyCurve = One();

    /// <summary>Seconds of flight before it can touch anything.</summary>
    public float delayEnableCollision;

    /// <summary>For some seconds the bullet rides on its satellite before it flies on its own.</summary>
    public bool useFollow_Satellite;
    public float delay_EndFollowSatellite;
    public HomingType homingType;

    /// <summary>Radians a second.</summary>
    public float homingAngularSpeed = 1;
    public bool usehomingAngularSpeedMultiplyCurve;
    public Curve homingAngularSpeedMultiplyCurve = One();

    /// <summary>So near to its target it no longer misses.</summary>
    public bool useAbsoluteHoming;
    public float absoluteHomingDistance = 3;

    /// <summary>How far along the way and how far beside it, while it is led to its target from beginning to end.</summary>
    public bool usePositionNormalizedCurve, usePositionXOffset, usePositionYOffset, usePositionZOffset;
    public Curve positionNormalizedCurve = Curve.Smooth(), positionXOffset = Flat(), positionYOffset = Flat(), positionZOffset = Flat();

    public bool collisionWithHomingTargetOnly;
    public TargetFindType targetFindType;
    public bool retargetingOnTime, retargetingOnLostTarget, resetTargetOnHit;
    public float retargetingOnTime_Delay, resetTargetOnHit_Dealy;

    public float damageRatioOfShot = 1;

    /// <summary>It goes through what it hits, so many times.</summary>
    public bool usePenetrateHit;
    public int penetrateHitCount = 2;

    /// <summary>Weapons that it carries along.</summary>
    public CompWeaponSlot? compWeaponSlot;
    public float damageRatioOfWeaponSlot;
    public bool sendCurrentTargetTo_WeaponSlot;

    public TemplateRef<JPoolObject>? creation_EffectJPoolObject, criticalHit_EffectJPoolObject;

    // What it shows and which weapons it leaves behind, with which share of its damage: at its last hit, at every hit that it
    // goes through, and when its time is over.
    public TemplateRef<JPoolObject>? deathByHit_EffectJPoolObject, deathByHit_WeaponSlotJPoolObject;
    public bool followTarget_deathByHit_Effect, followTarget_deathByHit_WeaponSlot;
    public float deathByHit_damageRatio;
    public TemplateRef<JPoolObject>? penetrateHit_EffectJPoolObject, penetrateHit_WeaponSlotJPoolObject;
    public bool followTarget_penetrateHit_Effect, followTarget_penetrateHit_WeaponSlot;
    public float penetrateHit_damageRatio;
    public TemplateRef<JPoolObject>? deathByLifeTime_EffectJPoolObject, deathByLifeTime_WeaponSlotJPoolObject;
    public bool sendCurrentTargetTo_WeaponSlot_DeathByLifeTime;
    public float deathByLifeTime_damageRatio;

    public List<ShotEffectInfo> shotEffectInfo_List = [];

    public enum HomingType { None, NormalHoming, InterpolationHoming }

    private bool noHoming => homingType == HomingType.None;

    private static Curve One() => new(new CurveKey(0, 1), new CurveKey(5, 1));

    private static Curve Flat() => new(new CurveKey(0, 0), new CurveKey(1, 0));
}
