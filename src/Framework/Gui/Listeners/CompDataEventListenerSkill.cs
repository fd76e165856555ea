/*
 * Relays the events of one skill record to views and actions: a level gained, a level changed, and
 * levelling up becoming possible or impossible. Each of the four has its own interface, and they
 * share a base that names this listener, so implementing any of them is enough to have it added to
 * the view's object.
 */
namespace ROzuredura;

public interface IDataEventSkill : IDataEvent<CompDataEventListenerSkill>;
public interface IDataEventSkill_LevelUp : IDataEventSkill { void OnSkillLevelUp(DataSkill p_DataSkill); }
public interface IDataEventSkill_LevelChanged : IDataEventSkill { void OnSkillLevelChanged(DataSkill p_DataSkill); }
public interface IDataEventSkill_EnableLevelUp : IDataEventSkill { void OnEnableLevelUp(DataSkill p_DataSkill); }
public interface IDataEventSkill_DisableLevelUp : IDataEventSkill { void OnDisableLevelUp(DataSkill p_DataSkill); }

public sealed class CompDataEventListenerSkill : CompDataEventListener<DataSkill>
{
    /// <summary>
    /// These carry no argument; code that needs the skill must implement an interface, whose method
    /// receives it.
    /// </summary>
    public Action? onLevelUp, onLevelChanged, onEnableLevelUp, onDisableLevelUp;

    protected override void Add_Event()
    {
        Data!.OnApplied_LevelUp += OnLevelUp;
        Data!.OnApplied_LevelChanged += OnLevelChanged;
        Data!.OnApplied_EnableLevelUp += OnEnableLevelUp;
        Data!.OnApplied_DisableLevelUp += OnDisableLevelUp;
    }

    /// <summary>
    /// Mirrors Add_Event line by line and works on the same Data, which must be neither null nor
    /// already replaced.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_LevelUp -= OnLevelUp;
        Data!.OnApplied_LevelChanged -= OnLevelChanged;
        Data!.OnApplied_EnableLevelUp -= OnEnableLevelUp;
        Data!.OnApplied_DisableLevelUp -= OnDisableLevelUp;
    }

    private void OnLevelUp() => Tell<IDataEventSkill_LevelUp>(view => view.OnSkillLevelUp(Data!), onLevelUp);

    /// <summary>
    /// A separate event from OnLevelUp, with its own interface; a view that must follow both has to
    /// implement both.
    /// </summary>
    private void OnLevelChanged() => Tell<IDataEventSkill_LevelChanged>(view => view.OnSkillLevelChanged(Data!), onLevelChanged);

    private void OnEnableLevelUp() => Tell<IDataEventSkill_EnableLevelUp>(view => view.OnEnableLevelUp(Data!), onEnableLevelUp);

    private void OnDisableLevelUp() => Tell<IDataEventSkill_DisableLevelUp>(view => view.OnDisableLevelUp(Data!), onDisableLevelUp);
}
