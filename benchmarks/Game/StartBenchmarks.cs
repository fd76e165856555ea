/*
 * Times two waits: a new game process until its first picture is on disk, and a client in this
 * process from the tap on the title until the battle plays. Setup starts the server for the
 * second, and the class hands itself to Boot as the IOwnServer that knows its address.
 * Wait_for_the_tap must come before each measured tap, as it leaves a fresh client waiting at the
 * title.
 */
using System.Diagnostics;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Engines;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// The way into the game, in real time. Budgets: 1.5 s from the launch to the
/// first picture, 1.5 s from the tap on the title to the fight.
/// </summary>
[SimpleJob(RunStrategy.Monitoring), WarmupCount(1), IterationCount(5)]
public class StartBenchmarks : IOwnServer, IDisposable
{
    private const double FrameSeconds = 1 / 60d;

    private readonly string _folder = Directory.CreateTempSubdirectory("start").FullName;
    private GameClient? _client;
    private GameServer _server = null!;

    public string? Address => _server.Address;
    public string? Failure => null;
    public string Folder => _folder;

    [GlobalSetup]
    public void Setup()
    {
        using var client = new GameClient(new Store(new TextFolder(_folder)), TimeProvider.System);
        EncodeSettings keys = EncodeUtil.Settings;
        // Task.Run keeps the awaits inside Start off this thread's synchronization context, which
        // could not serve them while the thread is blocked here.
        _server = Task.Run(() => GameServer.Start(new(Path.Combine(_folder, "world.db"), keys))).GetAwaiter().GetResult();
    }

    [Benchmark]
    public void From_the_launch_to_the_first_picture()
    {
        string picture = Path.Combine(_folder, "first.png");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Emberhatch.dll"), "--picture", picture, "--after", "0"]);
        // SDL then renders without a window, so no display is needed.
        start.Environment["SDL_VIDEO_DRIVER"] = "offscreen";
        using Process game = Process.Start(start)!;
        while (!File.Exists(picture)) Thread.Sleep(1);
        // The process must be gone before the picture is deleted, and the picture must be deleted,
        // or the next run would find it at once and end its wait.
        game.WaitForExit();
        File.Delete(picture);
    }

    [IterationSetup(Target = nameof(From_the_tap_to_the_fight))]
    public void Wait_for_the_tap()
    {
        _client?.Dispose();
        _client = new GameClient(new Store(new TextFolder(_folder)), TimeProvider.System);
        _client.Boot(this);
        while (JGameStarter.Instance is not { tapToStart.IsActive: true }) Frame();
    }

    [Benchmark]
    public void From_the_tap_to_the_fight()
    {
        // Calls the button's handler in place of a touch. A controller that does not exist yet
        // counts as not playing, so the frames go on through loading too.
        JGameStarter.Instance!.OnButtonClicked();
        while (CompBattleController.Instance is not { IsPlaying: true }) Frame();
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _client?.Dispose();
        // The server's database lies in the folder, so the server stops before the folder is
        // deleted.
        Task.Run(() => _server.DisposeAsync().AsTask()).GetAwaiter().GetResult();
        Directory.Delete(_folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    /// <summary>As long as on a screen.</summary>
    private void Frame()
    {
        // Fills the frame up to 16.7 ms: after 5 ms of work it sleeps for about 12 more. A frame
        // that took longer gets no sleep.
        long start = Stopwatch.GetTimestamp();
        _client!.Stage.Frame(FrameSeconds);
        while (Stopwatch.GetElapsedTime(start).TotalSeconds < FrameSeconds) Thread.Sleep(1);
    }
}
