namespace ROzuredura;

/// <summary>Texts of this build that replace those of the server's string table.</summary>
public sealed partial class JStringOverrider : JScriptableSingleton<JStringOverrider>
{
    public List<StringOverriderInfo> StringOverriderInfo_List = [];

    /// <summary>"\n" in the text begins a new line.</summary>
    public sealed record StringOverriderInfo(string id, string language, string value);

    [Template(nameof(JStringOverrider))]
    private static Node Template() => new(nameof(JStringOverrider)) { new JStringOverrider() };

    /// <summary>Runs after the tables have been loaded, each time.</summary>
    public static void Apply()
    {
        if (JTableManager.IsNull)
        {
            RulesLog.Error("JTableManager.IsNull");
            return;
        }
        SubTable_String texts = JTableManager.RootTable!.SubTable_String!;
        foreach (StringOverriderInfo info in Instance.StringOverriderInfo_List)
        {
            if (info.language != ROzureduraConfig.Language) continue;
            if (!texts.tableItem_Dic.ContainsKey(info.id))
            {
                RulesLog.Error($"String덮어쓰기중 오류 발생 - String ID : {info.id} 은 존재하지 않는 ID입니다.");
                continue;
            }
            string text = texts.tableItem_Dic[info.id] = info.value.Replace("\\n", "\n", StringComparison.Ordinal);
            RulesLog.Info($"String덮어쓰기 - String ID : {info.id} 에 {text}을 덮어썼습니다.");
        }
    }
}
