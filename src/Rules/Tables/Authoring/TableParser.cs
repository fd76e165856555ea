/*
 * Turns authoring text into cells that are read by row index and column name. The constructor
 * reads the header first, which fixes the kept columns, then stores each non-blank line as a row
 * of that width. The typed getters go through Get_Cell, which also notes the name asked for. Cells
 * that cannot be converted are logged and read as the default, so one bad cell does not stop the
 * table. Check_UnreadColumns uses the noted names and is only meaningful after the table has been
 * read.
 */
using System.Globalization;
using System.Numerics;

namespace ROzuredura;

/// <summary>Reads a tab-separated text with a header line into named columns and rows of cells.</summary>
public sealed class TableParser
{
    /// <summary>
    /// Normalized column name to its position in a row of rowList.
    /// </summary>
    public Dictionary<string, int> keyDic = [];
    public List<string[]> rowList = [];

    /// <summary>
    /// Runs parallel to rowList. Blank lines are skipped, so a row index alone does not tell the
    /// line.
    /// </summary>
    private readonly List<int> _lineNumbers = [];
    private readonly HashSet<string> _readColumns = [];

    /// <param name="p_Text">The text, header line first.</param>
    /// <param name="p_Name">Names the text in error messages.</param>
    public TableParser(string p_Text, string p_Name = "")
    {
        Name = p_Name;
        string[] lines = p_Text.Split('\n');
        // Must come before the rows: Read_Row takes its width from columnCount.
        bool[] isKept = Read_Header(lines[0].Split('\t'));
        for (int i = 1; i < lines.Length; i++)
        {
            // A lone carriage return is a blank line of a text with Windows line ends.
            if (lines[i] is "" or "\r") continue;
            string[] cells = lines[i].Split('\t');
            Read_Row(cells, isKept, i + 1);
            // Report finds the line number through the row index, so the row has to be stored
            // first. It stays in the table despite the mismatch.
            if (cells.Length != isKept.Length) Report($"테이블에 Alt+Enter가 들어갔을 확률이 높습니다!{p_Text}", rowList.Count - 1);
        }
    }

    public string Name { get; }
    public List<string[]> Rows => rowList;
    public int columnCount { get; set; }

    /// <summary>The columns that were asked for, whether the text has them or not.</summary>
    internal IReadOnlySet<string> ReadColumns => _readColumns;

    public bool ContainsKey(string p_Key) => keyDic.ContainsKey(Normalize(p_Key));

    /// <summary>
    /// A backslash and n typed in a cell become a real line break; breaks at either end are then
    /// trimmed off.
    /// </summary>
    public string GetStringValue(int p_Row, string p_Key) => Get_Cell(p_Row, p_Key).Replace("\\n", "\n", StringComparison.Ordinal).Trim();

    /// <summary>
    /// Reads by position among the kept columns, without the line break conversion and without
    /// marking the column as read.
    /// </summary>
    public string GetStringValue(int p_Row, int p_Key)
    {
        if (p_Row < rowList.Count && p_Key < keyDic.Count) return rowList[p_Row][p_Key];
        RulesLog.Error("Table : Error! Out of Range!");
        return "";
    }

    /// <summary>Any text with a t in it is true: TRUE, true, t.</summary>
    public bool GetBoolValue(int p_Row, string p_Key) => GetStringValue(p_Row, p_Key).Contains('t', StringComparison.OrdinalIgnoreCase);

    public int GetIntValue(int p_Row, string p_Key) => Get_Integer<int>(p_Row, p_Key, "int");

    public long GetLongValue(int p_Row, string p_Key) => Get_Integer<long>(p_Row, p_Key, "long");

    /// <summary>
    /// Invariant culture makes the point the decimal sign on every machine; 1,5 is refused.
    /// </summary>
    public float GetFloatValue(int p_Row, string p_Key)
    {
        string cell = Get_Cell(p_Row, p_Key);
        if (cell == "") return 0;
        return float.TryParse(cell, NumberStyles.Float, CultureInfo.InvariantCulture, out float value)
            ? value
            : Refuse<float>($"Table : Error! Can't convert to float! Key: {Normalize(p_Key)}", p_Row, p_Key);
    }

    /// <summary>
    /// Goes through float, so only about seven digits survive.
    /// </summary>
    public LongFloat GetLongFloatValue(int p_Row, string p_Key) => LongFloat.Create(GetFloatValue(p_Row, p_Key));

    /// <summary>Without an offset the time is UTC.</summary>
    public DateTime GetDateTimeValue(int p_Row, string p_Key) =>
        DateTime.TryParse(
            GetStringValue(p_Row, p_Key), CultureInfo.InvariantCulture,
            DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out DateTime value)
            ? value
            : DateTime.MinValue;

