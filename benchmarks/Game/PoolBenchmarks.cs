/*
 * Times a spawn with its despawn, and an idle frame, on a client that has booted. Setup lets 20
 * frames pass after the boot, changes to the empty scene, and registers the template before it
 * creates a pool from it.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;

namespace ROzuredura.Benchmarks.Game;

/// <summary>Budgets: a spawn and a despawn in 10 us, a frame of the booted client at rest in 50 us, both without allocation.</summary>
[MemoryDiagnoser, ShortRunJob]
public class PoolBenchmarks : IDisposable
{
    private readonly GameClient _client = new(new Store(new TextFolder()), TimeProvider.System);

    [GlobalSetup]
    public void Setup()
    {
        _client.Boot();
        for (int i = 0; i < 20; i++) _client.Stage.Frame(0.02);
        _client.Stage.LoadScene(JKernel.EmptyScene);
        // Create_Pool is given the template's key, Shot_Prefab, but Spawn asks for the poolName
        // set here, Shot.
        _client.Stage.Templates.Add(
            "Shot_Prefab",
            static () => new Node("Shot") { new JPoolObject { poolName = "Shot" }, new Node("Trail") { new Model() }, new Node("Hit") });
        JPool.Create_Pool("Shot_Prefab", 4);
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>
    /// Each call gives back what it took, so no more than one shot is out at a time.
    /// </summary>
    [Benchmark]
    public void Spawn_and_despawn() => JPool.Despawn(JPool.Spawn("Shot", Vector3.One, Quaternion.Identity, Vector3.One)!.id);

    [Benchmark]
    public void Frame_at_rest() => _client.Stage.Frame(0.02);
}
