/*
 * Events with two lists of handlers, one wired by templates and one added at run time. Both event
 * classes pass their calls to a HandlerList, which runs the authored handlers first, then the
 * listeners, each in the order they were added.
 */
using System.Collections;

namespace ROzuredura.Engine;

/// <summary>What a template wires stays; what running code adds can be cleared together. One failing listener does not stop the rest.</summary>
public sealed class ConfiguredEvent : IEnumerable
{
    private readonly HandlerList<Action> _handlers = new();

    /// <summary>
    /// Together with IEnumerable this allows the collection initializer syntax, which fills the
    /// authored list.
    /// </summary>
    public void Add(Action handler) => _handlers.Authored.Add(handler);

    public void AddListener(Action handler) => _handlers.Listeners.Add(handler);

    /// <summary>
    /// Takes out the first equal handler; one that isn't there is ignored.
    /// </summary>
    public void RemoveListener(Action handler) => _handlers.Listeners.Remove(handler);

    public void ClearListeners() => _handlers.Listeners.Clear();

    /// <summary>
    /// The 0 only fills the value's place, so both event classes can share one loop.
    /// </summary>
    public void Invoke() => _handlers.Invoke(0, static (handler, _) => handler());

    IEnumerator IEnumerable.GetEnumerator() => _handlers.Authored.GetEnumerator();
}

/// <inheritdoc cref="ConfiguredEvent"/>
public sealed class ConfiguredEvent<T> : IEnumerable
{
    private readonly HandlerList<Action<T>> _handlers = new();

    public void Add(Action<T> handler) => _handlers.Authored.Add(handler);

    public void AddListener(Action<T> handler) => _handlers.Listeners.Add(handler);

    public void RemoveListener(Action<T> handler) => _handlers.Listeners.Remove(handler);

    public void ClearListeners() => _handlers.Listeners.Clear();

    public void Invoke(T value) => _handlers.Invoke(value, static (handler, sent) => handler(sent));

    IEnumerator IEnumerable.GetEnumerator() => _handlers.Authored.GetEnumerator();
}

internal sealed class HandlerList<THandler> where THandler : Delegate
{
    public readonly List<THandler> Authored = [], Listeners = [];

    public void Invoke<T>(T value, Action<THandler, T> call)
    {
        Invoke(Authored, value, call);
        Invoke(Listeners, value, call);
    }

    private static void Invoke<T>(List<THandler> handlers, T value, Action<THandler, T> call)
    {
        // Counts by index, since a foreach would throw once a handler changes the list. A handler
        // added meanwhile is still reached in this round.
        for (int i = 0; i < handlers.Count; i++)
        {
            THandler handler = handlers[i];
            try
            {
                call(handler, value);
            }
            catch (Exception exception)
            {
                Stage.Current.Log.Exception(handler.Method.Name, exception);
            }
        }
    }
}
