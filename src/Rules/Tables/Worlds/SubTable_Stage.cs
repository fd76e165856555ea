/*
 * Holds stages as lists of spawn waves with the enemies in each. A stage may spread over several
 * table rows: Create makes it from its id alone, and Append adds one wave per row, in row order.
 * The stage's MinClearTime combines the spawn times of its waves and relies on that order.
 */
using System.Xml.Serialization;

namespace ROzuredura;

public sealed class SubTable_Stage : SubTable<string, SubTableItem_Stage>;

public sealed class SubTableItem_Stage
{
    [XmlElement("a")] public string stageId = "";
    [XmlElement("b")] public List<SubTableItem_SpawnInfo> spawnInfo_List = [];

    public float MinClearTime
    {
        get
        {
            float total = 0;
            for (int i = 0; i < spawnInfo_List.Count; i++)
            {
                float time = spawnInfo_List[i].MinClearTime;
                // Takes off the overlap with the previous wave, which goes on for its own time
                // less this wave's burstInterval. Waves of 10 and 8 seconds with an interval of 4
                // overlap by 6, so the second adds 2 and the total is 12.
                if (i > 0) time -= Math.Max(0, spawnInfo_List[i - 1].MinClearTime - spawnInfo_List[i].burstInterval);
                // A wave that ends inside the previous one, or holds no enemies, adds 0 rather
                // than shortening the total.
                total += Math.Max(0, time);
            }
            return total;
        }
    }
}

public sealed class SubTableParser_Stage : SubTableParser<string, SubTableItem_Stage>
{
    private const int MaxEnemyCount = 8;

    protected override string Get_Key(TableRow p_Row) => p_Row.String("StageId");

    protected override SubTableItem_Stage Create(string p_Key, TableRow p_Row) => new()
    {
        stageId = p_Key,
    };

    protected override bool Append(SubTableItem_Stage p_Item, TableRow p_Row)
    {
        var spawn = new SubTableItem_SpawnInfo
        {
            partySpawnerId = p_Row.String("PartySpawnerId"),
            burstInterval = p_Row.Float("BurstInterval"),
            spawnInterval = p_Row.Float("SpawnInterval"),
        };
        foreach (int i in p_Row.Filled("CharacterId_{0}", MaxEnemyCount))
        {
            var enemy = new SubTableItem_EnemyInfo
            {
                characterId = p_Row.String($"CharacterId_{i}"), levelMultiply = p_Row.LongFloat($"Level_{i}"),
                count = p_Row.Int($"Count_{i}"),
            };
            // A level or count of 0 or less is only logged; the enemy still joins the wave.
            if (enemy.levelMultiply <= 0)
                RulesLog.Error($"잘못된 레벨 값입니다. level : {enemy.levelMultiply.ToString()}, tableName : {p_Row.Parser.Name}, stageId : {p_Item.stageId}");
            if (enemy.count <= 0) RulesLog.Error($"잘못된 개수 값입니다. count : {enemy.count}, tableName : {p_Row.Parser.Name}, stageId : {p_Item.stageId}");
            spawn.enemyInfo_List.Add(enemy);
        }
        p_Item.spawnInfo_List.Add(spawn);
        return true;
    }
}

/// <summary>
/// Its MinClearTime counts the gaps between enemies, one fewer than the enemies: counts of 3 and 2
/// at an interval of 2 seconds give 2 * 4 = 8.
/// </summary>
public sealed class SubTableItem_SpawnInfo
{
    [XmlElement("a"), IdOf<SubTableItem_Stage>] public string? stageId;
    [XmlElement("b")] public string partySpawnerId = "";
    [XmlElement("c")] public float burstInterval;
    [XmlElement("d")] public float spawnInterval;
    [XmlElement("e")] public List<SubTableItem_EnemyInfo> enemyInfo_List = [];

    /// <summary>Seconds from the first enemy of the wave to its last.</summary>
    public float MinClearTime => spawnInterval * (enemyInfo_List.Sum(x => x.count) - 1);
}

public sealed class SubTableItem_EnemyInfo
{
    [XmlElement("a"), IdOf<SubTableItem_Character>] public string characterId = "";
    [XmlElement("b")] public LongFloat levelMultiply;
    [XmlElement("c")] public int count;
}
