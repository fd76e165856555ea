using System.Reflection;
using System.Xml.Serialization;

namespace ROzuredura;

public sealed partial class Table
{
    /// <summary>All tables but the texts, which come in a document of their own.</summary>
    private static readonly Type[] Kinds =
    [
        .. typeof(SubTable).GetCustomAttributes<XmlIncludeAttribute>()
            .Select(static x => x.Type!)
            .Where(static x => x != typeof(SubTable_String))
            .OrderBy(static x => x.Name, StringComparer.OrdinalIgnoreCase),
    ];

    /// <summary>An unlinked table with every sub-table but the texts, all empty.</summary>
    public static Table Create()
    {
        var table = new Table();
        RulesLog.Info($"{Tag}Start Creating SubTable");
        foreach (Type kind in Kinds)
        {
            var subTable = (SubTable)Activator.CreateInstance(kind)!;
            subTable.Contract(table);
            RulesLog.Info($" - created SubTable : {kind.Name}");
            table.subTable_Dic.Add(kind.Name, subTable);
        }
        return table;
    }

    /// <summary>An unlinked table from authoring texts, each under the name of its table. A table without a text stays empty.</summary>
    public static Table Create_From_Texts(string p_Version, IEnumerable<(string Name, string Text)> p_Texts)
    {
        Table table = Create();
        table.tableVersion = p_Version;
        table.serializedDateTime = RulesHost.Current.Surroundings.UtcNow;
        foreach ((string name, string text) in p_Texts)
        {
            if (!table.subTable_Dic.TryGetValue($"SubTable_{name}", out SubTable? subTable))
            {
                RulesLog.Error($"테이블 이름이 아닙니다. {name}");
                continue;
            }
            var parser = new TableParser(text, name);
            SubTableParser.Create(name).Read(subTable, parser);
            parser.Check_UnreadColumns();
        }
        return table;
    }

    /// <summary>Logs every row that names another row, asset or text that does not exist. Needs a linked table with texts.</summary>
    public void Check_References()
    {
        foreach (SubTable subTable in subTable_Dic.Values) RowReferences.Check(subTable);
    }
}
