/*
 * Keeps the two table texts, their language and their encoded version in the device's store, under
 * hashed keys. A text is cut into numbered pieces, and a count tells how many to read back. Save
 * removes the version first and writes it last, so after an interrupted save Version gives "0.0".
 * Load doesn't look at the version, so callers have to compare Version themselves.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The server's tables as they came, kept in the device's store in pieces.</summary>
internal static class TableCache
{
    private const int PieceLength = 800_000;
    private const string TableKey = "table", StringTableKey = "stringTable", VersionKey = "tableVersion", LanguageKey = "SavedStringTableLanguage";
    private const string NoVersion = "0.0";

    private static Store Store => Stage.Current.Store;

    public static string Version
    {
        get
        {
            string stored = Read(VersionKey);
            return stored.Length == 0
                ? NoVersion
                : EncodeUtil.Decode(stored, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true);
        }
    }

    public static string Language => Read(LanguageKey);

    /// <summary>None when it isn't whole.</summary>
    public static (string Tables, string Texts)? Load() => Load(TableKey) is { } tables && Load(StringTableKey) is { } texts ? (tables, texts) : null;

    /// <summary>The version comes last: whatever ends the program before that leaves no half cache that counts.</summary>
    public static void Save(string p_Tables, string p_Texts, string p_Version, string p_Language)
    {
        Store.Delete(EncodeUtil.Hash(VersionKey));
        Save(TableKey, p_Tables);
        Save(StringTableKey, p_Texts);
        Write(LanguageKey, p_Language);
        Write(VersionKey, EncodeUtil.Encode(p_Version, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true));
    }

    /// <summary>
    /// Null means that the count is missing or not a plain number; the pieces themselves aren't
    /// checked. A count of 0 gives an empty text, not null.
    /// </summary>
    private static string? Load(string p_Key)
    {
        if (!int.TryParse(Read($"{p_Key}SplitCount"), NumberStyles.None, CultureInfo.InvariantCulture, out int count)) return null;
        return string.Concat(Enumerable.Range(1, count).Select(i => Read(Piece(p_Key, i))));
    }

    private static void Save(string p_Key, string p_Text)
    {
        // 2,000,000 characters become pieces 1 to 3 of 800,000, 800,000 and 400,000, and the count
        // is written after them. Left-over pieces of a longer, older text are not read, since the
        // count ends before them.
        int count = 0;
        for (int start = 0; start < p_Text.Length; start += PieceLength)
            Write(Piece(p_Key, ++count), p_Text.Substring(start, Math.Min(PieceLength, p_Text.Length - start)));
        Write($"{p_Key}SplitCount", count.ToString(CultureInfo.InvariantCulture));
    }

    private static string Piece(string p_Key, int p_Number) => string.Create(CultureInfo.InvariantCulture, $"{p_Key}{p_Number}");

    private static string Read(string p_Key) => Store.GetString(EncodeUtil.Hash(p_Key));

    private static void Write(string p_Key, string p_Value) => Store.SetString(EncodeUtil.Hash(p_Key), p_Value);
}
