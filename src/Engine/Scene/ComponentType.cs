/*
 * Reads by reflection which frame hooks a component class overrides, its frame order and its role
 * in the interface. Of does this on first use and keeps the result per type, so later components
 * of that type share one instance.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace ROzuredura.Engine;

/// <summary>What a component class takes part in, found once: a hook costs nothing where it is not overridden.</summary>
internal sealed class ComponentType
{
    private static readonly ConcurrentDictionary<Type, ComponentType> Known = new();

    private ComponentType(Type type)
    {
        // The attribute is also found on a base class; without one the order is 0.
        Order = type.GetCustomAttribute<FrameOrderAttribute>()?.Order ?? 0;
        HasEnabled = Overrides(type, "WhenEnabled");
        HasDisabled = Overrides(type, "WhenDisabled");
        HasFirstFrame = Overrides(type, "WhenFirstFrame");
        HasFrame = Overrides(type, "EachFrame");
        HasLateFrame = Overrides(type, "EachLateFrame");
        // The first match wins. Types compared with == count only themselves, not their
        // subclasses.
        UiRole = type.IsAssignableTo(typeof(Graphic)) ? UiRole.Graphic
            : type.IsAssignableTo(typeof(Control)) ? UiRole.Control
            : type.IsAssignableTo(typeof(LayoutList)) ? UiRole.List
            : type == typeof(ScrollView) ? UiRole.Catcher
            : type == typeof(UiGroup) ? UiRole.Group
            : type == typeof(UiClip) ? UiRole.Clip
            : type == typeof(Canvas) ? UiRole.Canvas
            : UiRole.None;
    }

    public int Order { get; }
    public bool HasEnabled { get; }
    public bool HasDisabled { get; }
    public bool HasFirstFrame { get; }
    public bool HasFrame { get; }
    public bool HasLateFrame { get; }
    public UiRole UiRole { get; }

    /// <summary>
    /// Two threads may both build an entry, but GetOrAdd gives both the one that was stored.
    /// </summary>
    public static ComponentType Of(Type type) =>
        Known.TryGetValue(type, out ComponentType? known) ? known : Known.GetOrAdd(type, new ComponentType(type));

    /// <summary>
    /// An override in any class between counts too. Hooks are found by name, so renaming one in
    /// Component means changing its string, or the lookup yields null and throws.
    /// </summary>
    private static bool Overrides(Type type, string hook) =>
        type.GetMethod(
            hook, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public, Type.EmptyTypes)!.DeclaringType != typeof(Component);
}
