namespace ROzuredura.Engine;

/// <summary>What a template wires stays; what running code adds can be cleared together. One failing listener does not stop the rest.</summary>
public sealed class ConfiguredEvent
{
    private readonly List<Action> _authored = [], _listeners = [];

    public void Add(Action handler) => _authored.Add(handler);

    public void AddListener(Action handler) => _listeners.Add(handler);

    public void RemoveListener(Action handler) => _listeners.Remove(handler);

    public void ClearListeners() => _listeners.Clear();

    public void Invoke()
    {
        Invoke(_authored);
        Invoke(_listeners);
    }

    private static void Invoke(List<Action> handlers)
    {
        for (int i = 0; i < handlers.Count; i++)
        {
            try
            {
                handlers[i]();
            }
            catch (Exception exception)
            {
                Stage.Current.Log.Exception(handlers[i].Method.Name, exception);
            }
        }
    }
}
