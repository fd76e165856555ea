/*
 * Tracks which world boss the player faces, from when it can be fought, and the record kept for
 * each boss. GetNextId and GetNextActiveUtcTime only calculate the next boss and its time from the
 * player's seed and the phase. They assign nothing, so the caller stores the results in the public
 * fields.
 */
namespace ROzuredura;

/// <summary>The world boss of the day. After a win the next boss and its hour are drawn from the player's seed.</summary>
public sealed class SubPlayerData_WorldBoss : SubPlayerData
{
    /// <summary>Bosses beaten so far, which is also the phase of the next draw.</summary>
    public int phase;
    public string worldBossId = "";
    public DateTime activeUtcTime;
    public int stageIndex;
    public SerializableDictionary<string, DataWorldBossRecord> dataRecordDic = [];

    public sealed class WorldBossInfo
    {
        public SubTableItem_WorldBossConfig? worldBossConfigSubTableItem;
        public SubTableItem_World? worldSubTableItem;
    }

    public override void SetInitialData()
    {
        AddDataFromTable(playerData.table);
        worldBossId = "WorldBoss_Neutral";
        // The first boss is open from the moment the player was created, without a wait.
        activeUtcTime = playerData.createdDateTime;
    }

    public override bool AddDataFromTable(Table p_Table)
    {
        foreach (SubTableItem_WorldBossConfig boss in p_Table.Get_SubTable<SubTable_WorldBossConfig>().tableItem_Dic.Values)
            dataRecordDic.TryAdd(boss.id, new() { id = boss.id });
        return true;
    }

    public override void Contract_Data() { }

    public DataWorldBossRecord? GetDateRecord(string p_WorldBossId) =>
        dataRecordDic.Get_Valid(p_WorldBossId, $"해당 키가 존재하지 않습니다. dic : {nameof(dataRecordDic)}, key : ");

    /// <summary>
    /// The exact opening moment already counts as active.
    /// </summary>
    public bool IsActiveWorldBoss(DateTime p_UtcNow) => p_UtcNow >= activeUtcTime;

    public string GetNextId()
    {
        var bosses = playerData.table.Get_SubTable<SubTable_WorldBossConfig>().tableItem_Dic.Values;
        // The drawn number is a position among the table's rows, so adding or reordering rows can
        // change which boss comes next. An empty table makes ElementAt throw.
        return bosses.ElementAt(RandomUtil.Range(playerData.createdSeed, 0, bosses.Count - 1, phase)).id;
    }

    public DateTime GetNextActiveUtcTime(DateTime p_UtcNow)
    {
        int min = playerData.table.Get_ConfigInt(ConfigId.WorldBossActiveHourRangeMin);
        int max = playerData.table.Get_ConfigInt(ConfigId.WorldBossActiveHourRangeMax);
        // The wait is drawn in hours between the two configured limits, with the same seed and
        // phase as the boss.
        return p_UtcNow.AddForAction(TimeSpan.FromHours(RandomUtil.Range(playerData.createdSeed, min, max, phase)));
    }

    /// <summary>
    /// Never returns null itself. An unknown boss leaves both fields null, and a known boss whose
    /// world is missing leaves only the world null.
    /// </summary>
    public WorldBossInfo GetWorldBossInfo(string p_WorldBossId)
    {
        SubTableItem_WorldBossConfig? boss = playerData.table.Get_SubTable<SubTable_WorldBossConfig>().Get_Item(p_WorldBossId);
        return new()
        {
            worldBossConfigSubTableItem = boss,
            worldSubTableItem = boss == null ? null : playerData.table.Get_SubTable<SubTable_World>().Get_Item(boss.worldId),
        };
    }
}
