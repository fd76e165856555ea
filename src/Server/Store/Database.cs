using Microsoft.Data.Sqlite;

namespace ROzuredura.Server;

/// <summary>The file with everything that the server knows. What is committed survives a killed process and a lost power supply.</summary>
internal sealed class Database : IDisposable
{
    private readonly SqliteConnection _connection;

    public Database(string p_Path)
    {
        if (Path.GetDirectoryName(p_Path) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        _connection = new SqliteConnection(new SqliteConnectionStringBuilder { DataSource = p_Path, Pooling = false }.ConnectionString);
        try
        {
            _connection.Open();
            Run("PRAGMA journal_mode = WAL");
            Run("PRAGMA synchronous = FULL");
            Upgrade();
        }
        catch
        {
            _connection.Dispose(); // Windows moves no file that is open.
            throw;
        }
    }

    /// <summary>A record as a cell. One that cannot be written leaves the stored one as it is.</summary>
    public static byte[] Pack<T>(T p_Record)
    {
        string xml = XmlUtil.Serialize(p_Record, out string error);
        return error.Length == 0 ? EncodeUtil.Compress(xml) : throw new InvalidDataException(error);
    }

    /// <summary>What is not committed until the result is disposed never happened.</summary>
    public SqliteTransaction Begin() => _connection.BeginTransaction();

    public int Run(string p_Sql, params ReadOnlySpan<(string Name, object? Value)> p_Values)
    {
        using SqliteCommand command = Create(p_Sql, p_Values);
        return command.ExecuteNonQuery();
    }

    /// <summary>The first cell; the default without a row.</summary>
    public T? Read<T>(string p_Sql, params ReadOnlySpan<(string Name, object? Value)> p_Values)
    {
        using SqliteCommand command = Create(p_Sql, p_Values);
        using SqliteDataReader reader = command.ExecuteReader();
        return reader.Read() && !reader.IsDBNull(0) ? reader.GetFieldValue<T>(0) : default;
    }

    public List<T> Read_All<T>(Func<SqliteDataReader, T> p_Read, string p_Sql, params ReadOnlySpan<(string Name, object? Value)> p_Values)
    {
        using SqliteCommand command = Create(p_Sql, p_Values);
        using SqliteDataReader reader = command.ExecuteReader();
        List<T> rows = [];
        while (reader.Read()) rows.Add(p_Read(reader));
        return rows;
    }

    public void Dispose() => _connection.Dispose();

    private void Upgrade()
    {
        using SqliteTransaction transaction = _connection.BeginTransaction();
        long version = Read<long>("PRAGMA user_version");
        if (version > DatabaseVersions.Steps.Length)
            throw new InvalidDataException($"{_connection.DataSource} was written by a newer version of the game.");
        foreach (string step in DatabaseVersions.Steps.AsSpan((int)version)) Run(step);
        Run($"PRAGMA user_version = {DatabaseVersions.Steps.Length}");
        transaction.Commit();
    }

    private SqliteCommand Create(string p_Sql, ReadOnlySpan<(string Name, object? Value)> p_Values)
    {
        SqliteCommand command = _connection.CreateCommand();
        command.CommandText = p_Sql;
        foreach ((string name, object? value) in p_Values) command.Parameters.AddWithValue(name, value ?? DBNull.Value);
        return command;
    }
}
