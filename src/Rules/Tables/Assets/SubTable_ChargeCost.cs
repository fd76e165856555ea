/*
 * Gives what a charge costs, by how many charges have gone before or are asked for, as
 * p_ChargeCount. Rows that share an Id build one item, a step per row in text order, and the
 * getters read the step.
 */
namespace ROzuredura;

public sealed class SubTable_ChargeCost : SubTable<string, SubTableItem_ChargeCost>;

public sealed class SubTableItem_ChargeCost : SubTableItem
{
    public string chargeCostId = "";
    [IdOf<AssetSubTableItem>] public List<string> costAssetId_List = [];
    public List<int> costAssetCount_List = [];

    /// <summary>
    /// Counts past the last step stay on it: with 3 steps, a count of 5 reads index 2.
    /// </summary>
    public string Get_CostAssetId(int p_ChargeCount) => costAssetId_List[Math.Min(p_ChargeCount, costAssetId_List.Count - 1)];

    public int Get_CostAssetCount(int p_ChargeCount) => costAssetCount_List[Math.Min(p_ChargeCount, costAssetCount_List.Count - 1)];
}

public sealed class SubTableParser_ChargeCost : SubTableParser<string, SubTableItem_ChargeCost>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_ChargeCost Create(string p_Key, TableRow p_Row) => new()
    {
        chargeCostId = p_Key,
    };

    /// <summary>
    /// Both lists grow together, so one index means the same text row in each. True lets an Id
    /// repeat.
    /// </summary>
    protected override bool Append(SubTableItem_ChargeCost p_Item, TableRow p_Row)
    {
        p_Item.costAssetId_List.Add(p_Row.String("CostAssetId"));
        p_Item.costAssetCount_List.Add(p_Row.Int("CostAssetCount"));
        return true;
    }
}
