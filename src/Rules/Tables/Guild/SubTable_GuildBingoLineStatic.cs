/*
 * Identifies each guild bingo line by direction and index under a string Id.
 */
namespace ROzuredura;

public sealed class SubTable_GuildBingoLineStatic : SubTable<string, SubTableItem_GuildBingoLineStatic>;

public sealed class SubTableItem_GuildBingoLineStatic : SubTableItem
{
    public string id = "";
    public BingoLineType lineType;
    public int index;
}

public sealed class SubTableParser_GuildBingoLineStatic : SubTableParser<string, SubTableItem_GuildBingoLineStatic>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildBingoLineStatic Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        lineType = p_Row.Enum<BingoLineType>("LineType"),
        index = p_Row.Int("Index"),
    };
}

/// <summary>
/// Length equals 2, the number of members before it; a new direction goes ahead of it to keep that
/// true.
/// </summary>
public enum BingoLineType { Horizontal, Vertical, Length }
