/*
 * Lets a prepared evening run for a while, then opens each existing window twice in a row and
 * prints a line for it. Open times the opening and has Go_On play frames at the pace of the clock,
 * which returns when the last gap was seen and the longest frame. Both openings share one evening,
 * so the second shows what is left once the first has loaded things.
 */
using System.Diagnostics;
using ROzuredura.Engine;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Opens every screen twice and tells how long parts of it were missing. Budgets: no frame takes more than 33 ms, and what is late comes
/// before the window stops waiting for it.
/// </summary>
internal static class FirstOpenings
{
    private const double SeenSeconds = 2, RestSeconds = 0.5;

    public static void Play(double fightSeconds)
    {
        using var evening = new FirstEvening(isNewcomer: false);
        Go_On(evening, fightSeconds);
        Console.WriteLine($"All that is expected is painted: {evening.Renderer.IsPrepared}");
        Console.WriteLine("screen, ms until it is whole, longest frame, then the same again");
        foreach (WindowId id in Enum.GetValues<WindowId>())
        {
            if (id is WindowId.Empty or WindowId.Length || !CompGUIWindowManager.Exists(id)) continue;
            string first = Open(evening, id), again = Open(evening, id);
            Console.WriteLine($"{id,-22}{first}{again}");
        }
    }

    private static string Open(FirstEvening evening, WindowId id)
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        long start = Stopwatch.GetTimestamp();
        switch (id)
        {
            case WindowId.DragonDetail or WindowId.DragonBookDetail: DragonTabs.Open_Detail(id, "dragon_fire_epic_kiln_1"); break;
            // The world is set on the window before changing to it, so that it is there when the
            // screen opens.
            case WindowId.DailyBossStepSelect:
                windows.Get_Window<CompGUIWindow_DailyBossStepSelect>(id)!.worldId = "DailyBoss_Fire";
                windows.Change_Window(id, true);
                break;
            default: windows.Change_Window(id, true); break;
        }
        // Opening happens between two frames, so its time is handed on and added to the first
        // frame: 12 ms of opening and a frame of 9 ms count as 21.
        double opening = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        (double whole, double longest) = Go_On(evening, SeenSeconds, opening);
        windows.Close_Window();
        // Time for the closing to pass; these frames are not reported.
        Go_On(evening, RestSeconds);
        return $"{whole,8:0}{longest,8:0.0}";
    }

    /// <summary>At the pace of a screen, so that other processors have as much time as there.</summary>
    private static (double Whole, double Longest) Go_On(FirstEvening evening, double seconds, double spent = 0)
    {
        double whole = 0, longest = 0;
        long start = Stopwatch.GetTimestamp();
        while (Stopwatch.GetElapsedTime(start).TotalSeconds < seconds)
        {
            long begin = Stopwatch.GetTimestamp();
            evening.Frame();
            double frame = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
            longest = Math.Max(longest, frame + spent);
            spent = 0;
            // Overwritten as long as gaps are seen, so the last one counts, and 0 means there were
            // none. The time before Go_On began is not in it.
            if (evening.Renderer.HasGaps) whole = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            // A frame lasts about 16.7 ms: one done in 6 sleeps for 10.7, a slower one is followed
            // at once by the next.
            double early = FirstEvening.FrameSeconds * 1000 - frame;
            if (early > 0) Thread.Sleep(TimeSpan.FromMilliseconds(early));
        }
        return (whole, longest);
    }
}
