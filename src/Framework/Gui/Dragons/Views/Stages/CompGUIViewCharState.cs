/*
 * Sorts a dragon into one of six looks and applies the matching one. Events for its count, its
 * level and the goddess level lead to Refresh, which asks Get_StateType for the case, keeps the
 * answer in stateType and applies the GUIState that belongs to it. Data may be null here, which
 * gives the empty look.
 */
namespace ROzuredura;

/// <summary>Whether the player has the dragon, and whether it can still learn.</summary>
public sealed class CompGUIViewCharState : CompGUIView<DataCharacter>,
    IDataEventCharacter_CountChanged, IDataEventCharacter_LevelChanged, IDataEventBasic_GoddessLevelChanged
{
    public StateType stateType;
    public GUIState haveState = new(), hadState = new(), emptyState = new(), lockState = new(), levelLimitState = new(), levelMaxState = new();

    public enum StateType { Have, Had, Empty, Lock, LimitLevel, MaxLevel, Length }

    public override void Refresh()
    {
        stateType = Get_StateType(Data);
        GUIState state = stateType switch
        {
            StateType.Have => haveState,
            StateType.Had => hadState,
            StateType.Lock => lockState,
            StateType.LimitLevel => levelLimitState,
            StateType.MaxLevel => levelMaxState,
            _ => emptyState,
        };
        state.Apply();
    }

    public void OnCharCountChanged(DataCharacter p_DataCharacter) => Refresh();

    public void OnCharLevelChanged(DataCharacter p_DataCharacter) => Refresh();

    public void OnGoddessLevelChanged() => Refresh();

    /// <summary>
    /// The first arm that fits wins, so their order ranks the cases. A dragon at its maximum level
    /// with a count of 0 is MaxLevel, not Had, and one that was never owned is Lock whatever its
    /// level or count.
    /// </summary>
    private static StateType Get_StateType(DataCharacter? p_Dragon) => p_Dragon switch
    {
        null => StateType.Empty,
        { everHave: false } => StateType.Lock,
        { IsMaxLevel: true } => StateType.MaxLevel,
        { IsLimitLevel: true } => StateType.LimitLevel,
        { count: <= 0 } => StateType.Had,
        _ => StateType.Have,
    };
}
