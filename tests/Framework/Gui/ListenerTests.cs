/*
 * Checks for each concrete listener type, found by reflection, that its subscriptions to the
 * player's data come and go with its node. The constructor logs in a player and Collect walks the
 * whole data once, gathering the objects that may have events and one sample per type. The test
 * gives a listener its sample, then deactivates, reactivates and destroys its node. After each
 * step Count looks through the gathered objects for handlers that belong to the listener.
 */
using System.Collections;
using System.Reflection;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Tests.Framework.Gui;

/// <summary>All listeners at once: whoever subscribes must let go of exactly the same, or a closed screen lives on in the player's data.</summary>
public sealed class ListenerTests : GameTest
{
    /// <summary>
    /// The first object met of each type, used to fill a listener's Data property.
    /// </summary>
    private readonly Dictionary<Type, object> _records = new(new ExactType());
    private readonly List<object> _publishers = [];

    public ListenerTests()
    {
        RichPlayer.LogIn(GameContent.Load("English"));
        Collect(Game.PlayerData);
    }

    /// <summary>Abilities have no events.</summary>
    public static TheoryData<string> Listeners =>
    [
        .. typeof(CompDataEventListener).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(CompDataEventListener)) && !type.IsAbstract)
            .Select(static type => type.Name).Where(static name => name != nameof(CompDataEventListenerSubPlayerDataAbility)),
    ];

    [Theory]
    [MemberData(nameof(Listeners))]
    public void Whoever_listens_lets_go(string p_Name)
    {
        var listener = (CompDataEventListener)Activator.CreateInstance(typeof(CompDataEventListener).Assembly.GetType($"ROzuredura.{p_Name}")!)!;
        var node = new Node(p_Name) { listener };
        Game.Stage.Add(node);
        if (listener.GetType().GetProperty("Data") is { } data)
        {
            // The property may be declared with a base type, so any record that can be assigned to
            // it will do. First throws if the player's data holds none.
            object record = _records.First(pair => data.PropertyType.IsAssignableFrom(pair.Key)).Value;
            Assert.Equal(0, Count(listener));
            data.SetValue(listener, record);
            // Setting the same record twice must not subscribe twice. A doubled handler would show
            // below, as a remainder after deactivation or a different count after reactivation.
            data.SetValue(listener, record);
        }
        int count = Count(listener);
        // Guards against a listener that subscribes to nothing, for which the later zeros would
        // prove nothing.
        Assert.NotEqual(0, count);
        node.SetActive(false);
        Assert.Equal(0, Count(listener));
        node.SetActive(true);
        Assert.Equal(count, Count(listener));
        node.DestroyNow();
        Assert.Equal(0, Count(listener));
    }

    /// <summary>
    /// A handler counts when its target is the listener object itself. One subscribed to several
    /// events is counted once for each.
    /// </summary>
    private int Count(object p_Listener) =>
        _publishers.Sum(publisher => Delegates(publisher).Sum(calls => calls.GetInvocationList().Count(call => call.Target == p_Listener)));

    /// <summary>
    /// Reads the fields that hold the events' delegates; an event without subscribers is null and
    /// drops out in OfType.
    /// </summary>
    private static IEnumerable<Delegate> Delegates(object p_Publisher) =>
        Fields(p_Publisher.GetType()).Select(field => field.GetValue(p_Publisher)).OfType<Delegate>();

    /// <summary>Every object of the player's data, but not the tables.</summary>
    private void Collect(object p_Root)
    {
        // Compares by reference, so cycles in the data end the walk while two separate objects
        // with equal contents are both visited.
        HashSet<object> seen = new(ReferenceEqualityComparer.Instance);
        Stack<object> left = new([p_Root]);
        while (left.TryPop(out object? next))
        {
            if (next is string or Delegate or Table or SubTableItem || next.GetType().IsPrimitive || !seen.Add(next)) continue;
            // Only the values of a dictionary are followed, not its keys.
            if (next is IDictionary map) next = map.Values;
            if (next is IEnumerable many)
            {
                foreach (object? item in many)
                    if (item != null) left.Push(item);
                // A collection is not a publisher itself; only its items go on.
                continue;
            }
            // Objects from other assemblies are left out, which keeps the walk from running into
            // the insides of library types.
            if (next.GetType().Assembly != typeof(PlayerData).Assembly) continue;
            _publishers.Add(next);
            _records.TryAdd(next.GetType(), next);
            foreach (FieldInfo field in Fields(next.GetType()))
                if (field.GetValue(next) is { } value) left.Push(value);
        }
    }

    private static IEnumerable<FieldInfo> Fields(Type? p_Type)
    {
        // Climbs through the base classes because reflection does not return their private fields
        // for a derived type. DeclaredOnly keeps inherited fields from appearing at two levels,
        // which would count their handlers twice.
        for (; p_Type != null && p_Type != typeof(object); p_Type = p_Type.BaseType)
            foreach (FieldInfo field in p_Type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                yield return field;
    }

    /// <summary>
    /// A base type and a type derived from it are different keys here; matching by assignability is
    /// left to the test.
    /// </summary>
    private sealed class ExactType : IEqualityComparer<Type>
    {
        public bool Equals(Type? x, Type? y) => x == y;

        public int GetHashCode(Type obj) => obj.GetHashCode();
    }
}
