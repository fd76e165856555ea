/*
 * Fills all sub tables of a new Table with generated rows, and turns an object into lines of text,
 * so that a table can be compared with the one read back from its document. Create_Table calls
 * Create for each key and row, and Create goes down through fields, arrays, lists and dictionaries
 * by reflection. Describe walks the same fields, since both get them from Get_Fields, which leaves
 * out what the XML serializer ignores.
 */
using System.Collections;
using System.Reflection;
using System.Xml.Serialization;

namespace ROzuredura.Tests.Rules.Tables;

/// <summary>Tables whose every field holds a value of its own, and their contents as text.</summary>
public sealed class SampleRows
{
    /// <summary>
    /// The depth beyond which Create gives null for a record. Without it, a record type that
    /// contains itself would recurse without end.
    /// </summary>
    private const int MaxDepth = 5;

    /// <summary>
    /// Counts up with each call of Create, containers included. One instance serves the whole
    /// table, so string keys differ across all sub tables.
    /// </summary>
    private int _last;

    public static Table Create_Table(int rowCount)
    {
        Table table = Table.Create();
        var samples = new SampleRows();
        foreach (SubTable subTable in table.subTable_Dic.Values)
        {
            // The dictionary has other type arguments in each sub table, so it is reached by
            // reflection and filled through the untyped interface. The field must be public and
            // keep this name.
            var rows = (IDictionary)subTable.GetType().GetField("tableItem_Dic")!.GetValue(subTable)!;
            Type[] types = rows.GetType().GetGenericArguments();
            // This sub table declares its rows by their base type but holds derived ones, so the
            // type argument alone would give the wrong rows.
            Type rowType = subTable is SubTable_AssetEnergyWithAbility ? typeof(SubTableItem_AssetEnergyWithAbility) : types[1];
            // Enum keys are picked modulo the number of members, so a second one could repeat the
            // first, and Add throws on a duplicate key.
            int count = types[0].IsEnum ? 1 : rowCount;
            for (int i = 0; i < count; i++) rows.Add(samples.Create(types[0])!, samples.Create(rowType));
        }
        return table;
    }

    /// <summary>One line for each value that a document carries.</summary>
    public static IEnumerable<string> Describe(object? value, string path = "")
    {
        // The order of cases matters: a string is also a sequence, and a date is also formattable.
        // The O format keeps ticks and kind, which plain text would lose. An empty collection
        // gives no line, while null gives one.
        switch (value)
        {
            case null: return [$"{path} is none"];
            case DateTime time: return [$"{path} = {time:O}"];
            case string or bool or IFormattable: return [$"{path} = {value}"];
            case IDictionary entries: return entries.Keys.Cast<object>().SelectMany(x => Describe(entries[x], $"{path}[{x}]"));
            case IEnumerable items: return items.Cast<object?>().SelectMany((x, i) => Describe(x, $"{path}[{i}]"));
            default:
                // The type name comes first, so a derived row that is read back as its base type
                // shows up as a difference.
                return Get_Fields(value.GetType())
                    .SelectMany(x => Describe(x.GetValue(value), $"{path}.{x.Name}"))
                    .Prepend($"{path} : {value.GetType().Name}");
        }
    }

    /// <summary>
    /// A Stat is described by its type name alone, without its content.
    /// </summary>
    private static IEnumerable<FieldInfo> Get_Fields(Type type) =>
        type == typeof(Stat) ? [] : type.GetFields(BindingFlags.Public | BindingFlags.Instance).Where(x => !x.IsDefined(typeof(XmlIgnoreAttribute)));

    /// <summary>None where a record holds an abstract one, or itself again and again.</summary>
    public object? Create(Type type, int depth = 0)
    {
        int number = ++_last;
        // The angle brackets, the ampersand and the Korean letter make the document prove its
        // escaping and encoding.
        if (type == typeof(string)) return $"<{number}> & 용";
        if (type == typeof(bool)) return true;
        if (type == typeof(byte)) return (byte)number;
        if (type == typeof(float)) return number / 7f;
        if (type == typeof(DateTime)) return new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddTicks(number);
        // With 3 members, number 5 gives the member at index 2.
        if (type.IsEnum) return Enum.GetValues(type).GetValue(number % Enum.GetValues(type).Length)!;
        if (type == typeof(byte)) return unchecked((byte)number);
        if (type.IsPrimitive) return Convert.ChangeType(number, type, null);
        if (type == typeof(Stat)) return new Stat(number);
        if (type.IsArray) return Create_Array(type.GetElementType()!, depth);
        // Simple values and arrays have returned by now, so only records and collections are cut
        // off here.
        if (type.IsAbstract || depth > MaxDepth) return null;

        object record = Activator.CreateInstance(type)!;
        // A dictionary gets one entry and a list two items. Both checks come before the last
        // branch, which would otherwise set the inner fields of the collection.
        if (record is IDictionary entries) entries.Add(Create(type.GetGenericArguments()[0])!, Create(type.GetGenericArguments()[1], depth + 1));
        else if (record is IList list) foreach (object? item in Create_Array(type.GetGenericArguments()[0], depth)) list.Add(item);
        else foreach (FieldInfo field in Get_Fields(type)) field.SetValue(record, Create(field.FieldType, depth + 1));
        return record;
    }

    private Array Create_Array(Type itemType, int depth)
    {
        Array items = Array.CreateInstance(itemType, 2);
        for (int i = 0; i < items.Length; i++) items.SetValue(Create(itemType, depth + 1), i);
        return items;
    }
}
