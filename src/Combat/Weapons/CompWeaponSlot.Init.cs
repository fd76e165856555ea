namespace ROzuredura;

public sealed partial class CompWeaponSlot
{
    /// <summary>Arms the slot for an attacker, who lends it a part of his damage.</summary>
    public void Take(CompActor p_CompActor, PartyMember p_PartyMember, float p_AssignedDamageRatio)
    {
        (compActor, partyMember, assignedDamageRatio) = (p_CompActor, p_PartyMember, p_AssignedDamageRatio);
        Init();
    }

    /// <summary>Goes on with an attack that a shot began.</summary>
    public void Take(in AttackInfo p_AttackInfo, float p_DamageRatio)
    {
        (damageCreateType, servantIndex) = (p_AttackInfo.damageCreateType, p_AttackInfo.servantIndex);
        Take(p_AttackInfo.compActor, p_AttackInfo.partyMember, p_AttackInfo.assignedDamageRatioPerShot * p_DamageRatio);
    }

    /// <summary>Takes the weapons out of their pools and hangs them up.</summary>
    public void Init()
    {
        if (compActor == null) RulesLog.Error("compActor가 세팅되어있어야합니다.");
        foreach (WeaponSlot entry in weaponSlot_List)
        {
            JTargetTransformAgent place = entry.jTargetTransform!.Request_JTargetTransformAgent();
            if (JPool.Spawn(entry.weaponJPoolObject.Prototype.poolName, place.Position, place.Rotation, Vector3.One) is not { } spawned) continue;
            CompWeapon weapon = spawned.Node.Get<CompWeapon>()!;
            entry.compWeapon = weapon;
            weapon.compWeaponSlot = this;
            weapon.assignedDamageRatio = assignedDamageRatio * assignedDamageRatioMultiplier * entry.damageRatio;
            weapon.particleAlphaMultiply = _particleAlphaMultiply;
            weapon.onDespawned += _forgetWeapon;
            weapon.onFinished += _onWeaponEndAllAttack;
            weapon.jTargetTransformFollower?.Set_JTargetTransform(entry.jTargetTransform, false);
            weapon.jTargetTransformFollower?.ManualUpdate();
        }
    }
}
