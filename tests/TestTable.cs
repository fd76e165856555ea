namespace ROzuredura.Tests;

/// <summary>
/// Linked tables from a few short texts: a header line, then one line a row,
/// with bars between the cells. The table "String" holds the texts.
/// </summary>
public static class TestTable
{
    public static Table Create(params (string Name, string Text)[] texts)
    {
        var cells = texts.Select(x => (x.Name, Text: x.Text.Replace('|', '\t'))).ToLookup(x => x.Name == "String");
        Table table = Table.Create_From_Texts("test", cells[false]);
        table.Contract();
        table.SubTable_String = SubTable_String.Create_From_Texts("English", cells[true]);
        return table;
    }
}
