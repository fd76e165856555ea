/*
 * Finds templates by id, formations by name or slot count, and builds the paths and pool names
 * that depend on a character, controller or spawner id. OnLoad turns prefabItemArray into the
 * dictionary that Load_Prefab reads. The character lookups read the root table, so JTableManager
 * must have it before they are called.
 */
namespace ROzuredura;

/// <summary>The catalogue of templates, formations and sprites.</summary>
public sealed partial class ResourceManager : JScriptableSingleton<ResourceManager>
{
    public List<GUIFormationData> guiFormationData_Array = FormationPlaces.Create_GUIFormationData();
    public string popGetGuildContributionRewardPrefabPath = "GUI/Prefab/GUIGuildContributionReward_Prefab";
    public string popGetStackPointPrefabPath = "GUI/Prefab/GUIGetStackPoint_Prefab";
    public List<PrefabItem> prefabItemArray = [];
    public Dictionary<string, string> prefabResourcePath_Dic = [];

    /// <summary>The path may end in an extension.</summary>
    public readonly record struct PrefabItem(string id, string path);

    [Template("ScriptableSingleton/" + nameof(ResourceManager))]
    private static Node Template() => new(nameof(ResourceManager)) { new ResourceManager() };

    /// <summary>
    /// Built once from the list, so an item added later is not found by Load_Prefab. Two items with
    /// the same id make ToDictionary throw.
    /// </summary>
    protected override void OnLoad() =>
        prefabResourcePath_Dic = prefabItemArray.ToDictionary(static item => item.id, static item => item.path.ToWithoutExtension()!);

    public static Template? Load_Prefab(string p_Id)
    {
        // Asks the stage directly and does not go through the cache of JResources.
        if (Instance.prefabResourcePath_Dic.TryGetValue(p_Id, out string? path)) return Stage.Current.Templates.Find(path);
        RulesLog.Error($"해당 키가 존재하지 않습니다. Key : {p_Id}");
        return null;
    }

    public static Node? Instantiate_Prefab(string p_Id) => Load_Prefab(p_Id)?.Create();

    /// <summary>
    /// The first formation of that name, or null when there is none.
    /// </summary>
    public static GUIFormationData? Get_GUIFormationData(string p_Name) =>
        Instance.guiFormationData_Array.Find(formation => formation.name == p_Name);

    /// <summary>
    /// An empty list, not null, when no formation has that many slots.
    /// </summary>
    public static List<GUIFormationData> Get_GUIFormationData_List(int p_SlotCount) =>
        Instance.guiFormationData_Array.FindAll(formation => formation.SlotCount == p_SlotCount);

    public static string GetPrefabPath_HighModelCharacter(string p_CharId) => Get_Character(p_CharId)?.HighModelResourcePath ?? "";

    /// <summary>
    /// A modelResourceName of Foo gives Character/Foo/Foo_A_Prefab, and GetPoolName_Actor gives its
    /// last segment, Foo_A_Prefab. Without a row both are empty.
    /// </summary>
    public static string GetPrefabPath_Actor(string p_CharacterId) =>
        Get_Character(p_CharacterId) is { modelResourceName: var name } ? $"Character/{name}/{name}_A_Prefab" : "";

    public static string GetPoolName_Actor(string p_CharacterId) =>
        Get_Character(p_CharacterId) is { modelResourceName: var name } ? $"{name}_A_Prefab" : "";

    public static string GetPrefabPath_BattleController(string p_ControllerId) => $"BattleController/BattleController_{p_ControllerId}_Prefab";

    public static string GetPrefabPath_PartySpawner(string p_PartySpawnerId) => $"PartySpawner/PartySpawner_{p_PartySpawnerId}_Prefab";

    /// <summary>
    /// Must stay the last segment of GetPrefabPath_PartySpawner.
    /// </summary>
    public static string GetPoolName_PartySpawner(string p_PartySpawnerId) => $"PartySpawner_{p_PartySpawnerId}_Prefab";

    private static Table Table => JTableManager.RootTable!;

    private static SubTableItem_Character? Get_Character(string p_CharacterId) => Table.Get_SubTable<SubTable_Character>().Get_Item(p_CharacterId);
}
