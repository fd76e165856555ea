/*
 * Measures the engine on two separate stages: one holds only a crowd of 100,000 small components
 * and is stepped but not drawn, the other holds two canvases that are stepped and drawn together.
 * One canvas keeps its sprites and texts throughout, the other is empty except while a list is
 * opened in it.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Engine.Effects;
using ROzuredura.Tests.Engine.Effects;

namespace ROzuredura.Benchmarks.Engine;

/// <summary>
/// What any engine is measured by. Budgets: 100,000 components updated in 0.3 ms, 1,000 moving sprites and 40 texts made ready for the
/// graphics card in 0.5 ms, a window of 281 widgets opened and drawn in 3 ms; nothing allocated but by the window.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class PlainBenchmarks : IDisposable
{
    private const int Components = 100_000, Sprites = 1000, Texts = 40, Rows = 40;

    private readonly Stage _busy = new(), _stage = new();
    private readonly DisplayRenderer _renderer = new(new SilentGpu());
    private readonly Node _moving = new("Moving", RectShape.Fill()) { new Canvas() }, _window = new("Window", RectShape.Fill()) { new Canvas() };
    private int _frame;

    [GlobalSetup]
    public void Setup()
    {
        var crowd = new Node("Crowd");
        // The three types take turns, so neighbours run different overrides: 33,334 rising, 33,333
        // falling and 33,333 fading.
        for (int i = 0; i < Components; i++) crowd.Add(new Node("One") { i % 3 == 0 ? new Rising() : i % 3 == 1 ? new Falling() : new Fading() });
        _busy.Add(crowd);
        // Sprites go in before the texts, because Move_1_000_sprites takes the first 1,000
        // children to be sprites.
        for (int i = 0; i < Sprites; i++) _moving.Add(new Node("Sprite", RectShape.At(0, 0, 0, 0, 64, 64)) { new Image { spriteName = "Egg" } });
        // Four texts stand side by side: number 5 lies at x = 10 + 1 * 170 = 180 and y = 10 + 1 *
        // 60 = 70.
        for (int i = 0; i < Texts; i++)
            _moving.Add(new Node("Text", RectShape.At(0, 0, 10 + i % 4 * 170, 10 + i / 4 * 60, 160, 30)) { new Text { text = "Level 12  energy 1.25M", fontSize = 16 } });
        _stage.Add(_moving);
        _stage.Add(_window);
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _renderer.Dispose();
        _stage.Dispose();
        _busy.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Update_100_000_components() => _busy.Frame(0.016);

    [Benchmark]
    public void Move_1_000_sprites()
    {
        _frame++;
        // Each sprite goes one unit to the right a frame and starts over at 650. In frame 1,
        // sprite 20 is at x = 741 % 650 = 91 and y = 1060.
        for (int i = 0; i < Sprites; i++) _moving.Children[i].Rect!.Position = new Vector2((i * 37 + _frame) % 650, i * 53 % 1200);
        Draw();
    }

    [Benchmark]
    public void Open_281_widgets()
    {
        // Each row has 7 nodes: itself, and twice a label, a button and the button's text. With
        // the list that makes 40 * 7 + 1 = 281.
        var list = new Node("List", RectShape.Fill()) { new VerticalList { rowHeight = 25, spacing = 2, fillsAcross = true } };
        for (int i = 0; i < Rows; i++) list.Add(Row(i));
        _window.Add(list);
        Draw();
        // Taken away within the measured time, so the next call finds the window empty again.
        list.DestroyNow();
    }

    /// <summary>
    /// The whole stage is drawn, so opening the list also pays for the sprites and texts standing
    /// still beside it.
    /// </summary>
    private void Draw()
    {
        _stage.Frame(0.016);
        _renderer.Draw(_stage);
    }

    private static Node Row(int index)
    {
        var row = new Node("Row", RectShape.Of(600, 25)) { new HorizontalList { spacing = 4 } };
        for (int column = 0; column < 2; column++)
        {
            row.Add(new Node("Label", RectShape.Of(150, 25)) { new Text { text = $"Row {index} value {column}", fontSize = 18 } });
            row.Add(new Node("Buy", RectShape.Of(100, 25))
            {
                new Image { spriteName = "Button_Green" }, new Button(), new Node("Label", RectShape.Fill()) { new Text { text = "Buy", fontSize = 18 } },
            });
        }
        return row;
    }

    private sealed class Rising : Component
    {
        private float _value;

        protected internal override void EachFrame() => _value += 0.016f;
    }

    private sealed class Falling : Component
    {
        private float _value;

        protected internal override void EachFrame() => _value -= 0.016f;
    }

    private sealed class Fading : Component
    {
        /// <summary>
        /// Starts at 1, since 0 would stay 0 however often it is multiplied.
        /// </summary>
        private float _value = 1;

        protected internal override void EachFrame() => _value *= 0.999f;
    }
}
