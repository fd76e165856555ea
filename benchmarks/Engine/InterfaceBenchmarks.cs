/*
 * Builds one canvas with a list of 2,000 boxes and a window of 60 rows, then measures layout,
 * picking, opening and painting on it. Setup runs one frame and paints once before anything is
 * measured. The benchmarks share this tree, so each leaves as many nodes in it as it found.
 */
using BenchmarkDotNet.Attributes;
using ROzuredura.Engine;
using ROzuredura.Engine.Painting;

namespace ROzuredura.Benchmarks.Engine;

/// <summary>
/// Budgets: 2,000 rectangles laid out in 50 us and left alone in 1 us, a hit test in
/// 100 us, a list of 60 rich rows opened in 1 ms and painted in 0.2 ms.
/// </summary>
[MemoryDiagnoser, ShortRunJob]
public class InterfaceBenchmarks : IDisposable
{
    private const int Rectangles = 2000, Rows = 60;

    private readonly Stage _stage = new();
    private readonly Painter _painter = new(new Atlas());
    private readonly Node _canvas = new("Canvas", RectShape.Fill()) { new Canvas() };
    private readonly Node _boxes = new("Boxes", RectShape.Fill()) { new VerticalList { spacing = 1 } };
    private Node _window = null!;

    [GlobalSetup]
    public void Setup()
    {
        for (int i = 0; i < Rectangles; i++) _boxes.Add(new Node("Box", RectShape.Of(100, 20)));
        _canvas.Add(_boxes);
        _stage.Add(_canvas);
        _canvas.Add(_window = Window());
        _stage.Frame(0.1);
        Paint();
    }

    [GlobalCleanup]
    public void Dispose()
    {
        _stage.Dispose();
        GC.SuppressFinalize(this);
    }

    [Benchmark]
    public void Layout_after_a_change()
    {
        RectShape first = _boxes.Children[0].Rect!;
        // The height goes from 20 to 21 and back on the next call, so each call makes a real
        // change and the list does not grow over time.
        first.SizeDelta = new(100, first.SizeDelta.Y == 20 ? 21 : 20);
        _boxes.SettleLayout();
        // Reads the last box, whose place depends on the heights before it, so that a position
        // worked out only on demand is paid for here too.
        _ = _boxes.Children[Rectangles - 1].Position;
    }

    [Benchmark]
    public void Layout_at_rest() => _boxes.SettleLayout();

    [Benchmark]
    public Node? Hit_test() => _stage.Canvases.Pick(new(360, 300));

    [Benchmark]
    public void Open_a_list()
    {
        Node window = Window();
        _canvas.Add(window);
        window.SettleLayout();
        // Otherwise each call would leave another window on the canvas, and later calls would
        // measure a bigger tree.
        window.DestroyNow();
    }

    [Benchmark]
    public void Paint()
    {
        // The batch is kept between calls, so it is emptied first, or it would still hold the last
        // painting.
        _painter.Batch.Clear();
        foreach (ICanvasPainter canvas in _stage.Display.Canvases) canvas.Paint(_painter);
    }

    private static Node Window()
    {
        var content = new Node("Content", RectShape.Band(1, 0, 0)) { new VerticalList { rowHeight = 88, fitsContent = true, fillsAcross = true } };
        for (int i = 0; i < Rows; i++) content.Add(Row(i));
        // The content appears twice: the scroll view refers to it as the thing to move, and the
        // window holds it as a child.
        return new("Window", RectShape.Fill(40))
        {
            new Image { spriteName = "Panel_Cream" }, new UiClip(), new ScrollView { content = content }, content,
        };
    }

    /// <summary>Twenty objects, as in the dragon lists.</summary>
    private static Node Row(int index)
    {
        // One row, 5 stars, 6 labels, 3 bars with a fill each, a button and its price: 1 + 5 + 6 +
        // 6 + 2 = 20 nodes, so 60 rows make 1,200.
        var row = new Node("Row", RectShape.Of(600, 88)) { new Image { spriteName = "Panel_Row" }, new Button() };
        for (int star = 0; star < 5; star++)
            row.Add(new Node("Star", RectShape.At(0, 1, 200 + 22 * star, -10, 20, 20)) { new Image { spriteName = "Star" } });
        for (int label = 0; label < 6; label++)
            row.Add(new Node("Label", RectShape.At(0, 0.5f, 90 + 60 * label, 0, 100, 30)) { new Text { text = $"비취 {index} {label}" } });
        for (int bar = 0; bar < 3; bar++)
            row.Add(new Node("Bar", RectShape.At(0, 0, 90, 10 * bar, 200, 8)) { new Image(), new Node("Fill", RectShape.Fill(2)) { new Image { fillKind = FillKind.Horizontal, fillAmount = 0.5f } } });
        row.Add(new Node("Up", RectShape.At(1, 0.5f, -10, 0, 120, 60)) { new Image { spriteName = "Button_Green" }, new Button(), new Node("Price", RectShape.Fill()) { new Text { text = "1,800" } } });
        return row;
    }
}
