/*
 * Keeps a LongFloat range and an int weight under each id; the parser copies the columns as they
 * stand and leaves the relation between rangeMin and rangeMax to the data.
 */
namespace ROzuredura;

public sealed class SubTable_RushBonusStage : SubTable<string, SubTableItem_RushBonusStage>;

public sealed class SubTableItem_RushBonusStage : SubTableItem
{
    public string id = "";
    public LongFloat rangeMin;
    public LongFloat rangeMax;
    public int weight;
}

public sealed class SubTableParser_RushBonusStage : SubTableParser<string, SubTableItem_RushBonusStage>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_RushBonusStage Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        rangeMin = p_Row.LongFloat("RangeMin"),
        rangeMax = p_Row.LongFloat("RangeMax"),
        weight = p_Row.Int("Weight"),
    };
}
