/*
 * Gives the parsers one row to read by column name, without passing the row index around. Single
 * cells go straight to TableParser; families of numbered columns are read by filling the number
 * into a format such as SkillId_{0}. Strings leaves empty cells out, while the array readers keep
 * a slot for each number.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>How far a numbered family of columns is read.</summary>
public enum StopAt { Bound, AbsentColumn, EmptyCell }

/// <summary>One data row of an authoring text. <see cref="KeyIndex"/> counts the different keys before it.</summary>
public readonly record struct TableRow(TableParser Parser, int Index, int KeyIndex = 0)
{
    /// <summary>
    /// Serves as column names, from Sunday to Saturday.
    /// </summary>
    private static readonly string[] Weekdays = System.Enum.GetNames<DayOfWeek>();

    public string String(string p_Column) => Parser.GetStringValue(Index, p_Column);

    /// <summary>None when the text has no such column.</summary>
    public string? StringOrNone(string p_Column) => Parser.ContainsKey(p_Column) ? String(p_Column) : null;

    public int Int(string p_Column) => Parser.GetIntValue(Index, p_Column);

    public long Long(string p_Column) => Parser.GetLongValue(Index, p_Column);

    public float Float(string p_Column) => Parser.GetFloatValue(Index, p_Column);

    public LongFloat LongFloat(string p_Column) => Parser.GetLongFloatValue(Index, p_Column);

    public bool Bool(string p_Column) => Parser.GetBoolValue(Index, p_Column);

    public DateTime DateTime(string p_Column) => Parser.GetDateTimeValue(Index, p_Column);

    public T Enum<T>(string p_Column) where T : struct, Enum => Parser.GetEnumValue<T>(Index, p_Column);

    /// <summary>The numbers of a column family whose cells are filled.</summary>
    public IEnumerable<int> Filled(string p_Format, int p_Count, StopAt p_StopAt = StopAt.Bound)
    {
        for (int i = 0; i < p_Count; i++)
        {
            string column = Name(p_Format, i);
            // With cells a, empty, b, Bound yields 0 and 2, while EmptyCell yields only 0.
            // AbsentColumn looks at the header alone, so it also yields 0 and 2 here.
            if (p_StopAt == StopAt.AbsentColumn && !Parser.ContainsKey(column)) yield break;
            if (String(column) != "") yield return i;
            else if (p_StopAt == StopAt.EmptyCell) yield break;
        }
    }

    /// <summary>
    /// Gaps close up: a, empty, b gives two entries, and b moves to index 1.
    /// </summary>
    public List<string> Strings(string p_Format, int p_Count, StopAt p_StopAt = StopAt.Bound)
    {
        var strings = new List<string>();
        foreach (int i in Filled(p_Format, p_Count, p_StopAt)) strings.Add(String(Name(p_Format, i)));
        return strings;
    }

    /// <summary>
    /// The index is the column number and the length is always p_Count; empty or absent cells give
    /// empty text.
    /// </summary>
    public string[] StringArray(string p_Format, int p_Count)
    {
        var strings = new string[p_Count];
        for (int i = 0; i < p_Count; i++) strings[i] = String(Name(p_Format, i));
        return strings;
    }

    public int[] IntArray(string p_Format, int p_Count)
    {
        var numbers = new int[p_Count];
        for (int i = 0; i < p_Count; i++) numbers[i] = Int(Name(p_Format, i));
        return numbers;
    }

    /// <summary>
    /// Index equals the DayOfWeek value, which SubTableItem_TimerWeek relies on.
    /// </summary>
    public string[] WeekdayStrings() => Array.ConvertAll(Weekdays, String);

    public bool[] WeekdayBools() => Array.ConvertAll(Weekdays, Bool);

    public Stat Stat(string p_Format)
    {
        var stat = new Stat();
        // The type's name completes the column name. Length only marks the end and is not read.
        for (var type = StatType.Damage; type < StatType.Length; type++)
            stat.Set_Value(type, Float(string.Format(CultureInfo.InvariantCulture, p_Format, type)));
        return stat;
    }

    private static string Name(string p_Format, int p_Index) => string.Format(CultureInfo.InvariantCulture, p_Format, p_Index);
}
