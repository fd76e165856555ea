/*
 * Gives each static value an index of its own and keeps the value in that slot of the current
 * host, creating it on first read.
 */
namespace ROzuredura;

/// <summary>A static value that every <see cref="RulesHost"/> has for itself.</summary>
public sealed class HostStatic<T>(Func<T> create)
{
    private readonly int _index = HostStaticIndex.Next();

    public ref T Value
    {
        get
        {
            ref object? slot = ref RulesHost.Current.Slot(_index);
            // The box gives the returned reference a field to point at, even for value types.
            if (slot is not Box box) slot = box = new Box(create());
            return ref box.Value;
        }
    }

    private sealed class Box(T value)
    {
        public T Value = value;
    }
}

internal static class HostStaticIndex
{
    private static int _last = -1;

    internal static int Next() => Interlocked.Increment(ref _last);
}
