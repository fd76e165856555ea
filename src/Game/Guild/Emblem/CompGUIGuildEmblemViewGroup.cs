/*
 * Shows an emblem by handing each symbol to the view of the same type. Init goes through the enum
 * and calls Set, which finds the view with Get.
 */
namespace ROzuredura;

/// <summary>The emblem of a guild, layer by layer.</summary>
public sealed class CompGUIGuildEmblemViewGroup : Component
{
    public CompGUIGuildEmblemViewItem? outline, background, symbol1, symbol2, symbol3;

    public void Init(DataGuildEmblem p_Emblem)
    {
        // A layer the emblem lacks is skipped, so its view is left as it was.
        foreach (GuildSymbolType type in Enum.GetValues<GuildSymbolType>())
            if (p_Emblem.Get(type) is { } symbol) Set(symbol);
    }

    /// <summary>
    /// A type without a view is ignored.
    /// </summary>
    public void Set(DataGuildSymbol p_Symbol) => Get(p_Symbol.type)?.Init(p_Symbol);

    public CompGUIGuildEmblemViewItem? Get(GuildSymbolType p_Type) => p_Type switch
    {
        GuildSymbolType.Outline => outline,
        GuildSymbolType.Background => background,
        GuildSymbolType.Symbol1 => symbol1,
        GuildSymbolType.Symbol2 => symbol2,
        GuildSymbolType.Symbol3 => symbol3,
        _ => null,
    };
}
