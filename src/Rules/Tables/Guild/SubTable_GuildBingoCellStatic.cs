/*
 * Gives each guild bingo cell position a string Id, with its row and column read as integers; the
 * parser makes no range check, so the indexes are exactly what the data says.
 */
namespace ROzuredura;

public sealed class SubTable_GuildBingoCellStatic : SubTable<string, SubTableItem_GuildBingoCellStatic>;

public sealed class SubTableItem_GuildBingoCellStatic : SubTableItem
{
    public string id = "";
    public int rowIndex;
    public int colIndex;
}

public sealed class SubTableParser_GuildBingoCellStatic : SubTableParser<string, SubTableItem_GuildBingoCellStatic>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildBingoCellStatic Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        rowIndex = p_Row.Int("RowIndex"),
        colIndex = p_Row.Int("ColIndex"),
    };
}
