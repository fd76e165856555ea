/*
 * Turns the events of one character record into calls on the views of the listener's own object.
 * The base class decides when to subscribe: on enabling if a record is set, or on setting a record
 * while the component runs. Each event then reaches a private handler, which hands its interface
 * and its action to Tell. Views are called first, the action after them. A new kind of event
 * therefore needs an interface, an action, a handler and a line in both Add_Event and
 * Remove_Event.
 */
namespace ROzuredura;

/// <summary>
/// Tell looks views up by the derived interfaces, so a view implements just those whose changes it
/// shows and isn't called for the rest.
/// </summary>
public interface IDataEventCharacter : IDataEvent<CompDataEventListenerCharacter>;
public interface IDataEventCharacter_CountChanged : IDataEventCharacter { void OnCharCountChanged(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_LevelChanged : IDataEventCharacter { void OnCharLevelChanged(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_ExpStepUp : IDataEventCharacter { void OnCharacterExpStepUp(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_StatChanged : IDataEventCharacter { void OnCharStatChanged(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_SkillLevelUp : IDataEventCharacter { void OnSkillLevelUp(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_SkillLevelUpEnabled : IDataEventCharacter { void OnSkillLevelUpEnabled(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_SkillLevelUpDisabled : IDataEventCharacter { void OnSkillLevelUpDisabled(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_EvolUpCostAssetInPlayerCountChanged : IDataEventCharacter { void OnEvolUpCostAssetInPlayerCountChanged(DataCharacter p_DataCharacter); }
public interface IDataEventCharacter_ExtractableChanged : IDataEventCharacter { void OnExtractableChanged(DataCharacter p_DataCharacter); }

public sealed class CompDataEventListenerCharacter : CompDataEventListener<DataCharacter>
{
    /// <summary>
    /// For code that holds the listener itself instead of being a view on its object. These carry
    /// no argument, so the subscriber reads Data, and an action left null is allowed.
    /// </summary>
    public Action? onCountChanged, onLevelUp, onExpStepUp, onStatChanged, onSkillLevelUp, onSkillLevelUpEnabled, onSkillLevelUpDisabled, onEvolUpCostAssetInPlayerCountChanged, onExtractableChanged;

    /// <summary>
    /// Runs only with a record set, which is why Data! holds here. A second run without
    /// Remove_Event between would make each change arrive twice.
    /// </summary>
    protected override void Add_Event()
    {
        Data!.OnApplied_CountChanged += OnCountChanged;
        Data!.OnApplied_LevelChanged += OnLevelUp;
        Data!.OnApplied_ExpStepUp += OnExpStepUp;
        Data!.OnTotalStatChangedEvent += OnStatChanged;
        Data!.OnApplied_SkillLevelUp += OnSkillLevelUp;
        Data!.OnApplied_SkillLevelUpEnabled += OnSkillLevelUpEnabled;
        Data!.OnApplied_SkillLevelUpDisabled += OnSkillLevelUpDisabled;
        Data!.OnApplied_EvolUpCostAssetInPlayerCountChanged += OnEvolUpCostAssetInPlayerCountChanged;
        Data!.OnApplied_ExtractableChanged += OnExtractableChanged;
    }

    /// <summary>
    /// The Data setter calls this before it stores the new record, so Data is still the old one
    /// here. It can also run while the listener is disabled and nothing is hooked; removing an
    /// absent handler from an ordinary event does nothing.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_CountChanged -= OnCountChanged;
        Data!.OnApplied_LevelChanged -= OnLevelUp;
        Data!.OnApplied_ExpStepUp -= OnExpStepUp;
        Data!.OnTotalStatChangedEvent -= OnStatChanged;
        Data!.OnApplied_SkillLevelUp -= OnSkillLevelUp;
        Data!.OnApplied_SkillLevelUpEnabled -= OnSkillLevelUpEnabled;
        Data!.OnApplied_SkillLevelUpDisabled -= OnSkillLevelUpDisabled;
        Data!.OnApplied_EvolUpCostAssetInPlayerCountChanged -= OnEvolUpCostAssetInPlayerCountChanged;
        Data!.OnApplied_ExtractableChanged -= OnExtractableChanged;
    }

    private void OnCountChanged() => Tell<IDataEventCharacter_CountChanged>(view => view.OnCharCountChanged(Data!), onCountChanged);

    /// <summary>
    /// The event's number is dropped: views get the whole record and read from it what they need.
    /// </summary>
    private void OnLevelUp(long p_Count) => Tell<IDataEventCharacter_LevelChanged>(view => view.OnCharLevelChanged(Data!), onLevelUp);

    private void OnExpStepUp(long p_Count) => Tell<IDataEventCharacter_ExpStepUp>(view => view.OnCharacterExpStepUp(Data!), onExpStepUp);

    private void OnStatChanged() => Tell<IDataEventCharacter_StatChanged>(view => view.OnCharStatChanged(Data!), onStatChanged);

    private void OnSkillLevelUp() => Tell<IDataEventCharacter_SkillLevelUp>(view => view.OnSkillLevelUp(Data!), onSkillLevelUp);

    private void OnSkillLevelUpEnabled() =>
        Tell<IDataEventCharacter_SkillLevelUpEnabled>(view => view.OnSkillLevelUpEnabled(Data!), onSkillLevelUpEnabled);

    private void OnSkillLevelUpDisabled() =>
        Tell<IDataEventCharacter_SkillLevelUpDisabled>(view => view.OnSkillLevelUpDisabled(Data!), onSkillLevelUpDisabled);

    /// <summary>
    /// Hooked to the character record, not to the wallet, so a view hears of the cost asset through
    /// the character that it shows.
    /// </summary>
    private void OnEvolUpCostAssetInPlayerCountChanged() =>
        Tell<IDataEventCharacter_EvolUpCostAssetInPlayerCountChanged>(
            view => view.OnEvolUpCostAssetInPlayerCountChanged(Data!), onEvolUpCostAssetInPlayerCountChanged);

    private void OnExtractableChanged() =>
        Tell<IDataEventCharacter_ExtractableChanged>(view => view.OnExtractableChanged(Data!), onExtractableChanged);
}
