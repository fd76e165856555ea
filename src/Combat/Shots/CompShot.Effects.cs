/*
 * Spawns the effects and follow-up weapons of a shot and fades all that it carries together.
 * Show_Effect and Chain both spawn a template with the bullet's rotation and give null if there is
 * no template or nothing was spawned. Chain also hands over attack, target and damage share before
 * it starts the weapon. The results of both can go straight to Follow_JTargetTransform, which ties
 * them to what was hit.
 */
namespace ROzuredura;

/// <summary>What a shot shows and leaves behind.</summary>
public sealed partial class CompShot
{
    private readonly List<WorldPicture> _picture_List = [];
    private readonly List<ParticleSystem> _particleSystem_List = [];
    private float _particleAlphaMultiply = 1;

    /// <summary>How strongly it is seen, with all that it carries.</summary>
    public float ParticleAlphaMultiply
    {
        get => _particleAlphaMultiply;
        set
        {
            _particleAlphaMultiply = value;
            compWeaponSlot?.ParticleAlphaMultiply = value;
            foreach (WorldPicture picture in _picture_List) picture.Alpha = value;
            // The value takes the place of the old alpha and leaves the rest of the colour; it is
            // not multiplied with what was there.
            foreach (ParticleSystem particles in _particleSystem_List) particles.color = particles.color.WithAlpha(value);
        }
    }

    /// <summary>
    /// As no hit ends the shot here, the follow-up weapon gets neither a hit target nor the list of
    /// those already hit.
    /// </summary>
    public void OnLifeTimeEnd()
    {
        Vector3 place = Bullet.Position;
        Show_Effect(deathByLifeTime_EffectJPoolObject, place);
        Chain(
            deathByLifeTime_WeaponSlotJPoolObject, place, deathByLifeTime_damageRatio,
            sendCurrentTargetTo_WeaponSlot_DeathByLifeTime ? jTargetTransformAgent : null, p_IsHit: false);
    }

    /// <summary>The object keeps its place on what was hit.</summary>
    public static void Follow_JTargetTransform(JPoolObject p_JPoolObject, CompBeHittable p_CompBeHittable)
    {
        // The prefab has to bring a follower with it; without one the error is logged and the
        // object stays where it was spawned.
        if (p_JPoolObject.Node.Get<JTargetTransformFollower>() is not { } follower)
        {
            RulesLog.Error("deathByHit_EffectJPoolObject에 JTargetTransformFollower를 붙여주세요!");
            return;
        }
        follower.Set_JTargetTransform(p_CompBeHittable.jTargetTransform, true);
        follower.playOnEnable = false;
        follower.Play();
    }

    /// <summary>
    /// Lets null pass quietly, so that callers can wrap a spawn that may have given nothing.
    /// </summary>
    private static void Follow_JTargetTransform(JPoolObject? p_JPoolObject, CompBeHittable p_CompBeHittable, bool p_Follows)
    {
        if (p_Follows && p_JPoolObject != null) Follow_JTargetTransform(p_JPoolObject, p_CompBeHittable);
    }

    private JPoolObject? Show_Effect(TemplateRef<JPoolObject>? p_Effect, Vector3 p_Place)
    {
        if (p_Effect == null || JPool.Spawn(p_Effect.Prototype, p_Place, Bullet.Rotation, Vector3.One) is not { } spawned) return null;
        spawned.stringTag = JPoolObjectShotTag;
        CompActor.Set_DefaultLayer(spawned, attackInfo.partyMember, attackInfo.compActor);
        return spawned;
    }

    /// <summary>Weapons that go on where this shot ends, with a part of its damage.</summary>
    private JPoolObject? Chain(
        TemplateRef<JPoolObject>? p_WeaponSlot, Vector3 p_Place, float p_DamageRatio, JTargetTransformAgent? p_Target, bool p_IsHit)
    {
        if (p_WeaponSlot == null || JPool.Spawn(p_WeaponSlot.Prototype, p_Place, Bullet.Rotation, Vector3.One) is not { } spawned) return null;
        spawned.stringTag = JPoolObjectShotTag;
        CompWeaponSlot slot = spawned.Node.Get<CompWeaponSlot>()!;
        slot.inheritedJTargetTransformAgent = p_Target;
        if (p_IsHit)
        {
            slot.inheritedHitJTargetTransformAgent = hitJTargetTransformAgent;
            // The ids are copied into the weapon's own set, so hits that this shot makes later do
            // not reach it.
            foreach (long uid in excludedTarget_HashSet) slot.excludedTarget_HashSet.Add(uid);
        }
        // Targets and exclusions are set by now, because Play starts the weapon with what it holds
        // at that moment.
        slot.Take(attackInfo, p_DamageRatio);
        slot.Play();
        return spawned;
    }

    private void Collect_Pictures()
    {
        // Inactive children are collected as well, so that a part which is switched on later has
        // followed the fading.
        Node.GetAllInChildren(_picture_List, inactive: true);
        Node.GetAllInChildren(_particleSystem_List, inactive: true);
    }
}
