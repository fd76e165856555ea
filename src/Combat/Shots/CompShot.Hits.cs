/*
 * Turns the contacts of colliders into hits. OnCollision takes the contacts one by one for a
 * penetrating shot, or the one that Choose finds nearest. Hit records the victim, deals the
 * damage, spawns effects and weapons and may look for a new target. When remainHitCount comes to
 * 0, Die spawns what the last hit leaves and ends the shot's life. The time noted here starts the
 * delay after which Refresh_Target may reset the target.
 */
namespace ROzuredura;

public sealed partial class CompShot
{
    /// <summary>Hits what a collider has touched since its last look: the nearest, or one after the other when it goes through.</summary>
    public void OnCollision(Dictionary<CompBeHittable, CollisionInfo> p_Contacts)
    {
        if (_aliveStatus != AliveStatus.Alive) return;
        // The restriction needs a homing shot that has a target at the moment; otherwise this is
        // null and any contact counts. With it, even a penetrating shot takes a single contact at
        // a time.
        JTargetTransformAgent? only = collisionWithHomingTargetOnly && !noHoming ? jTargetTransformAgent : null;
        if (usePenetrateHit && only == null)
        {
            _lastHitTime = Now;
            _resetTargetOnHit_Done = false;
            foreach (CollisionInfo contact in p_Contacts.Values)
            {
                Hit(contact);
                // A hit can end the shot halfway through: with 2 hits left and 3 new victims, the
                // third is spared.
                if (_aliveStatus != AliveStatus.Alive) return;
            }
        }
        else if (Choose(p_Contacts, only) is { } chosen)
        {
            _lastHitTime = Now;
            _resetTargetOnHit_Done = false;
            Hit(chosen);
        }
    }

    /// <summary>A target that has just gone leaves nobody to hit.</summary>
    private static CollisionInfo? Choose(Dictionary<CompBeHittable, CollisionInfo> p_Contacts, JTargetTransformAgent? p_Only)
    {
        CollisionInfo? nearest = null;
        foreach (CollisionInfo contact in p_Contacts.Values)
        {
            JTargetTransform? touched = contact.hitCompBeHittable.jTargetTransform;
            if (p_Only != null && (touched == null || touched != p_Only.JTargetTransform)) continue;
            if (nearest == null || contact.sqrDistance < nearest.Value.sqrDistance) nearest = contact;
        }
        return nearest;
    }

    /// <summary>Nobody is hit twice. A part that can't be hurt now still stops the shot.</summary>
    private void Hit(in CollisionInfo p_Contact)
    {
        CompBeHittable part = p_Contact.hitCompBeHittable;
        // Add tests and records in one go, so a repeated contact leaves before it costs a hit.
        // Clearing the set in Refresh_Target makes a victim hittable again.
        if (!excludedTarget_HashSet.Add(part.compBeHittableUid)) return;
        remainHitCount--;
        // The hit is already counted; if BeHit gives null, it is merely not critical.
        bool isCritical = part.BeHit(this) is { isCritical: true };

        JTargetTransformAgent? hit = hitJTargetTransformAgent = part.jTargetTransform?.Request_JTargetTransformAgent();
        CompCollider collider = p_Contact.hitCompCollider;
        // From the collider's centre back against the direction of the hit: radius 2 and
        // innerRadius 0.5 put the place 1 unit from the centre.
        Vector3 place = collider.targetTransform.Position - p_Contact.hitDirection * (collider.radius * collider.innerRadius);
        if (hit != null) hitOffset = Vector3.Transform(place - hit.Position, hit.Rotation);
        // These satellites are stepped only now, after the hit target and the offset have been
        // renewed.
        foreach (CompShotSatellite satellite in _compShotSatellite_List)
            if (satellite.followWhom == CompShotSatellite.FollowWhom.BulletAndHitEnemy) satellite.ManaualUpdate();

        // The last hit of a penetrating shot comes through here too and then also gets the effects
        // of Die.
        if (usePenetrateHit)
        {
            Follow_JTargetTransform(Show_Effect(penetrateHit_EffectJPoolObject, place), part, followTarget_penetrateHit_Effect);
            if (isCritical) Show_Effect(criticalHit_EffectJPoolObject, place);
            Follow_JTargetTransform(
                Chain(penetrateHit_WeaponSlotJPoolObject, place, penetrateHit_damageRatio, jTargetTransformAgent, p_IsHit: true), part,
                followTarget_penetrateHit_WeaponSlot);
        }
        // The last hit looks for no new target, so the weapon that Die leaves behind inherits the
        // one the shot had.
        if (!noHoming && remainHitCount > 0) Find_Target();
        if (remainHitCount == 0) Die(part, place, isCritical);
    }

    private void Die(CompBeHittable p_CompBeHittable, Vector3 p_Place, bool p_IsCritical)
    {
        foreach (ShotEffectInfo info in shotEffectInfo_List) info.go.Get<ParticleSystem>()?.Stop();
        Follow_JTargetTransform(Show_Effect(deathByHit_EffectJPoolObject, p_Place), p_CompBeHittable, followTarget_deathByHit_Effect);
        if (p_IsCritical) Show_Effect(criticalHit_EffectJPoolObject, p_Place);
        Follow_JTargetTransform(
            Chain(deathByHit_WeaponSlotJPoolObject, p_Place, deathByHit_damageRatio, jTargetTransformAgent, p_IsHit: true), p_CompBeHittable,
            followTarget_deathByHit_WeaponSlot);
        AliveStatus = AliveStatus.Disappearing;
    }
}
