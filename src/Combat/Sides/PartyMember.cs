/*
 * Holds the state of one fighter apart from its actor on the field, so that it exists before and
 * after that actor. It starts with a basic stat and full hp; Refresh_CurrentStat then derives the
 * stats used by shots and the power, and Refresh_DPS turns collected damage into rates. Until the
 * first refresh, currentStat and revisionStat are Stat.Zero.
 */
namespace ROzuredura;

/// <summary>One fighter, before, while and after it stands on the field.</summary>
public sealed partial class PartyMember
{
    private static readonly HostStatic<int> _uidCounter = new(static () => 0);
    private static readonly Stat _unknown = Stat.Zero;

    /// <summary>
    /// Counted up per member made, starting at 0, so two fighters of the same character can be told
    /// apart.
    /// </summary>
    public readonly long uid = _uidCounter.Value++;
    public readonly string characterId;
    public readonly SubTableItem_Character subTableItem;
    public int level, awakeningLevel;

    /// <summary>What it was made with, and what counts now: plain for its shots, flattened for the damage formula.</summary>
    public Stat basicStat, currentStat = _unknown, revisionStat = _unknown;

    public AllyFlagsType myAlly, enemyAlly;
    public bool isSpawned;

    /// <summary>The player may drag it.</summary>
    public bool isUser;
    public string modelResourceName;
    public Servant?[] servant_Array = [];
    public AliveStatus aliveStatus;
    public float hp, maxHp;
    public Vector3 position;

    public float aliveDuration;
    public float totalTriedDamage, totalTriedDamage_WithEnemyDefense, totalRealDamage;
    public float triedDPS, triedDPS_WithEnemyDefense;
    public float powerAmount;

    private CompActor? _compActor;

    private PartyMember(SubTableItem_Character p_SubTableItem, int p_Level, Stat p_BasicStat)
    {
        (subTableItem, characterId, modelResourceName) = (p_SubTableItem, p_SubTableItem.id, p_SubTableItem.modelResourceName);
        (level, basicStat) = (p_Level, p_BasicStat);
        // Hp comes from the basic stat alone; Refresh_CurrentStat doesn't touch it.
        hp = maxHp = p_BasicStat.MaxHp;
    }

    /// <summary>None, with a logged error, while it isn't on the field.</summary>
    public CompActor? CompActor
    {
        get
        {
            if (aliveStatus != AliveStatus.None) return _compActor;
            RulesLog.Error("aliveStatus == AliveStatus.None상황에서는 CompActor를 참조 할 수 없습니다.");
            return null;
        }
        // The setter doesn't check aliveStatus, so the actor can be assigned while it is still
        // None.
        set => _compActor = value;
    }

    /// <summary>
    /// Pool and prefab follow the model, not the character, so fighters with the same model share a
    /// pool name.
    /// </summary>
    public string ActorPoolName => $"{modelResourceName}_A_Prefab";

    public string ActorPrefabPath => $"Character/{modelResourceName}/{modelResourceName}_A_Prefab";

    public float Hp_ByNormalized => hp / maxHp;

    public float Hp_ByPercent => hp / maxHp * 100;

    public float Dps => currentStat.Get_TotalDps(JTableManager.RootTable!);

    /// <summary>
    /// Shows how much of the expected damage was attempted: 150 tried against 100 expected gives
    /// 1.5.
    /// </summary>
    public float triedDPS_PerDPS => triedDPS / currentStat.DamagePerSec;

    public void Refresh_CurrentStat()
    {
        // Starts over from basicStat and drops whatever currentStat held. The order matters, as
        // the revision stat and the power are both worked out from the new currentStat.
        currentStat = basicStat;
        revisionStat = StatRevisionManager.Instance.ToRevisionStat(currentStat);
        powerAmount = currentStat.Get_PowerAmount(JTableManager.RootTable!);
    }

    public void Refresh_DPS()
    {
        // Before any time has passed the rates keep their old values, which avoids dividing by
        // zero. Later, 300 damage in 20 seconds gives 15.
        if (aliveDuration <= 0) return;
        triedDPS = totalTriedDamage / aliveDuration;
        triedDPS_WithEnemyDefense = totalTriedDamage_WithEnemyDefense / aliveDuration;
    }
}
