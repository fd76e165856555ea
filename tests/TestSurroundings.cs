/*
 * Keeps time and frame still until a test sets them, and records what is logged.
 */
namespace ROzuredura.Tests;

/// <summary>A clock that the test moves, and a log that it reads.</summary>
public sealed class TestSurroundings : IRulesSurroundings
{
    public List<string> Errors { get; } = [];
    public List<string> Lines { get; } = [];
    public DateTime UtcNow { get; set; } = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);
    public int Frame { get; set; } = 1;
    public TimeSpan DeviceUtcOffset { get; set; } = TimeSpan.FromHours(1);
    public string? CrashReason { get; private set; }

    /// <summary>
    /// An error goes into both lists, so Lines keeps the full order.
    /// </summary>
    public void Log(LogLevel level, string text)
    {
        Lines.Add(text);
        if (level == LogLevel.Error) Errors.Add(text);
    }

    /// <summary>
    /// Returns normally, so the caller runs on.
    /// </summary>
    public void Crash(string reason) => CrashReason = reason;
}
