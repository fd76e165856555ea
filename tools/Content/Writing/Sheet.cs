/*
 * Collects rows of named cells and prints them as tab-separated text with a title line. Add gives
 * each new column the next index and stores the row by index; ToString pads rows that were added
 * before later columns existed.
 */
using System.Globalization;

namespace ROzuredura.Authoring;

/// <summary>A table under construction. Columns appear in the order in which rows first name them.</summary>
internal sealed class Sheet(string name)
{
    private readonly OrderedDictionary<string, int> _columns = [];
    private readonly List<string[]> _rows = [];

    public string Name => name;

    public void Add(params ReadOnlySpan<(string Column, object? Value)> cells)
    {
        // Known columns keep their index. New ones must be registered before the row is allocated,
        // as its length is the column count.
        foreach ((string column, _) in cells) _columns.TryAdd(column, _columns.Count);
        var row = new string[_columns.Count];
        foreach ((string column, object? value) in cells) row[_columns[column]] = Write(value);
        _rows.Add(row);
    }

    /// <summary>The first cell tells people not to edit the table.</summary>
    public override string ToString()
    {
        string[] titles = [.. _columns.Keys];
        titles[0] += "(generated, see content/README.md)";
        IEnumerable<string> lines = _rows.Select(
            row => string.Join('\t', Enumerable.Range(0, titles.Length).Select(i => i < row.Length ? row[i] : "")));
        return string.Join('\n', lines.Prepend(string.Join('\t', titles))) + "\n";
    }

    /// <summary>
    /// False prints as empty, just like null. Doubles need their own case ahead of IFormattable to
    /// be held to five decimals.
    /// </summary>
    private static string Write(object? value) => value switch
    {
        null => "",
        bool yes => yes ? "true" : "",
        double number => number.ToString("0.#####", CultureInfo.InvariantCulture),
        IFormattable other => other.ToString(null, CultureInfo.InvariantCulture),
        _ => value.ToString()!,
    };
}
