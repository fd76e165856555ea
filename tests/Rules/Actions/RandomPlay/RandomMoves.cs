/*
 * Finds the action classes by reflection and makes Moves out of them. Next_Client and Next_Server
 * choose a class, the private Next fills in its inputs for the given player and time, and
 * Next_Pause says how long to wait in between. The caller raises SuccessCount_Dic after each
 * success, and PickRare reads it to lean towards classes that seldom succeed. With the same seed,
 * calls and game rules, the same play comes out again.
 */
using System.Reflection;

namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>Makes up moves: every class of actions with inputs that often fit the player's state, and sometimes are nonsense.</summary>
internal sealed partial class RandomMoves(int p_Seed)
{
    /// <summary>
    /// Sorted by name, because the random picks are indexes into this array and should not hang on
    /// the order of GetTypes. Each concrete action class must declare exactly one public static
    /// Run: without it the entry is null and the static setup below throws.
    /// </summary>
    private static readonly MethodInfo[] Runs =
    [
        .. from type in typeof(ActionItem).Assembly.GetTypes()
           where type.IsSubclassOf(typeof(ActionItem)) && !type.IsAbstract
           orderby type.Name
           select type.GetMethod("Run", BindingFlags.Static | BindingFlags.Public),
    ];

    /// <summary>What a player does most of the time.</summary>
    private static readonly string[] Frequent =
    [
        nameof(ActionItem_Campaign_Success), nameof(ActionItem_Character_AddCommon),
        nameof(ActionItem_Character_Combine), nameof(ActionItem_Quest_TakeReward),
        nameof(ActionItem_Asset_InboxReceive), nameof(ActionItem_Character_ExpStepUp),
        nameof(ActionItem_Character_EvolutionUp), nameof(CheatActionItem_AssetCountable_Add),
        nameof(CheatActionItem_Character_Add), nameof(ActionItem_Character_SaveTeam),
    ];

    /// <summary>
    /// Cheats count as client actions here, since only subclasses of ServerActionItem are left out.
    /// These arrays are initialized from top to bottom, so they must stay below Runs and Frequent.
    /// </summary>
    private static readonly MethodInfo[] ClientRuns = [.. Runs.Where(static run => !run.DeclaringType!.IsSubclassOf(typeof(ServerActionItem)))];
    private static readonly MethodInfo[] ServerRuns = [.. Runs.Except(ClientRuns)];
    private static readonly MethodInfo[] FrequentRuns = [.. ClientRuns.Where(static run => Frequent.Contains(run.DeclaringType!.Name))];

    private readonly Random _random = new(p_Seed);

    /// <summary>How often each class succeeded.</summary>
    public SortedDictionary<string, int> SuccessCount_Dic { get; } = new(
        Runs.ToDictionary(static run => run.DeclaringType!.Name, static _ => 0),
        StringComparer.Ordinal);

    /// <summary>
    /// Half of the moves advance the game with common actions, and the other half reach for the
    /// neglected ones.
    /// </summary>
    public Move Next_Client(PlayerData p_Player, DateTime p_UtcNow) =>
        Next(_random.Next(2) == 0 ? Pick(FrequentRuns) : PickRare(ClientRuns), p_Player, p_UtcNow);

    public Move Next_Server(PlayerData p_Player, DateTime p_UtcNow) => Next(PickRare(ServerRuns), p_Player, p_UtcNow);

    public int Next(int p_Max) => _random.Next(p_Max);

    /// <summary>Mostly seconds pass, sometimes hours, now and then weeks.</summary>
    public TimeSpan Next_Pause() => _random.Next(100) switch
    {
        < 40 => TimeSpan.Zero,
        < 85 => TimeSpan.FromTicks(_random.NextInt64(10 * TimeSpan.TicksPerSecond)),
        < 98 => TimeSpan.FromSeconds(_random.Next(3 * 3600)),
        _ => TimeSpan.FromMinutes(_random.Next(20 * 24 * 60)),
    };

    /// <summary>
    /// The first two parameters are the player and the time, which Move.Run passes itself. Inputs
    /// are made at once and in declared order, so a later one can rely on an earlier one.
    /// </summary>
    private Move Next(MethodInfo p_Run, PlayerData p_Player, DateTime p_UtcNow) =>
        new(p_Run, [.. p_Run.GetParameters().Skip(2).Select(parameter => Input(parameter, p_Run.DeclaringType!.Name, p_Player, p_UtcNow))], p_UtcNow);

    /// <summary>Of some classes the one that succeeded least.</summary>
    private MethodInfo PickRare(MethodInfo[] p_Runs) =>
        Enumerable.Range(0, 4).Select(_ => Pick(p_Runs)).MinBy(run => SuccessCount_Dic[run.DeclaringType!.Name])!;

    private T Pick<T>(IReadOnlyList<T> p_Items) => p_Items[_random.Next(p_Items.Count)];

    /// <summary>
    /// ToArray walks the sequence once, so filters that draw random numbers do so once per entry.
    /// An empty sequence gives null, or zero for a number, without a draw.
    /// </summary>
    private T? PickOrDefault<T>(IEnumerable<T> p_Items) => p_Items.ToArray() is { Length: > 0 } items ? Pick(items) : default;
}
