namespace ROzuredura;

public enum DamageCreateType { Master, Servant }

/// <summary>What one shot does, fixed when it was fired.</summary>
public record struct AttackInfo
{
    public CompActor compActor;
    public PartyMember partyMember;
    public float assignedDamageRatioOfWeapon, assignedDamageRatioPerShot, calcDamageRatioPerShotSelf;
    public DamageInfo damageInfo;
    public DamageCreateType damageCreateType;
    public int servantIndex;

    /// <summary>Pooled actors are reborn as other fighters while their former shots still fly.</summary>
    public readonly bool IsActorTheSame => compActor.Exists() && compActor.PartyMember == partyMember;
}

/// <summary>The attacker's side of the damage formula.</summary>
public record struct DamageInfo(float damage, int level, string attributeId, Stat stat);
