namespace ROzuredura.Server;

/// <summary>The players' states. Those of the latest callers stay in memory, wired and ready.</summary>
internal sealed class PlayerStore(Database p_Database, AnswerStore p_Answers, GameTables p_Tables)
{
    private const int MostReady = 8;

    private readonly Dictionary<long, ReadyPlayer> _ready_Dic = [];
    private PlayerData? _unsaved;

    public bool Has(long p_Uid) => Get_Revision(p_Uid) > 0;

    /// <summary>None when there is no state, or one that cannot be read or taken along to newer tables.</summary>
    public PlayerData? Load(long p_Uid)
    {
        long revision = Get_Revision(p_Uid);
        if (revision == 0) return null;
        if (_ready_Dic.TryGetValue(p_Uid, out ReadyPlayer? ready) && ready.Revision == revision) return ready.PlayerData;

        (byte[] state, long answerId) = p_Database.Read_All(
            static row => (row.GetFieldValue<byte[]>(0), row.GetInt64(1)), "SELECT state, answer_id FROM player WHERE uid = $uid", ("$uid", p_Uid)).Single();
        if (XmlUtil.Deserialize<PlayerData>(EncodeUtil.Decompress(state), out _) is not { } stored) return null;
        if (Wire(stored) is not { } playerData) return null;
        Catch_Up(playerData, answerId);
        if (_ready_Dic.Count >= MostReady) _ready_Dic.Clear();
        _ready_Dic[p_Uid] = new ReadyPlayer(playerData) { Revision = revision };
        return playerData;
    }

    public void Save(PlayerData p_PlayerData)
    {
        long revision = p_Database.Read<long>(
            """
            INSERT INTO player (uid, revision, state, answer_id) VALUES ($uid, 1, $state, $answer)
            ON CONFLICT (uid) DO UPDATE SET revision = revision + 1, state = excluded.state, answer_id = excluded.answer_id RETURNING revision
            """,
            ("$uid", p_PlayerData.uid),
            ("$state", Database.Pack(p_PlayerData)),
            ("$answer", p_Answers.Get_LastId(p_PlayerData.uid)));
        if (_ready_Dic.TryGetValue(p_PlayerData.uid, out ReadyPlayer? ready) && ready.PlayerData == p_PlayerData) ready.Revision = revision;
    }

    /// <summary>The stored exchange is enough to get here again. Writing the whole state takes longer than a player should wait.</summary>
    public void Save_Later(PlayerData p_PlayerData) => _unsaved = p_PlayerData;

    public void Save_Pending()
    {
        if (_unsaved == null) return;
        using var transaction = p_Database.Begin();
        Save(_unsaved);
        transaction.Commit();
        _unsaved = null;
    }

    /// <summary>The next look finds what was committed last.</summary>
    public void Forget(long p_Uid)
    {
        _ready_Dic.Remove(p_Uid);
        _unsaved = null;
    }

    private long Get_Revision(long p_Uid) => p_Database.Read<long>("SELECT revision FROM player WHERE uid = $uid", ("$uid", p_Uid));

    private PlayerData? Wire(PlayerData p_Stored)
    {
        PlayerData? playerData = p_Stored.tableVersion == p_Tables.Version ? p_Stored : TableUpgrade.Run(p_Stored, p_Tables.Table, p_Tables.Version);
        if (playerData == null) return null;
        playerData.table = p_Tables.Table;
        playerData.Contract();
        playerData.Contract_Event();
        return playerData;
    }

    /// <summary>The server ended before it had written the state: the last actions happen once more.</summary>
    private void Catch_Up(PlayerData p_PlayerData, long p_AnswerId)
    {
        foreach (List<ActionItem> actions in p_Answers.Get_ActionsAfter(p_PlayerData.uid, p_AnswerId))
        {
            foreach (ActionItem action in actions) action.tableVersion = p_PlayerData.tableVersion;
            if (actions.Count > 0) p_PlayerData.SubPlayerData_Action.Run_ActionList(actions);
        }
        p_PlayerData.SubPlayerData_Action.actionItemResult_List.Clear();
    }

    private sealed class ReadyPlayer(PlayerData p_PlayerData)
    {
        public PlayerData PlayerData { get; } = p_PlayerData;
        public long Revision { get; set; }
    }
}
