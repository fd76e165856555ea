using System.Diagnostics;
using static SDL.SDL3;

namespace ROzuredura.Engine.Desktop;

/// <summary>Keeps frames apart and tells how long each took.</summary>
internal sealed class FramePacer
{
    /// <summary>The screen's own rhythm decides when a frame is due in less than this.</summary>
    private const double Slack = 0.002;

    private long _last = Stopwatch.GetTimestamp();

    public double Next(int framesPerSecond)
    {
        double early = 1.0 / Math.Max(1, framesPerSecond) - Stopwatch.GetElapsedTime(_last).TotalSeconds;
        if (early > Slack) SDL_DelayPrecise((ulong)((early - Slack / 2) * 1e9));
        long now = Stopwatch.GetTimestamp();
        double passed = Stopwatch.GetElapsedTime(_last, now).TotalSeconds;
        _last = now;
        return passed;
    }
}
