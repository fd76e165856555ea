/*
 * Describes kinds of guild bingo cell by world, phase limit, multiplier and count, plus a special
 * stage flag. The parser only copies the columns under the string Id; placing cells on a board is
 * not done here, and positions are kept in SubTable_GuildBingoCellStatic.
 */
namespace ROzuredura;

public sealed class SubTable_GuildBingoCellDynamic : SubTable<string, SubTableItem_GuildBingoCellDynamic>;

public sealed class SubTableItem_GuildBingoCellDynamic : SubTableItem
{
    public string id = "";
    [IdOf<SubTableItem_World>] public string worldId = "";
    public int maxPhase;
    public int multiply;
    public int count;
    public bool isSpecialStage;
}

public sealed class SubTableParser_GuildBingoCellDynamic : SubTableParser<string, SubTableItem_GuildBingoCellDynamic>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildBingoCellDynamic Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        worldId = p_Row.String("WorldId"),
        maxPhase = p_Row.Int("MaxPhase"),
        multiply = p_Row.Int("Multiply"),
        count = p_Row.Int("Count"),
        isSpecialStage = p_Row.Bool("IsSpecialStage"),
    };
}
