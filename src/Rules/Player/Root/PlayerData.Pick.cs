namespace ROzuredura;

public sealed partial class PlayerData
{
    /// <summary>The seed of one kind of draw.</summary>
    public int Get_Seed(string p_SeedOffsetId) =>
        unchecked(createdSeed + (table.Get_SubTable<SubTable_SeedOffset>().Get_Item(p_SeedOffsetId)?.seedOffset ?? 0));

    /// <summary>Draws one of the weights. The same seed and phase give the same index on every side; -1 when none can be drawn.</summary>
    public static int Pick_Index(IReadOnlyList<int> p_WeightList, long p_Seed, long p_Phase)
    {
        if (p_WeightList.Count == 0)
        {
            RulesLog.Error("weightList의 Count가 0입니다.");
            return -1;
        }
        int total = 0;
        for (int i = 0; i < p_WeightList.Count; i++) total += p_WeightList[i];

        int drawn = RandomUtil.Range(p_Seed, 1, total, p_Phase);
        int sum = 0;
        for (int i = 0; i < p_WeightList.Count; i++)
        {
            int before = sum;
            sum += p_WeightList[i];
            if (before < drawn && drawn <= sum) return i;
        }
        RulesLog.Error($"PickIndex Error. __randomInt : {drawn}, __totalWeight : {total}");
        return -1;
    }
}
