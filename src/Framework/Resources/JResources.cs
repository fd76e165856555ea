/*
 * Keeps one dictionary from path to template, held by the singleton instance. Load answers from it
 * and asks the stage's templates only for a path it does not know yet. PreloadPrefab fills it
 * ahead of time, and UnloadUnusedAssets drops the entries that are not marked dontUnload.
 */
namespace ROzuredura;

/// <summary>Loads object templates by path and keeps them until nobody needs them.</summary>
public sealed class JResources : JCoreSingleton<JResources>
{
    public readonly Dictionary<string, LoadedPrefabInfo> loadedPrefabInfo_Dic = [];

    public sealed record LoadedPrefabInfo(string path, Template prefab, bool dontUnload);

    [Template("JResources_Prefab")]
    private static Node Template() => new("JResources") { new JResources() };

    protected override void OnCreated() { }

    /// <summary>None, with a logged error, when there is no such template. What the first caller said of unloading holds.</summary>
    public static Template? Load(string p_Path, bool p_DontUnload = false)
    {
        Dictionary<string, LoadedPrefabInfo> loaded = Instance.loadedPrefabInfo_Dic;
        if (loaded.TryGetValue(p_Path, out LoadedPrefabInfo? known)) return known.prefab;
        if (Stage.Current.Templates.Find(p_Path) is not { } template)
        {
            // A failed search is not remembered, so the next call for this path searches and logs
            // again.
            RulesLog.Error($"JResources : {p_Path} 이 존재하지 않습니다.");
            return null;
        }
        loaded.Add(p_Path, new LoadedPrefabInfo(p_Path, template, p_DontUnload));
        return template;
    }

    public static void PreloadPrefab()
    {
        // Replaces an entry that is already there, including its dontUnload mark, where Load would
        // keep the first one.
        foreach (JResources_PreLoadPrefab.PreLoadPrefabInfo info in JResources_PreLoadPrefab.Instance.preLoadPrefabInfo_List)
            Instance.loadedPrefabInfo_Dic[info.path] = new LoadedPrefabInfo(info.path, info.prefab, info.dontUnload);
        JResources_PreLoadPrefab.Clear();
    }

    public static void UnloadUnusedAssets()
    {
        Dictionary<string, LoadedPrefabInfo> loaded = Instance.loadedPrefabInfo_Dic;
        // Loops over a copy, as entries are removed on the way. A removed path is simply looked up
        // again by the next Load.
        foreach (LoadedPrefabInfo info in loaded.Values.ToArray())
            if (!info.dontUnload) loaded.Remove(info.path);
    }
}
