/*
 * Compares the columns described in tables.md with those that the sub table parsers read.
 * Read_Document cuts the document into sections by heading, and Read_Columns turns the table rows
 * of a section into names and types. For each described table a test writes one line of sample
 * cells, has the parser read it, and checks in both directions that no column is left over.
 */
using System.Text.RegularExpressions;

namespace ROzuredura.Tests.Rules.Tables;

/// <summary>
/// docs/tables.md is what content authors write by, so every column in it
/// must be read, and every column that is read must be in it.
/// </summary>
public partial class TableDescriptionTests : RulesTest
{
    /// <summary>
    /// Columns by section heading. The document is read once from the output folder of the tests,
    /// and if that fails, all tests of this class fail with it.
    /// </summary>
    private static readonly Dictionary<string, (string Name, string Type)[]> Tables = Read_Document();

    public static TheoryData<string> TableNames => [.. Names];

    /// <summary>
    /// Sections without columns are plain text. The ability columns are no table but a set that
    /// others include, and the String table is not among the sub tables of a Table.
    /// </summary>
    private static IEnumerable<string> Names =>
        Tables.Where(x => x.Value.Length > 0 && x.Key is not ("Ability columns" or "String")).Select(x => x.Key);

    [Fact]
    public void Every_table_is_described() =>
        Assert.Equal(
            Table.Create().subTable_Dic.Keys.Order(StringComparer.Ordinal),
            Names.Select(x => $"SubTable_{x}").Order(StringComparer.Ordinal));

    [Theory]
    [MemberData(nameof(TableNames))]
    public void The_described_columns_are_the_ones_that_are_read(string name)
    {
        (string Name, string Type)[] columns = Tables[name];
        // The samples must convert to the described type, because a cell that does not convert
        // logs an error and fails the test.
        string line = string.Join('\t', columns.Select(x => Get_Sample(x.Name, x.Type)));
        var parser = new TableParser($"{string.Join('\t', columns.Select(x => x.Name))}\n{line}", name);

        SubTableParser.Create(name).Read(Table.Create().subTable_Dic[$"SubTable_{name}"], parser);
        // Reports the columns that are described but were not read, which the empty error list
        // then rules out. The last check looks the other way, at columns read but not described.
        parser.Check_UnreadColumns();

        Assert.Empty(Surroundings.Errors);
        Assert.Empty(parser.ReadColumns.Except(columns.Select(x => x.Name.ToLowerInvariant())));
    }

    /// <summary>
    /// A type that starts with a backtick lists the permitted names, and the first is taken. Any
    /// other type is free text, for which the column name will do.
    /// </summary>
    private static string Get_Sample(string name, string type) => type switch
    {
        "whole number" or "whole number or empty" => "7",
        "number" => "0.5",
        "yes or no" => "true",
        "UTC time" => "2026-03-01 05:00",
        _ when type.StartsWith('`') => Code().Match(type).Groups[1].Value,
        _ => name,
    };

    private static Dictionary<string, (string Name, string Type)[]> Read_Document()
    {
        string document = File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tables.md"));
        // The heading pattern has a group, so Split keeps the headings: text before the first one,
        // heading, body, heading, body. Skip drops the leading text and Chunk pairs the rest. A
        // heading used twice would throw.
        var tables = Heading().Split(document).Skip(1).Chunk(2).ToDictionary(x => x[0], x => Read_Columns(x[1]).ToArray());
        foreach ((string name, (string Name, string Type)[] columns) in tables)
        {
            // Matches only a third-level heading followed by an empty line and this sentence.
            // Replacing the value of an existing key is allowed during the loop, while adding a
            // key would not be.
            if (document.Contains($"### {name}\n\nAnd the [ability columns]", StringComparison.Ordinal))
                tables[name] = [.. columns, .. tables["Ability columns"]];
        }
        return tables;
    }

    private static IEnumerable<(string Name, string Type)> Read_Columns(string section)
    {
        // Column rows start with a name in backticks, which leaves out the header, the separator
        // and the text around them. The first cell holds the names, the second the type.
        foreach (string[] cells in section.Split('\n').Where(x => x.StartsWith("| `", StringComparison.Ordinal)).Select(x => x.Split(" | ")))
        {
            string[] names = [.. Code().Matches(cells[0]).Select(x => x.Groups[1].Value)];
            // A dash between two names means a range. Otherwise all names in the cell share the
            // type.
            foreach (string name in cells[0].Contains('–', StringComparison.Ordinal) ? Expand(names[0], names[1]) : names)
                yield return (name, cells[1]);
        }
    }

    /// <summary>All names from A_0 to A_4.</summary>
    private static IEnumerable<string> Expand(string first, string last)
    {
        // The index begins where the two names first differ. For A_0_Min and A_4_Min that is
        // position 2, the rest is _Min, and cutting it off the last name leaves 4. The first name
        // must have the one-digit index 0.
        int place = first.Zip(last).TakeWhile(x => x.First == x.Second).Count();
        string rest = first[(place + 1)..];
        return Enumerable.Range(0, int.Parse(last[place..^rest.Length], null) + 1).Select(x => $"{first[..place]}{x}{rest}");
    }

    /// <summary>
    /// Headings of the second level and below. Read_Document relies on the group around the title.
    /// </summary>
    [GeneratedRegex("^##+ (.+)\n", RegexOptions.Multiline)]
    private static partial Regex Heading();

    [GeneratedRegex("`([^`]+)`")]
    private static partial Regex Code();
}
