/*
 * Measures one stage frame while 200 looping flights run between two shared nodes. Setup puts the
 * shared nodes on the stage first, then adds and starts one node per flight. After that the
 * benchmark only advances the stage by a sixtieth of a second, so the flights go on from where the
 * last call left them.
 */
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budget: 200 flying objects in 0.2 ms a frame, without allocation. Half of
/// them fly to an end that moves, half of those along a drawing.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class FlightBenchmarks : IDisposable
{
    private const int Count = 200;

    private readonly Stage _stage = new();

    [GlobalSetup]
    public void Setup()
    {
        var moving = new JTargetTransform();
        Node start = new("Start"), end = new("End", position: new(3, 0, 12));
        var spline = new JSplineBezier { keyPoint_List = [new(new(0, 0, 0), new(0, -3, -1)), new(new(0, 0, 5), new(0, 3, -1))] };
        var mover = new JTrans_PositionTwoPoints { startTransform = start, endTransform = end, loop = true, duration = 3 };
        foreach (Node node in new[] { start, end, new("Spline") { spline }, new("Moving") { mover, moving } }) _stage.Add(node);
        mover.Play();
        // Durations run from 1 for i = 0 to 2.99 for i = 199, so the loops do not all restart in
        // the same frame.
        for (int i = 0; i < Count; i++)
        {
            // Multiples of 4 get the spline, 50 flights in all. They are even too, so each of
            // these is also among the 100 that get the moving target below.
            JTransNormalTimeTwoPts flight = i % 4 == 0 ? new JTrans_JSplineBezier { jSplineBezier = spline } : new JTrans_PositionTwoPoints
            {
                rotateType = RotateType.MovingDirection,
            };
            (flight.startTransform, flight.endTransform, flight.loop, flight.duration) = (start, end, true, 1 + i * 0.01f);
            (flight.useEndJtargetTransform, flight.endJTargetTransform) = (i % 2 == 0, moving);
            (flight.usePositionOffsetY, flight.positionOffsetY) = (true, Curve.Arc(2));
            _stage.Add(new Node("Flyer") { flight });
            flight.Play();
        }
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _stage.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Frame() => _stage.Frame(1 / 60.0);
}
