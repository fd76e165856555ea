/*
 * Picks a multiplier by the ratio of the cleared stage to the best stage, from rows that each
 * cover a range of that ratio.
 */
namespace ROzuredura;

public sealed class SubTable_ComebackMultiply : SubTable<string, SubTableItem_ComebackMultiply>
{
    public LongFloat Get_Multiply(int p_ClearedStageIndex, int p_BestStageIndex)
    {
        // -1 would make the divisor below 0, so it's answered first with a neutral 1.
        if (p_BestStageIndex == -1) return 1;
        // Indexes count from 0, hence the + 1 on both; the cast keeps the fraction. Cleared 4 and
        // best 9 give 5 / 10 = 0.5.
        LongFloat ratio = ((LongFloat)p_ClearedStageIndex + 1) / (p_BestStageIndex + 1);
        foreach (SubTableItem_ComebackMultiply item in tableItem_Dic.Values)
        {
            // The lower bound is included and the upper isn't: at 0.5, a row of 0.5 to 0.8 matches
            // and one of 0.2 to 0.5 doesn't.
            if (item.stageMin <= ratio && ratio < item.stageMax) return item.multiply;
        }
        RulesLog.Error("!");
        return 1;
    }
}

public sealed class SubTableItem_ComebackMultiply : SubTableItem
{
    public string id = "";
    public LongFloat stageMin;
    public LongFloat stageMax;
    public LongFloat multiply;
}

public sealed class SubTableParser_ComebackMultiply : SubTableParser<string, SubTableItem_ComebackMultiply>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_ComebackMultiply Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        stageMin = p_Row.LongFloat("StageMin"),
        stageMax = p_Row.LongFloat("StageMax"),
        multiply = p_Row.LongFloat("Multiply"),
    };

    /// <summary>The first row of an id wins.</summary>
    protected override bool Append(SubTableItem_ComebackMultiply p_Item, TableRow p_Row) => true;
}
