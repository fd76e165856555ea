using System.Collections.Concurrent;

namespace ROzuredura;

/// <summary>
/// A component that implements one of these hears of a change in the player's data. The listener that tells it comes to its object by
/// itself.
/// </summary>
public interface IDataEvent<TListener>
    where TListener : CompDataEventListener, new();

internal static class DataEventListeners
{
    private static readonly ConcurrentDictionary<Type, Type[]> Known = new();

    public static void Add_Missing(Component p_View)
    {
        foreach (Type kind in Known.GetOrAdd(p_View.GetType(), Get_Listeners))
            if (!p_View.Node.Components.Any(kind.IsInstanceOfType)) p_View.Node.Add((Component)Activator.CreateInstance(kind)!);
    }

    private static Type[] Get_Listeners(Type p_View) =>
    [
        .. p_View.GetInterfaces()
            .Where(static type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IDataEvent<>))
            .Select(static type => type.GenericTypeArguments[0]),
    ];
}
