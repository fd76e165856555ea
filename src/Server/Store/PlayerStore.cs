namespace ROzuredura.Server;

/// <summary>The players' states. Those of the latest callers stay in memory, wired and ready.</summary>
internal sealed class PlayerStore(Database p_Database, GameTables p_Tables)
{
    private const int MostReady = 8;

    private readonly Dictionary<long, ReadyPlayer> _ready_Dic = [];

    public bool Has(long p_Uid) => p_Database.Read<long>("SELECT revision FROM player WHERE uid = $uid", ("$uid", p_Uid)) > 0;

    /// <summary>None when there is no state, or one that cannot be read.</summary>
    public PlayerData? Load(long p_Uid)
    {
        long revision = p_Database.Read<long>("SELECT revision FROM player WHERE uid = $uid", ("$uid", p_Uid));
        if (revision == 0) return null;
        if (_ready_Dic.TryGetValue(p_Uid, out ReadyPlayer? ready) && ready.Revision == revision) return ready.PlayerData;

        string xml = EncodeUtil.Decompress(p_Database.Read<byte[]>("SELECT state FROM player WHERE uid = $uid", ("$uid", p_Uid)));
        return XmlUtil.Deserialize<PlayerData>(xml, out _) is { } stored ? Wire(stored, revision) : null;
    }

    public string Save(PlayerData p_PlayerData)
    {
        string xml = p_PlayerData.Create_PlayerDataXmlString();
        long revision = p_Database.Read<long>(
            """
            INSERT INTO player (uid, revision, state) VALUES ($uid, 1, $state)
            ON CONFLICT (uid) DO UPDATE SET revision = revision + 1, state = excluded.state RETURNING revision
            """,
            ("$uid", p_PlayerData.uid), ("$state", EncodeUtil.Compress(xml)));
        if (_ready_Dic.TryGetValue(p_PlayerData.uid, out ReadyPlayer? ready) && ready.PlayerData == p_PlayerData) ready.Revision = revision;
        return xml;
    }

    /// <summary>The next look finds what was committed last.</summary>
    public void Forget(long p_Uid) => _ready_Dic.Remove(p_Uid);

    private PlayerData Wire(PlayerData p_Stored, long p_Revision)
    {
        if (p_Stored.tableVersion != p_Tables.Version) p_Stored = Upgrade(p_Stored);
        p_Stored.table = p_Tables.Table;
        p_Stored.Contract();
        p_Stored.Contract_Event();
        if (_ready_Dic.Count >= MostReady) _ready_Dic.Clear();
        _ready_Dic[p_Stored.uid] = new ReadyPlayer(p_Stored) { Revision = p_Revision };
        return p_Stored;
    }

    /// <summary>Gives the state what newer tables bring, and reads it again, since its parts were not made to be wired twice.</summary>
    private PlayerData Upgrade(PlayerData p_Stored)
    {
        p_Stored.table = p_Tables.Table;
        p_Stored.Contract_PlayerData();
        p_Stored.AddDataFromTable(p_Tables.Table);
        p_Stored.tableVersion = p_Tables.Version;
        return XmlUtil.Deserialize<PlayerData>(p_Stored.Create_PlayerDataXmlString(), out _)!;
    }

    private sealed class ReadyPlayer(PlayerData p_PlayerData)
    {
        public PlayerData PlayerData { get; } = p_PlayerData;
        public long Revision { get; set; }
    }
}
