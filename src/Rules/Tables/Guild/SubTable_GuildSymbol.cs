/*
 * Lists the sprites and mask sprites for guild symbols, sorted into types that callers can ask for
 * separately.
 */
namespace ROzuredura;

public sealed class SubTable_GuildSymbol : SubTable<string, SubTableItem_GuildSymbol>
{
    /// <summary>
    /// Builds a new list on each call, so callers may change it without touching the table. It is
    /// empty, not null, when no symbol has the type.
    /// </summary>
    public List<SubTableItem_GuildSymbol> Get_Items(GuildSymbolType p_SymbolType) =>
        [.. tableItem_Dic.Values.Where(x => x.symbolType == p_SymbolType)];
}

public sealed class SubTableItem_GuildSymbol : SubTableItem
{
    public string id = "";
    public GuildSymbolType symbolType;
    public string spriteImage = "";
    public string maskSpriteImage = "";
}

public sealed class SubTableParser_GuildSymbol : SubTableParser<string, SubTableItem_GuildSymbol>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_GuildSymbol Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        symbolType = p_Row.Enum<GuildSymbolType>("Type"),
        spriteImage = p_Row.String("SpriteImage"),
        maskSpriteImage = p_Row.String("MaskSpriteImage"),
    };
}
