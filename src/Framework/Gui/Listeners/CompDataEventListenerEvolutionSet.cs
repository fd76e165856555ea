/*
 * Relays the changes of one evolution set to the views beside the listener, and to code that has
 * hooked its actions. The inherited Data property holds the set and moves the subscriptions when
 * another takes its place. Every handler goes through Tell, which calls each view by way of
 * EventUtil.TryInvoke, so that a failing view doesn't stop the change of data that is under way.
 */
namespace ROzuredura;

public interface IDataEventEvolutionSet : IDataEvent<CompDataEventListenerEvolutionSet>;
/// <summary>
/// Shares its method name with the interface for single characters; a view that implements both has
/// two overloads, told apart by the type of the parameter.
/// </summary>
public interface IDataEventEvolutionSet_CharCountChanged : IDataEventEvolutionSet { void OnCharCountChanged(DataEvolutionSet p_DataEvolutionSet); }
public interface IDataEventEvolutionSet_LevelChanged : IDataEventEvolutionSet { void OnEvolutionSetLevelChanged(DataEvolutionSet p_DataEvolutionSet); }
public interface IDataEventEvolutionSet_ExpStepUp : IDataEventEvolutionSet { void OnEvolustionSetExpStepUp(DataEvolutionSet p_DataEvolutionSet); }
public interface IDataEventEvolutionSet_SkillLevelUp : IDataEventEvolutionSet { void OnSkillLevelUp(DataEvolutionSet p_DataEvolutionSet); }
public interface IDataEventEvolutionSet_SkillLevelChanged : IDataEventEvolutionSet { void OnSkillLevelChanged(DataEvolutionSet p_DataEvolutionSet); }
public interface IDataEventEvolutionSet_StatChanged : IDataEventEvolutionSet { void OnStatChanged(DataEvolutionSet p_DataEvolutionSet); }
public interface IDataEventEvolutionSet_ServantSlotSwapped : IDataEventEvolutionSet { void OnServantSlotSwapped(DataEvolutionSet p_DataEvolutionSet); }

public sealed class CompDataEventListenerEvolutionSet : CompDataEventListener<DataEvolutionSet>
{
    public Action? onLevelUp, onExpStepUp, onSkillLevelUp, onSkillLevelChanged, onStatChanged, onServantSlotSwapped;

    protected override void Add_Event()
    {
        Data!.OnApplied_CharCountChanged += OnCharCountChanged;
        Data!.OnApplied_LevelChanged += OnLevelChanged;
        // The record's event is named for any change of the step, while the view's interface and
        // the action speak of a step up; all three are the same signal.
        Data!.OnApplied_ExpStepChanged += OnExpStepUp;
        Data!.OnApplied_SkillLevelUp += OnSkillLevelUp;
        Data!.OnApplied_SkillLevelChanged += OnSkillLevelChanged;
        Data!.OnStatChangedEvent += OnStatChanged;
        Data!.OnApplied_ServantSlotSwapped += OnServantSlotSwapped;
    }

    /// <summary>
    /// Has to name the same handlers as Add_Event, since only an equal delegate is taken off an
    /// event.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_CharCountChanged -= OnCharCountChanged;
        Data!.OnApplied_LevelChanged -= OnLevelChanged;
        Data!.OnApplied_ExpStepChanged -= OnExpStepUp;
        Data!.OnApplied_SkillLevelUp -= OnSkillLevelUp;
        Data!.OnApplied_SkillLevelChanged -= OnSkillLevelChanged;
        Data!.OnStatChangedEvent -= OnStatChanged;
        Data!.OnApplied_ServantSlotSwapped -= OnServantSlotSwapped;
    }

    private void OnCharCountChanged() => Tell<IDataEventEvolutionSet_CharCountChanged>(view => view.OnCharCountChanged(Data!), onLevelUp);

    private void OnLevelChanged(long p_Count) => Tell<IDataEventEvolutionSet_LevelChanged>(view => view.OnEvolutionSetLevelChanged(Data!), onLevelUp);

    /// <summary>
    /// The lambda reads Data anew for each view, so if one view replaces the record, those called
    /// after it get the new one.
    /// </summary>
    private void OnExpStepUp(long p_Count) => Tell<IDataEventEvolutionSet_ExpStepUp>(view => view.OnEvolustionSetExpStepUp(Data!), onExpStepUp);

    private void OnSkillLevelUp() => Tell<IDataEventEvolutionSet_SkillLevelUp>(view => view.OnSkillLevelUp(Data!), onSkillLevelUp);

    /// <summary>
    /// A signal apart from OnSkillLevelUp, with its own event, interface and action: a view that
    /// implements only one of the two isn't told of the other.
    /// </summary>
    private void OnSkillLevelChanged() =>
        Tell<IDataEventEvolutionSet_SkillLevelChanged>(view => view.OnSkillLevelChanged(Data!), onSkillLevelChanged);

    private void OnStatChanged() => Tell<IDataEventEvolutionSet_StatChanged>(view => view.OnStatChanged(Data!), onStatChanged);

    private void OnServantSlotSwapped() =>
        Tell<IDataEventEvolutionSet_ServantSlotSwapped>(view => view.OnServantSlotSwapped(Data!), onServantSlotSwapped);
}
