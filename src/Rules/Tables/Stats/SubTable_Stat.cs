/*
 * Holds the growth of stats and their costs by level. The row keeps the base, step and square
 * parts, and its methods combine them for a given level.
 */
namespace ROzuredura;

public sealed class SubTable_Stat : SubTable<string, SubTableItem_Stat>;

public sealed class SubTableItem_Stat : SubTableItem
{
    public string statId = "";
    public Stat baseStat = new();
    public Stat addStat = new();
    public Stat squareStat = new();
    public long baseCost;
    public long addCost;
    public LongFloat costRevision1;
    public long baseCost2;
    public long addCost2;
    public LongFloat cost2Revision1;

    /// <summary>
    /// Passes the row's table on, so the row must be linked first; the two cost methods do not use
    /// it.
    /// </summary>
    public Stat Get_Stat(int p_StatLevel) => Stat.Get_Stat(table, p_StatLevel, baseStat, addStat, squareStat);

    public LongFloat Get_Cost(int p_CostLevel) => Stat.Get_Cost(p_CostLevel, baseCost, addCost, costRevision1);

    /// <summary>
    /// Counts from level 1000, where the cost is baseCost2. With baseCost2 100, addCost2 10 and
    /// cost2Revision1 50, level 1100 gives 100 / 50 = 2 steps and a cost of 120.
    /// </summary>
    public long Get_Cost2(int p_CharLevel) => baseCost2 + addCost2 * (long)((LongFloat)(p_CharLevel - 1000) / cost2Revision1);
}

public sealed class SubTableParser_Stat : SubTableParser<string, SubTableItem_Stat>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("ID");

    protected override SubTableItem_Stat Create(string p_Key, TableRow p_Row) => new()
    {
        statId = p_Key,
        baseStat = p_Row.Stat("{0}_Base"),
        addStat = p_Row.Stat("{0}_AddPerLevel"),
        squareStat = p_Row.Stat("{0}_Square"),
        baseCost = p_Row.Int("Cost_Base"),
        addCost = p_Row.Int("Cost_AddPerLevel"),
        costRevision1 = p_Row.LongFloat("Cost_revision1"),
        baseCost2 = p_Row.Int("Cost2_Base"),
        addCost2 = p_Row.Int("Cost2_AddPerLevel"),
        cost2Revision1 = p_Row.LongFloat("Cost2_revision1"),
    };
}
