/*
 * Works out a hit in fixed steps and keeps the figure of each step in a public field. OnLoad fills
 * the attribute matrix from the table. Get_DamageResultInfo copies both sides of a hit into the
 * shared fields, runs Calc_Damage and returns the outcome. There is one set of fields, so the next
 * hit writes over them.
 */
namespace ROzuredura;

/// <summary>What a hit takes away. The figures of the last hit stay to be looked at.</summary>
public sealed class DamageManager : JScriptableSingleton<DamageManager>
{
    public float damage;
    public CompActor? attacker, behitter;
    public string attackerAttributeId = "", behitterAttributeId = "";
    public int attackerLevel;
    public Stat attackerStat = new(), behitterStat = new();

    /// <summary>What an attribute adds against another one, in the order of their table.</summary>
    public float[,] addAttributeDamageRatio2DArray = new float[0, 0];

    public float baseDamage, baseDefense;
    public bool isCritical;
    public float criticalDamage, defenseWithIgnoreDefense, damageDereasingRate, decreasedDamage;
    public float damageWithAttributeAddDamage, damageWithIgnoreDamage, finalDamage;

    private readonly Dictionary<string, int> _attributeIndexDic = new(StringComparer.Ordinal);

    [Template("ScriptableSingleton/DamageManager")]
    private static Node Template() => new("DamageManager") { new DamageManager() };

    protected override void OnLoad()
    {
        SubTableItem_Attribute[] rows = [.. JTableManager.RootTable!.Get_SubTable<SubTable_Attribute>().tableItem_Dic.Values];
        addAttributeDamageRatio2DArray = new float[rows.Length, rows.Length];
        for (int i = 0; i < rows.Length; i++)
        {
            _attributeIndexDic[rows[i].attributeId] = i;
            // The row is the attacker and the column the defender. Each attribute's array must
            // follow the order of the table and have an entry for every row.
            for (int j = 0; j < rows.Length; j++) addAttributeDamageRatio2DArray[i, j] = rows[i].attributeAddDamage_Array[j];
        }
    }

    public DamageResultInfo Get_DamageResultInfo(in DamageInfo p_DamageInfo, CompActor? p_Attacker, CompActor p_Behitter)
    {
        // A target without a party member gives 0 damage and no critical hit, and the figures of
        // the hit before stay.
        if (p_Behitter.PartyMember is not { } member) return default;
        damage = p_DamageInfo.damage;
        (attacker, behitter) = (p_Attacker, p_Behitter);
        (attackerAttributeId, behitterAttributeId) = (p_DamageInfo.attributeId, member.subTableItem.mainAttributeId);
        attackerLevel = p_DamageInfo.level;
        (attackerStat, behitterStat) = (p_DamageInfo.stat, member.revisionStat);
        Calc_Damage();
        return new(finalDamage, isCritical);
    }

    public void Calc_Damage()
    {
        if (!attacker.Exists() || !behitter.Exists()) return;
        float d = baseDamage = damage;
        baseDefense = behitterStat.Defense;

        // NextSingle stays below 1, so a chance of 1 always succeeds and a chance of 0 never does.
        isCritical = Stage.Current.Random.NextSingle() < attackerStat.CriticalChance;
        if (isCritical) d = criticalDamage = d * attackerStat.CriticalDamage;

        defenseWithIgnoreDefense = Math.Max(baseDefense * (1 - attackerStat.IgnoreDefense), 0);
        damageDereasingRate = Stat.Get_DamageDecreasingRate(JTableManager.RootTable!, defenseWithIgnoreDefense, attackerLevel);
        d = decreasedDamage = d * (1 - damageDereasingRate);

        float advantage = addAttributeDamageRatio2DArray[_attributeIndexDic[attackerAttributeId], _attributeIndexDic[behitterAttributeId]];
        // With 80 left after defense, an advantage of 0.5 and a reinforcement of 0.1 give 80 * 1.6
        // = 128. A target with an IgnoreDamage of 0.25 then takes 96.
        d = damageWithAttributeAddDamage = d * (advantage + attackerStat.ReinforceAttribute + 1);

        d = damageWithIgnoreDamage = d * (1 - behitterStat.IgnoreDamage);
        // However strong the defense, a hit that is worked out takes at least 1.
        finalDamage = Math.Max(d, 1);
    }
}
