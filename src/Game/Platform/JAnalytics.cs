namespace ROzuredura;

/// <summary>Reports what players do.</summary>
public sealed partial class JAnalytics : JCoreSingleton<JAnalytics>
{
    /// <summary>The platform's service for events of our own; a desktop has none.</summary>
    public Action<string, Dictionary<string, object>>? customEventService;

    [Template("JAnalytics_Prefab")]
    private static Node Template() => new("JAnalytics") { new JAnalytics() };

    protected override void OnCreated() { }

    public static void WorldBossSuccess(string p_WorldBossId, int p_StageIndex, float p_Duration) =>
        Send($"{p_WorldBossId}_Success", new() { ["level"] = p_StageIndex + 1, ["duration"] = p_Duration });

    private static void Send(string p_Name, Dictionary<string, object> p_Values) => Instance.customEventService?.Invoke(p_Name, p_Values);
}
