using System.Globalization;

namespace ROzuredura.Engine;

/// <summary>Writes a stage's log beside its settings. The log of the run before this one is kept.</summary>
public sealed class LogFile : IDisposable
{
    private const long MostBytes = 8_000_000;

    private readonly Lock _lock = new();
    private readonly StreamWriter _writer;

    public LogFile(string folder, EngineLog log)
    {
        Directory.CreateDirectory(folder);
        Path = System.IO.Path.Combine(folder, "log.txt");
        if (File.Exists(Path)) File.Move(Path, System.IO.Path.Combine(folder, "log.before.txt"), overwrite: true);
        _writer = new StreamWriter(Path) { AutoFlush = true };
        log.Written += Write;
    }

    public string Path { get; }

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
