/*
 * Fires a single shot for the burst logic in CompWeapon. Shoot picks a target, spawns the shot
 * from its pool, hands it target, exclusions and damage, and launches it last. Find_Target also
 * fills the set of excluded uids that Shoot then copies to the shot, so it has to run first. A
 * shot that can't be fired is skipped, although the caller has already marked it as done.
 */
namespace ROzuredura;

public sealed partial class CompWeapon
{
    public TargetFindType targetFindType;
    public TargetInheritType targetInheritType;

    /// <summary>It fires only at what is near enough.</summary>
    public bool ifNoTargetNoShoot;
    /// <summary>
    /// Read only while ifNoTargetNoShoot is on.
    /// </summary>
    public float noShotTargetDistance;

    /// <summary>Shots leave within a cone, in degrees.</summary>
    public bool useRandomDirection;
    /// <summary>
    /// Full widths of the cone: 30 means up to 15 to either side.
    /// </summary>
    public float arcHorizontalAngleRandomRange, arcVerticalAngleRandomRange;

    /// <summary>
    /// Filled anew by Find_Target for each shot and read by Shoot afterwards.
    /// </summary>
    private readonly HashSet<long> _excludedTarget_HashSet = [];

    /// <summary>What a weapon that a shot left behind makes of that shot's targets.</summary>
    public enum TargetInheritType
    {
        Exclude_All_InheritedHitTargets, Exclude_Last_InheritedHitTarget, AllNewTarget, Use_Last_InheritedHitTarget, Use_InheritedTarget
    }

    public void Shoot(ShootInfo p_ShootInfo)
    {
        // Without a slot, actor, member or shot template the weapon stays silent and logs nothing.
        if (compWeaponSlot is not { compActor: { } actor, partyMember: { } member } slot || CompShotJPoolObject is not { } template) return;
        // An index of 2 with two servants is refused here. An empty slot within the range passes,
        // and Create_AttackInfo then uses the member's own damage.
        if (slot.damageCreateType == DamageCreateType.Servant && slot.servantIndex >= member.servant_Array.Length)
        {
            RulesLog.Error($"servantIndex : {slot.servantIndex}, servant_Array : {member.servant_Array.Length}");
            return;
        }
        JTargetTransformAgent? target = Find_Target(slot, member.enemyAlly);
        // Brought up to date before its position is measured and given to the shot.
        target?.Refresh_JTargetTransform();
        // When the rule is off, a shot without a target still leaves and flies without one.
        if (ifNoTargetNoShoot && (target == null || Vector3.Distance(target.Position, Node.Position) > noShotTargetDistance)) return;

        if (JPool.Spawn(template.poolName, Node.Position, Get_Rotation(p_ShootInfo), Vector3.One) is not { } spawned) return;
        // CompShot.DespawnAll_ShotTag finds the shot by this tag.
        spawned.stringTag = CompShot.JPoolObjectShotTag;
        CompActor.Set_DefaultLayer(spawned, member, actor);

        CompShot shot = spawned.Node.Get<CompShot>()!;
        // Lets the weapon tell its flying shots when it is despawned; _forgetShot takes a shot off
        // the list once it ends.
        _flyingShot_List.Add(shot);
        shot.OnDespawn += _forgetShot;
        shot.compWeapon = this;
        shot.targetAlly = member.enemyAlly;
        // Copied one by one, because the weapon clears its own set at the next shot while this one
        // is still in the air.
        foreach (long uid in _excludedTarget_HashSet) shot.excludedTarget_HashSet.Add(uid);
        shot.jTargetTransformAgent = target;
        shot.attackInfo = Create_AttackInfo(slot, actor, member, shot.damageRatioOfShot);
        // Launches at once, so target, exclusions and attack have to be set above.
        shot.AliveStatus = AliveStatus.Alive;
        shot.ParticleAlphaMultiply = particleAlphaMultiply;
        // Reached only by a shot that really left, so a skipped one doesn't count as the last.
        slot.LastShotTime = Node.Stage.Time.Game;
        if (jAudioClip != null) JAudio.Play(jAudioClip);
    }

