using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budget: a campaign without a screen runs 200 times as fast as the clock, so that a
/// second of it may cost 5 ms. Stages, eggs and combines are part of it.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class CampaignBenchmarks : IDisposable
{
    private readonly GameClient _client = new(new Store(new TextFolder()), TimeProvider.System);

    [GlobalSetup]
    public void Setup()
    {
        _client.Boot();
        for (int i = 0; i < 20; i++) _client.Stage.Frame(1 / 60d);
        _client.Stage.LoadScene(JKernel.EmptyScene);
        RichPlayer.LogIn(GameContent.Load("English"));
        CompGUIWindowManager.Create();
        JResources.Load(ResourceManager.GetPrefabPath_BattleController("Campaign"))!.Create();
        for (int i = 0; i < 60; i++) Second_of_campaign();
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Second_of_campaign()
    {
        for (int i = 0; i < 60; i++) _client.Stage.Frame(1 / 60d);
    }
}
