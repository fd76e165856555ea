namespace ROzuredura;

/// <summary>What the rules ask of the side that runs them.</summary>
public interface IRulesSurroundings
{
    /// <summary>Server-adjusted UTC time, the same for every caller within one frame.</summary>
    DateTime UtcNow { get; }

    /// <summary>What the device's own clock says. No rule goes by it.</summary>
    DateTime DeviceUtcNow => UtcNow;

    DateTime DeviceLocalNow => DeviceUtcNow + DeviceUtcOffset;

    int Frame { get; }

    /// <summary>The offset of the device's zone in standard time. Only what a screen shows may depend on it.</summary>
    TimeSpan DeviceUtcOffset => TimeZoneInfo.Local.BaseUtcOffset;

    /// <summary>The game is being developed here: actions keep full logs, and what must not happen is told.</summary>
    bool IsEditor => false;

    void Log(LogLevel level, string text);

    /// <summary>The state can no longer be trusted: stop the game and say so.</summary>
    void Crash(string reason);
}