    /// <summary>
    /// The name must match exactly, case included, and an empty cell is refused as well. GetNames
    /// and GetValues share one order, which lets the index carry over.
    /// </summary>
    public TEnumType GetEnumValue<TEnumType>(int p_Row, string p_Key) where TEnumType : struct, Enum
    {
        string text = GetStringValue(p_Row, p_Key);
        int index = Array.IndexOf(Enum.GetNames<TEnumType>(), text);
        return index >= 0
            ? Enum.GetValues<TEnumType>()[index]
            : Refuse<TEnumType>($"유효하지 않은 값입니다. EnumType : {typeof(TEnumType)}, Value : {text}", p_Row, p_Key);
    }

    /// <summary>
    /// Tells an empty cell from a zero: 0 gives a wrapper made with true and 0, an empty cell the
    /// default one.
    /// </summary>
    public BoolWrapper<int> Get_BoolWrapperIntValue(int p_Row, string p_Key) =>
        GetStringValue(p_Row, p_Key) == "" ? default : new(true, GetIntValue(p_Row, p_Key));

    public BoolWrapper<long> Get_BoolWrapperLongValue(int p_Row, string p_Key) =>
        GetStringValue(p_Row, p_Key) == "" ? default : new(true, GetLongValue(p_Row, p_Key));

    public BoolWrapper<string> Get_BoolWrapperStringValue(int p_Row, string p_Key) =>
        GetStringValue(p_Row, p_Key) is { Length: > 0 } text ? new(true, text) : default;

    public bool Contains_UnicodeCharacter(string input) => input.Any(static x => x >= 256);

    /// <summary>Logs a mistake of the author. Its place comes before it, in a line of its own, since the words of many mistakes are fixed.</summary>
    internal void Report(string p_Mistake, int p_Row, string? p_Key = null)
    {
        RulesLog.Warning(p_Key == null ? $"[{Name}, line {_lineNumbers[p_Row]}]" : $"[{Name}, line {_lineNumbers[p_Row]}, column {p_Key}]");
        RulesLog.Error(p_Mistake);
    }

    /// <summary>A column that holds something but is never asked for has a misspelt name.</summary>
    internal void Check_UnreadColumns()
    {
        foreach ((string key, int column) in keyDic)
        {
            // Read columns get -1 and are passed over; for the others the first filled cell gives
            // the line to report.
            int row = _readColumns.Contains(key) ? -1 : rowList.FindIndex(x => x[column] != "");
            if (row >= 0) Report($"아무도 읽지 않는 열입니다. {key}", row, key);
        }
    }

    /// <summary>
    /// Case and most punctuation do not count: Asset.Id and assetid are the same column. Header
    /// names and lookups must both pass through here to meet.
    /// </summary>
    private static string Normalize(string p_Key) =>
        string.Concat(p_Key.Trim().ToLowerInvariant().Where(static x => char.IsLetterOrDigit(x) || char.IsWhiteSpace(x) || x is '_' or '-'));

    /// <summary>Columns with a Korean or an empty name are notes of the author and are dropped.</summary>
    private bool[] Read_Header(string[] p_Cells)
    {
        var isKept = new bool[p_Cells.Length];
        for (int i = 0; i < p_Cells.Length; i++)
        {
            // Text from the first bracket on is a remark: Min(gold) is the column Min.
            string name = p_Cells[i].Split('(')[0].Trim();
            string key = Contains_UnicodeCharacter(name) ? "" : Normalize(name);
            if (key == "") continue;
            isKept[i] = true;
            // The counter rises even for a repeated name, because Read_Row gives that cell a slot
            // too. Id, Min, Min makes three slots, and Min stays at 1.
            keyDic.TryAdd(key, columnCount++);
        }
        return isKept;
    }

    private void Read_Row(string[] p_Cells, bool[] p_IsKept, int p_LineNumber)
    {
        var row = new string[columnCount];
        Array.Fill(row, "");
        // Here i walks the text cells and kept the stored ones. A short line leaves the rest
        // empty, and cells beyond the header are ignored.
        for (int i = 0, kept = 0; i < p_Cells.Length && i < p_IsKept.Length; i++)
        {
            if (p_IsKept[i]) row[kept++] = p_Cells[i].Trim();
        }
        rowList.Add(row);
        _lineNumbers.Add(p_LineNumber);
    }

    private string Get_Cell(int p_Row, string p_Key)
    {
        string key = Normalize(p_Key);
        // Noted before the lookup, so names the text lacks are noted too.
        _readColumns.Add(key);
        return keyDic.TryGetValue(key, out int column) ? rowList[p_Row][column] : "";
    }

    private T Get_Integer<T>(int p_Row, string p_Key, string p_TypeName) where T : struct, IBinaryInteger<T>
    {
        string cell = Get_Cell(p_Row, p_Key);
        if (cell == "") return default;
        // Overflow is refused like any other bad text: 3000000000 in an int column is logged and
        // reads as 0.
        return T.TryParse(cell, NumberStyles.Integer, CultureInfo.InvariantCulture, out T value)
            ? value
            : Refuse<T>($"Table : Error! Can't convert to {p_TypeName}! from {cell}", p_Row, p_Key);
    }

    private T Refuse<T>(string p_Message, int p_Row, string p_Key) where T : struct
    {
        Report(p_Message, p_Row, p_Key);
        return default;
    }
}
