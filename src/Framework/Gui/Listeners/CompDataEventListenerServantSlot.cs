/*
 * Relays binding, unbinding and level changes of one servant slot to views and actions. The slot
 * comes into Data either directly or through Set, which reads it from a card once, at the time of
 * the call. Handlers give views the slot itself, while the actions carry no argument.
 */
namespace ROzuredura;

public interface IDataEventServantSlot : IDataEvent<CompDataEventListenerServantSlot>;
public interface IDataEventServantSlot_Bind : IDataEventServantSlot { void OnBind(DataServantSlot p_DataServantSlot); }
public interface IDataEventServantSlot_Unbind : IDataEventServantSlot { void OnUnbind(DataServantSlot p_DataServantSlot); }
public interface IDataEventServantSlot_Enhance : IDataEventServantSlot { void OnEnhanced(DataServantSlot p_DataServantSlot); }

public sealed class CompDataEventListenerServantSlot : CompDataEventListener<DataServantSlot>
{
    public Action? onBind, onUnbind, onEnhanced;

    /// <summary>Follows the slot that a card shows.</summary>
    public void Set(CompGUIViewServantSlot p_View) => Data = p_View.DataServantSlot;

    protected override void Add_Event()
    {
        Data!.OnApplied_Bind += OnBind;
        Data!.OnApplied_Unbind += OnUnbind;
        Data!.OnApplied_LevelChanced += OnLevelChanged;
    }

    /// <summary>
    /// Takes off the handlers that Add_Event put on, so Data must not have moved to another slot
    /// before this runs.
    /// </summary>
    protected override void Remove_Event()
    {
        Data!.OnApplied_Bind -= OnBind;
        Data!.OnApplied_Unbind -= OnUnbind;
        Data!.OnApplied_LevelChanced -= OnLevelChanged;
    }

    private void OnBind() => Tell<IDataEventServantSlot_Bind>(view => view.OnBind(Data!), onBind);

    private void OnUnbind() => Tell<IDataEventServantSlot_Unbind>(view => view.OnUnbind(Data!), onUnbind);

    /// <summary>
    /// A change of level goes out under the name OnEnhanced, to views and action alike.
    /// </summary>
    private void OnLevelChanged() => Tell<IDataEventServantSlot_Enhance>(view => view.OnEnhanced(Data!), onEnhanced);
}
