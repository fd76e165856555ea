/*
 * Provides the log viewer's singleton from a one-component template; Show has an empty body and
 * changes nothing.
 */
namespace ROzuredura;

/// <summary>The log viewer of debug mode.</summary>
public sealed partial class JReporter : JCoreSingleton<JReporter>
{
    [Template("JReporter_Prefab")]
    private static Node Template() => new("JReporter") { new JReporter() };

    protected override void OnCreated() { }

    public static void Show() { }
}
