/*
 * Holds named stats that other rows, such as pair stats, refer to by id and share.
 */
namespace ROzuredura;

public sealed class SubTable_PureStat : SubTable<string, SubTableItem_PureStat>;

public sealed class SubTableItem_PureStat : SubTableItem
{
    public string statId = "";
    public Stat stat = new();
}

public sealed class SubTableParser_PureStat : SubTableParser<string, SubTableItem_PureStat>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("StatId");

    /// <summary>
    /// The bare "{0}" means that the columns carry no suffix, unlike "{0}_Base" in SubTable_Stat.
    /// </summary>
    protected override SubTableItem_PureStat Create(string p_Key, TableRow p_Row) => new()
    {
        statId = p_Key,
        stat = p_Row.Stat("{0}"),
    };
}
