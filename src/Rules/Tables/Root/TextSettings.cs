namespace ROzuredura;

/// <summary>What the tables need of the settings of the program that uses them.</summary>
public sealed class TextSettings
{
    public Func<string> language = static () => "English";
    public List<string> supportLanguages_For_TableCreation = ["English", "Korean"];
    public bool useLocalTable;

    /// <summary>The texts known before any table is loaded, by string id and language.</summary>
    public IReadOnlyDictionary<string, Dictionary<string, string>> systemString_Dic = new Dictionary<string, Dictionary<string, string>>();
}
