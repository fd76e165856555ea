/*
 * Stores a score and a count for each guild bingo line entry under a string Id; the line's
 * direction and index are kept separately, in SubTable_GuildBingoLineStatic.
 */
namespace ROzuredura;

public sealed class SubTable_GuildBingoLineDynamic : SubTable<string, SubTableItem_GuildBingoLineDynamic>;

public sealed class SubTableItem_GuildBingoLineDynamic : SubTableItem
{
    public string id = "";
    public int score;
    public int count;
}

public sealed class SubTableParser_GuildBingoLineDynamic : SubTableParser<string, SubTableItem_GuildBingoLineDynamic>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildBingoLineDynamic Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        score = p_Row.Int("Score"),
        count = p_Row.Int("Count"),
    };
}
