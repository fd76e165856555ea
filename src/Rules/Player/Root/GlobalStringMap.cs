/*
 * Merges the string tables of single languages into one lookup, one table at a time.
 */
namespace ROzuredura;

/// <summary>All languages of the texts side by side.</summary>
public sealed class GlobalStringMap(string p_TableVersion)
{
    public string tableVersion = p_TableVersion;

    /// <summary>String id to language to text.</summary>
    public Dictionary<string, Dictionary<string, string>> itemDic = [];

    public void Add(SubTable_String p_SubTable)
    {
        foreach ((string id, string text) in p_SubTable.tableItem_Dic)
        {
            if (!itemDic.TryGetValue(id, out Dictionary<string, string>? texts)) itemDic.Add(id, texts = []);
            // Throws if a language already has this id, so each language may be added once. An id
            // lacking in one language simply has no entry for it.
            texts.Add(p_SubTable.language, text);
        }
    }

    public void Add(IEnumerable<SubTable_String> p_SubTables)
    {
        foreach (SubTable_String subTable in p_SubTables) Add(subTable);
    }
}
