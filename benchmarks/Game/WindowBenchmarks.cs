/*
 * Measures a window with a long list of dragons: opening it, scrolling it and leaving it at rest.
 * Setup boots the client, logs in a rich player, hangs Paint on the stage's DrawingDue event so
 * that painting counts, and registers a template of its own for the Lab0 window. Open_500_rows
 * builds on Setup and leaves the window open for the other two benchmarks.
 */
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;
using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budgets: a screen with 60 rich rows opens in 8 ms, a frame that scrolls 500 of them
/// costs 0.5 ms, and one at rest allocates nothing. All with painting.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class WindowBenchmarks : IDisposable
{
    private readonly GameClient _client = new(new Store(new TextFolder()), TimeProvider.System);
    private readonly Painter _painter = new(new Atlas());
    /// <summary>
    /// Set by the template registered in Setup whenever it builds a window, so it is null until the
    /// first one and then refers to the latest.
    /// </summary>
    private ScrollView _scroll = null!;

    [GlobalSetup(Target = nameof(Open_and_close))]
    public void Setup()
    {
        _client.Boot();
        for (int i = 0; i < 20; i++) _client.Stage.Frame(0.02);
        _client.Stage.LoadScene(JKernel.EmptyScene);
        RichPlayer.LogIn(GameContent.Load("English"));
        _client.Stage.DrawingDue += Paint;
        _client.Stage.Templates.Add(
            "GUI/Prefab/GUIWindow_Lab0_Prefab",
            () => new("List", RectShape.Fill()) { new DragonList(_scroll = DragonList.Scroll()), _scroll.viewport });
        CompGUIWindowManager.Create();
        _client.Stage.Frame(0.02);
    }

    /// <summary>Every portrait has been seen once, as after a first look through the list.</summary>
    [GlobalSetup(Targets = [nameof(Scroll_500_rows), nameof(Frame_at_rest)])]
    public void Open_500_rows()
    {
        Setup();
        // Set before the window opens, and so before its list is filled.
        DragonList.RowCount = 500;
        CompGUIWindowManager.Instance!.Change_Window(WindowId.Lab0, false);
        // One scroll moves by 0.0027 of the range, so 500 of them cover 1.35 times the range and
        // pass every row.
        for (int i = 0; i < 500; i++) Scroll_500_rows();
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Open_and_close()
    {
        CompGUIWindowManager windows = CompGUIWindowManager.Instance!;
        windows.Change_Window(WindowId.Lab0, false);
        _client.Stage.Frame(0.02);
        windows.Close_Window();
        _scroll.content.Get<CompElementGroup>()!.Clear();
    }

    [Benchmark]
    public void Scroll_500_rows()
    {
        // Adding 0.9973 modulo 1 is a small step back: 0.5 becomes 0.4973, and 0.001 wraps to
        // 0.9983. The position thus stays below 1 however often this runs.
        _scroll.normalizedPosition = new(0, (_scroll.normalizedPosition.Y + 0.9973f) % 1);
        _client.Stage.Frame(0.02);
    }

    [Benchmark]
    public void Frame_at_rest() => _client.Stage.Frame(0.02);

    private void Paint()
    {
        // Without this the batch would grow with each frame.
        _painter.Batch.Clear();
        IReadOnlyList<ICanvasPainter> canvases = _client.Stage.Display.Canvases;
        // Indexed, since a foreach over the interface could allocate an enumerator and spoil the
        // figure for a frame at rest.
        for (int i = 0; i < canvases.Count; i++) canvases[i].Paint(_painter);
    }
}
