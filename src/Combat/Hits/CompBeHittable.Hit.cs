/*
 * Works out what a shot does to a part. BeHit asks DamageManager for the result, credits the
 * shooter, lowers the hit points, moves the part on to Disappearing when they fall below 0, and
 * then updates the bar, the numbers and the listeners.
 */
namespace ROzuredura;

public sealed partial class CompBeHittable
{
    private static readonly HostStatic<bool> _noDeathCheat = new(static () => false);
    private static readonly HostStatic<Action<CompActor, bool, bool>?> _onEnemyStruck = new(static () => null);

    /// <summary>Who it was, whether the blow was critical, and whether he has fallen.</summary>
    public static event Action<CompActor, bool, bool> OnEnemyStruck { add => _onEnemyStruck.Value += value; remove => _onEnemyStruck.Value -= value; }

    /// <summary>For developers: nobody dies.</summary>
    public static bool noDeathCheat { get => _noDeathCheat.Value; set => _noDeathCheat.Value = value; }

    /// <summary>None when nothing can happen to the part now. Exactly 0 hit points are no death yet.</summary>
    public DamageResultInfo? BeHit(CompShot p_CompShot)
    {
        if (_aliveStatus != AliveStatus.Alive || compActor is not { } actor || actor.NoDamage) return null;
        AttackInfo attack = p_CompShot.attackInfo;
        lastAttackInfo = attack;

        float pureDamage = attack.damageInfo.damage;
        DamageResultInfo result = DamageManager.Instance.Get_DamageResultInfo(attack.damageInfo, attack.compActor, actor);
        // Comes before the subtraction, because the last value is the damage the part could still
        // take: 30 damage on 10 hit points counts as 10.
        if (attack.IsActorTheSame) attack.compActor.OnHit(pureDamage, result.finalDamage, Math.Min(result.finalDamage, AssignedHp));

        AssignedHp -= result.finalDamage;
        hitMaterialEffect?.Play();
        bool isDead = AssignedHp < 0;
        if (isDead) AssignedHp = 0;
        if (isActorHp) actor.OnBeHit_CompBeHittable();
        // Read before the status changes, since that setter runs the fighter's code and may switch
        // the node off.
        float left = AssignedHp;
        // A part kept from dying stays Alive at 0 hit points and can be hit again.
        if (isDead && !noDeath && !noDeathCheat) AliveStatus = AliveStatus.Disappearing;

        HpBar?.Hp = left;
        if (GameConfig.Instance.showDamage) Show_DamageDetails(p_CompShot, attack, result);
        if (attack.IsActorTheSame && attack.compActor.isSelected) Show_Damage(attack.damageCreateType, result);
        // A fallen part is not yet a fallen enemy: the last flag also needs the fighter himself to
        // be no longer alive.
        if (myAlly == AllyFlagsType.Evil)
            _onEnemyStruck.Value?.Invoke(actor, result.isCritical, isDead && actor.AliveStatus != AliveStatus.Alive);
        return result;
    }
}
