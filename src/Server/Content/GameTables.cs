namespace ROzuredura.Server;

/// <summary>The tables that the server plays by and hands out. Another thread makes them while the server starts.</summary>
internal sealed class GameTables
{
    private const string DefaultLanguage = "English";

    private readonly Task<Table> _table;
    private readonly Dictionary<string, string> _encodedStrings_Dic = [];
    private string? _encoded;

    public GameTables(IRulesSurroundings p_Surroundings)
    {
        _table = Task.Run(() => Load(p_Surroundings));
        _table.ContinueWith(table => Warm_Up(p_Surroundings, table.Result), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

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

    private Table Load(IRulesSurroundings p_Surroundings)
    {
        using var entered = new RulesHost(p_Surroundings).Enter();
        Table table = GameContent.Create_Table(Version);
        table.Contract();
        return table;
    }

    /// <summary>Creates a player whom nobody meets, so that the first real one finds all code compiled.</summary>
    private static void Warm_Up(IRulesSurroundings p_Surroundings, Table p_Table)
    {
        using var entered = new RulesHost(p_Surroundings).Enter();
        PlayerData nobody = PlayerData.Create(0, DateTime.UnixEpoch, DateTime.UnixEpoch, 0, 1, p_Table, "", "", "", "", "")!;
        nobody = XmlUtil.Deserialize<PlayerData>(nobody.Create_PlayerDataXmlString(), out _)!;
        nobody.table = p_Table;
        nobody.Contract();
        nobody.Contract_Event();
    }
}
