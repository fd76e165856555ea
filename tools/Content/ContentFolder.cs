namespace ROzuredura.Authoring;

/// <summary>The folder "content" of this repository.</summary>
internal static class ContentFolder
{
    public static string Path { get; } = Find();

    public static string Generated => System.IO.Path.Combine(Path, "generated");

    /// <summary>The rows of a sheet that people edit and that the generator turns into tables.</summary>
    public static IEnumerable<TableRow> Design(string name) => Read("design", name);

    /// <summary>The rows of a table that people edit.</summary>
    public static IEnumerable<TableRow> Edited(string name) => Read("tables", name);

    /// <summary>The game's tables as they are on disk now, linked, with English texts.</summary>
    public static Table LoadTable()
    {
        Table table = Table.Create_From_Texts("content", [.. Texts("tables"), .. Texts("generated")]);
        table.Contract();
        table.SubTable_String = SubTable_String.Create_From_Texts("English", Texts("strings"));
        return table;
    }

    private static IEnumerable<(string Name, string Text)> Texts(string folder) => Directory.GetFiles(System.IO.Path.Combine(Path, folder), "*.tsv")
        .Order(StringComparer.Ordinal)
        .Select(file => (System.IO.Path.GetFileNameWithoutExtension(file), File.ReadAllText(file)));

    private static IEnumerable<TableRow> Read(string folder, string name)
    {
        var parser = new TableParser(File.ReadAllText(System.IO.Path.Combine(Path, folder, $"{name}.tsv")), name);
        return Enumerable.Range(0, parser.Rows.Count).Select(i => new TableRow(parser, i));
    }

    private static string Find()
    {
        foreach (string start in new[] { Directory.GetCurrentDirectory(), AppContext.BaseDirectory })
            for (DirectoryInfo? folder = new(start); folder != null; folder = folder.Parent)
                if (Directory.Exists(System.IO.Path.Combine(folder.FullName, "content", "design")))
                    return System.IO.Path.Combine(folder.FullName, "content");
        throw new DirectoryNotFoundException("Run this inside the repository: the folder content/design was not found.");
    }
}
