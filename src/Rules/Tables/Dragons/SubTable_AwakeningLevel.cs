/*
 * Holds the awakening levels with their background sprites, keyed by id but also found by level
 * number.
 */
namespace ROzuredura;

public sealed class SubTable_AwakeningLevel : SubTable<string, SubTableItem_AwakeningLevel>
{
    /// <summary>
    /// Scans the rows and takes the first with this level, or null. Parsing rejects repeated ids
    /// only, not repeated levels.
    /// </summary>
    public SubTableItem_AwakeningLevel? Get_Item(int p_Level) => tableItem_Dic.Values.FirstOrDefault(x => x.level == p_Level);
}

public sealed class SubTableItem_AwakeningLevel : SubTableItem
{
    public string id = "";
    public int level;
    public string bgSpriteName = "";
}

public sealed class SubTableParser_AwakeningLevel : SubTableParser<string, SubTableItem_AwakeningLevel>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_AwakeningLevel Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        level = p_Row.Int("Level"),
        bgSpriteName = p_Row.String("BgSpriteName"),
    };
}
