/*
 * Measures how fast Run_ActionList applies 50,000 recorded actions to a player's state. Setup
 * records them once with a headless player and keeps the state from before as XML. Load rebuilds
 * state and message from XML before each iteration, since a replay changes the state it runs on.
 */
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Jobs;
using ROzuredura.Authoring;

namespace ROzuredura.Benchmarks.Rules;

/// <summary>The server applies what a player did in the first days. Budget: a second for 50,000 actions.</summary>
[MemoryDiagnoser]
[ShortRunJob]
public class ActionReplay
{
    private const int ActionCount = 50_000;
    private const int StagesBetweenErrands = 20;

    private readonly ConsoleSurroundings _surroundings = new();
    private RulesHost.Entered _host;
    private Table _table = null!;
    private string _before = "", _actions = "";
    private PlayerData _player = null!;
    private List<ActionItem> _message = [];

    [GlobalSetup]
    public void Setup()
    {
        _host = new RulesHost(_surroundings).Enter();
        _table = ContentFolder.LoadTable();
        var player = new HeadlessPlayer(_surroundings, _table, 1);
        // Taken before the log-in, so that whatever the log-in records is replayed and not already
        // contained in the state.
        _before = player.Player.Create_PlayerDataXmlString();
        // This is the player's own list, which grows as it plays; the loop below watches its
        // count.
        List<ActionItem> actions = player.Player.SubPlayerData_Action.actionItemResult_List;
        player.LogIn();
        while (actions.Count < ActionCount)
        {
            for (int i = 0; i < StagesBetweenErrands; i++) player.PlayStage();
            player.RunErrands();
        }
        // The loop ends only after a whole round, so the surplus is cut off to match
        // OperationsPerInvoke.
        _actions = XmlUtil.Serialize(actions[..ActionCount], out _);
    }

    [GlobalCleanup]
    public void Cleanup() => _host.Dispose();

    [IterationSetup]
    public void Load()
    {
        _player = XmlUtil.Deserialize<PlayerData>(_before, out _)!;
        // The table comes before Contract, and Contract before Contract_Event.
        _player.table = _table;
        _player.Contract();
        _player.Contract_Event();
        _message = XmlUtil.Deserialize<List<ActionItem>>(_actions, out _)!;
    }

    /// <summary>
    /// The time is reported per action: a second for the whole list is 20 us for each.
    /// </summary>
    [Benchmark(OperationsPerInvoke = ActionCount)]
    public void Replay()
    {
        RunClientActionResultInfo result = _player.SubPlayerData_Action.Run_ActionList(_message);
        // A replay that stopped early would look fast, so it fails instead.
        if (result.resultType != RunClientAction_ResultType.Success)
            throw new InvalidOperationException($"{result.resultType} {result.runErrorActionType}");
    }
}
