using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budget: the longest frame of a new player's first minute, the column Max, takes 33 ms. Three screens are opened in it. It covers all that
/// the game does for a picture, not what a graphics card does with it.
/// </summary>
[SimpleJob(RunStrategy.Monitoring), WarmupCount(0), IterationCount(FrameCount), GcForce(false), AsPlayed, MaxColumn]
public class FirstEveningBenchmarks : IDisposable
{
    private const int FrameCount = 3700;

    private FirstEvening _evening = null!;

    /// <summary>Players get a compiled game, so all code has run once before.</summary>
    [GlobalSetup]
    public void Setup()
    {
        using (var rehearsal = new FirstEvening())
        {
            for (int i = 0; i < FrameCount; i++)
            {
                rehearsal.Await_Answers();
                rehearsal.Touch();
                rehearsal.Frame();
            }
        }
        _evening = new();
    }

    [IterationSetup]
    public void Await_Answers() => _evening.Await_Answers();

    [Benchmark]
    public void Frame()
    {
        _evening.Touch();
        _evening.Frame();
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _evening.Dispose();
        GC.SuppressFinalize(this);
    }
}
