/*
 * Runs FirstEvening frame by frame and takes the time, compilation, collection pause and
 * allocation of each one as differences of running totals. It then prints the 25 longest in the
 * order they were played. The class is its own event listener, made only when method names are
 * wanted. The events it gathers are matched to frames by their time, after the run.
 */
using System.Diagnostics;
using System.Diagnostics.Tracing;
using System.Runtime;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Plays a new player's first minutes once, in code that has never run, and tells which frames were the longest and what the runtime did
/// meanwhile.
/// </summary>
internal sealed class LongestFrames : EventListener
{
    private const int Shown = 25;
    private const EventKeywords Compilations = (EventKeywords)0x10;

    /// <summary>
    /// Locked on itself, since events can arrive on other threads than the one that runs Play. A
    /// field initializer runs before the base constructor, so the list exists even if the listener
    /// is called from there.
    /// </summary>
    private readonly List<(DateTime Time, string Method)> _compiled = [];

    public static void Play(double minutes, bool namesMethods)
    {
        using LongestFrames? listener = namesMethods ? new() : null;
        using var evening = new FirstEvening();
        var frames = new List<Frame>();
        for (int i = 0; i < minutes * 60 / FirstEvening.FrameSeconds; i++)
        {
            // Comes before the readings below, so that the time spent here is not counted as part
            // of the frame.
            evening.Await_Answers();
            // The wall clock is kept beside the stopwatch because events carry wall-clock times;
            // the length itself comes from the stopwatch.
            DateTime begin = DateTime.UtcNow;
            long start = Stopwatch.GetTimestamp(), bytes = GC.GetAllocatedBytesForCurrentThread();
            // Compilation and bytes count this thread only, while the collector's pause is that of
            // the whole process.
            TimeSpan compiling = JitInfo.GetCompilationTime(currentThread: true), pause = GC.GetTotalPauseDuration();
            evening.Touch();
            evening.Frame();
            frames.Add(new(
                i, begin, Stopwatch.GetElapsedTime(start), JitInfo.GetCompilationTime(currentThread: true) - compiling,
                GC.GetTotalPauseDuration() - pause, GC.GetAllocatedBytesForCurrentThread() - bytes));
        }
        Console.WriteLine(
            $"Compiled at play: {JitInfo.GetCompiledMethodCount()} methods, {JitInfo.GetCompilationTime().TotalMilliseconds:0} ms, "
            + $"of which the game itself waited {JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds:0}.");
        PlayerData player = JPlayerDataManager.MyPlayerData;
        Console.WriteLine($"Came to stage {player.Get_SubPlayerData<SubPlayerData_Campaign>().CurrentStageIndex} with {player.Get_SubPlayerData<SubPlayerData_Character>().CommonSpawnCount} dragons hatched.");
        // Leaves a second for events that are delivered late, before the list is read.
        Thread.Sleep(1000);
        Console.WriteLine($"{frames.Count(static frame => frame.Length.TotalMilliseconds > 33)} of {frames.Count} frames take more than 33 ms.");
        Console.WriteLine("frame, ms: all, compiling, collecting, KB");
        // Sorted twice: by length to pick the longest, then by number to put them back in playing
        // order.
        foreach (Frame frame in frames.OrderByDescending(static frame => frame.Length).Take(Shown).OrderBy(static frame => frame.Number))
        {
            Console.WriteLine(
                $"{frame.Number,6} {frame.Length.TotalMilliseconds,6:0.0} {frame.Compiling.TotalMilliseconds,6:0.0} {frame.Pause.TotalMilliseconds,6:0.0} {frame.Bytes / 1024,6}");
            if (listener == null) continue;
            // The listener is still on while this prints, and an event added during the loop would
            // make the enumeration throw.
            lock (listener._compiled)
                foreach ((DateTime time, string method) in listener._compiled)
                    if (time >= frame.Begin && time <= frame.Begin + frame.Length) Console.WriteLine($"         {method}");
        }
    }

    protected override void OnEventSourceCreated(EventSource eventSource)
    {
        if (eventSource.Name == "Microsoft-Windows-DotNETRuntime") EnableEvents(eventSource, EventLevel.Verbose, Compilations);
    }

    protected override void OnEventWritten(EventWrittenEventArgs eventData)
    {
        // The event name may carry a version suffix, so only its beginning is compared. A missing
        // name gives null, which is not true either, and returns as well.
        if (eventData.EventName?.StartsWith("MethodLoadVerbose", StringComparison.Ordinal) != true) return;
        // Fields 6, 7 and 8 are the method's namespace, name and signature; field 5 holds its
        // flags, written in hexadecimal.
        lock (_compiled) _compiled.Add((eventData.TimeStamp, $"{eventData.Payload![6]}.{eventData.Payload[7]} {eventData.Payload[8]} {eventData.Payload[5]:x}"));
    }

    private sealed record Frame(int Number, DateTime Begin, TimeSpan Length, TimeSpan Compiling, TimeSpan Pause, long Bytes);
}
