/*
 * Defines pairs of weights, one for success and one for failure, in which an entry is known by its
 * place in the table.
 */
namespace ROzuredura;

public sealed class SubTable_SearchDragonTamingEffect : SubTable<int, SubTableItem_SearchDragonTamingEffect>;

public sealed class SubTableItem_SearchDragonTamingEffect : SubTableItem
{
    public int index;
    public int weightOnSuccess;
    public int weightOnFail;
}

public sealed class SubTableParser_SearchDragonTamingEffect : SubTableParser<int, SubTableItem_SearchDragonTamingEffect>
{
    /// <summary>
    /// The row's position is the key, so inserting or moving a row renumbers the entries after it.
    /// </summary>
    protected override int Get_Key(TableRow p_Row) => p_Row.Index;

    protected override SubTableItem_SearchDragonTamingEffect Create(int p_Key, TableRow p_Row) => new()
    {
        index = p_Key,
        weightOnSuccess = p_Row.Int("WeightOnSuccess"),
        weightOnFail = p_Row.Int("WeightOnFail"),
    };
}
