/*
 * Measures one frame of a fight between two camps of 50, without drawing. Setup boots the client,
 * places the fighters and runs 600 frames for the fight to build up. It then counts shots over 600
 * more and gives up if there are too few, so that a thin fight cannot pass for a fast one.
 */
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Server;

namespace ROzuredura.Benchmarks.Game;

/// <summary>Budget: 100 fighters, 200 shots in the air and a number for every hit in 3 ms a frame, without drawing.</summary>
[MemoryDiagnoser, ShortRunJob]
public class FightBenchmarks : IDisposable
{
    private const int Fighters = 100, Shots = 200;
    private const double FrameSeconds = 1 / 60d;

    private readonly GameClient _client = new(new Store(new TextFolder()), TimeProvider.System);

    [GlobalSetup]
    public void Setup()
    {
        _client.Boot();
        for (int i = 0; i < 20; i++) _client.Stage.Frame(FrameSeconds);
        _client.Stage.LoadScene(JKernel.EmptyScene);
        RichPlayer.LogIn(GameContent.Load("English"));
        CompBeHittable.noDeathCheat = true;
        var skirmish = new Skirmish("Neutral_Isle");
        // Only the first weapon of a character decides whether it may take part.
        List<SubTableItem_Character> fighters =
        [
            .. JTableManager.RootTable!.Get_SubTable<SubTable_Character>().tableItem_Dic.Values
                .Where(static row => Armament.Of(row)[0].Kind is WeaponKind.Volley or WeaponKind.Swarm or WeaponKind.Breath),
        ];
        for (int i = 0; i < Fighters; i++)
        {
            bool isGood = i % 2 == 0;
            // Even numbers are good, odd ones evil, in ranks of ten. Number 47 is evil, in column
            // 23 % 10 = 3 and rank 47 / 20 = 2, so it stands at x = -1.2 and z = 6.
            skirmish.Add(
                fighters[i * 7 % fighters.Count].id, isGood ? AllyFlagsType.Good : AllyFlagsType.Evil,
                new(i / 2 % 10 * 0.8f - 3.6f, 0, i / 20 + (isGood ? -5 : 4))).isSelected = true;
        }
        for (int i = 0; i < 600; i++) _client.Stage.Frame(FrameSeconds);
        double shots = 0;
        for (int i = 0; i < 600; i++)
        {
            _client.Stage.Frame(FrameSeconds);
            // Each frame adds a 600th of its count, so the sum is the average.
            shots += CompShot.enabledCompShot_List.Count / 600.0;
        }
        Console.WriteLine($"// {shots:0} shots in the air");
        if (shots < Shots) throw new InvalidOperationException("This is no crowded fight.");
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _client.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Frame() => _client.Stage.Frame(FrameSeconds);
}
