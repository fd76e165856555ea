/*
 * Holds what the battle modes share: the running controller, the stage with its status, and the
 * three sides. Derived controllers can set Instance; StageStatus is open to all, and the checks
 * for a working stage are worked out from it at each read.
 */
namespace ROzuredura;

/// <summary>The battle that runs. Each mode has a controller of its own.</summary>
public abstract partial class CompBattleController : Component
{
    private static readonly HostStatic<CompBattleController?> _instance = new(static () => null);

    /// <summary>
    /// Counts from 0, so index 0 is shown as "Stage 1".
    /// </summary>
    public int stageIndex;

    private readonly Ally[] _ally_List = [new(), new(), new()];

    /// <summary>None between two modes.</summary>
    public static CompBattleController? Instance { get => _instance.Value; protected set => _instance.Value = value; }

    public StageStatusType StageStatus { get; set; }

    public bool IsPlayingOrPreparing => StageStatus is StageStatusType.PlayingBeforeFadeIn or StageStatusType.Playing;

    public bool IsStageWorking => StageStatus is StageStatusType.PlayingBeforeFadeIn or StageStatusType.Playing or StageStatusType.StopPlaying;

    public string CurrentStageNumString => $"Stage {stageIndex + 1}";

    /// <summary>
    /// Relies on the order of _ally_List; any other value gives null, so callers must check.
    /// </summary>
    public Ally? Get_Ally(AllyFlagsType p_Side) => p_Side switch
    {
        AllyFlagsType.Good => _ally_List[0],
        AllyFlagsType.Evil => _ally_List[1],
        AllyFlagsType.Neutral => _ally_List[2],
        _ => null,
    };
}
