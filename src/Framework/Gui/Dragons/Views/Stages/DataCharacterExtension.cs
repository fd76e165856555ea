namespace ROzuredura;

/// <summary>What several screens show of a dragon.</summary>
public static class DataCharacterExtension
{
    /// <summary>A book tells of the dragon as it is born.</summary>
    public static Stat Get_ShownStat(this DataCharacter p_Dragon, bool p_IsBook) => p_IsBook ? p_Dragon.Get_BookStat() : p_Dragon.Get_StatForWindow();

    public static string Get_BgSpriteName(this DataCharacter p_Dragon) =>
        p_Dragon.CharSubTableItem.Get_BgSpriteName(p_Dragon.DataEvolSet.awakeningLevel);

    /// <summary>The card behind a portrait tells the stage, and of a last stage how far it has awakened.</summary>
    public static string Get_BgSpriteName(this SubTableItem_Character p_Row, int p_AwakeningLevel)
    {
        if (!p_Row.IsLastIndexInEvolutionSet || p_AwakeningLevel <= 0) return p_Row.BgSpriteName;
        return p_Row.table.Get_SubTable<SubTable_AwakeningLevel>().Get_Item(p_AwakeningLevel)?.bgSpriteName ?? p_Row.BgSpriteName;
    }
}
