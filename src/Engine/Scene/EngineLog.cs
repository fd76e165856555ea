/*
 * Passes messages with their kind to whoever subscribes to Written and stores nothing itself;
 * without a subscriber they are dropped.
 */
namespace ROzuredura.Engine;

public enum LogKind { Error, Assert, Warning, Log, Exception }

public sealed class EngineLog
{
    public event Action<LogKind, string>? Written;

    /// <summary>Only errors and exceptions are written.</summary>
    public bool OnlyErrors { get; set; }

    public void Info(string text) => Write(LogKind.Log, text);

    public void Warning(string text) => Write(LogKind.Warning, text);

    public void Error(string text) => Write(LogKind.Error, text);

    public void Exception(string where, Exception exception) => Write(LogKind.Exception, $"{where}: {exception}");

    private void Write(LogKind kind, string text)
    {
        // With OnlyErrors set, Assert is held back too, along with Warning and Log.
        if (!OnlyErrors || kind is LogKind.Error or LogKind.Exception) Written?.Invoke(kind, text);
    }
}
