/*
 * Builds a guild emblem out of five layers, one for each GuildSymbolType. Init makes the default
 * layers and routes each through Set, while RandomInit starts from those defaults and then draws
 * ids and colours for the first three. Compare and Duplicate go layer by layer, so every layer
 * must exist before they are called.
 */
namespace ROzuredura;

public sealed class DataGuildEmblem
{
    public DataGuildSymbol outline = null!;
    public DataGuildSymbol background = null!;
    public DataGuildSymbol symbol1 = null!;
    public DataGuildSymbol symbol2 = null!;
    public DataGuildSymbol symbol3 = null!;

    public void Init()
    {
        foreach (GuildSymbolType type in Enum.GetValues<GuildSymbolType>())
        {
            DataGuildSymbol symbol = new();
            symbol.Init(type);
            Set(symbol);
        }
    }

    /// <summary>
    /// Needs at least two ids: the first for the outline, the second for symbol1. The background
    /// ignores the id it is handed and keeps its fixed one. Symbol2 and symbol3 stay as Init left
    /// them.
    /// </summary>
    public void RandomInit(string[] p_Ids)
    {
        Init();
        outline.RandomInit(GuildSymbolType.Outline, p_Ids[0]);
        background.RandomInit(GuildSymbolType.Background, p_Ids[0]);
        symbol1.RandomInit(GuildSymbolType.Symbol1, p_Ids[1]);
        // The order matters: the background is settled against the outline first, since symbol1 is
        // then judged against the background's final colour.
        Repaint(background, outline.color);
        Repaint(symbol1, background.color);
    }

    /// <summary>
    /// Stores the object itself, not a copy, in the slot its own type names. An undefined type
    /// changes nothing.
    /// </summary>
    public void Set(DataGuildSymbol p_Symbol)
    {
        switch (p_Symbol.type)
        {
            case GuildSymbolType.Outline: outline = p_Symbol; break;
            case GuildSymbolType.Background: background = p_Symbol; break;
            case GuildSymbolType.Symbol1: symbol1 = p_Symbol; break;
            case GuildSymbolType.Symbol2: symbol2 = p_Symbol; break;
            case GuildSymbolType.Symbol3: symbol3 = p_Symbol; break;
        }
    }

    public DataGuildSymbol? Get(GuildSymbolType p_Type) => p_Type switch
    {
        GuildSymbolType.Outline => outline,
        GuildSymbolType.Background => background,
        GuildSymbolType.Symbol1 => symbol1,
        GuildSymbolType.Symbol2 => symbol2,
        GuildSymbolType.Symbol3 => symbol3,
        _ => null,
    };

    public bool Compare(DataGuildEmblem p_Other) =>
        outline.Compare(p_Other.outline) && background.Compare(p_Other.background)
        && symbol1.Compare(p_Other.symbol1) && symbol2.Compare(p_Other.symbol2) && symbol3.Compare(p_Other.symbol3);

    public DataGuildEmblem Duplicate() => new()
    {
        outline = outline.Duplicate(),
        background = background.Duplicate(),
        symbol1 = symbol1.Duplicate(),
        symbol2 = symbol2.Duplicate(),
        symbol3 = symbol3.Duplicate(),
    };

    /// <summary>Draws again until the layer can be told from what lies around it.</summary>
    private static void Repaint(DataGuildSymbol p_Layer, DataGuildSymbol.Color p_Ground)
    {
        // The salt grows by 1000, more than the millisecond part of the seed can reach, so later
        // rounds get new seeds even within one millisecond. A fitting colour exists for every
        // drawn ground: black (0) for a brightness above 75, the lightest shade (225) for one
        // below 150.
        for (int salt = (int)p_Layer.type; !p_Layer.color.StandsOut(p_Ground); salt += 1000) p_Layer.color = DataGuildSymbol.Color.Random(salt);
    }

    public override string ToString() =>
        $"{{{{ DataGuildEmblem }}}}\noutline: {outline}\nbackground: {background}\nsymbol1: {symbol1}\nsymbol2: {symbol2}\nsymbol3: {symbol3}";
}
