namespace ROzuredura.Tests.Rules.Actions.RandomPlay;

/// <summary>A clock for long plays. Refusals log errors all the time; what is kept is only what must never happen.</summary>
internal sealed class PlaySurroundings : IRulesSurroundings
{
    public DateTime UtcNow { get; set; }
    public int Frame { get; set; }
    public TimeSpan DeviceUtcOffset => TimeZoneInfo.Local.BaseUtcOffset;
    public string? Failure { get; private set; }

    public void Log(LogLevel level, string text)
    {
        if (level == LogLevel.Error && text.Contains("Exception", StringComparison.Ordinal)) Failure ??= text;
    }

    public void Crash(string reason) => Failure ??= $"Crash {reason}";
}
