/*
 * Keeps the root table in use and turns string ids into text. Setting RootTable swaps the data,
 * and setting IsTableInitProcessDone to true then tells the subscribers. While there is no table,
 * texts come from the system strings in TextSettings. Get_StringFormat builds on Get_String.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>The tables in use, and the way from a string id to the text that the player reads.</summary>
public static class JTableManager
{
    private static readonly HostStatic<Table?> _rootTable = new(static () => null);
    private static readonly HostStatic<bool> _isGetTableDone = new(static () => false);
    private static readonly HostStatic<Action?> _onTableInitialized = new(static () => null);
    private static readonly HostStatic<TextSettings> _textSettings = new(static () => new());

    public static event Action OnTableInitialized { add => _onTableInitialized.Value += value; remove => _onTableInitialized.Value -= value; }

    public static TextSettings TextSettings { get => _textSettings.Value; set => _textSettings.Value = value; }

    public static Table? RootTable
    {
        // Can still return null. With useLocalTable set, reading it without a table also resets
        // IsTableInitProcessDone; use IsNull to test without these effects.
        get
        {
            if (_rootTable.Value != null) return _rootTable.Value;
            RulesLog.Info("------------------- _rootTable is null -------------------");
            if (TextSettings.useLocalTable) Refresh_LocalTable(false);
            return _rootTable.Value;
        }
        set
        {
            _rootTable.Value = value;
            // The stage totals belong to the previous table and must not outlive it.
            Table_Extension.Clear_StageTotalInfo();
        }
    }

    public static bool IsNull => _rootTable.Value == null;

    public static bool IsTableInitProcessDone
    {
        get => _isGetTableDone.Value;
        set
        {
            bool wasDone = _isGetTableDone.Value;
            _isGetTableDone.Value = value;
            // Fires on the change from false to true, so setting true twice notifies once. The
            // flag is stored first, so handlers already read it as true.
            if (value && !wasDone) _onTableInitialized.Value?.Invoke();
        }
    }

    public static string Get_String(string p_StringId)
    {
        // Reads the field and not RootTable, whose getter would log and could reset the done flag.
        if (_rootTable.Value is { } table) return table.Get_String(p_StringId);

        if (!TextSettings.systemString_Dic.TryGetValue(p_StringId, out Dictionary<string, string>? texts))
        {
            RulesLog.Error($"{p_StringId} : 해당하는 SystemString이 없습니다.");
            return "";
        }
        // Tries the current language, then English. If both are missing, the error is logged and
        // the text is empty, never null.
        if (texts.TryGetValue(TextSettings.language(), out string? text) || texts.TryGetValue("English", out text)) return text;
        RulesLog.Error($"{p_StringId} : 해당하는 key는 존재하지만 SystemString이 없습니다.");
        return "";
    }

    /// <summary>A text with a broken placeholder is shown as it stands.</summary>
    public static string Get_StringFormat(string p_StringId, params object?[] p_Args)
    {
        string format = Get_String(p_StringId);
        try
        {
            // Particles are chosen after formatting, since the words they depend on may come from
            // the arguments.
            return KoreanParticles.Choose(string.Format(CultureInfo.CurrentCulture, format, p_Args));
        }
        catch (FormatException error)
        {
            // For example, "{1}" with a single argument ends here and is returned unformatted.
            RulesLog.Error($"{p_StringId} : {error.Message} {format}");
            return format;
        }
    }

    /// <summary>The client has no tables of its own, so nothing is loaded whatever the caller asks.</summary>
    public static void Refresh_LocalTable(bool p_Force) => IsTableInitProcessDone = false;

    /// <summary>
    /// Drops the subscribers as well, so they must subscribe again. TextSettings stays.
    /// </summary>
    public static void Clear()
    {
        RootTable = null;
        IsTableInitProcessDone = false;
        _onTableInitialized.Value = null;
    }
}
