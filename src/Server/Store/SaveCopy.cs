using Microsoft.Data.Sqlite;

namespace ROzuredura.Server;

/// <summary>
/// Beside the players' file lies a copy from the last time when it was known to be whole: the last start or the last orderly end.
/// </summary>
public sealed class SaveCopy(string p_SavePath)
{
    private const int Corrupt = 11, NotADatabase = 26;

    /// <summary>Of those who played last. Whoever serves thousands should start quickly all the same.</summary>
    private const string States = """
        WITH latest AS (SELECT uid FROM account ORDER BY last_login DESC LIMIT 8)
        SELECT state FROM player WHERE uid IN latest UNION ALL SELECT state FROM world WHERE uid IN latest
        """;

    private readonly string _path = Path.ChangeExtension(p_SavePath, ".copy.db");

    /// <summary>When it was made; none when there is none.</summary>
    public DateTime? Time => File.Exists(_path) ? File.GetLastWriteTime(_path) : null;

    /// <summary>Takes the save's place. The damaged one stays beside it, for whoever can still read it.</summary>
    public void Put_Back()
    {
        string beside = Path.ChangeExtension(p_SavePath, ".new"), damaged = Path.ChangeExtension(p_SavePath, ".damaged.db");
        File.Copy(_path, beside, overwrite: true);
        foreach (string part in (string[])["-wal", "-shm", ""])
            if (File.Exists(p_SavePath + part)) File.Move(p_SavePath + part, damaged + part, overwrite: true);
        File.Move(beside, p_SavePath);
    }

    /// <summary>The save, checked, and with a new copy. An empty file in its place is no new game.</summary>
    internal Database Open()
    {
        if (Time != null && new FileInfo(p_SavePath) is not { Exists: true, Length: > 0 }) throw new DamagedSaveException($"{p_SavePath} is empty.");
        Database? database = null;
        try
        {
            database = new Database(p_SavePath);
            Renew(database);
            return database;
        }
        catch (Exception error) when (error is DamagedSaveException or SqliteException { SqliteErrorCode: Corrupt or NotADatabase })
        {
            database?.Dispose();
            throw new DamagedSaveException($"{p_SavePath} is damaged. {error.Message}");
        }
    }

    /// <summary>The former copy stays until the new one is whole and on the disk. Where there is no room for one the game goes on without.</summary>
    internal void Renew(Database p_Database)
    {
        if (p_Database.Read<string>("PRAGMA quick_check(1)") is { } fault and not "ok") throw new DamagedSaveException(fault);
        List<byte[]> states = p_Database.Read_All(static row => row.GetFieldValue<byte[]>(0), States);
        if (states.Exists(static state => EncodeUtil.Decompress(state) == "")) throw new DamagedSaveException("A player's state cannot be unpacked.");
        if (states.Count == 0) return;
        string beside = _path + ".new";
        try
        {
            File.Delete(beside);
            p_Database.Run("VACUUM INTO $path", ("$path", beside));
            using (FileStream file = File.OpenWrite(beside)) file.Flush(flushToDisk: true);
            File.Move(beside, _path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or SqliteException)
        {
            RulesLog.Error($"The save has no new copy. {error.Message}");
        }
    }
}
