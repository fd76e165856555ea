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
    private readonly Clock _clock = new();
    private readonly GameClient _client;

    public CampaignBenchmarks() => _client = new(new Store(new TextFolder()), _clock);

    [GlobalSetup]
    public void Setup()
    {
        _client.Boot();
        for (int i = 0; i < 20; i++) _client.Stage.Frame(1 / 60d);
        _client.Stage.LoadScene(JKernel.EmptyScene);
        RichPlayer.LogIn(GameContent.Load("English"));
        // Bought play time opens the eggs and combines what hatches.
        CheatActionItem_AssetCountable_Add.Run(JPlayerDataManager.MyPlayerData, _clock.Now, AssetId.Asset_AutoHandPlayCash, 1_000_000);
        CompGUIWindowManager.Create();
        JResources.Load(ResourceManager.GetPrefabPath_BattleController("Campaign"))!.Create();
        for (int i = 0; i < 60; i++) Second_of_campaign();
        List<ActionItem> actions = JPlayerDataManager.MyPlayerData.SubPlayerData_Action.actionItemResult_List;
        if (!actions.Exists(static it => it is ActionItem_Character_AddCommon) || !actions.Exists(static it => it is ActionItem_Character_Combine))
            throw new InvalidOperationException("Eggs and combines are no part of it.");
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
        for (int i = 0; i < 60; i++)
        {
            _clock.Now += TimeSpan.FromSeconds(1 / 60d);
            _client.Stage.Frame(1 / 60d);
        }
    }

    /// <summary>Eggs come back by the clock, so it runs with the game.</summary>
    private sealed class Clock : TimeProvider
    {
        public DateTime Now { get; set; } = new(2026, 3, 2, 9, 0, 0, DateTimeKind.Utc);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
