namespace ROzuredura.Authoring;

/// <summary>Dragons of one kind that fight side by side.</summary>
internal readonly record struct Fighter(Stat Stat, int Level, string AttributeId, int Count = 1);

/// <summary>
/// Tells a battle's end from the shared damage formula alone: who has killed the waves before time or life runs out.
/// In a crowd one shot hits several, at a single enemy some miss, and every wave takes a moment to arrive.
/// </summary>
internal sealed class BattleEstimate(Table table)
{
    private const double CrowdHitShare = 1.27, LoneHitShare = 0.8, ArrivalSeconds = 1.5;

    /// <summary>Of a fight between players: what a round's beginning takes, and how finely it is computed.</summary>
    private const double RoundSeconds = 3.5, StepSeconds = 0.1;

    private readonly SubTable_Attribute _attributes = table.Get_SubTable<SubTable_Attribute>();
    private readonly Dictionary<(string, int), Fighter> _enemies = [];

    /// <summary>The seconds that each wave took; fewer waves than the stage has mean a defeat.</summary>
    public List<double> Fight(IReadOnlyList<Fighter> team, StageTotalInfo stage, double timeLimit, bool isTimedPerWave = false)
    {
        List<double> waves = [];
        double fullLife = team.Sum(fighter => fighter.Stat.MaxHp * fighter.Count), life = fullLife, time = 0;
        double defense = team.Sum(fighter => fighter.Stat.Defense * fighter.Count) / Math.Max(1, team.Sum(fighter => fighter.Count));
        double ignored = team.Sum(fighter => fighter.Stat.IgnoreDamage * fighter.Count) / Math.Max(1, team.Sum(fighter => fighter.Count));
        foreach (SubTableItem_SpawnInfo wave in stage.stageSubTableItem.spawnInfo_List)
        {
            double killing = 0, suffering = 0;
            foreach (SubTableItem_EnemyInfo row in wave.enemyInfo_List)
            {
                Fighter enemy = GetEnemy(row.characterId, (int)(stage.baseLevel * row.levelMultiply));
                double damage = team.Sum(fighter => DamagePerSecond(fighter, enemy) * fighter.Count);
                killing += enemy.Stat.MaxHp * row.count / damage / (row.count > 1 ? CrowdHitShare : LoneHitShare);
                suffering += DamagePerSecond(enemy, defense, ignored) * row.count * (0.5 + 0.5 / row.count);
            }
            double standing = (1 + life / fullLife) / 2;
            double seconds = Math.Max(killing / standing, wave.MinClearTime) + ArrivalSeconds;
            time = isTimedPerWave ? seconds : time + seconds;
            life -= suffering * CrowdHitShare * seconds;
            if (life <= 0 || time > timeLimit) break;
            waves.Add(seconds);
        }
        return waves;
    }

    /// <summary>What a team deals in a whole duel: all that has fallen, and of the next boss what time allows.</summary>
    public double GetDamage(IReadOnlyList<Fighter> team, StageTotalInfo duel, double timeLimit)
    {
        int fallen = Fight(team, duel, timeLimit, isTimedPerWave: true).Count;
        return duel.stageSubTableItem.spawnInfo_List.Take(fallen + 1).Sum(wave =>
        {
            SubTableItem_EnemyInfo row = wave.enemyInfo_List[0];
            Fighter boss = GetEnemy(row.characterId, (int)(duel.baseLevel * row.levelMultiply));
            return Math.Min(boss.Stat.MaxHp, team.Sum(fighter => DamagePerSecond(fighter, boss) * fighter.Count) * LoneHitShare * timeLimit);
        });
    }

    /// <summary>
    /// How long a fight between players lasts, and who wins. When a team has fallen its next comes, and who lives fights on with what life is left.
    /// Whoever attacks loses when the time is up.
    /// </summary>
    public (bool IsWon, double Seconds) Fight(NetDataPVPDeck attackers, NetDataPVPDeck defenders, double timeLimit)
    {
        (Queue<Fighter[]> own, Queue<Fighter[]> others) = (GetTeams(attackers), GetTeams(defenders));
        (double ownLife, double othersLife, double seconds) = (1, 1, 0);
        while (own.TryPeek(out Fighter[]? team) && others.TryPeek(out Fighter[]? enemies))
        {
            (double hurting, double suffering) = (GetLossPerSecond(enemies, team), GetLossPerSecond(team, enemies));
            for (seconds += RoundSeconds; ownLife > 0 && othersLife > 0; seconds += StepSeconds)
            {
                if (seconds >= timeLimit) return (false, timeLimit);
                (ownLife, othersLife) = (
                    ownLife - suffering * (1 + othersLife) / 2 * StepSeconds, othersLife - hurting * (1 + ownLife) / 2 * StepSeconds);
            }
            if (ownLife <= 0) (_, ownLife) = (own.Dequeue(), 1);
            if (othersLife <= 0) (_, othersLife) = (others.Dequeue(), 1);
        }
        return (others.Count == 0, seconds);
    }

    private Queue<Fighter[]> GetTeams(NetDataPVPDeck deck) => new(deck.netDataTeamPreset_List.Select(team => team.netDataCharacter_List.Select(dragon =>
        new Fighter(
            StatRevisionManager.Instance.ToRevisionStat(dragon.stat), dragon.level,
            table.Get_SubTable<SubTable_Character>().Get_Item(dragon.characterId)!.mainAttributeId)).ToArray()));

    /// <summary>The share of a team's whole life that others take away while both are at full strength.</summary>
    private double GetLossPerSecond(Fighter[] team, Fighter[] others) =>
        others.Sum(attacker => team.Average(target => DamagePerSecond(attacker, target))) / team.Sum(static target => target.Stat.MaxHp);

    private Fighter GetEnemy(string id, int level)
    {
        if (_enemies.TryGetValue((id, level), out Fighter known)) return known;
        SubTableItem_Character row = table.Get_SubTable<SubTable_Character>().Get_Item(id)!;
        int statLevel = Stat.Get_StatLevel(level, row.addStatLevel, row.addStatLevelRatio);
        return _enemies[(id, level)] = new(row.StatSubTableItem!.Get_Stat(statLevel), level, row.mainAttributeId);
    }

    private double DamagePerSecond(Fighter attacker, Fighter target)
    {
        float armor = Math.Max(0, target.Stat.Defense * (1 - attacker.Stat.IgnoreDefense));
        SubTableItem_Attribute row = _attributes.Get_Item(attacker.AttributeId)!;
        float matrix = row.attributeAddDamage_Array[_attributes.tableItem_Dic.IndexOf(target.AttributeId)];
        return DamagePerSecond(attacker, armor, target.Stat.IgnoreDamage) * (1 + matrix + attacker.Stat.ReinforceAttribute);
    }

    private double DamagePerSecond(Fighter attacker, double armor, double ignored)
    {
        Stat stat = attacker.Stat;
        double chance = Math.Min(1, stat.CriticalChance), critical = 1 - chance + chance * stat.CriticalDamage;
        return stat.DamagePerSec * critical * (
            1 - Stat.Get_DamageDecreasingRate(table, (float)armor, attacker.Level)) * (1 - Math.Min(0.95, ignored));
    }
}
