/*
 * Makes the calendar from its prefab and keeps the living one in enableInstance, from its creation
 * until it is destroyed.
 */
namespace ROzuredura;

/// <summary>The calendar of daily presents.</summary>
public sealed partial class CompGUIAttendanceNew : Component
{
    private const string PrefabPath = "GUI/Prefab/GUIAttendanceNew_Prefab";

    private static readonly HostStatic<CompGUIAttendanceNew?> _enableInstance = new(static () => null);

    /// <summary>The open one.</summary>
    public static CompGUIAttendanceNew? enableInstance { get => _enableInstance.Value; private set => _enableInstance.Value = value; }

    public static bool IsBuilt => Stage.Current.Templates.Find(PrefabPath) != null;

    /// <summary>
    /// Gives null if the prefab can't be loaded, so callers must check the result.
    /// </summary>
    public static Node? Create() => JResources.Load(PrefabPath)?.Create();

    protected override void WhenCreated() => enableInstance = this;

    protected override void WhenDestroyed() => enableInstance = null;
}
