namespace ROzuredura;

/// <summary>The templates that are ready before the first screen asks for them.</summary>
public sealed class JResources_PreLoadPrefab : JScriptableSingleton<JResources_PreLoadPrefab>
{
    public List<PreLoadPrefabInfo> preLoadPrefabInfo_List = [];

    public sealed record PreLoadPrefabInfo(Template prefab, string path, bool dontUnload);

    [Template(nameof(JResources_PreLoadPrefab))]
    private static Node Template() => new(nameof(JResources_PreLoadPrefab)) { new JResources_PreLoadPrefab() };
}