    private JTargetTransformAgent? Find_Target(CompWeaponSlot p_Slot, AllyFlagsType p_EnemyAlly)
    {
        _excludedTarget_HashSet.Clear();
        switch (targetInheritType)
        {
            case TargetInheritType.Exclude_All_InheritedHitTargets:
                foreach (long uid in p_Slot.excludedTarget_HashSet) _excludedTarget_HashSet.Add(uid);
                break;
            case TargetInheritType.Exclude_Last_InheritedHitTarget:
                long last = 0;
                foreach (long uid in p_Slot.excludedTarget_HashSet) last = uid;
                _excludedTarget_HashSet.Add(last);
                break;
            // An inherited target is used without a search or exclusions. If it is gone the result
            // is null and no other is looked for; ifNoTargetNoShoot then decides whether to fire.
            case TargetInheritType.Use_Last_InheritedHitTarget: return Living(p_Slot.inheritedHitJTargetTransformAgent);
            case TargetInheritType.Use_InheritedTarget: return Living(p_Slot.inheritedJTargetTransformAgent);
        }
        // AllNewTarget has no case above and arrives here with an empty set, so earlier victims
        // may be chosen again.
        return CompBeHittable.Find(Node.Position, p_EnemyAlly, targetFindType, _excludedTarget_HashSet);

        static JTargetTransformAgent? Living(JTargetTransformAgent? p_Inherited) => p_Inherited?.JTargetTransform != null ? p_Inherited : null;
    }

    /// <summary>The roll varies as much as the way to the sides.</summary>
    private Quaternion Get_Rotation(ShootInfo p_ShootInfo)
    {
        Vector3 degrees = p_ShootInfo.angleOffsets;
        if (useRandomDirection)
            degrees += new Vector3(Draw(arcVerticalAngleRandomRange), Draw(arcHorizontalAngleRandomRange), Draw(arcHorizontalAngleRandomRange));
        // The offset is multiplied on the right, so it turns about the weapon's own axes, not
        // those of the world.
        return degrees == Vector3.Zero ? Node.Rotation : Node.Rotation * Turn.FromDegrees(degrees);

        // The draw runs from 0 to just below 1, and subtracting a half centres it: 0.75 with a
        // range of 30 gives 7.5 degrees.
        float Draw(float range) => (Node.Stage.Random.NextSingle() - 0.5f) * range;
    }

    private AttackInfo Create_AttackInfo(CompWeaponSlot p_Slot, CompActor p_Actor, PartyMember p_Member, float p_DamageRatioOfShot)
    {
        // With an assigned ratio of 0.5, a burst every 2 seconds and 4 shots, damageRatioPerShot
        // is 0.5 and perShot 0.25. A shot ratio of 2 makes it 0.5, so 100 damage per second gives
        // 50 for this shot.
        float perShot = assignedDamageRatio * damageRatioPerShot, ratio = perShot * p_DamageRatioOfShot;
        // The damage is fixed at the moment of firing, from the servant if the slot fires for one
        // that exists, otherwise from the member.
        return new()
        {
            compActor = p_Actor,
            partyMember = p_Member,
            assignedDamageRatioOfWeapon = assignedDamageRatio,
            assignedDamageRatioPerShot = perShot,
            calcDamageRatioPerShotSelf = ratio,
            damageCreateType = p_Slot.damageCreateType,
            servantIndex = p_Slot.servantIndex,
            damageInfo = p_Slot.damageCreateType == DamageCreateType.Servant && p_Member.servant_Array[p_Slot.servantIndex] is { } servant
                ? new(servant.stat.DamagePerSec * ratio, servant.level, servant.attributeId, servant.reivisionStat)
                : new(p_Member.currentStat.DamagePerSec * ratio, p_Member.level, p_Member.subTableItem.mainAttributeId, p_Member.revisionStat),
        };
    }
}
