/*
 * Measures drawing a battle page through a renderer on a SilentGpu, alone and after a step of the
 * stage, and sculpting one dragon model. Setup runs 200 frames first, so the measured calls meet a
 * page already under way, and stage and renderer are then kept from call to call.
 */
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Engine.Effects;
using ROzuredura.Engine.Models;
using ROzuredura.Tests.Engine.Effects;

namespace ROzuredura.Benchmarks.Engine;

/// <summary>Budgets for 100 fighters, 200 shots and 300 parts of an interface: 1 ms to draw, 0 bytes; a mesh in 1 ms.</summary>
[MemoryDiagnoser, ShortRunJob]
public class DrawingBenchmarks : IDisposable
{
    private readonly Stage _stage = new();
    private readonly SilentGpu _gpu = new();
    private DisplayRenderer _renderer = null!;
    private int _species;

    [GlobalSetup]
    public void Setup()
    {
        _renderer = new DisplayRenderer(_gpu);
        _stage.Add(new Node("Battle") { new BattlePage() });
        for (int i = 0; i < 200; i++)
        {
            _stage.Frame(1 / 60.0);
            Draw();
        }
        int before = _gpu.Calls;
        Draw();
        Console.WriteLine($"// {_gpu.Calls - before} draw calls a frame");
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _renderer.Dispose();
        _stage.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Draw() => _renderer.Draw(_stage);

    [Benchmark]
    public void Step_and_draw()
    {
        _stage.Frame(1 / 60.0);
        Draw();
    }

    /// <summary>
    /// The number rises with each call, giving dragon_0, dragon_1 and so on, so that no name comes
    /// twice from one instance.
    /// </summary>
    [Benchmark]
    public object Sculpt_a_dragon() => ModelLook.FromName($"dragon_{_species++}").Sculpt(1);
}
