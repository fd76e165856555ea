/*
 * Relays changed stats of the team preset held in Data, giving views the preset itself. The
 * handler has to come off the same preset it was put on, so Data may change only after
 * Remove_Event.
 */
namespace ROzuredura;

public interface IDataEventTeamPreset_StatChanged : IDataEvent<CompDataEventListenerTeamPreset> { void OnTeamStatChanged(DataTeamPreset p_DataTeamPreset); }

public sealed class CompDataEventListenerTeamPreset : CompDataEventListener<DataTeamPreset>
{
    public Action? onStatChanged;

    protected override void Add_Event()
    {
        Data!.OnStatChanged += OnTeamStatChangedLevelUp;
    }

    protected override void Remove_Event()
    {
        Data!.OnStatChanged -= OnTeamStatChangedLevelUp;
    }

    private void OnTeamStatChangedLevelUp() => Tell<IDataEventTeamPreset_StatChanged>(view => view.OnTeamStatChanged(Data!), onStatChanged);
}
