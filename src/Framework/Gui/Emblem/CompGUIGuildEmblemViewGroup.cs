namespace ROzuredura;

/// <summary>The emblem of a guild, layer by layer.</summary>
public sealed class CompGUIGuildEmblemViewGroup : Component
{
    public CompGUIGuildEmblemViewItem? outline, background, symbol1, symbol2, symbol3;

    /// <summary>What the emblem is sewn on. It takes a lighter shade of the background.</summary>
    public Image? cloth;

    public void Init(DataGuildEmblem p_Emblem)
    {
        foreach (GuildSymbolType type in Enum.GetValues<GuildSymbolType>())
            if (p_Emblem.Get(type) is { } symbol) Set(symbol);
    }

    public void Set(DataGuildSymbol p_Symbol)
    {
        Get(p_Symbol.type)?.Init(p_Symbol);
        if (p_Symbol.type == GuildSymbolType.Background) cloth?.color = Color.Lerp(p_Symbol.color.ToColor(), Color.White, 0.25f);
    }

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
