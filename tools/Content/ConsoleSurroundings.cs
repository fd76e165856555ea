namespace ROzuredura.Authoring;

/// <summary>A clock that the tool moves. Errors go to the console and are counted.</summary>
internal sealed class ConsoleSurroundings : IRulesSurroundings
{
    /// <summary>The line before, which says where an error of the tables stands.</summary>
    private string _warning = "";

    public int ErrorCount { get; private set; }
    public string FirstError { get; private set; } = "";
    public DateTime UtcNow { get; set; } = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);
    public int Frame { get; set; } = 1;
    public TimeSpan DeviceUtcOffset => TimeSpan.Zero;

    public void Log(LogLevel level, string text)
    {
        if (level == LogLevel.Error)
        {
            if (ErrorCount++ == 0) FirstError = text;
            Console.Error.WriteLine(_warning + text);
        }
        _warning = level == LogLevel.Warning ? $"{text} " : "";
    }

    public void Crash(string reason) => throw new InvalidOperationException(reason);
}
