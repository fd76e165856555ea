/*
 * Holds the character count and evolution index that belong to each awakening level, keyed by id
 * but also found by level number.
 */
namespace ROzuredura;

public sealed class SubTable_AwakeningLevelCost : SubTable<string, SubTableItem_AwakeningLevelCost>
{
    /// <summary>
    /// The key is the text id, so a level needs a scan. The first match wins, and null means no row
    /// has that level.
    /// </summary>
    public SubTableItem_AwakeningLevelCost? Get_Item(int p_Level) => tableItem_Dic.Values.FirstOrDefault(x => x.level == p_Level);
}

public sealed class SubTableItem_AwakeningLevelCost : SubTableItem
{
    public string id = "";
    public int level;
    public int evolutionIndex;
    public int charCount;
}

public sealed class SubTableParser_AwakeningLevelCost : SubTableParser<string, SubTableItem_AwakeningLevelCost>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_AwakeningLevelCost Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        level = p_Row.Int("Level"),
        evolutionIndex = p_Row.Int("EvolutionIndex"),
        charCount = p_Row.Int("CharCount"),
    };
}
