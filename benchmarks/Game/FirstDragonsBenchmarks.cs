using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budget: the longest of the frames in which a team comes onto the field and is seen for the first time, the column Max, takes 33 ms.
/// </summary>
[SimpleJob(RunStrategy.Monitoring), WarmupCount(0), IterationCount(FrameCount), GcForce(false), AsPlayed, MaxColumn]
public class FirstDragonsBenchmarks : IDisposable
{
    private const int FrameCount = 60;

    private FirstEvening _evening = null!;

    /// <summary>A rehearsal tells in which frame they come. Players get a compiled game, so all code has run once before.</summary>
    [GlobalSetup]
    public void Setup()
    {
        int before = 0;
        using (var rehearsal = new FirstEvening(isNewcomer: false))
        {
            for (; !HasDragons; before++) rehearsal.Frame();
            for (int i = 0; i < FrameCount; i++) rehearsal.Frame();
        }
        _evening = new(isNewcomer: false);
        for (int i = 1; i < before; i++) _evening.Frame();
        if (HasDragons) throw new InvalidOperationException("They have come already.");
    }

    [Benchmark]
    public void Frame() => _evening.Frame();

    [GlobalCleanup]
    public void Dispose()
    {
        bool hasCome = HasDragons;
        _evening.Dispose();
        GC.SuppressFinalize(this);
        if (!hasCome) throw new InvalidOperationException("Nobody has come.");
    }

    private static bool HasDragons => CompActor.enabledCompActor_Dic.Count > 0;
}
