namespace ROzuredura.Server;

/// <summary>The tables that the server plays by and hands out. They are made on another thread while the server starts.</summary>
internal sealed class GameTables
{
    private const string DefaultLanguage = "English";

    private readonly Task<Table> _table;
    private readonly Dictionary<string, string> _encodedStrings_Dic = [];
    private string? _encoded;

    public GameTables(IRulesSurroundings p_Surroundings) => _table = Task.Run(() =>
    {
        using var entered = new RulesHost(p_Surroundings).Enter();
        Table table = GameContent.Create_Table(Version);
        table.Contract();
        return table;
    });

    public string Version { get; } = GameContent.Version;

    public Table Table => _table.GetAwaiter().GetResult();

    public string Get_Encoded() => _encoded ??= Table.Encode(XmlUtil.Serialize(Table, out _), Version);

    /// <summary>The texts of a language; English ones when nobody wrote any.</summary>
    public string Get_EncodedStrings(string p_Language)
    {
        if (Table.Get_SubTable<SubTable_Language>().Get_Item(p_Language) == null) p_Language = DefaultLanguage;
        if (!_encodedStrings_Dic.TryGetValue(p_Language, out string? encoded))
            _encodedStrings_Dic.Add(p_Language, encoded = Table.Encode(XmlUtil.Serialize(GameContent.Create_Strings(p_Language), out _), Version));
        return encoded;
    }
}
