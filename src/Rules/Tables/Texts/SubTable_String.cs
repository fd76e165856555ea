/*
 * Builds the text table of one language out of sources that hold a column per language.
 * Create_From_Texts sets the language and runs one parser over each source into the same table;
 * Read then takes the StrID column and the column named after the language. Rows flagged
 * SystemString also go into systemString_Dic, with a text for each supported language.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The texts of one language by string id. They travel as a document of their own.</summary>
public sealed class SubTable_String : SubTable<string, string>
{
    /// <summary>
    /// Doubles as the name of the column that Read takes texts from, so it has to be set before
    /// parsing; while it's empty, Read logs an error and adds nothing.
    /// </summary>
    public string language = "";

    /// <summary>Authoring only: the texts that a client knows before it has tables, by id and language.</summary>
    [XmlIgnore] public Dictionary<string, Dictionary<string, string>> systemString_Dic = [];

    public static SubTable_String Create_From_Texts(string p_Language, IEnumerable<(string Name, string Text)> p_Texts)
    {
        var table = new SubTable_String { language = p_Language };
        var parser = new SubTableParser_String();
        foreach ((string name, string text) in p_Texts) parser.Parse(table, name, text);
        return table;
    }
}

public sealed class SubTableParser_String : SubTableParser
{
    protected internal override void Read(SubTable p_SubTable, TableParser p_TableParser)
    {
        var table = (SubTable_String)p_SubTable;
        for (int i = 0; i < p_TableParser.Rows.Count; i++)
        {
            if (string.IsNullOrEmpty(table.language))
            {
                RulesLog.Error("String테이블은 Parse하기전에 language를 셋해야합니다!");
                return;
            }
            var row = new TableRow(p_TableParser, i);
            string id = row.String("StrID"), text = row.String(table.language);
            // The first text of an id wins, across sources too; a repeat is reported and skips the
            // system string and parameter steps below.
            if (!table.tableItem_Dic.TryAdd(id, text))
            {
                p_TableParser.Report($"Error! {id} 키가 중복되었습니다!", i, "StrID");
                continue;
            }
            if (row.Bool("SystemString")) table.systemString_Dic[id] = Read_SystemString(row);
            int paramCount = row.Int("ParamCount");
            if (paramCount != 0) Check_StringId_ParamCount(text, paramCount, id);
        }
    }

    private static Dictionary<string, string> Read_SystemString(TableRow p_Row)
    {
        var texts = new Dictionary<string, string>();
        foreach (string language in JTableManager.TextSettings.supportLanguages_For_TableCreation)
        {
            string text = p_Row.String(language);
            // An empty translation is reported and replaced by the row's English text, so the
            // language keeps its entry.
            if (text == "")
            {
                p_Row.Parser.Report("system스트링은 Empty일 수 없습니다. 영어로 대체됩니다.", p_Row.Index, language);
                text = p_Row.String("English");
            }
            texts.Add(language, text);
        }
        return texts;
    }
}
