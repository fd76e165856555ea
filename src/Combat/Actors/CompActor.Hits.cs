namespace ROzuredura;

public sealed partial class CompActor
{
    /// <summary>A dragon that has just come to a fight is spared for a while.</summary>
    public bool useAliveNoDamage;
    public float aliveNoDamageDuration;

    private double _noDamageEndTime;

    public bool ForceNoDamage { get; set; }

    public bool NoDamage => ForceNoDamage || Now < _noDamageEndTime;

    public void Set_NoDamage(float p_Duration) => _noDamageEndTime = Now + p_Duration;

    /// <summary>The fighter's hit points are those of its parts that count.</summary>
    public void Refresh_PartyMemberGameInfo(bool p_Init)
    {
        float hp = 0;
        foreach (CompBeHittable part in compBeHittable_List)
        {
            if (!part.Exists()) RulesLog.Error("CompActor : compBeHittable이 null입니다.");
            else if (part.isActorHp) hp += part.AssignedHp;
        }
        partyMember!.hp = hp;
        if (p_Init) partyMember.maxHp = hp;
    }

    /// <summary>One of its shots has hit.</summary>
    public void OnHit(float p_PureDamage, float p_DamageWithDefense, float p_RealDamage)
    {
        PartyMember member = partyMember!;
        member.totalTriedDamage += p_PureDamage;
        member.totalTriedDamage_WithEnemyDefense += p_DamageWithDefense;
        member.totalRealDamage += p_RealDamage;
    }

    public void OnBeHit_CompBeHittable()
    {
        Refresh_PartyMemberGameInfo(false);
        OnBeHit?.Invoke(compActorUid);
    }

    /// <summary>The fighter lives as long as one part that counts, but a lost part takes its weapons with it.</summary>
    public void OnDisappearing_CompBeHittable(CompBeHittable p_CompBeHittable)
    {
        killedMeAttackInfo = p_CompBeHittable.lastAttackInfo;
        foreach (CompBeHittable part in compBeHittable_List)
        {
            if (part == p_CompBeHittable || !part.isActorHp || part.AliveStatus != AliveStatus.Alive) continue;
            compWeaponSlot?.Stop_WeaponsOf(p_CompBeHittable);
            return;
        }
        if (AliveStatus == AliveStatus.Alive) AliveStatus = AliveStatus.Disappearing;
    }

    private void Show_DeathEffect()
    {
        if (deathEffectJPoolObject is not { } effect
            || JPool.Spawn(effect.Prototype, Node.Position, Node.Rotation, effect.Prototype.Node.LossyScale) is not { } spawned)
            return;
        if (killedMeAttackInfo is { } attack) Set_DefaultLayer(spawned, attack.partyMember, attack.compActor);
        else if (spawned.Node.Get_LayerType() != LayerType.Default) spawned.Node.Set_LayerRecursively(LayerType.Default);
    }
}
