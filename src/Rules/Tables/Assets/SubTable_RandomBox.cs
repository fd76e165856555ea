/*
 * Loads random boxes, each built from one or more text rows, and lists what they can give. The
 * parser takes names and seed offset from the first row of an id, then Append adds one
 * SubTableItem_RandomBoxRow for each text row, the first included. Check walks the filled table
 * and logs rewards whose asset is unknown, so the asset dictionary must be filled before it runs.
 */
namespace ROzuredura;

public sealed class SubTable_RandomBox : SubTable<string, SubTableItem_RandomBox>
{
    public override void Check()
    {
        foreach (SubTableItem_RandomBox box in tableItem_Dic.Values)
        {
            for (int i = 0; i < box.subGroup_List.Count; i++)
            {
                foreach (SubTableItem_RewardAsset reward in box.subGroup_List[i].rewardAsset_List)
                {
                    if (!table.assetSubTableItem_Dic.ContainsKey(reward.assetId))
                        RulesLog.Error($"AssetId가 존재하지 않습니다. randomBoxId : {box.assetId}, subGroupIndex : {i}, assetId : {reward.assetId}");
                }
            }
        }
    }
}

public sealed class SubTableItem_RandomBox : AssetSubTableItem
{
    [IdOf<SubTableItem_SeedOffset>] public string seedOffsetId = "";
    public List<SubTableItem_RandomBoxRow> subGroup_List = [];

    public override Type AssetType => typeof(AssetRandomBox);

    /// <summary>
    /// Flattens the rows in text order; an asset given by two rows appears twice.
    /// </summary>
    public List<SubTableItem_RewardAsset> Get_SubTableItem_RewardAsset_List() => [.. subGroup_List.SelectMany(x => x.rewardAsset_List)];

    /// <summary>How likely each content is, in percent. Each group comes by its first row's probability and gives one of its rows.</summary>
    public IEnumerable<(string assetId, float percent)> Get_Chance_List() =>
        from rows in subGroup_List.GroupBy(static row => row.subGroupIndex).Select(static rows => rows.ToList())
        let all = rows.Sum(static row => (float)row.weightInSubGroup)
        from row in rows
        from reward in row.rewardAsset_List
        select (reward.assetId, rows[0].probability * (rows.Count == 1 ? 1 : row.weightInSubGroup / all));

    public string ToLog(string p_Indent) =>
        $"{p_Indent}randomBoxId : {assetId}\n{p_Indent}seedOffsetId : {seedOffsetId}\n{p_Indent}iconName : {iconName}\n"
        + string.Concat(subGroup_List.Select(x => x.ToLog(p_Indent + "\t") + "\n"));
}

public sealed class SubTableParser_RandomBox : SubTableParser<string, SubTableItem_RandomBox>
{
    /// <summary>
    /// Bounds the reward columns to AssetId_0 through AssetId_8; a tenth one needs a higher bound.
    /// </summary>
    private const int MaxRewardCount = 9;

    protected override string Get_Key(TableRow p_Row) => p_Row.String("randomBoxId");

    protected override SubTableItem_RandomBox Create(string p_Key, TableRow p_Row) => new()
    {
        assetId = p_Key,
        iconName = p_Row.String("IconName"),
        strId_Name = p_Row.String("StrId_Name"),
        strId_UnitFormat = p_Row.String("StrId_UnitFormat"),
        seedOffsetId = p_Row.String("SeedOffsetId"),
    };

    protected override bool Append(SubTableItem_RandomBox p_Item, TableRow p_Row)
    {
        var row = new SubTableItem_RandomBoxRow
        {
            probability = p_Row.Int("Probability"),
            subGroupIndex = p_Row.Int("SubGroupIndex"),
            weightInSubGroup = p_Row.Int("WeightInSubGroup"),
        };
        // The header decides where the family ends, not the cell: an empty AssetId_1 is passed
        // over, but a missing AssetId_1 column hides AssetId_2.
        for (int i = 0; i < MaxRewardCount && p_Row.Parser.ContainsKey($"AssetId_{i}"); i++)
        {
            var reward = new SubTableItem_RewardAsset
            {
                assetId = p_Row.String($"AssetId_{i}"), min = p_Row.Int($"Min_{i}"), max = p_Row.Int($"Max_{i}"),
            };
            // A slot needs an asset and a positive bound, so 0 to 5 is kept and 0 to 0 is dropped.
            // List positions may therefore differ from column numbers.
            if (reward.assetId != "" && (reward.min > 0 || reward.max > 0)) row.rewardAsset_List.Add(reward);
        }
        // A row without rewards is kept too, since its weight still counts in the total of its
        // group.
        p_Item.subGroup_List.Add(row);
        return true;
    }
}

public sealed class SubTableItem_RandomBoxRow
{
    public int probability;
    public int subGroupIndex;
    /// <summary>
    /// Shares the group's probability among its rows: with probability 50 and weights 30 and 70,
    /// Get_Chance_List gives 15 and 35 percent. A group of one row ignores the weight.
    /// </summary>
    public int weightInSubGroup;
    public List<SubTableItem_RewardAsset> rewardAsset_List = [];

    public string ToLog(string p_Indent) =>
        $"{p_Indent}probability : {probability}\n{p_Indent}subGroupIndex : {subGroupIndex}\n{p_Indent}weightInSubGroup : {weightInSubGroup}\n"
        + string.Concat(rewardAsset_List.Select(x => x.ToLog(p_Indent + "\t") + "\n"));
}

public sealed class SubTableItem_RewardAsset
{
    public string assetId = "";
    public int min;
    public int max;

    public string ToLog(string p_Indent) => $"{p_Indent}assetId : {assetId}\n{p_Indent}min : {min}\n{p_Indent}max : {max}\n";
}
