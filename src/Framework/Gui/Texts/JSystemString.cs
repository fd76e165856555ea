namespace ROzuredura;

/// <summary>The texts that the game must know before it has tables.</summary>
public sealed partial class JSystemString : JScriptableSingleton<JSystemString>
{
    public List<SystemStringInfo> systemStringInfo_List = [];
    public Dictionary<string, Dictionary<string, string>> systemString_Dic = [];

    /// <summary>The words stand in the order of the languages that the settings list.</summary>
    public sealed record SystemStringInfo(string id, params string[] words);

    protected override void OnLoad()
    {
        if (systemStringInfo_List.Count == 0) RulesLog.Error("_instance.systemStringInfo_List.Count == 0");
        List<string> languages = ROzureduraConfig.Instance.supportLanguages_For_TableCreation;
        systemString_Dic = systemStringInfo_List.ToDictionary(static info => info.id, info => languages.Zip(info.words).ToDictionary());
    }
}
