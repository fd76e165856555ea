/*
 * Keeps two encoded table texts, their version and their language in the device's store, the texts
 * cut into numbered pieces with a count beside them. Save writes them; Prepare starts decoding
 * them on another thread, and Take hands out that result or decodes what is kept itself. The
 * version decides whether the cache counts: without it Version gives NoVersion, and Prepare does
 * nothing. Decoding needs the version too, so the entries belong together.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The server's tables as they came, kept in the device's store in pieces.</summary>
internal static class TableCache
{
    public const string NoVersion = "0.0";

    private const int PieceLength = 800_000;
    private const string TableKey = "table", StringTableKey = "stringTable", VersionKey = "tableVersion", LanguageKey = "SavedStringTableLanguage";

    private static readonly HostStatic<Task<Table?>?> _prepared = new(static () => null);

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

    /// <summary>Reads what is kept on another thread, while the server has yet to confirm that it still holds.</summary>
    public static void Prepare()
    {
        string version = Version;
        // Load runs before the task starts: the store is read on the calling thread, and the task
        // gets plain strings.
        if (version == NoVersion || Load() is not { } saved) return;
        // Taken here and set again inside the task, once that has entered a host of its own.
        EncodeSettings keys = EncodeUtil.Settings;
        var surroundings = new QuietSurroundings(RulesHost.Current.Surroundings.UtcNow);
        _prepared.Value = Task.Run(() =>
        {
            using var host = new RulesHost(surroundings).Enter();
            EncodeUtil.Settings = keys;
            return Read(saved.Tables, saved.Texts, version);
        });
    }

    /// <summary>The kept tables; none when they aren't whole.</summary>
    public static Table? Take()
    {
        // The field is emptied, so a prepared table is handed out once and a second call decodes
        // anew. GetResult waits for an unfinished task and throws what the task threw; a null
        // result falls through to Load.
        Task<Table?>? prepared = _prepared.Value;
        _prepared.Value = null;
        if (prepared?.GetAwaiter().GetResult() is { } table) return table;
        return Load() is { } saved ? Read(saved.Tables, saved.Texts, Version) : null;
    }

    public static Table? Read(string p_Tables, string p_Texts, string p_Version)
    {
        if (Table.Create_Table_From_EncodedString(p_Tables, p_Version, out _) is not { } table) return null;
        table.SubTable_String = Table.Create_StringTable_From_EncodedString(p_Texts, p_Version, out _);
        return table.SubTable_String == null ? null : table;
    }

    /// <summary>None when it isn't whole.</summary>
    public static (string Tables, string Texts)? Load() => Load(TableKey) is { } tables && Load(StringTableKey) is { } texts ? (tables, texts) : null;

    /// <summary>The version comes last: whatever ends the program before that leaves no half cache that counts.</summary>
    public static void Save(string p_Tables, string p_Texts, string p_Version, string p_Language)
    {
        _prepared.Value = null; // it was read from the former ones
        // Were the former version left standing, a stop halfway would pair it with new pieces.
        Store.Delete(EncodeUtil.Hash(VersionKey));
        Save(TableKey, p_Tables);
        Save(StringTableKey, p_Texts);
        Write(LanguageKey, p_Language);
        Write(VersionKey, EncodeUtil.Encode(p_Version, EncodeUtil.Settings.localPassword, EncodeUtil.Settings.localPhase, true));
    }

    private static string? Load(string p_Key)
    {
        // Digits alone parse, so an empty count gives null, while a count of 0 gives an empty
        // text.
        if (!int.TryParse(Read($"{p_Key}SplitCount"), NumberStyles.None, CultureInfo.InvariantCulture, out int count)) return null;
        return string.Concat(Enumerable.Range(1, count).Select(i => Read(Piece(p_Key, i))));
    }

    private static void Save(string p_Key, string p_Text)
    {
        // 1,700,000 characters become pieces 1 and 2 of 800,000 and piece 3 of 100,000; then the
        // count 3 is written.
        int count = 0;
        for (int start = 0; start < p_Text.Length; start += PieceLength)
            Write(Piece(p_Key, ++count), p_Text.Substring(start, Math.Min(PieceLength, p_Text.Length - start)));
        Write($"{p_Key}SplitCount", count.ToString(CultureInfo.InvariantCulture));
    }

    private static string Piece(string p_Key, int p_Number) => string.Create(CultureInfo.InvariantCulture, $"{p_Key}{p_Number}");

    private static string Read(string p_Key) => Store.GetString(EncodeUtil.Hash(p_Key));

    private static void Write(string p_Key, string p_Value) => Store.SetString(EncodeUtil.Hash(p_Key), p_Value);
}
