/*
 * Stores one world boss's best team and stage beside its battle totals.
 */
namespace ROzuredura;

public sealed class DataWorldBossRecord
{
    public string id = "";
    public List<string> bestCharIdList = [];
    public int bestStageIndex;
    public long totalEnterCount;
    public long totalLoseCount;
    public long totalWinCount;
}
