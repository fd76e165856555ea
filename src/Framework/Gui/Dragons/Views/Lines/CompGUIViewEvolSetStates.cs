/*
 * Each view here asks its line one question and applies the GUIState that fits the answer. Where
 * several answers could hold at once, the order of the tests decides. The view of the level also
 * redraws on events, when the line's level or the goddess level changes.
 */
namespace ROzuredura;

public sealed class CompGUIViewEvolSetState : CompGUIView<DataEvolutionSet>, IDataEventEvolutionSet_LevelChanged, IDataEventBasic_GoddessLevelChanged
{
    public GUIState normalState = new(), levelLimitState = new(), levelMaxState = new();

    /// <summary>
    /// The line in the event is not read; the view redraws the one it holds.
    /// </summary>
    public void OnEvolutionSetLevelChanged(DataEvolutionSet p_DataEvolutionSet) => Refresh();

    public void OnGoddessLevelChanged() => Refresh();

    /// <summary>
    /// The maximum is asked first, so a line that is at its maximum and at its limit shows
    /// levelMaxState.
    /// </summary>
    protected override void Show(DataEvolutionSet p_Data) =>
        (p_Data.IsMaxLevel ? levelMaxState : p_Data.IsLimitLevel ? levelLimitState : normalState).Apply();
}

public sealed class CompGUIViewEvolSetBindState : CompGUIView<DataEvolutionSet>
{
    public GUIState bindableState = new(), hasMasterState = new(), hasServantState = new();

    /// <summary>
    /// A master outranks a servant: a line with both shows hasMasterState.
    /// </summary>
    protected override void Show(DataEvolutionSet p_Data) =>
        (p_Data.HasMaster ? hasMasterState : p_Data.HasServant ? hasServantState : bindableState).Apply();
}

public sealed class CompGUIViewEvolSetCountState : CompGUIView<DataEvolutionSet>
{
    public GUIState zeroState = new(), hasState = new();

    protected override void Show(DataEvolutionSet p_Data) => (p_Data.HasCharacter ? hasState : zeroState).Apply();
}

public sealed class CompGUIViewEvolSetOpenedServantSlotCountState : CompGUIView<DataEvolutionSet>
{
    /// <summary>
    /// Only none or some is told apart, so one open place looks like three.
    /// </summary>
    public GUIState openedCount0 = new(), openedCount1More = new();

    protected override void Show(DataEvolutionSet p_Data) => (p_Data.OpenedServantSlotCount > 0 ? openedCount1More : openedCount0).Apply();
}
