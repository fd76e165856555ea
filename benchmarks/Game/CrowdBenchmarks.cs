using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budget: with three thousand dragons the longest frame, the column Max, takes 33 ms, from the making of the campaign until the first fight, and
/// from a victory until the next one.
/// </summary>
[SimpleJob(RunStrategy.Monitoring), WarmupCount(0), IterationCount(FrameCount), GcForce(false), AsPlayed, MaxColumn]
public class CrowdBenchmarks : IDisposable
{
    private const int Dragons = 3000, FrameCount = 200;

    private FirstEvening _evening = null!;

    private static CompBattleController? Battle => CompBattleController.Instance;

    [GlobalSetup(Target = nameof(First_stage))]
    public void Begin()
    {
        Begin_NextStage();
        _evening.Dispose();
        // What the rehearsal left behind would be cleared away in the middle of the fight, which no player sees.
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
        _evening = Gather();
    }

    /// <summary>Players get a compiled game, so all code has run once before.</summary>
    [GlobalSetup(Target = nameof(Next_stage))]
    public void Begin_NextStage()
    {
        _evening = Gather();
        for (int stage = 0; stage < 3; stage++)
        {
            for (int i = 0; i < FrameCount; i++) _evening.Frame();
            Battle!.StageSuccess();
        }
    }

    [Benchmark]
    public void First_stage() => _evening.Frame();

    [Benchmark]
    public void Next_stage() => _evening.Frame();

    [GlobalCleanup]
    public void Dispose()
    {
        bool isFighting = Battle is { IsPlaying: true } && CompActor.enabledCompActor_Dic.Count > Dragons;
        _evening.Dispose();
        GC.SuppressFinalize(this);
        if (!isFighting) throw new InvalidOperationException("The crowd has not come to fight.");
    }

    private static FirstEvening Gather()
    {
        var evening = new FirstEvening(isNewcomer: false);
        PlayerData player = JPlayerDataManager.MyPlayerData;
        for (int i = 0; i < Dragons; i++)
            CheatActionItem_Character_Add.Run(player, JTimer.Get_UTCNow(), "Campaign_Neutral", $"dragon_common_{i % 10 + 1:00}");
        return evening;
    }
}
