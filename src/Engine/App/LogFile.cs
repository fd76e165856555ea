using System.Globalization;

namespace ROzuredura.Engine;

/// <summary>Writes a stage's log beside its settings. The log of the run before this one is kept.</summary>
public sealed class LogFile : IDisposable
{
    private const long MostBytes = 8_000_000;

    private readonly Lock _lock = new();
    private readonly StreamWriter _writer;

    private LogFile(StreamWriter writer) => _writer = writer;

    /// <summary>None when the folder cannot be written or another running game has the file: nobody should miss a game for its log.</summary>
    public static LogFile? TryOpen(string folder, EngineLog log)
    {
        string path = Path.Combine(folder, "log.txt");
        try
        {
            Directory.CreateDirectory(folder);
            if (File.Exists(path)) File.Move(path, Path.Combine(folder, "log.before.txt"), overwrite: true);
            var file = new LogFile(new StreamWriter(path) { AutoFlush = true });
            log.Written += file.Write;
            return file;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            log.Warning($"There is no log file: {exception.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        lock (_lock) _writer.Dispose();
    }

    private void Write(LogKind kind, string text)
    {
        lock (_lock)
        {
            if (_writer.BaseStream is not { CanWrite: true } stream || stream.Length > MostBytes) return;
            _writer.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {kind}: {text}"));
        }
    }
}
