namespace ROzuredura;

/// <summary>Reports what players do.</summary>
public sealed partial class JAnalytics : JCoreSingleton<JAnalytics>
{
    [Template("JAnalytics_Prefab")]
    private static Node Template() => new("JAnalytics") { new JAnalytics() };

    protected override void OnCreated() { }
}
