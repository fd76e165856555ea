/*
 * Holds one RulesHost, one linked set of tables and one player, so that several copies of a game
 * can run in the same process. Work on the player is done inside _host.Enter(). Create_Player or
 * Load must be called first, because Player starts out as null. After that, Run carries out moves,
 * Take_Message drains the player's action queue into an encoded string, and Replay on another side
 * decodes that string and runs the same actions there.
 */
namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>One copy of the player's state, with a host and tables of its own. Others reach it by messages only.</summary>
internal sealed class PlaySide
{
    private const string PassPhrase = "play";
    private static readonly EncodeSettings Settings = EncodeSettings.Create();

    private readonly RulesHost _host;
    private readonly Table _table;

    public PlaySide(DateTime p_UtcNow)
    {
        // The clock is set before the host and the tables are built, so that they do not start
        // from the default DateTime.
        Surroundings.UtcNow = p_UtcNow;
        _host = new RulesHost(Surroundings);
        using (_host.Enter())
        {
            // One static instance serves all sides, so a message encoded by one can be decoded by
            // another.
            EncodeUtil.Settings = Settings;
            var tables = new TableFixture();
            RichTables.Fill(tables);
            _table = tables.Link();
        }
    }

    public PlaySurroundings Surroundings { get; } = new();
    public PlayerData Player { get; private set; } = null!;

    public string Xml
    {
        get
        {
            using (_host.Enter()) return Player.Create_PlayerDataXmlString_for_Compare(false);
        }
    }

    public PlaySide Create_Player(int p_Seed, int p_UtcOffsetMin)
    {
        using (_host.Enter())
            Player = PlayerData.Create(
                7, Surroundings.UtcNow, Surroundings.UtcNow, p_UtcOffsetMin, p_Seed, _table, "1.0", "English", "KR",
                "KOREA", "Google")!;
        return this;
    }

    /// <summary>Loads a stored state as a log-in does.</summary>
    public PlaySide Load(string p_Xml)
    {
        using (_host.Enter())
        {
            Player = XmlUtil.Deserialize<PlayerData>(p_Xml, out string error) ?? throw new InvalidOperationException(error);
            // The table is this side's own and is attached to the loaded player before the two
            // Contract calls.
            Player.table = _table;
            Player.Contract();
            Player.Contract_Event();
        }
        return this;
    }

    public string? Find_Mistake()
    {
        using (_host.Enter()) return Memory.Find_Mistake(Player, Surroundings.UtcNow);
    }

    public Move Make(Func<PlayerData, DateTime, Move> p_Next, DateTime p_UtcNow)
    {
        using (_host.Enter()) return p_Next(Player, p_UtcNow);
    }

    public ActionItem Run(Move p_Move)
    {
        // The clock jumps to the move's own time, and the frame goes up so that no two moves of
        // this side share one. Replay does neither: there the clock stays where it was.
        Surroundings.UtcNow = p_Move.UtcTime;
        Surroundings.Frame++;
        using (_host.Enter()) return p_Move.Run(Player);
    }

    /// <summary>Takes the queue as the message that travels to the other side.</summary>
    public string Take_Message()
    {
        using (_host.Enter())
        {
            List<ActionItem> queue = Player.SubPlayerData_Action.actionItemResult_List;
            string message = EncodeUtil.Encode(XmlUtil.Serialize(queue, out string error), PassPhrase, 1, true);
            if (error != "") throw new InvalidOperationException(error);
            // Cleared only once the message exists, so the next message holds new actions alone. A
            // failed serialization throws before this and leaves the queue as it was.
            queue.Clear();
            return message;
        }
    }

    /// <summary>Replays a message of the other side. The answer is what stopped it.</summary>
    public string? Replay(string p_Message, bool p_IsFromClient)
    {
        using (_host.Enter())
        {
            List<ActionItem> actions = XmlUtil.Deserialize<List<ActionItem>>(
                EncodeUtil.Decode(p_Message, PassPhrase, 1, true), out string error) ?? throw new InvalidOperationException(error);
            // An empty batch counts as a success and never reaches the runners. It occurs when the
            // server side made no moves.
            if (actions.Count == 0) return null;
            SubPlayerData_Action book = Player.SubPlayerData_Action;
            RunClientActionResultInfo result = p_IsFromClient ? book.Run_ClientActionList(actions, true) : book.Run_ActionList(actions);
            // Emptied so that nothing the replay left in the queue travels back with this side's
            // next message.
            book.actionItemResult_List.Clear();
            return result.resultType == RunClientAction_ResultType.Success
                ? null
                : $"{result.resultType} {result.runErrorActionType} {result.actionResultType} {result.runErrorActionMessage}";
        }
    }
}
