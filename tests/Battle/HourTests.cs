/*
 * Plays the campaign for an hour of game time and watches for errors, standstills and a growing
 * heap. Play runs frames of fixed length as fast as the machine allows and calls Tap_AndCombine
 * about once per game second. The heap is measured after 15 minutes and again after another 45, so
 * that what is loaded at the start does not count as growth. Dispose then fails the test if the
 * game has logged an error.
 */
using System.Diagnostics;
using ROzuredura.Engine;
using ROzuredura.Tests.Framework.Connection;
using Xunit.Abstractions;

namespace ROzuredura.Tests.Battle;

/// <summary>
/// An hour of play against a real server. The player only taps eggs and brings equal dragons together; nothing is ever bought or
/// read. It measures the whole heap, so no other test may run beside it.
/// </summary>
[Trait("Category", "Slow"), Collection(nameof(AloneCollection))]
public sealed class HourTests(ITestOutputHelper output) : IDisposable
{
    private const double FrameSeconds = 1 / 30d;

    private readonly OnlineGame _online = new();

    public void Dispose()
    {
        _online.Dispose();
        // Looked at after the game is closed, so that errors while closing count too.
        Assert.Empty(_online.Game.Errors);
    }

    [Fact]
    public void An_hour_passes_without_an_error_a_standstill_or_a_growing_heap()
    {
        _online.StartGame();
        _online.Enter();
        _online.Game.Stage.LoadScene("GameMain");
        _online.Until(static () => CompBattleController.Instance is { IsPlaying: true });

        var watch = Stopwatch.StartNew();
        int stages = Play(minutes: 15);
        // A full collection comes first, so that only what is still in use is measured and not
        // garbage waiting to be cleared.
        long early = GC.GetTotalMemory(forceFullCollection: true);
        stages += Play(minutes: 45);
        long late = GC.GetTotalMemory(forceFullCollection: true);
        output.WriteLine($"Stage {CompBattleController.Instance?.CurrentStageNum}, {stages} stages in {watch.Elapsed.TotalSeconds:f0} s, {early >> 20} MB, then {late >> 20} MB");
        _online.Flush();
        // More than one stage per minute on average.
        Assert.True(stages > 60);
        // The heap may shrink by any amount but grow by no more than 24 MB, as shifting by 20 bits
        // multiplies by 1024 * 1024.
        Assert.InRange(late - early, long.MinValue, 24 << 20);
    }

    /// <summary>How many stages began. Answers need real time; everything else runs as fast as it can.</summary>
    private int Play(int minutes)
    {
        Stage stage = _online.Game.Stage;
        (int stages, bool wasPlaying, double last) = (0, true, stage.Time.Real);
        // The end is reckoned once, before the first round, so later changes of last do not move
        // it. With 15 minutes it lies 900 game seconds ahead.
        for (double end = last + minutes * 60; stage.Time.Real < end;)
        {
            _online.Game.Frame(FrameSeconds);
            // Game time does not wait for the server, so a short sleep keeps many game seconds
            // from passing before an answer comes.
            if (JWWW.IsWaitingGameServerResponse) Thread.Sleep(1);
            if (stage.Time.Frame % 30 == 0) Tap_AndCombine();
            bool isPlaying = CompBattleController.Instance is { IsPlaying: true };
            // Counts only the step from not playing to playing. As wasPlaying starts as true, a
            // stage already under way is not counted.
            if (isPlaying && !wasPlaying) (last, stages) = (stage.Time.Real, stages + 1);
            wasPlaying = isPlaying;
            // Three game minutes without a new stage count as a standstill.
            Assert.True(stage.Time.Real < last + 180, $"Nothing has happened since {last:f0} s.");
        }
        return stages;
    }

    private static void Tap_AndCombine()
    {
        JPop.PopTalkingSceneClose();
        if (CompBattleController.Instance is not { IsPlaying: true } battle) return;
        battle.Node.Get<CompBattleEggSpawn>()!.Try_Add_CommonDragon(true);
        // Takes two living dragons of the first kind that occurs at least twice: of the ids 1, 2
        // and 2 it takes both 2s. Without such a kind the result is null and nothing is combined.
        CompActor[]? pair = CompActor.enabledCompActor_Dic.Values
            .Where(static actor => actor is { AliveStatus: AliveStatus.Alive, PartyMember: { isUser: true, subTableItem.characterType: CharacterType.Common } })
            .GroupBy(static actor => actor.PartyMember!.characterId).FirstOrDefault(static kind => kind.Count() > 1)?.Take(2).ToArray();
        if (pair != null) battle.Invoke_OnCompActorOverlapedByDrag(pair[0].compActorUid, pair[1].compActorUid);
    }
}

/// <summary>
/// Holds no shared state; it only keeps its tests from running in parallel with others, whose
/// memory would spoil the measurement.
/// </summary>
[CollectionDefinition(nameof(AloneCollection), DisableParallelization = true)]
public sealed class AloneCollection;
