using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;
using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>
/// Budgets: a dragon's screen opens in 8 ms after its first time, and a list of 200 lines scrolls without allocation. Both with painting.
/// The few bytes of a frame are those of the clocks, which look at the day every ten seconds.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class DragonScreenBenchmarks : IDisposable
{
    private const int LineCount = 200;

    private readonly GameClient _client = new(new Store(new TextFolder()), TimeProvider.System);
    private readonly Painter _painter = new(new Atlas());
    private ScrollView _scroll = null!;

    [GlobalSetup(Target = nameof(Open_and_close_a_dragon))]
    public void Setup()
    {
        _client.Boot();
        for (int i = 0; i < 20; i++) _client.Stage.Frame(0.02);
        RichPlayer.LogIn(GameContent.Load("English"));
        _client.Stage.DrawingDue += Paint;
        CompGUIWindowManager.Create();
        for (int i = 0; i < 5; i++) Open_and_close_a_dragon();
    }

    /// <summary>The player's lines again and again, until there are enough. Every portrait has been seen once.</summary>
    [GlobalSetup(Target = nameof(Scroll_200_lines))]
    public void Open_list()
    {
        Setup();
        var lines = JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Character>().dataEvolSet_Dic;
        DataEvolutionSet[] known = [.. lines.Values.Where(static line => line.CharacterType == CharacterType.Uncommon)];
        for (int i = known.Length; i < LineCount; i++) lines.Add($"{i}", known[i % known.Length]);
        CompGUIWindowManager.Instance!.Change_Window(WindowId.UncommonDragonManage, false);
        _scroll = CompGUIWindowManager.Instance.CurrentWindow!.Node.GetInChildren<ScrollView>()!;
        for (int i = 0; i < 2 * LineCount; i++) Scroll_200_lines();
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Open_and_close_a_dragon()
    {
        DragonTabs.Open_Detail(WindowId.DragonDetail, "dragon_fire_epic_kiln_1");
        _client.Stage.Frame(0.02);
        CompGUIWindowManager.Instance!.Close_Window();
    }

    [Benchmark]
    public void Scroll_200_lines()
    {
        _scroll.normalizedPosition = new(0, (_scroll.normalizedPosition.Y + 0.9961f) % 1);
        _client.Stage.Frame(0.02);
    }

    private void Paint()
    {
        _painter.Batch.Clear();
        IReadOnlyList<ICanvasPainter> canvases = _client.Stage.Display.Canvases;
        for (int i = 0; i < canvases.Count; i++) canvases[i].Paint(_painter);
    }
}
