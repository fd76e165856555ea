/*
 * Passes the changes of one artifact record on to the views of the listener's own object. Setting
 * Data while the component runs, or enabling it later, hooks three handlers to the record. Each
 * handler calls the views that implement its interface, then raises the matching action. Replacing
 * the record or disabling the component unhooks them.
 */
namespace ROzuredura;

public interface IDataEventArtifact : IDataEvent<CompDataEventListenerArtifact>;
public interface IDataEventArtifact_LevelUp : IDataEventArtifact { void OnArtifactLevelUp(DataArtifact p_DataArtifact); }
public interface IDataEventArtifact_CountAdd : IDataEventArtifact { void OnCountAdd(DataArtifact p_DataArtifact); }
public interface IDataEventArtifact_CountRemoved : IDataEventArtifact { void OnCountRemove(DataArtifact p_DataArtifact); }

public sealed class CompDataEventListenerArtifact : CompDataEventListener<DataArtifact>
{
    public Action? onLevelUp, onCountAdd, onCountRemove;

    protected override void Add_Event()
    {
        Data!.OnApplied_LevelUp += OnLevelUp;
        Data!.OnApplied_CountAdd += OnCountAdd;
        Data!.OnApplied_CountRemove += OnCountRemove;
    }

    /// <summary>
    /// Mirrors Add_Event pair by pair; a handler left out here would go on reporting a record no
    /// longer followed.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_LevelUp -= OnLevelUp;
        Data!.OnApplied_CountAdd -= OnCountAdd;
        Data!.OnApplied_CountRemove -= OnCountRemove;
    }

    private void OnLevelUp() => Tell<IDataEventArtifact_LevelUp>(view => view.OnArtifactLevelUp(Data!), onLevelUp);

    private void OnCountAdd() => Tell<IDataEventArtifact_CountAdd>(view => view.OnCountAdd(Data!), onCountAdd);

    private void OnCountRemove() => Tell<IDataEventArtifact_CountRemoved>(view => view.OnCountRemove(Data!), onCountRemove);
}
